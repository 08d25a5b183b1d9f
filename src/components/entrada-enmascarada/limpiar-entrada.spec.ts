/*
 * Checks which characters each type of masked field keeps, in order, and where it cuts a long
 * text.
 */
import { limpiarEntrada, TipoEntrada } from './limpiar-entrada';

describe('limpiarEntrada', () => {
  // "$12" loses its "$" because a `codigo` must start with a digit, while "1$2" keeps it.
  it.each<[TipoEntrada, string, string]>([
    ['clave', '25a8•0', '2580'],
    ['clave', '25801', '25801'],
    ['codigo', '12x34', '1234'],
    ['codigo', '12345', '1234'],
    ['codigo', '1$2', '1$2'],
    ['codigo', '$12', '12'],
    ['codigoLibre', 'a1b2c', 'a1b2'],
  ])('a field of the type "%s" changes "%s" into "%s"', (tipo, escrito, queda) => {
    expect(limpiarEntrada(tipo, escrito)).toBe(queda);
  });
});
