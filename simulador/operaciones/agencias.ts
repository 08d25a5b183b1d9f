/** The agencies of the network. */
import type { Operaciones } from '../operacion';
import { numero, Rechazo } from '../peticion';
import { agencias as todas } from '../red';

export const agencias: Operaciones = {
  '/api/jerarquia/consulta-agencias-por-ciudad': (peticion) => {
    const ciudadId = numero(peticion, 'ciudadId');
    return {
      listadoAgencias: todas
        .filter((agencia) => agencia.ciudadId === ciudadId)
        .map(({ id, nombre }) => ({ id, nombre })),
    };
  },

  '/api/jerarquia/consulta-informacion-agencia': (peticion) => {
    const agencia = todas.find(({ id }) => id === numero(peticion, 'agenciaId'));
    if (!agencia) throw new Rechazo('No encontramos esa agencia.');
    const { nombre, direccion, marcaComercial, nombreLogo } = agencia;
    return { nombre, direccion, marcaComercial, nombreLogo };
  },
};
