import { OpcionesAlerta } from 'src/services/alerta';

export interface Consulta {
  idCaso: string;
  cun: string;
  captcha?: string;
}

interface Reparo extends OpcionesAlerta {
  /** The field to empty, because its number can't be valid. */
  vaciar?: 'idCaso' | 'cun';
}

/**
 * Returns the first error in the search for a complaint. If the customer enters both numbers, only the CUN is
 * checked.
 */
export function reparoConsulta({ idCaso, cun, captcha }: Consulta): Reparo | undefined {
  if (!idCaso && !cun) {
    return {
      titulo: 'Error',
      mensaje: 'Debe indicar el número del caso o el CUN para realizar la busqueda',
    };
  }
  if (!captcha) {
    return {
      titulo: '¡Complete el reCAPTCHA!',
      mensaje: 'Por favor verifica que el reCAPTCHA este resulto correctamente',
    };
  }
  if (Number(cun || idCaso) !== 0) return undefined;
  const mensaje = 'Por favor ingrese un valor válido para realizar la consulta';
  return cun
    ? { titulo: 'CUN inválido', mensaje, vaciar: 'cun' }
    : { titulo: 'Número de caso inválido', mensaje, vaciar: 'idCaso' };
}
