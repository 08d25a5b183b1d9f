import { inject } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex } from 'src/nucleo/contex';
import { ModalAbierto, ModalController, OpcionesModal } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { Pagina, Parametros } from 'src/plataforma/vistas';
import { AlertaProvider, INCONVENIENTES } from './alerta';
import { CerrarSesionProvider } from './cerrar-sesion';
import { FalloPropio, RespuestaError, sinSalida } from './respuesta-error';
import { parrafos } from './textos-html';

/** How a page reports a failed request, and what it does afterwards. */
export interface TrasFallo {
  /** Shows the message without calling `validarCodError`, so the customer stays on the page. */
  sinValidar?: boolean;
  aviso?: 'informacion' | 'alerta' | 'error';
  titulo?: string;
  /** The page's own message, or a function that creates it from the back end's message. */
  texto?: string | ((mensaje: string) => string | undefined | Promise<string | undefined>);
  /** A second paragraph for the message. */
  ademas?: string;
  /** Runs at once, before any notice. */
  enSeguida?: () => unknown;
  /** Runs when the notice opens. It doesn't run if `validarCodError` has handled the error. */
  alAvisar?: () => unknown;
  /**
   * Runs when the customer has closed the notice. It doesn't run after a lost connection or a server error,
   * because `validarCodError` handles them completely, unless `sinValidar` is set.
   */
  alCerrar?: () => unknown;
}

export interface OpcionesModalPropio extends OpcionesModal {
  /** Keeps the modal open when a notice opens. By default a notice closes it. */
  conAvisos?: boolean;
}

/** The base class of most pages and of many shared components. */
export abstract class PaginaBase implements Pagina {
  readonly navCtrl = inject(NavController);
  readonly alertaProvider = inject(AlertaProvider);
  protected readonly cerrarSesionProvider = inject(CerrarSesionProvider);
  private readonly modales = inject(ModalController);
  private readonly suModal = inject(ModalAbierto, { optional: true });
  private readonly sesion = this.cerrarSesionProvider.cerradas;
  private ocupada = false;

  puedeEntrar(): boolean | Promise<boolean> {
    return true;
  }

  /**
   * If the back end has rejected the request, the promise resolves and the caller shows the message. This
   * method handles all other errors itself, and the promise then never resolves. So no code after the `await`
   * runs, and `puedeEntrar` must never wait for this method.
   */
  async validarCodError(fallo: RespuestaError): Promise<void> {
    const { retorno, tituloAlerta: titulo, error } = fallo;
    if (retorno === constantesProviders.RETORNO_OK) return;

    if (retorno === constantesProviders.RETORNO_SESION_DESACTUALIZADA) {
      void this.navCtrl.setRoot('NewVersionPage', { mensaje: sinSalida(error.mensaje) });
    } else {
      await this.alertaProvider.error({ titulo, mensaje: error.mensaje });
      // Another notice may have ended the session already.
      if (!this.sesionCerrada) void this.salirTrasError(retorno);
    }
    return new Promise(() => undefined);
  }

  private async salirTrasError(retorno: number): Promise<void> {
    // A modal that stays open during notices would otherwise remain above the home page.
    this.suModal?.dismiss();
    this.modales.cerrarListas();
    if (retorno === constantesProviders.RETORNO_MULT_SESIONES_ABIERTAS) {
      return this.cerrarSesionProvider.inhabitarSesion();
    }
    if (!contex.existe_login || retorno === constantesProviders.RETORNO_SESION) {
      return this.cerrarSesionProvider.funCerrarSesion();
    }
    await this.navCtrl.popToRoot();
  }

  /** True if the session of this page has ended. The next customer must not see its results. */
  protected get sesionCerrada(): boolean {
    return this.sesion !== this.cerrarSesionProvider.cerradas;
  }

  /**
   * Reports an error to the customer. This method returns at once, so everything that should happen afterwards
   * goes into `tras`.
   */
  mostrarFallo(fallo: unknown, tras: TrasFallo = {}): void {
    void this.contarFallo(fallo, tras);
  }

