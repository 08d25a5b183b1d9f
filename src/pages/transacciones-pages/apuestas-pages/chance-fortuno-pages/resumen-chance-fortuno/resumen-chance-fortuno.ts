/*
 * Sells Fortuno through the shared two-lottery summary: the page passes itself to the component as
 * `pagina`, fixes the game to `FORTUNO` and inherits everything else.
 */
import { Component } from '@angular/core';
import {
  ResumenDosLoterias,
  ResumenDosLoteriasComponent,
} from 'src/components/dos-loterias/resumen-dos-loterias';
import { FORTUNO } from 'src/services/apuestas/dos-loterias';

@Component({
  selector: 'page-resumen-chance-fortuno',
  imports: [ResumenDosLoteriasComponent],
  template: '<kx-resumen-dos-loterias [pagina]="this" />',
})
export class ResumenChanceFortunoPage extends ResumenDosLoterias {
  static readonly necesita = ['venta'];
  override readonly juego = FORTUNO;
}
