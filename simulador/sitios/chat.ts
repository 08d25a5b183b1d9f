/**
 * The script of the simulated chat service: a round button that opens a small chat panel. The app
 * can also open the panel itself and hide the button.
 */
export function guionChat(): string {
  return `(${chat})()`;
}

/**
 * The page runs the source text of this function, so the function can't use anything declared
 * outside it.
 */
function chat(): void {
  const marco = document.createElement('iframe');
  marco.id = 'frameChatWolkvox';
  marco.title = 'Chat de servicio al cliente';
  marco.srcdoc = `<!doctype html><html lang="es"><title>Chat</title><style>
    main { position: fixed; inset: auto 4px 4px; font: 15px/1.4 system-ui, sans-serif; color: #1b2540 }
    button { display: block; width: 56px; height: 56px; margin-left: auto; border: 0;
      border-radius: 50%; background: #002589; color: #fff; cursor: pointer }
    p { display: none; margin: 0 0 8px; padding: 12px; border-radius: 12px; background: #fff;
      box-shadow: 0 1px 4px #0006 }
    .abierto p { display: block }
    p button { width: auto; height: auto; margin-top: 8px; padding: 6px 12px; border-radius: 6px; font: inherit }
    [hidden] { display: none }
  </style><main><p>¡Hola! Este chat es de demostración. En la aplicación real te responde un asesor.
  <button>Cerrar</button></p><button aria-label="Abrir el chat"><svg width="26" height="26" viewBox="0 0 24 24" fill="currentColor"
    aria-hidden="true"><path d="M4 3h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H9l-5 4v-4a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z"/></svg></button></main></html>`;
  const medir = (ancho: number, alto: number) =>
    Object.assign(marco.style, { width: `${ancho}px`, height: `${alto}px` });
  Object.assign(marco.style, {
    position: 'fixed',
    right: '8px',
    bottom: '10%',
    border: '0',
    zIndex: '900',
  });
  medir(64, 64);
  marco.onload = () => {
    const { body } = marco.contentDocument!;
    const [cerrar, boton] = body.querySelectorAll('button');
    const abrir = (abierto: boolean) => {
      body.classList.toggle('abierto', abierto);
      marco.hidden = boton.hidden && !abierto;
      medir(abierto ? 260 : 64, abierto ? 220 : 64);
    };
    cerrar.onclick = () => abrir(false);
    boton.onclick = () => abrir(!body.classList.contains('abierto'));
    const hideButton = () => (boton.hidden = true);
    Object.assign(window, { SnapEngage: { startLink: () => abrir(true), hideButton } });
  };
  document.body.append(marco);
}
