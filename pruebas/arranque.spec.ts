import { entrar, expect, prueba } from './base';

prueba('a customer logs in', async ({ page }) => {
  await entrar(page);
  await expect(page.getByText('$185.000')).toBeVisible();
});
