import { Component, ElementRef, EventEmitter, inject, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ReposoComponent } from 'src/components/reposo/reposo';
import { ModalAbierto } from 'src/plataforma/modales';

const ICONO_PREGUNTA = 'assets/iconos/alerta/icono_popup_confirmacion.png';
/** What has been paid or sent. */
export const ICONO_EXITO = 'assets/imgs/confirmacion.png';

/**
 * The card of every notice and question: picture, heading, message, whatever
 * the page puts in the middle, and the buttons, which close the modal.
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
  /** Text with markup. */
  @Input() mensaje = '';
  @Input() textoBotonOk?: string;
  @Input() textoBotonCancel?: string;
  /** A notice has the accepting button alone. */
  @Input() conCancelar = true;
  /** The buttons stand side by side; for short answers. */
  @Input() enFila = false;
  /** Whether the accepting button works. */
  @Input() habilitado = true;
  /** What the accepting button hands to the opener. */
  @Input() resultado: unknown = true;
  @Input() resultadoCancelar?: unknown;
  /** The accepting button, just before the modal closes. */
  @Output() readonly aceptar = new EventEmitter<void>();

  /** A question keeps its own texts only when both are given. */
  get botones(): { ok: string; cancel?: string } {
    const { textoBotonOk: ok, textoBotonCancel: cancel } = this;
    if (!this.conCancelar) return { ok: ok || 'Continuar' };
    return ok && cancel ? { ok, cancel } : { ok: 'Continuar', cancel: 'Cancelar' };
  }

  funAceptar(): void {
    this.aceptar.emit();
    this.modal.dismiss(this.resultado);
  }

  /** The key answers as the last button does. What tells of money that has moved waits for its button. */
  alEscapar({ target }: Event): void {
    const encima = this.elemento.closest('ion-modal')?.contains(target as Node);
    if (!encima || this.modal.trasCobro) return;
    if (this.botones.cancel) this.modal.dismiss(this.resultadoCancelar);
    else if (this.habilitado) this.funAceptar();
  }
}
