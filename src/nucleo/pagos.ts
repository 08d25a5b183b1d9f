import { hayPuente } from 'src/plataforma/telefono';
import { contex, Id } from './contex';
import { guardar, guardarConFotos } from './guardar';
import { Pendiente, Pendientes, reservarEspacio } from './pendientes';

/**
 * A payment at a gateway. It stays in localStorage while the app may still have to tell the customer about it.
 * `olvidarPagosViejos` deletes old payments.
 *
 * The states of a payment for a giro:
 *
 * | State              | What leads to it                      | What it means for the customer             |
 * | ------------------ | ------------------------------------- | ------------------------------------------ |
 * | `datosGiros`       | The customer goes to the gateway.     | The giro is sent when the payment is       |
 * |                    |                                       | approved. A customer who returns later is  |
 * |                    |                                       | asked first.                               |
 * | `datosGiros` and   | Another giro is sent in the meantime. | The app always asks before it sends this   |
 * | `porConfirmar`     |                                       | giro.                                      |
 * | deleted; a `Cobro` | The giro is being sent.               | The customer is told whether it was sent,  |
 * | exists             |                                       | or that the app doesn't know.              |
 * | `giroPerdido`      | The back end rejects the giro, or the | The giro is never sent. If the payment was |
 * |                    | customer cancels it, closes the       | approved, the customer is told where to    |
 * |                    | session or doesn't return for a week. | ask for the money.                         |
 */
export interface Pago extends Pendiente {
  pasarela?: string;
  /**
   * Some gateways sign their answers. This key checks the signature. `respuestas` holds the answers until the
   * back end has accepted them.
   */
  publicKey?: string;
  respuestas?: string[];
  /**
   * The customer knows that the payment may be pending, or a week has passed. From now on, the app only
   * reports its approval.
   */
  visto?: boolean;
  /**
   * The page with the result was closed before it could show one. The app then also reports a rejection,
   * although the payment is `visto`.
   */
  sinResultado?: boolean;
  /** The giro that is sent when the payment has been approved. */
  datosGiros?: unknown;
  /**
   * The app asks the customer before it sends this giro. They may have sent the money in another way since the
   * payment began.
   */
  porConfirmar?: boolean;
  /** The giro will never be sent. Records whether the customer and the back end have been informed. */
  giroPerdido?: Partial<Record<'cliente' | 'servidor', boolean>>;
  /**
   * The payment tops up the wallet for a purchase. When the payment is approved, the customer may already
   * have made this purchase or given it up.
   */
  paraCompra?: boolean;
}

export type DatosPago = Omit<Pago, keyof Pendiente | 'pasarela'>;

export const pagos = new Pendientes<Pago>('pago');

/** The key in sessionStorage of the payment for which the customer has gone to a gateway. */
const FUERA = 'isPasarelaPago';
/** The key in sessionStorage of the time when the customer last left for a gateway. */
const SALIDA = 'salida';
const HORA = 3_600_000;

/** Throws if localStorage is full: the customer must not pay for something that the app would forget. */
export function empezarPago(idTransaccion: Id, pasarela: string, datos: DatosPago = {}): Pago {
  const { numero = '' } = contex;
  const pago = { ...datos, id: Number(idTransaccion), numero, pasarela, cuando: Date.now() };
  reservarEspacio();
  pagos.guardar(pago);
  return pago;
}

/**
 * Runs when a giro is sent. Another stored payment may be for the same giro, so the app must ask the customer
 * before it sends that one too.
 */
export function confirmarLosDemas(): void {
  for (const pago of pagos.suyos()) pagos.cambiar(pago, { porConfirmar: true });
}

/**
 * Keeps a payment that may still be approved. From now on, the app only reports its approval, or with
 * `sinResultado` also its rejection.
 */
export function dejarPendiente(pago: Pago, sinResultado = false): void {
  pagos.cambiar(pago, { visto: true, sinResultado });
}

/**
 * Deletes the data of a giro that won't be sent. The number of its payment stays, because the customer may
 * need it to ask for help.
 */
