/*
 * Plays four betting games in a browser page and checks both sides of a sale: what the customer
 * sees and which request goes out. Each test opens a game from the menu, fills in the bet, pays on
 * the summary page and reads the receipt. Answers prepared through mundo.responder make single
 * requests fail on the way, and mundo.peticiones lists the requests that were sent. An answer must
 * be prepared before the tap that sends its request, so the order of the lines matters.
 */
import type { Page } from '@playwright/test';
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

const VENDER_CHANCE = '/api/chance/vender-chance';
const SIN_PRECIO = /The answer does not tell the price/;
const sinTextos = {
  ruta: '/api/general/consulta-mensajes-parametrizables',
  estado: 409,
  cuerpo: { mensaje: 'Ahora no.' },
};

/**
 * The labels count from 1 and entries() from 0, hence i + 1: the second value goes into "Digite
 * número 2 *". A field that already holds a number gets the new one instead.
 */
async function escribirNumeros(page: Page, ...numeros: string[]): Promise<void> {
  for (const [i, numero] of numeros.entries()) {
    await campo(page, `Digite número ${i + 1} *`).fill(numero);
  }
}

/** Fills in the Chance bet that is sold together with an incentive game, and submits it. */
async function armarChance(page: Page, numero: string): Promise<void> {
  // The page before this one can also have a list selectLoterias and a button "Continuar", as
  // Lumichance does. Waiting for the address keeps the steps below from acting on the page that is
  // leaving.
  await expect(page).toHaveURL(/\/chance$/);
  await elegir(page, 'selectLoterias', 'Sabana Noche');
  await campo(page, 'Número*').fill(numero);
  await boton(page, 'Continuar').click();
}

prueba.beforeEach(({ page }) => abrirEnTelefono(page, 'android'));

prueba('Fortuno sells five numbers once, in the chosen mode', async ({ page, mundo }) => {
  await entrarEn(page, 'Apuestas', 'Chance Fortuno');
  await elegir(page, 'modalidad', 'Fortuno 2 cifras');
  await elegir(page, 'selectLoterias1', 'Páramo');
  await elegir(page, 'selectLoterias2', 'Cafetal');
  // The first list doesn't offer the lottery chosen in the second list. If the customer changes the first
  // lottery, the app clears the second lottery.
  await lista(page, 'selectLoterias1').click();
  await expect(page.locator('ion-alert').getByText('Cafetal')).toHaveCount(0);
  await boton(page, 'Cerrar').click();
  // The number 12 goes into fields 1 and 3 on purpose, so that the first "Continuar" ends in the
  // notice about a repeated number.
  await escribirNumeros(page, '12', '34', '12', '07', '70');
  // Páramo leaves the first list here, which frees it for the second one. Until a second lottery
  // is chosen again, the button must stay disabled although all five numbers are filled in.
  await elegir(page, 'selectLoterias1', 'Litoral');
  await expect(boton(page, 'Continuar')).toBeDisabled();
  await elegir(page, 'selectLoterias2', 'Páramo');
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'El número 12 se encuentra más de una vez');
  await campo(page, 'Digite número 3 *').fill('');
  await boton(page, 'Número al azar: Digite número 3 *').click();
  // The pattern takes two digits from 0 to 8, so 07 passes and 99 does not. A random number could
  // repeat one of the other four, so the test then types 99, which differs from all of them.
  await expect(campo(page, 'Digite número 3 *')).toHaveValue(/^[0-8]{2}$/);
  await campo(page, 'Digite número 3 *').fill('99');
  await revisar(page);

  await boton(page, 'Continuar').dblclick();
  await expect(page).toHaveURL(/resumen-chance-fortuno$/);
  expect(await mundo.peticiones('/api/chance-fortuno/preventa-chance-fortuno')).toHaveLength(1);
  await boton(page, 'Pagar').dblclick();
  const recibo = page.locator('ion-modal').filter({ hasText: '¡Apuesta Exitosa!' });
  // The last amount is the balance after the sale: 185.000 less 5.000 gives 180.000.
  for (const dato of ['Fortuno 2 cifras', 'Litoral', 'Páramo', '99', '$5.000', '$180.000']) {
    await expect(recibo).toContainText(dato);
  }
  // Two entries are taken from the list because otra is undefined only if the double click sent a
  // single sale.
  const [venta, otra] = await mundo.peticiones('/api/chance-fortuno/vender-chance-fortuno');
  expect(otra).toBeUndefined();
  // numerosApostados joins the fields in their order with a plus sign. Its third part is 99, so
  // neither the repeated 12 nor the random number was sold.
  expect(venta.cuerpo).toMatchObject({
    subproductoId: 251,
    numerosApostados: '12+34+99+07+70',
    valorUnitario: 1,
    valor: 5000,
    valorPromocional: 2,
  });
});

