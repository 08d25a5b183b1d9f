/** Queries that change nothing: about giros, their cost, and the network. */
import { tipoDocumento } from '../catalogos';
import { ciudades } from '../lugares';
import type { Operaciones } from '../operacion';
import { exigir, numero, Rechazo, texto } from '../peticion';
import { agenciaPrincipal } from '../red';

const FLETE_MINIMO = 4500;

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
    if (texto(peticion, 'aprobado') !== 'S') throw new Rechazo('Falta tu aprobación.');
    return {};
  },

  '/api/giros/consulta/ya-llego-mi-giro': (_peticion, _mundo, cliente) => ({
    tieneGiro: cliente.girosRecibidos.some(({ estado }) => estado === 'DISPONIBLE'),
  }),

  '/api/giros/consulta/ciudades-giro': (peticion) => {
    exigir(peticion, 'tipoOficina');
    const departamentoId = numero(peticion, 'departamentoId');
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
    const seguro = texto(peticion, 'ciudadOrigen') === texto(peticion, 'ciudadDestino') ? 0 : 950;
    return { valorFlete: Math.max(FLETE_MINIMO, valor * 0.02), valorOtros: String(seguro) };
  },
};
