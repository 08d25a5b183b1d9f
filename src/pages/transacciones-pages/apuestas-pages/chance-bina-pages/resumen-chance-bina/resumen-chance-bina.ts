/*
 * Sells Bina through the shared two-lottery summary: the page passes itself to the component as
 * `pagina`, fixes the game to `BINA` and inherits everything else.
 */
import { Component } from '@angular/core';
import {
  ResumenDosLoterias,
  ResumenDosLoteriasComponent,
} from 'src/components/dos-loterias/resumen-dos-loterias';
import { BINA } from 'src/services/apuestas/dos-loterias';

@Component({
  selector: 'page-resumen-chance-bina',
  imports: [ResumenDosLoteriasComponent],
  template: '<kx-resumen-dos-loterias [pagina]="this" />',
})
export class ResumenChanceBinaPage extends ResumenDosLoterias {
  static readonly necesita = ['venta'];
  override readonly juego = BINA;
}
