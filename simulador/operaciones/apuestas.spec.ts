/*
 * Checks the sale of a Chance bet through the app's own requests, then looks into the simulated
 * world for the effect on the customer. One valid sale serves as the base, and each failing case
 * changes just the fields it is about. The amounts rest on an opening balance of 185000 for the
 * first customer.
 */
import { beforeEach, expect, test } from 'vitest';
import { conSimulador } from '../prueba';

const prueba = conSimulador();
// The sale route needs a logged-in customer, so each test logs in first.
beforeEach(() => prueba.app.entrar());

/** The sale of a Chance bet: $2.000 on each of two lotteries. */
const venta = {
  codigoServicioColaborador: '2201',
  idProductoColaborador: '1201',
  nombreProductoColaborador: 'Chance 4 cifras',
  numeroApostado: '1234',
  tieneValoresFijos: false,
  valorUnitario: 2000,
  listadoLoteria: [
    { id: 1, codigoColaborador: '301', nombreCorto: 'CONDOR' },
    { id: 3, codigoColaborador: '303', nombreCorto: 'PARAMO' },
  ],
  valor: 4000,
  colaboradorId: 5,
  subproductoId: 201,
  departamentoId: 11,
  ciudadId: 11001,
  nombreMunicipio: 'Bogotá',
  latitudApuesta: 4.7,
  longitudApuesta: -74,
  esCombinado: 'N',
  listadoLoteriaVireno: [],
  numerosApostadosVireno: '1',
  valorVireno: 0,
  listadoLoteriaLumichance: [],
  numerosApostadosLumichance: '1',
  valorLumichance: 0,
};

test('the sale of a Chance bet lowers the balance and adds a movement', async () => {
  const { valor } = await prueba.app.pedir('/api/chance/vender-chance', venta);
  // 185000 - 4000 = 181000. The balance travels as text, while the world and the movement hold
  // numbers.
  expect(valor).toMatchObject({ saldoActual: '181000', iva: 19 });
  const inicio = await prueba.app.pedir('/api/usuario/init-pantalla-inicio', {
    numero: '3001234567',
  });
  expect(inicio.valor['saldo']).toBe('181000');
  // The test expects the newest movement first in the list.
  const [movimiento] = prueba.simulador.mundo.clientes[0].movimientos;
  expect(movimiento).toMatchObject({ transaccionId: valor['transaccionId'], valor: -4000 });
});

// Status 409 is a refusal with a message for the customer (Rechazo), 400 a request that
// contradicts itself or lacks a field (PeticionIlegible). In the first case 2 x 99000 = 198000
// agrees with the price check, so only the balance can stop it.
test.each([
  ['a price above the balance', { valorUnitario: 99_000, valor: 198_000 }, 409],
  ['a number that is too short for the mode', { numeroApostado: '12' }, 409],
  ['a price that does not match the number of lotteries', { valor: 2000 }, 400],
  ['a missing field', { esCombinado: undefined }, 400],
  ['the ids of another city', { ciudadId: 66001 }, 400],
])('a bet with %s is rejected and costs nothing', async (_caso, cambio, estado) => {
  const respuesta = await prueba.app.pedir('/api/chance/vender-chance', { ...venta, ...cambio });
  expect(respuesta.estado).toBe(estado);
  expect(prueba.simulador.mundo.clientes[0].saldo).toBe(185_000);
});
