import { Component, ElementRef, EventEmitter, inject, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ReposoComponent } from 'src/components/reposo/reposo';
import { ModalAbierto } from 'src/plataforma/modales';

const ICONO_PREGUNTA = 'assets/iconos/alerta/icono_popup_confirmacion.png';
/** The picture for a successful payment or request. */
export const ICONO_EXITO = 'assets/imgs/confirmacion.png';

/**
 * The content of most notices, questions and receipts: picture, heading, message, the page's own content, and
 * the buttons that close the modal.
 */
@Component({
  selector: 'kx-marco-modal',
  imports: [IonButton, ReposoComponent],
  templateUrl: './marco-modal.html',
  host: { class: 'modal', '(window:keydown.escape)': 'alEscapar($event)' },
})
export class MarcoModalComponent {
  readonly modal = inject(ModalAbierto);
  private readonly elemento = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  @Input() icono = ICONO_PREGUNTA;
  @Input() titulo = '';
  @Input() subtitulo = '';
  /** May contain HTML. */
  @Input() mensaje = '';
  @Input() textoBotonOk?: string;
  @Input() textoBotonCancel?: string;
  /** With `false`, the modal has only the first button. */
  @Input() conCancelar = true;
  /** Places the buttons side by side, for short texts. */
  @Input() enFila = false;
  /** Enables the first button. */
  @Input() habilitado = true;
  /** The value that the modal returns to its caller after the first button. */
  @Input() resultado: unknown = true;
  @Input() resultadoCancelar?: unknown;
  /** The modal is about to close with `resultado`. */
  @Output() readonly aceptar = new EventEmitter<void>();

  /** The texts of a question are only used if both are given. Otherwise both buttons get the usual texts. */
  get botones(): { ok: string; cancel?: string } {
    const { textoBotonOk: ok, textoBotonCancel: cancel } = this;
    if (!this.conCancelar) return { ok: ok || 'Continuar' };
    return ok && cancel ? { ok, cancel } : { ok: 'Continuar', cancel: 'Cancelar' };
  }

  funAceptar(): void {
    this.aceptar.emit();
    this.modal.dismiss(this.resultado);
  }

  /**
   * Escape does the same as the last button. A modal about a charge ignores this key, so that nobody closes
   * the modal by mistake.
   */
  alEscapar({ target }: Event): void {
    const encima = this.elemento.closest('ion-modal')?.contains(target as Node);
    if (!encima || this.modal.trasCobro) return;
    if (this.botones.cancel) this.modal.dismiss(this.resultadoCancelar);
    else if (this.habilitado) this.funAceptar();
  }
}
