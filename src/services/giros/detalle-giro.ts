/** The details of a giro that was sent or received. */
import { Id } from 'src/nucleo/contex';
import { unirTextos } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/**
 * The agency that the requests about sent and received giros must name. The back end returns it when the list
 * of these giros opens.
 */
export interface AgenciaConsulta {
  codigoAgencia: Id;
  codigoCajaAgencia: Id;
  usuarioAgencia: string;
  colaboradorId: Id;
}

/** A giro in a list, with the data that the request for its details needs. */
export interface GiroListado extends AgenciaConsulta {
  pin: string;
  estado: string;
}

export interface DetalleGiro {
  fechaOperacion: string;
  origen: string;
  destino: string;
  pin: string;
  estado: string;
  nombreBeneficiario: string;
  apellidoBeneficiario: string;
  /** The sender's document. */
  tipoDocumento?: string;
  documentoRemitente?: string;
  tipoDocumentoBeneficiario?: string;
  documentoBeneficiario?: string;
}

export function solicitudDetalle(giro: GiroListado, valorTotal: string | number) {
  return {
    codigoAgencia: giro.codigoAgencia,
    codigoCaja: giro.codigoCajaAgencia,
    colaboradorId: giro.colaboradorId,
    estado: giro.estado,
    pin: giro.pin,
    usuarioAgencia: giro.usuarioAgencia,
    valorTotal,
  };
}
export type SolicitudDetalle = ReturnType<typeof solicitudDetalle>;

export function beneficiarioDe(detalle: DetalleGiro): string {
  return unirTextos(detalle.nombreBeneficiario, detalle.apellidoBeneficiario);
}

/**
 * `valor` comes from the list, because the details contain no amount. `documento` belongs to the other
 * person: the beneficiary of a sent giro, or the sender of a received one.
 */
export function filasDetalle(
  detalle: DetalleGiro,
  valor: string,
  tipoDocumento = '',
  documento = '',
): Fila[] {
  return [
    { etiqueta: 'Fecha Giro', valor: detalle.fechaOperacion },
    { etiqueta: 'Origen', valor: detalle.origen },
    { etiqueta: 'Destino', valor: detalle.destino },
    { etiqueta: 'Pin', valor: detalle.pin },
    { etiqueta: 'Tipo Documento', valor: tipoDocumento },
    { etiqueta: 'Número Documento', valor: documento },
    { etiqueta: 'Beneficiario', valor: beneficiarioDe(detalle) },
    { etiqueta: 'Valor', valor },
    { etiqueta: 'Estado', valor: detalle.estado },
  ];
}
