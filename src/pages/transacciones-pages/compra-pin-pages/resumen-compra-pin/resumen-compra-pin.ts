import { Component, inject } from '@angular/core';
import { COBRO } from 'src/components/resultado-pasarela/filas-pago';
import {
  esperaA,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';
import {
  TransaccionesPasarelas,
  TransaccionPayu,
} from 'src/services/pasarelas/transacciones-pasarelas';

/** The outcome of a top-up that was paid through PayU. */
@Component({
  selector: 'page-resumen-compra-pin',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [resultado]="resultado" />',
})
export class ResumenCompraPinPage {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  readonly resultado: ResultadoPasarela<TransaccionPayu> = {
    consultar: async ({ id: idTransaccion }) => {
      const transaccion = await this.transaccionesPasarelas.funConsultaInfoPagoPasarela({
        idTransaccion,
      });
      // This gateway isn't strict about letters.
      return { ...transaccion, estado: transaccion.estado.toUpperCase() };
    },
    filas: ['razonSocial', 'fechaHoraTr', ...COBRO],
    pendiente: esperaA('PAYU'),
    salidas: ['Finalizar', 'Salir'],
    conMenu: true,
    trasFallo: 'inicio',
  };
}
