import { Component } from '@angular/core';
import {
  ApuestaDosLoterias,
  PIEZAS_APUESTA,
} from 'src/components/dos-loterias/apuesta-dos-loterias';
import { BINA } from 'src/services/apuestas/dos-loterias';

@Component({
  selector: 'page-chance-bina',
  imports: PIEZAS_APUESTA,
  templateUrl: '../../../../../components/dos-loterias/apuesta-dos-loterias.html',
})
export class ChanceBinaPage extends ApuestaDosLoterias {
  override readonly juego = BINA;
}
