import { inject, Injectable } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { ModalAbierto, ModalController, OpcionesModal } from 'src/plataforma/modales';
import { Parametros } from 'src/plataforma/vistas';
import { MensajeParametrizable } from './mensajes-parametrizables';
import { Recibo, Fila } from './recibo';
import { PROBLEMAS_DE_CONEXION, RespuestaError, sinSalida } from './respuesta-error';

/** What every window may say; each operation takes besides it only what it shows. */
interface Ventana {
  titulo?: string;
  textoBotonOk?: string;
}

/** A notice. */
export interface OpcionesAlerta extends Ventana {
  /** Text with markup, or the status record of a failed call. */
  mensaje?: string | RespuestaError;
  /** Rows below the message. What they hold is text, never markup. */
  lineas?: Fila[];
  /** Runs once the notice has gone, also when a newer one replaced it before its button was tapped. */
  alIrse?: (leido: boolean) => void;
  /** It tells of the customer's money: no newer one replaces it. */
  permanece?: boolean;
}

/** A question with a yes and a no. */
export interface OpcionesPregunta extends Ventana {
  subtitulo?: string;
  mensaje?: string;
  textoBotonCancel?: string;
}

/** A help note with pictures. */
export interface OpcionesAyuda extends Ventana {
  /** The step that it belongs to. */
  subtitulo?: string;
  mensaje?: string;
  icono?: string;
  imagen?: string;
}

export const INCONVENIENTES =
  'Estamos presentando inconvenientes. Por favor vuelve a intentar en unos minutos.';
const SIGUE = '¿Quieres continuar?';
const QUITADA = 'quitada';

/**
 * The one voice of the app: notices, questions and receipts. A new one normally
 * closes the modal that is on screen; a page registers a modal of its own with
 * `setModalExterno`, so that a notice can close it too. Only what tells of money
 * that is gone stays until the customer closes it, and the rest stands above it.
 *
 * The server may lack any text. A notice without words tells of a refusal in the usual ones: who
 * has better ones, or tells of a success, brings his own for that case.
 */
@Injectable({ providedIn: 'root' })
export class AlertaProvider {
  private readonly modales = inject(ModalController);
  /** The tracked modal; it may have closed already. */
  private profileModalAnt?: ModalAbierto;
  /** A page has had a modal of its own tracked: until the next notice, no close ends the tracking. */
  private clearModal = false;
  /** The latest notice or question, and how often it has been asked for. */
  private ultima?: { texto: string; modal: ModalAbierto; veces: number };
  private ultimaAyuda?: ModalAbierto;
  private sinConexion?: ModalAbierto;

  informacion(opciones: OpcionesAlerta): Promise<''> {
    return this.funAlertGenerica(opciones, 'Información', 'assets/imgs/alertas/advertencia.png');
  }

  /** For what nobody has asked for: it takes away no question that the customer is about to answer. */
  async informarLuego(opciones: OpcionesAlerta): Promise<void> {
    const sesion = contex;
    for (const { cierre } of this.modales.abiertos) {
      await cierre;
      // What follows it comes first, be it the next question or the end of the session.
      await new Promise((seguir) => setTimeout(seguir));
    }
    if (sesion === contex) void this.informacion(opciones);
  }

  alerta(opciones: OpcionesAlerta): Promise<''> {
    return this.funAlertGenerica(
      opciones,
      'Atención',
      'assets/iconos/alerta/icono_mas_informacion.png',
    );
  }

  /** An unreachable server has its own modal, after which nothing follows. */
  error(opciones: OpcionesAlerta): Promise<''> {
    if (opciones.titulo === PROBLEMAS_DE_CONEXION) {
      void this.funProblemasConexionModal(opciones);
      return new Promise(() => undefined);
    }
    return this.funAlertGenerica(
      opciones,
      'Error inesperado',
      'assets/iconos/alerta/icono_popup_error.png',
    );
  }

