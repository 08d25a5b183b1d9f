import { MensajeParametrizable, porNombre } from 'src/services/mensajes-parametrizables';

/** The numbered texts with the words by which a package tells what it includes. */
const PALABRAS = { sms: 79, internet: 80, 'redes-sociales': 81, minutos: 82 };

type Servicio = keyof typeof PALABRAS;
const SERVICIOS: Servicio[] = ['minutos', 'sms', 'internet', 'redes-sociales'];

/** The services that a description names. The words are compared as they stand, with "|" between them. */
export function buscadorDeServicios(
  textos?: MensajeParametrizable[],
): (descripcion?: string) => Servicio[] {
  const palabras = porNombre(PALABRAS, textos);
  return (descripcion = '') => {
    const buscada = descripcion.toUpperCase();
    return SERVICIOS.filter((servicio) =>
      palabras[servicio].mensaje.split('|').some((palabra) => palabra && buscada.includes(palabra)),
    );
  };
}
