/*
 * Turns the amounts of a giro into labelled rows, with the total as the last.
 */
import { formatearNumeroMonedaDecimas } from 'src/services/formatos';
import { precioDe } from 'src/services/precio';
import { Fila } from 'src/services/recibo';

/** The back end sends the amounts as numbers or as texts, sometimes with decimals. */
export function filasDelCosto(
  valorGiro: string,
  { valorFlete, valorOtros = 0 }: { valorFlete: string | number; valorOtros?: string | number },
): Fila[] {
  // Converted before the sum, since `+` would join texts: 5000 + '950' gives '5000950'. With 1000,
  // 10.6 and 0.6 the total is 1011.2 and is shown as $1.011, although the single rows show $10 and
  // $0.
  const [valor, flete, otros] = [valorGiro, precioDe(valorFlete), valorOtros].map(Number);
  return [
    ['Cantidad a enviar', valor],
    ['Flete', flete],
    ['Otros', otros],
    ['Total', valor + flete + otros],
  ].map(([etiqueta, pesos]) => ({
    etiqueta: String(etiqueta),
    valor: formatearNumeroMonedaDecimas(Math.trunc(Number(pesos))) || '$0',
  }));
}
