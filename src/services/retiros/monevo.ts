import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex, Id } from 'src/nucleo/contex';
import { GiroEnvioDto } from 'src/services/giros/giro';
import { solicitudSinFoto } from 'src/services/giros/solicitud-giro';
import { RespuestaConceptos, SolicitudConceptos } from 'src/services/giros/valor-giro';
import { HttpServiceProvider } from 'src/services/http-service';
import { RespuestaVenta } from 'src/services/respuesta-pantalla';

/**
 * With Monevo the customer is both the sender and the beneficiary of a giro, and collects the cash in the
 * current city.
 */
export function aUnoMismo(giro: GiroEnvioDto): GiroEnvioDto {
  return {
    ...giro,
    terceroBeneficiario: giro.terceroRemitente,
    agenciaDestino: giro.agenciaOrigen,
    departamento: { id: contex.departamento_Id },
    ciudad: { id: contex.ciudad_Id },
  };
}

const sinExpedicion = <P extends { tipoDocumento: object }>(persona: P) => ({
  ...persona,
  tipoDocumento: { ...persona.tipoDocumento, codigoDanePaisExpedicion: undefined },
});

/**
 * This request must not contain a statement about foreign currency. It names the country that issued a
 * document only in `paisExpedicion`.
 */
export function solicitudMonevo(giro: GiroEnvioDto) {
  const { remitente, beneficiario, ...resto } = solicitudSinFoto(aUnoMismo(giro));
  return {
    ...resto,
    remitente: { ...sinExpedicion(remitente), constanciaOperacionesEnMonedaExtranjera: undefined },
    beneficiario: sinExpedicion(beneficiario),
    subproductoId: constantesProviders.SUBPRODUCTO_MONEVO,
    esAutoGiro: true,
  };
}

@Injectable({ providedIn: 'root' })
export class MonevoProvider {
  private readonly http = inject(HttpServiceProvider);

  funCalcularCostoFletes(solicitud: SolicitudConceptos) {
    return this.http.post<RespuestaConceptos>('/api/retira/calcular-conceptos', solicitud, {
      conNulos: ['listaConceptos'],
    });
  }

  funEnviarMonevo(solicitud: ReturnType<typeof solicitudMonevo>) {
    return this.http.post<RespuestaVenta & { transaccionId: Id }>(
      '/api/retira/envia-retira',
      solicitud,
    );
  }
}
