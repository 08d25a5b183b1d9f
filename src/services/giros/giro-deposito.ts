import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from '../http-service';

/** Received giros. */
@Injectable({ providedIn: 'root' })
export class GiroDepositoProvider {
  private readonly http = inject(HttpServiceProvider);

  /** Whether the network's registry knows the customer. */
  funExisteCuentaTarn(lugar: { departamento: string; ciudad: string }) {
    return this.http.post<{ estaRegistrado: boolean; mensaje: string }>(
      'api/giros/deposito/existe-cuenta-tarn',
      lugar,
    );
  }

  /** `estadoPagoAutomatico` "N": received giros wait until the customer collects them. */
  funConsultarEstado(solicitud: { numero: string | undefined }) {
    return this.http.post<{ estadoPagoAutomatico: string }>(
      'api/billetera/estado-pago-automatico',
      solicitud,
    );
  }
}
