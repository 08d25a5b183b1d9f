/*
 * Checks which links each gateway gets and in what order: the expected text joins the links'
 * texts, so `CA` means C before A.
 */
import { PasarelaContex } from 'src/services/pasarelas/pasarelas';
import { enlacesDe } from './enlaces';

/**
 * Link A also contains `placetopay`, so it shows that `quenda` outweighs WOMPI's exclusion.
 */
const ENLACES = [
  ['A', 'https://quenda.co/placetopay'],
  ['B', 'https://www.placetopay.com/'],
  ['C', 'https://wompi.com/frecuentes'],
].map(([texto, link]) => ({ texto, icono: '*', links: { link } }));

it.each<[PasarelaContex, string]>([
  ['WOMPI', 'CA'],
  ['P2P', 'BA'],
  ['GLIC', 'CA'],
])('with the gateway %s the page shows the links %s', (pasarela, vistos) => {
  // An entry without `links` must be dropped without an error.
  const sinDireccion = { texto: 'D', icono: '*' } as (typeof ENLACES)[number];
  const enlaces = enlacesDe(pasarela, [...ENLACES, sinDireccion]);
  expect(enlaces.map(({ texto }) => texto).join('')).toBe(vistos);
});
