import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, FormsModule, NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { eyeOffOutline, eyeOutline } from 'ionicons/icons';
import { CampoComponent } from 'src/components/campo/campo';

/** One PIN of a form: four digits, which an eye can show. */
@Component({
  selector: 'kx-campo-clave',
  imports: [CampoComponent, FormsModule, IonButton, IonIcon, IonInput],
  templateUrl: './campo-clave.html',
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class CampoClaveComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() mensaje = 'Éste campo solo permite el ingreso de números';
  @Input({ transform: booleanAttribute }) conOjo = false;
  @Input() clave = '';
  @Output() readonly claveChange = new EventEmitter<string>();

  oculta = true;

  get icono(): string {
    return this.oculta ? eyeOffOutline : eyeOutline;
  }
}
