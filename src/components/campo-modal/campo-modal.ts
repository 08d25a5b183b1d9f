/*
 * Holds the value and the open and disabled state of a modal field, and connects them to Angular's
 * forms through the callbacks that the form registers.
 */
import { Directive, Input } from '@angular/core';
import { ControlValueAccessor } from '@angular/forms';

/** A field of a form whose value is chosen in a modal of its own. */
@Directive()
export abstract class CampoModal<T> implements ControlValueAccessor {
  @Input({ required: true }) etiqueta = '';

  valor?: T | null;
  abierta = false;
  bloqueada = false;
  protected avisarCambio: (valor: T) => void = () => undefined;
  private avisarTocado: () => void = () => undefined;

  cerrar(): void {
    this.abierta = false;
    // Closing counts as touching the field, even if no value was chosen.
    this.avisarTocado();
  }

  writeValue(valor: T | null | undefined): void {
    // Only stores the value, because calling `avisarCambio` here would report the form's own value
    // back as a change.
    this.valor = valor;
  }

  registerOnChange(avisar: (valor: T) => void): void {
    this.avisarCambio = avisar;
  }

  registerOnTouched(avisar: () => void): void {
    this.avisarTocado = avisar;
  }

  setDisabledState(bloqueada: boolean): void {
    this.bloqueada = bloqueada;
  }
}
