/*
 * Sends the requests of a pin purchase, each of which needs data from the one before. The
 * customer's place opens the catalogue, whose `logId` goes into the request for the pins of a
 * service. That answer also brings `pkSeccaja` and `pkUsuarioAplicacion`, which the purchase sends
 * back. The provider keeps nothing between the calls, so its callers must carry these ids along.
 */
import { inject, Injectable } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { Lugar } from 'src/services/georreferenciacion';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';
import { EntradaCatalogo, RespuestaCatalogo } from './pagina-de-catalogo';
import { DatoAdicional } from './recaudos';

export interface ServicioDePines extends EntradaCatalogo {
  orden: number;
  idSubproducto: Id;
}

export interface Pin {
  valor: string | number;
  /** A text with HTML tags. */
  descripcion: string;
  idEmpresaExterna: Id;
  pkSecconcepto: Id;
  pkSecconceptoDetalle: Id;
  codigoHomologacion: Id;
  ldatoAdicionales?: DatoAdicional[];
}

interface PinesDeServicio {
  servicios: Pin[];
  pkSeccaja: Id;
  pkUsuarioAplicacion: Id;
}

/**
 * Adds the service and the ids of the place to the pins. The purchase names these ids differently:
 * `idCiudad` becomes `ciudadId`.
 */
export interface CatalogoPines extends PinesDeServicio {
  nombre: string;
  icono: string;
  idSubproducto: Id;
  idCiudad: Id;
  idDepartamento: Id;
  idColaborador: Id;
}

export interface CompraPinEntretenimiento {
  referencia: string | undefined;
  idEmpresaExterna: Id;
  /**
   * The `valor` of a pin can be a text, so it needs a conversion first.
   */
  valor: number;
  pkSecconcepto: Id;
  pkSecconceptoDetalle: Id;
  pkSeccaja: Id;
  pkUsuarioAplicacion: Id;
  /**
   * Required, although `ldatoAdicionales` of a pin can be missing.
   */
  ldatosAdicionales: DatoAdicional[];
  ciudadId: Id;
  departamentoId: Id;
  colaboradorId: Id;
  subproductoId: Id;
  codigoHomologacion: Id;
}

/** Pins are prepaid codes for entertainment services. */
@Injectable({ providedIn: 'root' })
export class PinesEpaymentProvider {
  private readonly http = inject(HttpServiceProvider);

  funAbrirPantallaPines(lugar: Lugar) {
    return this.http.post<RespuestaCatalogo<ServicioDePines>>(
      'api/pines-epayment/abrir-pines-epayment',
      lugar,
    );
  }

  funConsultarServicios(solicitud: {
    logId: Id;
    idSubproducto: Id;
    nombreSubprodcuto: string;
    idCiudad: Id;
    idDepartamento: Id;
    idColaborador: Id;
  }) {
    // `conNulos` names a field of `Pin`, so both must be renamed together.
    return this.http.post<PinesDeServicio>('api/pines-epayment/servicio-pines', solicitud, {
      conNulos: ['ldatoAdicionales'],
    });
  }

  funRegistraPines(resumen: CompraPinEntretenimiento) {
    return this.http.post<RespuestaVenta & { transaccionId: Id }>(
      'api/pines-epayment/registro-pago-pines',
      resumen,
    );
  }
}
