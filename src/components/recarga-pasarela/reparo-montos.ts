import { OpcionesAlerta } from 'src/services/alerta';
import { formatearNumeroMoneda } from 'src/services/formatos';

export interface LimitesRecarga {
  minimo: number;
  maximo?: number;
  /** The smallest amount as the page writes it; with its thousands apart unless it is given. */
  textoMinimo?: string;
}

const NO_PERMITIDO = 'El valor ingresado no es permitido para hacer una recarga,';

/** What is wrong with the amounts of a top-up, in the words for the customer. */
export function reparoDeMontos(
  valor: number,
  confirmacion: number,
  { minimo, maximo = Infinity, textoMinimo = formatearNumeroMoneda(minimo) }: LimitesRecarga,
): OpcionesAlerta | undefined {
  if (valor !== confirmacion) {
    const mensaje =
      'El valor ingresado en el campo “Confirmar Valor” no es el mismo que se ingresó en el campo “Valor de recarga”';
    return { titulo: '¡Monto diferente!', mensaje };
  }
  const titulo = '¡Monto no permitido!';
  if (valor < minimo) {
    return { titulo, mensaje: `${NO_PERMITIDO} el valor minimo es $${textoMinimo}` };
  }
  if (valor > maximo) {
    const texto = formatearNumeroMoneda(maximo);
    return { titulo, mensaje: `${NO_PERMITIDO} el valor máximo es $${texto}` };
  }
  return undefined;
}
