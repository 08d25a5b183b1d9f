import { registerPlugin } from '@capacitor/core';
import { hayPuente } from './telefono';

const impresora = registerPlugin<{
  printHtml(documento: { name: string; html: string }): Promise<void>;
}>('Printer');

const ESTILO = `
  body { font: 12pt/1.5 sans-serif }
  p { margin: 0 0 6pt }
  .filas p { display: flex; justify-content: space-between; gap: 12pt }
  .filas span { text-align: end }
  img { height: 30pt }
  button, ion-button { display: none }`;

/** A phone prints only this element. A browser prints the whole page, and `_impresion.scss` hides the rest. */
export async function imprimir(elemento: HTMLElement): Promise<void> {
  if (!hayPuente()) {
    window.print();
    return;
  }
  const html = `<!doctype html><meta charset="utf-8"><style>${ESTILO}</style>${elemento.outerHTML}`;
  await impresora.printHtml({ name: 'Quenda Rozaz', html });
}
