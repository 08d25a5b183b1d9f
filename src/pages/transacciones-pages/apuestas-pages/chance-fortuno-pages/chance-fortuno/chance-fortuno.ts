/*
 * Offers Fortuno through the shared two-lottery bet form: the page passes itself to the component
 * as `pagina` and adds only the game, `FORTUNO`.
 */
import { Component } from '@angular/core';
import {
  ApuestaDosLoterias,
  ApuestaDosLoteriasComponent,
} from 'src/components/dos-loterias/apuesta-dos-loterias';
import { FORTUNO } from 'src/services/apuestas/dos-loterias';

@Component({
  selector: 'page-chance-fortuno',
  imports: [ApuestaDosLoteriasComponent],
  template: '<kx-apuesta-dos-loterias [pagina]="this" />',
})
export class ChanceFortunoPage extends ApuestaDosLoterias {
  override readonly juego = FORTUNO;
}
