import { constantesProviders } from 'src/nucleo/constantes';
import { esPrecio } from 'src/services/precio';
import { AjustesDOF, Concepto, GiroEnvioDto, siNo } from './giro';
import { lugarDelGiro, selloAgencia, sumaConceptos } from './solicitud-giro';
import { RespuestaConceptos, SolicitudConceptos } from './valor-giro';

export interface CostoGiro {
  /** The amount that the beneficiary receives. */
  valor: number;
  costo: number;
  /** The amount that the customer pays. */
  total: number;
  conceptos: Concepto[];
  dof?: AjustesDOF;
}

const CONCEPTO_GIRO = 'GIRO POSTAL';
const MAXIMO_GIRO = 9_999_999;

/** The title and the icon of the notice for an amount that can't be sent. */
export const ADVERTENCIA = {
  titulo: 'Advertencia:',
  subtitulo: ' ',
  icono: 'menu/icono_envia.png',
};

export const SIN_MEDIO_PAGO = {
  titulo: ADVERTENCIA.titulo,
  mensaje: 'Por favor selecciona un medio de pago y vuelve a intentarlo',
};

/** Returns an error message if the amount is too high for one giro. */
export function reparoDeMaximo(valor: number): string | undefined {
  return valor > MAXIMO_GIRO
    ? 'El valor del giro ingresado supera la cantidad máxima de dígitos(10). Por favor vuelva a ingresar un monto menor.'
    : undefined;
}

/** Creates the request for the price of a giro. */
export function solicitudConceptos(
  giro: GiroEnvioDto,
  valorGiro: string | number,
): SolicitudConceptos {
  const { terceroRemitente: remitente, terceroBeneficiario: beneficiario } = giro;
  return {
    valorGiro,
    ...selloAgencia(giro),
    codigoAgenciaDestino: giro.agenciaDestino.codigoAgencia,
    tipoDocumentoRemitente: remitente.tipoDocumento.codigoQuenda,
    identificacionRemitente: remitente.identificacion,
    tipoDocumentoBeneficiario: beneficiario.tipoDocumento.codigoQuenda,
    identificacionBeneficiario: beneficiario.identificacion,
    subproductoId: constantesProviders.SUBPRODUCTO_GIRO,
  };
}

/**
 * The first line of the price is the amount itself, and at least two charges follow. If a line has no value,
 * the total is unknown, so the giro can't be sold.
 */
export function leerCosto(valor: number, respuesta: RespuestaConceptos): CostoGiro {
  const { listaConceptos: conceptos = [], dof } = respuesta;
  const conValor = conceptos.every((concepto) => esPrecio(concepto.valor));
  if (conceptos.length < 3 || !conValor || !conceptoGiro(conceptos)) {
    throw new Error(`The answer does not tell the price of ${valor}`);
  }
  const total = sumaConceptos({ listaConceptos: conceptos });
  return { valor, costo: total - valor, total, conceptos, dof };
}

const conceptoGiro = (conceptos: Concepto[]) =>
  conceptos.find(({ descripcion }) => descripcion === CONCEPTO_GIRO);

/** Stores the amount and its price in the giro, and also the declarations that this amount requires. */
export function anotarCosto(giro: GiroEnvioDto, { valor, conceptos, dof }: CostoGiro): void {
  const avisos = conceptoGiro(conceptos);
  giro.giro.valorGiro = valor;
  giro.listaConceptos = conceptos;
  giro.constanciaMonedaExtranjera = siNo(avisos?.constanciaMonedaExtranjera);
  giro.constanciaParticipacionAccionaria = siNo(avisos?.constanciaParticipacionAccionaria);
  Object.assign(giro.terceroRemitente, {
    declaracionAutomatica: siNo(avisos?.declaraDOFAutomatico),
    declaracionNormativa: siNo(avisos?.declaraNORMATIVA),
    dof: { ...dof, colaboradorId: lugarDelGiro(giro).colaboradorId },
  });
}
