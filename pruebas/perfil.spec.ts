/*
 * Browser tests for a signed-in customer who changes personal data, the e-mail, the identity
 * document or the PIN, with `mundo` standing in for the back end. A data change runs from the menu
 * to the form, then through `guardar`, `confirmar` with the code found in `mundo`, and
 * `responderAviso` for the closing notice. Tests prepare failures with `mundo.responder`, which
 * has to run before the step that sends the request. Several tests then read the customer records
 * or the browser storage to prove what a notice alone can't show.
 */
import type { Page } from '@playwright/test';
import { haceAnios } from '../simulador/fechas';
import { ponerLetra } from './aspecto';
import {
  abrirEnTelefono,
  boton,
  campo,
  descripcion,
  elegir,
  entrar,
  entrarEn,
  escribirNumero,
  escribirPin,
  expect,
  type MundoDePrueba,
  prueba,
  responderAviso,
  retroceder,
  revisar,
} from './base';

/**
 * These numbers are used to sign in and to look up customers and codes in `mundo`. The digits
 * matter too: the PIN test relies on this one starting with 3001.
 */
const ANGELA = '3001234567';
const CHIARA = '3003334444';
const ELISA = '3007778888';
const FERMIN = '3009990000';
const ACTUALIZAR = '/api/usuario/actualizar-datos-usuario';

/**
 * Needs a page that already shows the menu button, so tests call it after signing in.
 */
async function abrirDelMenu(page: Page, entrada: string): Promise<void> {
  await boton(page, 'Menú').click();
  await boton(page, 'Tu cuenta').click();
  await boton(page, entrada).click();
}

/**
 * Pass another `enviar` when the form labels the submit button differently, as the e-mail change
 * does. The helper checks only that the code fields go away, so it also fits a code that the back
 * end refuses for good.
 */
async function confirmar(page: Page, mundo: MundoDePrueba, numero: string, enviar = 'Actualizar') {
  await expect.poll(() => mundo.codigo(numero)).not.toBe('');
  await campo(page, 'Dígito 1').click();
  // The keys go to whichever field has the focus, so the page itself must move the focus on from
  // the first digit.
  await page.keyboard.type(mundo.codigo(numero));
  await boton(page, enviar).click();
  await expect(campo(page, 'Dígito 1')).toBeHidden();
  // Without this, a second call in the same test could pick up the used code instead of waiting
  // for the next one.
  mundo.datos.codigos.clear();
}

/** Chooses the year that was `anios` years ago. */
async function ponerFechaExpedicion(page: Page, anios: number): Promise<void> {
  // In 2030, for example, 10 gives "2010". Only the year is picked; the day and month stay as the
  // picker offers them.
  const anio = String(new Date().getFullYear() - anios);
  await page.getByRole('button', { name: /^Fecha de Expedición/ }).click();
  await page.locator('.year-column').getByRole('button', { name: anio }).click();
  // Confirming before the column has settled on the year could take over another one.
  await expect(page.locator('.year-column .option-active')).toHaveText(anio);
  await boton(page, 'Seleccionar').click();
  await expect(page.getByRole('button', { name: /^Fecha de Expedición/ })).toContainText(anio);
}

/**
 * Call this once per form. The key press toggles the consent box, so a second call would clear it;
 * later attempts click the save button directly.
 */
async function guardar(page: Page): Promise<void> {
  await page.getByRole('checkbox', { name: /^Autorizo/ }).press(' ');
  await boton(page, 'Guardar').click();
}

prueba('a customer changes the contact number with a code', async ({ page, mundo }) => {
  await entrar(page);
  await abrirDelMenu(page, 'Información personal');
  await expect(campo(page, 'Primer nombre *')).toBeDisabled();
  await campo(page, 'Celular Contacto *').fill('3120000000');
  await revisar(page);
  // The refusal is used up by one request: the second save below succeeds without further
  // preparation.
  await mundo.responder({ ruta: ACTUALIZAR, estado: 409, cuerpo: { mensaje: 'Hoy no.' } });
  await guardar(page);
  await confirmar(page, mundo, ANGELA);
  await responderAviso(page, 'Hoy no.');

  // The form still holds what the customer has entered.
  await boton(page, 'Guardar').dblclick();
  await confirmar(page, mundo, ANGELA);
  await responderAviso(page, /Actualización exitosa/, 'No');
  await expect(page.getByText(/^hola /i)).toBeVisible();
  // One refused request and one successful one make two. A third would mean that the double click
  // had sent the update twice.
  expect(await mundo.peticiones(ACTUALIZAR)).toHaveLength(2);
  // The record is still found under the sign-in number, because only the contact number has
  // changed. The birth date and city weren't edited and must survive the update.
  expect(mundo.datos.clientePorNumero(ANGELA)).toMatchObject({
    celular: '3120000000',
    fechaNacimiento: '12/05/1990',
    ciudadResidencia: 11001,
  });
});

