/*
 * Sells mobile top-ups, data packages and top-ups of a Jugalia account, all paid from the
 * customer's wallet. The opening requests return the place, the operators and the virtual serial
 * number. The app then asks for an operator's limits or packages by its code, and finally sends
 * the sale. A sale becomes a negative movement through `mundo.mover`, and the answer carries the
 * balance after it. The operators and packages are fixed lists whose positions determine their
 * codes.
 */
import type { Cliente, Mundo } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, numero, Rechazo, texto } from '../peticion';
import { lugarDe } from '../red';
import { SIN_CUENTA_JUGALIA } from '../textos';
import { debeActualizarDatos } from './usuario';

const SERIE = '7000001';

/**
 * Requests identify an operator by `codigoProductoColaborador`, as text. The number in
 * `subproductoId` also serves as the base for the id of its packages.
 */
interface Operador {
  subproductoId: number;
  codigoProductoColaborador: string;
  nombre: string;
  tipoServicioPaquete: string;
}

/**
 * `i` is the position in the list below. Conectame, at 0, gets 401 and '1401'; Tigo, at 4, gets
 * 405 and '1405'. Inserting a name in the middle would shift the codes of those after it.
 */
const operador = (nombre: string, i: number): Operador => ({
  subproductoId: 401 + i,
  codigoProductoColaborador: String(1401 + i),
  nombre,
  tipoServicioPaquete: 'PAQ',
});

/** The app has a picture for each of these names in `assets/imgs/operadores/`. */
const operadores = ['Conectame', 'Flash Mobile', 'Stech', 'Unicorn', 'Tigo'].map(operador);
/**
 * Tigo is recognised by its exact name. This decides which of the two package lists it goes in and
 * whether its top-ups have a factor.
 */
const deTigo = ({ nombre }: Operador) => nombre === 'Tigo';

/**
 * The position of each package becomes the last digit of its service code, so the order here is
 * part of the codes sent to the app.
 */
const paquetes = [
  { nombre: 'Internet 1 GB', descripcion: '1 GB de internet', valor: 5000, duracion: '3 días' },
  { nombre: 'Todo incluido', descripcion: '4 GB y minutos', valor: 15_000, duracion: '15 días' },
  { nombre: 'Redes', descripcion: 'Redes sociales sin límite', valor: 8000, duracion: '*' },
];

/**
 * Every operator falls into exactly one of the two lists, because both use the same test, once
 * negated.
 */
const listasDePaquetes = () => ({
  listadoOperadoresPaquetes: operadores.filter((uno) => !deTigo(uno)),
  listadoOperadoresPaquetesTigo: operadores.filter(deTigo),
});

/** `tipo` is the product's name in the movements of the wallet. */
function vender(tipo: string) {
  // Top-ups and packages share this handler and differ only in the first part of `tipo`. The outer
  // function runs once per route, when `recargas` is built; the inner one runs per request.
  return (peticion: unknown, mundo: Mundo, cliente: Cliente) => {
    exigir(peticion, 'ciudadId', 'departamentoId', 'codigoProducto', 'codigoServicio');
    exigir(peticion, 'codigoProductoColaborador', 'numeroSerieVirtual');
    // The sign turns the price into a charge: a package of 5000 is moved as -5000.
    const transaccionId = mundo.mover(cliente, -numero(peticion, 'valor'), {
      productoId: '4',
      subproductoId: texto(peticion, 'subproductoId'),
      tipo: [tipo, texto(peticion, 'nombreProductoColaborador')],
      colaboradorId: numero(peticion, 'colaboradorId'),
      detalle: [['Número', texto(peticion, 'numeroCelular')]],
    });
    // The balance must be read after the movement to include the sale. It goes out as text, unlike
    // the number returned when a giro is collected.
    return { saldoActual: String(cliente.saldo), transaccionId };
  };
}

