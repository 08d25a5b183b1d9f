/*
 * Lays out a receipt as an optional product heading, the content that the parent projects, and
 * blocks of rows. Setting the input rebuilds all the blocks at once, and the template then draws
 * one `kx-filas` for each.
 */
import { UpperCasePipe } from '@angular/common';
import { Component, Input } from '@angular/core';
import { Fila, FilasComponent } from 'src/components/filas/filas';
import { LineaRecibo, Recibo } from 'src/services/recibo';

/**
 * Receipt labels arrive without a colon: "Serie" becomes "Serie:".
 */
const conDosPuntos = ({ etiqueta, valor }: LineaRecibo): Fila => ({
  etiqueta: `${etiqueta}:`,
  valor,
});

/** What a receipt tells, for its window and for the receipts that are pages. */
@Component({
  selector: 'kx-contenido-recibo',
  imports: [FilasComponent, UpperCasePipe],
  template: `
    @if (producto) {
      <h3>{{ producto | uppercase }}</h3>
    }
    <ng-content />
    @for (grupo of grupos; track $index) {
      <kx-filas [lineas]="grupo" />
    }
  `,
})
export class ContenidoReciboComponent {
  producto?: string;
  grupos: Fila[][] = [];

  @Input({ required: true }) set recibo({ producto, grupos, total, saldo }: Recibo) {
    this.producto = producto;
    // The closing block has the total only if there is one. The balance label already ends in a
    // colon, so it doesn't go through `conDosPuntos`.
    const cierre: Fila[] = [
      ...(total ? [{ ...conDosPuntos(total), esTotal: true }] : []),
      { etiqueta: 'Su nuevo saldo es:', valor: saldo },
    ];
    // The closing block must stay last: two groups give three blocks.
    this.grupos = [...grupos.map((grupo) => grupo.map(conDosPuntos)), cierre];
  }
}
