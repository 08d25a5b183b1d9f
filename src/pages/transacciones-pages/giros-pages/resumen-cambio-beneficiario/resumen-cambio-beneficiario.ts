/*
 * Checks that the new beneficiary of a giro differs from the current one, then lets the customer
 * confirm the change. On initialization the page compares the two document numbers; if they match,
 * it shows an error and goes back. Otherwise it builds the summary rows and keeps the result of
 * `cambioHecho` in `datosFinal`. Accepting hands `Ventas` the callbacks for the request, the
 * submission and the receipt, and the receipt passes `datosFinal` on to the confirmation page.
 */
import { DatePipe } from '@angular/common';
import { Component, inject, Input, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import {
  CambiarBeneficiarioProvider,
  CambioHecho,
  cambioHecho,
  PeticionCambio,
  solicitudCambio,
} from 'src/services/giros/cambio-beneficiario';
import { GiroEnvioDto } from 'src/services/giros/giro';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';
import { quedarseEn, Ventas } from 'src/services/ventas';

/** Shows the old and the new beneficiary of a sent giro, and submits the change. */
@Component({
  selector: 'page-resumen-cambio-beneficiario',
  imports: [DatePipe, ResumenComponent],
  template: `
    <kx-resumen
      titulo="Cambio Beneficiario"
      conMenu
      encabezado="Resumen"
      boton="Continuar"
      botonCancelar="Atrás"
      [lineas]="lineas"
      (aceptar)="funConfirmarCodigoVerificacion()"
      (cancelar)="funGoBack()"
    >
      <p class="centro nota">
        FECHA: {{ fecha | date: 'dd/MM/yyyy' }} - HORA: {{ fecha | date: 'hh:mm a' }}
      </p>
    </kx-resumen>
  `,
})
export class ResumenCambioBeneficiarioPage extends PaginaBase implements OnInit {
  static readonly necesita = ['objGiroDto', 'objPeticion'];
  private readonly cambiarBeneficiarioProvider = inject(CambiarBeneficiarioProvider);
  private readonly ventas = inject(Ventas);

  @Input() objGiroDto!: GiroEnvioDto;
  @Input() objPeticion!: PeticionCambio;

  readonly fecha = Date.now();
  lineas: Fila[] = [];
  /**
   * Stays unset when the beneficiary is refused in `ngOnInit`. Both the rows and the receipt read
   * it, so it must be filled before either is built.
   */
  private datosFinal!: CambioHecho;

  ngOnInit(): void {
    const { objPeticion: peticion } = this;
    const { terceroBeneficiario: nuevo } = this.objGiroDto;
    // Only the document number decides. The document type and the name play no part in the
    // comparison.
    if (peticion.numeroDocBeneficiarioActual === nuevo.identificacion) {
      void this.alertaProvider.error({
        titulo: 'Beneficiario no permitido',
        mensaje: 'El beneficiario que esta ingresando es el mismo que tiene el giro actualmente',
      });
      // The early return leaves `lineas` empty and `datosFinal` unset while the page goes back.
      this.funGoBack();
      return;
    }
    this.datosFinal = cambioHecho(peticion, nuevo);
    this.lineas = [
      { etiqueta: 'Pin', valor: peticion.pin },
      { etiqueta: 'Tipo Documento', valor: peticion.tipoDocBeneFiciarioActual },
      { etiqueta: 'Numero Documento', valor: peticion.numeroDocBeneficiarioActual },
      { etiqueta: 'Beneficiario Actual', valor: peticion.nombreBeneficiarioActual },
      { etiqueta: 'Tipo Documento', valor: this.datosFinal.tipoDocumento },
      { etiqueta: 'Numero Documento', valor: nuevo.identificacion },
      { etiqueta: 'Beneficiario Nuevo', valor: this.datosFinal.beneficiario },
    ];
  }

  funConfirmarCodigoVerificacion(): void {
    const { datosFinal } = this;
    void this.ventas.vender(this, {
      nombre: 'cambio',
      // The request is built from the two inputs, not from `datosFinal`, which only feeds the rows
      // and the confirmation page.
      solicitud: () => solicitudCambio(this.objPeticion, this.objGiroDto.terceroBeneficiario),
      vender: async (cambio) => {
        await this.cambiarBeneficiarioProvider.funCambiarBeneficiario(cambio);
        // The provider's answer isn't passed on, because the receipt needs nothing from it:
        // `datosFinal` was complete before the sale began.
        return {};
      },
      recibo: () => quedarseEn(this, 'ConfirmacionCambioBeneficiarioPage', { datosFinal }),
      trasRechazo: { aviso: 'alerta' },
    });
  }

  funGoBack(): void {
    void this.navCtrl.popAlPrincipioDelCamino();
  }
}
