import { CameraPreview } from '@capacitor-community/camera-preview';
import type { Camara } from './camara';

const INTENTOS = 3;
const PAUSA = 1000;
/** CSS class that makes the app transparent, because the phone draws the camera's picture behind it. */
const DETRAS = 'camara-detras';

let ultimoPaso: Promise<unknown> = Promise.resolve();

/**
 * Runs the camera's steps one after another, and only while the app is in the foreground. Otherwise Android
 * kills the app.
 */
function dar(paso: () => Promise<unknown>): Promise<unknown> {
  const resultado = ultimoPaso.then(alFrente).then(paso);
  ultimoPaso = resultado.catch(() => undefined);
  return resultado;
}

function alFrente(): Promise<void> {
  return new Promise((seguir) => {
    if (!document.hidden) return seguir();
    document.addEventListener('visibilitychange', () => seguir(), { once: true });
  });
}

export class CamaraTelefono implements Camara {
  private apagada = false;

  async encender(): Promise<void> {
    await dar(() => this.empezar());
    if (!this.apagada) document.documentElement.classList.add(DETRAS);
  }

  async tomar(): Promise<CanvasImageSource> {
    // On an iPhone, any value below 100 gives the worst quality.
    const { value } = await CameraPreview.capture({ quality: 100 });
    this.apagar();
    const imagen = new Image();
    imagen.src = `data:image/png;base64,${value}`;
    await imagen.decode();
    return imagen;
  }

  apagar(): void {
    if (this.apagada) return;
    this.apagada = true;
    document.documentElement.classList.remove(DETRAS);
    // `stop` fails if the camera had never started.
    dar(() => CameraPreview.stop()).catch(() => undefined);
  }

  /** Tries several times, because another app may need a moment to release the camera. */
  private async empezar(): Promise<void> {
    for (let intento = 1; !this.apagada; intento++) {
      try {
        await CameraPreview.start({
          x: 0,
          y: 0,
          width: screen.width,
          height: screen.height,
          position: 'front',
          toBack: true,
          // The phone kills an app that uses the microphone without declaring a reason for it.
          disableAudio: true,
          // With `true`, pictures from Android phones are rotated by 90 degrees.
          disableExifHeaderStripping: false,
        });
        return;
      } catch (fallo) {
        if (intento === INTENTOS) throw fallo;
        await new Promise((seguir) => setTimeout(seguir, PAUSA));
      }
    }
  }
}
