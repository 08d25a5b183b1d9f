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
 * A text that the user types into a form. Its class brings the keyboard, the
 * limits and the messages; the page adds what is special about the field:
 *
 *   <kx-campo-texto clase="celular" nombre="txtCelular" etiqueta="Celular *" [(valor)]="celular" />
 *
 * Events of the control, such as `(ionBlur)` and `(keyup)`, can be heard on it.
 * What a page puts inside stands under the field.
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
  /** One of the usual ones, or the rules that the page has found out. */
  @Input() clase: ClaseTexto | ReglasTexto = 'texto';
  @Input() placeholder = '';
  @Input({ transform: booleanAttribute }) conBorrar = false;
  /** Drops a "0" from the start of the value, one with each key. */
  @Input({ transform: booleanAttribute }) sinCeroInicial = false;

  // What the page gives here holds over the rules of the class.
  @Input() minimo?: number | string;
  @Input() maximo?: number | string;
  @Input() largoMaximo?: number;
  @Input() patron?: string;
  /** The value that must be typed here once more. */
  @Input() repite?: string;
  @Input() regla?: Regla;

  /** Told about a value that the pattern refuses. */
  @Input() mensaje?: MensajePropio;
  /** Told about any fault of a value that the user has changed. */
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
