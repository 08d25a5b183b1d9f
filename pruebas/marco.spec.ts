import { boton, entrar, expect, prueba } from './base';

prueba('each page has the tab bar that it wants, also for who comes back', async ({ page }) => {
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
  await expect(inicio).toBeVisible();
});

prueba('the side menu gives way before another page opens', async ({ page }) => {
  await entrar(page);
  // A quick finger is there before the menu stands still.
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
