import { Contex, contex, sinRostro } from './contex';

/**
 * A customer's last visit to a payment gateway, until its outcome has been seen and what it was
 * to pay for has been done. The session keeps it for a reload and for the way back; a copy under
 * the customer's number waits for the next log-in, should the session or its window be gone.
 */
const CLAVES = [
  'idTransaccion',
  // The session's record as the customer left it.
  'context',
  'salida',
  // Checks the answer of a gateway that signs it, which waits until the back end has taken it.
  'publicKey',
  'respuesta',
  // The customer has left the outcome while the payment was pending.
  'vista',
  // A giro that is sent once it has been paid.
  'isPagoDirectoGiro',
  'datosGiros',
  // The wallet was loaded for a purchase, which is still to be made.
  'paraCompra',
] as const;
export type VisitaGuardada = Partial<Record<(typeof CLAVES)[number], string>>;

/** The customer is at the gateway, or on the way back. */
const FUERA = 'isPasarelaPago';
/** The last payment that a giro was sent for. */
const GASTADO = 'pagoGastado';
const HORA = 3_600_000;

const copiaDe = (numero = '') => `visita-${numero}`;

export function visitaGuardada(): VisitaGuardada {
  const datos = CLAVES.map((clave) => [clave, sessionStorage.getItem(clave)] as const);
  return Object.fromEntries(datos.filter(([, valor]) => valor !== null));
}

/** Nothing of an earlier visit stays: it was given up, and what it was to pay for must not happen. */
export function guardarVisita(datos: VisitaGuardada): VisitaGuardada {
  olvidarVisita();
  const context = JSON.stringify(contex, sinRostro);
  return anotarEnVisita({ context, salida: String(Date.now()), ...datos });
}

export function anotarEnVisita(datos: VisitaGuardada): VisitaGuardada {
  const visita = { ...visitaGuardada(), ...datos };
  for (const [clave, valor] of Object.entries(visita)) sessionStorage.setItem(clave, valor);
  copiarVisita(visita);
  return visita;
}

/** For its customer's next session alone. Others may use the browser until then: the record stays out. */
export function copiarVisita(visita: VisitaGuardada): void {
  const { numero, pasarela } = contexGuardado(visita) ?? {};
  const context = JSON.stringify({ numero, pasarela });
  localStorage.setItem(copiaDe(numero), JSON.stringify({ ...visita, context }));
}

/** Takes up what the customer who has just come in was waiting for. */
export function retomarVisita(): void {
  const copia = localStorage.getItem(copiaDe(contex.numero));
  if (copia && !pagoGuardado()) anotarEnVisita(JSON.parse(copia) as VisitaGuardada);
}

export function olvidarVisita(): void {
  for (const clave of CLAVES) sessionStorage.removeItem(clave);
  localStorage.removeItem(copiaDe(contex.numero));
  volverDePagar();
}

/**
 * The customer has seen the outcome. Where the back end learns it from the app alone, he may still
 * go back to the gateway and pay, or its answer hasn't been taken yet.
 */
export function darVisitaPorVista(): void {
  if (visitaGuardada().publicKey) anotarEnVisita({ vista: 'true' });
  else olvidarVisita();
}

export function salirAPagar(): void {
  localStorage.setItem(FUERA, 'true');
}

export function volverDePagar(): void {
  localStorage.removeItem(FUERA);
}

/** The payment whose outcome the customer hasn't seen yet; 0 is none. */
export function pagoGuardado(): number {
  return Number(sessionStorage.getItem('idTransaccion')) || 0;
}

/** Whether the customer has left for a gateway and hasn't been received yet. */
export function estaPagando(): boolean {
  return pagoGuardado() > 0 && localStorage.getItem(FUERA) === 'true';
}

/** How long the session still waits for a customer who is paying, whatever else would end it. */
export function esperaDelPago(): number {
  return estaPagando() ? Math.max(0, Number(visitaGuardada().salida) + HORA - Date.now()) : 0;
}

/** The session's record as it was when the customer left, if it was saved. */
export function contexGuardado({ context = 'null' } = visitaGuardada()): Contex | undefined {
  try {
    return (JSON.parse(context) as Contex | null) ?? undefined;
  } catch {
    return undefined;
  }
}

/** A gateway may answer in the address that it leads back to. It stands there once. */
export function recibirRespuesta(): void {
  if (!visitaGuardada().publicKey || !location.search) return;
  anotarEnVisita({ respuesta: location.href });
  history.replaceState(history.state, '', location.pathname + location.hash);
}

/** A payment sends one giro, whatever is reloaded and whichever window asks. */
export function gastarPago(): void {
  localStorage.setItem(GASTADO, String(pagoGuardado()));
}

/** The back end hasn't even looked at the giro. */
export function devolverPago(): void {
  localStorage.removeItem(GASTADO);
}

export function pagoGastado(): boolean {
  return localStorage.getItem(GASTADO) === String(pagoGuardado());
}
