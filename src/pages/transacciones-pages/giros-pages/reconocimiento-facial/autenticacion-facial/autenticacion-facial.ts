/*
 * Shows the shared face check instructions with the route for a beneficiary change, and goes back
 * one page on cancel. The data of the change comes in as objDatos and is handed to the
 * instructions unchanged.
 */
import { Component, Input } from '@angular/core';
import { InstruccionesFacialesComponent } from 'src/components/reconocimiento-facial/instrucciones-faciales';
import { PaginaBase } from 'src/services/pagina-base';
import { ROSTRO_BENEFICIARIO } from 'src/services/reconocimiento-facial/caminos';
import { CambioBeneficiario } from 'src/services/reconocimiento-facial/persistir';

/** The instructions for the face check before a giro's beneficiary is changed. */
@Component({
  selector: 'page-autenticacion-facial',
  imports: [InstruccionesFacialesComponent],
  template: `
    <kx-instrucciones-faciales
      [camino]="camino"
      [dataEnrolamientoUsuario]="objDatos"
      (cancelar)="navCtrl.pop()"
    />
  `,
})
export class AutenticacionFacialPage extends PaginaBase {
  /**
   * Must match the name of the input below.
   */
  static readonly necesita = ['objDatos'];
  readonly camino = ROSTRO_BENEFICIARIO;

  @Input() objDatos!: CambioBeneficiario;
}
