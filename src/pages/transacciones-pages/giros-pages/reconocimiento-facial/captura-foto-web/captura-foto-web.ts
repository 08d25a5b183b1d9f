/*
 * Hands itself to the shared capture component as pagina, so the inherited logic runs on this
 * instance with the beneficiary route.
 */
import { Component } from '@angular/core';
import {
  CapturaFoto,
  CapturaFotoComponent,
} from 'src/components/reconocimiento-facial/captura-foto';
import { ROSTRO_BENEFICIARIO } from 'src/services/reconocimiento-facial/caminos';

@Component({
  selector: 'page-captura-foto-web',
  imports: [CapturaFotoComponent],
  template: '<kx-captura-foto [pagina]="this" />',
})
export class CapturaFotoWebPage extends CapturaFoto {
  protected override readonly camino = ROSTRO_BENEFICIARIO;
}
