import type { Page } from '@playwright/test';
import {
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrar,
  expect,
  prueba,
  responderAviso,
  revisar,
} from './base';

async function abrirJuego(page: Page, nombre: string): Promise<void> {
  await entrar(page);
  await boton(page, 'Apuestas').click();
  await boton(page, nombre).click();
}

prueba.beforeEach(({ page }) => abrirEnTelefono(page, 'android'));

prueba('Bonimas sells one number on each lottery, once', async ({ page, mundo }) => {
  await abrirJuego(page, 'Bonimas');
  await elegir(page, 'selectChance', 'Bonimas 4 cifras');
  await elegir(page, 'selectLoterias', 'Páramo', 'Cafetal', 'Litoral');
  await campo(page, 'Digite número *').fill('0123');
  // Another mode takes another number.
  await elegir(page, 'selectChance', 'Bonimas 3 cifras');
  await expect(campo(page, 'Digite número *')).toHaveValue('');
  await elegir(page, 'selectLoterias', 'Páramo', 'Cafetal', 'Litoral');
  await campo(page, 'Digite número *').pressSequentially('0123');
  await expect(campo(page, 'Digite número *')).toHaveValue('012');
  await revisar(page);
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/resumen-boni-mas$/);
  await expect(page.getByText('$1.500', { exact: true })).toBeVisible();

  const ruta = '/api/boni-mas/vender-boni-mas';
  await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje: 'El sorteo ya cerró.' } });
  await boton(page, 'Pagar').click();
  await responderAviso(page, 'El sorteo ya cerró.');
  await expect(campo(page, 'Digite número *')).toHaveValue('012');
  await boton(page, 'Continuar').click();
  await boton(page, 'Pagar').dblclick();
  const recibo = page.locator('ion-modal').filter({ hasText: '¡BoniMás Exitoso!' });
  for (const dato of ['012', 'Cafetal', '$1.500', '19%', '$4.500', '$180.500']) {
    await expect(recibo).toContainText(dato);
  }
  const ventas = await mundo.peticiones(ruta);
  expect(ventas).toHaveLength(2);
  expect(ventas[1].cuerpo).toMatchObject({
    numeroApostado: '012',
    valorUnitario: 1500,
    valor: 4500,
  });
});
