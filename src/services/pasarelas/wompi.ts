import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { ipPublica } from 'src/plataforma/ip-publica';
import { HttpServiceProvider, OpcionesPeticion } from 'src/services/http-service';
import { Presencia } from 'src/services/presencia';

export interface RegistroPagoWompiDto {
  pasarela: string;
  userAgent: string | undefined;
  ipPublica: string | undefined;
  valor: number;
  subproductoId: number;
  colaboradorId: number;
  ciudadId: number;
  departamentoId: number;
}

export interface PagoWompi {
  llavePublica: string;
  currency: string;
  amountInCents: string | number;
  reference: string;
  signaturaIntegrity: string;
  urlComercio: string;
  wompiUrl: string;
  transaccionId: Id;
}

export interface TransaccionWompi {
  estado: 'APROBADA' | 'PENDIENTE' | 'RECHAZADA';
  saldoActual: string | number;
  esAutomatica?: unknown;
  // Only the receipt of a top-up uses the next fields.
  autorizacion?: string;
  cliente?: string;
  consulta?: string;
  descripcion?: string;
  direccionIP?: string;
  email?: string;
  fechaTiempo?: string;
  nit?: string;
  razonSocial?: string;
  referencia?: string;
  valor?: string | number;
}

/** Connects a payment with the giro that was sent afterwards. The back end expects numbers. */
export interface PagoDirectoWompi {
  transaccionIdPasarela: number;
  transaccionIdOrigen: number;
  subProductoId: number;
  ciudadId: number;
  departamentoId: number;
  colaboradorId: number;
}

/** The requests for the gateway Wompi. */
@Injectable({ providedIn: 'root' })
export class WompiService {
  private readonly http = inject(HttpServiceProvider);
  private readonly presencia = inject(Presencia);

  /** Returns the customer's public IP address, which some gateways require. An external site provides it. */
  funDireccionPublica(): Promise<string> {
    return this.presencia.entregar(ipPublica());
  }

  funRegistrarPagoWompi(pago: RegistroPagoWompiDto) {
    return this.http.post<PagoWompi>('api/wompi/registrar-pago', pago, { iniciaPago: true });
  }

  funConsultaTransaccionWompi(
    solicitud: { transaccionId: number; subproductoId: number },
    opciones?: OpcionesPeticion,
  ) {
    return this.http.post<TransaccionWompi>('api/wompi/consultar-pago', solicitud, opciones);
  }

  funRegistrarPagoDirectoWompi(pago: PagoDirectoWompi) {
    return this.http.post('api/wompi/registro-pago-directo', pago);
  }

  funConsultaCorreoWompi() {
    return this.http.get<{ correo?: string }>('api/wompi/consulta-correo');
  }
}
