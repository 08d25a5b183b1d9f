/*
 * Follows one top-up against the simulator: it logs in, creates a payment, reports results to the
 * payment's page and queries the transaction before and after.
 */
import { expect, test } from 'vitest';
import { conSimulador } from '../prueba';

const prueba = conSimulador();

test('an approved top-up raises the balance only once', async () => {
  await prueba.app.entrar();
  const { valor } = await prueba.app.pedir('/api/gateway-payment/buy-pin', {
    ipAddress: '127.0.0.1',
    userAgent: 'prueba',
    nombreCiudad: 'Bogotá',
    nombreDepartamento: 'Bogotá D.C.',
    direccion: 'Bogotá',
    numero: '3001234567',
    pasarela: 'PLACETOPAY',
    valor: 20_000,
    ciudadId: 11001,
    departamentoId: 11,
    colaboradorId: 5,
    subproductoId: '81',
    correoElectronico: 'angela@ejemplo.co',
  });
  const consultar = async () =>
    (
      await prueba.app.pedir('/api/gateway-payment/query-transaction', {
        idTransaccion: valor['transaccionId'],
      })
    ).valor;
  expect(await consultar()).toMatchObject({ estado: 'PENDIENTE', saldoActual: '185000' });
  // The first approval adds 20000 to 185000. The repeated approval must not add it again, and the
  // late rejection must not undo it, so the balance ends at 205000.
  for (const estado of ['APROBADA', 'APROBADA', 'RECHAZADA']) {
    await fetch(`${valor['urlProcesamiento']}&estado=${estado}`);
  }
  expect(await consultar()).toMatchObject({ estado: 'FINALIZADA', saldoActual: '205000' });
});
