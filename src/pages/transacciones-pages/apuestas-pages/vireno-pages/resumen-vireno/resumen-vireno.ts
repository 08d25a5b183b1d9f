import { Component } from '@angular/core';
import { FilasComponent } from '../../../../../components/filas/filas';
import { ResumenComponent } from '../../../../../components/resumen/resumen';
import { ResumenIncentivo } from '../../../../../components/resumen-incentivo/resumen-incentivo';

@Component({
  selector: 'page-resumen-vireno',
  imports: [FilasComponent, ResumenComponent],
  templateUrl: '../../../../../components/resumen-incentivo/resumen-incentivo.html',
})
export class ResumenVirenoPage extends ResumenIncentivo {
  static readonly necesita = ['chanceDto', 'pierna'];
  protected override readonly trasRechazo = 'inicio';
}
