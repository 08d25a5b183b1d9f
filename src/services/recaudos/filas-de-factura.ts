import { monedaConComas, numeroConComas } from 'src/services/formatos';
import { RecaudoFacturaDto } from './recaudo-factura';

/** The rows of a bill, for its summary and for its receipt. In the receipt only the total has a "$". */
export function filasDeFactura(
  { recaudo, georreferenciacion }: RecaudoFacturaDto,
  enRecibo = false,
) {
  const valor = recaudo?.valorRecaudar;
  const total = monedaConComas(valor);
  return [
    { etiqueta: 'DEPARTAMENTO:', valor: georreferenciacion.nombreDepartamento },
    { etiqueta: 'EMPRESA:', valor: recaudo?.nombre },
    { etiqueta: 'REFERENCIA:', valor: recaudo?.referenciaRecaudar },
    { etiqueta: 'VALOR:', valor: enRecibo ? numeroConComas(valor) : total },
    { etiqueta: 'VALOR TOTAL', valor: total, esTotal: true },
  ];
}
