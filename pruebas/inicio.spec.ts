/*
 * Checks the home page and its menu from the login onwards: the news, the options, the balance,
 * the notices and the pages that the options open. Many of these tests are about order. They delay
 * an answer or hold it back with retener, act in the meantime, release it and then look at what
 * the customer sees. Such answers must be arranged before the step that sends the request. Where a
 * wrong state would soon correct itself, the test reads the page once instead of using a check
 * that retries.
 */
import type { Locator, Page } from '@playwright/test';
import { revisarAspecto } from './aspecto';
import {
  abrirEn,
  entrar,
  escribirNumero,
  escribirPin,
  expect,
  prueba,
  responderAviso,
  retener,
  retroceder,
} from './base';

const OPCIONES = '/consultar-pantallas';
const NOTICIAS = '/consultarNoticias';
/**
 * The app asks for its token here. The first login accounts for one request, so a second one means
 * that the token was renewed.
 */
const LOGIN_APP = '/validarLogin';
const SIN_OPCIONES = 'No pudimos cargar tus opciones';

/** The page in view. The pages below it stay in the document. */
const pantalla = (page: Page): Locator =>
  page.locator('kx-tabs .ion-page:not(.ion-page-hidden)').last();

/**
 * Looks up the page in view again for each name, because a tap may open a submenu for the next
 * one. Names must match exactly: otherwise "Giros" would also find "Histórico Giros", and
 * "Paquetes" would find "Paquetes y minutos".
 */
async function tocar(page: Page, ...opciones: string[]): Promise<void> {
  for (const name of opciones) {
    await pantalla(page).getByRole('button', { name, exact: true }).click();
  }
}

prueba('the news change by themselves, and each one opens its page', async ({ page, mundo }) => {
  await entrar(page);
  await expect(page.getByText('$185.000')).toBeVisible();
  await page.getByText('¿Sabías qué?').scrollIntoViewIfNeeded();
  const segunda = page.locator('.puntos > :nth-child(2)');
  // Waiting for the second item shows that the news move without help, and it starts the next part
  // just after a change.
  await expect(segunda).toHaveClass('actual');
  const noticia = page.getByRole('button', { name: 'Cobra los giros' });
  const { x, y } = (await noticia.boundingBox())!;
  const dedo = await page.context().newCDPSession(page);
  // A point a little inside the corner, so that the finger lies on the news item and not on its
  // edge.
  const touchPoints = [{ x: x + 9, y: y + 9 }];
  await dedo.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  // The finger rests on the item during this time. The wait must be longer than an item normally
  // stays, or an unchanged class would prove nothing.
  await page.waitForTimeout(3500);
  // Read the class only once. The news repeat, so a retry would succeed when the second one appears again.
  expect(await segunda.getAttribute('class')).toBe('actual');
  // Cancelling lifts the finger without a tap. The item is opened only by the real tap that
  // follows.
  await dedo.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
  await noticia.tap();
  await expect(page.getByRole('heading', { name: 'Recibe tus giros' })).toBeFocused();
  await revisarAspecto(page);
  await expect(page.getByRole('link', { name: 'Abrir enlace' })).toHaveAttribute('href', /rastreo/);
  await page.getByRole('button', { name: 'Atrás' }).last().click();
  await expect(page.getByText('¿Sabías qué?')).toBeVisible();
  // The finger has left the news, so they move on again.
  await expect(segunda).not.toHaveClass('actual');
  // The news are loaded once. Neither their rotation nor the return from a news page may load them
  // again.
  expect(await mundo.peticiones(NOTICIAS)).toHaveLength(1);
});

prueba('the news wait for the menu, which would push them down', async ({ page }) => {
  // Hold the options before the login, since the home page requests them as soon as it opens.
  const soltar = await retener(page, OPCIONES);
  await entrar(page);
  await expect(page.locator('.esqueleto').first()).toBeVisible();
  const noticias = page.getByText('¿Sabías qué?');
  // A missing element also counts as hidden. This line proves that the news are already in the
  // document, so the next check really is about their visibility.
  await expect(noticias).toHaveCount(1);
  await expect(noticias).toBeHidden();
  soltar();
  await expect(noticias).toBeVisible();
});

