import { Component, Input } from '@angular/core';
import {
  PIEZAS_VALIDACION,
  ValidacionFoto,
} from '../../../../../components/reconocimiento-facial/validacion-foto';
import {
  autorizarCambio,
  CambioBeneficiario,
} from '../../../../../services/reconocimiento-facial/cambio-beneficiario';
import { ROSTRO_BENEFICIARIO } from '../../../../../services/reconocimiento-facial/caminos';

/** Judges a photo before a giro gets another beneficiary. */
@Component({
  selector: 'page-validar-fotografia',
  imports: PIEZAS_VALIDACION,
  templateUrl: '../../../../../components/reconocimiento-facial/validacion-foto.html',
  styleUrl: '../../../../../components/reconocimiento-facial/validacion-foto.scss',
})
export class ValidarFotografiaPage extends ValidacionFoto {
  protected override readonly camino = ROSTRO_BENEFICIARIO;
  readonly conCancelar = true;

  @Input() override dataEnrolamientoUsuario!: CambioBeneficiario;

  override funGoBack(): void {
    void this.navCtrl.popAlPrincipioDelCamino();
  }

  protected override async alPasar(): Promise<void> {
    const conocido = this.enrolado;
    this.ofrecer('Finalizar', ['Presiona finalizar para culminar el proceso.'], async () => {
      if (!this.enrolado) await this.enrolar();
      const { dataEnrolamientoUsuario: cambio, foto, respuestaAmazon } = this;
      await this.navCtrl.push(cambio.paginaIrFinal, {
        objDatos: autorizarCambio(cambio, conocido ? foto : null, respuestaAmazon),
      });
    });
  }
}
