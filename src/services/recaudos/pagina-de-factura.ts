import { Directive, inject, Input } from '@angular/core';
import { PaginaBase } from 'src/services/pagina-base';
import { Saldo } from 'src/services/saldo';
import { RecaudoFacturaDto } from './recaudo-factura';

/** A later step of a payment by place and barcode. */
@Directive()
export abstract class PaginaDeFactura extends PaginaBase {
  static readonly necesita = ['recaudoDto'];
  readonly saldo = inject(Saldo);
  @Input() recaudoDto!: RecaudoFacturaDto;

  protected get pantalla() {
    return this.recaudoDto.cargaPantallaRecaudoResponse!;
  }

  /** Back to where the payment was opened. */
  funGoBack(): void {
    void this.navCtrl.popAlPrincipioDelCamino();
  }
}
