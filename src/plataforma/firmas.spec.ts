/*
 * Creates RSA key pairs with Web Crypto, writes them as PEM text and passes them through `firmar`
 * and `firmado`. Each pair is written with both kinds of header, so the wrapping that `leerPem`
 * adds to a bare key is tested against the browser's own export. Unusable input must give false,
 * not an error.
 */
import { firmado, firmar } from './firmas';

const TEXTO = 'customerName=pena peña&totalAmount=20000';

async function crearLlaves() {
  const { privateKey, publicKey } = await crypto.subtle.generateKey(
    {
      name: 'RSASSA-PKCS1-v1_5',
      hash: 'SHA-512',
      modulusLength: 2048,
      publicExponent: Uint8Array.of(1, 0, 1),
    },
    true,
    ['sign', 'verify'],
  );
  const pem = async (llave: CryptoKey, formato: 'pkcs8' | 'spki', nombre: string, desde = 0) => {
    const bytes = new Uint8Array(await crypto.subtle.exportKey(formato, llave)).subarray(desde);
    // `leerPem` has to strip these line breaks before it decodes.
    const base64 = btoa(String.fromCharCode(...bytes)).replace(/.{64}/g, '$&\n');
    return `-----BEGIN ${nombre}-----\n${base64}\n-----END ${nombre}-----\n`;
  };
  return {
    privada: await pem(privateKey, 'pkcs8', 'PRIVATE KEY'),
    publica: await pem(publicKey, 'spki', 'PUBLIC KEY'),
    // The first 26 or 24 bytes wrap the key. The rest is the bare RSA key.
    privadaRsa: await pem(privateKey, 'pkcs8', 'RSA PRIVATE KEY', 26),
    publicaRsa: await pem(publicKey, 'spki', 'RSA PUBLIC KEY', 24),
  };
}

describe('RSA signatures', () => {
  it('are valid only for their text and their key, in both key formats', async () => {
    const llaves = await crearLlaves();
    const firma = await firmar(TEXTO, llaves.privada);
    // A 2048-bit key gives 256 bytes, so 512 hexadecimal digits.
    expect(firma).toMatch(/^[0-9a-f]{512}$/);
    // This signature scheme has no random part, so the same key must give the same signature.
    expect(await firmar(TEXTO, llaves.privadaRsa)).toBe(firma);
    expect(await firmado(TEXTO, firma, llaves.publica)).toBe(true);
    expect(await firmado(TEXTO, firma, llaves.publicaRsa)).toBe(true);
    // The extra digit turns the amount 20000 into 200000.
    expect(await firmado(`${TEXTO}0`, firma, llaves.publica)).toBe(false);
    expect(await firmado(TEXTO, firma, (await crearLlaves()).publica)).toBe(false);
  });

  it.each([
    ['a text that is not hexadecimal', 'xyz', 'PUBLIC KEY'],
    ['no key', '00', ''],
  ])('are invalid with %s', async (_falta, firma, llave) => {
    expect(await firmado(TEXTO, firma, llave)).toBe(false);
  });
});
