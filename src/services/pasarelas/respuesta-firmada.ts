export interface ParametroNotificacion {
  paramName: string;
  paramValue: string;
}

export interface RespuestaFirmada {
  /** All parameters of the address, in their order. This includes the signature. */
  parametros: ParametroNotificacion[];
  firma: string;
  /** The text that the gateway has signed: all parameters except the signature. */
  texto: string;
}

/**
 * Reads the signed answer that a gateway writes into the return address. Values aren't decoded, because the
 * signature is only valid for the original text.
 */
export function leerRespuesta(direccion = ''): RespuestaFirmada {
  const [, consulta = ''] = direccion.split('?');
  const parametros = consulta
    .split('&')
    .filter(Boolean)
    .map((parte) => {
      const [paramName, paramValue = ''] = parte.split('=');
      // The signature comes last, so the fragment of the address may follow it, for example "#/tabs".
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
