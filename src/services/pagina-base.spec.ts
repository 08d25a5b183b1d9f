/*
 * Checks how a page reacts to failures, runs single tasks and asks questions in a modal.
 * `preparar` builds a page on fake services that write their calls to `pasos`, so a test can
 * compare the effects and their order as one list. Failure handling goes on after the call
 * returns, so those tests wait with `reposar` before they read the list.
 */
import { TestBed } from '@angular/core/testing';
import { deleteContext, write } from 'src/nucleo/contex';
import { ModalAbierto, ModalController } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { AlertaProvider } from './alerta';
import { CerrarSesionProvider } from './cerrar-sesion';
import { PaginaBase } from './pagina-base';

/**
 * Redeclares `unaVez` as public, so that the tests can call it from outside the class.
 */
class PaginaDePrueba extends PaginaBase {
  override unaVez = super.unaVez;
}

/** Creates a page that records its calls in `pasos`. Its notices close at once. */
function preparar() {
  const pasos: string[] = [];
  // Makes a fake method that records its name and first argument, with objects as JSON. A call
  // without an argument leaves just the name, because `join` turns undefined into an empty text
  // and `trim` removes the space.
  const anotar =
    (nombre: string, resultado: unknown = '') =>
    async (dato?: unknown) => {
      pasos.push([nombre, typeof dato === 'object' ? JSON.stringify(dato) : dato].join(' ').trim());
      return resultado;
    };
  const avisos = { informacion: anotar('informacion'), alerta: anotar('alerta') };
  const navCtrl = {
    setRoot: anotar('setRoot'),
    popToRoot: anotar('popToRoot'),
  };
  // `cerradas` is a plain counter that a test can raise itself, as if a session had ended.
  const cierre = {
    cerradas: 0,
    funCerrarSesion: anotar('funCerrarSesion'),
    inhabitarSesion: anotar('inhabitarSesion'),
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: AlertaProvider, useValue: { ...avisos, error: anotar('error') } },
      { provide: CerrarSesionProvider, useValue: cierre },
      { provide: ModalController, useValue: { cerrarListas: () => undefined } },
      { provide: NavController, useValue: navCtrl },
    ],
  });
  return { pagina: TestBed.runInInjectionContext(() => new PaginaDePrueba()), pasos };
}

const fallo = (retorno: number) => ({
  retorno,
  tituloAlerta: 'Título',
  error: { mensaje: 'Del servidor' },
});
const ERROR = 'error {"titulo":"Título","mensaje":"Del servidor"}';
/**
 * A timer runs after the pending promise callbacks, so the chains of the instant fakes are
 * finished by then.
 */
const reposar = () => new Promise((listo) => setTimeout(listo));

// `existe_login` would otherwise pass from one case to the next.
beforeEach(() => deleteContext());

it.each<[number, boolean, string[]]>([
  // `retorno`, whether a home page was opened in this session, what happens
  [0, false, [ERROR, 'funCerrarSesion']],
  [0, true, [ERROR, 'popToRoot']],
  [1, true, ['sigue']],
  [2, true, [ERROR, 'funCerrarSesion']],
  [3, true, ['setRoot NewVersionPage']],
  [4, true, [ERROR, 'inhabitarSesion']],
])('a failure with retorno %i (logged in: %s)', async (retorno, existeLogin, esperado) => {
  write('existe_login', existeLogin);
  const { pagina, pasos } = preparar();
  // Not awaited, because 'sigue' is expected only for `retorno` 1. In the other cases the caller
  // must not continue.
  void pagina.validarCodError(fallo(retorno)).then(() => pasos.push('sigue'));
  await reposar();
  expect(pasos).toEqual(esperado);
});

// `enSeguida` must run before the notice, and `alCerrar` after it closes. The second cause has no
// `retorno` and appears as an alert.
it.each<[unknown, string]>([
  [fallo(1), 'informacion {"mensaje":"Del servidor"}'],
  [{ mensaje: 'Sin lugar' }, 'alerta {"mensaje":"Sin lugar"}'],
])('shows the failure %j and then continues', async (causa, aviso) => {
  const { pagina, pasos } = preparar();
  pagina.mostrarFallo(causa, {
    enSeguida: () => pasos.push('en seguida'),
    alCerrar: () => pasos.push('al cerrar'),
  });
  await reposar();
  expect(pasos).toEqual(['en seguida', aviso, 'al cerrar']);
});

it('does not show the failure of one customer to the next customer', async () => {
  const { pagina, pasos } = preparar();
  // The page was created while the counter was still 0, so its failure now belongs to a session
  // that has ended.
  TestBed.inject(CerrarSesionProvider).cerradas++;
  pagina.mostrarFallo(fallo(2));
  await reposar();
  expect(pasos).toEqual([]);
});

it('runs one task at a time, and accepts a new one after a failure', async () => {
  const { pagina } = preparar();
  // Keeps the first task open until the test rejects it. Meanwhile the second call must get
  // undefined instead of 'segunda'.
  let terminar!: (error: Error) => void;
  const primera = pagina.unaVez(() => new Promise((_, rechazar) => (terminar = rechazar)));
  expect(await pagina.unaVez(async () => 'segunda')).toBeUndefined();
  terminar(new Error('falla'));
  await expect(primera).rejects.toThrow('falla');
  expect(await pagina.unaVez(async () => 'tercera')).toBe('tercera');
});

// Only the value true is a yes. 'un valor' is truthy but still counts as a no.
it.each([
  [true, true],
  ['un valor', false],
  [undefined, false],
])('a question whose modal closes with %j gives %s', async (resultado, si) => {
  const { pagina } = preparar();
  const modal = { cierre: Promise.resolve(resultado) } as ModalAbierto;
  TestBed.inject(ModalController).abrir = () => modal;
  expect(await pagina.confirmarEnModal('Ventana', {}, { conAvisos: true })).toBe(si);
});
