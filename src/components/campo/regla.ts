import { Directive, forwardRef, Input, OnChanges } from '@angular/core';
import {
  AbstractControl,
  NG_VALIDATORS,
  ValidationErrors,
  Validator,
  Validators,
} from '@angular/forms';

/** What a value must satisfy; `con` is what it is compared with. */
export type Regla<C> = (valor: string, con: C) => ValidationErrors | null;

/** For a value that is typed twice; with nothing to compare it with, anything will do. */
export const igualA: Regla<string | undefined> = (valor, otro) =>
  otro === undefined || valor === otro ? null : { diferte: true };

/** Unlike the `maxlength` of a field it lets the user type on, and see what is wrong. */
export const largoMaximo: Regla<number | null> = (valor, maximo) =>
  maximo === null ? null : Validators.maxLength(maximo)({ value: valor } as AbstractControl);

/**
 * A rule that HTML has no attribute for. It runs when the value changes, and
 * when what the value is compared with does.
 *
 *   <ion-input name="…" [(ngModel)]="confirmacion" [kxRegla]="igualA" [con]="email" />
 */
@Directive({
  selector: '[kxRegla]',
  providers: [
    { provide: NG_VALIDATORS, useExisting: forwardRef(() => ReglaDirective), multi: true },
  ],
})
export class ReglaDirective<C = undefined> implements Validator, OnChanges {
  @Input({ required: true }) kxRegla!: Regla<C>;
  @Input() con!: C;
  private avisarCambio: () => void = () => undefined;

  ngOnChanges(): void {
    this.avisarCambio();
  }

  registerOnValidatorChange(avisar: () => void): void {
    this.avisarCambio = avisar;
  }

  validate({ value }: AbstractControl): ValidationErrors | null {
    return this.kxRegla(value ?? '', this.con);
  }
}
