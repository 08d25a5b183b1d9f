import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

type Bytes = Uint8Array<ArrayBuffer>;
type Formato = 'pkcs8' | 'spki';

const RSA = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-512' };
/** The DER sequence `AlgorithmIdentifier` that marks a key as an RSA key. */
const IDENTIFICADOR_RSA = hexToBytes('300d06092a864886f70d0101010500');

/** Signs a text with a private key in PEM format. The signature is hexadecimal. */
export async function firmar(texto: string, llavePrivada: string): Promise<string> {
  const llave = await importar(llavePrivada, 'pkcs8', 'sign');
  const firma = await crypto.subtle.sign(RSA, llave, utf8ToBytes(texto) as Bytes);
  return bytesToHex(new Uint8Array(firma));
}

/** Checks a signature. A key that can't be read counts as a wrong signature. */
export async function firmado(
  texto: string,
  firma: string,
  llavePublica: string,
): Promise<boolean> {
  try {
    const llave = await importar(llavePublica, 'spki', 'verify');
    const bytes = hexToBytes(firma) as Bytes;
    return await crypto.subtle.verify(RSA, llave, bytes, utf8ToBytes(texto) as Bytes);
  } catch {
    return false;
  }
}

function importar(pem: string, formato: Formato, uso: KeyUsage): Promise<CryptoKey> {
  return crypto.subtle.importKey(formato, leerPem(pem, formato) as Bytes, RSA, false, [uso]);
}

/**
 * A key with the header "RSA PRIVATE KEY" or "RSA PUBLIC KEY" lacks the wrapping that the browser expects, so
 * it is added here.
 */
function leerPem(pem: string, formato: Formato): Uint8Array {
  const base64 = pem.replace(/-----[^-]+-----|\s/g, '');
  const datos = Uint8Array.from(atob(base64), (caracter) => caracter.charCodeAt(0));
  if (!/BEGIN RSA /.test(pem)) return datos;
  return formato === 'pkcs8'
    ? der(0x30, Uint8Array.of(2, 1, 0), IDENTIFICADOR_RSA, der(4, datos))
    : der(0x30, IDENTIFICADOR_RSA, der(3, Uint8Array.of(0), datos));
}

/** Encodes one DER value: its type, its length and its content. */
function der(clase: number, ...partes: Uint8Array[]): Uint8Array {
  const contenido = concatBytes(...partes);
  return concatBytes(Uint8Array.of(clase, ...largoDer(contenido.length)), contenido);
}

/** Encodes a length in as few bytes as possible. Otherwise the browser rejects the key. */
function largoDer(largo: number): number[] {
  if (largo < 0x80) return [largo];
  if (largo < 0x100) return [0x81, largo];
  return [0x82, largo >> 8, largo & 0xff];
}
