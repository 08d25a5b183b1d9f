export interface ParametroNotificacion {
  paramName: string;
  paramValue: string;
}

export interface RespuestaFirmada {
  /** All of them, in the order of the address. */
  parametros: ParametroNotificacion[];
  firma: string;
  /** What the signature is for. */
  texto: string;
}

/** What the gateway has written into the address that it leads back to, exactly as it stands there. */
export function leerRespuesta(direccion = ''): RespuestaFirmada {
  const [, consulta = ''] = direccion.split('?');
  const parametros = consulta
    .split('&')
    .filter(Boolean)
    .map((parte) => {
      const [paramName, paramValue = ''] = parte.split('=');
      // The last value is followed by the address's own end.
      return { paramName, paramValue: esFirma(paramName) ? paramValue.split('#')[0] : paramValue };
    });
  return {
    parametros,
    firma: parametros.filter(({ paramName }) => esFirma(paramName)).at(-1)?.paramValue ?? '',
    texto: parametros
      .filter(({ paramName }) => !esFirma(paramName))
      .map(({ paramName, paramValue }) => `${paramName}=${paramValue}`)
      .join('&'),
  };
}

const esFirma = (nombre: string) => nombre === 'signature';