export const recargas: Operaciones = {
  '/api/recarga/abrir-pantalla-recarga': (peticion) => ({
    ...lugarDe(peticion).ids,
    listadoOperadores: operadores,
    numeroSerieVirtual: SERIE,
  }),

  '/api/paquete/abrir-pantalla-paquetes': (peticion) => ({
    ...lugarDe(peticion).ids,
    numeroSerieVirtual: SERIE,
    ...listasDePaquetes(),
  }),

  '/api/recarga/validar-servicios-recarga': (peticion) => ({
    ...lugarDe(peticion).ids,
    minutosActivo: true,
    listadoOperadores: operadores,
    numeroSerieVirtual: SERIE,
    ...listasDePaquetes(),
  }),

  '/api/paquete/validar-servicios-paquete': (peticion) => {
    // The result isn't used: both services are reported as active for every place that `lugarDe`
    // accepts.
    lugarDe(peticion);
    return { paquetesActivo: true, paqueteTigoActivo: true };
  },

  '/api/recarga/consultar-detalle-operador': (peticion) => {
    exigir(peticion, 'proveedorId');
    const codigo = texto(peticion, 'codigoProductoColaborador');
    const elegido = operadores.find((uno) => uno.codigoProductoColaborador === codigo);
    if (!elegido) throw new Rechazo('Este operador no está disponible.');
    // The service code is the operator's code with an S in front, such as S1401. Tigo gets a
    // factor of '1000', and the others get an asterisk in its place.
    return {
      codigoProducto: codigo,
      codigoServicio: `S${codigo}`,
      valorMinimo: 1000,
      valorMaximo: 100_000,
      factorRecarga: deTigo(elegido) ? '1000' : '*',
    };
  },

  '/api/recarga/hacer-recarga': vender('RECARGA'),
  '/api/paquete/vender-paquete': vender('PAQUETE'),

  '/api/paquete/consultar-paquetes-por-operador': (peticion) => {
    exigir(peticion, 'proveedorId', 'tipoServicioPaquete');
    const codigo = texto(peticion, 'codigoProductoColaborador');
    const elegido = operadores.find((uno) => uno.codigoProductoColaborador === codigo);
    if (!elegido) throw new Rechazo('Este operador no está disponible.');
    // The two lists describe the same packages and are joined by code. For Tigo, the third package
    // has the service code P14052 in the first list and the same text as
    // `codigoProductoColaborador` in the second, with subproduct 505 (405 + 100).
    return {
      listPaquetes: paquetes.map((paquete, i) => ({
        ...paquete,
        operador: elegido.nombre,
        codigoServicio: `P${codigo}${i}`,
        codigoProducto: codigo,
      })),
      listaPaquetesHomologados: paquetes.map((_paquete, i) => ({
        codigoProductoColaborador: `P${codigo}${i}`,
        subproductoId: elegido.subproductoId + 100,
      })),
      organizarPor: ['Menor precio', 'Mayor precio'],
      rangoPrecios: ['$1.000 - $6.000', '$6.000 - $20.000'],
    };
  },

  '/api/jugalia/abrir-pantalla-jugalia': (peticion, _mundo, cliente) => ({
    ...lugarDe(peticion).ids,
    codigoServicio: 'J1',
    codigoProducto: 'J1',
    codigoProductoColaborador: 'J1',
    subproductoId: 450,
    valorMinimo: 5000,
    valorMaximo: 500_000,
    factorRecarga: 1000,
    numeroSerieVirtual: SERIE,
    actualizarDatos: debeActualizarDatos(cliente),
  }),

  '/api/jugalia/realizar-recarga-jugalia': (peticion, mundo, cliente) => {
    exigir(peticion, 'ciudadId', 'departamentoId', 'codigoServicio', 'codigoProducto');
    exigir(peticion, 'codigoProductoColaborador', 'numeroSerieVirtual');
    // A document of fewer than six characters plays the case of a person without an account:
    // '12345' is refused and '123456' continues to the payment.
    if (texto(peticion, 'clienteId').length < 6)
      throw new Rechazo(`Recuerda ${SIN_CUENTA_JUGALIA}.`);
    const transaccionId = mundo.mover(cliente, -numero(peticion, 'valor'), {
      productoId: '5',
      subproductoId: texto(peticion, 'subproductoId'),
      tipo: ['JUGALIA', 'Recarga'],
      colaboradorId: numero(peticion, 'colaboradorId'),
      detalle: [['Documento', texto(peticion, 'clienteId')]],
    });
    return { saldoActual: String(cliente.saldo), transaccionId };
  },
};
