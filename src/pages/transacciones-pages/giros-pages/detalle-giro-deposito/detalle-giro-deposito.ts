/*
 * Loads the detail of one received giro and offers to collect it. The same load runs on entry and
 * after a successful collection, so the rows then show the new state. The input combines the giro
 * with the customer's data and the dates of the search it came from, which is all that both
 * requests need.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { monedaConDecimal } from 'src/services/formatos';
import { CobroGiro } from 'src/services/giros/cobro-giro';
import { filasDetalle, solicitudDetalle } from 'src/services/giros/detalle-giro';
import { GiroDepositoProvider, GiroPorCobrar } from 'src/services/giros/giro-deposito';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';

/** Shows a received giro. The customer can also collect it from this page. */
@Component({
  selector: 'page-detalle-giro-deposito',
  imports: [ResumenComponent],
  template: `
    <kx-resumen
      titulo="Detalle Giros"
      conMenu
      encabezado="Detalle"
      boton="Reclamar"
      botonCancelar="Atrás"
      [lineas]="lineas"
      (aceptar)="funRealizarCobro()"
      (cancelar)="navCtrl.pop()"
    />
  `,
})
export class DetalleGiroDepositoPage extends PaginaBase implements OnInit {
  static readonly necesita = ['objDetalleGiro'];
  private readonly cobroGiro = inject(CobroGiro);
  private readonly giroDepositoProvider = inject(GiroDepositoProvider);

  @Input() objDetalleGiro!: GiroPorCobrar;
  /**
   * Empty until the first answer arrives.
   */
  lineas: Fila[] = [];

  ngOnInit(): void {
    this.funConsultarDetalle();
  }

  funRealizarCobro(): void {
    const giro = this.objDetalleGiro;
    void this.paso(async () => {
      // The giro is passed twice because `GiroPorCobrar` also holds `fechaIni` and `fechaFin`,
      // which `cobrar` takes as its second value. If nothing was collected, the rows stay as they
      // are.
      if (await this.cobroGiro.cobrar(this, giro, giro)) this.funConsultarDetalle();
    });
  }

  private funConsultarDetalle(): void {
    // The amount comes from the list's row, not from the answer. It goes into the request and is
    // also the one shown.
    const { valor } = this.objDetalleGiro;
    const consultar = async () => {
      const detalle = await this.giroDepositoProvider.funConsultaDetalleGiro(
        solicitudDetalle(this.objDetalleGiro, valor),
      );
      // These are the sender's type and number. The page for sent giros passes the beneficiary's
      // to the same `filasDetalle`.
      const { tipoDocumento, documentoRemitente } = detalle;
      const importe = monedaConDecimal(valor);
      this.lineas = filasDetalle(detalle, importe, tipoDocumento, documentoRemitente);
    };
    // The page closes at once, not in `alCerrar`. After a lost connection `alCerrar` never runs, and an empty
    // page would stay open.
    void this.intentar(consultar, { aviso: 'error', enSeguida: () => void this.navCtrl.pop() });
  }
}
