import { monedaConComas } from 'src/services/formatos';
import { RecaudoFacturaDto } from './recaudo-factura';

/** A bill as its summary and its receipt show it; there only the total has a "$". */
export function filasDeFactura(
  { recaudo, georreferenciacion }: RecaudoFacturaDto,
  enRecibo = false,
) {
  const valor = monedaConComas(recaudo?.valorRecaudar);
  return [
    { etiqueta: 'DEPARTAMENTO:', valor: georreferenciacion.nombreDepartamento },
    { etiqueta: 'EMPRESA:', valor: recaudo?.nombre },
    { etiqueta: 'REFERENCIA:', valor: recaudo?.referenciaRecaudar },
    { etiqueta: 'VALOR:', valor: enRecibo ? valor.replace('$', '') : valor },
    { etiqueta: 'VALOR TOTAL', valor, esTotal: true },
  ];
}
