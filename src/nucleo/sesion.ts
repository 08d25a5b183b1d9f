import { identificadorDispositivo } from 'src/plataforma/dispositivo';
import { funTraerNavegador } from 'src/plataforma/navegador-web';
import { hayPuente, nombresPlataforma, sistemaTelefono } from 'src/plataforma/telefono';
import { Contex, contex, deleteContext, restaurarContex, write } from './contex';
import { cobros } from './cobros';
import { guardar } from './guardar';
import {
  esperaDelPago,
  estaPagando,
  olvidarPagosViejos,
  perderGiros,
  puedeVolverDePagar,
  recibirRespuesta,
} from './pagos';
import { Pendiente, Pendientes } from './pendientes';

/**
 * The customer's session. Each browser tab has its own. Its record is `contex`, and sessionStorage keeps the
 * data that must survive a reload. A customer who must still confirm the device with a code has a session
 * token, but no session yet.
 */

const FICHA = 'JWT';
const EXISTE = 'existe_login';
/** The key in sessionStorage under which `contex` survives a reload. */
const REGISTRO = 'sesion';
const POR_CONFIRMAR = 'porConfirmar';
/**
 * These keys stay when a session ends, because the next log-in or the next start of the app needs them. All
 * others belong to the customer who has left.
 */
const QUEDAN = ['numero', 'reloadPage', 'renovada', 'splash'];

/**
 * The name of the records that tell the other tabs that the customer has closed the session. They are kept in
 * localStorage, because a tab that shows a gateway can only read them after its return to the app.
 */
const CIERRE = 'cierre';
const cierres = new Pendientes<Pendiente>(CIERRE);

interface Guardada {
  contex: Contex;
  cuando: number;
  /** The page was closed or left, and not only hidden. */
  cerrada: boolean;
}

/** The data that the page for one-time codes needs to confirm a device or a number. */
export interface Activacion {
  tipoRegistro: string;
  /** The page that opens after the code has been accepted. */
  destino: string;
  /** The number to confirm, if it isn't the customer's yet. */
  numero?: string;
}

/**
 * Stores the session token, which all later requests to the back end contain. `porConfirmar` is set if the
 * customer must still enter a one-time code.
 */
export function guardarFicha(jwt: string, porConfirmar?: Activacion): void {
  sessionStorage.setItem(FICHA, jwt);
  if (porConfirmar) guardar(sessionStorage, POR_CONFIRMAR, porConfirmar);
  else olvidarActivacion();
}

export function olvidarActivacion(): void {
  sessionStorage.removeItem(POR_CONFIRMAR);
}

export function activacionPendiente(): Activacion | undefined {
  const guardada = sessionStorage.getItem(POR_CONFIRMAR);
  return guardada ? (JSON.parse(guardada) as Activacion) : undefined;
}

export function abrirSesion(): void {
  write('existe_login', true);
  sessionStorage.setItem(EXISTE, 'true');
}

export function haySesion(): boolean {
  return Boolean(sessionStorage.getItem(EXISTE) && sessionStorage.getItem(FICHA));
}

/** Closes the session in the customer's other tabs, and gives up the giros that wait for their payment. */
export function cerrarEnOtrasVentanas(): void {
  perderGiros();
  const { numero = '' } = contex;
  cierres.guardarSiCabe({ id: Number(numero), numero, cuando: Date.now() });
}

export function alCerrarEnOtraVentana(cerrar: () => void): void {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (newValue && key === `${CIERRE}-${Number(contex.numero)}`) cerrar();
  });
}

/**
 * Deletes the session in this tab, without telling the back end. The payments and charges in localStorage
 * stay, because they wait for their customer.
 */
export function olvidarSesion(): void {
  const quedan = QUEDAN.map((clave) => [clave, sessionStorage.getItem(clave)] as const);
  sessionStorage.clear();
  for (const [clave, valor] of quedan) if (valor !== null) sessionStorage.setItem(clave, valor);
  empezarContexto();
}

/** Starts a record for the next customer, which contains only what is known about the device. */
function empezarContexto(): void {
  deleteContext();
  write('navegador', funTraerNavegador());
  write('es_nativo', hayPuente() || undefined);
  write('so', sistemaTelefono());
  write('plataforma', nombresPlataforma());
  void identificadorDispositivo().then((id) => write('identificadorFisico', id));
}

/**
 * Runs when the app starts. Restores the session after a reload, and saves it each time the page is hidden or
 * closed.
 */
export function retomarSesion(): void {
  empezarContexto();
  olvidarPagosViejos();
  cobros.olvidarViejos();
  // Deletes old log-out records at once. `olvidarViejos` would first give them today's date, and a log-out
  // with today's date ends a session that is still open.
  cierres.viejos().forEach((viejo) => cierres.olvidar(viejo));
  recibirRespuesta();
  if (sessionStorage.getItem(FICHA)) retomar(sessionStorage.getItem(REGISTRO));
  // When a page is closed, `visibilitychange` comes after `pagehide`, and must not overwrite what was saved.
  let ida = false;
  const dejar = (cerrada: boolean) => {
    if (ida || !sessionStorage.getItem(FICHA)) return;
    const sesion: Guardada = { contex, cuando: Date.now(), cerrada };
    guardar(sessionStorage, REGISTRO, sesion);
  };
  window.addEventListener('pagehide', () => {
    dejar(true);
    ida = true;
  });
  // A phone's browser may close a hidden page without any further event.
  document.addEventListener('visibilitychange', () => dejar(false));
  // A browser may also keep the page in memory and show it again when somebody comes back from another site.
  // The reload checks whether the session may go on.
  window.addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
}

/** Tells whether a closed tab was opened again. Another person may have opened it, so the session must end. */
function reabierta({ cerrada, cuando }: Guardada): boolean {
  // During a reload, the new page begins to load before the old one is closed. So this isn't a reopened tab.
  if (!cerrada || Date.now() - performance.now() <= cuando) return false;
  // The customer may go back to the gateway and pay there after all. The app is then opened from the
  // gateway's page.
  const [carga] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  const deOtraPagina = carga?.type === 'navigate' && !!document.referrer;
  return !(deOtraPagina && puedeVolverDePagar());
}

function retomar(registro: string | null): void {
  // A browser that restores its tabs may bring back the session token without the record.
  if (!registro) return olvidarSesion();
  const guardada = JSON.parse(registro) as Guardada;
  const { cuando, contex: anterior } = guardada;
  const cierre = cierres.buscar(Number(anterior.numero));
  // A time in the future comes from a clock that was wrong and has been corrected since.
  if (cierre && cierre.cuando > cuando && cierre.cuando <= Date.now()) return olvidarSesion();
  // A phone may bring the app back the next day, when the session has expired.
  const vencida = Date.now() - cuando > Number(anterior.timeOut);
  if (estaPagando() ? !esperaDelPago() : vencida || reabierta(guardada)) return olvidarSesion();
  restaurarContex({ ...contex, ...anterior });
  // The reload came before the back end had sent the customer's name. The home page asks for it again.
  if (!contex.usuario_nombre) write('existe_login', false);
  if (vencida) dejarSoloElPago();
}

function dejarSoloElPago(): void {
  write('soloPago', true);
  write('existe_login', false);
  sessionStorage.removeItem(EXISTE);
}
