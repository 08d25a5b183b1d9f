import { Component, forwardRef, Input } from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';
import { IonIcon } from '@ionic/angular/ion-icon';

/**
 * The visible part of a field whose value is chosen in a modal. It looks like a text field. Setting `abierta`
 * opens the modal, and the modal calls `elegir()` with the chosen value.
 */
@Component({
  selector: 'kx-boton-campo',
  imports: [IonIcon],
  template: `
    <button
      type="button"
      class="caja"
      aria-haspopup="dialog"
      [disabled]="bloqueado"
      (click)="abierta = true"
    >
      <span class="textos">
        <span [class.arriba]="texto">{{ etiqueta }}</span>
        @if (texto) {
          <span>{{ texto }}</span>
        }
      </span>
      <ion-icon [icon]="icono" aria-hidden="true" />
    </button>
  `,
  styleUrl: './boton-campo.scss',
  providers: [
    {
      provide: NG_VALUE_ACCESSOR,
      useExisting: forwardRef(() => BotonCampoComponent),
      multi: true,
    },
  ],
})
export class BotonCampoComponent<V> implements ControlValueAccessor {
  @Input({ required: true }) etiqueta = '';
  @Input({ required: true }) icono = '';
  /** Returns the text to show for a value. */
  @Input({ required: true }) nombreDe!: (valor: V) => string;

  valor?: V | null;
  abierta = false;
  bloqueado = false;
  private avisarCambio: (valor: V | undefined) => void = () => undefined;
  private avisarTocado: () => void = () => undefined;

  get texto(): string {
    return this.valor ? this.nombreDe(this.valor) : '';
  }

  elegir(valor: V | undefined): void {
    this.valor = valor;
    this.avisarCambio(valor);
  }

  cerrar(): void {
    this.abierta = false;
    this.avisarTocado();
  }

  writeValue(valor: V | null | undefined): void {
    this.valor = valor;
  }

  registerOnChange(avisar: (valor: V | undefined) => void): void {
    this.avisarCambio = avisar;
  }

  registerOnTouched(avisar: () => void): void {
    this.avisarTocado = avisar;
  }

  setDisabledState(bloqueado: boolean): void {
    this.bloqueado = bloqueado;
  }
}
