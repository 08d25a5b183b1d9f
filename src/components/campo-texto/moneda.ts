import { Directive, ElementRef, inject, Input } from '@angular/core';
import { corregir } from 'src/components/campo/corregir';
import { formatearNumeroMoneda, soloDigitos } from 'src/services/formatos';

/** Groups the thousands of an amount while it is typed, so that the form only ever sees "25.000". */
@Directive({ selector: 'ion-input[kxMoneda]', host: { '[class.moneda]': 'kxMoneda' } })
export class MonedaDirective {
  @Input() kxMoneda = true;

  constructor() {
    // In the capture phase: the field itself must already find the grouped text.
    const elemento: HTMLElement = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    elemento.addEventListener('input', (evento) => this.agrupar(evento as InputEvent), true);
  }

  private agrupar(evento: InputEvent): void {
    if (!this.kxMoneda) return;
    const { value } = evento.target as HTMLInputElement;
    corregir(evento, formatearNumeroMoneda(soloDigitos(value)));
  }
}
