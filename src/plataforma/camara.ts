/** Takes a picture of the customer, with the browser's camera or with the phone's (`camara-telefono.ts`). */
export interface Camara {
  /** Resolves when the camera's picture is visible. */
  encender(): Promise<void>;
  tomar(): Promise<CanvasImageSource>;
  /** Can be called at any time, and more than once. */
  apagar(): void;
}

export class CamaraNavegador implements Camara {
  private flujo?: MediaStream;
  private apagada = false;

  constructor(private readonly video: HTMLVideoElement) {}

  /**
   * Throws if the customer refuses the camera. Also throws in old browsers and on pages without https, because
   * they have no `mediaDevices`.
   */
  async encender(): Promise<void> {
    this.flujo = await navigator.mediaDevices.getUserMedia({ video: true });
    // The customer may have left the page before allowing the camera.
    if (this.apagada) return this.apagar();
    this.video.srcObject = this.flujo;
    await this.video.play();
  }

  tomar(): Promise<CanvasImageSource> {
    this.video.pause();
    return Promise.resolve(this.video);
  }

  apagar(): void {
    this.apagada = true;
    this.flujo?.getTracks().forEach((pista) => pista.stop());
    this.video.srcObject = null;
  }
}

/** Stretches the whole picture to the given size and returns it as a data URL of a PNG. */
export function revelar(imagen: CanvasImageSource, ancho: number, alto: number): string {
  const lienzo = document.createElement('canvas');
  lienzo.width = ancho;
  lienzo.height = alto;
  lienzo.getContext('2d')?.drawImage(imagen, 0, 0, ancho, alto);
  return lienzo.toDataURL('image/png');
}
