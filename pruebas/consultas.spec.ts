import type { Page } from '@playwright/test';
import { boton, campo, entrar, expect, prueba, responderAviso } from './base';

async function resolverCaptcha(page: Page): Promise<void> {
  // The letters are drawn, not written: the check itself is tested elsewhere.
  await page.evaluate(() => {
    const { fillText } = CanvasRenderingContext2D.prototype;
    CanvasRenderingContext2D.prototype.fillText = function (texto, ...resto) {
      document.body.dataset['captcha'] = (document.body.dataset['captcha'] ?? '') + texto;
      return fillText.call(this, texto, ...resto);
    };
  });
  await page.getByText('No soy un robot!').click();
  await boton(page, 'Cambiar las letras').click();
  const letras = await page.evaluate(() => document.body.dataset['captcha'] ?? '');
  await campo(page, 'Copia las letras y números').fill(letras);
  await boton(page, 'Comprobar').click();
}

async function buscar(page: Page, lista: string, opcion: string): Promise<void> {
  await page.getByRole('button', { name: lista }).last().click();
  await page.getByRole('searchbox').last().fill(opcion.slice(0, 4));
  const abierta = page.locator('ion-modal.show-modal');
  await abierta.locator('.renglon', { hasText: opcion }).first().click();
  await expect(abierta).toHaveCount(0);
}

prueba('a customer learns that a giro has arrived, and where to collect it', async ({ page }) => {
  await entrar(page);
  await boton(page, 'Consultas').click();
  await boton(page, '¿Ya llegó mi giro?').click();
  await expect(campo(page, 'Número de documento *')).toHaveValue('1012345678');
  await page.getByRole('checkbox', { name: /Acepto las condiciones/ }).check();
  await expect(boton(page, 'Consultar')).toBeDisabled();
  await resolverCaptcha(page);
  await boton(page, 'Consultar').click();
  await responderAviso(page, 'Tu giro ya se encuentra disponible', '¿Dónde cobrar?');
  await expect(page.getByText('Usted se encuentra aquí')).toBeVisible();
  await page.getByRole('button', { name: /Centro$/ }).click();
  await expect(page.getByText('Dirección:')).toBeVisible();
});

prueba('a customer learns what a giro costs between two cities', async ({ page, mundo }) => {
  await entrar(page);
  await boton(page, 'Consultas').click();
  await boton(page, '¿Cuánto cuesta mi giro?').click();
  await buscar(page, 'Departamento de origen *', 'Valle');
  await buscar(page, 'Ciudad de origen *', 'Cali');
  await buscar(page, 'Departamento de destino *', 'Antioquia');
  await buscar(page, 'Ciudad de destino *', 'Medellín');
  await campo(page, 'Cantidad a enviar *').fill('0');
  await expect(page.getByText('debe ser mayor a cero')).toBeVisible();
  await campo(page, 'Cantidad a enviar *').fill('100000');
  await boton(page, 'Consultar').click();
  await responderAviso(page, /Flete\s*\$5\.\?000|Total\s*\$/);

  // Another department forgets the city of the old one.
  await buscar(page, 'Departamento de origen *', 'Antioquia');
  await expect(boton(page, 'Consultar')).toBeDisabled();
  expect(await mundo.peticiones('/api/giros/consulta/cuanto-cuesta-mi-giro')).toHaveLength(1);
});
