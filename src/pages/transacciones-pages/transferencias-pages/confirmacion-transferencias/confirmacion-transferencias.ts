/*
 * Turns a finished transfer into the heading and rows of a receipt. The input is a setter, so both
 * are ready before the template first reads them, and they are rebuilt together if another
 * transfer is assigned.
 */
import { Component, Input } from '@angular/core';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { monedaConComas } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';
import {
  ObjTransferencias,
  precioTransferencia,
} from 'src/services/transferencias/resumen-transferencias';

/** The receipt of a transfer to another wallet. */
@Component({
  selector: 'page-confirmacion-transferencias',
  imports: [PaginaReciboComponent],
  template: `
    <kx-pagina-recibo
      titulo="Transferencias"
      exito="Transferencia Aprobada"
      conLogo
      [cuando]="cuando"
      [lineas]="lineas"
    />
  `,
})
export class ConfirmacionTransferenciasPage {
  static readonly necesita = ['infoTransferencia'];
  cuando = '';
  lineas: Fila[] = [];

  @Input({ required: true }) set infoTransferencia(transferencia: ObjTransferencias) {
    const { fecha, hora, nombre, apellido } = transferencia;
    // Both parts are needed. With only a date or only a time the heading stays empty, so the
    // receipt never shows the word "undefined".
    this.cuando = fecha && hora ? `FECHA: ${fecha} - HORA: ${hora}` : '';
    this.lineas = [
      { etiqueta: 'Nombre:', valor: nombre },
      { etiqueta: 'Apellido:', valor: apellido },
      { etiqueta: 'VALOR TRANSFERIDO:', valor: monedaConComas(transferencia.valorTransferencia) },
      { etiqueta: 'COSTO TRANSACCIÓN:', valor: precioTransferencia(transferencia).costo },
    ];
  }
}
