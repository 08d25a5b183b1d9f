import { inject, Injectable } from '@angular/core';
import { write } from 'src/nucleo/contex';
import { Parametros } from 'src/plataforma/vistas';
import { GeorreferenciacionProvider, Lugar } from './georreferenciacion';
import type { PaginaBase, TrasFallo } from './pagina-base';
import { faltoLaRed } from './respuesta-error';
import { RespuestaPantalla } from './respuesta-pantalla';

export interface Apertura<R> {
  /** The opening request. Its answer contains the products and ids for the customer's location. */
  operacion: (lugar: Lugar) => Promise<R>;
  /**
   * Runs when the customer has closed the notice about an unknown location or a rejected opening request. If
   * the connection is lost during the opening request, it runs at once.
   */
  alFallar?: () => unknown;
  /** How to show an unknown location (`sinLugar`) and a rejected opening request (`rechazada`). */
  sinLugar?: TrasFallo;
  /** Sends the opening request even if the location is unknown, because the back end may know it. */
  aunSinLugar?: boolean;
  rechazada?: TrasFallo | ((fallo: unknown) => TrasFallo);
  /** Doesn't store the ids of the answer in `contex`. */
  sinIds?: boolean;
  /**
   * Doesn't ask the customer to update their personal data. If the question is needed, the page asks it
   * itself.
   */
  sinPregunta?: boolean;
  /** Runs if the customer refuses to update their personal data. */
  alCancelar?: () => unknown;
}

/**
 * Sends the opening request of most operations. It contains the customer's location. The ids of the answer are
 * stored in `contex`. If the answer requires it, the customer is then asked to update their personal data.
 */
@Injectable({ providedIn: 'root' })
export class Aperturas {
  private readonly georreferenciacionProvider = inject(GeorreferenciacionProvider);

  /**
   * Returns the answer of the opening request, or `undefined` if the customer can't continue. In that case
   * the customer has already been informed.
   */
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

  /** Opens a page after its opening request has succeeded. */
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
 * The notice about a lost connection never reports that it was closed. `alCerrar` must run at once then, or
 * the customer would stay on an empty form.
 */
export function salidaTras(fallo: unknown, tras: TrasFallo): TrasFallo {
  return faltoLaRed(fallo) ? { enSeguida: tras.alCerrar } : tras;
}

/**
 * Stores the ids for the later requests of the same flow. Ids that are missing in the answer keep their
 * value.
 */
export function guardarIds(respuesta: Partial<RespuestaPantalla>): void {
  const { proveedorId, ciudadId, departamentoId } = respuesta;
  const colaboradorId = proveedorId ?? respuesta.colaboradorId;
  if (colaboradorId != null) write('colaborador_id', colaboradorId);
  if (ciudadId != null) write('ciudad_Id', ciudadId);
  if (departamentoId != null) write('departamento_Id', departamentoId);
}
