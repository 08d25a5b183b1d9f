/** Lottery tickets. Each ticket has fractions, and each fraction is sold only once. */
import { randomInt } from 'node:crypto';
import type { Mundo } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, numero, PeticionIlegible, Rechazo, texto } from '../peticion';
import { abrirJuego, IVA, leerLugar, loterias } from './apuestas';

const FRACCIONES = 3;
const SERIES = 3;

/**
 * All ids derive from `loteriaId`, so they can be checked against each other. Lottery 3 gets
 * subproduct 233, collaborator id "303", service "3303" and product "1233", and its odd id makes a
 * fraction cost 5000 instead of 4000.
 */
const enVenta = loterias.map(({ loteriaId, nombre }) => ({
  nombre,
  subproductoId: 230 + loteriaId,
  idLoteriaColaborador: String(300 + loteriaId),
  codigoServicio: String(3300 + loteriaId),
  codigoProducto: String(1230 + loteriaId),
  valorFraccion: loteriaId % 2 ? 5000 : 4000,
}));
type Loteria = (typeof enVenta)[number];

function leerLoteria(peticion: unknown): Loteria {
  const id = texto(peticion, 'idLoteriaColaborador');
  const loteria = enVenta.find(({ idLoteriaColaborador }) => idLoteriaColaborador === id);
  if (!loteria) throw new PeticionIlegible('There is no such lottery');
  return loteria;
}

/**
 * Service and product codes must both belong to the lottery already found by its id, so a request
 * can't combine the codes of two lotteries.
 */
function exigirCodigos(loteria: Loteria, codigoServicio: string, codigoProducto: string): void {
  if (loteria.codigoServicio !== codigoServicio || loteria.codigoProducto !== codigoProducto) {
    throw new PeticionIlegible('The codes are those of another lottery');
  }
}

/**
 * Identifies one ticket in `fraccionesVendidas`. Reading and writing both build the key here, so
 * they can't drift apart.
 */
const claveDe = ({ subproductoId }: Loteria, numero: string, serie: string) =>
  `${subproductoId}-${numero}-${serie}`;

/**
 * The tickets of a number that still have fractions. Numbers that end in "00" have no tickets, so
 * that this case can be tried.
 */
function billetes({ fraccionesVendidas }: Mundo, loteria: Loteria, numero: string) {
  if (!/^\d{4}$/.test(numero)) throw new PeticionIlegible('A ticket has a number of four digits');
  if (numero.endsWith('00')) return [];
  return Array.from({ length: SERIES }, (_, i) => {
    // The series are computed, not stored, so the same number gives the same tickets in every
    // request. For "1234", 1234 * 7 = 8638 leaves 238, and the next two are 299 and 060. The steps
    // of 61 stay below 300 in total, which keeps the three series of a number different.
    const serie = String((Number(numero) * 7 + i * 61) % 300).padStart(3, '0');
    // A ticket without an entry has sold nothing yet and still has its three fractions.
    const vendidas = fraccionesVendidas.get(claveDe(loteria, numero, serie)) ?? 0;
    return { numeroDisponible: numero, serie, numeroFracciones: FRACCIONES - vendidas };
  }).filter(({ numeroFracciones }) => numeroFracciones > 0);
}

function billetesAlAzar(mundo: Mundo, loteria: Loteria) {
  // Tries eight random numbers and takes the first ticket of each that has fractions left. A
  // number that is sold out adds nothing, so the list can be shorter than eight.
  return Array.from({ length: 8 }, () => {
    // The last digit is between 1 and 9, so the number never ends in "00" and always has tickets
    // to begin with. The smallest value is 1, which is padded to "0001".
    const numero = randomInt(1000) * 10 + 1 + randomInt(9);
    return billetes(mundo, loteria, String(numero).padStart(4, '0'));
  }).flatMap(([billete]) => billete ?? []);
}

