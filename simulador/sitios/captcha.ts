/** The script of the simulated captcha service: a checkbox whose answer expires after two minutes. */
export function guionCaptcha(): string {
  return `(${captcha})()`;
}

/**
 * The page runs the source text of this function, so the function can't use anything declared
 * outside it.
 */
function captcha(): void {
  const VIGENCIA = 120_000;
  interface Opciones {
    sitekey: string;
    callback: (respuesta: string) => void;
    'expired-callback': () => void;
  }
  const reinicios: (() => void)[] = [];

  function render(lugar: HTMLElement, opciones: Opciones): number {
    if (!opciones.sitekey) throw new Error('Missing required parameters: sitekey');
    const etiqueta = document.createElement('label');
    etiqueta.style.cssText =
      'display:flex;align-items:center;gap:12px;padding:20px;border:1px solid #c8ccd6;border-radius:4px;background:#f9f9f9;color:#1b2540';
    const casilla = document.createElement('input');
    casilla.type = 'checkbox';
    casilla.style.cssText = 'width:24px;height:24px';
    etiqueta.append(casilla, 'No soy un robot');
    lugar.append(etiqueta);

    let reloj = 0;
    const reiniciar = () => {
      clearTimeout(reloj);
      casilla.checked = false;
      casilla.disabled = false;
    };
    casilla.onchange = () => {
      casilla.disabled = true;
      opciones.callback(`captcha-${Math.random().toString(36).slice(2)}`);
      reloj = window.setTimeout(() => {
        reiniciar();
        opciones['expired-callback']();
      }, VIGENCIA);
    };
    return reinicios.push(reiniciar) - 1;
  }

  Object.assign(window, {
    grecaptcha: {
      ready: (listo: () => void) => listo(),
      render,
      reset: (id: number) => reinicios[id](),
    },
  });
}
