import { inject, Injectable, InjectionToken } from '@angular/core';
import { Eventos } from './eventos';
import { ClasePagina } from './vistas';

export interface EntradaRegistro {
  nombre: string;
  segmento: string;
  cargar: () => Promise<ClasePagina>;
}

/** A page's code could not be fetched. Whoever hears `navegacion:sinCodigo` sees to it. */
export class SinCodigo extends Error {}

/** The pages by name; the app's registry fills it. */
export const REGISTRO = new InjectionToken<readonly EntradaRegistro[]>('REGISTRO');

/**
 * One entry of the registry: the name by which a page is opened, the code it is
 * fetched from and, where it doesn't follow from the name, its segment in the
 * app's address. The server's menus name pages too, so names and segments never
 * change.
 */
export function pagina<N extends string>(
  nombre: N,
  codigo: () => Promise<Record<N, ClasePagina>>,
  segmento = segmentoDe(nombre),
): EntradaRegistro {
  return { nombre, segmento, cargar: () => codigo().then((modulo) => modulo[nombre]) };
}

/** "ResumenChancePage" stands at "resumen-chance". */
function segmentoDe(nombre: string): string {
  return nombre
    .replace(/Page$/, '')
    .replace(/([a-z\d])([A-Z])/g, '$1-$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1-$2')
    .toLowerCase();
}

@Injectable({ providedIn: 'root' })
export class RegistroPaginas {
  private readonly entradas = inject(REGISTRO);
  private readonly eventos = inject(Eventos);
  private readonly porNombre = new Map(this.entradas.map((entrada) => [entrada.nombre, entrada]));
  private readonly porClase = new Map<ClasePagina, EntradaRegistro>();

  async clase(nombre: string): Promise<ClasePagina> {
    const entrada = this.porNombre.get(nombre);
    if (!entrada) throw new Error(`There is no page named ${nombre}`);
    try {
      const clase = await entrada.cargar();
      this.porClase.set(clase, entrada);
      return clase;
    } catch (error) {
      this.eventos.publicar('navegacion:sinCodigo');
      throw new SinCodigo(String(error));
    }
  }

  deClase(clase: ClasePagina): EntradaRegistro | undefined {
    return this.porClase.get(clase);
  }

  deSegmento(segmento: string): EntradaRegistro | undefined {
    return this.entradas.find((entrada) => entrada.segmento === segmento);
  }
}