prueba.describe('the token for the options and the news', () => {
  prueba('is renewed once for both requests when it has expired', async ({ page, mundo }) => {
    // Both requests fail with the first token, one with 401 and one with 403, and the app must
    // treat both as an expired token. Two logins are then expected: the first one and a shared
    // renewal. Separate renewals would make three.
    await mundo.responder({ ruta: OPCIONES, estado: 401 });
    await mundo.responder({ ruta: NOTICIAS, estado: 403 });
    await entrar(page);
    await expect(page.getByRole('button', { name: 'Giros', exact: true })).toBeVisible();
    await expect(page.getByText('$185.000')).toBeVisible();
    expect(await mundo.peticiones(LOGIN_APP)).toHaveLength(2);
  });

  prueba('is not renewed again when the new token is refused', async ({ page, mundo }) => {
    // Two refusals cover the first token and the renewed one. The news are refused more often than
    // they should ask, so a loop of renewals would show up in the count of logins.
    await mundo.responder({ ruta: OPCIONES, estado: 401, veces: 2 });
    await mundo.responder({ ruta: NOTICIAS, estado: 401, veces: 9 });
    await entrar(page);
    await expect(page.getByText(SIN_OPCIONES)).toBeVisible();
    expect(await mundo.peticiones(LOGIN_APP)).toHaveLength(2);
    // An answer that isn't a list counts as a failure, too.
    await mundo.responder({ ruta: OPCIONES, cuerpo: {} });
    // The first tap receives the object instead of a list, so the failure and its button appear
    // again. The second tap receives the default options.
    await tocar(page, 'Intentar de nuevo', 'Intentar de nuevo');
    await expect(page.getByRole('button', { name: 'Giros', exact: true })).toBeVisible();
  });
});

prueba.describe('a session that the back end refuses', () => {
  const INICIO = '/api/usuario/init-pantalla-inicio';
  const mensaje = 'Tu billetera está en revisión.';

  // The reason for the refusal arrives once without delay and once two seconds late, so it comes
  // before or after the 503 of the other request. The customer must see the same result in both
  // orders.
  for (const [cual, demora] of [
    ['first', 0],
    ['last', 2000],
  ] as const) {
    prueba(
      `ends with its reason, which arrives ${cual} of two failures`,
      async ({ page, mundo }) => {
        await mundo.responder({ ruta: INICIO, estado: 409, cuerpo: { mensaje }, demora });
        await mundo.responder({ ruta: '/api/usuario/consultar-datos-usuario', estado: 503 });
        await page.goto('/');
        await escribirNumero(page, '3001234567');
        await escribirPin(page, '2580');
        await expect(page.getByText(SIN_OPCIONES)).toBeVisible();
        // The other failure has no notice, because one of the two notices would close the other. Count only
        // once: with retries, the test would wait until that notice is closed.
        await page.waitForTimeout(1000);
        expect(await page.getByText('situación inesperada').count()).toBe(0);
        await responderAviso(page, mensaje);
        await expect(page.getByRole('textbox', { name: 'Número Celular' })).toBeVisible();
        // Closing the notice ends the session. Two failures must still cause a single logout.
        expect(await mundo.peticiones('/api/autenticacion/salir')).toHaveLength(1);
      },
    );
  }

  prueba('asks to update an outdated app', async ({ page, mundo }) => {
    // This status leads to a page of its own that shows the message, while a 409 opens a notice
    // and ends the session.
    await mundo.responder({ ruta: INICIO, estado: 505, cuerpo: { mensaje } });
    await page.goto('/');
    await escribirNumero(page, '3001234567');
    await escribirPin(page, '2580');
    await expect(page.getByRole('heading', { name: '¡Actualizar Quenda Rozaz!' })).toBeVisible();
    await expect(page.getByText(mensaje)).toBeVisible();
  });

  prueba('repeats its reason after the notice of a quick tap', async ({ page, mundo }) => {
    const retiros = '/api/giros/consultar-estado-saldo-retira';
    await mundo.responder({ ruta: INICIO, estado: 409, cuerpo: { mensaje } });
    await mundo.responder({
      ruta: retiros,
      estado: 409,
      cuerpo: { mensaje: 'Hoy no hay retiros.' },
    });
    // Both answers are held, so the test alone decides their order: first the refusal of the
    // session, then the failure of the withdrawals.
    const rechazar = await retener(page, INICIO);
    const contestar = await retener(page, retiros);
    await page.goto('/');
    await escribirNumero(page, '3001234567');
    await escribirPin(page, '2580');
    // Start waiting for the request before the tap. A wait that began afterwards could miss it.
    // The request must be on its way before the refusal is released.
    await Promise.all([page.waitForRequest(`**${retiros}`), tocar(page, 'Retiros')]);
    rechazar();
    await expect(page.getByText(mensaje)).toBeVisible();
    // The notice of the withdrawals now takes the place of the refusal, which the customer hasn't
    // answered yet. The reason must therefore come back after this notice is closed, and only then
    // does the session end.
    contestar();
    await responderAviso(page, 'Hoy no hay retiros.');
    await responderAviso(page, mensaje);
    await expect(page.getByRole('textbox', { name: 'Número Celular' })).toBeVisible();
  });
});

