/*
 * Checks that the search ignores case and outer spaces and matches any part of a name, but not a
 * missing accent: "energia" finds nothing.
 */
import { buscarEntradas } from './buscar-entradas';

const entradas = ['Energía del Centro', 'Gas Andino', 'Acueducto'].map((nombreRecaudo) => ({
  nombreRecaudo,
}));

it.each([
  [' CENTRO ', ['Energía del Centro']],
  ['ener', ['Energía del Centro']],
  ['energia', []],
])('the search for "%s" finds %j', (texto, esperado) => {
  const halladas = buscarEntradas(entradas, texto).map(({ nombreRecaudo }) => nombreRecaudo);
  expect(halladas).toEqual(esperado);
});
