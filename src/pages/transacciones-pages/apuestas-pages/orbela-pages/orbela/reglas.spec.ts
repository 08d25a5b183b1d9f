/*
 * Tests the ticket rules together with the functions that build the tickets. Short texts are read
 * into bets, `tiqueteManual` works out the price, and `reparoManual` judges the bets and that
 * price, so a wrong total shows up here too.
 */
import { reparoAutomatico, reparoManual, Textos } from './reglas';
import { Apuesta, tiqueteAutomatico, tiqueteManual } from './tiquete';

const texto = (mensaje: string) => ({ mensaje });
/**
 * The words after "500" check that a minimum is still read when its text goes on after the number.
 * The cast permits leaving out the texts that the rules don't use.
 */
const textos = {
  minimoApuesta: texto('500 pesos'),
  maximoApuesta: texto('20000'),
  minimoTiquete: texto('1000'),
  maximoTiquete: texto('60000'),
  apuestaFuera: texto('fuera'),
  tiqueteFuera: texto('tiquete fuera'),
  tiqueteExcedido: texto('excedido'),
  repetida: texto('repetida'),
} as Textos;

/**
 * One id is a string and the others are numbers, because the rule for sign 13 has to work after
 * conversion to text.
 */
const signos = [3, 7, '13'].map((id) => ({ id, nombre: `Signo ${id}` }));
const producto = { id: 240, codigoColaborador: '1240' };
const SOL = { nombre: 'Sol' };
const LUNA = { nombre: 'Luna' };

/**
 * Reads a ticket. For example, "1 1234 3 5.000" means place 1, number 1234, the sign with id 3 and an amount
 * of 5000.
 */
const leer = (tiquete: string): Apuesta[] =>
  tiquete.split(', ').map((apuesta) => {
    const [lugar, numero, signo, valor] = apuesta.split(' ');
    // Bets with the same sign must share one object from `signos`, since the check for repeated
    // bets compares signs by identity.
    return {
      lugar: Number(lugar),
      numero,
      signo: signos.find(({ id }) => String(id) === signo),
      valor,
    };
  });

// A bet may cost 500 to 20000 and a ticket 1000 to 60000. A bet of 500 fails on one draw but
// reaches 1000 on two. On two draws, 20000 + 10000 gives exactly 60000, and one peso more gives
// 60002. The last two rows differ only in order: sign 13 blocks the same number in later bets, not
// in earlier ones.
it.each([
  ['1 1234 3 1.000', 1, undefined],
  ['1 1234 3 500', 1, 'tiquete fuera'],
  ['1 1234 3 500', 2, undefined],
  ['1 1234 3 20.000, 2 1234 7 10.000', 2, undefined],
  ['1 1234 3 20.000, 2 1234 7 10.001', 2, 'excedido'],
  ['1 1234 3 20.000, 3 1234 3 499, 4 1234 3 1', 2, 'Apuesta 3. fuera'],
  ['1 1234 3 20.001', 2, 'Apuesta 1. fuera'],
  ['1 1234 3 1.000, 2 0000 3 1.000, 4 1234 3 1.000', 1, 'repetida'],
  ['1 1234 13 1.000, 2 1234 7 1.000', 1, 'repetida'],
  ['1 1234 7 1.000, 2 1234 13 1.000', 1, undefined],
])('the ticket "%s" on %i draws has the error: %s', (tiquete, sorteos, reparo) => {
  const apuestas = leer(tiquete);
  const { valor } = tiqueteManual(apuestas, { producto, sorteos: [SOL, LUNA].slice(0, sorteos) });
  expect(reparoManual(apuestas, valor, textos)).toBe(reparo);
});

// The lower limit is that of a ticket and the upper one that of a single bet, both inclusive.
it.each([
  [999, 'tiquete fuera'],
  [1000, undefined],
  [20_000, undefined],
  [20_001, 'tiquete fuera'],
])('an automatic bet of %i has the error: %s', (valor, reparo) => {
  expect(reparoAutomatico(valor, textos)).toBe(reparo);
});

// The price is (5000 + 2000) × 2 draws = 14000, while each bet keeps its own amount. The zero of
// "0567" must survive.
it('contains the value of each bet and the price for both draws', () => {
  const sorteos = [SOL, LUNA];
  expect(
    tiqueteManual(leer('1 1234 3 5.000, 3 0567 7 2.000'), { producto, sorteos }),
  ).toMatchObject({
    listadoSorteo: sorteos,
    numeroApostado: '1234,0567',
    signo: [signos[0], signos[1]],
    apuestas: [
      { numeroApuesta: '1234', valor: 5000 },
      { numeroApuesta: '0567', valor: 2000 },
    ],
    valor: 14_000,
    isAutomatico: false,
  });
});

it('an automatic ticket has placeholders for the number and the sign', () => {
  const tiquete = tiqueteAutomatico('5.000', { producto, sorteos: [SOL] });
  expect(tiquete).toMatchObject({ numeroApostado: '1', valor: 5000, isAutomatico: true });
  expect(tiquete.apuestas).toEqual([
    { numeroApuesta: 1, signo: { id: null, nombre: '', valor: 5000 }, valor: null },
  ]);
  // `toMatchObject` ignores additional properties, so the absence of `signo` needs its own check.
  expect(tiquete).not.toHaveProperty('signo');
});
