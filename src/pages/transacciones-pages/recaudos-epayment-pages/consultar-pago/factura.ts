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
  /** `option` is its name in the list, and `label` is the heading of its field. */
  option: string;
  label: string;
}

const MODOS: ModoConsulta[] = [
  { id: 'ref', option: 'Número de referencia', label: 'Ingresa el número de la referencia' },
  { id: 'cc', option: 'Número de documento', label: 'Ingresa el número de documento' },
  { id: 'cb', option: 'Código de barra', label: 'Número de referencia' },
];

/**
 * Returns the ways to find a bill of this biller. If there are none, the customer enters the reference twice,
 * and the app doesn't search for the bill.
 */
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

/**
 * Creates the record that a search would return, from a barcode or from the reference that the customer typed.
 */
export function crearResultado(objPago: ObjPago, datos: DatosFactura): ResultadoRecaudo {
  const { pkSecconcepto, pkSecconceptoDetalle } = objPago.concepto.conceptoDetalle;
  return { detalleRecaudo: [{ ...datos, pkSecconcepto, pkSecconceptoDetalle }] };
}

/** Reads a barcode. Returns `undefined` if the barcode doesn't belong to this biller. */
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

/** Creates rows for the additional data that the biller asked for. Passwords stay hidden. */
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
