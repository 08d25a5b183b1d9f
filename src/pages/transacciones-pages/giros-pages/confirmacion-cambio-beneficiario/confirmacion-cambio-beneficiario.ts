/*
 * Shows the result of a finished beneficiary change as a receipt, with a link to the electronic
 * slip. It makes no request of its own: the rows come from the `datosFinal` input, and the link
 * comes from the app's settings.
 */
import { Component, Input, OnInit } from '@angular/core';
import ajustes from 'ajustes';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { monedaConDecimal } from 'src/services/formatos';
import { CambioHecho } from 'src/services/giros/cambio-beneficiario';
import { Fila } from 'src/services/recibo';

/** The receipt for the change of a giro's beneficiary. */
@Component({
  selector: 'page-confirmacion-cambio-beneficiario',
  imports: [EnlacePoliticaComponent, PaginaReciboComponent],
  template: `
    <kx-pagina-recibo titulo="Cambio Beneficiario" exito="Cambio beneficiario" [lineas]="lineas">
      <p class="centro">
        <kx-enlace-politica [url]="tirilla"
          >Para consultar su tirilla de Giro por favor ingresar a {{ sitio }}</kx-enlace-politica
        >
      </p>
    </kx-pagina-recibo>
  `,
})
export class ConfirmacionCambioBeneficiarioPage implements OnInit {
  static readonly necesita = ['datosFinal'];

  @Input() datosFinal!: CambioHecho;
  lineas: Fila[] = [];
  readonly tirilla = ajustes.TIRILLA_ELECTRONICA_URL;
  /**
   * The link text shows only the host, while the link itself keeps the full address. The page's
   * own address serves as the base, so a relative setting also works and gives the app's host.
   * `tirilla` must stay declared above, because fields are initialised in order.
   */
  readonly sitio = new URL(this.tirilla, location.href).host;

  /**
   * The rows are built here because Angular sets the inputs after the field initialisers have run.
   * They are built once, so a later change to `datosFinal` wouldn't show.
   */
  ngOnInit(): void {
    const { datosFinal } = this;
    this.lineas = [
      { etiqueta: 'Pin', valor: datosFinal.pin },
      { etiqueta: 'Tipo Documento', valor: datosFinal.tipoDocumento },
      { etiqueta: 'Numero Documento', valor: datosFinal.numeroIdentificacion },
      { etiqueta: 'Beneficiario', valor: datosFinal.beneficiario },
      { etiqueta: 'Destino', valor: datosFinal.destino },
      { etiqueta: 'Valor', valor: monedaConDecimal(datosFinal.valorGiro) },
    ];
  }
}
