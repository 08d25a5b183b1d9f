import ajustes from 'ajustes';
import { cargarGuion } from './guiones';

export interface ResultadoGeocodificador {
  types: string[];
  address_components: { long_name: string }[];
}

export interface Punto {
  lat: number;
  lng: number;
}

interface ServicioMapas {
  Map: new (
    lugar: HTMLElement,
    opciones: { center: Punto; zoom: number; mapTypeId: 'roadmap' },
  ) => object;
  Marker: new (opciones: {
    map: object;
    position: Punto;
    icon?: string;
    title?: string;
    animation?: number;
  }) => { addListener(evento: 'click', alTocar: () => void): void };
  InfoWindow: new () => {
    setContent(contenido: HTMLElement): void;
    open(mapa: object, marca: object): void;
  };
  Animation: { DROP: number };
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

/** Throws if the maps script can't be loaded. */
async function servicio(): Promise<ServicioMapas> {
  // The script may still be loading, or the app may have started without a network.
  if (!window.google?.maps) await cargarMapas();
  const mapas = window.google?.maps;
  if (!mapas) throw new Error('The maps script is not loaded');
  return mapas;
}

export async function dibujarMapa(lugar: HTMLElement, centro: Punto): Promise<Mapa> {
  return new Mapa(await servicio(), lugar, centro);
}

export interface Marca {
  punto: Punto;
  titulo?: string;
  icono?: string;
  /** Creates the content that a tap on the marker shows. */
  ficha: () => HTMLElement;
}

export class Mapa {
  private readonly mapa: object;
  /** All markers share this info window, so only one is open at a time. */
  private readonly ventana: InstanceType<ServicioMapas['InfoWindow']>;

  constructor(
    private readonly mapas: ServicioMapas,
    lugar: HTMLElement,
    centro: Punto,
  ) {
    this.mapa = new mapas.Map(lugar, { center: centro, zoom: 18, mapTypeId: 'roadmap' });
    this.ventana = new mapas.InfoWindow();
  }

  marcar({ punto, titulo, icono, ficha }: Marca): void {
    const { mapa, mapas, ventana } = this;
    const marca = new mapas.Marker({ map: mapa, position: punto, title: titulo, icon: icono });
    marca.addListener('click', () => {
      ventana.setContent(ficha());
      ventana.open(mapa, marca);
    });
  }

  /** Adds a marker with an info window of its own, which is open from the start. */
  marcarAbierta({ punto, icono, ficha }: Marca): void {
    const { mapa, mapas } = this;
    const animation = mapas.Animation.DROP;
    const marca = new mapas.Marker({ map: mapa, position: punto, icon: icono, animation });
    const ventana = new mapas.InfoWindow();
    ventana.setContent(ficha());
    ventana.open(mapa, marca);
    marca.addListener('click', () => ventana.open(mapa, marca));
  }
}

/** Looks up the address of a position. Throws if the maps script can't be loaded. */
export async function geocodificar(
  lat: number,
  lng: number,
): Promise<{ estado: string; resultados: ResultadoGeocodificador[] | null }> {
  const mapas = await servicio();
  return new Promise((resolver) => {
    new mapas.Geocoder().geocode({ location: { lat, lng } }, (resultados, estado) =>
      resolver({ estado, resultados }),
    );
  });
}
