import { boton, campo, entrar, expect, prueba, responderAviso, retroceder } from './base';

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
  await boton(page, 'Atrás').click();
  await expect(page).toHaveURL(/\/apuestas$/);
  await inicio.press('Enter');
  await expect(page).toHaveURL(/\/inicio$/);
});

prueba('the side menu closes before another page opens', async ({ page }) => {
  await entrar(page);
  // An impatient customer taps an entry while the menu is still opening.
  const entrada = page.getByRole('button', { name: 'Información importante', includeHidden: true });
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
  await page.goto('/paginas/app-cerrada');
  await page.goto('/');
  await entrar(page);
  const abrir = async (...opciones: string[]) => {
    for (const opcion of opciones) {
      await boton(page, opcion).click();
      await expect(page).toHaveURL(new RegExp(`/${opcion.toLowerCase()}$`));
    }
  };
  await abrir('Transacciones', 'Apuestas');
  await boton(page, 'Atrás').click();
  await expect(page).toHaveURL(/transacciones$/);
  await abrir('Apuestas', 'Chance');
  for (const pagina of [/apuestas$/, /transacciones$/]) {
    await retroceder(page);
    await expect(page).toHaveURL(pagina);
  }
  // The back button first closes the menu. The page below it stays.
  await boton(page, 'Menú').click();
  await expect(page.locator('ion-menu')).toBeVisible();
  await page.goBack();
  await expect(page.locator('ion-menu')).toBeHidden();
  await expect(page).toHaveURL(/transacciones$/);
  await page.reload();
  await expect(boton(page, 'Apuestas')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Hola Ángela')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/app-cerrada$/);
  // Another person may be at the browser now, so the session has ended.
  await page.goForward();
  await expect(campo(page, 'Número Celular')).toBeEditable();
});

prueba('a wait darkens the page once, and a short one not at all', async ({ page, mundo }) => {
  await entrar(page);
  // At a quarter of the usual pace, the delays of a busy machine don't count.
  const cdp = await page.context().newCDPSession(page);
  await cdp.send('Animation.setPlaybackRate', { playbackRate: 0.25 });
  const espera = page.locator('.espera');
  // Each time that it fades in or out
  const cuenta = await espera.evaluateHandle((velo) => {
    const cuenta = { cambios: 0 };
    velo.addEventListener('transitionstart', (evento) => {
      if ((evento as TransitionEvent).propertyName === 'opacity') cuenta.cambios++;
    });
    return cuenta;
  });
  const cambios = () => cuenta.evaluate(({ cambios }) => cambios);

  const ruta = '/api/giros/consultar-estado-saldo-retira';
  const cuerpo = { mensaje: 'Tu retiro está en revisión.' };
  await mundo.responder({ ruta, estado: 409, cuerpo, demora: 600 });
  await boton(page, 'Retiros').click();
  await responderAviso(page, cuerpo.mensaje);
  expect(await cambios()).toBe(0);

  await mundo.responder({ ruta, estado: 409, cuerpo, demora: 3000 });
  await boton(page, 'Retiros').click();
  await expect(espera).toBeVisible();
  await expect(page.getByText(cuerpo.mensaje)).toBeVisible();
  // Read at once: the spinner would soon have faded out behind the notice.
  expect(await espera.isVisible()).toBe(false);
  await responderAviso(page, cuerpo.mensaje);
  expect(await cambios()).toBe(1);

  // One request after the other
  await page.route('**/api/**', async (pedido) => {
    await new Promise((seguir) => setTimeout(seguir, 1500));
    await pedido.continue();
  });
  await boton(page, 'Giros').click();
  await expect(espera).toBeVisible();
  await expect(boton(page, 'Enviar giro')).toBeVisible();
  await expect(espera).toBeHidden();
  expect(await cambios()).toBe(3);
  await page.unrouteAll({ behavior: 'wait' });
});