export const loteria: Operaciones = {
  '/api/loteria/consultar-loterias': (peticion, _mundo, cliente) => ({
    ...abrirJuego(peticion, cliente, []),
    listadoLoterias: enVenta.map(({ nombre, subproductoId, idLoteriaColaborador }) => ({
      nombre,
      subproductoId,
      idLoteriaColaborador,
    })),
  }),

  '/api/loteria/consultar-sorteos-loteria': (peticion) => {
    exigir(peticion, 'proveedorId');
    const { codigoServicio, codigoProducto } = leerLoteria(peticion);
    return { codigoServicio, codigoProducto, muestraSorteos: false, listadoSorteos: [] };
  },

  '/api/loteria/consultar-billetes': (peticion, mundo) => {
    exigir(peticion, 'proveedorId');
    const loteria = leerLoteria(peticion);
    exigirCodigos(loteria, texto(peticion, 'codigoServicio'), texto(peticion, 'codigoProducto'));
    const numero = texto(peticion, 'numeroApostado');
    // "%" asks for random tickets. Any other text must be a number of four digits, or `billetes`
    // throws.
    return {
      listadoBilletes:
        numero === '%' ? billetesAlAzar(mundo, loteria) : billetes(mundo, loteria, numero),
    };
  },

  '/api/loteria/consultar-valor-fraccion': (peticion) => {
    exigir(peticion, 'proveedorId', 'numeroApostado', 'serie');
    const loteria = leerLoteria(peticion);
    exigirCodigos(loteria, texto(peticion, 'codigoServicio'), texto(peticion, 'codigoProducto'));
    return { valorFraccion: loteria.valorFraccion };
  },

  '/api/loteria/realizar-venta-loteria': (peticion, mundo, cliente) => {
    leerLugar(peticion);
    const loteria = leerLoteria(peticion);
    const codigos = ['codigoServicioColaborador', 'codigoProductoColaborador'] as const;
    exigirCodigos(loteria, texto(peticion, codigos[0]), texto(peticion, codigos[1]));
    if (
      loteria.nombre !== texto(peticion, 'nombreLoteria') ||
      loteria.subproductoId !== numero(peticion, 'subproductoId')
    ) {
      throw new PeticionIlegible('The name and the ids are not of the same lottery');
    }
    const apostado = texto(peticion, 'numeroApostado');
    const serie = texto(peticion, 'serie');
    const cantidad = numero(peticion, 'cantidadFracciones');
    // The tickets are worked out again at the moment of sale, so fractions sold since the customer
    // saw the list are already subtracted. A series that doesn't exist and one that is sold out
    // both give undefined here.
    const billete = billetes(mundo, loteria, apostado).find((otro) => otro.serie === serie);
    if (!billete || cantidad < 1 || cantidad > billete.numeroFracciones) {
      throw new Rechazo('Alguien compró esas fracciones primero. Escoge otro billete.');
    }
    // Two fractions of a 5000 lottery cost 10000, and the app must have sent that same amount.
    const valor = loteria.valorFraccion * cantidad;
    if (numero(peticion, 'valor') !== valor) throw new PeticionIlegible(`valor should be ${valor}`);
    const transaccionId = mundo.mover(cliente, -valor, {
      productoId: '3',
      subproductoId: String(loteria.subproductoId),
      tipo: ['LOTERIA', loteria.nombre],
      colaboradorId: numero(peticion, 'colaboradorId'),
      detalle: [
        ['Número', apostado],
        ['Serie', serie],
        ['Fracciones', String(cantidad)],
      ],
    });
    const clave = claveDe(loteria, apostado, serie);
    // `FRACCIONES - billete.numeroFracciones` is what was sold before this sale. With 2 fractions
    // left and 1 bought, 3 - 2 + 1 stores 2, and the next query shows 1. It comes after `mover`,
    // so a movement that throws leaves the fractions unsold.
    mundo.fraccionesVendidas.set(clave, FRACCIONES - billete.numeroFracciones + cantidad);
    return { saldoActual: String(cliente.saldo), iva: IVA, transaccionId };
  },
};
