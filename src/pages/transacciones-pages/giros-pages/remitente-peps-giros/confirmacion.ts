import { PreguntaPeps } from 'src/services/giros/transacciones-giros';
import { MensajeParametrizable } from 'src/services/mensajes-parametrizables';

export const TEXTOS_PEPS = {
  general: 178,
  cargo: 179,
  introduccion: 180,
  /** If this text is "ON", the page also asks for dates and for the public position. */
  interruptor: 181,
  ayuda: 182,
  familiar: 212,
};

/** The ids of two questions: about a public position, and about a politically exposed relative. */
const CARGO_PROPIO = 238;
const FAMILIAR = 239;

export function confirmacionDe(
  { id, descripcion }: PreguntaPeps,
  textos: Record<'general' | 'cargo' | 'familiar', MensajeParametrizable>,
) {
  const texto = { [CARGO_PROPIO]: textos.cargo, [FAMILIAR]: textos.familiar }[id] ?? textos.general;
  return {
    mensaje: `Si ${descripcion.replace('?', ',')} ${texto.mensaje} `,
    filtroCargoPublico: Number(id) === CARGO_PROPIO,
  };
}
