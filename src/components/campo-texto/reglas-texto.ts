import { Directive, forwardRef, Input, OnChanges } from '@angular/core';
import {
  AbstractControl,
  NG_VALIDATORS,
  ValidationErrors,
  Validator,
  Validators,
} from '@angular/forms';

/** What a page asks of a value beyond the usual. */
export type Regla = (valor: string) => ValidationErrors | null;

/** The rules that HTML has no attribute for. They also run when what they compare with changes. */
@Directive({
  selector: 'ion-input[kxReglasTexto]',
  providers: [
    { provide: NG_VALIDATORS, useExisting: forwardRef(() => ReglasTextoDirective), multi: true },
  ],
})
export class ReglasTextoDirective implements Validator, OnChanges {
  @Input() kxReglasTexto?: Regla;
  @Input() repite?: string;
  @Input() largoMaximo?: number | null;
  private avisarCambio: () => void = () => undefined;

  ngOnChanges(): void {
    this.avisarCambio();
  }

  registerOnValidatorChange(avisar: () => void): void {
    this.avisarCambio = avisar;
  }

  validate(control: AbstractControl): ValidationErrors | null {
    const valor: string = control.value ?? '';
    return {
      ...(this.largoMaximo != null && Validators.maxLength(this.largoMaximo)(control)),
      ...(this.repite !== undefined && this.repite !== valor && { diferte: true }),
      ...this.kxReglasTexto?.(valor),
    };
  }
}
