/*
 * Leaves the whole summary to `ResumenIncentivo` and the shared component, which gets this page as
 * `pagina`; only the two settings below are its own.
 */
import { Component } from '@angular/core';
import {
  ResumenIncentivo,
  ResumenIncentivoComponent,
} from 'src/components/resumen-incentivo/resumen-incentivo';

@Component({
  selector: 'page-resumen-lumichance',
  imports: [ResumenIncentivoComponent],
  template: '<kx-resumen-incentivo [pagina]="this" />',
})
export class ResumenLumichancePage extends ResumenIncentivo {
  static readonly necesita = ['chanceDto', 'pierna'];
  protected override readonly trasRechazo = 'volver';
}
