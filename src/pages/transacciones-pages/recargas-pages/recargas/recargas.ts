/*
 * Collects a mobile number and an amount, checks both against the rules of the chosen operator,
 * and passes a finished sale to the summary page. The amount is stored as the text in the field
 * and reduced to digits on each read, so the checks, the sale and the amount given to `resumir`
 * share one source.
 */
import { Component, inject, Input, ViewChild } from '@angular/core';
import { CampoCelularComponent } from 'src/components/campo-celular/campo-celular';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { CODIGO_RECARGA } from 'src/services/compras/codigos-de-compra';
import { Salidas } from 'src/services/compras/salidas';
import { soloDigitos } from 'src/services/formatos';
import { PaginaDeCelular } from 'src/services/recargas/pagina-de-celular';
import {
  ConsultaOperador,
  DetalleOperador,
  VentaRecarga,
} from 'src/services/recargas/transacciones-recargas';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';
import { reparoDeLimites, reparoDePaso } from './reparos';

/** Asks for the mobile number to top up, and the amount. */
@Component({
  selector: 'page-recargas',
  imports: [FORMULARIO],
  templateUrl: './recargas.html',
})
export class RecargasPage extends PaginaDeCelular {
  static readonly necesita = ['infoOperador', 'detallesOperador'];
  private readonly salidas = inject(Salidas);
  protected override readonly codigo = CODIGO_RECARGA;

  @Input() infoOperador!: ConsultaOperador;
  @Input() detallesOperador!: DetalleOperador;

  @ViewChild(CampoCelularComponent) private celular!: CampoCelularComponent;

  varValorRecargaMoneda = '';

  /** Checks the form before the payment method is read, and shows the first error. */
  readonly funValidar = (): boolean => {
    const { detallesOperador: detalles, valor } = this;
    const reparo = reparoDePaso(valor, detalles);
    // The order is step, number, limits. A step error skips the number check, and a wrong number
    // ends here without an alert from this method, so at most one alert opens per attempt.
    if (!reparo && !this.celular.revisar()) return false;
    const aviso = reparo ?? reparoDeLimites(valor, detalles);
    if (aviso) void this.alertaProvider.informacion(aviso);
    return !aviso;
  };

  private get valor(): string {
    return soloDigitos(this.varValorRecargaMoneda);
  }

  funContinuar(tipoPago: string): void {
    const { valor, subproductoId, iconOperador } = this;
    // The amount and subproduct go along a second time, apart from the sale, under the names that
    // `resumir` takes.
    void this.resumir(
      'ResumenRecargasPage',
      { datosRecarga: this.crearVenta(), iconOperador, tipoPago },
      { valorTransaccion: valor, subProductoId: subproductoId },
    );
  }

  funGoBack(): void {
    // If the question can't be loaded, the button does nothing. The customer can still use the arrow in the
    // header.
    void this.unaVez(() => this.salidas.preguntar(this, 39).catch(() => undefined));
  }

  /**
   * The product and service codes come from the operator's details, but the collaborator's product
   * code comes from the earlier query. The place is spread first, so a field listed below it wins
   * if both have the same name.
   */
  private crearVenta(): VentaRecarga {
    const { codigoProducto, codigoServicio } = this.detallesOperador;
    return {
      ...lugarDeVenta(),
      codigoProducto,
      codigoServicio,
      codigoProductoColaborador: this.infoOperador.codigoProductoColaborador,
      numeroCelular: this.varNumeroCelular,
      numeroSerieVirtual: this.numeroSerieVirtual,
      subproductoId: this.subproductoId,
      valor: this.valor,
      nombreProductoColaborador: this.iconOperador,
    };
  }
}
