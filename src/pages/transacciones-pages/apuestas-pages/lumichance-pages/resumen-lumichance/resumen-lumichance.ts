import { Component } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { ResumenIncentivo } from 'src/components/resumen-incentivo/resumen-incentivo';
import { ResumenComponent } from 'src/components/resumen/resumen';

@Component({
  selector: 'page-resumen-lumichance',
  imports: [FilasComponent, ResumenComponent],
  templateUrl: '../../../../../components/resumen-incentivo/resumen-incentivo.html',
})
export class ResumenLumichancePage extends ResumenIncentivo {
  static readonly necesita = ['chanceDto', 'pierna'];
  protected override readonly trasRechazo = 'volver';
}
