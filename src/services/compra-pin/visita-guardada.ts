import { Contex, restaurarContex } from 'src/nucleo/contex';

/** What the session keeps of a visit to a payment gateway, for the page that shows its outcome. */
const CLAVES = [
  'idTransaccion',
  'context',
  // Checks the answer of a gateway that signs it.
  'publicKey',
  // A giro that is sent once it has been paid.
  'isPagoDirectoGiro',
  'datosGiros',
] as const;

export type ClavesVisita = Partial<Record<(typeof CLAVES)[number], string>>;

/** Nothing of an earlier visit stays: it was given up, and what it was to pay for must not happen. */
export function guardarVisita(claves: ClavesVisita): void {
  olvidarVisita();
  for (const [clave, valor] of Object.entries(claves)) sessionStorage.setItem(clave, valor);
}

export function olvidarVisita(): void {
  for (const clave of CLAVES) sessionStorage.removeItem(clave);
  localStorage.removeItem('isPasarelaPago');
}

/** The payment whose outcome the customer hasn't seen yet; 0 is none. */
export function pagoGuardado(): number {
  return Number(sessionStorage.getItem('idTransaccion')) || 0;
}

/** What is sent once it has been paid. */
export function giroPorPagar<G>(): G | undefined {
  try {
    return (JSON.parse(sessionStorage.getItem('datosGiros') ?? 'null') as G | null) ?? undefined;
  } catch {
    return undefined;
  }
}

/** The session context as it was when the customer left, if it was saved. */
export function contexGuardado(
  sesion: Pick<Storage, 'getItem'> = sessionStorage,
): Contex | undefined {
  try {
    return (JSON.parse(sesion.getItem('context') ?? 'null') as Contex | null) ?? undefined;
  } catch {
    return undefined;
  }
}

export function retomarContex(): void {
  const guardado = contexGuardado();
  if (guardado) restaurarContex(guardado);
}
