/*
 * Sells lottery products through the pages of the app and checks the price, the balance and the
 * request for each sale. The tests reach into the simulated server in two ways: mundo.responder
 * prepares an answer for a coming request, and mundo.datos holds the sold fractions and the
 * customers' balances. Changing the sold fractions in the middle of a test plays the part of
 * another customer. Every sale starts from a balance of 185.000, and a refused sale must leave it
 * there.
 */
import {
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrarEn,
  expect,
  prueba,
  responderAviso,
  revisar,
} from './base';

prueba.beforeEach(({ page }) => abrirEnTelefono(page, 'android'));

prueba('Bonimas sells one number for several lotteries in one sale', async ({ page, mundo }) => {
  await entrarEn(page, 'Apuestas', 'Bonimas');
  await elegir(page, 'selectChance', 'Bonimas 4 cifras');
  await elegir(page, 'selectLoterias', 'Páramo', 'Cafetal', 'Litoral');
  await campo(page, 'Digite número *').fill('0123');
  // The new mode needs a number of another length, so the app clears the number.
  await elegir(page, 'selectChance', 'Bonimas 3 cifras');
  await expect(campo(page, 'Digite número *')).toHaveValue('');
  await elegir(page, 'selectLoterias', 'Páramo', 'Cafetal', 'Litoral');
  // Typing key by key lets the field stop at its limit: in the mode with three digits it keeps 012
  // of 0123.
  await campo(page, 'Digite número *').pressSequentially('0123');
  await expect(campo(page, 'Digite número *')).toHaveValue('012');
  await revisar(page);
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/resumen-boni-mas$/);
  // This is the price for one lottery. Three lotteries at 1.500 make the 4.500 on the receipt,
  // which leaves 180.500 of the 185.000.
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
  // The refused sale is the first request and the double click adds just one more, so ventas[1] is
  // the sale that was accepted.
  expect(ventas).toHaveLength(2);
  expect(ventas[1].cuerpo).toMatchObject({
    numeroApostado: '012',
    valorUnitario: 1500,
    valor: 4500,
  });
});

const VENDER_LOTERIA = '/api/loteria/realizar-venta-loteria';

prueba('fractions of a lottery ticket are sold once at their price', async ({ page, mundo }) => {
  // Two of the three fractions of number 0123, series 261, are sold. 233 is the lottery "Páramo".
  mundo.datos.fraccionesVendidas.set('233-0123-261', 2);
  await entrarEn(page, 'Apuestas', 'Lotería');
  await elegir(page, 'selectLoteria', 'Litoral');
  await campo(page, 'Digite número *').pressSequentially('4321');
  // The number belongs to a ticket of the previous lottery, so the app clears it.
  await elegir(page, 'selectLoteria', 'Páramo');
  await expect(campo(page, 'Digite número *')).toHaveValue('');
  await campo(page, 'Digite número *').pressSequentially('0123');
  await boton(page, 'Buscar el número').click();
  await elegir(page, 'selectSeries', '022');
  await elegir(page, 'selectNumeroFracciones', '2');
  // The two chosen fractions stay while the series changes, so the button follows what the new
  // series still offers: 083 has enough of them and 261 does not.
  await elegir(page, 'selectSeries', '083');
  await expect(boton(page, 'Continuar')).toBeEnabled();
  // Series 261 has only one fraction left, but the customer wants two.
  await elegir(page, 'selectSeries', '261');
  await expect(boton(page, 'Continuar')).toBeDisabled();
  await elegir(page, 'selectSeries', '083');
  // Choosing the number of fractions asks for their price. That request fails here, so the test
  // chooses 3 again after "Reintentar" and before it continues.
  await mundo.responder({ ruta: '/api/loteria/consultar-valor-fraccion', estado: 0 });
  await elegir(page, 'selectNumeroFracciones', '3');
  await boton(page, 'Reintentar').click();
  await elegir(page, 'selectNumeroFracciones', '3');
  await revisar(page);
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/resumen-loteria$/);
  // Three fractions at 5.000 cost 15.000, and the receipt then shows the remaining 170.000.
  await expect(page.getByText('$15.000')).toBeVisible();
  await boton(page, 'Pagar').dblclick();
  const recibo = page.locator('ion-modal').filter({ hasText: '¡Lotería Exitosa!' });
  for (const dato of ['Páramo', '0123', '083', '$5.000', '19%', '$15.000', '$170.000']) {
    await expect(recibo).toContainText(dato);
  }
  const [venta, otra] = await mundo.peticiones(VENDER_LOTERIA);
  expect(otra).toBeUndefined();
  expect(venta.cuerpo).toMatchObject({
    numeroApostado: '0123',
    serie: '083',
    cantidadFracciones: 3,
    valorFraccion: 5000,
    valor: 15_000,
  });
});

