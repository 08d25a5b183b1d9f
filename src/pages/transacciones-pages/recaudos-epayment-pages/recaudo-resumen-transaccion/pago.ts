/*
 * Joins the biller and the bill into the request that registers a payment. It only copies and
 * fills in values, so the amount must already be checked and final when it is called.
 */
import { DetalleRecaudo, ObjPago, PagoRecaudo } from 'src/services/recaudos/recaudos';

export function crearPago(obj: ObjPago, factura: DetalleRecaudo): PagoRecaudo {
  // One amount fills four fields: the payment, its total, the collected value and the consulted
  // value. With both commissions at 0, a bill of 31.700 is sent as 31.700 in all four.
  const { valor } = factura;
  return {
    usuario: obj.usuario,
    identificacionUsuario: factura.identificacionCliente ?? '',
    nitEmpresa: obj.nitEmpresa,
    idPuntoVenta: obj.idPuntoVenta,
    pkUsuarioAplicacion: obj.pkUsuarioAplicacion,
    pkSeccaja: obj.PkSeccaja,
    subproductoId: obj.idSubproducto,
    colaboradorId: obj.idColaborador,
    valor,
    ciudadId: obj.idCiudad,
    departamentoId: obj.idDepartamento,
    valorTotalRecaudo: valor,
    lpagosConcepto: [
      {
        id: obj.Id,
        horaConsulta: factura.horaConsulta,
        codigoBarras: '',
        valorRecaudo: valor,
        valorRecaudoConsultado: valor,
        valorComision: 0,
        valorIvaComision: 0,
        pkSecconcepto: factura.pkSecconcepto,
        pkSecconceptoDetalle: factura.pkSecconceptoDetalle,
        pNumeroReferencia: factura.numeroReferencia,
        idEmpresaExterna: obj.concepto.idEmpresaExterna,
        secPagoConceptoEmp: '10',
        colaboradorId: obj.idColaborador,
        subProductoId: obj.idSubproducto,
        producto: '7',
        nombreSubProducto: obj.nombreRecaudo,
        ldatosAdicionales: factura.ldatosAdicionales ?? [],
      },
    ],
  };
}
