import { Component } from '@angular/core';
import {
  esperaA,
  PaginaDeResultado,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';

/**
 * The result of a top-up through GLIC. The gateway returns it in the URL, with a signature. The app passes it
 * on to the back end, which has no other source for it.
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