prueba('the home page opens when no attempts for the code are left', async ({ page, mundo }) => {
  await entrar(page);
  await abrirDelMenu(page, 'Información personal');
  await guardar(page);
  // With large texts and an open keyboard, the buttons must not cover the code.
  await ponerLetra(page, 2);
  await page.setViewportSize({ width: 360, height: 380 });
  const digito = campo(page, 'Dígito 1');
  await expect(digito).toBeFocused();
  // Puts the field at the lower edge of the visible area, where buttons fixed to the bottom would
  // overlap it.
  await digito.evaluate((caja) => caja.scrollIntoView({ block: 'end' }));
  const { y, height } = (await digito.boundingBox())!;
  // The top of the button must lie below the lower edge of the field: with the field at 100 and 40
  // high, the button has to start beyond 140.
  expect((await boton(page, 'Actualizar').boundingBox())!.y).toBeGreaterThan(y + height);
  await mundo.responder({ ruta: '/api/general/valida-codigo-activacion', cuerpo: { intentos: 0 } });
  await confirmar(page, mundo, ANGELA);
  await responderAviso(page, 'Será enviado a nuestra página de Inicio.');
  await expect(page.getByText(/^hola /i)).toBeVisible();
});

prueba('a customer changes the e-mail and continues with the form', async ({ page, mundo }) => {
  await entrar(page);
  await abrirDelMenu(page, 'Información personal');
  // A new e-mail adds a second field to the form. The customer's next tap must still hit the checkbox below.
  await campo(page, 'E-mail *').fill('nueva@ejemplo.co');
  // `check` clicks at the position of the box and fails if it doesn't end up checked, so a layout
  // that shifts under the tap is noticed. `guardar` isn't used afterwards, as it would clear the
  // box again.
  await page.getByRole('checkbox', { name: /^Autorizo/ }).check();
  // The first pair differs in a letter and is refused as unequal. The second differs only in case,
  // so it passes that comparison and fails because the address is taken. The third also differs
  // only in case and goes through, so it has no notice and leads to the code.
  for (const [email, confirmacion, aviso] of [
    ['nueva@ejemplo.co', 'nuevo@ejemplo.co', /no son iguales/],
    ['Bruno@Ejemplo.co', 'bruno@ejemplo.co', 'Email existente.'],
    ['nueva@ejemplo.co', 'Nueva@ejemplo.co'],
  ] as const) {
    await campo(page, 'E-mail *').fill(email);
    await campo(page, 'Confirmar E-mail *').fill(confirmacion);
    await boton(page, 'Guardar').click();
    if (aviso) await responderAviso(page, aviso);
  }
  await confirmar(page, mundo, ANGELA, 'Continuar');

  await responderAviso(page, /Actualización exitosa/, 'Si');
  await expect(campo(page, 'E-mail *')).toHaveValue('nueva@ejemplo.co');
  await expect(boton(page, 'Guardar')).toBeDisabled();
  await boton(page, 'Cancelar').click();
  await expect(page.getByText(/^hola /i)).toBeVisible();
});

// With a birth 29 years ago and a card issued 11 years ago, she was about 18 at the time of issue,
// which is why the old date can't serve for the new card.
prueba('an adult customer replaces the ID card of a minor', async ({ page, mundo }) => {
  // Elisa's card was issued eleven years ago, and she became an adult soon after that.
  mundo.datos.clientePorNumero(ELISA)!.fechaNacimiento = haceAnios(29, -40);
  await entrar(page, ELISA);
  await abrirDelMenu(page, 'Información personal');
  await guardar(page);
  await confirmar(page, mundo, ELISA);
  await responderAviso(page, /ya eres mayor de edad/);

  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Identificación *').fill('1099887766');
  await boton(page, 'Guardar').click();
  // The form still has the issue date of the minor's card, which is too early for an adult's card.
  await responderAviso(page, /valide la fecha de expedición/);
  // Ten years ago she was about 19, so this date suits an adult's card.
  await ponerFechaExpedicion(page, 10);
  await boton(page, 'Guardar').click();
  await confirmar(page, mundo, ELISA);
  await responderAviso(page, /Actualización exitosa/, 'No');
  expect(mundo.datos.clientePorNumero(ELISA)).toMatchObject({
    tipoDocumentoId: 1,
    identificacion: '1099887766',
  });
});

