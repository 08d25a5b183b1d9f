import { Component } from '@angular/core';
import {
  ApuestaDosLoterias,
  PIEZAS_APUESTA,
} from 'src/components/dos-loterias/apuesta-dos-loterias';
import { FORTUNO } from 'src/services/apuestas/dos-loterias';

@Component({
  selector: 'page-chance-fortuno',
  imports: PIEZAS_APUESTA,
  templateUrl: '../../../../../components/dos-loterias/apuesta-dos-loterias.html',
})
export class ChanceFortunoPage extends ApuestaDosLoterias {
  override readonly juego = FORTUNO;
}
