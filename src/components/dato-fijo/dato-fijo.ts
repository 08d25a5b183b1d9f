import { Component, Input } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';

/** A value of the customer's that the form shows and doesn't let change. */
@Component({
  selector: 'kx-dato-fijo',
  imports: [IonInput],
  template: `
    <ion-input
      disabled
      labelPlacement="floating"
      [name]="nombre"
      [label]="etiqueta"
      [value]="valor"
    />
  `,
  host: { class: 'campo' },
})
export class DatoFijoComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() valor: string | null = '';
}
