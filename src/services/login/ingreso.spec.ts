/*
 * Checks that a wrong PIN leads the customer away, with an error, only if exactly zero attempts
 * are left, as a number or as text. A missing count becomes NaN and so doesn't block.
 */
import { TestBed } from '@angular/core/testing';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { SesionAppSettings } from 'src/services/inicio/sesion-app-settings';
import type { PaginaBase } from 'src/services/pagina-base';
import { Ingreso } from './ingreso';
import { LoginProvider } from './login';

it.each([
  [2, false],
  [0, true],
  ['0', true],
  [undefined, false],
])('a wrong PIN with %o attempts left ends the log-in: %s', (intentosRestantes, termina) => {
  const setRoot = vi.fn();
  const error = vi.fn();
  // `Ingreso` injects these services on creation, but `avisarBloqueo` calls none of them.
  for (const servicio of [CerrarSesionProvider, LoginProvider, SesionAppSettings])
    TestBed.overrideProvider(servicio, { useValue: {} });
  const pagina = { navCtrl: { setRoot }, alertaProvider: { error } } as unknown as PaginaBase;
  TestBed.inject(Ingreso).avisarBloqueo(pagina, { intentosRestantes, mensaje: 'Bloqueada.' });
  expect([setRoot, error].map(({ mock }) => mock.calls.length > 0)).toEqual([termina, termina]);
});
