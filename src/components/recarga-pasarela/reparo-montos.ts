import { OpcionesAlerta } from 'src/services/alerta';
import { formatearNumeroMoneda } from 'src/services/formatos';

export interface LimitesRecarga {
  minimo: number;
  maximo?: number;
  /** `minimo` as the notice shows it. The default has dots between the thousands. */
  textoMinimo?: string;
}

const NO_PERMITIDO = 'El valor ingresado no es permitido para hacer una recarga,';

/** Returns a notice if the amounts of a top-up are wrong. */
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
