/*
 * Lets the customer choose lotteries and passes them to the numbers page, together with the digit
 * options of the same offer. The offer is read once, without waiting, when the page is created.
 */
import { Component, inject } from '@angular/core';
import { ModuloLoteriasOpcionesComponent } from 'src/components/loterias-opciones/loterias-opciones';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { constantesProviders } from 'src/nucleo/constantes';
import { BisAciertoProvider, LoteriaBA } from 'src/services/apuestas/bis-acierto';
import { PaginaBase } from 'src/services/pagina-base';

/** The first page of a Bis Acierto bet asks for the lotteries. */
@Component({
  selector: 'page-loterias-bis-acierto',
  imports: [ModuloLoteriasOpcionesComponent, PaginaComponent],
  templateUrl: './loterias-bis-acierto.html',
})
export class LoteriasBAPage extends PaginaBase {
  readonly juego = constantesProviders.BIS_ACIERTO;
  private readonly oferta = inject(BisAciertoProvider).funConsuParaColaborador();
  readonly loteriasDisponibles = this.oferta.loteriasDisponibles;
  loteriaSelect: LoteriaBA[] = [];

  get isNext(): boolean {
    // The count must match exactly. If the game asks for two lotteries, one or three give false.
    return this.loteriaSelect.length === this.juego.cantLoteriasPermit;
  }

  funIrIngresoNumeros(): void {
    const { loteriaSelect } = this;
    const { listadocifras } = this.oferta;
    // The keys must match `necesita` and the inputs of `NumerosBAPage`.
    void this.paso(() => this.navCtrl.push('NumerosBAPage', { loteriaSelect, listadocifras }));
  }
}
