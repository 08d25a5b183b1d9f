import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';

/**
 * Tells whether a giro is ready for the customer to collect. The back end knows the customer from
 * the session.
 */
@Injectable({ providedIn: 'root' })
export class YaLlegoMiGiroProvider {
  private readonly http = inject(HttpServiceProvider);

  /** An empty `keyCaptcha` means that the customer can't use this query. */
  funCargarParametrosIniciales() {
    return this.http.post<{
      tipoDocumento?: { codigo: string; nombre: string };
      identificacion: string;
      keyCaptcha?: string | null;
    }>('/api/giros/consulta/cargar-pantalla-ya-llego-mi-giro', {});
  }

  funConsultar() {
    return this.http.post<{ tieneGiro?: boolean }>('/api/giros/consulta/ya-llego-mi-giro', {});
  }
}

export interface AprobacionDocumento {
  documentoJuridicoId: number;
  tipoDocumentoId: number;
  numeroDocumento: Id;
  /** The name of the page where the customer accepted the document. */
  origen: string;
  aprobado: 'S';
}

@Injectable({ providedIn: 'root' })
export class AprobarcionDocumentosProvider {
  private readonly http = inject(HttpServiceProvider);

  guardarAprobacionDocumentos(aprobacion: AprobacionDocumento) {
    return this.http.post('/api/general/guardar-aprobaciones-documento', aprobacion);
  }
}
