import { Component, Input } from '@angular/core';
import {
  InstruccionesFaciales,
  PIEZAS_INSTRUCCIONES,
} from 'src/components/reconocimiento-facial/instrucciones-faciales';
import { ROSTRO_BENEFICIARIO } from 'src/services/reconocimiento-facial/caminos';
import { CambioBeneficiario } from 'src/services/reconocimiento-facial/persistir';

/** Before a giro gets another beneficiary. */
@Component({
  selector: 'page-autenticacion-facial',
  imports: PIEZAS_INSTRUCCIONES,
  templateUrl: '../../../../../components/reconocimiento-facial/instrucciones-faciales.html',
})
export class AutenticacionFacialPage extends InstruccionesFaciales {
  static readonly necesita = ['objDatos'];
  protected override readonly camino = ROSTRO_BENEFICIARIO;

  @Input() objDatos!: CambioBeneficiario;

  protected override get dataEnrolamientoUsuario(): CambioBeneficiario {
    return this.objDatos;
  }

  override funGoBack(): void {
    void this.navCtrl.pop();
  }
}
