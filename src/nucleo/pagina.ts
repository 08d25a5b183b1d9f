import { EntradaRegistro } from 'src/plataforma/navegacion';
import { ClasePagina } from 'src/plataforma/vistas';

/**
 * One entry of the registry: the name by which a page is opened, the code it is
 * fetched from and, where it doesn't follow from the name, its segment in the
 * app's address. The server's menus name pages too, so names and segments never
 * change.
 */
export function pagina<N extends string>(
  nombre: N,
  codigo: () => Promise<Record<N, ClasePagina>>,
  segmento = segmentoDe(nombre),
): EntradaRegistro {
  return { nombre, segmento, cargar: () => codigo().then((modulo) => modulo[nombre]) };
}

/** "ResumenChancePage" stands at "resumen-chance". */
function segmentoDe(nombre: string): string {
  return nombre
    .replace(/Page$/, '')
    .replace(/([a-z\d])([A-Z])/g, '$1-$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1-$2')
    .toLowerCase();
}
