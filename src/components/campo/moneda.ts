import { Directive, ElementRef, inject } from '@angular/core';
import { formatearNumeroMoneda, soloDigitos } from '../../services/formatos';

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
    elemento.addEventListener('input', ({ target }) => agrupar(target as HTMLInputElement), true);
  }
}

function agrupar(campo: HTMLInputElement): void {
  const agrupado = formatearNumeroMoneda(soloDigitos(campo.value));
  if (agrupado === campo.value) return;
  // The cursor stays before the same digits.
  const detras = campo.value.length - (campo.selectionEnd ?? campo.value.length);
  campo.value = agrupado;
  const lugar = Math.max(agrupado.length - detras, 0);
  campo.setSelectionRange(lugar, lugar);
}
