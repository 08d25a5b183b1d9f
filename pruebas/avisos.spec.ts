/*
 * Checks how the app reports requests that are rejected, lost, late or refused because the app is
 * outdated. The tests queue an answer with `mundo.responder`, or hold a request with `retener`,
 * before the step that sends the request. Then they read the notice and check what is left of the
 * page, menu or modal. `abrirInformacion` leads to the page that several tests use for this.
 */
import type { Page } from '@playwright/test';
import {
  abrirEn,
  boton,
  campo,
  entrar,
  escribirNumero,
  escribirPin,
  escribirRecarga,
  expect,
  prueba,
  responderAviso,
  retener,
  revisar,
} from './base';

const INFORMACION = '/api/general/consulta-informacion-sic';

async function abrirInformacion(page: Page): Promise<void> {
  await entrar(page);
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByRole('button', { name: 'Información importante para usuarios' }).click();
}

prueba('the information page links to the web and to pages of the app', async ({ page }) => {
  await abrirInformacion(page);
  // The wait starts before the tap, or a quick popup could be missed. `base.ts` watches the whole
  // browser context, so a popup that sends a request to another machine fails the test as well.
  const [web] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Política de tratamiento de datos' }).click(),
  ]);
  await expect(web).toHaveURL(/politica-datos/);
  await page.getByRole('button', { name: 'Te llamamos' }).click();
  await expect(page).toHaveURL(/te-llamamos/);
});

prueba('the message of a rejected request runs no scripts', async ({ page, mundo, admitir }) => {
  // The browser reports the event handlers in the text before Angular removes them.
  admitir(/inline event handler/);
  const mensaje = 'Hoy <b>no</b>. <a href="javascript:alert(1)" onclick="alert(2)">Ver</a>';
  await mundo.responder({ ruta: INFORMACION, estado: 409, cuerpo: { mensaje } });
  await abrirInformacion(page);
  const enlace = page.getByText('Ver', { exact: true });
  // Angular keeps the link but puts `unsafe:` before a `javascript:` address, so a tap on it runs
  // nothing.
  await expect(enlace).toHaveAttribute('href', /^unsafe:/);
  await expect(enlace).not.toHaveAttribute('onclick');
  // The text matches without its tags, so the bold markup must have been rendered and not shown as
  // text.
  await responderAviso(page, 'Hoy no. Ver');
  await expect(page.getByText('CONTACTO')).toBeVisible();
});

prueba(
  'a lost connection shows a notice above the page and repeats no request',
  async ({ page, mundo }) => {
    await mundo.responder({ ruta: INFORMACION, estado: 0 });
    await abrirInformacion(page);
    await expect(page.getByText('¡PROBLEMAS DE CONEXIÓN!')).toBeVisible();
    // The check at the end of a test would see the page after the notice has gone, so the notice
    // is checked here.
    await revisar(page);
    await page.getByRole('button', { name: 'Reintentar' }).click();
    await expect(page.getByText('CONTACTO')).toBeVisible();
    // The one request is the lost one. `Reintentar` closes the notice and adds no second.
    expect(await mundo.peticiones(INFORMACION)).toHaveLength(1);
  },
);

prueba('a page stays open when its configured text fails to load', async ({ page, mundo }) => {
  const sinTextos = { ruta: '/api/general/consulta-mensajes-parametrizables', estado: 503 };
  const cali = { latitude: 3.4516, longitude: -76.532 };
  await page.context().setGeolocation(cali);
  await entrar(page);
  for (const segmento of ['cobrar-giros', 'pago-automatico-giro', 'recarga-saldo-p2p']) {
    await mundo.responder(sinTextos);
    await abrirEn(page, segmento);
    await responderAviso(page, 'situación inesperada');
  }
  // The loop ends on `recarga-saldo-p2p`, so this fills in the form of that page, which has to
  // stay last in the list.
  await escribirRecarga(page);
  await mundo.responder(sinTextos);
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'situación inesperada');
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Autorizas a', 'Cancelar');
});

prueba('an outdated app can only be updated', async ({ page, mundo }) => {
  const mensaje = 'Esta versión ya no funciona.';
  await mundo.responder({ ruta: INFORMACION, estado: 505, cuerpo: { mensaje } });
  await abrirInformacion(page);
  await expect(page.getByText(mensaje)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Inicio' })).toBeHidden();
  await revisar(page);
  // This swipe from the edge of the screen normally opens the account menu.
  await page.mouse.move(358, 300);
  await page.mouse.down();
  // Covers 298 px in ten steps of about 30 px, so the app sees a drag and not one jump.
  await page.mouse.move(60, 300, { steps: 10 });
  await page.mouse.up();
  await expect(page.locator('ion-menu')).toBeHidden();
  await page.getByRole('button', { name: 'Actualizar' }).click();
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
});

prueba('an outdated app closes the modal for the one-time code', async ({ page, mundo }) => {
  await entrar(page);
  await abrirEn(page, '/actualizar-datos');
  await page.getByRole('checkbox', { name: /^Autorizo/ }).press(' ');
  await boton(page, 'Guardar').click();
  await campo(page, 'Dígito 1').click();
  const mensaje = 'Esta versión ya no funciona.';
  const ruta = '/api/general/valida-codigo-activacion';
  await mundo.responder({ ruta, estado: 505, cuerpo: { mensaje } });
  await page.keyboard.type('1234');
  // This button belongs to the modal and sends the code. The one tapped further down has the same
  // name but is on the screen for the outdated app.
  await boton(page, 'Actualizar').click();
  await expect(page.getByText(mensaje)).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await boton(page, 'Actualizar').click();
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
});

prueba('an outdated app closes the account menu', async ({ page, mundo }) => {
  const ruta = '/api/usuario/consultar-datos-usuario';
  const mensaje = 'Esta versión ya no funciona.';
  await mundo.responder({ ruta, estado: 505, cuerpo: { mensaje } });
  const contestar = await retener(page, ruta);
  await entrar(page);
  await boton(page, 'Menú').click();
  // The menu must be open before the answer is released, or the last check would pass without the
  // app closing anything.
  await expect(boton(page, 'Cerrar Sesión')).toBeVisible();
  contestar();
  await expect(page.getByText(mensaje)).toBeVisible();
  await expect(page.locator('ion-menu')).toBeHidden();
});

prueba('a late notice waits until the open question is answered', async ({ page, mundo }) => {
  mundo.datos.clientePorNumero('3001234567')!.sesionEnOtroEquipo = true;
  const contestar = await retener(page, '/init-pantalla-inicio');
  // Repeats the steps of `entrar` without its wait for the greeting, which needs the customer's
  // data and could time out while the request is held.
  await page.goto('/');
  await escribirNumero(page, '3001234567');
  await escribirPin(page, '2580');
  await boton(page, 'Menú').click();
  await boton(page, 'Cerrar Sesión').click();
  await expect(page.getByText('¿Estás seguro de cerrar la sesión?')).toBeVisible();
  // Created before the release, so that this answer can't be missed. Once it arrives, the app has
  // moved on past the held request, and the late notice has had its chance to cover the question.
  const despues = page.waitForResponse('**/guardar-tercero-init');
  contestar();
  await despues;
  await responderAviso(page, '¿Estás seguro de cerrar la sesión?', 'No');
  await responderAviso(page, 'Tenías una sesión abierta en otro dispositivo.');
});
