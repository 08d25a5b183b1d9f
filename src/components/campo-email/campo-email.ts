import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, FormsModule, NgForm } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { CampoComponent } from '../campo/campo';
import { igualA, ReglaDirective } from '../campo/regla';

/** An e-mail address of a form. What a page puts inside stands under the field. */
@Component({
  selector: 'kx-campo-email',
  imports: [CampoComponent, FormsModule, IonInput, ReglaDirective],
  templateUrl: './campo-email.html',
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class CampoEmailComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() email?: string | null;
  @Input() bloqueada = false;
  /** The address that must be typed here once more. */
  @Input() repite?: string;
  @Output() readonly emailChange = new EventEmitter<string>();
  /** The user has left the field. */
  @Output() readonly salida = new EventEmitter<void>();

  readonly igualA = igualA;
  /** The hyphens are escaped for browsers, which read a pattern more strictly than the form does. */
  readonly patron =
    '^[a-zA-Z0-9_.%+\\-]+([.][a-zA-Z0-9_]+)*@[a-zA-Z0-9_.%+\\-]+([.][a-zA-Z0-9_]+)*[.][a-zA-Z]{2,}$';
}
