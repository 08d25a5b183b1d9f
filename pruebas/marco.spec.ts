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
