import { hayPuente } from 'src/plataforma/telefono';
import { contex, Id } from './contex';
import { guardar, guardarConFotos } from './guardar';
import { Pendiente, Pendientes, reservarEspacio } from './pendientes';

/**
 * A payment at a gateway, from the moment when its customer leaves for it until its end is known, what
 * it was to pay for has been done and he has read it.
 *
 * The life of a payment that pays for a giro:
 *
 * | state              | what leads to it                      | what it means for the customer            |
 * | ------------------ | ------------------------------------- | ----------------------------------------- |
 * | `datosGiros`       | The customer leaves for the gateway.  | If the payment is approved while he is on |
 * |                    |                                       | the page of its outcome, the giro is sent |
 * |                    |                                       | at once. Later the app asks first.        |
 * | and `porConfirmar` | Meanwhile another giro is sent.       | The app always asks first.                |
 * | not stored         | The giro is being sent: a `Cobro`     | He reads that it was sent, or that the    |
 * |                    | takes the place of the payment.       | app doesn't know whether it was.          |
 * | `datosGiros` again | The back end wants a new log-in       | After the log-in the app asks whether to  |
 * |                    | before it looks at the giro.          | send the giro.                            |
 * | `giroPerdido`      | The back end refuses the giro, or the | The giro is never sent. If the payment is |
 * |                    | customer doesn't want it any more,    | approved, he reads that, and where to ask |
 * |                    | closes the session or stays away for  | for his money. The back end is notified   |
 * |                    | a week.                               | too.                                      |
 * | deleted            | The customer knows how it ended, and  | Nothing is left to do.                    |
 * |                    | the back end knows of a paid giro     |                                           |
 * |                    | that wasn't sent.                     |                                           |
 */
export interface Pago extends Pendiente {
  pasarela?: string;
  /** Checks the answers of a gateway that signs them, which wait until the back end has taken them. */
  publicKey?: string;
  respuestas?: string[];
  /** The customer has left its outcome before the end was known: only its approval is news. */
  visto?: boolean;
  /** A giro that is sent once it has been paid. */
  datosGiros?: unknown;
  /** Another giro has gone since: the customer is asked before this one goes too. */
  porConfirmar?: boolean;
  /** Its giro will never go: who has heard of that. */
  giroPerdido?: Partial<Record<'cliente' | 'servidor', boolean>>;
  /** It loads the wallet for a purchase, which may be made or not by the time that it comes through. */
  paraCompra?: boolean;
}

/** What a payment has of its own, besides where it is made. */
export type DatosPago = Omit<Pago, keyof Pendiente | 'pasarela'>;

export const pagos = new Pendientes<Pago>('pago');

/** The payment for which the customer has left this window, until he is received again. */
const FUERA = 'isPasarelaPago';
/** When he last left for one. */
const SALIDA = 'salida';
const HORA = 3_600_000;

/** Where there is no room for it, it fails: nobody may pay for what would be forgotten. */
export function empezarPago(idTransaccion: Id, pasarela: string, datos: DatosPago = {}): Pago {
  const { numero = '' } = contex;
  const pago = { ...datos, id: Number(idTransaccion), numero, pasarela, cuando: Date.now() };
  reservarEspacio();
  pagos.guardar(pago);
  return pago;
}

/** A giro goes out now: of those that still wait, one may be the same. */
export function confirmarLosDemas(): void {
  for (const pago of pagos.suyos()) pagos.cambiar(pago, { porConfirmar: true });
}

/** The customer has seen how it stands, and it waits on: he may still pay it. */
export function dejarPendiente(pago: Pago): void {
  pagos.cambiar(pago, { visto: true });
}

/** Of a giro that won't go its payment's number is left, for the help that the customer may need. */
export function perderGiro({ id, numero, cuando, pasarela }: Pago): void {
  pagos.guardar({ id, numero, cuando, pasarela, giroPerdido: {} });
}

/** Notes who knows that the giro won't be sent. Once both know, nothing is left to do for the payment. */
export function anotarEnterado(pago: Pago, quien: 'cliente' | 'servidor'): void {
  const giroPerdido = { ...pagos.buscar(pago.id)?.giroPerdido, [quien]: true };
  if (giroPerdido.cliente && giroPerdido.servidor) pagos.olvidar(pago);
  else pagos.cambiar(pago, { giroPerdido });
}

/** Nobody keeps other people's data for a customer who has closed his session. */
export function perderGiros(): void {
  for (const pago of pagos.suyos()) if (pago.datosGiros) perderGiro(pago);
}

/** Whoever opens the app clears what nobody has come back for. */
export function olvidarPagosViejos(): void {
  for (const pago of pagos.viejos()) {
    if (pago.datosGiros) perderGiro(pago);
    // Nobody is still paying it in another window.
    pagos.cambiar(pago, { visto: true });
  }
  pagos.olvidarViejos();
}

/** A giro's proof goes along: in a browser in the tab's own store, and a phone has it in memory. */
export function salirAPagar(pago: Pago): void {
  if (hayPuente()) guardar(sessionStorage, FUERA, pago);
  else guardarConFotos(FUERA, pago);
  sessionStorage.setItem(SALIDA, String(Date.now()));
}

/** The payment from which the customer comes back, once: what follows is no return any more. */
export function volverDePagar(): Pago | undefined {
  const pago = pagoFuera();
  sessionStorage.removeItem(FUERA);
  return pago;
}

/** Whether the customer has left this window for a gateway and hasn't been received yet. */
export function estaPagando(): boolean {
  return !!pagoFuera();
}

function pagoFuera(): Pago | undefined {
  return JSON.parse(sessionStorage.getItem(FUERA) ?? 'null') ?? undefined;
}

/** Whether a gateway may still lead back to this window, be it for the second time. */
export function puedeVolverDePagar(): boolean {
  return esperaDesdeLaSalida() > 0;
}

/** The customer knows how it ended: whoever comes to this window now may be somebody else. */
export function terminarVisita(): void {
  sessionStorage.removeItem(SALIDA);
}

/** How long the session still waits for a customer who is paying, whatever else would end it. */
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
 * A gateway may answer in the address that it leads back to. It doesn't say whom: only the payment whose
 * key fits its signature will take it. Whatever it has written there is gone before anybody else comes.
 */
export function recibirRespuesta(): void {
  // On a phone it leads to a window of its own.
  if (hayPuente()) return;
  if (/[?&]signature=/.test(location.search)) {
    const fuera = pagoFuera();
    const esperan = fuera?.publicKey ? [fuera] : pagos.todos().filter((pago) => pago.publicKey);
    for (const pago of esperan) anotarRespuesta(pago, location.href);
  }
  history.replaceState(history.state, '', location.pathname + location.hash);
}
