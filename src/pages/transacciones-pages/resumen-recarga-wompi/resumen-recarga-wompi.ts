import { Component, inject } from '@angular/core';
import {
  esperaA,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';
import { constantesProviders } from 'src/nucleo/constantes';
import { TransaccionPasarela } from 'src/services/pasarelas/transacciones-pasarelas';
import { TransaccionWompi, WompiService } from 'src/services/pasarelas/wompi';

type Pago = TransaccionPasarela & { consulta?: string };

/** The outcome of a top-up that was paid by card. */
@Component({
  selector: 'page-resumen-recarga-wompi',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [resultado]="resultado" />',
})
export class ResumenRecargaWompiPage {
  private readonly wompiService = inject(WompiService);

  readonly resultado: ResultadoPasarela<Pago> = {
    consultar: async ({ id: transaccionId }) =>
      comoLasDemas(
        await this.wompiService.funConsultaTransaccionWompi({
          transaccionId,
          subproductoId: Number(constantesProviders.SUBPRODUCTO_COMPRA_PIN_WOMPI),
        }),
      ),
    filas: [
      'razonSocial',
      'nit',
      'fechaHoraTr',
      'estado',
      'valor',
      'cus',
      'referencia',
      'descripcion',
      'ipAddress',
      'cliente',
      'email',
    ],
    transaccion: 'Transacción:',
    exito: constantesProviders.TE_ESTADO_PASA_APROBADA,
    nota: ({ consulta }) => consulta ?? '',
    pendiente: esperaA('Wompi'),
    logo: 261,
    trasFallo: 'inicio',
  };
}

/** This gateway has names of its own for what every receipt shows. */
function comoLasDemas(pago: TransaccionWompi) {
  const { fechaTiempo, direccionIP, autorizacion, ...resto } = pago;
  return {
    ...resto,
    fechaHoraTr: fechaTiempo,
    ipAddress: direccionIP,
    cus: autorizacion,
    moneda: 'COP',
  };
}