prueba('a customer can open a game after updating the missing data', async ({ page, mundo }) => {
  await entrar(page, FERMIN);
  await boton(page, 'Apuestas').click();
  // The app loads the cities of the customer's department by itself. If that fails, it must show no notice.
  const ruta = '/api/jerarquia/consulta-ciudades-por-departamento';
  await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje: 'Hoy no.' } });
  // Only the first request for the departments is cut off, so the retry below gets through. Both
  // failures must be prepared before the next line opens the form.
  await page.route('**/consulta-departamento', (peticion) => peticion.abort(), { times: 1 });
  await responderAviso(page, /debes actualizar tu información/, 'Actualizar');
  await responderAviso(page, 'Problemas de conexión', 'Reintentar');
  // The form asks only for the missing data.
  await expect(page.getByRole('button', { name: /^Fecha de Expedición/ })).toBeVisible();
  await expect(page.getByText('Primer nombre')).toHaveCount(0);
  await campo(page, 'Dirección *').fill('Carrera 23 # 20-30');
  await ponerFechaExpedicion(page, 2);
  await elegir(page, 'selectDepartamentoDocumento', 'Antioquia');
  await elegir(page, 'selectCiudadDocumento', 'Medellín');
  await elegir(page, 'selectGenero', 'Masculino');
  // The back end knows the department where the customer lives, so the form asks only for the city.
  await expect(page.locator('[name=selectDepartamentoResidencia]')).toHaveCount(0);
  // Finds the whole field around the select, so that a tap on it makes the page request the cities
  // again.
  const ciudad = page.locator('kx-campo', {
    has: page.locator('[name=selectCiudadResidencia]'),
  });
  // This time the customer asks for the list with a tap, so the failure must be shown, unlike the
  // silent one on opening the form. The next tap gets the regular answer.
  await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje: 'Todavía no.' } });
  await ciudad.click();
  await responderAviso(page, 'Todavía no.');
  await ciudad.click();
  await elegir(page, 'selectCiudadResidencia', 'Manizales');
  await guardar(page);
  await confirmar(page, mundo, FERMIN);
  await responderAviso(page, /Actualización exitosa/, 'No');

  // The same entry that led to the data notice at the start must now lead on to the game.
  await boton(page, 'Apuestas').click();
  await boton(page, 'Chance').click();
  await expect(page).toHaveURL(/chance$/);
});

prueba('a game works when the customer goes back from the data form', async ({ page, mundo }) => {
  const ruta = '/api/chance/abrir-pantalla-chance';
  await mundo.responder({ ruta, demora: 1 });
  await mundo.responder({ ruta, cuerpo: { actualizarDatos: true } });
  await entrarEn(page, 'Apuestas', 'Chance');
  await responderAviso(page, 'debes actualizar tu información', 'Actualizar');
  await expect(page).toHaveURL(/actualizar-datos$/);
  await retroceder(page);
  // Choosing an entry proves that the game is usable after going back, not merely visible.
  await elegir(page, 'selectChance', 'Chance 3 cifras');
});

prueba('a customer with a foreign document cannot choose Colombia', async ({ page, mundo }) => {
  // The back end may lack the text about news and offers. The page must not show an empty link in its place.
  const cuerpo = { listadoMensajesParametrizable: [{ mensaje: 'Autorizo' }] };
  await mundo.responder({ ruta: '/api/giros/consulta/consultaMensajes', cuerpo });
  await abrirEnTelefono(page, 'android');
  await entrar(page, CHIARA);
  await abrirDelMenu(page, 'Información personal');
  const pais = page.getByRole('button', { name: /^Seleccione el País/ });
  await pais.click();
  // Typing key by key lets the search react as it would for a customer, and lower case must find
  // the upper-case entry.
  await page.getByRole('searchbox').pressSequentially('colom');
  await boton(page, 'COLOMBIA').click();
  await expect(page.getByText('no puedes seleccionar')).toBeVisible();
  await boton(page, 'Continuar').click();
  // The label is back to its prompt, so the refused country hasn't been kept.
  await expect(pais).toHaveText('Seleccione el País *');
  await pais.click();
  await expect(boton(page, 'COLOMBIA')).toBeDisabled();
});

