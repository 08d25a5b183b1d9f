import { AwsClient } from 'aws4fetch';

export interface AccesoFirmado {
  accessKeyId: string;
  secretAccessKey: string;
  region: string;
  /** The service's name, as it is signed. */
  service: string;
}

/** A refusal: what kind it is, without the text, which may quote the keys. */
export class FalloFirmado extends Error {
  constructor(
    readonly estado: number,
    readonly tipo: string,
  ) {
    super(`${estado} ${tipo}`);
  }
}

/** Calls an operation of a cloud service that knows its callers by their signature. */
export async function pedirFirmado<R>(
  url: string,
  operacion: string,
  cuerpo: unknown,
  acceso: AccesoFirmado,
  espera: number,
): Promise<R> {
  const cliente = new AwsClient({ ...acceso, retries: 0 });
  const respuesta = await cliente.fetch(new URL(url, location.href), {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-amz-json-1.1', 'X-Amz-Target': operacion },
    body: JSON.stringify(cuerpo),
    signal: AbortSignal.timeout(espera),
  });
  const datos = (await respuesta.json().catch(() => ({}))) as R & { __type?: string };
  if (!respuesta.ok) throw new FalloFirmado(respuesta.status, String(datos.__type ?? ''));
  return datos;
}
