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

/** How a page tells the user of a failed call, and what it does next. */
export interface TrasFallo {
  /** Shows the text at once, without `validarCodError`. */
  sinValidar?: boolean;
  aviso?: 'informacion' | 'alerta' | 'error';
  titulo?: string;
  /** A text of the page's own instead of the server's, or how the server's is turned into one. */
  texto?: string | ((mensaje: string) => string | undefined | Promise<string | undefined>);
  /** What the customer must know besides. */
  ademas?: string;
  /** Runs at once, before anything is shown. */
  enSeguida?: () => unknown;
  /** Runs as the notice opens, so not when `validarCodError` has ended the matter. */
  alAvisar?: () => unknown;
  /**
   * Runs once the user has closed the notice. It doesn't run after a lost network or a breakdown, which
   * `validarCodError` handles to the end, unless `sinValidar` is set.
   */
  alCerrar?: () => unknown;
}

export interface OpcionesModalPropio extends OpcionesModal {
  /** Notices open above the modal and leave it there. */
  conAvisos?: boolean;
}

/** What every page and most shared components stand on. */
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
   * Settles only for a refusal with the server's message, which the page then
   * shows. For every other failure it ends the matter itself, so whatever must
   * be put in order comes first, and an entry guard never waits for it.
   */
  async validarCodError(fallo: RespuestaError): Promise<void> {
    const { retorno, tituloAlerta: titulo, error } = fallo;
    if (retorno === constantesProviders.RETORNO_OK) return;

    if (retorno === constantesProviders.RETORNO_SESION_DESACTUALIZADA) {
      void this.navCtrl.setRoot('NewVersionPage', { mensaje: sinSalida(error.mensaje) });
    } else {
      await this.alertaProvider.error({ titulo, mensaje: error.mensaje });
      // Another notice of the same session may have ended it already.
      if (!this.sesionCerrada) void this.salirTrasError(retorno);
    }
    return new Promise(() => undefined);
  }

  private async salirTrasError(retorno: number): Promise<void> {
    // What stays open when a notice comes would stand on the home page.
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

  /** The customer has left, and another one may be here: what comes late is no longer for this page. */
  protected get sesionCerrada(): boolean {
    return this.sesion !== this.cerrarSesionProvider.cerradas;
  }

  /** The end of nearly every failed call. It returns at once: what follows a failure goes into `tras`. */
  mostrarFallo(fallo: unknown, tras: TrasFallo = {}): void {
    void this.contarFallo(fallo, tras);
  }

  private async contarFallo(fallo: unknown, tras: TrasFallo): Promise<void> {
    // Who has closed a modal has left its page too.
    if (this.sesionCerrada || this.suModal?.cerrado) return;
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

  /** One step of the customer's: a second tap while it runs does nothing, and what fails is told. */
  protected async paso(tarea: () => Promise<unknown>, tras?: TrasFallo): Promise<void> {
    await this.unaVez(() => this.intentar(tarea, tras));
  }

  /** The same for what the page does by itself, such as loading its lists. */
  protected async intentar(tarea: () => Promise<unknown>, tras?: TrasFallo): Promise<void> {
    try {
      await tarea();
    } catch (fallo) {
      this.mostrarFallo(fallo, tras);
    }
  }

  /** Runs a task unless one of this page is still running: a second tap does nothing. */
  protected async unaVez<T>(tarea: () => Promise<T>): Promise<T | undefined> {
    if (this.ocupada) return undefined;
    this.ocupada = true;
    try {
      return await tarea();
    } finally {
      this.ocupada = false;
    }
  }

  /** Opens a modal of the page's own, which a notice may close. Gives its value, or nothing. */
  async abrirModalPropio<R>(
    pagina: string,
    parametros: Parametros = {},
    { conAvisos, ...opciones }: OpcionesModalPropio = {},
  ): Promise<R | undefined> {
    const modal = this.modales.abrir(pagina, parametros, opciones, this.navCtrl);
    if (conAvisos) return modal.cierre as Promise<R | undefined>;
    // At once: a refusal can be there before the modal is.
    this.alertaProvider.setModalExterno(modal);
    try {
      await modal.mostrado;
      return (await modal.cierre) as R | undefined;
    } finally {
      this.alertaProvider.setModalExterno();
    }
  }

  /** The same, answered yes or no: a modal that a notice has closed is a no. */
  async confirmarEnModal(
    pagina: string,
    parametros?: Parametros,
    opciones?: OpcionesModalPropio,
  ): Promise<boolean> {
    return (await this.abrirModalPropio(pagina, parametros, opciones)) === true;
  }

  /** Asks the customer to bring the personal data up to date, where need be in words of its own. */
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

/** The back end refuses, whether it says why or not. */
export function esRechazo(fallo: unknown): fallo is RespuestaError {
  return esRespuestaError(fallo) && fallo.retorno === constantesProviders.RETORNO_OK;
}

/** The network has closed its books for today: no fault, and nothing to be done about it. */
export function esCierreDelDia(fallo: unknown): boolean {
  return esRespuestaError(fallo) && fallo.error.mensaje.includes('cierre de empresa para este dia');
}

function esFalloPropio(fallo: unknown): fallo is FalloPropio {
  return typeof (fallo as Partial<FalloPropio> | undefined)?.mensaje === 'string';
}
