import { inject, Injectable } from '@angular/core';
import { Id } from '../../app/contex';
import { HttpServiceProvider } from '../http-service';
import { TerceroRegistrado } from './transacciones-giros';

export interface ConsultaBeneficiario {
  codigoTipoDocumento: string | undefined;
  identificacion: string;
  colaboradorId: number;
  usuarioAgencia: string | undefined;
  codigoAgencia: Id | undefined;
  codigoCaja: Id | undefined;
}

/** Who the network's registry says that a document belongs to. */
@Injectable({ providedIn: 'root' })
export class BeneficiarioDocumentGirosProviders {
  private readonly http = inject(HttpServiceProvider);

  /** Of somebody whom the registry doesn't know only `exiteEnTarn` is told. */
  funConsultaBeneficiario(solicitud: ConsultaBeneficiario) {
    return this.http.post<{ tercero: TerceroRegistrado }>(
      '/api/giros/consulta-informacion-beneficiario',
      solicitud,
    );
  }
}
