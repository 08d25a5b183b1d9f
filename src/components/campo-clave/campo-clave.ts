/*
 * Extends the shared form field for a PIN with a default notice about digits and the state that
 * hides or shows them.
 */
import { booleanAttribute, Component, Input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { eyeOffOutline, eyeOutline } from 'ionicons/icons';
import { CampoComponent } from 'src/components/campo/campo';
import { CampoBase, EN_SU_FORMULARIO } from 'src/components/campo/campo-base';

/**
 * A form field for a PIN. `conOjo` adds a button that shows the digits.
 *
 *   <kx-campo-clave conOjo nombre="txtClave" etiqueta="Contraseña *" [(valor)]="clave" />
 */
@Component({
  selector: 'kx-campo-clave',
  imports: [CampoComponent, FormsModule, IonButton, IonIcon, IonInput],
  templateUrl: './campo-clave.html',
  viewProviders: [EN_SU_FORMULARIO],
})
export class CampoClaveComponent extends CampoBase<string> {
  @Input() mensaje = 'Éste campo solo permite el ingreso de números';
  /**
   * `booleanAttribute` makes the bare attribute `conOjo`, which arrives as an empty string, count
   * as true.
   */
  @Input({ transform: booleanAttribute }) conOjo = false;

  oculta = true;

  get icono(): string {
    // The icon shows the present state, not the effect of a press: the crossed-out eye stands for
    // hidden digits.
    return this.oculta ? eyeOffOutline : eyeOutline;
  }
}
