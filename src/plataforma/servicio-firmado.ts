import { AwsClient } from 'aws4fetch';

export interface AccesoFirmado {
  accessKeyId: string;
  secretAccessKey: string;
  region: string;
  /** The service's name, as it is signed. */
  service: string;
}

/** The service was out of reach, too slow or cut off: it has decided nothing. */
export class SinRespuesta extends Error {}

/** Nor has it looked at what was signed at another hour than its own: this device's clock is off. */
export class RelojErrado extends SinRespuesta {}

const DE_OTRA_HORA = /Signature (expired|not yet current)/;

/** Calls an operation of a cloud service that knows its callers by their signature. */
export async function pedirFirmado<R>(
  url: string,
  operacion: string,
  cuerpo: unknown,
  acceso: AccesoFirmado,
  espera: number,
): Promise<R> {
  const cliente = new AwsClient({ ...acceso, retries: 0 });
  const corte = new AbortController();
  setTimeout(() => corte.abort(), espera);
  let respuesta: Response;
  let datos: R & { __type?: string };
  try {
    respuesta = await cliente.fetch(new URL(url, location.href), {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-amz-json-1.1', 'X-Amz-Target': operacion },
      body: JSON.stringify(cuerpo),
      signal: corte.signal,
    });
    datos = await respuesta.json();
  } catch {
    throw new SinRespuesta();
  }
  if (!respuesta.ok && DE_OTRA_HORA.test(JSON.stringify(datos))) throw new RelojErrado();
  // Without the refusal's own text, which may quote the keys.
  if (!respuesta.ok) throw new Error(`${respuesta.status} ${datos.__type ?? ''}`);
  return datos;
}
