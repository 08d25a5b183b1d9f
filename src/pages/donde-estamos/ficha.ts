import { Marca } from 'src/plataforma/mapas';
import { AgenciaCercana } from 'src/services/consultas/donde-estamos';

/**
 * Creates an element for the maps service. Texts of the back end are added as text, so they can't inject
 * HTML.
 */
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

/** The maps service only accepts numbers, but the back end may send the coordinates as texts. */
export function marcaDe(agencia: AgenciaCercana): Marca {
  return {
    punto: { lat: Number(agencia.geoLatitud), lng: Number(agencia.geoLongitud) },
    titulo: agencia.nombre,
    ficha: () => fichaAgencia(agencia),
  };
}

function fichaAgencia({ direccion = '', colaborador }: AgenciaCercana): HTMLElement {
  const logo = colaborador?.nombreLogo;
  const ficha = elemento(
    'div',
    imagen('donde-estamos.png'),
    elemento('h2', 'Puntos de servicio'),
    logo ? imagen(`logos/${encodeURIComponent(logo)}`) : '',
    elemento('p', elemento('b', 'Dirección:'), ` ${direccion}`),
  );
  ficha.className = 'centro';
  return ficha;
}
