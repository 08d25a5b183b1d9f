import { Component, EventEmitter, Input, Output } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { DetalleProducto, Loteria } from 'src/services/apuestas/juegos-registros';

/** The headings of the two blocks of fields, and the numbers of the configured texts that explain them. */
export interface Rotulos {
  loterias: string;
  ayudaLoterias: number;
  numeros: string;
  ayudaNumeros: number;
}

/**
 * A bet of several numbers on several different lotteries. The customer chooses the lotteries one after
 * another, and can then enter the numbers.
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
  /** The lotteries and limits of the chosen mode. The fields are disabled until it is set. */
  @Input() detalle?: DetalleProducto;
  /** The number of lotteries in the bet. */
  @Input({ required: true }) set cuantas(cuantas: number) {
    this.lugares = Array.from({ length: cuantas }, (_, i) => i);
  }

  @Input() loterias: Loteria[] = [];
  @Output() readonly loteriasChange = new EventEmitter<Loteria[]>();
  /** The numbers of the bet. An empty text creates an empty field. */
  @Input() numeros: string[] = [];
  @Output() readonly numerosChange = new EventEmitter<string[]>();

  lugares: number[] = [];
  /** The number fields stay enabled when the customer changes the lotteries afterwards. */
  private abiertos = false;

  get conNumeros(): boolean {
    return !!this.detalle && this.abiertos;
  }

  /** The lotteries chosen in the other fields, which can't be chosen again. */
  otras(lugar: number): Loteria[] {
    return this.loterias.filter((_, i) => i !== lugar);
  }

  /** Changing a lottery also removes the ones after it, so the customer chooses those again. */
  elegirLoteria(lugar: number, loteria: Loteria): void {
    const loterias = [...this.loterias.slice(0, lugar), loteria];
    this.abiertos ||= loterias.length === this.lugares.length;
    this.loteriasChange.emit(loterias);
  }

  cambiarNumero(lugar: number, numero: string): void {
    this.numerosChange.emit(this.numeros.map((otro, i) => (i === lugar ? numero : otro)));
  }
}
