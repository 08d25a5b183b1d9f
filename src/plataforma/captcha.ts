import ajustes from 'ajustes';
import { cargarGuion } from './guiones';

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
 * Draws the external captcha in `lugar` and returns the function that resets it. `alResponder` gets each
 * answer, and `undefined` when an answer has expired. Throws if the script can't be loaded or the service
 * rejects the key.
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
