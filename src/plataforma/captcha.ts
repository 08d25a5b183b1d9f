import ajustes from 'ajustes';
import { cargarGuion } from './guiones';

/** The parts of the captcha service that the app uses. */
interface ServicioCaptcha {
  ready(alEstarListo: () => void): void;
  render(
    lugar: HTMLElement,
    opciones: {
      sitekey: string;
      callback: (respuesta: string) => void;
      'expired-callback': () => void;
      'error-callback': () => void;
    },
  ): number;
  reset(id: number): void;
}

declare global {
  interface Window {
    grecaptcha?: ServicioCaptcha;
  }
}

/**
 * Puts the outside captcha in its place, and gives what sets it back. It tells each answer, and
 * nothing when one no longer holds. Fails without its script or with a key that it refuses.
 */
export async function ponerCaptcha(
  lugar: HTMLElement,
  clave: string,
  alResponder: (respuesta?: string) => void,
): Promise<() => void> {
  await cargarGuion(ajustes.CAPTCHA_URL, 'captcha');
  const servicio = window.grecaptcha;
  if (!servicio) throw new Error('The captcha script is not loaded');
  await new Promise<void>((listo) => servicio.ready(listo));
  const id = servicio.render(lugar, {
    sitekey: clave,
    callback: alResponder,
    'expired-callback': () => alResponder(),
    'error-callback': () => alResponder(),
  });
  return () => servicio.reset(id);
}
