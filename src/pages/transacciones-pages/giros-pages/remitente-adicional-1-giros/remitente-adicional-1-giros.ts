/*
 * Checks the two passport dates, writes them into the sender and opens the second page for a new
 * sender. That page reads the entry date back from the sender to compare it with the date of
 * issue.
 */
import { Component } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { diaActual, enDiaMesAnio, finDentroDe } from 'src/services/fechas';
import { PasoRemitente } from 'src/services/giros/paso-remitente';
import { reparoPasaporte } from './pasaporte';

/** Asks for the passport's expiry date and the date of entry into the country. */
@Component({
  selector: 'page-remitente-adicional-1-giros',
  imports: [AyudaComponent, FORMULARIO],
  templateUrl: './remitente-adicional-1-giros.html',
})
export class RemitenteAdicional_1GirosPage extends PasoRemitente {
  varFechaVencimiento = '';
  varFechaEntrada = '';

  readonly finDentroDe = finDentroDe;

  funContinuar(): void {
    const { varFechaEntrada: entrada, varFechaVencimiento: vencimiento, remitente } = this;
    // The check must run before enDiaMesAnio converts the dates, because it compares them as
    // "yyyy-MM-dd" strings.
    const mensaje = reparoPasaporte({ entrada, vencimiento }, diaActual());
    if (mensaje) return void this.alertaProvider.alerta({ mensaje });
    remitente.fechaEntradaPais = enDiaMesAnio(entrada);
    remitente.tipoDocumento.fechaVencimiento = enDiaMesAnio(vencimiento);
    const { objTransaccion, objDatosConfiguracion } = this.traspaso;
    // The transaction is spread so that its fields arrive as separate parameters, next to the
    // configuration.
    void this.navCtrl.push('RemitenteAdicional_2GirosPage', {
      ...objTransaccion,
      objDatosConfiguracion,
    });
  }
}
