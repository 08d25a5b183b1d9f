/*
 * Shows the purchase that `ServicioPinesPage` prepared and then pays for it. The one `resumen`
 * object feeds the rows, the balance check, the request and most of the receipt, so what the
 * customer sees is what is sent. Payment has two steps in a fixed order: `funProcesoPago` checks
 * the balance, and only a positive answer leads to `comprar`.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { ReposoComponent } from 'src/components/reposo/reposo';
import { Salidas, SI_O_NO } from 'src/services/compras/salidas';
import { formatearSaldo } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import {
  CompraPinEntretenimiento,
  PinesEpaymentProvider,
} from 'src/services/recaudos/pines-epayment';
import { SaldoSuficiente, SIN_MEDIO } from 'src/services/recaudos/saldo-suficiente';
import { Fila } from 'src/services/recibo';
import { Ventas } from 'src/services/ventas';

/** Shows a pin before the customer pays for it. */
@Component({
  selector: 'page-resumen-pines-entretenimiento',
  imports: [FORMULARIO, FilasComponent, ReposoComponent],
  templateUrl: './resumen-pines-entretenimiento.html',
})
export class ResumenPinesEntretenimientoPage extends PaginaBase implements OnInit {
  static readonly necesita = ['resumen'];
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly pinesProvider = inject(PinesEpaymentProvider);
  private readonly saldoSuficiente = inject(SaldoSuficiente);
  private readonly salidas = inject(Salidas);
  private readonly ventas = inject(Ventas);

  /** The name of the entertainment service. */
  @Input() nombre = '';
  @Input() icono = '';
  @Input() resumen!: CompraPinEntretenimiento;

  lineas: Fila[] = [];
  label = '';
  readonly sinMedio = SIN_MEDIO;
  /**
   * This text and `mensajeBack` stay empty until `cargarTextos` has finished.
   */
  private msjSaldo = '';
  private mensajeBack = '';

  ngOnInit(): void {
    const { referencia, ldatosAdicionales, valor } = this.resumen;
    // The total goes last, after one row for each additional detail. Two details give four rows.
    this.lineas = [
      { etiqueta: 'Número de celular', valor: referencia },
      ...ldatosAdicionales.map((dato) => ({ etiqueta: dato.placeholder, valor: dato.valor })),
      { etiqueta: 'Valor', valor: formatearSaldo(valor), esTotal: true },
    ];
    // Not awaited, so the rows appear without waiting for the texts.
    void this.intentar(() => this.cargarTextos());
  }

  async funProcesoPago(): Promise<void> {
    const { resumen, msjSaldo } = this;
    const alcanza = await this.unaVez(() =>
      this.saldoSuficiente.alcanza(this, resumen.valor, msjSaldo),
    );
    // Any falsy result of the check ends the process here, before a request to register the pin is
    // made.
    if (alcanza) await this.comprar();
  }

  funGoBack(): void {
    // Passes the text that `cargarTextos` stored, where `ServicioPinesPage` passes a number.
    void this.unaVez(() => this.salidas.preguntar(this, this.mensajeBack, SI_O_NO));
  }

  private async cargarTextos(): Promise<void> {
    // The keys chosen here name the results: number 207 comes back as `textos.saldo`.
    const textos = await this.mensajes.textos({ saldo: 207, nota: 209, salir: 211 });
    this.msjSaldo = textos.saldo.mensaje;
    this.label = textos.nota.mensaje;
    this.mensajeBack = textos.salir.mensaje;
  }

  private comprar(): Promise<void> {
    const { nombre: subproducto, resumen } = this;
    // The sale sends `resumen` unchanged. The receipt takes only the balance and the transaction
    // code from the response. Its email row reads the first additional detail, so it depends on
    // the order of that list, and `?.` leaves the value undefined if the list is empty.
    return this.ventas.vender(this, {
      solicitud: () => resumen,
      vender: (compra) => this.pinesProvider.funRegistraPines(compra),
      recibo: ({ saldoActual, transaccionId }) =>
        this.alertaProvider.funConfirTransaccionModal({
          titulo: '¡Transacción Exitosa!',
          subproducto,
          lineas: [
            { etiqueta: 'Número de celular', valor: resumen.referencia },
            { etiqueta: 'Email', valor: resumen.ldatosAdicionales[0]?.valor },
            { etiqueta: 'Código transacción', valor: transaccionId },
          ],
          valorTotal: resumen.valor,
          etiquetaTotal: 'Valor de la compra',
          saldoActual,
        }),
      trasRechazo: 'inicio',
    });
  }
}
