import { ActividadEconomica, PropiedadConvenio } from 'src/services/registro/apertura-cuenta';

/** A question that tells whether the customer is a politically exposed person. */
export interface PreguntaPeps extends PropiedadConvenio {
  opcionSeleccionada: boolean;
}

/** The customer can answer at most one question with yes, so a new yes removes the previous one. */
export function alternarPeps(preguntas: PreguntaPeps[], tocada: PreguntaPeps): PreguntaPeps[] {
  return preguntas.map((pregunta) => ({
    ...pregunta,
    opcionSeleccionada: pregunta === tocada && !tocada.opcionSeleccionada,
  }));
}

export function respuestaPeps(
  preguntas: PreguntaPeps[],
): Pick<ActividadEconomica['peps'], 'esPeps' | 'opcionSeleccionadaPeps'> {
  const si = preguntas.find(({ opcionSeleccionada }) => opcionSeleccionada);
  return si
    ? {
        esPeps: 'S',
        opcionSeleccionadaPeps: `${si.codigoPropiedad};${si.etiquetaPropiedad};S`,
      }
    : { esPeps: 'N', opcionSeleccionadaPeps: '' };
}