prueba(
  'a new number of digits clears the bet, but a rejected sale keeps it',
  async ({ page, mundo, admitir }) => {
    await entrarEn(page, 'Apuestas', 'Bina Chance');
    // The mode comes first in each call, because choosing it empties the form. The check for an
    // empty field matters in the second call, where 123 stood before.
    const apostar = async (cifras: string, numeros: string[]) => {
      await elegir(page, 'modalidad', cifras);
      await expect(campo(page, 'Digite número 1 *')).toHaveValue('');
      await elegir(page, 'selectLoterias1', 'Páramo');
      await elegir(page, 'selectLoterias2', 'Cafetal');
      await escribirNumeros(page, ...numeros);
    };
    const detalle = '/api/chance-bina/consultar-detalle-producto';
    await mundo.responder({ ruta: detalle, estado: 0 });
    await elegir(page, 'modalidad', '3 cifras');
    await boton(page, 'Reintentar').click();
    await apostar('3 cifras', ['123', '234', '345', '456', '567']);
    await apostar('2 cifras', ['12', '23', '34', '45', '56']);
    admitir(SIN_PRECIO);
    // An empty body has no price, so the app must show a notice and not open the summary. The next
    // "Continuar" gets a normal answer again.
    await mundo.responder({ ruta: '/api/chance-bina/preventa-chance-bina', cuerpo: {} });
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'Estamos presentando inconvenientes');
    await boton(page, 'Continuar').click();
    const ruta = '/api/chance-bina/vender-chance-bina';
    await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje: 'El sorteo ya cerró.' } });
    await boton(page, 'Pagar').click();
    await responderAviso(page, 'El sorteo ya cerró.');
    await expect(page).toHaveURL(/chance-bina$/);
    // The fifth number is still 56 after the refusal, so the same bet can be sent again without
    // typing it.
    await expect(campo(page, 'Digite número 5 *')).toHaveValue('56');
    await boton(page, 'Continuar').click();
    await boton(page, 'Pagar').click();
    // In this game the customer only chooses the number of digits, so the receipt has no row "Modo de juego".
    const recibo = page.locator('ion-modal').filter({ hasText: '¡Apuesta Exitosa!' });
    await expect(recibo).toContainText('$182.000');
    await expect(recibo).not.toContainText('Modo de juego');
  },
);

