import { Component, inject } from '@angular/core';
import {
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';
import { PagoGlic } from 'src/services/pasarelas/pago-glic';
import {
  TransaccionesPasarelas,
  TransaccionGlic,
} from 'src/services/pasarelas/transacciones-pasarelas';

/**
 * The outcome of a top-up that was paid through GLIC. The gateway writes it into the address
 * that it leads back to; the back end learns of it from the app, if the gateway has signed it.
 */
@Component({
  selector: 'page-resumen-compra-pin-glic',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [resultado]="resultado" />',
})
export class ResumenCompraPinGlicPage {
  private readonly pagoGlic = inject(PagoGlic);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  readonly resultado: ResultadoPasarela<TransaccionGlic> = {
    consultar: async (pago) => {
      await this.pagoGlic.notificar(pago);
      return this.transaccionesPasarelas.funConsultarTransaccionGlic({ idTransaccion: pago.id });
    },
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
    pendiente: ({ mensajePendiente }) => mensajePendiente,
    logo: 71,
    trasFallo: 'quedarse',
    unaVez: true,
  };
}
