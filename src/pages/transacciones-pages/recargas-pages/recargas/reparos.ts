/*
 * Checks a top-up amount against the operator's step and limits. Each function returns the alert
 * to show, or `undefined` if the amount is accepted, and a missing rule accepts the amount.
 */
import { OpcionesAlerta } from 'src/services/alerta';
import { formatearNumeroMonedaDecimas } from 'src/services/formatos';
import { numeroDe } from 'src/services/precio';
import { DetalleOperador } from 'src/services/recargas/transacciones-recargas';

/** Some operators only sell multiples of an amount. */
export function reparoDePaso(
  valor: string,
  { factorRecarga }: Pick<DetalleOperador, 'factorRecarga'>,
): OpcionesAlerta | undefined {
  const paso = numeroDe(factorRecarga);
  if (!paso) return undefined;
  // This compares digits, not values: 500 has three and a step of 1000 has four, so it stops here,
  // while 1500 goes on to the remainder check.
  if (valor.length < String(paso).length) {
    return {
      titulo: '¡Datos Incorrectos!',
      mensaje: 'Debes verificar que los datos sean correctos. Valídalos y vuelve a intentarlo.',
    };
  }
  if (Number(valor) % paso === 0) return undefined;
  return {
    titulo: 'Valor no permitido',
    mensaje: `El valor de la recarga no es permitida, debes realizar solo valores de a${formatearNumeroMonedaDecimas(paso)}`,
  };
}

export function reparoDeLimites(
  valor: string,
  { valorMinimo, valorMaximo }: Pick<DetalleOperador, 'valorMinimo' | 'valorMaximo'>,
): OpcionesAlerta | undefined {
  const pesos = Number(valor);
  const limites = [valorMinimo, valorMaximo].map(numeroDe);
  // The defaults replace only `undefined`. With just a minimum of 1000, the range is 1000 to
  // Infinity, so 500 fails and 1000 passes.
  const [desde = 0, hasta = Infinity] = limites;
  if (pesos >= desde && pesos <= hasta) return undefined;
  const [minimo, maximo] = limites.map(formatearNumeroMonedaDecimas);
  let rango = `entre ${minimo} y ${maximo}`;
  // The text must leave out a limit that the operator doesn't have.
  if (!maximo) rango = `desde ${minimo}`;
  else if (!minimo) rango = `hasta ${maximo}`;
  return {
    titulo: '¡Valor de la recarga!',
    mensaje: `El valor de la recarga no se encuentra dentro del rango permitido. Puedes realizar recargas ${rango}`,
  };
}
