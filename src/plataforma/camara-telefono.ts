import { CameraPreview } from '@capacitor-community/camera-preview';
import type { Camara } from './camara';

const INTENTOS = 3;
const PAUSA = 1000;
/** Makes the app see-through: the live picture lies behind it. */
const DETRAS = 'camara-detras';

/** The phone's front camera. */
export class CamaraTelefono implements Camara {
  private encendida = false;
  private apagada = false;

  /** Another app may still hold the camera for a moment. */
  async encender(): Promise<void> {
    for (let intento = 1; !this.apagada; intento++) {
      try {
        await CameraPreview.start({
          x: 0,
          y: 0,
          width: screen.width,
          height: screen.height,
          position: 'front',
          toBack: true,
          // A phone ends an app that reaches for the microphone without a reason to show.
          disableAudio: true,
          // Else an Android phone leaves the picture lying on its side.
          disableExifHeaderStripping: false,
        });
        break;
      } catch (fallo) {
        if (intento === INTENTOS) throw fallo;
        await new Promise((seguir) => setTimeout(seguir, PAUSA));
      }
    }
    this.encendida = true;
    document.documentElement.classList.add(DETRAS);
    // The customer may have left before it was ready.
    if (this.apagada) this.apagar();
  }

  async tomar(): Promise<CanvasImageSource> {
    // An iPhone turns everything below into the worst quality.
    const { value } = await CameraPreview.capture({ quality: 100 });
    this.apagar();
    const imagen = new Image();
    imagen.src = `data:image/png;base64,${value}`;
    await imagen.decode();
    return imagen;
  }

  apagar(): void {
    this.apagada = true;
    if (!this.encendida) return;
    this.encendida = false;
    document.documentElement.classList.remove(DETRAS);
    void CameraPreview.stop().catch(() => undefined);
  }
}
