/*
 * Tests how `NotificacionGlic` treats stored answers, with a mock in place of the back end. Each
 * test stores a payment with its answers through `notificar`, which forwards them and then reports
 * the error and what is left in the store. The second test signs with a real RSA key pair, so the
 * signature check itself isn't mocked.
 */
import { TestBed } from '@angular/core/testing';
import { write } from 'src/nucleo/contex';
import { empezarPago, pagos } from 'src/nucleo/pagos';
import { firmar } from 'src/plataforma/firmas';
import { NotificacionGlic } from './notificacion-glic';
import { TransaccionesPasarelas } from './transacciones-pasarelas';

/**
 * Both tests share this mock, and the first one expects no call at all, so no earlier test may
 * have called it.
 */
const funNotificacionGlic = vi.fn();

/** Forwards the answers of a payment. Returns the error and the answers that are still stored. */
async function notificar(respuestas: string[], publicKey: string) {
  write('numero', '3001234567');
  TestBed.configureTestingModule({
    providers: [{ provide: TransaccionesPasarelas, useValue: { funNotificacionGlic } }],
  });
  const pago = empezarPago(1, 'GLIC', { publicKey, respuestas });
  // The rejection becomes a value, so the stored answers can still be read after a failure.
  const fallo: unknown = await TestBed.inject(NotificacionGlic)
    .notificar(pago)
    .catch((uno) => uno);
  return { fallo, esperan: pagos.buscar(1)?.respuestas };
}

it('does not submit an answer without a valid signature', async () => {
  const { esperan } = await notificar(['/?status=APROBADA&signature=ab'], 'llave');
  expect(funNotificacionGlic).not.toHaveBeenCalled();
  // An answer that fails the check is removed from its own payment, although nothing was
  // submitted.
  expect(esperan).toEqual([]);
});

it('submits the next answer after a rejected one', async () => {
  const pem = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
  const RSA = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-512', modulusLength: 2048 };
  // The keys must be extractable (`true`), because they are exported below.
  const llaves = await crypto.subtle.generateKey(
    { ...RSA, publicExponent: Uint8Array.of(1, 0, 1) },
    true,
    ['sign', 'verify'],
  );
  const privada = pem(await crypto.subtle.exportKey('pkcs8', llaves.privateKey));
  const publica = pem(await crypto.subtle.exportKey('spki', llaves.publicKey));
  const firmada = async (texto: string) => `/?${texto}&signature=${await firmar(texto, privada)}`;
  const [tomada, nueva] = [await firmada('invoiceNumber=2'), await firmada('invoiceNumber=1')];
  // The order matches the list of answers: `invoiceNumber=2` is rejected, `invoiceNumber=1` is
  // accepted.
  funNotificacionGlic.mockRejectedValueOnce('Ya la tenemos.').mockResolvedValueOnce({});
  // The error is thrown only after the loop, so the accepted answer is already gone and the
  // rejected one stays.
  expect(await notificar([tomada, nueva], publica)).toEqual({
    fallo: 'Ya la tenemos.',
    esperan: [tomada],
  });
});
