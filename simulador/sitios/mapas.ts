/** The script of the simulated maps service: a geocoder, and a map that shows markers but no streets. */
import { ciudades } from '../lugares';

/**
 * The rows are read by position in the page's script, so a change of this order must also be made
 * in `distancia` and in the uses of `cercana`. A type may stay outside `mapas`, because types
 * don't exist at run time.
 */
type Fila = [ciudad: string, departamento: string, lat: number, lon: number];

export function guionMapas(): string {
  const filas = ciudades.map<Fila>((ciudad) => [
    ciudad.nombre,
    ciudad.departamento.nombre,
    ciudad.latitud,
    ciudad.longitud,
  ]);
  // A function in a template string becomes its source text. The result is a script that calls the
  // function as soon as it loads, with the cities written into it as JSON.
  return `(${mapas})(${JSON.stringify(filas)})`;
}

/**
 * The page runs the source text of this function, so the function can't use anything declared
 * outside it.
 */
function mapas(filas: Fila[]): void {
  interface Pedido {
    location: { lat: number; lng: number };
  }
  const KM_POR_GRADO = 111;
  const ALCANCE_KM = 150;
  const PUNTA =
    '<svg width="24" height="32" viewBox="0 0 24 32" fill="#d0342c"><path d="M12 0A12 12 0 0 0 0 12c0 8 12 20 12 20s12-12 12-20A12 12 0 0 0 12 0Z"/><circle cx="12" cy="12" r="4" fill="#fff"/></svg>';

  const componente = (nombre: string, tipo: string) => ({
    long_name: nombre,
    short_name: nombre,
    types: [tipo, 'political'],
  });

  class Geocoder {
    geocode({ location }: Pedido, responder: (resultados: unknown[], estado: string) => void) {
      // The distance is in degrees and treats a degree of longitude as long as one of latitude,
      // which is nearly true close to the equator.
      const distancia = ([, , lat, lon]: Fila) =>
        Math.hypot(lat - location.lat, lon - location.lng);
      // The copy keeps `sort` from reordering `filas`. There must be at least one city, or
      // `cercana` would be undefined and the next line would throw.
      const [cercana] = [...filas].sort((a, b) => distancia(a) - distancia(b));
      // The limit is about 1.35 degrees. A point 1 degree from the nearest city is 111 km away and
      // gets an address, but one at 1.4 degrees is 155.4 km away and gets `ZERO_RESULTS`.
      const cubierta = distancia(cercana) * KM_POR_GRADO < ALCANCE_KM;
      const ciudad = componente(cercana[0], 'administrative_area_level_2');
      const departamento = componente(cercana[1], 'administrative_area_level_1');
      const pais = componente('Colombia', 'country');
      // The results go from the street to the whole country, and each takes its type from its
      // first component, so the order inside the rows matters.
      const resultados = [
        [componente('Calle 1', 'route'), ciudad, departamento, pais],
        [ciudad, departamento, pais],
        [departamento, pais],
        [pais],
      ].map((address_components) => ({ types: address_components[0].types, address_components }));
      // The delay means that `responder` never runs before `geocode` has returned.
      setTimeout(() => responder(cubierta ? resultados : [], cubierta ? 'OK' : 'ZERO_RESULTS'), 30);
    }
  }

  const GRADOS_A_LO_ANCHO = 0.02;
  const capa = (dentroDe: HTMLElement, estilo: string) => {
    const elemento = document.createElement('div');
    elemento.style.cssText = `position:absolute;${estilo}`;
    return dentroDe.appendChild(elemento);
  };

  // Inside this function, this class hides JavaScript's own `Map`.
  class Map {
    readonly suelo: HTMLElement;
    constructor(
      lugar: HTMLElement,
      readonly opciones: { center: { lat: number; lng: number } },
    ) {
      // The layer fills the nearest positioned ancestor, so `lugar` needs a CSS position of its
      // own to contain the map. Markers outside the visible area are cut off.
      this.suelo = capa(lugar, 'inset:0;overflow:hidden;background:#dde9dc');
    }
  }

  interface OpcionesMarca {
    map: Map;
    position: { lat: number; lng: number };
    title?: string;
    icon?: string;
  }

  class Marker {
    readonly boton = document.createElement('button');
    constructor({ map, position, title = 'Marca', icon }: OpcionesMarca) {
      const { center } = map.opciones;
      // Turns an offset from the centre into a percentage of the map. With 0.02 degrees across, a
      // marker 0.005 degrees to the east stands at 50 + 25 = 75%.
      const lugar = (grados: number) => 50 + (100 * grados) / GRADOS_A_LO_ANCHO;
      this.boton.setAttribute('aria-label', title);
      this.boton.innerHTML = icon ? `<img src="${icon}" alt="" width="32">` : PUNTA;
      // The latitudes are subtracted the other way round, because `top` grows downwards and
      // latitude grows northwards. The pixel offsets put the middle of the button's bottom edge on
      // the position. The place is computed only here, so a marker doesn't follow later changes of
      // the centre.
      this.boton.style.cssText = `position:absolute;width:44px;height:44px;border:0;background:none;left:calc(${lugar(position.lng - center.lng)}% - 22px);top:calc(${lugar(center.lat - position.lat)}% - 44px)`;
      map.suelo.append(this.boton);
    }
    addListener(evento: string, alOcurrir: () => void) {
      this.boton.addEventListener(evento, alOcurrir);
    }
  }

  class InfoWindow {
    private contenido?: HTMLElement;
    private caja?: HTMLElement;
    setContent(contenido: HTMLElement) {
      this.contenido = contenido;
    }
    open(mapa: Map, marca: Marker) {
      // Opening the window again moves it instead of leaving a second box behind. New content from
      // `setContent` appears only at the next `open`.
      this.caja?.remove();
      // The box copies the marker's CSS position, then its own `transform` lifts it by its full
      // height so that it stands above the marker.
      const { left, top } = marca.boton.style;
      this.caja = capa(
        mapa.suelo,
        `left:${left};top:${top};transform:translate(-40%,-100%);padding:12px;border-radius:8px;background:#fff`,
      );
      if (this.contenido) this.caja.append(this.contenido);
    }
  }

  // The classes are local to this function, so the app can reach them only through this global
  // object.
  Object.assign(window, {
    google: { maps: { Geocoder, Map, Marker, InfoWindow, Animation: { DROP: 2 } } },
  });
}
