import { EntradaRegistro } from '../plataforma/navegacion';
import { ClasePagina } from '../plataforma/vistas';

const enConstruccion = () => import('./en-construccion').then((m) => m.EnConstruccionPage);

/**
 * One entry of the registry: the name by which a page is opened, the code it is
 * fetched from and, where it doesn't follow from the name, its segment in the
 * app's address. The server's menus name pages too, so names and segments never
 * change. A page that isn't built yet opens a page that says so.
 */
export function pagina<N extends string>(
  nombre: N,
  codigo?: () => Promise<Record<N, ClasePagina>>,
  segmento = segmentoDe(nombre),
): EntradaRegistro {
  const cargar = codigo ? () => codigo().then((modulo) => modulo[nombre]) : enConstruccion;
  return { nombre, segmento, cargar };
}

/** "ResumenChancePage" stands at "resumen-chance". */
function segmentoDe(nombre: string): string {
  return nombre
    .replace(/Page$/, '')
    .replace(/([a-z\d])([A-Z])/g, '$1-$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1-$2')
    .toLowerCase();
}
