/** One giro after its sale, received or sent. */
import { Id } from 'src/nucleo/contex';
import { unirTextos } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';

/** The point of sale under which the customer asks for giros, as the openers of the lists name it. */
export interface AgenciaConsulta {
  codigoAgencia: Id;
  codigoCajaAgencia: Id;
  usuarioAgencia: string;
  colaboradorId: Id;
}

/** What the detail needs of a giro in a list. */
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
  /** The sender's. */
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

/** The amount is the list's, as text: the detail has none. The document is that of the other party. */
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
