import { OpcionesAlerta } from 'src/services/alerta';
import { GiroEnvioDto } from 'src/services/giros/giro';

export function reparoRango(valor: number, { giro }: GiroEnvioDto): OpcionesAlerta | undefined {
  const { valorMinimo = 0, valorMaximo = 0 } = giro;
  // A limit that isn't known is the back end's to mind.
  if (!(valor < valorMinimo || valor > valorMaximo)) return undefined;
  return {
    titulo: '¡Valor a Enviar!',
    mensaje: `El valor a enviar no se encuentra dentro del rango permitido. Valor Mínimo ${valorMinimo} y Valor Máximo ${valorMaximo}`,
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
  if (valor) return undefined;
  return {
    titulo: 'El valor a enviar es Cero Pesos!',
    mensaje: 'El Valor a enviar es de Cero Pesos, debe revisar y volver a intentarlo.',
  };
}
