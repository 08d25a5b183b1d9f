import { DetalleMovimiento } from 'src/services/movimientos/transacciones-movimientos';
import { Fila } from 'src/services/recibo';

export interface Bloque {
  titulo?: string;
  lineas: Fila[];
}

const CABEZA = [
  'Fecha:',
  'Id Transacción:',
  // The security number isn't shown. Only the back end needs it.
  undefined,
  'Id Transacción Tercero:',
  'Producto:',
  'Subproducto:',
  'Convenio:',
];
const APUESTA = ['Sorteo:', 'Numero apostado:', 'Signo:', 'Valor apostado:'];
const TOTALES = ['Valor:', 'IVA:', 'Resultado:'];
const PRIMERA_APUESTA = 8;
/** Each bet has five values. The first one, before `PRIMERA_APUESTA`, isn't used. */
const APUESTA_Y_UNO = 5;
const MAXIMO_APUESTAS = 4;

function enDolares(valor: string): string {
  const pesos = Number(valor);
  if (!valor || Number.isNaN(pesos)) return valor;
  const [entero, decimales] = pesos.toFixed(2).split('.');
  return `$${entero.replace(/\B(?=(\d{3})+$)/g, ',')}.${decimales}`;
}

/**
 * Creates the rows for an Orbela ticket. The meaning of each value depends on its position and on the number
 * of bets. The back end's labels aren't used.
 */
export function detalleOrbela(detalle: DetalleMovimiento[]): Bloque[] {
  const valores = detalle.map(({ valor }) => valor);
  const apuestas = Math.min(
    Math.max(Math.floor((valores.length - 10) / APUESTA_Y_UNO), 0),
    MAXIMO_APUESTAS,
  );
  const filas = (etiquetas: (string | undefined)[], desde: number): Fila[] =>
    etiquetas.flatMap((etiqueta, i) =>
      etiqueta ? [{ etiqueta, valor: valores[desde + i] ?? '' }] : [],
    );
  const totales = filas(TOTALES, 7 + APUESTA_Y_UNO * apuestas);
  if (apuestas) totales[1].valor = `${totales[1].valor} %`;
  return [
    {
      titulo: 'Detalle',
      lineas: filas(CABEZA, 0).filter(({ valor }) => valor !== '*'),
    },
    ...Array.from({ length: apuestas }, (_, i) => ({
      titulo: `Apuesta ${i + 1}.`,
      lineas: filas(APUESTA, PRIMERA_APUESTA + APUESTA_Y_UNO * i).map((fila) =>
        fila.etiqueta === 'Valor apostado:'
          ? { ...fila, valor: enDolares(String(fila.valor)) }
          : fila,
      ),
    })),
    { lineas: totales },
  ];
}