prueba('the old PIN does not work after the customer has changed it', async ({ page }) => {
  await entrar(page);
  await abrirDelMenu(page, 'Cambiar contraseña');
  await campo(page, 'Ingresa tu nueva contraseña*').fill('1470');
  const confirmacion = campo(page, 'Confirma tu nueva contraseña*');
  await confirmacion.fill('1471');
  // The mismatch must appear while the form is being filled in, before anything is submitted.
  // `descripcion` gives a single reading, hence the polling.
  await expect
    .poll(() => descripcion(confirmacion))
    .toBe('La contraseña nueva ingresada no coincide');
  // 3001 is the start of ANGELA's number. 5678 doesn't occur in that number, so only the rule on
  // consecutive digits can refuse it. 1470 passes both and changes the PIN.
  for (const [clave, aviso] of [
    ['3001', /parte del número de celular/],
    ['5678', /dígitos consecutivos/],
    ['1470', /con éxito/],
  ] as const) {
    await campo(page, 'Ingresa tu contraseña actual*').fill('2580');
    await campo(page, 'Ingresa tu nueva contraseña*').fill(clave);
    await confirmacion.fill(clave);
    await boton(page, 'Continuar').click();
    await responderAviso(page, aviso);
  }
  await expect(page.getByText(/^hola /i)).toBeVisible();
  await boton(page, 'Menú').click();
  await boton(page, 'Cerrar Sesión').click();
  await responderAviso(page, /cerrar la sesión/, 'Sí');
  await escribirNumero(page, ANGELA);
  // The number is entered once: the old PIN must be refused and leave the PIN entry open for the
  // new one.
  await escribirPin(page, '2580');
  await escribirPin(page, '1470');
  await expect(page.getByText(/^hola /i)).toBeVisible();
});

prueba('after a PIN change without an answer the new PIN works', async ({ page, mundo }) => {
  await entrar(page);
  await abrirDelMenu(page, 'Cambiar contraseña');
  await campo(page, 'Ingresa tu contraseña actual*').fill('2580');
  await campo(page, 'Ingresa tu nueva contraseña*').fill('1470');
  await campo(page, 'Confirma tu nueva contraseña*').fill('1470');
  // The answer is lost although the change takes effect, as the sign-in with 1470 at the end
  // shows.
  await mundo.responder({ ruta: '/api/billetera/cambiar-clave', estado: 0 });
  await boton(page, 'Continuar').click();
  await responderAviso(page, /No pudimos confirmar si tu contraseña quedó cambiada/);
  await entrar(page, ANGELA, '1470');
});

// Each pair holds the ending of the test title and the way the customer leaves the notice.
// `satisfies` checks the pairs and gives `page` its type in the callbacks.
for (const [como, salir] of [
  ['the notice', (page) => responderAviso(page, /contraseña actual no es correcta/)],
  [
    'a reload',
    async (page) => {
      // The reload must wait for the notice; otherwise it could cut off the request before the
      // wrong PIN is reported.
      await expect(page.getByText(/contraseña actual no es correcta/)).toBeVisible();
      await page.reload();
    },
  ],
  [
    'the back button',
    async (page) => {
      await expect(page.getByText(/contraseña actual no es correcta/)).toBeVisible();
      await page.evaluate('__telefono.atras()');
      // Cancelling keeps the app open, and it must then show the welcome page rather than the
      // form.
      await responderAviso(page, '¿Seguro que quieres salir de Quenda Rozaz?', 'Cancelar');
    },
  ],
] satisfies [string, (page: Page) => Promise<void>][]) {
  prueba(`a wrong current PIN ends the session after ${como}`, async ({ page }) => {
    await abrirEnTelefono(page, 'android');
    await entrar(page);
    await abrirDelMenu(page, 'Cambiar contraseña');
    await campo(page, 'Ingresa tu contraseña actual*').fill('0000');
    await campo(page, 'Ingresa tu nueva contraseña*').fill('1470');
    await campo(page, 'Confirma tu nueva contraseña*').fill('1470');
    await boton(page, 'Continuar').click();
    await salir(page);
    await expect(page.getByText('BIENVENIDOS')).toBeVisible();
    // Session storage survives a reload, so an empty entry shows that the app removed the token
    // itself. This reads only once, so the welcome page has to be awaited first.
    expect(await page.evaluate(() => sessionStorage.getItem('JWT'))).toBeNull();
  });
}
