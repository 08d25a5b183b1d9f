/*
 * Checks the encoding of a PIN against the configured table, and which PINs count as weak.
 */
import ajustes from 'ajustes';
import { AdmonContrasenaProvider } from './admon-contrasena';

describe('AdmonContrasenaProvider', () => {
  const admon = new AdmonContrasenaProvider();

  it('encodes each digit with its own letters, in the order of the PIN', () => {
    const grupo = ajustes.ARRAY_EQUIVALENCIA;
    expect(admon.getContrasena('0915')).toBe(grupo[0] + grupo[9] + grupo[1] + grupo[5]);
  });

  // 7890 isn't weak, because its last step goes from 9 to 0, which is -9 and not 1.
  it.each([
    ['0123', true],
    ['6789', true],
    ['0000', true],
    ['9999', true],
    ['7890', false],
    ['3210', false],
    ['1235', false],
    ['0234', false],
    ['1357', false],
    ['1122', false],
    ['1112', false],
  ])('the PIN %s is weak: %s', (pin, debil) => {
    expect(admon.validarContrasena(pin)).toBe(debil);
  });
});
