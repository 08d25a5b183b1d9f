import { AfterViewInit, Component, ElementRef, inject } from '@angular/core';
import { ModalAbierto } from 'src/plataforma/modales';

const CAJAS = 4;

/** Four boxes for the digits of a one-time code. `valor` has fewer than four digits while a box is empty. */
@Component({
  selector: 'kx-cajas-codigo',
  templateUrl: './cajas-codigo.html',
  host: { class: 'codigo', role: 'group', 'aria-label': 'Código de verificación' },
})
export class CajasCodigoComponent implements AfterViewInit {
  private readonly elemento: HTMLElement =
    inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  private readonly modal = inject(ModalAbierto, { optional: true });

  readonly posiciones = Array.from({ length: CAJAS }, (_, i) => i + 1);

  /** The modal takes the focus when it opens, so the first box can only take it afterwards. */
  async ngAfterViewInit(): Promise<void> {
    await this.modal?.mostrado;
    this.enfocar();
  }

  get valor(): string {
    return this.cajas.map((caja) => caja.value).join('');
  }

  limpiar(): void {
    for (const caja of this.cajas) caja.value = '';
  }

  /** Focuses the first box, unless the customer has already typed something. */
  enfocar(): void {
    if (!this.valor) this.cajas[0].focus();
  }

  /** After a digit, the next box gets the focus and is emptied. Any other character is removed. */
  funValidate(caja: HTMLInputElement): void {
    if (!/^\d$/.test(caja.value)) {
      caja.value = '';
      return;
    }
    const siguiente = this.cajas[this.cajas.indexOf(caja) + 1];
    if (!siguiente) return;
    siguiente.focus();
    siguiente.value = '';
  }

  private get cajas(): HTMLInputElement[] {
    return Array.from(this.elemento.querySelectorAll('input'));
  }
}
