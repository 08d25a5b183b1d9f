import { Component, inject } from '@angular/core';
import {
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from '../../../../components/resultado-pasarela/resultado-pasarela';
import { TransaccionP2p } from '../../../../services/compra-pin/transacciones-pasarelas';
import { TransaccionesProvider } from '../../../../services/transacciones';

/** The outcome of a top-up that was paid through PlacetoPay. */
@Component({
  selector: 'page-resumen-compra-pin-p2p',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [resultado]="resultado" />',
})
export class ResumenCompraPinP2pPage {
  private readonly transaccionProvider = inject(TransaccionesProvider);

  readonly resultado: ResultadoPasarela<TransaccionP2p> = {
    consultar: (idTransaccion) =>
      this.transaccionProvider.funConsultaInfoPagoPasarelaP2P({ idTransaccion }),
    filas: [
      'razonSocial',
      'nit',
      'fechaHoraTr',
      'estado',
      'motivo',
      'valor',
      'iva',
      'franquicia',
      'banco',
      'autorizacion',
      'recibo',
      'referencia',
      'descripcion',
      'ipAddress',
      'cliente',
      'email',
    ],
    transaccion: 'Transacción:',
    pendiente: () =>
      'La transacción está siendo procesada y será notificado cuando el pago sea aprobado por parte de Place to Pay.',
    logo: 72,
    trasFallo: 'volver',
  };
}
