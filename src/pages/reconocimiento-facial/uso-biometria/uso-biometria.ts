import { Component, Input } from '@angular/core';
import {
  InstruccionesFaciales,
  PIEZAS_INSTRUCCIONES,
} from 'src/components/reconocimiento-facial/instrucciones-faciales';
import { DatosConfiguracion, ObjTransaccion } from 'src/services/giros/camino-remitente';
import { Encargo, ROSTRO_TRANSACCIONES } from 'src/services/reconocimiento-facial/caminos';

/** Before money is sent, or a sender becomes known. */
@Component({
  selector: 'page-uso-biometria',
  imports: PIEZAS_INSTRUCCIONES,
  templateUrl: '../../../components/reconocimiento-facial/instrucciones-faciales.html',
})
export class UsoBiometriaPage extends InstruccionesFaciales {
  static readonly necesita = ['objDatosConfiguracion'];
  protected override readonly camino = ROSTRO_TRANSACCIONES;

  @Input() objTransaccion?: ObjTransaccion;
  @Input() objDatosConfiguracion!: DatosConfiguracion;
  @Input() validaTrans?: boolean;
  @Input() pantallaPadre?: string;
  // Of a giro that is paid at a gateway.
  @Input() medioPagoSeleccionado?: string;
  @Input() correo?: string;
  @Input() activacionModalCodigo?: string;

  protected override get dataEnrolamientoUsuario(): DatosConfiguracion {
    return this.objDatosConfiguracion;
  }

  protected override get encargo(): Encargo {
    const { objTransaccion, validaTrans, pantallaPadre } = this;
    const { medioPagoSeleccionado, correo, activacionModalCodigo } = this;
    const pagoDirectoGiros = { medioPagoSeleccionado, correo, activacionModalCodigo };
    return { objTransaccion, validaTrans, pantallaPadre, pagoDirectoGiros };
  }

  override funGoBack(): void {
    void this.navCtrl.setRoot('InicioPage');
  }
}
