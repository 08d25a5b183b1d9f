import { Component, inject, Input } from '@angular/core';
import {
  ResultadoPasarela,
  ResultadoPasarelaComponent,
} from 'src/components/resultado-pasarela/resultado-pasarela';
import { firmado } from 'src/plataforma/firmas';
import { TransaccionGlic } from 'src/services/compra-pin/transacciones-pasarelas';
import { TransaccionesProvider } from 'src/services/transacciones';
import { leerRespuesta } from './respuesta-firmada';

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
  private readonly transaccionProvider = inject(TransaccionesProvider);

  /** Where the phone's window stood when it closed. */
  @Input() url?: string;
  /** Where a browser started the app. */
  @Input() callback?: string;

  readonly resultado: ResultadoPasarela<TransaccionGlic> = {
    consultar: async (idTransaccion) => {
      await this.notificar();
      return this.transaccionProvider.funConsultarTransaccionGlic({ idTransaccion });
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

  private async notificar(): Promise<void> {
    const { parametros, texto, firma } = leerRespuesta(this.url ?? this.callback);
    const llave = sessionStorage.getItem('publicKey') ?? '';
    if (!(await firmado(texto, firma, llave))) return;
    await this.transaccionProvider.funNotificacionGlic({ listaParametrosNotificacion: parametros });
  }
}
