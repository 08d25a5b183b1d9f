import { Component, inject } from '@angular/core';
import { COBRO } from 'src/components/resultado-pasarela/filas-pago';
import {
  esperaA,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';
import {
  TransaccionesPasarelas,
  TransaccionP2p,
} from 'src/services/pasarelas/transacciones-pasarelas';

/** The outcome of a top-up that was paid through PlacetoPay. */
@Component({
  selector: 'page-resumen-compra-pin-p2p',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [resultado]="resultado" />',
})
export class ResumenCompraPinP2pPage {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  readonly resultado: ResultadoPasarela<TransaccionP2p> = {
    consultar: ({ id: idTransaccion }) =>
      this.transaccionesPasarelas.funConsultaInfoPagoPasarelaP2P({ idTransaccion }),
    filas: ['razonSocial', 'nit', 'fechaHoraTr', ...COBRO, 'ipAddress', 'cliente', 'email'],
    transaccion: 'Transacción:',
    pendiente: esperaA('Place to Pay'),
    logo: 72,
    trasFallo: 'volver',
  };
}
