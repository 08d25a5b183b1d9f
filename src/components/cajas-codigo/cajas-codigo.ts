import { AfterViewInit, Component, ElementRef, inject } from '@angular/core';
import { ModalAbierto } from 'src/plataforma/modales';

const CAJAS = 4;

/**
 * Four boxes for the digits of a one-time code. Its page reads `valor`, which is
 * shorter while a box is empty, and empties them with `limpiar()`.
 */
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
  private tocadas = false;

  /** A modal takes the focus when it opens, so the first box waits for it. */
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

  /** Puts the cursor into the first box, unless the customer has begun. */
  enfocar(): void {
    if (!this.tocadas) this.cajas[0].focus();
  }

  /** A digit moves on to the next box and empties it; anything else is taken out again. */
  funValidate(caja: HTMLInputElement): void {
    this.tocadas = true;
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
