/*
 * Requests the latest top-ups once, when the page starts, and shows them as a table. The answer
 * fills `ultimasTransaccionesList`, and each column's `valor` function turns a record into the
 * text of its cell.
 */
import { Component, inject, OnInit } from '@angular/core';
import { Columna, ListaRegistrosComponent } from 'src/components/lista-registros/lista-registros';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { monedaConComas, unirTextos } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';
import {
  TransaccionCompraPin,
  TransaccionesPasarelas,
} from 'src/services/pasarelas/transacciones-pasarelas';
import { numeroDe } from 'src/services/precio';

/** Lists the latest top-ups through a gateway. */
@Component({
  selector: 'page-ultimas-transacciones',
  imports: [ListaRegistrosComponent, PaginaComponent],
  template: `
    <kx-pagina
      titulo="Histórico Recargas Saldo"
      botonCancelar="Regresar"
      (cancelar)="navCtrl.pop()"
    >
      <kx-lista-registros
        siempreTitulos
        vaciaEnRojo
        [columnas]="columnas"
        [registros]="ultimasTransaccionesList"
        vacia="NO SE ENCONTRARON TRANSACCIONES"
      />
    </kx-pagina>
  `,
})
export class UltimasTransaccionesPage extends PaginaBase implements OnInit {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  readonly columnas: Columna<TransaccionCompraPin>[] = [
    {
      titulo: 'Fecha y hora',
      // The back end sends the date and the time as separate fields, which share one column.
      valor: ({ fecha, hora }) => unirTextos(fecha, hora),
    },
    { titulo: 'Referencia', valor: ({ transaccionId }) => transaccionId },
    { titulo: 'Estado', valor: ({ estado }) => estado },
    { titulo: 'Valor', importe: true, valor: ({ valor }) => monedaConComas(numeroDe(valor)) },
  ];
  /**
   * Stays `undefined` until an answer arrives, and also after a failed request. An empty array
   * means that the answer held no top-ups.
   */
  ultimasTransaccionesList?: TransaccionCompraPin[];

  ngOnInit(): void {
    void this.intentar(async () => {
      const { listaTransacciones } =
        await this.transaccionesPasarelas.funConsultarUltimasTrCompraPin();
      // An answer without a list counts as an empty one; otherwise it would look as if no answer
      // had come.
      this.ultimasTransaccionesList = listaTransacciones ?? [];
    });
  }
}
