import { Fila } from 'src/components/filas/filas';
import { SolicitudJuego } from 'src/services/apuestas/juegos';
import { RespuestaVentaJuego } from 'src/services/apuestas/juegos-registros';
import { formatearNumeroMonedaDecimas } from 'src/services/formatos';
import { Confir } from 'src/services/recibo';

type Venta = Pick<SolicitudJuego, 'listadoLoteria' | 'numeroApostado' | 'valor'>;

const nombres = ({ listadoLoteria }: Venta) => listadoLoteria.map(({ nombre }) => nombre);
/** In whole pesos, also where the price can't be shared out evenly. */
const porLoteria = ({ valor, listadoLoteria }: Venta) =>
  formatearNumeroMonedaDecimas(valor / listadoLoteria.length);

export function filasBonimas(venta: Venta): Fila[] {
  const loterias = nombres(venta);
  return [
    { etiqueta: loterias.length > 1 ? 'LOTERÍAS' : 'LOTERÍA', valor: loterias },
    { etiqueta: 'NÚMERO APOSTADO', valor: venta.numeroApostado },
    { etiqueta: 'VALOR UNITARIO', valor: porLoteria(venta) },
    { etiqueta: 'VALOR TOTAL', valor: formatearNumeroMonedaDecimas(venta.valor), esTotal: true },
  ];
}

export function reciboBonimas(
  venta: Venta,
  { iva, transaccionId, saldoActual }: RespuestaVentaJuego,
  titulo: string,
): Confir {
  return {
    titulo,
    itemsModal: [
      { etiqueta: 'Número apostado', valorEtiqueta: venta.numeroApostado ?? '' },
      { etiqueta: 'Loterías', valorEtiqueta: nombres(venta) },
      { etiqueta: 'Valor', valorEtiqueta: porLoteria(venta) },
      { etiqueta: 'Iva', valorEtiqueta: `${iva}%` },
      { etiqueta: 'Código transacción', valorEtiqueta: transaccionId },
    ],
    valorTotal: venta.valor,
    saldoActual,
  };
}
