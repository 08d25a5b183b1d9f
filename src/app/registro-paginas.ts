/*
 * Joins three lists of pages into one registry, in which each name and each segment may occur only
 * once.
 */
import { paginasGenerales } from 'src/pages/registro';
import { paginasApuestas } from 'src/pages/transacciones-pages/apuestas-pages/registro';
import { paginasTransacciones } from 'src/pages/transacciones-pages/registro';
import { EntradaRegistro } from 'src/plataforma/paginas';

export const registroPaginas: readonly EntradaRegistro[] = [
  ...paginasGenerales,
  ...paginasTransacciones,
  ...paginasApuestas,
];
