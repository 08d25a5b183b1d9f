import { contex, Id } from './contex';
import { Pendiente, Pendientes } from './pendientes';

/**
 * A payment at a gateway, from the moment when its customer leaves for it until its end is known
 * and what it was to pay for has been done.
 */
export interface Pago extends Pendiente {
  pasarela?: string;
  /** Checks the answers of a gateway that signs them, which wait until the back end has taken them. */
  publicKey?: string;
  respuestas?: string[];
  /** The customer has left the outcome while the payment was pending. */
  visto?: boolean;
  /** A giro that is sent once it has been paid. */
  datosGiros?: unknown;
  /** Time has passed, or another giro has gone: the customer is asked before this one goes too. */
  porConfirmar?: boolean;
  /** The wallet was loaded for a purchase, which is still to be made. */
  paraCompra?: boolean;
}

/** What a payment has of its own, besides where it is made. */
export type DatosPago = Omit<Pago, keyof Pendiente | 'pasarela'>;

export const pagos = new Pendientes<Pago>('pago');

// Of the payment that this window is about, the session knows the number.
const EN_CURSO = 'idTransaccion';
/** The customer is at the gateway, or on the way back. */
const FUERA = 'isPasarelaPago';
const SALIDA = 'salida';
const HORA = 3_600_000;

export function empezarPago(idTransaccion: Id, datos: DatosPago = {}): Pago {
  const { numero = '', pasarela } = contex;
  const pago = { ...datos, id: Number(idTransaccion), numero, pasarela, cuando: Date.now() };
  pagos.guardar(pago);
  sessionStorage.setItem(EN_CURSO, String(idTransaccion));
  return pago;
}

export function pagoEnCurso(): Pago | undefined {
  return pagos.buscar(Number(sessionStorage.getItem(EN_CURSO)));
}

/** Takes up a payment that the customer had left behind. */
export function retomarPago(pago: Pago): void {
  pagos.cambiar(pago, { porConfirmar: true });
  sessionStorage.setItem(EN_CURSO, String(pago.id));
}

/** A giro goes out now: of those that still wait, one may be the same. */
export function confirmarLosDemas(): void {
  for (const pago of pagos.suyos()) pagos.cambiar(pago, { porConfirmar: true });
}

/** Its end is known, or it was given up: what it was to pay for must not happen any more. */
export function terminarPago(): void {
  const pago = pagoEnCurso();
  if (pago) pagos.olvidar(pago);
  sessionStorage.removeItem(EN_CURSO);
  volverDePagar();
}

/**
 * The customer has seen how it stands. Where something still depends on its end, it waits on: he may
 * go back to the gateway and pay.
 */
export function dejarPago(): void {
  const pago = pagoEnCurso();
  terminarPago();
  if (pago?.publicKey || pago?.datosGiros) pagos.guardar({ ...pago, visto: true });
}

export function anotarRespuesta(pago: Pago, respuesta: string): void {
  pagos.cambiar(pago, { respuestas: [...(pago.respuestas ?? []), respuesta] });
}

export function salirAPagar(): void {
  sessionStorage.setItem(FUERA, 'true');
  sessionStorage.setItem(SALIDA, String(Date.now()));
}

export function volverDePagar(): void {
  sessionStorage.removeItem(FUERA);
}

/** Whether the customer has left this window for a gateway and hasn't been received yet. */
export function estaPagando(): boolean {
  return sessionStorage.getItem(FUERA) === 'true';
}

/** How long the session still waits for a customer who is paying, whatever else would end it. */
export function esperaDelPago(): number {
  const salida = Number(sessionStorage.getItem(SALIDA));
  return estaPagando() ? Math.max(0, salida + HORA - Date.now()) : 0;
}

/**
 * A gateway may answer in the address that it leads back to, where it stands once. It doesn't say
 * whom: only the payment whose key fits its signature will take it.
 */
export function recibirRespuesta(): void {
  if (!/[?&]signature=/.test(location.search)) return;
  const enCurso = pagoEnCurso();
  const esperan = enCurso?.publicKey ? [enCurso] : pagos.todos().filter((pago) => pago.publicKey);
  for (const pago of esperan) anotarRespuesta(pago, location.href);
  history.replaceState(history.state, '', location.pathname + location.hash);
}
