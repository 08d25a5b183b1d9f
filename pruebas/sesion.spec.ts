import type { Page } from '@playwright/test';
import {
  abrirEn,
  boton,
  campo,
  entrar,
  entrarEn,
  escribirNumero,
  escribirPin,
  expect,
  prueba,
  responderAviso,
  retroceder,
} from './base';

const SALIR = '/api/autenticacion/salir';
const BRUNO = '3001112222';

/** The keys in the browser's storage that belong to a customer or a session. */
const restos = (page: Page) =>
  page.evaluate(() =>
    [...Object.keys(sessionStorage), ...Object.keys(localStorage)].filter(
      (clave) => !/^(numero|reloadPage|dispositivo|cierre|__)/.test(clave),
    ),
  );

prueba('a log-out does not wait for the answer of the back end', async ({ page, mundo }) => {
  await mundo.responder({ ruta: SALIR, demora: 60_000 });
  await entrar(page);
  // This customer has a giro that still waits for its payment.
  await page.evaluate(() => {
    const datosGiros = { giro: {}, beneficiario: { nombres: 'PRÓSPERO' } };
    const pago = { id: 7, numero: '3001234567', cuando: Date.now(), datosGiros };
    localStorage.setItem('pago-7', JSON.stringify(pago));
  });
  const chat = page.frameLocator('#frameChatWolkvox');
  const abrirChat = chat.getByRole('button', { name: 'Abrir el chat' });
  await abrirEn(page, 'contactos');
  await expect.poll(() => page.evaluate(() => 'SnapEngage' in window)).toBe(true);
  await boton(page, 'Chat on-line').click();
  await expect(chat.getByText('¡Hola!')).toBeVisible();
  await expect(abrirChat).toBeHidden();
  await boton(page, 'Menú').click();
  await boton(page, 'Cerrar Sesión').click();
  await responderAviso(page, '¿Estás seguro de cerrar la sesión?', 'Sí');
  await expect(campo(page, 'Número Celular')).toBeEditable();
  // The number of the payment stays, because the customer may need it to ask for help. The beneficiary's name
  // must be gone.
  expect(await restos(page)).toEqual(['pago-7']);
  expect(await page.evaluate(() => localStorage.getItem('pago-7'))).not.toContain('PRÓSPERO');
  await expect(abrirChat).toBeVisible();
  await expect(chat.getByText('¡Hola!')).toBeHidden();
  await abrirEn(page, 'inicio');
  await expect(campo(page, 'Número Celular')).toBeEditable();
  expect(await mundo.peticiones(SALIR)).toHaveLength(1);
});

prueba('open questions close when the session ends', async ({ page, mundo, context }) => {
  await mundo.responder({ ruta: '/api/vireno/abrir-pantalla-vireno', cuerpo: {}, veces: 2 });
  const pregunta = page.getByText('No encontramos modalidades de este juego');
  await entrarEn(page, 'Apuestas', 'Vireno');
  await expect(pregunta).toBeVisible();
  const otra = await context.newPage();
  await entrarEn(otra, 'Menú', 'Cerrar Sesión');
  await responderAviso(otra, '¿Estás seguro de cerrar la sesión?', 'Sí');
  await expect(campo(page, 'Número Celular')).toBeEditable();
  await expect(pregunta).toBeHidden();
  // If the session expires while a question is open, the question must not lead to another page.
  await entrarEn(page, 'Apuestas', 'Vireno');
  await expect(pregunta).toBeVisible();
  await page.clock.setSystemTime(Date.now() + 16 * 60_000);
  await page.mouse.move(100, 100);
  await expect(page.getByText('Tu sesión ha caducado por tiempo de inactividad')).toBeVisible();
  await page.waitForTimeout(1000);
  expect((await mundo.peticiones()).at(-1)?.ruta).toBe(SALIR);
});

prueba('an unconfirmed device can open only the code page', async ({ page, mundo }) => {
  let codigo = '';
  /** The back end sends a new code each time the page opens. */
  const esperarCodigo = async () => {
    await expect(campo(page, 'Código de Verificación')).toBeVisible();
    await expect(page).toHaveURL(/confirmar-codigo-activacion$/);
    await expect.poll(() => mundo.codigo(BRUNO)).not.toBe(codigo);
    codigo = mundo.codigo(BRUNO);
  };
  const pedirEntrada = async () => {
    await escribirNumero(page, BRUNO);
    await escribirPin(page, '2580');
    await responderAviso(page, /dispositivo nuevo/);
    await esperarCodigo();
  };
  await page.goto('/');
  await pedirEntrada();
  await abrirEn(page, '/actualizar-datos');
  await esperarCodigo();
  await retroceder(page);
  await pedirEntrada();
  await campo(page, 'Código de Verificación').fill(codigo);
  await boton(page, 'Continuar').click();
  await expect(page.getByText('Hola Bruno')).toBeVisible();
});

prueba('a session continues after a reload', async ({ page }) => {
  await entrar(page);
  await expect(page.getByText('$185.000')).toBeVisible();
  for (const [direccion, destino, titulo] of [
    ['transacciones', /\/transacciones$/, 'Transacciones'],
    ['/actualizar-datos', /\/actualizar-datos$/, 'Información personal'],
    // These pages can't be opened by their address, so the home page opens.
    ['resumen-chance', /\/inicio$/, 'Hola'],
    ['modal-informacion', /\/inicio$/, 'Hola'],
    ['/error-conexion', /\/inicio$/, 'Hola'],
    ['tabs', /\/inicio$/, 'Hola'],
    ['ingresar-numero', /\/inicio$/, 'Hola'],
  ] as const) {
    await abrirEn(page, direccion);
    await expect(page.getByText(titulo).last()).toBeVisible();
    await expect(page).toHaveURL(destino);
  }
  await expect(page.getByText('$185.000')).toBeVisible();
  await boton(page, 'Menú').click();
  await expect(page.locator('.menu-nombre')).toHaveText('Ángela María Ejemplo Prueba');
  // Somebody opens the closed tab again, and must log in.
  await page.goto('about:blank');
  await abrirEn(page, 'inicio');
  await expect(campo(page, 'Número Celular')).toBeEditable();
  // The browser may also keep the page in memory, and show it again when somebody goes back.
  await entrar(page);
  await page.evaluate(() => {
    dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
    setTimeout(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })), 100);
  });
  await expect(campo(page, 'Número Celular')).toBeEditable();
});

prueba('a customer who opens the app from a link must log in again', async ({ page }) => {
  await entrar(page);
  await page.evaluate(() => {
    const pago = { id: 7, numero: '3001234567', pasarela: 'P2P', cuando: Date.now(), visto: true };
    localStorage.setItem('pago-7', JSON.stringify(pago));
  });
  await page.goto('/paginas/preguntas-frecuentes');
  await page.evaluate(() => location.assign('/'));
  await expect(campo(page, 'Número Celular')).toBeEditable();
});
