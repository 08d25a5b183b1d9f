import { AwsClient } from 'aws4fetch';

export interface AccesoFirmado {
  accessKeyId: string;
  secretAccessKey: string;
  region: string;
  /** The name of the service, which is part of the signature. */
  service: string;
}

/** The service could not be reached or took too long, so there is no result. */
export class SinRespuesta extends Error {}

/** This device's clock is wrong, so the service rejected the signature and didn't process the request. */
export class RelojErrado extends SinRespuesta {}

const DE_OTRA_HORA = /Signature (expired|not yet current)/;

/** Calls a cloud service that identifies its callers by a signature. */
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
  // The answer's own text may contain the keys, so the error leaves it out.
  if (!respuesta.ok) throw new Error(`${respuesta.status} ${datos.__type ?? ''}`);
  return datos;
}
