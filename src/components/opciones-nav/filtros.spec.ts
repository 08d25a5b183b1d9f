/*
 * Checks the menu filters by document type, account state, product status and place. Each case
 * builds options with just the fields its filter reads, then compares the names, the count or the
 * icons that result.
 */
import { OpcionNav } from 'src/services/inicio/tabs';
import {
  conIconosDelLugar,
  sinCobrarGiros,
  sinMonevo,
  sinOrbelaPlus,
  sinProductosApagados,
} from './filtros';

/**
 * The name has no default, so a case can build an option without one.
 */
const opcion = (pantallaNombre?: string, pantallaRuta = '', pantallaIcono = ''): OpcionNav => ({
  pantallaNombre,
  pantallaRuta,
  pantallaIcono,
  pantallaTituloCategoria: '',
});
const nombres = (opciones: OpcionNav[]) => opciones.map(({ pantallaNombre }) => pantallaNombre);

test.each([
  ['CC', ['Monevo', 'ORBELA plus']],
  ['CE', ['ORBELA plus']],
  ['TI', []],
  ['PA', []],
])('a customer with a document of type %s can use %j', (codigo, quedan) => {
  // The two filters run in sequence. With "CE", the inner one removes Monevo and the outer one
  // keeps ORBELA plus.
  const opciones = [opcion('Monevo'), opcion('ORBELA plus')];
  expect(nombres(sinOrbelaPlus(sinMonevo(opciones, codigo), codigo))).toEqual(quedan);
});

test.each([
  [true, 'N', 1],
  [true, 'S', 0],
  [true, '', 0],
  [false, 'N', 0],
])('registered %j, automatic collection %j: %i options left', (registrado, estado, quedan) => {
  const cuenta = { estaRegistrado: registrado, estadoPagoAutomatico: estado };
  expect(sinCobrarGiros([opcion('Cobrar', 'CobrarGirosPage')], cuenta)).toHaveLength(quedan);
});

test('the menu hides inactive products, even if the accents of their names differ', () => {
  // The option without a name stays, because it matches no inactive product.
  const opciones = ['Lotería', 'Recarga móvil', 'Chance', undefined].map((nombre) =>
    opcion(nombre),
  );
  const productos = [
    { nombre: 'LOTERIA', activo: 'N' },
    { nombre: 'RECARGA MOVIL', activo: 'N' },
    { nombre: 'CHANCE', activo: 'S' },
  ];
  expect(nombres(sinProductosApagados(opciones, productos))).toEqual(['Chance', undefined]);
});

// Names are compared without regard to case, but spaces count: "Armenia, Pereira" yields "
// pereira", which doesn't match "pereira".
test.each([
  ['Armenia,Pereira', 'PEREIRA', 'Risaralda', 'icono_bonimas2.png'],
  ['Armenia,Risaralda', 'Pereira', 'Risaralda', 'icono_bonimas2.png'],
  ['Armenia, Pereira', 'Pereira', 'Risaralda', 'a.png'],
  ['', 'Bogotá', 'Bogotá D.C.', 'a.png'],
])('places %j, customer in %s, %s: icon %s', (lista, nombreCiudad, nombreDepartamento, icono) => {
  // Chance has no regional icon, so it must keep b.png even where Bonimas changes.
  const opciones = [opcion('Bonimas', 'BonimasPage', 'a.png'), opcion('Chance', '', 'b.png')];
  const cambiadas = conIconosDelLugar(opciones, lista, { nombreCiudad, nombreDepartamento });
  expect(cambiadas.map(({ pantallaIcono }) => pantallaIcono)).toEqual([icono, 'b.png']);
});
