import ajustes from 'ajustes';
import { cargarGuion } from './guiones';

export interface ResultadoGeocodificador {
  types: string[];
  address_components: { long_name: string }[];
}

interface ServicioMapas {
  Geocoder: new () => {
    geocode(
      consulta: { location: { lat: number; lng: number } },
      alResponder: (resultados: ResultadoGeocodificador[] | null, estado: string) => void,
    ): void;
  };
}

declare global {
  interface Window {
    google?: { maps?: ServicioMapas };
  }
}

export function cargarMapas(): Promise<void> {
  return cargarGuion(`${ajustes.MAPAS_URL}?key=${ajustes.MAPAS_CLAVE}&language=es`, 'mapas');
}

/** What the maps service knows of a position; fails when its script can't be fetched. */
export async function geocodificar(
  lat: number,
  lng: number,
): Promise<{ estado: string; resultados: ResultadoGeocodificador[] | null }> {
  // The start may have been without a network, or is still fetching it.
  if (!window.google?.maps) await cargarMapas();
  const mapas = window.google?.maps;
  if (!mapas) throw new Error('The maps script is not loaded');
  return new Promise((resolver) => {
    new mapas.Geocoder().geocode({ location: { lat, lng } }, (resultados, estado) =>
      resolver({ estado, resultados }),
    );
  });
}