export function perderGiro({ id, numero, cuando, pasarela }: Pago): void {
  pagos.guardar({ id, numero, cuando, pasarela, giroPerdido: {} });
}

/**
 * Notes that the customer or the back end knows that the giro won't be sent. When both know, the payment is
 * deleted.
 */
export function anotarEnterado(pago: Pago, quien: 'cliente' | 'servidor'): void {
  const giroPerdido = { ...pagos.buscar(pago.id)?.giroPerdido, [quien]: true };
  if (giroPerdido.cliente && giroPerdido.servidor) pagos.olvidar(pago);
  else pagos.cambiar(pago, { giroPerdido });
}

/**
 * Runs when the customer logs out in the account menu: the beneficiaries' data must not stay in the browser.
 */
export function perderGiros(): void {
  for (const pago of pagos.suyos()) if (pago.datosGiros) perderGiro(pago);
}

/** Runs when the app starts. After a week, a giro is given up. After another week, any payment is deleted. */
export function olvidarPagosViejos(): void {
  for (const pago of pagos.viejos()) {
    if (pago.datosGiros) perderGiro(pago);
    // Without `visto`, a rejected payment stays stored, because the customer may still be at the gateway in
    // another tab. After a week this is no longer possible.
    pagos.cambiar(pago, { visto: true });
  }
  pagos.olvidarViejos();
}

/**
 * Remembers the payment until the customer comes back. A browser leaves the app's page, so the photo for a
 * giro is stored too. On a phone the app keeps running, with the photo in memory.
 */
export function salirAPagar(pago: Pago): void {
  if (hayPuente()) guardar(sessionStorage, FUERA, pago);
  else guardarConFotos(FUERA, pago);
  sessionStorage.setItem(SALIDA, String(Date.now()));
}

/**
 * Returns the payment from which the customer comes back. Later calls return nothing, because a reload isn't
 * another return from the gateway.
 */
export function volverDePagar(): Pago | undefined {
  const pago = pagoFuera();
  sessionStorage.removeItem(FUERA);
  return pago;
}

/** Tells whether the customer has gone from this tab to a gateway and hasn't come back yet. */
export function estaPagando(): boolean {
  return !!pagoFuera();
}

function pagoFuera(): Pago | undefined {
  return JSON.parse(sessionStorage.getItem(FUERA) ?? 'null') ?? undefined;
}

/**
 * Tells whether the customer may still come to this tab from a gateway. This can happen twice: the customer may
 * come back without paying, return to the gateway's page and pay there.
 */
export function puedeVolverDePagar(): boolean {
  return esperaDesdeLaSalida() > 0;
}

/**
 * Runs when the customer has seen how the payment ended. If the gateway's page opens the app after that, the
 * session ends, because another person may be at the browser.
 */
export function terminarVisita(): void {
  sessionStorage.removeItem(SALIDA);
}

/** How many milliseconds the session still waits for a customer who is at a gateway. */
export function esperaDelPago(): number {
  return estaPagando() ? esperaDesdeLaSalida() : 0;
}

function esperaDesdeLaSalida(): number {
  return Math.max(0, Number(sessionStorage.getItem(SALIDA)) + HORA - Date.now());
}

export function anotarRespuesta(pago: Pago, respuesta: string): void {
  const { respuestas = [] } = pagos.buscar(pago.id) ?? {};
  pagos.cambiar(pago, { respuestas: [...respuestas, respuesta] });
}

/**
 * Reads the signed answer that a gateway may write into the address when it leads back to the app. The answer
 * doesn't name its payment, so each payment to which it may belong keeps it. Then the address is cleaned, so
 * that the next person at the browser doesn't find the answer there.
 */
export function recibirRespuesta(): void {
  // On a phone the gateway leads back inside the in-app browser, not to this page.
  if (hayPuente()) return;
  if (/[?&]signature=/.test(location.search)) {
    const fuera = pagoFuera();
    const esperan = fuera?.publicKey ? [fuera] : pagos.todos().filter((pago) => pago.publicKey);
    for (const pago of esperan) anotarRespuesta(pago, location.href);
  }
  history.replaceState(history.state, '', location.pathname + location.hash);
}
