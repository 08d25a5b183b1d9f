import { OpcionNav } from 'src/services/inicio/tabs';
import {
  conIconosDelLugar,
  sinCobrarGiros,
  sinMonevo,
  sinOrbelaPlus,
  sinProductosApagados,
} from './filtros';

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
])('with a document %s one may use %j', (codigo, quedan) => {
  const opciones = [opcion('Monevo'), opcion('ORBELA plus')];
  expect(nombres(sinOrbelaPlus(sinMonevo(opciones, codigo), codigo))).toEqual(quedan);
});

test.each([
  [true, 'N', 1],
  [true, 'S', 0],
  [true, '', 0],
  [false, 'N', 0],
])('registered %j with automatic payment %j: giros to collect %i', (registrado, estado, quedan) => {
  const cuenta = { estaRegistrado: registrado, estadoPagoAutomatico: estado };
  expect(sinCobrarGiros([opcion('Cobrar', 'CobrarGirosPage')], cuenta)).toHaveLength(quedan);
});

test('switched-off products go, also two in a row, whatever the accents of their captions', () => {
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

test.each([
  ['Armenia,Pereira', 'PEREIRA', 'Risaralda', 'icono_bonimas2.png'],
  ['Armenia,Risaralda', 'Pereira', 'Risaralda', 'icono_bonimas2.png'],
  ['Armenia, Pereira', 'Pereira', 'Risaralda', 'a.png'],
  ['', 'Bogotá', 'Bogotá D.C.', 'a.png'],
])('places %j, customer in %s, %s: %s', (lista, nombreCiudad, nombreDepartamento, icono) => {
  const opciones = [opcion('Bonimas', 'BonimasPage', 'a.png'), opcion('Chance', '', 'b.png')];
  const cambiadas = conIconosDelLugar(opciones, lista, { nombreCiudad, nombreDepartamento });
  expect(cambiadas.map(({ pantallaIcono }) => pantallaIcono)).toEqual([icono, 'b.png']);
});
