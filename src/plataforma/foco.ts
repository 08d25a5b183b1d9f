import { afterEveryRender, inject, NgZone } from '@angular/core';

/** Gives Ionic time to draw the page's changes, and to return the focus after a modal has closed. */
const ESPERA = 100;

/** Leaves out the headings of other tabs, and of pages below another page or a modal. */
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

/**
 * Moves the focus to the page's heading, so that a screen reader announces the page. If something in the page
 * has the focus already, it stays there.
 */
export function enfocarTitulo(pagina: HTMLElement): void {
  if (!pagina.contains(document.activeElement)) enfocar(titulosALaVista(pagina, 'h1')[0]);
}

/**
 * The element with the focus may disappear, for instance with the first half of a form. Without this, a
 * screen reader would start again at the top of the document. The focus goes to the first new heading, or
 * else to the first heading on screen.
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
    // A closing modal may return the focus to a page that is leaving. Only that page's headings are
    // remembered, so that the headings of the next page count as new.
    const pagina = paginaDe(evento.target as Element);
    conocidos = titulos().filter((titulo) => paginaDe(titulo) === pagina);
  });
  afterEveryRender(() => {
    clearTimeout(reloj);
    reloj = setTimeout(revisar, ESPERA);
  });
}

/**
 * In an option list with checkboxes, Ionic blocks the Enter key. Without this, Enter wouldn't press the
 * list's buttons either.
 */
function soltarEnter(evento: KeyboardEvent): void {
  const esBoton = (evento.target as Element).matches('.alert-button');
  if (esBoton && evento.key === 'Enter') evento.stopPropagation();
}

/** Keeps the focus in a useful place for customers who use a keyboard or a screen reader. */
export function vigilarTeclado(): void {
  inject(NgZone).runOutsideAngular(() => {
    vigilarFoco();
    document.body.addEventListener('keydown', soltarEnter);
  });
}
