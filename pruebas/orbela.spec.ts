/*
 * Drives the purchase of Orbela bets on an emulated Android phone, from the bet form through the
 * summary page to the receipt. Each test prepares the simulated back end `mundo` first, then works
 * through the page as a customer would, and finally compares the screen or the recorded requests
 * with the expected amounts. The balance starts at 185,000, so the balances in the checks are that
 * sum less the price of the ticket. An answer queued with `mundo.responder` has to be in place
 * before the tap that sends the request.
 */
import type { Page } from '@playwright/test';
import { revisarAspecto } from './aspecto';
import {
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrarEn,
  expect,
  lista,
  prueba,
  responderAviso,
  revisar,
} from './base';

const VENDER = '/api/orbela/realizar-orbela';

async function apostar(page: Page, lugar: number, numero: string, signo: string, valor: string) {
  const apuesta = page.getByRole('group', { name: `Apuesta ${lugar}.` });
  await apuesta.getByRole('textbox', { name: 'Número de tu apuesta *' }).fill(numero);
  // The first bet's list has no number in its name: bet 1 uses `selectSigno` and bet 2 uses
  // `selectSigno2`.
  await elegir(page, `selectSigno${lugar > 1 ? lugar : ''}`, signo);
  await apuesta.getByRole('textbox', { name: 'Valor de tu apuesta *' }).pressSequentially(valor);
}

const recibo = (page: Page) =>
  page.locator('ion-modal').filter({ hasText: '¡Transacción Exitosa!' });

prueba.beforeEach(async ({ page }) => abrirEnTelefono(page, 'android'));

prueba('the customer accepts the terms, then buys two bets together', async ({ page, mundo }) => {
  await entrarEn(page, 'Apuestas', 'ORBELA plus');
  const terminos = page.locator('ion-modal').filter({ hasText: 'Antes de jugar Orbela' });
  await expect(terminos.getByRole('link', { name: 'términos y condiciones' })).toBeVisible();
  await revisar(page);
  await revisarAspecto(page);
  // `all()` doesn't wait for elements to appear. The check of the link above makes sure that the
  // dialog is already there.
  const [uno, dos] = await terminos.getByRole('checkbox').all();
  await uno.check();
  await expect(boton(page, 'SI')).toBeDisabled();
  await dos.check();
  await boton(page, 'SI').click();

  await elegir(page, 'selectSorteo', 'Ambos Sorteos');
  await apostar(page, 1, '1234', 'Leo', '2000');
  await boton(page, '+ Añadir apuesta').click();
  await expect(boton(page, 'Continuar')).toBeDisabled();
  await apostar(page, 2, '1234', 'Leo', '3000');
  await revisar(page);
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'No puedes apostar dos veces el mismo número');
  // Changing the sign is enough, because a bet counts as repeated only if both number and sign are
  // equal.
  await elegir(page, 'selectSigno2', 'Piscis');
  await boton(page, 'Continuar').dblclick();

  await expect(page).toHaveURL(/resumen-orbela$/);
  // Both bets enter both draws: (2,000 + 3,000) × 2 = 10,000.
  await expect(page.getByText('$10,000')).toBeVisible();
  await revisar(page);
  await boton(page, 'Pagar').dblclick();
  for (const dato of ['ORBELA plus Sol', 'ORBELA plus Luna', 'Piscis', '$1,596.64', '$175,000']) {
    await expect(recibo(page)).toContainText(dato);
  }
  await revisar(page);
  await boton(page, 'Finalizar').click();
  await expect(page).toHaveURL(/inicio$/);
  await expect(page.locator('page-orbela')).toHaveCount(0);
  // The button "Pagar" was tapped twice, so a second sale would show up in `otra`.
  const [venta, otra] = await mundo.peticiones(VENDER);
  expect(otra).toBeUndefined();
  expect(venta.cuerpo).toMatchObject({ numeroApostado: '1234,1234', valor: 10_000 });
});

prueba(
  'an automatic bet needs no number, and can be paid again if it is rejected',
  async ({ page, mundo }) => {
    mundo.datos.clientes[0].aceptaTerminosOrbela = true;
    await entrarEn(page, 'Apuestas', 'ORBELA plus');
    await elegir(page, 'selectSorteo', 'ORBELA plus Luna');
    await boton(page, '+ Añadir apuesta').click();
    // This second bet of 500 must not be charged once the bet becomes automatic. The final balance
    // proves it: 185,000 − 5,000 = 180,000.
    await apostar(page, 2, '4321', 'Leo', '500');
    await page.getByText('Automatico').click();
    await lista(page, 'selectSorteo').click();
    await expect(page.locator('ion-alert').getByText('Ambos Sorteos')).toHaveCount(0);
    await boton(page, 'Cerrar').click();
    // The list must be gone before `elegir` opens it again.
    await expect(page.locator('ion-alert')).toHaveCount(0);
    await elegir(page, 'selectSorteo', 'ORBELA plus Sol');
    await campo(page, 'Valor de tu apuesta *').pressSequentially('5000');
    await boton(page, 'Continuar').click();
    await mundo.responder({
      ruta: VENDER,
      estado: 409,
      cuerpo: { mensaje: 'El sorteo ya cerró.' },
    });
    await boton(page, 'Pagar').click();
    await responderAviso(page, 'El sorteo ya cerró.');
    // The prepared rejection has been used up, so this second attempt gets the ordinary answer.
    await boton(page, 'Pagar').click();
    await expect(recibo(page)).toContainText('Apuesta automática');
    await expect(recibo(page)).toContainText('$180,000');
  },
);

prueba('the price of a ticket that waits for approval is on hold', async ({ page, mundo }) => {
  mundo.datos.clientes[0].aceptaTerminosOrbela = true;
  await entrarEn(page, 'Apuestas', 'ORBELA plus');
  await elegir(page, 'selectSorteo', 'ORBELA plus Sol');
  await boton(page, 'Número al azar: Número de tu apuesta *').click();
  await boton(page, 'Signo al azar').click();
  await campo(page, 'Valor de tu apuesta *').pressSequentially('5000');
  await boton(page, 'Continuar').click();
  // The status is the same 409 as for a closed draw. Only the text makes the app treat the bet as
  // pending instead of letting the customer pay again.
  await mundo.responder({ ruta: VENDER, estado: 409, cuerpo: { mensaje: 'Error 504 del juego' } });
  await boton(page, 'Pagar').click();
  await responderAviso(page, 'Tu apuesta por $5000 está pendiente de aprobación.');
  await expect(page).toHaveURL(/inicio$/);
  await expect(page.getByText('$180.000').last()).toBeVisible();
  await expect(page.getByText('Transacción pendiente $5.000').last()).toBeVisible();
});
