import { Directive, ElementRef, inject } from '@angular/core';
import { formatearNumeroMoneda, soloDigitos } from '../../services/formatos';
import { corregir } from './corregir';

/**
 * Groups the thousands of an amount while it is typed, so that the form only
 * ever sees "25.000".
 *
 *   <kx-campo><ion-input kxMoneda type="tel" pattern="^[0-9.]*$" … /></kx-campo>
 */
@Directive({ selector: 'ion-input[kxMoneda]' })
export class MonedaDirective {
  constructor() {
    // In the capture phase: the field itself must already find the grouped text.
    const elemento: HTMLElement = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    elemento.addEventListener('input', agrupar, true);
  }
}

function agrupar(evento: Event): void {
  const { value } = evento.target as HTMLInputElement;
  corregir(evento as InputEvent, formatearNumeroMoneda(soloDigitos(value)));
}
