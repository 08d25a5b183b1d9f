/*
 * Answers the branch look-ups of the app from one fixed list. The first two routes filter that
 * list, by city or by closeness to a point, and return an empty list when no branch fits. The
 * third looks for a single branch and rejects the request when there is none. Each answer picks
 * out its own fields, so a new field on a branch stays inside until it is added here.
 */
import type { Operaciones } from '../operacion';
import { numero, Rechazo, texto } from '../peticion';
import { agencias as todas } from '../red';

/** In degrees: about 4 km. */
const ALCANCE = 0.04;

export const agencias: Operaciones = {
  '/api/jerarquia/consulta-agencias-por-ciudad': (peticion) => {
    const ciudadId = numero(peticion, 'ciudadId');
    return {
      listadoAgencias: todas
        .filter((agencia) => agencia.ciudadId === ciudadId)
        .map(({ id, nombre }) => ({ id, nombre })),
    };
  },

  '/api/jerarquia/consulta-agencia-por-ubicacion': (peticion) => {
    // The coordinates come as text. Text that is no number becomes NaN, no distance is then below
    // the limit, and the list is empty.
    const latitud = Number(texto(peticion, 'geoLatitud'));
    const longitud = Number(texto(peticion, 'geoLongitud'));
    // Flat distance in degrees, the unit of ALCANCE. Offsets of 0.03 and 0.02 give about 0.036,
    // which is in reach; 0.03 and 0.03 give about 0.042, which is not.
    const distancia = ({ geoLatitud, geoLongitud }: (typeof todas)[number]) =>
      Math.hypot(geoLatitud - latitud, geoLongitud - longitud);
    return {
      listaAgencias: todas
        .filter((agencia) => distancia(agencia) < ALCANCE)
        .map(({ geoLatitud, geoLongitud, nombre, direccion, nombreLogo }) => ({
          geoLatitud,
          geoLongitud,
          nombre,
          direccion,
          colaborador: { nombreLogo },
        })),
    };
  },

  '/api/jerarquia/consulta-informacion-agencia': (peticion) => {
    const agencia = todas.find(({ id }) => id === numero(peticion, 'agenciaId'));
    if (!agencia) throw new Rechazo('No encontramos esa agencia.');
    const { nombre, direccion, marcaComercial, nombreLogo } = agencia;
    return { nombre, direccion, marcaComercial, nombreLogo };
  },
};
