import ajustes from 'ajustes';

const ESPERA = 30_000;

/** Asks an external site for the customer's IP address. Ad blockers may block this request. */
export async function ipPublica(): Promise<string> {
  const corte = new AbortController();
  const reloj = setTimeout(() => corte.abort(), ESPERA);
  try {
    const respuesta = await fetch(`${ajustes.IP_PUBLICA_URL}?format=json`, {
      signal: corte.signal,
    });
    if (!respuesta.ok) throw new Error(`The address look-up answered ${respuesta.status}`);
    return ((await respuesta.json()) as { ip: string }).ip;
  } finally {
    clearTimeout(reloj);
  }
}
