import { Directive, forwardRef, Input, OnChanges } from '@angular/core';
import {
  AbstractControl,
  NG_VALIDATORS,
  ValidationErrors,
  Validator,
  Validators,
} from '@angular/forms';

/** A validation rule that the page adds to the field. */
export type Regla = (valor: string) => ValidationErrors | null;

/** Validation rules without an HTML attribute. They run again when one of their inputs changes. */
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