prueba('a failure is not reported after a new try has helped', async ({ page, mundo }) => {
  const mensaje = 'No pudimos leer tus datos.';
  const ruta = '/api/usuario/consultar-datos-usuario';
  // This failure serves one request. The start of the session is held, so the failure can't be
  // reported yet, and the new try succeeds in the meantime.
  await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje } });
  const abrirSesion = await retener(page, '/api/usuario/init-pantalla-inicio');
  await page.goto('/');
  await escribirNumero(page, '3001234567');
  await escribirPin(page, '2580');
  await tocar(page, 'Intentar de nuevo');
  await expect(pantalla(page).getByRole('button', { name: 'Giros', exact: true })).toBeVisible();
  // With the session open, the app could now report the old failure. The greeting proves that the
  // data of the customer have arrived after all.
  abrirSesion();
  await expect(page.getByText('Hola Ángela')).toBeVisible();
  // Count only once, after the time in which the notice would open.
  await page.waitForTimeout(1000);
  expect(await page.getByText(mensaje).count()).toBe(0);
});

prueba('a customer never sees the balance of the previous customer', async ({ page, mundo }) => {
  const ruta = '/api/usuario/init-pantalla-inicio';
  await mundo.responder({ ruta, demora: 3000 });
  // Create this promise before the login but don't await it here. It must catch the first
  // customer's answer, which comes after three seconds, when that customer has already logged out.
  const tardia = page.waitForResponse((respuesta) => respuesta.url().endsWith(ruta));
  await page.goto('/');
  await escribirNumero(page, '3001234567');
  await escribirPin(page, '2580');
  await tocar(page, 'Menú');
  await page.getByRole('button', { name: 'Cerrar Sesión' }).click();
  await responderAviso(page, '¿Estás seguro', 'Sí');
  await tardia;

  // The delay leaves a moment in which the second customer is on the home page without a balance.
  // An amount shown at that moment could only belong to the first customer.
  await mundo.responder({ ruta, demora: 1000 });
  await escribirNumero(page, '3006667777');
  await escribirPin(page, '2580');
  // Read the text once, without retries: the right balance would soon replace a wrong one.
  expect(await page.getByText('Disponible:').textContent()).not.toContain('$');
  await expect(page.getByText('Hola Irene')).toBeVisible();
});

