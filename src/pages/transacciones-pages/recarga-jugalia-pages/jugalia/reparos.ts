import { OpcionesAlerta } from 'src/services/alerta';
import { ProductoJugalia } from 'src/services/recargas/transacciones-recargas';

/** A limit that the amount breaks, and the number of the configured text that explains it. */
export interface LimitePasado {
  texto: number;
  limite: number;
}

/**
 * The amount must be a multiple of `factorRecarga`. An amount below the factor is only checked against the
 * minimum, by `limitePasado`.
 */
export function reparoDeFactor(
  valor: number,
  { factorRecarga }: Pick<ProductoJugalia, 'factorRecarga'>,
): OpcionesAlerta | undefined {
  if (!factorRecarga || valor < factorRecarga || valor % factorRecarga === 0) return undefined;
  return {
    titulo: 'Valor no permitido',
    mensaje: `El valor de la recarga de Jugalia no es permitida, debe realizar solo valores de a $${factorRecarga}`,
  };
}

export function limitePasado(
  valor: number,
  { valorMinimo, valorMaximo }: Pick<ProductoJugalia, 'valorMinimo' | 'valorMaximo'>,
): LimitePasado | undefined {
  if (valor < valorMinimo) return { texto: 47, limite: valorMinimo };
  if (valorMaximo && valor > valorMaximo) return { texto: 48, limite: valorMaximo };
  return undefined;
}
