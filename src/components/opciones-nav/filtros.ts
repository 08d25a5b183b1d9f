import { OpcionNav } from '../../services/tabs';

/** Which options a customer may use. Each rule takes a list and gives the list that is left. */

/** Cash is paid out only against a citizen's card. */
export function sinMonevo(opciones: OpcionNav[], codigoDocumento: string): OpcionNav[] {
  if (codigoDocumento === 'CC') return opciones;
  return opciones.filter(({ pantallaNombre }) => pantallaNombre !== 'Monevo');
}
