import { monedaConComas } from 'src/services/formatos';
import { RecaudoFacturaDto } from './recaudo-factura';

/** A bill as its summary and its receipt show it. */
export function filasDeFactura(recaudoDto?: RecaudoFacturaDto) {
  const { nombre = '', referenciaRecaudar = '', valorRecaudar } = recaudoDto?.recaudo ?? {};
  const valor = monedaConComas(valorRecaudar);
  return [
    {
      etiqueta: 'DEPARTAMENTO:',
      valor: recaudoDto?.georreferenciacion.nombreDepartamento ?? '',
    },
    { etiqueta: 'EMPRESA:', valor: nombre },
    { etiqueta: 'REFERENCIA:', valor: referenciaRecaudar },
    { etiqueta: 'VALOR:', valor },
    { etiqueta: 'VALOR TOTAL', valor, esTotal: true },
  ];
}
