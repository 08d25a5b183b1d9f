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
  /** Emits only the customer's changes, not values that the page sets. */
  @Output() readonly valorChange = new EventEmitter<V>();

  /** The modal's heading: the label without a final "*" or ":". */
  get nombreVentana(): string {
    return this.etiqueta.replace(/[\s:*]+$/, '');
  }

  /** Resetting a form sets its controls to `null`. That is no choice of the customer's. */
  elegir(valor: V | null | undefined): void {
    if (valor) this.valorChange.emit(valor);
  }
}
