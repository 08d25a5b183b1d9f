import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { beneficiarioConsultado, GiroEnvioDto, Tercero } from './giro';
import { selloAgencia } from './solicitud-giro';
import { TerceroRegistrado, TipoDocumentoGiro } from './transacciones-giros';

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

  /** The person as a party of the giro; of somebody unknown only the document is there. */
  async buscar(
    giro: GiroEnvioDto,
    tipo: TipoDocumentoGiro,
    identificacion: string,
  ): Promise<Tercero> {
    const sello = selloAgencia(giro);
    const { tercero } = await this.funConsultaBeneficiario({
      codigoTipoDocumento: tipo.codigoQuenda,
      identificacion,
      ...sello,
      colaboradorId: Number(sello.colaboradorId),
    });
    return beneficiarioConsultado(tercero, tipo, identificacion);
  }

  /** Of somebody whom the registry doesn't know only `exiteEnTarn` is told. */
  funConsultaBeneficiario(solicitud: ConsultaBeneficiario) {
    return this.http.post<{ tercero: TerceroRegistrado }>(
      '/api/giros/consulta-informacion-beneficiario',
      solicitud,
      { conNulos: ['tercero'] },
    );
  }
}
