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
 * The session on this device: its record in `contex`, and in the tab's own store
 * what must outlive a reload. A log-in that waits for the device's code has a
 * token, but is no session yet.
 */

const FICHA = 'JWT';
const EXISTE = 'existe_login';
/** The record, while the page is away. */
const REGISTRO = 'sesion';
const POR_CONFIRMAR = 'porConfirmar';
/** The next start needs these; all the rest belongs to the customer who has left. */
const QUEDAN = ['numero', 'reloadPage', 'renovada', 'splash'];

/** Who has closed his session, for his other windows: one of them may be at a gateway. */
const CIERRE = 'cierre';
const cierres = new Pendientes<Pendiente>(CIERRE);

interface Guardada {
  contex: Contex;
  cuando: number;
  /** The page was gone for good, and not just out of sight. */
  cerrada: boolean;
}

/** What the code page needs to confirm a device or a number. */
export interface Activacion {
  tipoRegistro: string;
  /** The page that follows. */
  destino: string;
  /** A number that isn't the customer's yet. */
  numero?: string;
}

/** The token that every later request carries, and the code that it may still wait for. */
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

/** The customer closes his session wherever it is open in this browser. */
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

/** Leaves nothing of a session on this device, but for what waits for its customer. */
export function olvidarSesion(): void {
  const quedan = QUEDAN.map((clave) => [clave, sessionStorage.getItem(clave)] as const);
  sessionStorage.clear();
  for (const [clave, valor] of quedan) if (valor !== null) sessionStorage.setItem(clave, valor);
  empezarContexto();
}

/** A record for the customer who is yet to come: it knows the device alone. */
function empezarContexto(): void {
  deleteContext();
  write('navegador', funTraerNavegador());
  write('es_nativo', hayPuente() || undefined);
  write('so', sistemaTelefono());
  write('plataforma', nombresPlataforma());
  void identificadorDispositivo().then((id) => write('identificadorFisico', id));
}

/** Takes up again what a reload has interrupted, and sees that the next one can be taken up too. */
export function retomarSesion(): void {
  empezarContexto();
  olvidarPagosViejos();
  cobros.olvidarViejos();
  // At once: `olvidarViejos` would first give them today's date, and so end a session that goes on.
  cierres.viejos().forEach((viejo) => cierres.olvidar(viejo));
  recibirRespuesta();
  if (sessionStorage.getItem(FICHA)) retomar(sessionStorage.getItem(REGISTRO));
  // A page that is closed is told last of all that it is out of sight.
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
  // A phone's browser may end a page that is out of sight without another word.
  document.addEventListener('visibilitychange', () => dejar(false));
  // Or keep it as it is, and show it to whoever comes back from another site.
  window.addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
}

/** Whether a closed tab was opened again. Who does that may be somebody else. */
function reabierta({ cerrada, cuando }: Guardada): boolean {
  // A reload is on its way before the old page is gone.
  if (!cerrada || Date.now() - performance.now() <= cuando) return false;
  // Who went back to the gateway, and paid there after all, comes from its page.
  const [carga] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  const deOtraPagina = carga?.type === 'navigate' && !!document.referrer;
  return !(deOtraPagina && puedeVolverDePagar());
}

function retomar(registro: string | null): void {
  // A browser that opens with its tabs again may bring the token back alone.
  if (!registro) return olvidarSesion();
  const guardada = JSON.parse(registro) as Guardada;
  const { cuando, contex: anterior } = guardada;
  const cierre = cierres.buscar(Number(anterior.numero));
  // One that lies in the future was made by a clock that has been corrected since.
  if (cierre && cierre.cuando > cuando && cierre.cuando <= Date.now()) return olvidarSesion();
  // A phone may bring the app back the next day.
  const vencida = Date.now() - cuando > Number(anterior.timeOut);
  if (estaPagando() ? !esperaDelPago() : vencida || reabierta(guardada)) return olvidarSesion();
  restaurarContex({ ...contex, ...anterior });
  // Interrupted before the back end had told who the customer is: the home page asks again.
  if (!contex.usuario_nombre) write('existe_login', false);
  if (vencida) dejarSoloElPago();
}

function dejarSoloElPago(): void {
  write('soloPago', true);
  write('existe_login', false);
  sessionStorage.removeItem(EXISTE);
}
