/*
 * Declares what the shared result component shows for one gateway: the rows, the texts and the
 * logo. The payment itself comes from the inherited `pago`.
 */
import { Component } from '@angular/core';
import { COBRO } from 'src/components/resultado-pasarela/filas-pago';
import {
  esperaA,
  PaginaDeResultado,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';

/** The result of a top-up through PlacetoPay. */
@Component({
  selector: 'page-resumen-compra-pin-p2p',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [pago]="pago" [resultado]="resultado" />',
})
export class ResumenCompraPinP2pPage extends PaginaDeResultado {
  /**
   * `COBRO` is spread in place, so its rows stand between the date and `ipAddress`.
   */
  override readonly resultado: ResultadoPasarela = {
    filas: ['razonSocial', 'nit', 'fechaHoraTr', ...COBRO, 'ipAddress', 'cliente', 'email'],
    transaccion: 'Transacción:',
    pendiente: esperaA('Place to Pay'),
    logo: 72,
    trasFallo: 'volver',
  };
}
