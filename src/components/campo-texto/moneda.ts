import { Directive, ElementRef, inject, Input } from '@angular/core';
import { corregir } from 'src/components/campo/corregir';
import { formatearNumeroMoneda, soloDigitos } from 'src/services/formatos';

/** Adds thousands separators while the customer types. The form always gets values such as "25.000". */
@Directive({ selector: 'ion-input[kxMoneda]', host: { '[class.moneda]': 'kxMoneda' } })
export class MonedaDirective {
  @Input() kxMoneda = true;

  constructor() {
    // The capture phase runs before the field reads its value, so the field only sees the formatted text.
    const elemento: HTMLElement = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    elemento.addEventListener('input', (evento) => this.agrupar(evento as InputEvent), true);
  }

  private agrupar(evento: InputEvent): void {
    if (!this.kxMoneda) return;
    const { value } = evento.target as HTMLInputElement;
    corregir(evento, formatearNumeroMoneda(soloDigitos(value)));
  }
}
