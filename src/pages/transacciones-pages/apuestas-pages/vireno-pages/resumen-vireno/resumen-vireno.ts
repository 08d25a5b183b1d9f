/*
 * Works like the Lumichance summary, with the shared component doing the display, but sets
 * `trasRechazo` to "inicio" instead of "volver".
 */
import { Component } from '@angular/core';
import {
  ResumenIncentivo,
  ResumenIncentivoComponent,
} from 'src/components/resumen-incentivo/resumen-incentivo';

@Component({
  selector: 'page-resumen-vireno',
  imports: [ResumenIncentivoComponent],
  template: '<kx-resumen-incentivo [pagina]="this" />',
})
export class ResumenVirenoPage extends ResumenIncentivo {
  static readonly necesita = ['chanceDto', 'pierna'];
  protected override readonly trasRechazo = 'inicio';
}
