import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { AjustesDOF, Concepto } from './giro';

/** Who sends an amount to whom, and between which agencies. */
export interface SolicitudConceptos {
  /** What the beneficiary receives. */
  valorGiro: string | number;
  usuarioAgencia: string | undefined;
  codigoAgencia: Id | undefined;
  codigoCaja: Id | undefined;
  codigoAgenciaDestino: Id | undefined;
  tipoDocumentoRemitente: string | undefined;
  identificacionRemitente: string | undefined;
  tipoDocumentoBeneficiario: string | undefined;
  identificacionBeneficiario: string | undefined;
  colaboradorId: Id | undefined;
  subproductoId: Id;
}

export interface RespuestaConceptos {
  /** The amount itself, its two charges, and whatever else the customer pays. */
  listaConceptos: Concepto[];
  dof?: Omit<AjustesDOF, 'colaboradorId'>;
}

/** What a giro costs, and the countries of the foreign-currency declaration. */
@Injectable({ providedIn: 'root' })
export class ValorGiroProvider {
  private readonly http = inject(HttpServiceProvider);

  funCalcularCostoFletes(solicitud: SolicitudConceptos) {
    return this.http.post<RespuestaConceptos>('/api/giros/calcular-conceptos', solicitud, {
      conNulos: ['listaConceptos'],
    });
  }

  funConsultarPaises() {
    return this.http.get<{ listPaises: { codigo: string; nombre: string }[] }>(
      'api/jerarquia/consulta-paises',
    );
  }
}
