import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';
import { AjustesDOF, Concepto } from './giro';

export interface SolicitudConceptos {
  /** The amount that the beneficiary receives. */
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
  /** The amount itself, its two charges, and sometimes other charges. */
  listaConceptos: Concepto[];
  dof?: Omit<AjustesDOF, 'colaboradorId'>;
}

/** Requests for the price of a giro, and for the countries in the declaration about foreign currency. */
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
