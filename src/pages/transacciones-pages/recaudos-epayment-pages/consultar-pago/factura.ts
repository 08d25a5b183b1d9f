import { constantesProviders } from 'src/nucleo/constantes';
import { contex } from 'src/nucleo/contex';
import { funExisteFecha } from 'src/services/fechas';
import {
  ConsultaRecaudo,
  DetalleRecaudo,
  ObjPago,
  ResultadoRecaudo,
} from 'src/services/recaudos/recaudos';
import { Fila } from 'src/services/recibo';

/** A way to find a bill: by reference, by the customer's document or by barcode. */
export interface ModoConsulta {
  id: 'ref' | 'cc' | 'cb';
  /** Its name in the list, and above its field. */
  option: string;
  label: string;
}

const MODOS: ModoConsulta[] = [
  { id: 'ref', option: 'Número de referencia', label: 'Ingresa el número de la referencia' },
  { id: 'cc', option: 'Número de documento', label: 'Ingresa el número de documento' },
  { id: 'cb', option: 'Código de barra', label: 'Número de referencia' },
];

/** Of a biller without any, the customer types the reference and the bill is not looked up. */
export function modosDe({ concepto }: Pick<ObjPago, 'concepto'>): ModoConsulta[] {
  const { camposCodigoBarras } = concepto.conceptoDetalle;
  const ofrecidos = {
    ref: concepto.realizaConsulta,
    cc: concepto.consultaCedula,
    cb: camposCodigoBarras && camposCodigoBarras !== constantesProviders.VACIO,
  };
  return MODOS.filter(({ id }) => ofrecidos[id]);
}

export function crearConsulta(
  objPago: ObjPago,
  modo: ModoConsulta['id'],
  escrito: string,
): ConsultaRecaudo {
  const { concepto } = objPago;
  const { pkSecconcepto, pkSecconceptoDetalle } = concepto.conceptoDetalle;
  const dato = escrito.trim();
  return {
    usuario: objPago.usuario,
    pNumeroReferencia: modo === 'ref' ? dato : '',
    pIdentificacion: modo === 'cc' ? dato : '',
    pTipoIdentificacion: modo === 'cc' ? 'CC' : '',
    pkSecconceptoDetalle,
    pkSecconcepto,
    idEmpresaExternaConcepto: concepto.idEmpresaExterna,
    nitEmpresa: objPago.nitEmpresa,
    idPuntoVenta: objPago.idPuntoVenta,
    identificacionUsuario: objPago.pkUsuarioAplicacion,
    valor: '0',
    codigoBarraExterno: '',
    datosAdicionales: concepto.ldatoAdicional,
    ciudad: contex.ciudad,
    departamento: contex.departamento,
  };
}

export type DatosFactura = Pick<DetalleRecaudo, 'numeroReferencia' | 'valor' | 'fechaLimitePago'>;

/** A bill that the back end hasn't looked up. */
export function crearResultado(objPago: ObjPago, datos: DatosFactura): ResultadoRecaudo {
  const { pkSecconcepto, pkSecconceptoDetalle } = objPago.concepto.conceptoDetalle;
  return { detalleRecaudo: [{ ...datos, pkSecconcepto, pkSecconceptoDetalle }] };
}

/** What a barcode tells; nothing when it isn't one of this biller's. */
export function leerCodigo(mascara: string, codigo: string): DatosFactura | undefined {
  const [, referencia, valor, fecha = ''] = new RegExp(mascara).exec(codigo) ?? [];
  if (!referencia || !valor) return undefined;
  const fechaLimitePago = fecha.replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3');
  return {
    numeroReferencia: referencia.replace(/^0+(?=.)/, ''),
    valor: Number(valor),
    fechaLimitePago: funExisteFecha(fechaLimitePago) ? fechaLimitePago : '',
  };
}

const PUNTOS = '••••••';

/** What the biller has asked for besides. A password stays hidden, as where it was typed. */
export function filasAdicionales(
  { concepto }: Pick<ObjPago, 'concepto'>,
  { ldatosAdicionales }: Pick<DetalleRecaudo, 'ldatosAdicionales'>,
): Fila[] {
  const secretos = (concepto.ldatoAdicional ?? [])
    .filter(({ typeInput }) => typeInput === 'password')
    .map(({ Descripcion }) => Descripcion);
  return (ldatosAdicionales ?? []).map(({ placeholder, descripcion, valor }) => ({
    etiqueta: `${placeholder || descripcion || 'Otro dato'}:`,
    valor: valor && secretos.includes(descripcion) ? PUNTOS : valor,
  }));
}
