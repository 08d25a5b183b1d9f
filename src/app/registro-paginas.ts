import { paginasGenerales } from '../pages/registro';
import { paginasApuestas } from '../pages/transacciones-pages/apuestas-pages/registro';
import { paginasTransacciones } from '../pages/transacciones-pages/registro';
import { EntradaRegistro } from '../plataforma/navegacion';

/** Every page of the app. */
export const registroPaginas: readonly EntradaRegistro[] = [
  ...paginasGenerales,
  ...paginasTransacciones,
  ...paginasApuestas,
];
