import { Directive, EventEmitter, inject, Input, Output } from '@angular/core';
import { ControlContainer, NgForm } from '@angular/forms';

/** Adds the control inside a field component to the form around that component, if there is one. */
export const EN_SU_FORMULARIO = {
  provide: ControlContainer,
  useFactory: () => inject(NgForm, { optional: true }),
};

@Directive()
export abstract class CampoBase<V> {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() requerido = true;
  @Input() bloqueado = false;
  @Input() valor?: V | null;
  /**
   * Emits the customer's changes, but not values that the page sets. When the page resets the form, a field may
   * also emit its new value.
   */
  @Output() readonly valorChange = new EventEmitter<V>();

  /** The modal's heading: the label without a final "*" or ":". */
  get nombreVentana(): string {
    return this.etiqueta.replace(/[\s:*]+$/, '');
  }

  /** Ignores `null`, which a control gets when its form is reset. The customer hasn't chosen anything then. */
  elegir(valor: V | null | undefined): void {
    if (valor) this.valorChange.emit(valor);
  }
}