prueba('each option opens its page, and a double tap opens it once', async ({ page, mundo }) => {
  await entrar(page);
  // Each entry holds the taps from the home page and the end of the expected address. Return to
  // the home page after each one, because every path starts there.
  for (const [camino, destino] of [
    [['Recarga tu saldo'], /recarga-saldo-hibrido$/],
    [['Retiros'], /transaccion-retiros$/],
    [['Monevo'], /monevo$/],
    [['Giros', 'Histórico Giros'], /historico-giros$/],
    [['Paquetes y minutos', 'Minutos'], /operadores$/],
    [['Transacciones', 'Recarga de celular'], /operadores$/],
    [['Apuestas', 'Chance'], /\/chance$/],
  ] as const) {
    await tocar(page, ...camino);
    await expect(page).toHaveURL(destino);
    await abrirEn(page, 'inicio');
  }
  await pantalla(page).getByRole('button', { name: 'Retiros', exact: true }).dblclick();
  await expect(page).toHaveURL(/transaccion-retiros$/);
  // One request comes from the loop above and one from the double tap. A third would mean that the
  // page was opened twice.
  expect(await mundo.peticiones('/api/giros/consultar-estado-saldo-retira')).toHaveLength(2);
});

prueba('the minutes page opens directly if no packages are sold', async ({ page, mundo }) => {
  const cuerpo = { paquetesActivo: false, paqueteTigoActivo: false };
  await mundo.responder({ ruta: '/api/paquete/validar-servicios-paquete', estado: 200, cuerpo });
  await entrar(page);
  await tocar(page, 'Paquetes y minutos');
  await expect(page).toHaveURL(/operadores$/);
  const submenu = page.locator('page-submenu');
  // The submenu was skipped but is in the document. Finding "Minutos" there first shows that its
  // options are present, so the missing "Paquetes" means more than an empty page.
  await expect(submenu.getByText('Minutos', { exact: true })).toHaveCount(1);
  await expect(submenu.getByText('Paquetes', { exact: true })).toHaveCount(0);
});

prueba(
  'a customer goes back home from the packages if no minutes are sold',
  async ({ page, mundo }) => {
    // An empty answer marks no top-up service as active, so the packages open directly. Going back
    // must then skip the submenu that the customer never saw.
    await mundo.responder({ ruta: '/api/recarga/validar-servicios-recarga', cuerpo: {} });
    await entrar(page);
    await tocar(page, 'Paquetes y minutos');
    await expect(page).toHaveURL(/operadores-paquetes$/);
    await retroceder(page);
    await expect(page).toHaveURL(/inicio$/);
  },
);

prueba.describe('in a desktop browser', () => {
  // These settings apply to this group only. The app must recognize a computer, so the browser's
  // name, the screen size and the mobile mode change together.
  prueba.use({
    userAgent: 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 Chrome/130.0.0.0 Safari/537.36',
    viewport: { width: 1280, height: 800 },
    isMobile: false,
  });

  prueba('cash withdrawals and games ask the customer to use the phone app', async ({ page }) => {
    await entrar(page);
    await tocar(page, 'Monevo');
    await expect(page.getByRole('link', { name: 'Descárgala' })).toBeVisible();
    await responderAviso(page, 'Para retirar tu dinero');
    await tocar(page, 'Apuestas', 'Vireno');
    await responderAviso(page, 'Los juegos están en la aplicación');
    await expect(page).toHaveURL(/submenu$/);
  });
});

prueba('the menu asks to update old data before it opens the giros', async ({ page, mundo }) => {
  const opcion = {
    pantallaNombre: 'Enviar giros',
    pantallaRuta: 'RemitenteGirosPage',
    pantallaIcono: 'icono_envia.png',
  };
  // The option has a child with the same route. The first level can thus open a submenu, and the
  // second level opens the giros.
  const cuerpo = [{ ...opcion, opcionesHijas: [{ ...opcion, pantallaNombre: 'Nacionales' }] }];
  await mundo.responder({ ruta: OPCIONES, cuerpo, veces: 2 });
  const ruta = '/api/giros/validar-actualiza-datos-giro';
  // This answer serves the first tap only. After "Cancelar", the second tap gets the default
  // answer, passes the check and reaches "Nacionales".
  await mundo.responder({ ruta, cuerpo: { actualizarDatos: true } });
  await entrar(page);
  await tocar(page, 'Enviar giros');
  await responderAviso(page, 'Para enviar giros debes actualizar', 'Cancelar');
  await expect(page).toHaveURL(/inicio$/);
  await tocar(page, 'Enviar giros', 'Nacionales');
  await expect(page).toHaveURL(/remitente-giros$/);
});

