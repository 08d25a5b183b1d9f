import { Component, Input } from '@angular/core';
import {
  ValidacionFoto,
  ValidacionFotoComponent,
} from 'src/components/reconocimiento-facial/validacion-foto';
import { ROSTRO_BENEFICIARIO } from 'src/services/reconocimiento-facial/caminos';
import { CambioBeneficiario } from 'src/services/reconocimiento-facial/persistir';

/** Checks the photo before a giro's beneficiary is changed. */
@Component({
  selector: 'page-validar-fotografia',
  imports: [ValidacionFotoComponent],
  template: '<kx-validacion-foto [pagina]="this" />',
})
export class ValidarFotografiaPage extends ValidacionFoto {
  protected override readonly camino = ROSTRO_BENEFICIARIO;
  readonly conCancelar = true;

  @Input() override dataEnrolamientoUsuario!: CambioBeneficiario;

  override funGoBack(): void {
    void this.navCtrl.popAlPrincipioDelCamino();
  }

  protected override async alPasar(): Promise<void> {
    // If this check registers the customer's face, the back end gets the photo with the registration. The
    // next page then doesn't send it again.
    const consultaFotoEnrolamiento = !this.enrolado;
    this.ofrecer('Finalizar', ['Presiona finalizar para culminar el proceso.'], async () => {
      if (!this.enrolado) await this.enrolar();
      const { dataEnrolamientoUsuario, foto, respuestaAmazon } = this;
      await this.navCtrl.push(dataEnrolamientoUsuario.paginaIrFinal, {
        objDatos: {
          ...dataEnrolamientoUsuario,
          fotoReconocimiento: consultaFotoEnrolamiento ? null : foto,
          respuestaAmazon,
          consultaFotoEnrolamiento,
        },
      });
    });
  }
}
