import { afterEveryRender, inject, NgZone } from '@angular/core';

/** By then the kit has drawn what the page has changed, and given back the focus that a window took. */
const ESPERA = 100;

/** The headings that can be read: none of another tab, of a page below or beneath a window. */
function titulosALaVista(dentro: Element, cuales: string): HTMLElement[] {
  return [...dentro.querySelectorAll<HTMLElement>(cuales)].filter(
    (titulo) => titulo.offsetParent && !titulo.closest('[aria-hidden=true]'),
  );
}

const paginaDe = (elemento: Element) => elemento.closest('.ion-page');

function enfocar(titulo?: HTMLElement): void {
  if (!titulo) return;
  titulo.tabIndex = -1;
  titulo.focus({ preventScroll: true });
}

/** Who can't see a page open hears its heading. A page in which something has the focus keeps it. */
export function enfocarTitulo(pagina: HTMLElement): void {
  if (!pagina.contains(document.activeElement)) enfocar(titulosALaVista(pagina, 'h1')[0]);
}

/**
 * What has the focus may go, as with the first half of a page or with a window whose opener is no
 * longer there. Whoever can't see goes on at the heading of what is new, or else at that of the page.
 */
function vigilarFoco(): void {
  const titulos = () => titulosALaVista(document.body, 'h1, h2');
  let ultimo: Element | undefined;
  let conocidos: HTMLElement[] = [];
  let reloj: ReturnType<typeof setTimeout> | undefined;

  const revisar = () => {
    const perdido = ultimo && (!ultimo.getClientRects().length || ultimo.matches(':disabled'));
    if (!perdido || document.activeElement !== document.body) return;
    const presentes = titulos();
    enfocar(presentes.find((titulo) => !conocidos.includes(titulo)) ?? presentes[0]);
  };
  document.addEventListener('focusin', (evento) => {
    ultimo = evento.composedPath()[0] as Element;
    // A window may give the focus back to a page that is leaving: those of the next one are all new.
    const pagina = paginaDe(evento.target as Element);
    conocidos = titulos().filter((titulo) => paginaDe(titulo) === pagina);
  });
  afterEveryRender(() => {
    clearTimeout(reloj);
    reloj = setTimeout(revisar, ESPERA);
  });
}

/** In a list of which several can be chosen, the kit keeps Enter from the buttons that end the choice too. */
function soltarEnter(evento: KeyboardEvent): void {
  const esBoton = (evento.target as Element).matches('.alert-button');
  if (esBoton && evento.key === 'Enter') evento.stopPropagation();
}

/** What whoever goes without a mouse, or without eyes, needs on every page. */
export function vigilarTeclado(): void {
  inject(NgZone).runOutsideAngular(() => {
    vigilarFoco();
    document.body.addEventListener('keydown', soltarEnter);
  });
}
