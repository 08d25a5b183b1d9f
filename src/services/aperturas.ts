import { inject, Injectable } from '@angular/core';
import { write } from 'src/nucleo/contex';
import { Parametros } from 'src/plataforma/vistas';
import { GeorreferenciacionProvider, Lugar } from './georreferenciacion';
import type { PaginaBase, TrasFallo } from './pagina-base';
import { faltoLaRed } from './respuesta-error';
import { RespuestaPantalla } from './respuesta-pantalla';

export interface Apertura<R> {
  /** The back end's opener, which knows the products and ids of a place. */
  operacion: (lugar: Lugar) => Promise<R>;
  /** Where the customer goes who can't be let in, once he has been told why; without a network at once. */
  alFallar?: () => unknown;
  /** How it is told that the place isn't known, and that the opener refuses. */
  sinLugar?: TrasFallo;
  /** The opener is asked all the same: it may know the customer's place by itself. */
  aunSinLugar?: boolean;
  rechazada?: TrasFallo | ((fallo: unknown) => TrasFallo);
  /** The answer's ids stay out of `contex`. */
  sinIds?: boolean;
  /** The feature's own page asks for the data update. */
  sinPregunta?: boolean;
  /** After "Cancelar" on that question. */
  alCancelar?: () => unknown;
}

/**
 * The way into most features: the place, the screen opener, its ids into
 * `contex` and, where the back end asks for it, the question for a data update.
 */
@Injectable({ providedIn: 'root' })
export class Aperturas {
  private readonly georreferenciacionProvider = inject(GeorreferenciacionProvider);

  /** The opener's answer when the customer may go on, else nothing: the rest has been seen to. */
  async abrir<R extends Partial<RespuestaPantalla>>(
    pagina: PaginaBase,
    apertura: Apertura<R>,
  ): Promise<R | undefined> {
    const { alFallar: alCerrar } = apertura;
    const lugar = await this.lugar(pagina, { alCerrar, ...apertura.sinLugar });
    if (!lugar && !apertura.aunSinLugar) return undefined;
    let respuesta: R;
    try {
      respuesta = await apertura.operacion(lugar ?? ({} as Lugar));
    } catch (fallo) {
      const { rechazada } = apertura;
      const suyo = typeof rechazada === 'function' ? rechazada(fallo) : rechazada;
      pagina.mostrarFallo(fallo, salidaTras(fallo, { alCerrar, ...suyo }));
      return undefined;
    }
    if (!apertura.sinIds) guardarIds(respuesta);
    if (!respuesta.actualizarDatos || apertura.sinPregunta) return respuesta;
    void pagina.pedirActualizarDatos(respuesta.mensajeCliente, apertura.alCancelar);
    return undefined;
  }

  /** Opens a page once its opener lets the customer in. */
  async entrar<R extends Partial<RespuestaPantalla>>(
    pagina: PaginaBase,
    destino: string,
    apertura: Apertura<R>,
    parametros?: (respuesta: R) => Parametros,
  ): Promise<void> {
    const respuesta = await this.abrir(pagina, apertura);
    if (respuesta) await pagina.navCtrl.push(destino, parametros?.(respuesta));
  }

  async lugar(pagina: PaginaBase, sinLugar?: TrasFallo): Promise<Lugar | undefined> {
    try {
      return await this.georreferenciacionProvider.obtenerGeorreferenciacion();
    } catch (fallo) {
      pagina.mostrarFallo(fallo, sinLugar);
      return undefined;
    }
  }
}

/**
 * For a page that is no use without the answer. Nothing follows the notice of a lost network, so
 * what else comes once the notice is closed comes at once: the customer would be left with an empty form.
 */
export function salidaTras(fallo: unknown, tras: TrasFallo): TrasFallo {
  return faltoLaRed(fallo) ? { enSeguida: tras.alCerrar } : tras;
}

/** Later requests of the same road read these ids from `contex`. What an answer lacks stays as it was. */
export function guardarIds(respuesta: Partial<RespuestaPantalla>): void {
  const { proveedorId, ciudadId, departamentoId } = respuesta;
  const colaboradorId = proveedorId ?? respuesta.colaboradorId;
  if (colaboradorId != null) write('colaborador_id', colaboradorId);
  if (ciudadId != null) write('ciudad_Id', ciudadId);
  if (departamentoId != null) write('departamento_Id', departamentoId);
}
