import { constantesProviders } from 'src/nucleo/constantes';
import { unirTextos } from 'src/services/formatos';
import { CostoGiro, solicitudConceptos } from 'src/services/giros/costo-giro';
import { Concepto, GiroEnvioDto } from 'src/services/giros/giro';
import { BeneficiarioTransferencia, BeneficiarioValor } from 'src/services/giros/transferencias';
import { SolicitudConceptos } from 'src/services/giros/valor-giro';
import { precioDe } from 'src/services/precio';
import { AgenciaQuenda } from 'src/services/registros';

/** Copies the beneficiary's data, which the back end sends when it accepts the amount. */
export function anotarBeneficiario(
  { terceroBeneficiario }: GiroEnvioDto,
  { primerNombre, segundoNombre, identificacion, usuarioId }: BeneficiarioValor,
): void {
  const segundo = segundoNombre === constantesProviders.VACIO ? '' : segundoNombre;
  terceroBeneficiario.nombres = unirTextos(primerNombre, segundo);
  terceroBeneficiario.identificacion = identificacion;
  terceroBeneficiario.terceroId = usuarioId;
}

/**
 * Creates the request for the cost of a postal transfer. `agencia` comes from the opening request for postal
 * transfers. Of the fields about agencies, only `codigoAgencia` comes from the giro.
 */
export function solicitudTarifa(
  giro: GiroEnvioDto,
  agencia: AgenciaQuenda,
  beneficiario: BeneficiarioTransferencia,
  valor: number,
): SolicitudConceptos {
  return {
    ...solicitudConceptos(giro, valor),
    codigoAgenciaDestino: agencia.codigo,
    codigoCaja: agencia.codigoCaja,
    usuarioAgencia: agencia.usuario,
    tipoDocumentoBeneficiario: beneficiario.listaTiposDocumentoSel.codigoQuenda,
    identificacionBeneficiario: beneficiario.strIdentificacion,
  };
}

/**
 * Reads the cost. The total comes as a text with decimals, such as "24700.0". The first item's value must
 * also exist, because the sale needs it.
 */
export function leerCostoTransferencia(
  valor: number,
  respuesta: { valorTransferencia?: string; listConceptos?: Concepto[] },
): CostoGiro {
  const { valorTransferencia = '', listConceptos: conceptos = [] } = respuesta;
  const total = precioDe(parseInt(valorTransferencia, 10));
  precioDe(conceptos[0]?.valor);
  return { valor, costo: total - valor, total, conceptos };
}
