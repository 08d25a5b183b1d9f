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

/** Finds people in the giro registry by their document. */
@Injectable({ providedIn: 'root' })
export class BeneficiarioDocumentGirosProviders {
  private readonly http = inject(HttpServiceProvider);

  /**
   * Returns the person as the beneficiary of a giro. If the registry doesn't know the person, only the
   * document is filled in.
   */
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

  /** For an unknown person, `exiteEnTarn` is false and the other fields may be missing. */
  funConsultaBeneficiario(solicitud: ConsultaBeneficiario) {
    return this.http.post<{ tercero: TerceroRegistrado }>(
      '/api/giros/consulta-informacion-beneficiario',
      solicitud,
      { conNulos: ['tercero'] },
    );
  }
}
