/*
 * Shows the receipt of a sent giro from the data that the calling page passes in, without asking
 * the back end. The balance and an optional offer go straight to the receipt component, and the
 * rows are derived from `datos`. The link to the electronic slip appears only if `crcActivo` is
 * set.
 */
import { Component, Input } from '@angular/core';
import ajustes from 'ajustes';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { PaginaReciboComponent } from 'src/components/pagina-recibo/pagina-recibo';
import { VentaCruzada } from 'src/services/apuestas/juegos-registros';
import { monedaConComas } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

interface DatosGiroEnviado {
  /**
   * Optional: if it is missing, the paragraph with the link is left out.
   */
  crcActivo?: boolean;
  nombreBeneficiario: string;
  tipoDocumento: string;
  identificacion: string;
  ciudadDestino: string;
  deptoDestino: string;
  /**
   * Must be the plain number, because the row formats it with `monedaConComas`.
   */
  valorEnviado: number;
  saldoActual: string | number;
}

/** The receipt of a giro that was entered on separate pages. */
@Component({
  selector: 'page-confirmacion-giro',
  imports: [EnlacePoliticaComponent, PaginaReciboComponent],
  template: `
    <kx-pagina-recibo
      titulo="Confirmación Giro"
      exito="Giro exitoso"
      [lineas]="lineas"
      [saldo]="datos.saldoActual"
      [ventaCruzada]="ventaCruzada"
    >
      @if (datos.crcActivo) {
        <p class="centro">
          consulta tu tirilla en:<br />
          <kx-enlace-politica [url]="tirilla"
            ><b>{{ sitio }}</b></kx-enlace-politica
          >
        </p>
      }
    </kx-pagina-recibo>
  `,
})
export class ConfirmacionGiroPage {
  static readonly necesita = ['datos'];

  @Input() datos!: DatosGiroEnviado;
  /** An offer to show after the receipt. */
  @Input() ventaCruzada?: VentaCruzada | null;

  readonly tirilla = ajustes.TIRILLA_ELECTRONICA_URL;
  /**
   * Just the host is shown as the link text. `new URL` needs the base for a relative setting and
   * ignores it for an absolute one.
   */
  readonly sitio = new URL(this.tirilla, location.href).host;

  /**
   * Built again on each read, so the rows follow `datos` and need no `ngOnInit`. A type "CC" with
   * the number "123" gives the single value "CC: 123".
   */
  get lineas(): Fila[] {
    const { datos } = this;
    return [
      { etiqueta: 'Beneficiario:', valor: datos.nombreBeneficiario },
      { etiqueta: 'Tipo Documento:', valor: `${datos.tipoDocumento}: ${datos.identificacion}` },
      { etiqueta: 'Destino:', valor: `${datos.deptoDestino}, ${datos.ciudadDestino}` },
      { etiqueta: 'Valor enviado a beneficiario:', valor: monedaConComas(datos.valorEnviado) },
    ];
  }
}
