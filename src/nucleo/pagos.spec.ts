/*
 * Follows stored payments from the departure for a gateway to the return, the loss of a giro, old
 * age and a signed answer. Each test starts with empty storage and payment 1, which belongs to
 * `ANGELA` and carries a giro.
 */
import { write } from './contex';
import {
  anotarEnterado,
  empezarPago,
  olvidarPagosViejos,
  pagos,
  perderGiros,
  recibirRespuesta,
  salirAPagar,
  volverDePagar,
} from './pagos';

const DIA = 24 * 3_600_000;
const ANGELA = '3001234567';
const giro = { datosGiros: { beneficiario: 'PRÓSPERO' } };

beforeEach(() => {
  sessionStorage.clear();
  localStorage.clear();
  write('numero', ANGELA);
  empezarPago(1, 'WOMPI', giro);
});

it('returns the customer once to the payment that was opened at the gateway', () => {
  salirAPagar(empezarPago(2, 'P2P'));
  empezarPago(3, 'P2P');
  // The return relies on the copy that `salirAPagar` put in sessionStorage, so payment 2 is still
  // found. Payment 3 was begun but never left for.
  localStorage.clear();
  expect(volverDePagar()).toMatchObject({ id: 2, pasarela: 'P2P' });
  expect(volverDePagar()).toBeUndefined();
});

it('keeps the payment of a lost giro until the customer and the back end are informed', () => {
  // `perderGiros` touches only payments of the number in `contex`, so payment 1 keeps its giro
  // here.
  write('numero', '3009990000');
  perderGiros();
  expect(pagos.buscar(1)?.datosGiros).toBeDefined();
  write('numero', ANGELA);
  perderGiros();
  expect(JSON.stringify(localStorage)).not.toContain('PRÓSPERO');
  anotarEnterado({ ...pagos.buscar(1)! }, 'servidor');
  expect(pagos.buscar(1)?.giroPerdido).toEqual({ servidor: true });
  anotarEnterado({ ...pagos.buscar(1)! }, 'cliente');
  expect(pagos.buscar(1)).toBeUndefined();
});

it('deletes the giro of an old payment after a week, and the payment a week later', () => {
  const pasar = (dias: number) => {
    // Ages the records instead of moving the clock. After 6 + 2 = 8 days the giro goes and
    // `cuando` is set to now, so the second week again ends at 6 + 2.
    for (const pago of pagos.todos()) pagos.cambiar(pago, { cuando: pago.cuando - dias * DIA });
    olvidarPagosViejos();
    return pagos.buscar(1);
  };
  expect(pasar(6)).toMatchObject(giro);
  expect(pasar(2)).toMatchObject({ id: 1, giroPerdido: {} });
  expect(JSON.stringify(localStorage)).not.toContain('PRÓSPERO');
  expect(pasar(6)).toBeDefined();
  expect(pasar(2)).toBeUndefined();
});

it.each([
  ['?id=7&env=test', undefined],
  ['?status=APROBADA&signature=ab', [expect.stringMatching(/signature=ab/)]],
])('reads from the address %s the answers %s', (consulta, respuestas) => {
  // No payment has left for a gateway here, so a signed answer goes to each payment with a
  // `publicKey`: 2, but not 1.
  empezarPago(2, 'GLIC', { publicKey: 'llave' });
  history.replaceState(null, '', `/${consulta}`);
  recibirRespuesta();
  expect(pagos.buscar(2)?.respuestas).toEqual(respuestas);
  expect(pagos.buscar(1)?.respuestas).toBeUndefined();
  expect(location.search).toBe('');
  history.replaceState(null, '', '/');
});
