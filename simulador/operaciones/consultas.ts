/** Operations about giros, prices and games that don't change any data. */
import { tipoDocumento } from '../catalogos';
import { ciudades } from '../lugares';
import type { Operaciones } from '../operacion';
import { exigir, numero, Rechazo, texto } from '../peticion';
import { agenciaPrincipal } from '../red';
import { loterias } from './apuestas';

/**
 * Lowest freight in pesos. It applies up to an amount of 225,000, where the 2% rate reaches the
 * same 4,500.
 */
const FLETE_MINIMO = 4500;

/**
 * The emulator and the prize plan return this same array, so a changed pair shows up in both.
 */
const premios = [
  ['4 cifras', '4500'],
  ['3 cifras', '400'],
  ['2 cifras', '50'],
].map(([textoEmulador, premioPorPeso]) => ({
  textoEmulador,
  iva: '19',
  premioPorPeso,
  texto1: '$',
  texto2: ' por cada peso',
  texto3: 'después del IVA',
}));

export const consultas: Operaciones = {
  '/api/giros/consulta/cargar-pantalla-ya-llego-mi-giro': (_peticion, _mundo, cliente) => {
    const tipo = tipoDocumento(cliente.tipoDocumentoId);
    return {
      tipoDocumento: { codigo: String(tipo?.id), nombre: tipo?.nombre },
      identificacion: cliente.identificacion,
      keyCaptcha: 'demo',
    };
  },

  '/api/general/guardar-aprobaciones-documento': (peticion) => {
    exigir(peticion, 'documentoJuridicoId', 'tipoDocumentoId', 'numeroDocumento', 'origen');
    // Nothing is stored here. Any answer other than "S" ends the request with a `Rechazo`.
    if (texto(peticion, 'aprobado') !== 'S') throw new Rechazo('Falta tu aprobación.');
    return {};
  },

  '/api/giros/consulta/ya-llego-mi-giro': (_peticion, _mundo, cliente) => ({
    tieneGiro: cliente.girosRecibidos.some(({ estado }) => estado === 'DISPONIBLE'),
  }),

  '/api/giros/consulta/ciudades-giro': (peticion) => {
    exigir(peticion, 'tipoOficina');
    const departamentoId = numero(peticion, 'departamentoId');
    // A department without cities gives an empty list, not an error.
    return {
      listadoCiudadesGiro: ciudades
        .filter(({ departamento }) => departamento.id === departamentoId)
        .map((ciudad) => ({
          codigoDane: ciudad.codigoDane,
          nombre: ciudad.nombre,
          logoColaborador: agenciaPrincipal(ciudad).nombreLogo,
        })),
    };
  },

  '/api/giros/consulta/cuanto-cuesta-mi-giro': (peticion) => {
    const valor = Number(texto(peticion, 'valorGiro'));
    // The extra 950 applies only between two different cities. For 300,000 the reply then has a
    // freight of max(4500, 6000) = 6000 as a number and the other costs as the text "950".
    const seguro = texto(peticion, 'ciudadOrigen') === texto(peticion, 'ciudadDestino') ? 0 : 950;
    return { valorFlete: Math.max(FLETE_MINIMO, valor * 0.02), valorOtros: String(seguro) };
  },

  '/api/chance/abrir-pantalla-chance-emulador': () => ({
    listaChanceEmulador: premios,
    porcentaRetencionPremio: '20',
    numeroUvt: '48',
    valorUvt: '52374',
    textoAdvertencia:
      '<p>Los valores son una <b>guía</b>: el premio se liquida el día del sorteo según la ley.</p>',
  }),

  '/api/chance/abrir-pantalla-plan-premio': () => ({ listadoChanceEmulador: premios }),

  '/api/chance/consultar-requisitos-pago-premios': () => ({
    informacionHtml:
      '<p>Para cobrar tu premio presenta:</p><ul><li>Tu documento original.</li><li>El código de la transacción.</li></ul>',
  }),

  '/api/chance/consulta-resultado-loteria': (peticion) => {
    exigir(peticion, 'colaboradorId');
    const codigo = texto(peticion, 'codigoLoteriaColaborador');
    const loteria = loterias.find((una) => una.codigoLoteriaColaborador === codigo);
    if (!loteria) throw new Rechazo('No conocemos esa lotería.');
    const fechaSorteo = texto(peticion, 'fechaSorteo');
    // The result is computed, not random, so the same lottery and date give the same number on
    // each request. Only the first two characters of the date count, and they must be digits. With
    // "15" and lottery id 3 the sum is 5955 + 3711 = 9666, which gives the number "9666" and, from
    // 9666 % 300 = 66, the series "066". The padding keeps leading zeros.
    const sorteo = Number(fechaSorteo.slice(0, 2)) * 397 + Number(loteria.loteriaId) * 1237;
    return {
      nombre: loteria.nombre,
      fechaSorteo,
      numeroGanador: String(sorteo % 10_000).padStart(4, '0'),
      serie: String(sorteo % 300).padStart(3, '0'),
    };
  },
};
