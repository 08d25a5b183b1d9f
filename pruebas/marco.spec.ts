/*
 * Checks the frame around the pages: the tab bar, the side menu, the back button, the notices and
 * the layer that is shown during a wait. Many of these cases depend on timing, so the tests
 * control it. Requests are held with retener until the returned function is called, or delayed by
 * a set time, and quick taps run inside the page itself. A request must be held or delayed before
 * the tap that sends it.
 */
import { boton, campo, entrar, expect, prueba, responderAviso, retener, retroceder } from './base';

prueba('the tab bar is hidden in a game and returns after going back', async ({ page }) => {
  const inicio = page.getByRole('tab', { name: 'Inicio' });
  await entrar(page);
  await expect(inicio).toBeVisible();
  for (const opcion of ['Transacciones', 'Apuestas', 'Chance']) {
    await boton(page, opcion).click();
    await expect(page).toHaveURL(new RegExp(`/${opcion.toLowerCase()}$`));
    if (opcion !== 'Chance') await expect(inicio).toBeVisible();
  }
  await expect(inicio).toBeHidden();
  // The Set stays in the browser and collects each height that the page takes. The observer
  // reports once when it starts, so a page that keeps its size gives exactly one entry.
  // isConnected leaves out a page that has been removed, whose height would be 0.
  const alturas = await page.locator('page-chance').evaluateHandle((juego) => {
    const alturas = new Set<number>();
    new ResizeObserver(() => juego.isConnected && alturas.add(juego.clientHeight)).observe(juego);
    return alturas;
  });
  await boton(page, 'Atrás').click();
  await expect(page).toHaveURL(/\/apuestas$/);
  // The tab bar must not move the buttons of the page that is leaving.
  expect(await alturas.evaluate((alturas) => [...alturas])).toHaveLength(1);
  await inicio.press('Enter');
  await expect(page).toHaveURL(/\/inicio$/);
});

prueba('the side menu closes before another page opens', async ({ page }) => {
  await entrar(page);
  // An impatient customer taps an entry while the menu is still opening.
  const entrada = page.getByRole('button', { name: 'Información importante', includeHidden: true });
  // The click runs inside the page, because a click by Playwright would wait until the entry
  // stands still. With once, the next opening of the menu, before the log-out, does not trigger it
  // again.
  await entrada.evaluate((boton) =>
    document.addEventListener('ionWillOpen', () => (boton as HTMLElement).click(), { once: true }),
  );
  await boton(page, 'Menú').click();
  await expect(page).toHaveURL(/info-usuarios$/);
  await expect(page.locator('ion-menu')).toBeHidden();

  await boton(page, 'Menú').click();
  await boton(page, 'Cerrar Sesión').click();
  await boton(page, 'Sí').click();
  const numero = page.getByRole('textbox', { name: 'Número Celular' });
  await numero.click();
  await expect(numero).toBeFocused();
});

