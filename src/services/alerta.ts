import { inject, Injectable } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { ModalAbierto, ModalController, OpcionesModal } from 'src/plataforma/modales';
import { Parametros } from 'src/plataforma/vistas';
import { MensajeParametrizable } from './mensajes-parametrizables';
import { Recibo, Fila } from './recibo';
import { PROBLEMAS_DE_CONEXION, RespuestaError, sinSalida } from './respuesta-error';

/** The options that the modals of this service share. */
interface Ventana {
  titulo?: string;
  textoBotonOk?: string;
}

export interface OpcionesAlerta extends Ventana {
  /** A text with HTML, or the error of a failed request. */
  mensaje?: string | RespuestaError;
  /** Rows below the message. They contain plain text, not HTML. */
  lineas?: Fila[];
  /**
   * Runs when the notice has closed. `leido` is true if the customer tapped its button, and false if a newer
   * notice replaced it. If the notice closes because the session ends, this doesn't run.
   */
  alIrse?: (leido: boolean) => void;
  /**
   * The notice is about the customer's money, so neither a newer notice nor the end of the session closes it.
   */
  permanece?: boolean;
}

export interface OpcionesPregunta extends Ventana {
  subtitulo?: string;
  mensaje?: string;
  textoBotonCancel?: string;
}

/** A note about one step of a form, for example help or a warning. */
export interface OpcionesAyuda extends Ventana {
  /** The line above the message. The default is "paso 1". */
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
 * Opens notices, questions and receipts. Usually a new modal closes the one that is open. A page can register
 * its own modal with `setModalExterno`, so that a notice closes it too. Modals about a charge stay open until
 * the customer closes them, and newer modals open above them.
 *
 * The back end may leave out any text. A notice without a text says that the operation failed
 * (`INCONVENIENTES`), so pass a text of your own if it reports a success.
 */
@Injectable({ providedIn: 'root' })
export class AlertaProvider {
  private readonly modales = inject(ModalController);
  /** The modal that the next one closes. It may be closed already. */
  private profileModalAnt?: ModalAbierto;
  /** Set by `setModalExterno`: a closed modal then stays tracked until a notice replaces it. */
  private clearModal = false;
  /** The latest notice or question, and the number of calls that wait for its answer. */
  private ultima?: { texto: string; modal: ModalAbierto; veces: number };
  private ultimaAyuda?: ModalAbierto;
  private sinConexion?: ModalAbierto;

  informacion(opciones: OpcionesAlerta): Promise<''> {
    return this.funAlertGenerica(opciones, 'Información', 'assets/imgs/alertas/advertencia.png');
  }

  /**
   * Shows a notice that has nothing to do with the customer's last action. It waits until the other modals are
   * closed, except those about a charge. Otherwise it would close a question that the customer is answering.
   */
  async informarLuego(opciones: OpcionesAlerta): Promise<void> {
    const sesion = contex;
    for (const { cierre } of this.modales.abiertos) {
      await cierre;
      // The answer to a question may open the next question or end the session. This must happen first.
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

  /** A lost connection has its own modal. The returned promise then never resolves. */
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

  /**
   * Resolves only if the customer taps the button of the notice. If the notice is closed in another way, the
   * promise never resolves.
   */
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
    // If the end of the session has closed the notice, `alIrse` could disturb the next customer.
    if (leido || sesion === contex) opciones.alIrse?.(!!leido);
    if (leido) return '';
    return new Promise(() => undefined);
  }

  /** Returns true if the customer accepts. If a newer notice closes the question, it returns false. */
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

  /** Returns the chosen ticket, if any. This modal doesn't close other modals, and they don't close it. */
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

  // The methods for receipts resolve when the receipt is visible, so that the home page can open below it.

  /** Opens a modal about a charge. Neither a newer modal nor the end of the session closes it. */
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

  /** If several requests fail together, the customer sees only one notice. */
  funProblemasConexionModal(parametros: Pick<OpcionesAlerta, 'titulo' | 'mensaje'>): Promise<void> {
    if (!this.sinConexion) {
      this.sinConexion = this.modales.abrir(
        'ProblemasConexionPage',
        { parametros },
        { soloInforma: true },
      );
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

  /**
   * Tells the customer that a giro or a transfer was sent, or that a withdrawal was collected or cancelled.
   */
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

  /** Closes the latest note of `ayuda`. The promise that `ayuda` returned then never resolves. */
  dismiss(): void {
    this.ultimaAyuda?.dismiss(QUITADA);
  }

  setModalExterno(modal?: ModalAbierto): void {
    this.profileModalAnt = modal;
    this.clearModal = true;
  }

  private abrirAlertaSimple(data: Parametros, opciones?: OpcionesModal): ModalAbierto {
    return this.modales.abrir('ModalGenericoUqxPage', { data }, { soloInforma: true, ...opciones });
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
   * While a modal opens, taps still reach the page below. A second tap would open the same modal again, so the
   * second call shares the modal that is opening. Only the last call gets the customer's answer. The others get
   * `undefined`, as if a newer modal had closed theirs.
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
    const modal = this.modales.abrir(pagina, datos, { soloInforma: true });
    // A modal that replaces another isn't tracked, so the next notice opens above it.
    this.profileModalAnt ??= modal;
    void modal.cierre.then(() => this.alCerrar());
    return modal;
  }

  private alCerrar(): void {
    if (!this.clearModal) this.profileModalAnt = undefined;
  }
}

export function textoDe({ mensaje }: OpcionesAlerta): string {
  if (!mensaje) return '';
  // The text of an error may end with a sentence about the return to the home page. No page opens here, so this
  // sentence is removed. `validarCodError` does open the home page, and passes the whole text.
  return typeof mensaje === 'object' ? sinSalida(mensaje.error.mensaje) : mensaje;
}
