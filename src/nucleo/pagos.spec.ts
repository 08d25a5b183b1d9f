import { write } from './contex';
import {
  dejarPago,
  empezarPago,
  pagoEnCurso,
  pagos,
  recibirRespuesta,
  terminarPago,
} from './pagos';

const DIA = 24 * 3_600_000;
const numeros = () => pagos.todos().map(({ id }) => id);

beforeEach(() => {
  sessionStorage.clear();
  localStorage.clear();
  write('numero', '3001234567');
  empezarPago(1, { datosGiros: {} });
  dejarPago();
});

it('keeps a payment that waits, whatever is paid after it', () => {
  empezarPago(2, { publicKey: 'llave' });
  dejarPago();
  empezarPago(3);
  terminarPago();
  empezarPago(4);
  dejarPago();
  expect(pagoEnCurso()).toBeUndefined();
  expect(numeros()).toEqual([1, 2]);
});

it('forgets one for which nobody has come back', () => {
  empezarPago(2);
  pagos.cambiar({ id: 1 }, { cuando: Date.now() - 8 * DIA });
  pagos.cambiar({ id: 2 }, { cuando: Date.now() - 6 * DIA });
  pagos.olvidarViejos();
  expect(numeros()).toEqual([2]);
});

it.each([
  ['?utm_source=correo', undefined, '?utm_source=correo'],
  ['?status=APROBADA&signature=ab', [expect.stringMatching(/signature=ab/)], ''],
])('takes from the address %s the answers %s', (consulta, respuestas, resto) => {
  empezarPago(2, { publicKey: 'llave' });
  dejarPago();
  history.replaceState(null, '', `/${consulta}`);
  recibirRespuesta();
  expect(pagos.buscar(2)?.respuestas).toEqual(respuestas);
  expect(pagos.buscar(1)?.respuestas).toBeUndefined();
  expect(location.search).toBe(resto);
  history.replaceState(null, '', '/');
});
