/**
 * The message frame ("trama") is the format of the encrypted texts that the app and the back end send each
 * other:
 *
 *   frame = HEX( corte | c1 | k1 | c2 | k2 | k3 | c3 | k4 | c4 )
 *
 *   - `corte`: six random decimal digits;
 *   - `k1…k4`: the frame's key of 32 characters, cut into pieces of 5, 11, 9 and 7;
 *   - `c1…c4`: the ciphertext in Base64. If its length is L, then c1, c2 and c3 have
 *     1 + corte mod ⌊L/4⌋ characters each, and c4 has the rest;
 *   - HEX writes each character as two uppercase hexadecimal digits.
 *
 * The ciphertext is the value's JSON, encrypted with AES-256 (ECB, PKCS#7). The 32 characters of the key are
 * used as its 32 bytes.
 */
import { ecb } from '@noble/ciphers/aes.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

const LARGO_CORTE = 6;
const LARGO_CLAVE = 32;
/**
 * The positions at which the key is cut. Its second and third piece are neighbours in the frame, so they need
 * no cut.
 */
const CORTES_CLAVE = [5, 25] as const;
/** Characters converted in one call. More arguments would overflow the call stack. */
const BLOQUE = 0x8000;

/** Returns thirteen cryptographically random base-36 digits. */
export function aleatorioBase36(): string {
  const digitos = crypto.getRandomValues(new Uint32Array(13));
  return Array.from(digitos, (n) => (n % 36).toString(36)).join('');
}

function funGenerateAESKey(): string {
  return bytesToHex(sha256(utf8ToBytes(aleatorioBase36() + aleatorioBase36()))).slice(8, 40);
}

function aBase64(bytes: Uint8Array): string {
  let binario = '';
  for (let i = 0; i < bytes.length; i += BLOQUE) {
    binario += String.fromCharCode(...bytes.subarray(i, i + BLOQUE));
  }
  return btoa(binario);
}

function deBase64(texto: string): Uint8Array {
  const binario = atob(texto);
  const bytes = new Uint8Array(binario.length);
  for (let i = 0; i < binario.length; i++) bytes[i] = binario.charCodeAt(i);
  return bytes;
}

function largoPieza(corte: number, largoCifrado: number): number {
  return 1 + (corte % Math.max(1, Math.floor(largoCifrado / 4)));
}

/** Writes `corte`, and after it pieces of the ciphertext and of the key in turn. */
export function funFragmentCode(cifrado: string, clave: string, corte: number): string {
  const n = largoPieza(corte, cifrado.length);
  const [k1, k3] = CORTES_CLAVE;
  return (
    String(corte).padStart(LARGO_CORTE, '0') +
    cifrado.slice(0, n) +
    clave.slice(0, k1) +
    cifrado.slice(n, 2 * n) +
    clave.slice(k1, k3) +
    cifrado.slice(2 * n, 3 * n) +
    clave.slice(k3) +
    cifrado.slice(3 * n)
  );
}

export function funDefragmentCode(texto: string): { cifrado: string; clave: string } {
  const corte = Number(texto.slice(0, LARGO_CORTE));
  const largoCifrado = texto.length - LARGO_CORTE - LARGO_CLAVE;
  if (!Number.isInteger(corte) || largoCifrado < 4) throw new Error('Not a frame');
  const n = largoPieza(corte, largoCifrado);
  const [k1, k3] = CORTES_CLAVE;
  let i = LARGO_CORTE;
  const tomar = (largo: number) => texto.slice(i, (i += largo));
  const c1 = tomar(n);
  const clave1 = tomar(k1);
  const c2 = tomar(n);
  const clave23 = tomar(k3 - k1);
  const c3 = tomar(n);
  const clave4 = tomar(LARGO_CLAVE - k3);
  return { cifrado: c1 + c2 + c3 + texto.slice(i), clave: clave1 + clave23 + clave4 };
}

/** Encodes a value as a frame. `undefined` becomes an empty text instead of JSON. */
export function funEncryptMsj(valor: unknown): string {
  const clave = funGenerateAESKey();
  const texto = valor === undefined ? '' : JSON.stringify(valor);
  const cifrado = aBase64(ecb(utf8ToBytes(clave)).encrypt(utf8ToBytes(texto)));
  const corte = crypto.getRandomValues(new Uint32Array(1))[0] % 1_000_000;
  return bytesToHex(utf8ToBytes(funFragmentCode(cifrado, clave, corte))).toUpperCase();
}

/** Decodes a frame. Throws if the text isn't a frame. */
export function funDecryptMsj(trama: string): unknown {
  const { cifrado, clave } = funDefragmentCode(new TextDecoder().decode(hexToBytes(trama)));
  const texto = new TextDecoder().decode(ecb(utf8ToBytes(clave)).decrypt(deBase64(cifrado)));
  return texto === '' ? undefined : JSON.parse(texto);
}
