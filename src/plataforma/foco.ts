/** Who can't see a page open hears its heading. A page in which something has the focus keeps it. */
export function enfocarTitulo(pagina: HTMLElement): void {
  if (pagina.contains(document.activeElement)) return;
  // The tabs hold pages that are out of view.
  const titulo = [...pagina.querySelectorAll('h1')].find((h1) => h1.offsetParent);
  if (!titulo) return;
  titulo.tabIndex = -1;
  titulo.focus({ preventScroll: true });
}
