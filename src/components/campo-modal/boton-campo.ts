import { Component, EventEmitter, Input, Output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';

/** What is seen of a `CampoModal` in its form: like a text field, whose label rises once it is filled. */
@Component({
  selector: 'kx-boton-campo',
  imports: [IonIcon],
  template: `
    <button
      type="button"
      class="caja"
      aria-haspopup="dialog"
      [disabled]="bloqueada"
      (click)="abrir.emit()"
    >
      <span class="textos">
        <span [class.arriba]="texto">{{ etiqueta }}</span>
        @if (texto) {
          <span>{{ texto }}</span>
        }
      </span>
      <ion-icon [icon]="icono" aria-hidden="true" />
    </button>
  `,
  styleUrl: './boton-campo.scss',
})
export class BotonCampoComponent {
  @Input({ required: true }) etiqueta = '';
  @Input({ required: true }) icono = '';
  @Input() texto = '';
  @Input() bloqueada = false;
  @Output() readonly abrir = new EventEmitter<void>();
}
