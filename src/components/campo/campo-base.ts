import { Directive, EventEmitter, inject, Input, Output } from '@angular/core';
import { ControlContainer, NgForm } from '@angular/forms';

/** Makes the control inside a field part of the form around it, where there is one. */
export const EN_SU_FORMULARIO = {
  provide: ControlContainer,
  useFactory: () => inject(NgForm, { optional: true }),
};

/** What every field of a form takes. */
@Directive()
export abstract class CampoBase<V> {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() requerido = true;
  @Input() bloqueado = false;
  @Input() valor?: V | null;
  /** What the customer enters, never a value that the page sets. */
  @Output() readonly valorChange = new EventEmitter<V>();

  /** What heads the window in which it is chosen: the label without the marks of a field. */
  get nombreVentana(): string {
    return this.etiqueta.replace(/[\s:*]+$/, '');
  }

  /** A form that is emptied tells of no choice. */
  elegir(valor: V | null | undefined): void {
    if (valor) this.valorChange.emit(valor);
  }
}