prueba('the back button of the browser goes back one page', async ({ page }) => {
  // This page gives the browser's history an entry before the app, so the test can see when the
  // customer leaves the app.
  await page.goto('/paginas/app-cerrada');
  await page.goto('/');
  await entrar(page);
  const abrir = async (...opciones: string[]) => {
    for (const opcion of opciones) {
      await boton(page, opcion).click();
      // The address is awaited before the next tap, so the pages are opened one by one and the
      // steps back can be counted.
      await expect(page).toHaveURL(new RegExp(`/${opcion.toLowerCase()}$`));
    }
  };
  // The back button first closes the menu. The page below it stays.
  const cerrarMenu = async (pagina: RegExp) => {
    await boton(page, 'Menú').click();
    await expect(page.locator('ion-menu')).toBeVisible();
    await page.goBack();
    await expect(page.locator('ion-menu')).toBeHidden();
    await expect(page).toHaveURL(pagina);
  };
  await abrir('Transacciones');
  await boton(page, 'Atrás').click();
  await expect(page).toHaveURL(/inicio$/);
  await cerrarMenu(/inicio$/);
  await abrir('Transacciones', 'Apuestas');
  await boton(page, 'Atrás').click();
  await expect(page).toHaveURL(/transacciones$/);
  await abrir('Apuestas', 'Chance');
  for (const pagina of [/apuestas$/, /transacciones$/]) {
    await retroceder(page);
    await expect(page).toHaveURL(pagina);
  }
  await cerrarMenu(/transacciones$/);
  await page.reload();
  await expect(boton(page, 'Apuestas')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Hola Ángela')).toBeVisible();
  await retroceder(page);
  await expect(page).toHaveURL(/app-cerrada$/);
  // Another person may be at the browser now, so the session has ended.
  await page.goForward();
  await expect(campo(page, 'Número Celular')).toBeEditable();
});

prueba('the back button of the browser does not leave the app during a wait', async ({ page }) => {
  await entrar(page);
  await expect(boton(page, 'Giros')).toBeVisible();
  const contestar = await retener(page, '/api/apuestas/consultar-productos-colaborador');
  await boton(page, 'Giros').click();
  // An impatient customer presses the button again, because nothing happens.
  for (let veces = 0; veces < 3; veces++) {
    // The wait must still be visible before each press. If a press ended it, the next turn would
    // fail here.
    await expect(page.locator('.cargando')).toBeVisible();
    await page.goBack();
  }
  contestar();
  await expect(boton(page, 'Enviar giro')).toBeVisible();
});

prueba('quick presses of the back button do not log the customer out', async ({ page }) => {
  await page.goto('/paginas/app-cerrada');
  await page.goto('/');
  await entrar(page);
  const transacciones = boton(page, 'Transacciones');
  // The first press comes before the page is open, and the second one before the home page is back.
  await transacciones.evaluate((opcion: HTMLElement) => {
    // popstate fires when the first step back has arrived, and the listener goes back again at
    // once. Separate Playwright calls would leave pauses in which the app could finish opening the
    // page.
    window.addEventListener('popstate', () => history.back(), { once: true });
    opcion.click();
    history.back();
  });
  await expect(page).toHaveURL(/inicio$/);
  // Opening a page from here shows that the customer is still logged in.
  await transacciones.click();
  await expect(page).toHaveURL(/transacciones$/);

  // This press comes while the tab "Inicio" goes back to its home page. The first tap only opens the tab.
  const inicio = page.getByRole('tab', { name: 'Inicio' });
  await inicio.click();
  await expect(page).toHaveURL(/inicio$/);
  await transacciones.click();
  await expect(page).toHaveURL(/transacciones$/);
  await inicio.evaluate((pestana: HTMLElement) => {
    pestana.click();
    history.back();
  });
  await expect(page).toHaveURL(/inicio$/);
  await transacciones.click();
  await expect(page).toHaveURL(/transacciones$/);
});

prueba('a notice can be closed while the page below it waits', async ({ page, mundo }) => {
  const [menu, datos] = ['/consultar-pantallas', '/api/usuario/consultar-datos-usuario'];
  const mensaje = 'No pudimos guardar tu ubicación.';
  await mundo.responder({
    ruta: '/api/giros/guardar-tercero-init',
    estado: 409,
    cuerpo: { mensaje },
  });
  // Both requests are held before the log-in can send them. contestar[0] frees the menu and
  // contestar[1] the data of the user.
  const contestar = await Promise.all([retener(page, menu), retener(page, datos)]);
  await entrar(page);
  await expect(page.getByText(mensaje)).toBeVisible();
  // Listening starts before the menu is answered, because a request that follows quickly could
  // otherwise be missed. Its await comes after the answer.
  const siguiente = page.waitForRequest(`**${datos}`);
  contestar[0]();
  await siguiente;
  await responderAviso(page, mensaje);
  // The page is still waiting.
  await expect(page.locator('.cargando')).toBeVisible();
  contestar[1]();
  await expect(boton(page, 'Giros')).toBeVisible();
});

prueba('a menu and a game open without their texts if these are slow', async ({ page }) => {
  await entrar(page);
  const contestar = await retener(page, '/api/general/consulta-mensajes-parametrizables');
  await boton(page, 'Apuestas').click();
  await boton(page, 'Chance').click();
  // The texts are still held at this point, so the field can appear only if the game opens without
  // them.
  await expect(campo(page, 'Número*')).toBeVisible();
  contestar();
});

prueba('a wait darkens the page once, and a short wait not at all', async ({ page, mundo }) => {
  const espera = page.getByText('Realizando petición');
  await entrar(page);
  await expect(page.locator('.cargando')).toBeHidden();
  await expect(espera).toBeHidden();
  // Slow animations give a busy machine more time for each answer.
  const cdp = await page.context().newCDPSession(page);
  // At a rate of 0.2 an animation takes five times as long: 200 ms become one second.
  await cdp.send('Animation.setPlaybackRate', { playbackRate: 0.2 });
  const cuenta = await page.locator('.espera').evaluateHandle((capa) => {
    const cuenta = { veces: 0 };
    capa.addEventListener('transitionstart', (evento) => {
      // Darkening and clearing both start a transition of the opacity. When clearing starts, the
      // layer is still dark and above 0.5, so only a start from a lower value counts as darkening.
      const seVe = Number(getComputedStyle(capa).opacity) > 0.5;
      if ((evento as TransitionEvent).propertyName === 'opacity' && !seVe) cuenta.veces++;
    });
    return cuenta;
  });
  const oscurecida = () => cuenta.evaluate(({ veces }) => veces);

  const ruta = '/api/giros/consultar-estado-saldo-retira';
  const cuerpo = { mensaje: 'Tu retiro está en revisión.' };
  await mundo.responder({ ruta, estado: 409, cuerpo, demora: 700 });
  await boton(page, 'Retiros').click();
  await responderAviso(page, cuerpo.mensaje);
  // An answer after 700 ms must not darken the page at all. The next one takes 3000 ms and must
  // darken it once.
  expect(await oscurecida()).toBe(0);

  await mundo.responder({ ruta, estado: 409, cuerpo, demora: 3000 });
  await boton(page, 'Retiros').click();
  await expect(espera).toBeVisible();
  await expect(page.getByText(cuerpo.mensaje)).toBeVisible();
  // No retries here: the text must disappear before the notice appears.
  expect(await espera.isVisible()).toBe(false);
  await responderAviso(page, cuerpo.mensaje);
  expect(await oscurecida()).toBe(1);

  // This page sends several requests, one after another.
  await page.route('**/api/**', async (pedido) => {
    // Each request now takes at least a second. The layer must stay dark from one request to the
    // next, so the count rises from 1 to 2 and not once per request.
    await new Promise((seguir) => setTimeout(seguir, 1000));
    await pedido.continue();
  });
  await boton(page, 'Giros').click();
  await expect(espera).toBeVisible();
  await expect(boton(page, 'Enviar giro')).toBeVisible();
  await expect(espera).toBeHidden();
  expect(await oscurecida()).toBe(2);
  // The option lets delayed requests finish first, so no handler is still running when the test
  // ends.
  await page.unrouteAll({ behavior: 'wait' });
});
