import { expect, type Page } from '@playwright/test';

export async function ponerLetra(page: Page, escala: number): Promise<void> {
  const cdp = await page.context().newCDPSession(page);
  await cdp.send('Emulation.setEmulatedOSTextScale', { scale: escala });
}

/**
 * Scrolls the page to its end, and leaves it there. Fails if texts are cut off or overlap, if a tap target is
 * too small for a finger, or if the chat button covers a text or a tap target.
 */
export async function revisarAspecto(page: Page): Promise<void> {
  // Ionic sets `pointer-events` on the pages during a page transition.
  await expect(page.locator('.ion-page[style*="pointer-events"]')).toHaveCount(0);
  const faltas = await page.evaluate(async () => {
    const MINIMO = 44;
    const textos: { texto: string; caja: DOMRect; marco: Element }[] = [];
    const blancos: { texto: string; caja: DOMRect }[] = [];
    const faltas: string[] = [];
    const animaciones = document
      .getAnimations()
      .filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity);
    await Promise.allSettled(animaciones.map(({ finished }) => finished));

    // A menu, a modal or an option list covers the page, so only the last one that is open is checked.
    const ventana = [
      ...document.querySelectorAll('ion-alert, ion-modal.show-modal, .show-menu'),
    ].at(-1);
    const todo = ventana ?? document.body;
    mirar(todo, todo);
    for (const [i, uno] of textos.entries()) {
      const otro = textos
        .slice(i + 1)
        .find(({ caja, marco }) => marco === uno.marco && seTocan(uno.caja, caja));
      if (otro) faltas.push(`"${uno.texto}" lies over "${otro.texto}"`);
    }
    const chat = document.getElementById('frameChatWolkvox');
    if (chat?.checkVisibility({ visibilityProperty: true })) {
      const caja = chat.getBoundingClientRect();
      const tapado = [...textos, ...blancos].find((uno) => seTocan(uno.caja, caja));
      if (tapado) faltas.push(`The chat button covers "${tapado.texto}"`);
    }
    return faltas;

    /**
     * Collects the texts and tap targets inside `elemento`. `marco` is the scrolling element around each
     * text: texts of different scrolling elements may overlap, because one scrolls below the other.
     */
    function mirar(elemento: Element, fuera: Element): void {
      const estilo = getComputedStyle(elemento);
      const caja = elemento.getBoundingClientRect();
      if (estilo.display === 'none' || estilo.visibility === 'hidden' || estilo.opacity === '0')
        return;
      if (estilo.clipPath !== 'none' || elemento.matches('ion-datetime, svg')) return;
      // The slides of a carousel lie outside the screen until the customer swipes.
      if (estilo.scrollSnapType !== 'none') return;
      // After a page change the old page stays in the document for a moment, below the new one.
      if (elemento.matches('.ion-page:has(~ .ion-page:not(.ion-page-hidden))')) return;
      const marco = /auto|scroll/.test(estilo.overflowY) ? elemento : fuera;
      if (marco === elemento) elemento.scrollTop = elemento.scrollHeight;
      if (elemento.matches('button, a, input, textarea, ion-select')) {
        blancos.push({ texto: elemento.outerHTML, caja });
        if (!cabeElDedo(elemento, caja))
          faltas.push(`${caja.width}×${caja.height}: ${elemento.outerHTML}`);
      }
      if (elemento.matches('input, textarea')) leerValor(elemento as HTMLInputElement, marco);
      // Ionic patches `childNodes` of some controls, so that it leaves out their inner elements.
      const hijos = document.createTreeWalker(elemento.shadowRoot ?? elemento);
      for (let nodo = hijos.firstChild(); nodo; nodo = hijos.nextSibling()) {
        if (nodo instanceof HTMLSlotElement)
          nodo.assignedElements().forEach((hijo) => mirar(hijo, marco));
        else if (nodo instanceof Element) mirar(nodo, marco);
        else if (nodo instanceof Text && nodo.data.trim()) leer(nodo, elemento, marco);
      }
    }

    function leer(nodo: Text, elemento: Element, marco: Element): void {
      const rango = document.createRange();
      const texto = nodo.data.trim();
      for (const { index, 0: palabra } of nodo.data.matchAll(/\p{L}+/gu)) {
        rango.setStart(nodo, index);
        rango.setEnd(nodo, index + palabra.length);
        if (rango.getClientRects().length > 1) faltas.push(`"${palabra}" is broken`);
      }
      rango.selectNodeContents(nodo);
      for (const caja of rango.getClientRects()) {
        if (caja.left < -1 || caja.right > innerWidth + 1)
          faltas.push(`"${texto}" leaves the screen`);
        textos.push({ texto, caja, marco });
      }
      if (
        elemento.scrollWidth > elemento.clientWidth + 1 &&
        getComputedStyle(elemento).overflow !== 'visible'
      )
        faltas.push(`"${texto}" is cut`);
    }

    function leerValor(campo: HTMLInputElement, marco: Element): void {
      if (campo.type === 'checkbox') return;
      const { font } = getComputedStyle(campo, '::placeholder');
      const pincel = new OffscreenCanvas(0, 0).getContext('2d')!;
      pincel.font = font;
      if (!campo.value && pincel.measureText(campo.placeholder).width > campo.clientWidth)
        faltas.push(`"${campo.placeholder}" is cut`);
      if (!campo.value) return;
      const { x, y, width, height } = campo.getBoundingClientRect();
      const alto = parseFloat(getComputedStyle(campo).fontSize);
      const caja = new DOMRect(x, y + (height - alto) / 2, width, alto);
      textos.push({ texto: campo.value, caja, marco });
      if (campo.disabled && campo.scrollWidth > campo.clientWidth + 1)
        faltas.push(`"${campo.value}" is cut`);
    }

    function cabeElDedo(elemento: Element, caja: DOMRect): boolean {
      // A link inside a sentence is only as high as its line.
      if (getComputedStyle(elemento).display === 'inline') return true;
      const etiqueta = elemento.matches('input, textarea') && elemento.closest('label, ion-input');
      const blanco = etiqueta ? etiqueta.getBoundingClientRect() : caja;
      return blanco.width >= MINIMO && blanco.height >= MINIMO;
    }

    function seTocan(a: DOMRect, b: DOMRect): boolean {
      const ancho = Math.min(a.right, b.right) - Math.max(a.left, b.left);
      const alto = Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top);
      return ancho > 2 && alto > Math.min(a.height, b.height) / 3;
    }
  });
  expect(faltas, 'Look').toEqual([]);
}
