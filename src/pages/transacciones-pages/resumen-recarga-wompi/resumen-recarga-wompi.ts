/*
 * Supplies the settings with which the shared gateway result component shows this payment. The
 * class adds no logic of its own: `pago` comes from `PaginaDeResultado`, and the template passes
 * it on together with `resultado`.
 */
import { Component } from '@angular/core';
import {
  esperaA,
  PaginaDeResultado,
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';
import { constantesProviders } from 'src/nucleo/constantes';

/** The result of a top-up by card, through the gateway Wompi. */
@Component({
  selector: 'page-resumen-recarga-wompi',
  imports: [ResultadoPasarelaComponent],
  template: '<kx-resultado-pasarela [pago]="pago" [resultado]="resultado" />',
})
export class ResumenRecargaWompiPage extends PaginaDeResultado {
  override readonly resultado: ResultadoPasarela = {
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
    // The note is the `consulta` value as it comes, without any wording added here.
    nota: ({ consulta }) => consulta,
    pendiente: esperaA('Wompi'),
    logo: 261,
    sinAtras: true,
    trasFallo: 'inicio',
  };
}
