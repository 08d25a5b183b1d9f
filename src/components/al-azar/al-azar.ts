import { Component, EventEmitter, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { repeatOutline } from 'ionicons/icons';

/**
 * A field whose value can also be drawn, by the button beside it:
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
  /** What the button is called when it is read aloud. */
  @Input({ required: true }) nombre = '';
  @Input() bloqueado = false;
  @Output() readonly sortear = new EventEmitter<void>();
  readonly icono = repeatOutline;
}
