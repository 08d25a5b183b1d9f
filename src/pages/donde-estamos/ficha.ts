import { AgenciaCercana } from 'src/services/consultas/donde-estamos';

/** The maps service takes elements: whatever the server wrote goes into them as text. */
function elemento(etiqueta: string, ...contenido: (string | HTMLElement)[]): HTMLElement {
  const nuevo = document.createElement(etiqueta);
  nuevo.append(...contenido);
  return nuevo;
}

function imagen(archivo: string): HTMLImageElement {
  const nueva = new Image();
  nueva.src = `assets/imgs/${archivo}`;
  nueva.alt = '';
  nueva.style.maxWidth = '120px';
  return nueva;
}

export const fichaPropia = () => elemento('h2', 'Usted se encuentra aquí');

export function fichaAgencia({ direccion, colaborador }: AgenciaCercana): HTMLElement {
  const ficha = elemento(
    'div',
    imagen('donde-estamos.png'),
    elemento('h2', 'Puntos de servicio'),
    imagen(`logos/${encodeURIComponent(colaborador.nombreLogo)}`),
    elemento('p', elemento('b', 'Dirección:'), ` ${direccion}`),
  );
  ficha.className = 'centro';
  return ficha;
}
