import { Component } from '@angular/core';
import {
  esperaA,
  PaginaDeResultado,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';

/**
 * The outcome of a top-up that was paid through GLIC. The gateway writes it into the address
 * that it leads back to; the back end learns of it from the app, if the gateway has signed it.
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
