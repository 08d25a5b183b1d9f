import { Component, Input } from '@angular/core';
import { InstruccionesFacialesComponent } from 'src/components/reconocimiento-facial/instrucciones-faciales';
import { DatosConfiguracion, ObjTransaccion } from 'src/services/giros/camino-remitente';
import { PaginaBase } from 'src/services/pagina-base';
import { ROSTRO_TRANSACCIONES } from 'src/services/reconocimiento-facial/caminos';

/**
 * The instructions for the face check that the customer needs before sending money or registering as a
 * sender.
 */
@Component({
  selector: 'page-uso-biometria',
  imports: [InstruccionesFacialesComponent],
  template: `
    <kx-instrucciones-faciales
      [camino]="camino"
      [dataEnrolamientoUsuario]="objDatosConfiguracion"
      [encargo]="{
        objTransaccion,
        objDatosConfiguracion,
        validaTrans,
        pantallaPadre,
        pagoDirectoGiros: { medioPagoSeleccionado, correo, activacionModalCodigo },
      }"
      (cancelar)="navCtrl.setRoot('InicioPage')"
    />
  `,
})
export class UsoBiometriaPage extends PaginaBase {
  static readonly necesita = ['objDatosConfiguracion'];
  readonly camino = ROSTRO_TRANSACCIONES;

  @Input() objTransaccion?: ObjTransaccion;
  @Input() objDatosConfiguracion!: DatosConfiguracion;
  @Input() validaTrans?: boolean;
  @Input() pantallaPadre?: string;
  // Only set for a giro that is paid at a gateway.
  @Input() medioPagoSeleccionado?: string;
  @Input() correo?: string;
  @Input() activacionModalCodigo?: string;
}
