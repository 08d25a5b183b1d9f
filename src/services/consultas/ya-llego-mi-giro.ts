import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { HttpServiceProvider } from 'src/services/http-service';

/** Whether a giro waits for the customer at the agencies; the back end knows who asks. */
@Injectable({ providedIn: 'root' })
export class YaLlegoMiGiroProvider {
  private readonly http = inject(HttpServiceProvider);

  /** An empty `keyCaptcha` means that nobody may ask. */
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
  /** Where it was approved. */
  origen: string;
  aprobado: 'S';
}

/** Records that the customer has accepted a legal document. */
@Injectable({ providedIn: 'root' })
export class AprobarcionDocumentosProvider {
  private readonly http = inject(HttpServiceProvider);

  guardarAprobacionDocumentos(aprobacion: AprobacionDocumento) {
    return this.http.post('/api/general/guardar-aprobaciones-documento', aprobacion);
  }
}
