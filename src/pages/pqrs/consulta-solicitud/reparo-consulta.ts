import { OpcionesAlerta } from 'src/services/alerta';

export interface Consulta {
  idCaso: string;
  cun: string;
  captcha?: string;
}

interface Reparo extends OpcionesAlerta {
  /** The number that can't be right, and has to be typed anew. */
  vaciar?: 'idCaso' | 'cun';
}

/** What keeps a complaint from being asked for. With both numbers, the CUN is looked at. */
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