prueba('Orbela does not open while a transaction is pending', async ({ page, mundo }) => {
  // This customer comes with an open session and a pending transaction. The notice about the
  // session must be answered first, because it lies over the menu.
  await entrar(page, '3004445555');
  await responderAviso(page, 'Tenías una sesión abierta');
  await expect(page.getByText('Transacción pendiente $30.000')).toBeVisible();
  await tocar(page, 'Apuestas', 'ORBELA plus');
  await responderAviso(page, 'Tienes una transacción pendiente');
  // The app must stop before it even asks for the game's terms, so a notice that appears after the
  // request would not be enough.
  expect(await mundo.peticiones('/api/orbela/consulta-TyC-orbela')).toHaveLength(0);
});

prueba(
  'the menu hides unavailable products even if the answer comes late',
  async ({ page, mundo }) => {
    const ruta = '/api/paquete/validar-servicios-paquete';
    await mundo.responder({ ruta, demora: 2000, cuerpo: {} });
    await entrar(page);
    await tocar(page, 'Paquetes y minutos');
    await expect(page).toHaveURL(/operadores$/);
    // The customer has already moved on to the minutes while the answer about the packages is
    // delayed. The submenu must still apply it when the customer returns.
    await page.goBack();
    await expect(page).toHaveURL(/submenu$/);
    await expect(pantalla(page).getByRole('button', { name: 'Minutos' })).toBeVisible();
    await expect(pantalla(page).getByRole('button', { name: 'Paquetes' })).toBeHidden();
  },
);

prueba('a customer who refuses the new terms cannot open the giros', async ({ page, mundo }) => {
  const registro = '/api/giros/deposito/existe-cuenta-tarn';
  const soltar = await retener(page, registro);
  await entrar(page, '3009990000');
  await tocar(page, 'Giros');
  await responderAviso(page, 'Términos y Condiciones', 'Cancelar');
  await expect(page).toHaveURL(/inicio$/);
  // The customer has left the giros, so the app must not continue after this answer.
  soltar();
  await page.waitForResponse(`**${registro}`);
  // Opening another option gives a wrongly continued flow time to send its requests before they
  // are counted. It also shows that the refusal blocks the giros alone.
  await tocar(page, 'Retiros');
  await expect(page).toHaveURL(/transaccion-retiros$/);
  expect(await mundo.peticiones('/api/billetera/estado-pago-automatico')).toHaveLength(0);
  expect(await mundo.peticiones('/api/giros/abrir-pantalla-giros')).toHaveLength(0);
  // Refusing must not be saved as an acceptance of the terms.
  expect(await mundo.peticiones('/api/usuario/actualizarPDPTYC')).toHaveLength(0);
});

prueba('a late text only changes the icons of the regional games', async ({ page }) => {
  await page.context().setGeolocation({ latitude: 4.8133, longitude: -75.6961 });
  await entrar(page);
  // Hold the text before opening the games, so that the tiles first appear without it.
  const contestar = await retener(page, '/api/general/consulta-mensajes-parametrizables');
  await tocar(page, 'Apuestas');
  const juego = pantalla(page).getByRole('button', { name: 'Bonimas', exact: true });
  // If the tile were replaced, it would flash and lose the focus.
  await juego.focus();
  contestar();
  await expect(juego.locator('img')).toHaveAttribute('src', /icono_bonimas2.png$/);
  // The button is looked up again here. A new tile with the same name would be found but would not
  // have the focus.
  await expect(juego).toBeFocused();
});

prueba('a game that is not sold here never appears', async ({ page, mundo }) => {
  const ruta = '/api/apuestas/consultar-productos-colaborador';
  // The list of products arrives late, which gives the page time to show a game too early.
  await mundo.responder({ ruta, demora: 1000 });
  await entrar(page);
  await tocar(page, 'Apuestas');
  const juego = (name: string) => pantalla(page).getByRole('button', { name, exact: true });
  await expect(juego('Bina Chance')).toBeVisible();
  // Read this once, at the first moment when a game is visible. A check that retries would also
  // pass if the unsold game appeared briefly and was then removed.
  expect(await juego('Bis Acierto').count()).toBe(0);
});
