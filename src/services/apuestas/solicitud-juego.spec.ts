/*
 * Checks that a filled-in bet becomes a price request with exactly the expected fields. Each case
 * names a game and what to add to the basic bet `jugada`, then lists the fields that differ from
 * the shared expectation.
 */
import { deleteContext, write } from 'src/nucleo/contex';
import { FORTUNO } from './dos-loterias';
import { Loteria, VentaCruzada } from './juegos-registros';
import { VIRENO } from './piernas';
import { Jugada, solicitudJuego } from './solicitud-juego';

const loterias = [{ nombre: 'Páramo' }, { nombre: 'Litoral' }] as Loteria[];
/**
 * The numbers '07' and '7' must stay distinct and keep their zero: the request joins them as
 * '07+7'. There is no `valor`, so the builder starts from 0.
 */
const jugada: Jugada = {
  modo: {
    subproductoId: 251,
    nombre: 'Dos cifras',
    codigoColaborador: 'p1',
    codigoServicioColaborador: 's1',
  },
  detalle: { tieneValoresFijos: false },
  loterias,
  numeros: ['07', '7'],
};
const ventaCruzada = {
  ventaCruzadaId: 8,
  recargaPromocional: { recargaPromocionalId: 9 },
} as VentaCruzada;

afterEach(deleteContext);

// The game's `importes` are spread last and win. Fortuno therefore sends a unit price of 1 instead
// of the default 0. Vireno's `importes` set no unit price, so the customer's 1500 stays, while
// `valor` is 2. The last case has a cross-sale without a promotional top-up, whose id must then be
// absent.
it.each([
  [FORTUNO, {}, { valorUnitario: 1, valor: 2 }],
  [VIRENO, { valor: 1500 }, { valorUnitario: 1500, valor: 2 }],
  [
    FORTUNO,
    { ventaCruzada },
    { valorUnitario: 1, valor: 2, ventaCruzadaId: 8, recargaPromocionalId: 9 },
  ],
  [
    FORTUNO,
    { ventaCruzada: { ...ventaCruzada, recargaPromocional: undefined } },
    { valorUnitario: 1, valor: 2, ventaCruzadaId: 8 },
  ],
])('the price request for $titulo has exactly its fields (case %$)', (juego, mas, esperado) => {
  // The builder reads the place from the context, so these values must be written before it is
  // called.
  write('colaborador_id', 5);
  write('departamento_Id', 11);
  write('ciudad_Id', 11001);
  write('ciudad', 'Bogotá');
  write('latitud', 4.7);
  write('longitud', -74.1);
  const solicitud = solicitudJuego(juego, { ...jugada, ...mas });
  // JSON drops undefined fields, as the real request does. A field that is null would stay and fail
  // the test.
  expect(JSON.parse(JSON.stringify(solicitud))).toEqual({
    codigoServicioColaborador: 's1',
    idProductoColaborador: 'p1',
    nombreProductoColaborador: 'Dos cifras',
    numerosApostados: '07+7',
    tieneValoresFijos: false,
    listadoLoteria: loterias,
    colaboradorId: 5,
    subproductoId: 251,
    departamentoId: 11,
    ciudadId: 11001,
    nombreMunicipio: 'Bogotá',
    latitudApuesta: 4.7,
    longitudApuesta: -74.1,
    valorPromocional: 2,
    ...esperado,
  });
});
