import { Component } from '@angular/core';
import {
  CapturaFoto,
  CapturaFotoComponent,
} from 'src/components/reconocimiento-facial/captura-foto';
import { ROSTRO_TRANSACCIONES } from 'src/services/reconocimiento-facial/caminos';

@Component({
  selector: 'page-capturar-foto-web',
  imports: [CapturaFotoComponent],
  template: '<kx-captura-foto [pagina]="this" />',
})
export class CapturarFotoWebPage extends CapturaFoto {
  protected override readonly camino = ROSTRO_TRANSACCIONES;
}
