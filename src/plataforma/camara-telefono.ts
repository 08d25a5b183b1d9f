import { CameraPreview } from '@capacitor-community/camera-preview';
import type { Camara } from './camara';

const INTENTOS = 3;
const PAUSA = 1000;
/** Makes the app see-through: the live picture lies behind it. */
const DETRAS = 'camara-detras';

let ultimoPaso: Promise<unknown> = Promise.resolve();

/**
 * An Android phone ends an app that starts or stops its camera from behind another app, or
 * starts it before it has stopped.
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

/** The phone's front camera. */
export class CamaraTelefono implements Camara {
  private apagada = false;

  async encender(): Promise<void> {
    await dar(() => this.empezar());
    if (!this.apagada) document.documentElement.classList.add(DETRAS);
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
    if (this.apagada) return;
    this.apagada = true;
    document.documentElement.classList.remove(DETRAS);
    // It may not have started.
    dar(() => CameraPreview.stop()).catch(() => undefined);
  }

  /** Another app may still hold the camera for a moment. */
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
          // A phone ends an app that reaches for the microphone without a reason to show.
          disableAudio: true,
          // Else an Android phone leaves the picture lying on its side.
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
