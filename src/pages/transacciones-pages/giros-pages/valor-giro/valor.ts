/*
 * Decides whether an amount is acceptable and returns the alert to show, or `undefined` if there
 * is nothing to object to. Showing the alert is up to the caller.
 */
import { OpcionesAlerta } from 'src/services/alerta';
import { GiroEnvioDto } from 'src/services/giros/giro';

export function reparoRango(valor: number, { giro }: GiroEnvioDto): OpcionesAlerta | undefined {
  const { valorMinimo, valorMaximo } = giro;
  // Both limits are inclusive, and a missing one doesn't restrict: with a minimum of 5000 and no
  // maximum, 20000 passes and 4999 doesn't.
  if (valor >= (valorMinimo ?? 0) && valor <= (valorMaximo ?? Infinity)) return undefined;
  // A missing limit becomes `false` and is filtered out below, so a single limit appears without
  // the joining " y ".
  const limites = [
    valorMinimo !== undefined && `Valor Mínimo ${valorMinimo}`,
    valorMaximo !== undefined && `Valor Máximo ${valorMaximo}`,
  ];
  return {
    titulo: '¡Valor a Enviar!',
    mensaje: `El valor a enviar no se encuentra dentro del rango permitido. ${limites.filter(Boolean).join(' y ')}`,
  };
}

export function reparoConfirmacion(
  valor: number,
  confirmacion: number,
): OpcionesAlerta | undefined {
  if (valor !== confirmacion) {
    return {
      titulo: '¡El valor a enviar no es igual!',
      mensaje:
        'El Valor a enviar no es igual al de confirmación, debe revisar y volver a intentarlo.',
    };
  }
  // The amounts are equal at this point, so 0 confirmed as 0 is what gets past this line. `NaN`
  // never equals itself and has already been reported as a mismatch.
  if (valor) return undefined;
  return {
    titulo: 'El valor a enviar es Cero Pesos!',
    mensaje: 'El Valor a enviar es de Cero Pesos, debe revisar y volver a intentarlo.',
  };
}
