/*
 * Checks `GuardiaJuegos.admite` for a customer whose data is up to date, with the providers
 * replaced by small objects and the notices collected in a list. Nothing here replaces
 * `esNavegadorDeEscritorio`, so the cases rely on the test environment counting as a desktop
 * browser.
 */
import { TestBed } from '@angular/core/testing';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { GuardiaJuegos } from './guardia-juegos';

const conTexto = { mensaje: '', mensajeEspecial: 'Descárgala', palabra: '', url: '' };

it.each([
  ['opens a game that needs no phone', false, conTexto, true, []],
  ['shows where to play a phone game', true, conTexto, false, ['<h5>Descárgala.</h5>']],
  [
    'refuses a phone game without the configured text',
    true,
    { mensaje: '' },
    false,
    ['Este juego está en la aplicación de tu celular.'],
  ],
])('a desktop browser %s', async (_caso, soloTelefono, aviso, entra, esperados) => {
  const avisos: unknown[] = [];
  const alertaProvider = {
    informacion: ({ mensaje }: { mensaje: string }) => avisos.push(mensaje),
  };
  TestBed.configureTestingModule({
    providers: [
      {
        provide: CommonVxclientProvider,
        useValue: {
          // With nothing to update, the result depends only on `soloTelefono`.
          funValidarActualizaDatosPersonales: async () => ({
            debeActualizarDatosPersonales: false,
          }),
        },
      },
      {
        provide: MensajesParametrizables,
        useValue: { textosOpcionales: async () => ({ aviso }) },
      },
    ],
  });
  // `navCtrl` can be left out because `admite` uses it only when the data is outdated or its check
  // fails.
  const pagina = { alertaProvider } as unknown as PaginaBase;
  expect(await TestBed.inject(GuardiaJuegos).admite(pagina, { soloTelefono })).toBe(entra);
  // `admite` doesn't wait for the notice, but it calls `informacion` before it returns, so the
  // list is already complete here.
  expect(avisos).toEqual(esperados);
});