prueba('a customer chooses a ticket from the available ones', async ({ page, mundo }) => {
  await entrarEn(page, 'Apuestas', 'Lotería');
  await elegir(page, 'selectLoteria', 'Páramo');
  const alAzar = boton(page, 'Escoger un número al azar');
  // A locator searches the page anew at each use, so billetes also works for the lists that are
  // loaded later.
  const billetes = page.getByRole('radiogroup', { name: 'Billetes' }).getByRole('radio');
  await alAzar.click();
  await billetes.first().click();
  // The list now contains other tickets, so no ticket is selected any more.
  await boton(page, 'Ver otros números').click();
  // The name must begin with a digit, as the tickets do. A selected radio button of another kind
  // on the page therefore does not count.
  await expect(page.getByRole('radio', { checked: true, name: /^\d/ })).toHaveCount(0);
  await boton(page, 'SELECCIONAR').click();
  await expect(campo(page, 'Digite número *')).toHaveValue('');

  await alAzar.click();
  const billete = billetes.nth(1);
  // allTextContents does not wait. If the ticket were not there yet, it would give an empty list
  // and leave numero and serie undefined.
  await billete.waitFor();
  const [numero, serie] = await billete.locator('span').allTextContents();
  await billete.click();
  await revisar(page);
  await boton(page, 'SELECCIONAR').click();
  await expect(campo(page, 'Digite número *')).toHaveValue(numero);
  await boton(page, 'Continuar').click();

  // Another customer has bought a fraction of this ticket meanwhile.
  mundo.datos.fraccionesVendidas.set(`233-${numero}-${serie}`, 1);
  await boton(page, 'Pagar').click();
  await responderAviso(page, 'Alguien compró esas fracciones primero.');
  // The refusal brings the customer back to a form that still holds the number, and no money has
  // been taken.
  await expect(campo(page, 'Digite número *')).toHaveValue(numero);
  expect(mundo.datos.clientes[0].saldo).toBe(185_000);
});

prueba(
  'Bis Acierto asks for a code, and then says that it is not sold yet',
  async ({ page, mundo }) => {
    // The app offers this game in the coffee region only.
    await mundo.telefono({ posicion: { latitud: 5.0703, longitud: -75.5138 } });
    await entrarEn(page, 'Apuestas', 'Bis Acierto');
    // The order of the taps counts, because the summary later shows "Loteria5, Loteria2". The
    // third tap is refused and adds nothing.
    await boton(page, 'Loteria5').click();
    await boton(page, 'Loteria2').click();
    await boton(page, 'Loteria1').click();
    await responderAviso(page, 'Ya tienes seleccionadas las 2 loterías permitidas');
    await revisar(page);
    await boton(page, 'Consultar').click();
    // The label counts the fields that are still to be filled. A random number needs a known
    // length, so without a choice in selectCifra the tap only gives a notice.
    await boton(page, 'Todos(5)').click();
    await responderAviso(page, 'Debes tener seleccionada una cifra');
    await elegir(page, 'selectCifra', '4 cifras');
    await boton(page, 'Todos(5)').click();
    await expect(campo(page, 'Quinto número*')).toHaveValue(/^[0-8]{4}$/);
    await elegir(page, 'selectCifra', '3 cifras');
    await campo(page, 'Primer número*').pressSequentially('045');
    // The typed 045 takes one of the five fields, so the label now says four. The random numbers
    // must leave it alone, as the summary shows.
    await boton(page, 'Todos(4)').click();
    await campo(page, 'Segundo número*').fill('12');
    await expect(boton(page, 'Continuar')).toBeDisabled();
    await campo(page, 'Segundo número*').fill('129');
    await revisar(page);
    await boton(page, 'Continuar').click();
    await expect(page.getByText('Loteria5, Loteria2')).toBeVisible();
    await expect(page.getByText(/045, 129, /)).toBeVisible();
    await expect(page.locator('kx-filas').last()).toContainText('$5,000');
    await boton(page, 'Pide otro código').click();
    // The code is empty until the request for it has been handled, so reading it at once could
    // fill in nothing.
    await expect.poll(() => mundo.codigo('3001234567')).not.toBe('');
    await campo(page, 'Código de Verificación').fill(mundo.codigo('3001234567'));
    await boton(page, 'Pagar').click();
    // The s flag lets the dot match line breaks too, which may stand between the title and the
    // text.
    await responderAviso(page, /Atención.*Por ahora no podemos registrar esta apuesta\./s);
    expect(mundo.datos.clientes[0].saldo).toBe(185_000);
  },
);
