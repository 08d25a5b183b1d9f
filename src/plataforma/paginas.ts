import { inject, Injectable, InjectionToken } from '@angular/core';
import { Eventos } from './eventos';
import { ClasePagina } from './vistas';

export interface EntradaRegistro {
  nombre: string;
  segmento: string;
  cargar: () => Promise<ClasePagina>;
}

/**
 * The code of a page could not be fetched. The event `navegacion:sinCodigo` has already been sent, so the
 * caller shows nothing.
 */
export class SinCodigo extends Error {}

/** All pages, listed in the `registro.ts` files. */
export const REGISTRO = new InjectionToken<readonly EntradaRegistro[]>('REGISTRO');

/**
 * Registers a page by its class name. Its address segment follows from the name unless `segmento` is given.
 * Menus of the back end and stored addresses contain both, so neither may change.
 */
export function pagina<N extends string>(
  nombre: N,
  codigo: () => Promise<Record<N, ClasePagina>>,
  segmento = segmentoDe(nombre),
): EntradaRegistro {
  return { nombre, segmento, cargar: () => codigo().then((modulo) => modulo[nombre]) };
}

/** For example, "ResumenChancePage" has the segment "resumen-chance". */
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