  /** Settles only when its own button closes the notice, not when a newer one replaces it. */
  async funAlertGenerica(opciones: OpcionesAlerta, titulo: string, icono: string): Promise<''> {
    const { lineas, textoBotonOk } = opciones;
    const mensaje = textoDe(opciones) || lineas ? opciones.mensaje : INCONVENIENTES;
    const datos = { icono, titulo: opciones.titulo || titulo, mensaje, lineas, textoBotonOk };
    const pagina = 'ModalInformacionPage';
    const cierre = opciones.permanece
      ? this.recibo(pagina, datos).cierre
      : this.abrirAviso(pagina, datos);
    const sesion = contex;
    const leido = await cierre;
    // What has gone with its session leads nobody on.
    if (leido || sesion === contex) opciones.alIrse?.(!!leido);
    if (leido) return '';
    return new Promise(() => undefined);
  }

  /** Whether the customer has accepted; a newer notice takes the question away as a no. */
  confirmacion(opciones: OpcionesPregunta): Promise<boolean> {
    return this.preguntarEn('ModalConfirmarPage', opciones);
  }

  funConfirmacionPeps(
    opciones: OpcionesPregunta & { cargosPublicos?: unknown[]; filtroCargoPublico?: boolean },
  ): Promise<boolean> {
    return this.preguntarEn('ModalConfirmarPepsPage', opciones, {
      listaCargos: opciones.cargosPublicos,
      filtroCargo: opciones.filtroCargoPublico,
    });
  }

  confirmacionTyC_ORBELA_plus(opciones: OpcionesPregunta): Promise<boolean> {
    return this.preguntarEn('ModalConfirmarTycOrbelaPlusPage', opciones);
  }

  /** The chosen ticket, or none; neither closes another modal nor is closed by one. */
  async confirmacionNumLoteria<B>(
    opciones: Ventana & {
      textoBotonCancel?: string;
      listadoNumeros?: B[];
      consultaBilletes?: unknown;
    },
  ): Promise<B | undefined> {
    const modal = this.modales.abrir('ModalConfirNumLoteriaPage', { ...opciones });
    const billete = await modal.cierre;
    this.alCerrar();
    return billete as B | undefined;
  }

  // Receipts: each completes once it is on screen, so that the home page can open beneath it.

  /** The way of every receipt, also of a page's own: nothing that comes later takes it away. */
  recibo(pagina: string, datos: Parametros): ModalAbierto {
    this.profileModalAnt?.dismiss();
    return this.modales.abrir(pagina, datos, { trasCobro: true });
  }

  funConfirTransaccionModal(confir: Recibo): Promise<void> {
    return this.recibo('ModalConfirTransaccionPage', { confir }).mostrado;
  }

  funConfirTransaccionModalChance(confir: Recibo): Promise<void> {
    return this.recibo('ModalConfirTransaccionPageChance', { confir }).mostrado;
  }

  funConfirTransaccionModal2(confir: Recibo): Promise<void> {
    return this.recibo('ModalConfirTransaccionChanceBinaPage', { confir }).mostrado;
  }

  funConfirTransaccionModalLumichance(confir: Recibo): Promise<void> {
    return this.recibo('ModalConfirTransaccionLumichancePage', { confir }).mostrado;
  }

  funConfirTransaccionModalMonevo(confir: Recibo): Promise<void> {
    return this.recibo('ModalConfirMonevoPage', { confir }).mostrado;
  }

  funConfirTransaccionJugaliaModal(mensaje: MensajeParametrizable): Promise<void> {
    return this.recibo('ModalConfirmarJugaliaPage', { titulo: 'Confirmación', mensaje }).mostrado;
  }

  funTransaccionExitosa(opciones: Ventana & { transaccion?: unknown }): Promise<void> {
    return this.recibo('ModalTransaccionExitosaPage', {
      titulo: opciones.titulo || 'Confirmación',
      transaccion: opciones.transaccion,
      textoBotonOk: opciones.textoBotonOk || 'Continuar',
    }).mostrado;
  }

  /** Requests that fail together are told of once. */
  funProblemasConexionModal(parametros: Pick<OpcionesAlerta, 'titulo' | 'mensaje'>): Promise<void> {
    if (!this.sinConexion) {
      this.sinConexion = this.modales.abrir('ProblemasConexionPage', { parametros });
      void this.sinConexion.cierre.then(() => (this.sinConexion = undefined));
    }
    return this.sinConexion.mostrado;
  }

