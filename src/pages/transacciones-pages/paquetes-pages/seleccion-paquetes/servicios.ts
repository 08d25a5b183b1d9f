import { MensajeParametrizable, porNombre } from 'src/services/mensajes-parametrizables';

/**
 * The numbers of the configured texts. Each text lists the words that describe a service, separated by "|".
 */
const PALABRAS = { sms: 79, internet: 80, 'redes-sociales': 81, minutos: 82 };

type Servicio = keyof typeof PALABRAS;
const SERVICIOS: Servicio[] = ['minutos', 'sms', 'internet', 'redes-sociales'];

/**
 * Returns a function that finds the services in a package's description. The configured words must be in
 * upper case to match.
 */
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
