import { inject, Injectable } from '@angular/core';
import { constantesProviders } from '../../app/constantes';
import { contex, Id } from '../../app/contex';
import { GiroEnvioDto } from '../giros/giro-envio';
import { solicitudGiro } from '../giros/solicitud-giro';
import { RespuestaConceptos, SolicitudConceptos } from '../giros/valor-giro';
import { HttpServiceProvider } from '../http-service';
import { RespuestaVenta } from '../respuesta-pantalla';

/** A cash-out is a giro that the customer sends to himself, to be collected where he is. */
export function aUnoMismo(giro: GiroEnvioDto): GiroEnvioDto {
  return {
    ...giro,
    terceroBeneficiario: giro.terceroRemitente,
    agenciaDestino: giro.agenciaOrigen,
    departamento: { id: contex.departamento_Id },
    ciudad: { id: contex.ciudad_Id },
  };
}

export function solicitudMonevo(giro: GiroEnvioDto) {
  const { fotoEnrolamiento } = giro.cargaPantallaGirosResponse?.enrolamientoUsuario ?? {};
  return {
    ...solicitudGiro(aUnoMismo(giro), {
      medioPago: undefined,
      fotoReconocimiento: fotoEnrolamiento,
      respuestaAmazon: true,
    }),
    subproductoId: constantesProviders.SUBPRODUCTO_MONEVO,
    esAutoGiro: true,
  };
}

@Injectable({ providedIn: 'root' })
export class MonevoProvider {
  private readonly http = inject(HttpServiceProvider);

  funCalcularCostoFletes(solicitud: SolicitudConceptos) {
    return this.http.post<RespuestaConceptos>('/api/retira/calcular-conceptos', solicitud);
  }

  funEnviarMonevo(solicitud: ReturnType<typeof solicitudMonevo>) {
    return this.http.post<RespuestaVenta & { transaccionId: Id }>(
      '/api/retira/envia-retira',
      solicitud,
    );
  }
}
