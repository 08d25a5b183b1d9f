import { contex, write } from './contex';
import { haySesion, olvidarSesion, retomarSesion } from './sesion';
import { guardarVisita, pagoGuardado, retomarVisita, salirAPagar } from './visita-guardada';

const MINUTO = 60_000;
const ANGELA = '3001234567';

/** A session that was left so many minutes ago, and perhaps a gateway's page opened in it. */
function dejar(minutos: number | undefined, enPasarela?: number): void {
  sessionStorage.clear();
  localStorage.clear();
  sessionStorage.setItem('JWT', 'ficha');
  sessionStorage.setItem('existe_login', 'true');
  const hace = (minutos: number) => Date.now() - minutos * MINUTO;
  const record = { numero: ANGELA, usuario_nombre: 'Ángela', timeOut: 15 * MINUTO };
  if (minutos !== undefined) {
    sessionStorage.setItem('sesion', JSON.stringify({ contex: record, cuando: hace(minutos) }));
  }
  if (enPasarela === undefined) return;
  write('numero', ANGELA);
  write('usuario_nombre', 'Ángela');
  guardarVisita({ idTransaccion: '900000001', salida: String(hace(enPasarela)) });
  salirAPagar();
}

it.each([
  [14, undefined, true],
  [16, undefined, false],
  // The browser has brought back the token, and not the time.
  [undefined, undefined, false],
  [59, 59, true],
  [61, 61, false],
  // The browser has shown the page for a moment in between.
  [0, 61, false],
])('left %s minutes ago, for a gateway %s minutes ago, it goes on: %s', (min, pago, sigue) => {
  dejar(min, pago);
  retomarSesion();
  expect(haySesion()).toBe(sigue);
});

it.each([
  ['3009990000', 0],
  [ANGELA, 900_000_001],
])('%s finds in the next session payment %s', (numero, pago) => {
  dejar(0, 5);
  olvidarSesion();
  expect(pagoGuardado()).toBe(0);
  expect(JSON.stringify(localStorage)).not.toContain('Ángela');
  write('numero', numero);
  retomarVisita();
  expect(pagoGuardado()).toBe(pago);
  expect(contex.numero).toBe(numero);
});
