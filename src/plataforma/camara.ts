/** One way to take a picture of the customer: the browser's camera, or the phone's (`camara-telefono.ts`). */
export interface Camara {
  /** Settles once the picture is live. */
  encender(): Promise<void>;
  tomar(): Promise<CanvasImageSource>;
  /** May come at any time, also more than once. */
  apagar(): void;
}

export class CamaraNavegador implements Camara {
  private flujo?: MediaStream;
  private apagada = false;

  constructor(private readonly video: HTMLVideoElement) {}

  /** Old browsers and unsafe addresses have no cameras to ask for: that fails like a refusal. */
  async encender(): Promise<void> {
    this.flujo = await navigator.mediaDevices.getUserMedia({ video: true });
    // The customer may have left before allowing it.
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

/** The whole picture squeezed into a PNG of that size, as a data address. */
export function revelar(imagen: CanvasImageSource, ancho: number, alto: number): string {
  const lienzo = document.createElement('canvas');
  lienzo.width = ancho;
  lienzo.height = alto;
  lienzo.getContext('2d')?.drawImage(imagen, 0, 0, ancho, alto);
  return lienzo.toDataURL('image/png');
}
