import { Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { NgForm } from '@angular/forms';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';

/**
 * A window that asks the customer for a yes or a no, and for more after a yes:
 *
 *   <form kxDeclaracion titulo="…" [mensaje]="…" [(respuesta)]="option" [resultado]="…">
 *     @if (option === 'S') { <kx-campo-texto … /> }
 *   </form>
 */
@Component({
  selector: 'form[kxDeclaracion]',
  imports: [IonSegment, IonSegmentButton, MarcoModalComponent],
  template: `
    <kx-marco-modal
      textoBotonOk="Continuar"
      textoBotonCancel="Cancelar"
      [titulo]="titulo"
      [mensaje]="mensaje"
      [habilitado]="!!respuesta && !!formulario.valid"
      [resultado]="resultado"
    >
      <ion-segment
        mode="ios"
        [value]="respuesta"
        (ionChange)="respuestaChange.emit($any($event.detail.value))"
      >
        <ion-segment-button value="S">SI</ion-segment-button>
        <ion-segment-button value="N">NO</ion-segment-button>
      </ion-segment>
      <ng-content />
    </kx-marco-modal>
  `,
})
export class DeclaracionComponent {
  readonly formulario = inject(NgForm);

  @Input({ required: true }) titulo = '';
  /** Text with markup. */
  @Input() mensaje = '';
  @Input() respuesta?: 'S' | 'N';
  @Output() readonly respuestaChange = new EventEmitter<'S' | 'N'>();
  /** What the window hands to its opener. */
  @Input() resultado: unknown;
}
