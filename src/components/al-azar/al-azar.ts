import { Component, EventEmitter, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { repeatOutline } from 'ionicons/icons';

/**
 * Adds a button to a field, which fills the field with a random value:
 *
 *   <kx-al-azar nombre="Signo al azar" (sortear)="…"><kx-campo-opcion … /></kx-al-azar>
 */
@Component({
  selector: 'kx-al-azar',
  imports: [IonButton, IonIcon],
  template: `
    <div><ng-content /></div>
    <ion-button
      fill="outline"
      [attr.aria-label]="nombre"
      [disabled]="bloqueado"
      (click)="sortear.emit()"
    >
      <ion-icon slot="icon-only" [icon]="icono" aria-hidden="true" />
    </ion-button>
  `,
  host: { class: 'campo-botones' },
})
export class AlAzarComponent {
  /** The button's name for screen readers. */
  @Input({ required: true }) nombre = '';
  @Input() bloqueado = false;
  @Output() readonly sortear = new EventEmitter<void>();
  readonly icono = repeatOutline;
}
