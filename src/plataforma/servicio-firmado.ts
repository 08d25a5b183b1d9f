import { AwsClient } from 'aws4fetch';

export interface AccesoFirmado {
  accessKeyId: string;
  secretAccessKey: string;
  region: string;
  /** The service's name, as it is signed. */
  service: string;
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
  const corte = new AbortController();
  setTimeout(() => corte.abort(), espera);
  const respuesta = await cliente.fetch(new URL(url, location.href), {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-amz-json-1.1', 'X-Amz-Target': operacion },
    body: JSON.stringify(cuerpo),
    signal: corte.signal,
  });
  const datos = (await respuesta.json().catch(() => ({}))) as R & { __type?: string };
  // Without the refusal's own text, which may quote the keys.
  if (!respuesta.ok) throw new Error(`${respuesta.status} ${datos.__type ?? ''}`);
  return datos;
}