  async ayuda(opciones: OpcionesAyuda): Promise<''> {
    const imagen = opciones.imagen
      ? `<br><img src="assets/imgs/como-jugar/${opciones.imagen}" alt="">`
      : '';
    const mensaje = opciones.mensaje || (imagen ? '' : INCONVENIENTES);
    this.ultimaAyuda = this.abrirAlertaSimple({
      icono: opciones.icono ? `assets/iconos/${opciones.icono}` : '',
      titulo: opciones.titulo ?? '',
      mensaje: `<p class="paso">${opciones.subtitulo || 'paso 1'}</p>${mensaje}${imagen}`,
      nombreBoton: opciones.textoBotonOk || 'Continuar',
    });
    if ((await this.ultimaAyuda.cierre) === QUITADA) return new Promise(() => undefined);
    return '';
  }

  /** Closes a giro, a transfer or a pending withdrawal. */
  async finalizarUQX(
    opciones: Ventana & { icono?: string; mensaje1?: string; mensaje2?: string },
  ): Promise<''> {
    const nota = this.abrirAlertaSimple(
      {
        icono: opciones.icono ?? '',
        titulo: opciones.titulo || '¡Finalizamos!',
        mensaje: `<p>${opciones.mensaje1 ?? ''}</p><p>${opciones.mensaje2 ?? ''}</p>`,
        nombreBoton: opciones.textoBotonOk || 'Finalizar',
      },
      { trasCobro: true },
    );
    await nota.cierre;
    return '';
  }

  /** Takes the latest help note away; its caller's follow-up does not run. */
  dismiss(): void {
    this.ultimaAyuda?.dismiss(QUITADA);
  }

  setModalExterno(modal?: ModalAbierto): void {
    this.profileModalAnt = modal;
    this.clearModal = true;
  }

  private abrirAlertaSimple(data: Parametros, opciones?: OpcionesModal): ModalAbierto {
    return this.modales.abrir('ModalGenericoUqxPage', { data }, opciones);
  }

  private async preguntarEn(
    pagina: string,
    opciones: OpcionesPregunta,
    mas: Parametros = {},
  ): Promise<boolean> {
    const respuesta = await this.abrirUnaVez(pagina, {
      titulo: opciones.titulo || 'Confirmación',
      subtitulo: opciones.subtitulo || '',
      mensaje: opciones.mensaje || SIGUE,
      textoBotonOk: opciones.textoBotonOk,
      textoBotonCancel: opciones.textoBotonCancel,
      ...mas,
    });
    return respuesta === true;
  }

  private abrirAviso(pagina: string, datos: Parametros): Promise<unknown> {
    if (this.profileModalAnt) this.clearModal = false;
    return this.abrirUnaVez(pagina, datos);
  }

  /**
   * While a window slides in, taps still reach the page below: who taps twice has one to close, not
   * two. Only the last call gets the answer, as when a newer window replaces another.
   */
  private async abrirUnaVez(pagina: string, datos: Parametros): Promise<unknown> {
    const texto = JSON.stringify([pagina, datos]);
    if (this.ultima?.texto !== texto || !this.ultima.modal.enCamino) {
      this.ultima = { texto, modal: this.abrirRegistrado(pagina, datos), veces: 0 };
    }
    const { ultima } = this;
    const vez = ++ultima.veces;
    const respuesta = await ultima.modal.cierre;
    return vez === ultima.veces ? respuesta : undefined;
  }

  private abrirRegistrado(pagina: string, datos: Parametros): ModalAbierto {
    this.profileModalAnt?.dismiss();
    const modal = this.modales.abrir(pagina, datos);
    // One that takes the place of another isn't tracked: what comes next stands above it.
    this.profileModalAnt ??= modal;
    void modal.cierre.then(() => this.alCerrar());
    return modal;
  }

  private alCerrar(): void {
    if (!this.clearModal) this.profileModalAnt = undefined;
  }
}

export function textoDe({ mensaje }: OpcionesAlerta): string {
  // The server sends null for a text that it lacks.
  if (!mensaje) return '';
  // Whoever is sent home by a failure hears of it from `validarCodError`.
  return typeof mensaje === 'object' ? sinSalida(mensaje.error.mensaje) : mensaje;
}
