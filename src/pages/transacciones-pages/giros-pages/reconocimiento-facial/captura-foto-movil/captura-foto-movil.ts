/*
 * Reuses the capture logic, template and styles of the shared component and sets only the route,
 * so an edit to those shared files changes this page too.
 */
import { Component } from '@angular/core';
import { CapturaFoto, PIEZAS_CAPTURA } from 'src/components/reconocimiento-facial/captura-foto';
import { ROSTRO_BENEFICIARIO } from 'src/services/reconocimiento-facial/caminos';

@Component({
  selector: 'page-captura-foto-movil',
  imports: PIEZAS_CAPTURA,
  templateUrl: '../../../../../components/reconocimiento-facial/captura-foto.html',
  styleUrl: '../../../../../components/reconocimiento-facial/captura-foto.scss',
})
export class CapturaFotoRazudPage extends CapturaFoto {
  protected override readonly camino = ROSTRO_BENEFICIARIO;
}
