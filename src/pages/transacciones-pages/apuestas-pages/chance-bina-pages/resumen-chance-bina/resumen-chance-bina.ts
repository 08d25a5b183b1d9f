import { Component } from '@angular/core';
import { ResumenDosLoterias } from 'src/components/dos-loterias/resumen-dos-loterias';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { BINA } from 'src/services/apuestas/dos-loterias';

@Component({
  selector: 'page-resumen-chance-bina',
  imports: [ResumenComponent],
  templateUrl: '../../../../../components/dos-loterias/resumen-dos-loterias.html',
})
export class ResumenChanceBinaPage extends ResumenDosLoterias {
  static readonly necesita = ['venta'];
  override readonly juego = BINA;
}