prueba('Vireno and its Chance bet are paid in one purchase', async ({ page, mundo }) => {
  const ruta = '/api/usuario/validar-actualizacion-datos-personales';
  await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje: 'Hoy no.' } });
  await entrarEn(page, 'Apuestas');
  await responderAviso(page, 'Hoy no.');
  await expect(boton(page, 'Vireno')).toBeVisible();
  await mundo.responder(sinTextos);
  await boton(page, 'Vireno').click();
  await responderAviso(page, 'Ahora no.');
  // The page for Vireno chooses the mode itself. If the request for the mode's details fails, the home page
  // opens.
  await mundo.responder({ ruta: '/api/vireno/consultar-detalle-producto', estado: 0 });
  await boton(page, 'Vireno').click();
  await responderAviso(page, 'APUESTA POR INCENTIVO CON COBRO', 'ACEPTAR');
  await boton(page, 'Reintentar').click();
  await boton(page, 'Apuestas').click();
  await boton(page, 'Vireno').click();
  await responderAviso(page, 'APUESTA POR INCENTIVO CON COBRO', 'ACEPTAR');
  await elegir(page, 'selectLoterias1', 'Páramo');
  await elegir(page, 'selectLoterias2', 'Cafetal');
  await elegir(page, 'selectLoterias3', 'Litoral');
  await escribirNumeros(page, '12', '34', '56');
  await campo(page, 'Valor de la apuesta *').pressSequentially('1500');
  // The amount field is enabled when all lotteries are chosen. It stays enabled when the customer changes a
  // lottery.
  await elegir(page, 'selectLoterias2', 'Llanera');
  await expect(campo(page, 'Valor de la apuesta *')).toBeEnabled();
  await elegir(page, 'selectLoterias2', 'Cafetal');
  await elegir(page, 'selectLoterias3', 'Litoral');
  await revisar(page);
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'TEN EN CUENTA QUE…', 'ACEPTAR');
  // Vireno is not paid alone. Its "Continuar" leads to the page for Chance, and the shared summary
  // opens after that bet is filled in too.
  await armarChance(page, '0123');
  await expect(page).toHaveURL(/resumen-vireno$/);
  await expect(page.getByText('12-34-56')).toBeVisible();
  await expect(page.getByText('$2.500')).toBeVisible();
  await revisar(page);
  await boton(page, 'Pagar').dblclick();
  const recibo = page.locator('ion-modal').filter({ hasText: '¡Vireno y Chance Exitosos!' });
  await expect(recibo).toContainText('Páramo, Cafetal, Litoral');
  await expect(recibo).toContainText('$182.500');
  const [venta, otra] = await mundo.peticiones(VENDER_CHANCE);
  expect(otra).toBeUndefined();
  // One request to the Chance service carries both bets. The total of 2500 holds 1500 for Vireno
  // and 1000 for Chance, and 185.000 less 2.500 gives the 182.500 on the receipt.
  expect(venta.cuerpo).toMatchObject({
    valor: 2500,
    esVireno: true,
    valorVireno: 1500,
    numerosApostadosVireno: '12+34+56',
    idProductoColaboradorIncentivo: '1221',
  });
});

prueba('Lumichance is sold at the price that was accepted', async ({ page, mundo, admitir }) => {
  await entrarEn(page, 'Apuestas', 'Lumichance');
  const pregunta = 'APUESTA POR INCENTIVO CON COBRO';
  // The question must be on the screen before the failing answer is prepared. Otherwise an earlier
  // request for texts could use it up.
  await expect(page.getByText(pregunta)).toBeVisible();
  await mundo.responder(sinTextos);
  await responderAviso(page, pregunta, 'ACEPTAR');
  await responderAviso(page, 'Ahora no.');
  // The texts with the rules for the number failed to load. Choosing a mode requests them again.
  await elegir(page, 'selectChance', 'LumiChance todas');
  await expect(lista(page, 'selectSerie')).toHaveCount(0);
  await elegir(page, 'selectChance', 'LumiChance con serie');
  await elegir(page, 'selectLoterias', 'Páramo');
  await campo(page, 'Digite número *').pressSequentially('4321');
  await elegir(page, 'selectSerie', '7');
  await campo(page, 'Valor de la apuesta *').pressSequentially('2000');
  await revisar(page);
  await boton(page, 'Continuar').click();
  // The texts of the page for Chance fail to load. The customer must still see the price.
  await mundo.responder({ ...sinTextos, veces: 2 });
  await responderAviso(page, 'TEN EN CUENTA QUE…', 'ACEPTAR');
  await responderAviso(page, 'Ahora no.');
  admitir(SIN_PRECIO);
  await mundo.responder({ ruta: '/api/chance/preventa-chance', cuerpo: {}, veces: 2 });
  await armarChance(page, '0123');
  await responderAviso(page, 'Estamos presentando inconvenientes');
  await boton(page, 'Continuar').click();
  // The customer typed 2000, but this notice names 1000. The sale below must carry the amount that
  // was accepted here.
  await responderAviso(page, 'Su valor será $1000', 'ACEPTAR');
  await expect(page).toHaveURL(/resumen-lumichance$/);
  await expect(page.getByText('4321', { exact: true })).toBeVisible();
  await boton(page, 'Pagar').click();
  await expect(page.getByText('¡LumiChance y Chance Exitosos!')).toBeVisible();
  const [venta] = await mundo.peticiones(VENDER_CHANCE);
  // 43217 is the number 4321 followed by the series 7. The total of 1500 holds the accepted 1000
  // and 500 for the Chance bet.
  expect(venta.cuerpo).toMatchObject({
    valor: 1500,
    esLumichance: true,
    valorLumichance: 1000,
    numerosApostadosLumichance: '43217',
  });
});
