import { cobros } from './cobros';
import { contex, write } from './contex';
import { cerrarEnOtrasVentanas, haySesion, olvidarSesion, retomarSesion } from './sesion';
import { empezarPago, estaPagando, pagos, salirAPagar } from './pagos';

const MINUTO = 60_000;
const ANGELA = '3001234567';
const PAGO = 900_000_001;

/**
 * Prepares a session that was left `minutos` ago, perhaps after a gateway was opened `enPasarela` minutes
 * ago. With `cerrada` the page was closed; without it the page was only hidden.
 */
function dejar(minutos: number | undefined, enPasarela?: number, cerrada = false): void {
  sessionStorage.clear();
  localStorage.clear();
  sessionStorage.setItem('JWT', 'ficha');
  sessionStorage.setItem('existe_login', 'true');
  const hace = (minutos: number) => Date.now() - minutos * MINUTO;
  const record = { numero: ANGELA, usuario_nombre: 'Ángela', timeOut: 15 * MINUTO };
  if (minutos !== undefined) {
    const sesion = { contex: record, cuando: hace(minutos), cerrada };
    sessionStorage.setItem('sesion', JSON.stringify(sesion));
  }
  if (enPasarela === undefined) return;
  write('numero', ANGELA);
  write('usuario_nombre', 'Ángela');
  salirAPagar(empezarPago(PAGO, 'P2P'));
  sessionStorage.setItem('salida', String(hace(enPasarela)));
}

type Sigue = boolean | 'solo el pago';

it.each<[minutos: number | undefined, pago: number | undefined, sigue: Sigue, cerrada?: boolean]>([
  [14, undefined, true],
  // A closed tab may be opened again by another person. A page that was closed just now is only being reloaded.
  [1, undefined, false, true],
  [0, undefined, true, true],
  [16, undefined, false],
  // The browser has restored the session token, but not the record with the time.
  [undefined, undefined, false],
  [14, 14, true, true],
  // After such a long time another person may be at the browser.
  [59, 59, 'solo el pago', true],
  [61, 61, false],
  // The browser has shown the app for a moment since the customer left for the gateway.
  [0, 61, false],
])(
  'app left %s minutes ago, gateway opened %s minutes ago, the session continues: %s',
  (min, pago, sigue, cerrada) => {
    dejar(min, pago, cerrada);
    retomarSesion();
    expect(contex.soloPago ? 'solo el pago' : haySesion()).toBe(sigue);
  },
);

it.each([
  [1, false],
  // The clock was an hour ahead when the session was closed, and has been corrected since.
  [-60, true],
])('closed in another tab %s minutes ago, the session continues: %s', (minutos, sigue) => {
  dejar(5);
  write('numero', ANGELA);
  vi.setSystemTime(Date.now() - minutos * MINUTO);
  cerrarEnOtrasVentanas();
  vi.useRealTimers();
  retomarSesion();
  expect(haySesion()).toBe(sigue);
});

it.each([
  ['3009990000', []],
  [ANGELA, [PAGO]],
])('in the next session the customer %s has the payments %s', (numero, suyos) => {
  dejar(0, 5);
  olvidarSesion();
  expect(estaPagando()).toBe(false);
  expect(JSON.stringify(localStorage)).not.toContain('Ángela');
  write('numero', numero);
  expect(pagos.suyos().map(({ id }) => id)).toEqual(suyos);
});

it('keeps a charge without an answer for a week, even if its date is wrong', () => {
  const DIA = 24 * 60 * MINUTO;
  dejar(undefined);
  cobros.guardar({ id: 1, numero: ANGELA, cuando: Date.now() - 30 * DIA, mensaje: '' });
  retomarSesion();
  expect(cobros.todos()).toHaveLength(1);
  vi.setSystemTime(Date.now() + 8 * DIA);
  retomarSesion();
  vi.useRealTimers();
  expect(cobros.todos()).toHaveLength(0);
});
