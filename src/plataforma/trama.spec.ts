import { funDecryptMsj, funDefragmentCode, funEncryptMsj, funFragmentCode } from './trama';

it('decrypts a message of the back end', () => {
  const delServidor =
    '3030303030374A50714C52552B7530313233346F6E6168537541393536373839616263646566303132333435363738446B5656594B6C79396162636465665A636173744E792F57695A78584F6345486F673D';
  expect(funDecryptMsj(delServidor)).toEqual({ saldo: 'ñ $1' });
});

it('separates the ciphertext and the key for every cut position', () => {
  const clave = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ!"#$%&';
  for (const largo of [24, 44, 64, 1368]) {
    const cifrado = Array.from({ length: largo }, (_, i) => (i % 36).toString(36)).join('');
    for (const corte of [...Array(Math.floor(largo / 4) + 1).keys(), 999_999]) {
      const texto = funFragmentCode(cifrado, clave, corte);
      expect(texto).toHaveLength(6 + clave.length + largo);
      expect(funDefragmentCode(texto)).toEqual({ cifrado, clave });
    }
  }
});

it('restores any value, and encrypts it differently each time', () => {
  const largo = { a: ['ñandú 😀', { b: 'x'.repeat(70_000) }] };
  for (const valor of [{}, null, '', 0, undefined, largo]) {
    const trama = funEncryptMsj(valor);
    expect(trama).toMatch(/^([0-9A-F]{2})+$/);
    expect(funDecryptMsj(trama)).toEqual(valor);
    expect(funEncryptMsj(valor)).not.toBe(trama);
  }
});

it.each(['1/1/2027', '31/12/2027'])('encrypts the token of %s in 460 characters', (date) => {
  expect(funEncryptMsj({ date, token: 'A0'.repeat(50) })).toHaveLength(460);
});

it.each(['', '00', '<html>', 'F'.repeat(200)])('rejects the message "%s"', (texto) => {
  expect(() => funDecryptMsj(texto)).toThrow();
});
