import { Component } from '@angular/core';
import {
  esperaA,
  PaginaDeResultado,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';

/**
 * The result of a top-up through GLIC. The gateway writes the signed result into the return address, and the
 * app forwards it to the back end. The back end doesn't get the result in any other way.
 */
@Component({
  selector: 'page-resumen-compra-pin-glic',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [pago]="pago" [resultado]="resultado" />',
})
export class ResumenCompraPinGlicPage extends PaginaDeResultado {
  override readonly resultado: ResultadoPasarela = {
    filas: [
      'razonSocial',
      'nit',
      'fechaHoraTr',
      'estado',
      'valor',
      'iva',
      'referencia',
      'cliente',
      'email',
    ],
    nota: ({ consulta }) => consulta,
    pendiente: ({ mensajePendiente }) => mensajePendiente || esperaA('GLIC')(),
    logo: 71,
    trasFallo: 'quedarse',
  };
}
