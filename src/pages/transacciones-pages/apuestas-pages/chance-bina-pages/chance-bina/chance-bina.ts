/*
 * Supplies the Bina game to the bet on two lotteries: the template hands the page itself to the
 * shared component.
 */
import { Component } from '@angular/core';
import {
  ApuestaDosLoterias,
  ApuestaDosLoteriasComponent,
} from 'src/components/dos-loterias/apuesta-dos-loterias';
import { BINA } from 'src/services/apuestas/dos-loterias';

@Component({
  selector: 'page-chance-bina',
  imports: [ApuestaDosLoteriasComponent],
  template: '<kx-apuesta-dos-loterias [pagina]="this" />',
})
export class ChanceBinaPage extends ApuestaDosLoterias {
  override readonly juego = BINA;
}
