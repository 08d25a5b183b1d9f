import { ParametrosBiometria } from 'src/services/common-vxclient';
import { continuar, empezar, medidasDe, Persistir, repetir } from './persistir';

const nuevo = { enrolamientoUsuario: { existeEnrolamiento: false, fotoEnrolamiento: 'vieja' } };
const iniciar = () => empezar({} as ParametrosBiometria, nuevo);

/** The poses that the customer is asked for if every photo fails, as positions in `GESTOS`. */
function intentos(desde: Persistir): number[] {
  const posiciones: number[] = [];
  for (let uno: Persistir | undefined = desde; uno; uno = repetir(uno)) {
    posiciones.push(uno.posicionValidacionAplicar);
  }
  return posiciones;
}

it('allows three attempts for the first photo, and four in two poses for a later photo', () => {
  const primera = { ...iniciar(), numerosAleatorios: [5, 3, 7, 1, 2, 4, 6] };
  expect(intentos(primera)).toEqual([0, 0, 0]);
  const segunda = continuar(repetir(primera)!, 'una');
  expect(intentos(segunda)).toEqual([3, 3, 7, 7]);
  // A customer who leaves this step and comes back has only the tries that were left.
  expect(intentos(continuar(primera, 'una', { 2: 3 }))).toEqual([3]);
  // The pose that failed twice isn't asked for again.
  const tercera = continuar(repetir(repetir(segunda)!)!, 'otra');
  expect(tercera).toMatchObject({
    numeroValidacionActual: 3,
    posicionValidacionAplicar: 1,
    contadorGestosFallidosTotal: 0,
    fotoComparacion: 'otra',
    primeraFoto: 'una',
  });
});

it('asks for each later pose once, and uses the stored photo only of enrolled customers', () => {
  const { numerosAleatorios, fotoComparacion } = iniciar();
  expect([...numerosAleatorios].sort()).toEqual([1, 2, 3, 4, 5, 6, 7]);
  expect(fotoComparacion).toBeNull();
});

it('uses the default photo size when the back end gives none', () => {
  expect([medidasDe(iniciar(), false), medidasDe(iniciar(), true)]).toEqual([
    [640, 480],
    [480, 640],
  ]);
});
