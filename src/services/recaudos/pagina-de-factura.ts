import { Directive, inject, Input } from '@angular/core';
import { PaginaBase } from 'src/services/pagina-base';
import { Saldo } from 'src/services/saldo';
import { RecaudoFacturaDto } from './recaudo-factura';

/**
 * The base class of the form and the summary for paying a bill by its barcode. The page before them asks for
 * the place.
 */
@Directive()
export abstract class PaginaDeFactura extends PaginaBase {
  static readonly necesita = ['recaudoDto'];
  readonly saldo = inject(Saldo);
  @Input() recaudoDto!: RecaudoFacturaDto;

  protected get pantalla() {
    return this.recaudoDto.cargaPantallaRecaudoResponse!;
  }

  funGoBack(): void {
    void this.navCtrl.popAlPrincipioDelCamino();
  }
}
