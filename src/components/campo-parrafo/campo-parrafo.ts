import { Component, Input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { CampoComponent } from 'src/components/campo/campo';
import { CampoBase, EN_SU_FORMULARIO } from 'src/components/campo/campo-base';

/**
 * A form field for a text of several lines. Content of the element appears below the field:
 *
 *   <kx-campo-parrafo nombre="txtMotivo" etiqueta="Motivo *" [maximo]="900" [(valor)]="motivo" />
 */
@Component({
  selector: 'kx-campo-parrafo',
  imports: [CampoComponent, FormsModule, IonTextarea],
  template: `
    <kx-campo>
      <ion-textarea
        autoGrow
        labelPlacement="floating"
        [name]="nombre"
        [label]="etiqueta"
        [maxlength]="maximo"
        [required]="requerido"
        [disabled]="bloqueado"
        [ngModel]="valor"
        (ngModelChange)="valorChange.emit($event)"
      />
      <ng-content />
    </kx-campo>
  `,
  viewProviders: [EN_SU_FORMULARIO],
})
export class CampoParrafoComponent extends CampoBase<string> {
  @Input({ required: true }) maximo = 0;
}
