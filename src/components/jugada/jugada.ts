import { Component, EventEmitter, Input, Output } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { DetalleProducto, Loteria } from 'src/services/apuestas/juegos-registros';

/** What stands above the two blocks, and the numbers of the server's texts that explain them. */
export interface Rotulos {
  loterias: string;
  ayudaLoterias: number;
  numeros: string;
  ayudaNumeros: number;
}

/**
 * A bet of several numbers on several lotteries, which all differ. The
 * lotteries are chosen one after the other, and open the numbers.
 *
 *   <kx-jugada [detalle]="detalle" [cuantas]="2" [rotulos]="…" [(loterias)]="loterias" [(numeros)]="numeros" />
 */
@Component({
  selector: 'kx-jugada',
  imports: [AyudaComponent, FORMULARIO],
  templateUrl: './jugada.html',
})
export class JugadaComponent {
  @Input({ required: true }) rotulos!: Rotulos;
  @Input() etiquetaLoteria = 'Seleccione lotería';
  /** What the chosen mode allows; nothing can be chosen before. */
  @Input() detalle?: DetalleProducto;
  /** How many lotteries are played. */
  @Input({ required: true }) set cuantas(cuantas: number) {
    this.lugares = Array.from({ length: cuantas }, (_, i) => i);
  }

  @Input() loterias: Loteria[] = [];
  @Output() readonly loteriasChange = new EventEmitter<Loteria[]>();
  /** One text for each number that is played. */
  @Input() numeros: string[] = [];
  @Output() readonly numerosChange = new EventEmitter<string[]>();

  lugares: number[] = [];
  /** Once open, the numbers stay so while the lotteries are chosen anew. */
  private abiertos = false;

  get conNumeros(): boolean {
    return !!this.detalle && this.abiertos;
  }

  /** What is chosen in the other places. */
  otras(lugar: number): Loteria[] {
    return this.loterias.filter((_, i) => i !== lugar);
  }

  /** The later ones are chosen again. */
  elegirLoteria(lugar: number, loteria: Loteria): void {
    const loterias = [...this.loterias.slice(0, lugar), loteria];
    this.abiertos ||= loterias.length === this.lugares.length;
    this.loteriasChange.emit(loterias);
  }

  cambiarNumero(lugar: number, numero: string): void {
    this.numerosChange.emit(this.numeros.map((otro, i) => (i === lugar ? numero : otro)));
  }
}