  private async contarFallo(fallo: unknown, tras: TrasFallo): Promise<void> {
    // A customer who has closed the modal doesn't need its errors any more.
    if (this.sesionCerrada || this.suModal?.cerrado) return;
    if ((fallo as Partial<RespuestaError> | undefined)?.anterior) return;
    tras.enSeguida?.();
    let aviso = tras.aviso ?? 'informacion';
    let mensaje = INCONVENIENTES;
    if (esRespuestaError(fallo)) {
      if (!tras.sinValidar) await this.validarCodError(fallo);
      mensaje = sinSalida(fallo.error.mensaje);
    } else if (esFalloPropio(fallo)) {
      aviso = tras.aviso ?? 'alerta';
      mensaje = fallo.mensaje;
    } else {
      console.error(fallo);
    }
    const texto = typeof tras.texto === 'function' ? await tras.texto(mensaje) : tras.texto;
    mensaje = texto || mensaje || INCONVENIENTES;
    if (tras.ademas) mensaje = parrafos(mensaje, tras.ademas);
    tras.alAvisar?.();
    await this.alertaProvider[aviso]({ titulo: tras.titulo, mensaje });
    tras.alCerrar?.();
  }

  /**
   * Runs an action of the customer and shows its errors. Does nothing if another action of this page is still
   * running.
   */
  protected async paso(tarea: () => Promise<unknown>, tras?: TrasFallo): Promise<void> {
    await this.unaVez(() => this.intentar(tarea, tras));
  }

  /**
   * Runs something that the page starts by itself, such as loading a list, and shows its errors. The customer
   * can start an action in the meantime.
   */
  protected async intentar(tarea: () => Promise<unknown>, tras?: TrasFallo): Promise<void> {
    try {
      await tarea();
    } catch (fallo) {
      this.mostrarFallo(fallo, tras);
    }
  }

  /** Runs a task. Does nothing if this page is still running another task that `unaVez` or `paso` started. */
  protected async unaVez<T>(tarea: () => Promise<T>): Promise<T | undefined> {
    if (this.ocupada) return undefined;
    this.ocupada = true;
    try {
      return await tarea();
    } finally {
      this.ocupada = false;
    }
  }

  /** Opens a modal and returns its result. A notice closes the modal, and the result is then `undefined`. */
  async abrirModalPropio<R>(
    pagina: string,
    parametros: Parametros = {},
    { conAvisos, ...opciones }: OpcionesModalPropio = {},
  ): Promise<R | undefined> {
    const modal = this.modales.abrir(pagina, parametros, opciones, this.navCtrl);
    if (conAvisos) return modal.cierre as Promise<R | undefined>;
    // The modal is registered before it is visible, because an error notice may open earlier.
    this.alertaProvider.setModalExterno(modal);
    try {
      await modal.mostrado;
      return (await modal.cierre) as R | undefined;
    } finally {
      this.alertaProvider.setModalExterno();
    }
  }

  /**
   * Opens a modal and tells whether its result is `true`. If a notice closes the modal, the result is
   * `false`.
   */
  async confirmarEnModal(
    pagina: string,
    parametros?: Parametros,
    opciones?: OpcionesModalPropio,
  ): Promise<boolean> {
    return (await this.abrirModalPropio(pagina, parametros, opciones)) === true;
  }

  /** Asks the customer to update their personal data, and opens the page for it. */
  async pedirActualizarDatos(
    mensaje: string | undefined,
    alCancelar?: () => unknown,
    parametros?: Parametros,
  ): Promise<void> {
    const acepta = await this.alertaProvider.confirmacion({
      titulo: 'Información',
      mensaje: mensaje || 'Para continuar debes actualizar tu información.',
      textoBotonOk: 'Actualizar',
      textoBotonCancel: 'Cancelar',
    });
    if (acepta) void this.navCtrl.push('ActualizarDatosPage', parametros);
    else alCancelar?.();
  }
}

export function esRespuestaError(fallo: unknown): fallo is RespuestaError {
  return (
    typeof (fallo as RespuestaError | undefined)?.error?.mensaje === 'string' &&
    'retorno' in (fallo as object)
  );
}

/** The back end has rejected the request, with or without a message. */
export function esRechazo(fallo: unknown): fallo is RespuestaError {
  return esRespuestaError(fallo) && fallo.retorno === constantesProviders.RETORNO_OK;
}

/**
 * The company has closed its accounts for today. This isn't an error, and the customer has to wait until
 * tomorrow.
 */
export function esCierreDelDia(fallo: unknown): boolean {
  return esRespuestaError(fallo) && fallo.error.mensaje.includes('cierre de empresa para este dia');
}

function esFalloPropio(fallo: unknown): fallo is FalloPropio {
  return typeof (fallo as Partial<FalloPropio> | undefined)?.mensaje === 'string';
}
