import { booleanAttribute, Component, Input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { CampoComponent } from 'src/components/campo/campo';
import { CampoBase, EN_SU_FORMULARIO } from 'src/components/campo/campo-base';
import { MensajePropio } from 'src/components/campo/mensaje-campo';
import { EnEspanolDirective } from 'src/components/en-espanol/en-espanol';
import { ClaseTexto, CLASES_TEXTO, ReglasTexto } from './clases-texto';
import { MonedaDirective } from './moneda';
import { Regla, ReglasTextoDirective } from './reglas-texto';

/**
 * A form field for a text. Its `clase` decides the keyboard, the limits and the message. The inputs below can
 * override the limits and the message:
 *
 *   <kx-campo-texto clase="celular" nombre="txtCelular" etiqueta="Celular *" [(valor)]="celular" />
 *
 * Pages can listen to the events of `ion-input`, such as `(ionBlur)` and `(keyup)`. Content of the element
 * appears below the field.
 */
@Component({
  selector: 'kx-campo-texto',
  imports: [
    CampoComponent,
    EnEspanolDirective,
    FormsModule,
    IonInput,
    MonedaDirective,
    ReglasTextoDirective,
  ],
  templateUrl: './campo-texto.html',
  viewProviders: [EN_SU_FORMULARIO],
})
export class CampoTextoComponent extends CampoBase<string> {
  /** The name of a class in `CLASES_TEXTO`, or the page's rules. */
  @Input() clase: ClaseTexto | ReglasTexto = 'texto';
  @Input() placeholder = '';
  @Input({ transform: booleanAttribute }) conBorrar = false;
  /** Removes a leading "0" after each key press. */
  @Input({ transform: booleanAttribute }) sinCeroInicial = false;

  // These inputs override the rules of `clase`.
  @Input() minimo?: number | string;
  @Input() maximo?: number | string;
  @Input() largoMaximo?: number;
  @Input() patron?: string;
  /** The value must be equal to this text, for example when the customer enters an e-mail address twice. */
  @Input() repite?: string;
  @Input() regla?: Regla;

  /** Replaces the message of `clase`. */
  @Input() mensaje?: MensajePropio;
  /** The message for any error, once the customer has changed the value and left the field. */
  @Input() reparo?: string;

  get reglas(): ReglasTexto {
    return typeof this.clase === 'string' ? CLASES_TEXTO[this.clase] : this.clase;
  }

  soltarTecla(): void {
    if (this.sinCeroInicial && this.valor?.startsWith('0')) {
      this.valorChange.emit(this.valor.slice(1));
    }
  }
}
