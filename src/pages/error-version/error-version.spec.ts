/*
 * Builds the page without a template and checks the notice it shows and where a retry leads.
 * `crear` replaces the services with stubs and records navigation in `pasos`, so a test can
 * compare the whole sequence of steps. Tests that retry pass their own version check.
 */
import { TestBed } from '@angular/core/testing';
import { ModalController } from 'src/plataforma/modales';
import { NavController } from 'src/plataforma/navegacion';
import { AlertaProvider } from 'src/services/alerta';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { ErrorVersionPage } from './error-version';

const fallo = {
  retorno: 0,
  tituloAlerta: 'Problemas de conexión',
  error: { mensaje: 'No hay comunicación' },
};

/**
 * The default check returns a promise that stays pending, which suits tests that don't retry.
 */
function crear(funValidarVersion: () => Promise<unknown> = () => new Promise(() => undefined)) {
  const pasos: unknown[][] = [];
  const navCtrl = {
    push: async (...paso: unknown[]) => pasos.push(['push', ...paso]),
    setRoot: async (...paso: unknown[]) => pasos.push(['setRoot', ...paso]),
  };
  // Empty objects are enough for these services, since the tests don't use their methods.
  const servicios = [AlertaProvider, CerrarSesionProvider, ModalController];
  TestBed.configureTestingModule({
    providers: [
      ...servicios.map((servicio) => ({ provide: servicio, useValue: {} })),
      { provide: NavController, useValue: navCtrl },
      { provide: CommonVxclientProvider, useValue: { funValidarVersion } },
    ],
  });
  // The page calls `inject` in its field initializers, so plain `new` would throw outside an
  // injection context.
  return { pagina: TestBed.runInInjectionContext(() => new ErrorVersionPage()), pasos };
}

// The code 1 stands for an accepted request, so the title from the back end is replaced. With 0,
// `tituloAlerta` is kept and put in capitals.
it.each([
  [0, '¡PROBLEMAS DE CONEXIÓN!'],
  [1, '¡ERROR INESPERADO!'],
])('a failure with retorno %i has the title %s', (retorno, titulo) => {
  const { pagina } = crear();
  // Assigning `error` runs the setter, which works out both texts at once.
  pagina.error = { ...fallo, retorno };
  expect([pagina.titulo, pagina.mensaje]).toEqual([titulo, 'No hay comunicación']);
});

// A response without `versionActualizada` counts as outdated, and a missing text reaches the next
// page as an empty string.
it.each([
  [
    'an outdated app',
    { mensaje: 'Actualiza' },
    ['push', 'NewVersionPage', { mensaje: 'Actualiza' }],
  ],
  ['an outdated app without a text', {}, ['push', 'NewVersionPage', { mensaje: '' }]],
  ['a current app', { versionActualizada: true }, ['setRoot', 'TabsPage']],
])('a retry finds %s', async (_caso, respuesta, paso) => {
  const { pagina, pasos } = crear(async () => respuesta);
  pagina.reintentar();
  // `reintentar` returns no promise, so the test polls until the navigation has been recorded.
  await vi.waitFor(() => expect(pasos).toEqual([paso]));
});

it('a second failure opens the page again with the new error', async () => {
  const { pagina, pasos } = crear(() => Promise.reject(fallo));
  pagina.reintentar();
  await vi.waitFor(() =>
    expect(pasos).toEqual([['setRoot', 'ErrorVersionPage', { error: fallo }]]),
  );
});
