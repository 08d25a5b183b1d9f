/** The maps service's script, cut down to its geocoder. */
import { ciudades } from './lugares';

type Fila = [ciudad: string, departamento: string, lat: number, lon: number];

export function guionMapas(): string {
  const filas = ciudades.map<Fila>((ciudad) => [
    ciudad.nombre,
    ciudad.departamento.nombre,
    ciudad.latitud,
    ciudad.longitud,
  ]);
  return `(${mapas})(${JSON.stringify(filas)})`;
}

/** Runs in the page, from its own text: it can use nothing from outside. */
function mapas(filas: Fila[]): void {
  interface Pedido {
    location: { lat: number; lng: number };
  }
  const KM_POR_GRADO = 111;
  const ALCANCE_KM = 150;

  const componente = (nombre: string, tipo: string) => ({
    long_name: nombre,
    short_name: nombre,
    types: [tipo, 'political'],
  });

  class Geocoder {
    geocode({ location }: Pedido, responder: (resultados: unknown[], estado: string) => void) {
      const distancia = ([, , lat, lon]: Fila) =>
        Math.hypot(lat - location.lat, lon - location.lng);
      const [cercana] = [...filas].sort((a, b) => distancia(a) - distancia(b));
      const cubierta = distancia(cercana) * KM_POR_GRADO < ALCANCE_KM;
      const ciudad = componente(cercana[0], 'administrative_area_level_2');
      const departamento = componente(cercana[1], 'administrative_area_level_1');
      const pais = componente('Colombia', 'country');
      const resultados = [
        [componente('Calle 1', 'route'), ciudad, departamento, pais],
        [ciudad, departamento, pais],
        [departamento, pais],
        [pais],
      ].map((address_components) => ({ types: address_components[0].types, address_components }));
      setTimeout(() => responder(cubierta ? resultados : [], cubierta ? 'OK' : 'ZERO_RESULTS'), 30);
    }
  }

  Object.assign(window, { google: { maps: { Geocoder } } });
}
