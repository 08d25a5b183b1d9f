/*
 * Declares the rows, texts and exits that the shared result component uses for the inherited
 * `pago`; the class makes no request itself.
 */
import { Component } from '@angular/core';
import { COBRO } from 'src/components/resultado-pasarela/filas-pago';
import {
  esperaA,
  PaginaDeResultado,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';

/** The result of a top-up through PayU. */
@Component({
  selector: 'page-resumen-compra-pin',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [pago]="pago" [resultado]="resultado" />',
})
export class ResumenCompraPinPage extends PaginaDeResultado {
  /**
   * The rows of `COBRO` come last. This result sets its own exit labels and has no `logo`.
   */
  override readonly resultado: ResultadoPasarela = {
    filas: ['razonSocial', 'fechaHoraTr', ...COBRO],
    pendiente: esperaA('PAYU'),
    salidas: ['Finalizar', 'Salir'],
    conMenu: true,
    trasFallo: 'inicio',
  };
}
