/**
 * Orbela. A ticket has up to four bets, each a number with a zodiac sign. All bets of a ticket take
 * part in one or both draws of the day.
 */
import type { Operaciones } from '../operacion';
import {
  comoRegistro,
  exigir,
  lista,
  numero,
  PeticionIlegible,
  Rechazo,
  registro,
  texto,
} from '../peticion';
import { textoNumero } from '../textos';
import { abrirJuego, IVA, leerLugar } from './apuestas';
import { debeActualizarDatos } from './usuario';

const producto = { id: 240, codigoColaborador: '1240', nombre: 'Orbela' };

const sorteos = ['ORBELA plus Sol', 'ORBELA plus Luna'].map((nombre, i) => ({ id: i + 1, nombre }));

const signos = [
  'Aries',
  'Tauro',
  'Géminis',
  'Cáncer',
  'Leo',
  'Virgo',
  'Libra',
  'Escorpio',
  'Sagitario',
  'Capricornio',
  'Acuario',
  'Piscis',
  'Todos los signos',
].map((nombre, i) => ({ id: i + 1, nombre }));

interface Apuesta {
  numero: string;
  signo: string;
  valor: number;
}

function leerApuesta(apuesta: unknown): Apuesta {
  const cifras = texto(apuesta, 'numeroApuesta');
  const signo = texto(registro(apuesta, 'signo'), 'nombre');
  if (!/^\d{4}$/.test(cifras) || !signos.some(({ nombre }) => nombre === signo)) {
    throw new PeticionIlegible('A bet has a number of four digits and a sign');
  }
  return { numero: cifras, signo, valor: numero(apuesta, 'valor') };
}

/**
 * An automatic bet: the back end chooses the number and the sign. The app only sends the value,
 * inside `signo`.
 */
function sortear(apuesta: unknown): Apuesta {
  return {
    numero: String(Math.floor(Math.random() * 10_000)).padStart(4, '0'),
    signo: signos[Math.floor(Math.random() * 12)].nombre,
    valor: numero(registro(apuesta, 'signo'), 'valor'),
  };
}

/** Every bet takes part in all the chosen draws, so the price is multiplied by the number of draws. */
function leerTiquete(peticion: unknown) {
  exigir(peticion, 'codigoServicioColaborador', 'valorUnitario', 'numeroApostado');
  leerLugar(peticion);
  if (numero(peticion, 'subproductoId') !== producto.id) {
    throw new PeticionIlegible('There is no such product');
  }
  const jugados = lista(peticion, 'listadoSorteo').map((sorteo) => texto(sorteo, 'nombre'));
  if (
    !jugados.length ||
    !jugados.every((jugado) => sorteos.some(({ nombre }) => nombre === jugado))
  ) {
    throw new PeticionIlegible('listadoSorteo has other draws than the game');
  }
  const automatico = comoRegistro(peticion)['isAutomatico'] === true;
  const apuestas = lista(peticion, 'apuestas').map(automatico ? sortear : leerApuesta);
  const valor = apuestas.reduce((total, apuesta) => total + apuesta.valor, 0) * jugados.length;
  if (numero(peticion, 'valor') !== valor) throw new PeticionIlegible(`valor should be ${valor}`);
  return { automatico, apuestas, jugados, valor };
}

export const orbela: Operaciones = {
  '/api/orbela/consulta-TyC-orbela': (peticion, _mundo, cliente) => {
    exigir(peticion, 'numero');
    return { aceptoTyC: cliente.aceptaTerminosOrbela ? 'S' : 'N' };
  },

  '/api/orbela/actualizarTyC': (_peticion, _mundo, cliente) => {
    cliente.aceptaTerminosOrbela = true;
    return {};
  },

  // Unlike the other games, Orbela rejects the request if the customer must update their data. Its
  // `listadoSubProductos` is a single record, not a list.
  '/api/orbela/abrir-pantalla-orbela': (peticion, _mundo, cliente) => {
    if (debeActualizarDatos(cliente)) throw new Rechazo(textoNumero('262').mensaje);
    return {
      ...abrirJuego(peticion, cliente, []),
      listadoSubProductos: producto,
      subproducto: producto,
      listadoSorteos: sorteos,
      listadoSignos: signos,
    };
  },

  '/api/orbela/realizar-orbela': (peticion, mundo, cliente) => {
    const { automatico, apuestas, jugados, valor } = leerTiquete(peticion);
    const valorApostado = Math.round((100 * valor) / (1 + IVA / 100)) / 100;
    const iva = Math.round(100 * (valor - valorApostado)) / 100;
    const transaccionId = mundo.mover(cliente, -valor, {
      productoId: '3',
      subproductoId: String(producto.id),
      tipo: ['ORBELA', automatico ? 'AUTOMATICA' : 'MANUAL'],
      colaboradorId: numero(peticion, 'colaboradorId'),
      porLugar: true,
      detalle: [
        ['Id Transacción Tercero', '*'],
        ['Producto', 'ORBELA'],
        ['Subproducto', automatico ? 'AUTOMATICA' : 'MANUAL'],
        ['Convenio', producto.nombre],
        ...apuestas.flatMap((apuesta, i): [string, string][] => [
          ['Apuesta', String(i + 1)],
          ['Sorteo', jugados.join(', ')],
          ['Número apostado', apuesta.numero],
          ['Signo', apuesta.signo],
          ['Valor apostado', String(apuesta.valor)],
        ]),
        ['Valor', `$${valor}`],
        ['IVA', String(IVA)],
        ['Resultado', 'Pendiente'],
      ],
    });
    const [{ numero: numeroApostado, signo }] = apuestas;
    return {
      saldoActual: String(cliente.saldo),
      iva,
      transaccionId,
      valorApostado,
      ...(automatico && { numeroApostado, signo }),
    };
  },
};
