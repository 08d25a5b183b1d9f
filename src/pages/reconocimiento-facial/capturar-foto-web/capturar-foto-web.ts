import { Component } from '@angular/core';
import { CapturaFoto, PIEZAS_CAPTURA } from 'src/components/reconocimiento-facial/captura-foto';
import { ROSTRO_TRANSACCIONES } from 'src/services/reconocimiento-facial/caminos';

@Component({
  selector: 'page-capturar-foto-web',
  imports: PIEZAS_CAPTURA,
  templateUrl: '../../../components/reconocimiento-facial/captura-foto.html',
  styleUrl: '../../../components/reconocimiento-facial/captura-foto.scss',
})
export class CapturarFotoWebPage extends CapturaFoto {
  protected override readonly camino = ROSTRO_TRANSACCIONES;
}
