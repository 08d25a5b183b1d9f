/*
 * Plays a chance bet through form, summary and payment, and checks that one purchase sends one
 * sale request even with double taps, lost answers and trips back to the form. Two helpers carry
 * the common path: one fills in the form, the other moves on to the summary and needs a complete
 * form. Between these steps the tests change the simulator's answers or the phone's position, and
 * the moment of the change decides which request it affects.
 */
import type { Page } from '@playwright/test';
import {
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrar,
  entrarEn,
  expect,
  lista,
  prueba,
  responderAviso,
  retener,
  revisar,
} from './base';

const VENTA = '/api/chance/vender-chance';
const SALDO = '/api/usuario/init-pantalla-inicio';
/**
 * In one test the phone moves here between summary and payment. In another it is here from the
 * start, which changes the fields of the form.
 */
const MANIZALES = { latitud: 5.0703, longitud: -75.5138 };

/**
 * Stays on the form. Three lotteries at 2000 each give the total of $6.000, which is checked once
 * the amount field has lost the focus.
 */
async function apostar(page: Page): Promise<void> {
  await entrarEn(page, 'Apuestas', 'Chance');
  await elegir(page, 'selectChance', 'Chance 3 y 4 cifras');
  await elegir(page, 'selectLoterias', 'Cóndor Noche', 'Páramo', 'Cafetal');
  await campo(page, 'Número*').pressSequentially('0123');
  await campo(page, 'Valor de tu apuesta por lotería*').pressSequentially('2000');
  await campo(page, 'Valor de tu apuesta por lotería*').blur();
  await expect(page.getByText('$6.000')).toBeVisible();
}

async function irAlResumen(page: Page): Promise<void> {
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/resumen-chance$/);
  // The e-mail address belongs to the customer's data, so its appearance shows that the summary
  // has received them.
  await expect(page.getByText('angela@ejemplo.co')).toBeVisible();
  await revisar(page);
}

prueba.beforeEach(({ page }) => abrirEnTelefono(page, 'android'));

prueba('a bet is charged once when the customer taps twice', async ({ page, mundo }) => {
  await apostar(page);
  await boton(page, 'Continuar').dblclick();
  await expect(page).toHaveURL(/resumen-chance$/);
  expect(await mundo.peticiones('/api/chance/preventa-chance')).toHaveLength(1);
  const ruta = '/api/usuario/consultar-datos-usuario';
  await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje: 'Hoy no hay datos.' } });
  await boton(page, 'Pagar').dblclick();

  // The home page is already open below the receipt, and shows an error. This error must not close the
  // receipt.
  await responderAviso(page, 'Hoy no hay datos.');
  const recibo = page.locator('ion-modal').filter({ hasText: '¡Chance Exitoso!' });
  await expect(recibo).toContainText('Cóndor Noche, Páramo, Cafetal');
  // The starting balance of $185.000 less the bet of $6.000.
  await expect(recibo).toContainText('$179.000');
  await boton(page, 'Finalizar').click();
  await expect(page).toHaveURL(/inicio$/);
  await expect(page.getByText('$179.000').last()).toBeVisible();
  expect(await mundo.peticiones(VENTA)).toHaveLength(1);
});

prueba('a rejected bet stays in the form and can be paid again', async ({ page, mundo }) => {
  await apostar(page);
  await irAlResumen(page);
  // The prepared answer serves one request, so the second payment gets the simulator's normal
  // answer and succeeds.
  await mundo.responder({ ruta: VENTA, estado: 409, cuerpo: { mensaje: 'El sorteo ya cerró.' } });
  await boton(page, 'Pagar').click();
  await responderAviso(page, 'El sorteo ya cerró.');
  await expect(campo(page, 'Número*')).toHaveValue('0123');
  await irAlResumen(page);
  await boton(page, 'Pagar').click();
  await expect(page.getByText('¡Chance Exitoso!')).toBeVisible();
});

prueba('a sale without an answer is not reported as failed', async ({ page, mundo }) => {
  await apostar(page);
  await irAlResumen(page);
  // The sale itself goes through and its answer is lost: the balance falls to $179.000 although
  // the app receives no confirmation.
  await mundo.responder({ ruta: VENTA, estado: 0 });
  // The first balance request fails as well, so the amount at the end has to come from a later
  // one.
  await mundo.responder({ ruta: SALDO, estado: 0 });
  await boton(page, 'Pagar').click();
  const aviso = page.getByText('No pudimos confirmar si tu compra quedó registrada.');
  await expect(aviso).toBeVisible();
  // The question about leaving comes up while the notice is open. After Cancelar the notice must
  // still be there, or the customer would miss the warning about the payment.
  await page.evaluate('__telefono.atras()');
  await responderAviso(page, '¿Seguro que quieres salir de Quenda Rozaz?', 'Cancelar');
  await responderAviso(page, 'No pudimos confirmar si tu compra quedó registrada.');
  await expect(page).toHaveURL(/inicio$/);
  await expect(page.getByText('$179.000').last()).toBeVisible();
  expect(await mundo.peticiones(VENTA)).toHaveLength(1);
});

for (const [nombre, ruta] of [
  ['data', '/api/usuario/consultar-usuario-celular'],
  ['texts', '/api/general/consulta-mensajes-parametrizables'],
]) {
  prueba(
    `a late failure of the summary's ${nombre} does not disturb a sale`,
    async ({ page, mundo }) => {
      await apostar(page);
      // Both requests are held back, and the returned functions release them. This fixes the
      // order: the payment starts, the summary's request fails, and then the sale is answered.
      const fallar = await retener(page, ruta);
      const vender = await retener(page, VENTA);
      await boton(page, 'Continuar').click();
      // The wait begins before the tap, so that a quick request cannot be missed. The wait for the
      // response below follows the same rule.
      await Promise.all([page.waitForRequest(`**${VENTA}`), boton(page, 'Pagar').click()]);
      await mundo.responder({ ruta, estado: 503 });
      await Promise.all([page.waitForResponse(`**${ruta}`), fallar()]);
      // A notice would open in this time. It would tell the customer to try again, and they could pay twice.
      await page.waitForTimeout(500);
      await expect(page.locator('ion-modal')).toHaveCount(0);
      vender();
      await expect(page.getByText('¡Chance Exitoso!')).toBeVisible();
    },
  );
}

prueba('a bet is not sold if the customer is now in another city', async ({ page, mundo }) => {
  await apostar(page);
  await irAlResumen(page);
  // The move comes after the presale, so the position has to be checked again on payment. The app
  // stops before it sends a sale.
  await mundo.telefono({ posicion: MANIZALES });
  await boton(page, 'Pagar').click();
  await responderAviso(page, 'No pudimos confirmar que sigues en la ciudad');
  await expect(page).toHaveURL(/inicio$/);
  expect(await mundo.peticiones(VENTA)).toHaveLength(0);
});

prueba('a friend new to the network is registered once', async ({ page, mundo }) => {
  await apostar(page);
  await page.getByText('UN AMIGO').click();
  await boton(page, 'Continuar').click();
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  // The form drops the leading zero of the document number, so 052345678 matches the confirmation
  // 52345678. The last e-mail lacks its final letter, so that pair differs until it is corrected.
  const datos = [
    ['Número de documento*', '052345678'],
    ['Confirmar documento*', '52345678'],
    ['Nombre y apellido*', 'Ana María de la Cruz'],
    ['Número de celular*', '3109998877'],
    ['Confirmar celular*', '3109998877'],
    ['E-mail*', 'Ana@ejemplo.co'],
    ['Confirmar e-mail', 'Ana@ejemplo.c'],
  ] as const;
  for (const [nombre, valor] of datos) await campo(page, nombre).pressSequentially(valor);
  await campo(page, 'E-mail*').click();
  await expect(page.getByText('Los datos no coinciden.')).toBeVisible();
  await expect(boton(page, 'Continuar')).toBeDisabled();
  await campo(page, 'Confirmar e-mail').fill('Ana@ejemplo.co');
  await boton(page, 'Continuar').dblclick();
  await expect(page.getByText('Ana María de la Cruz')).toBeVisible();

  // The customer goes back and continues again. The friend is already registered, so the app must not
  // register the friend again.
  await boton(page, 'Atrás').click();
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/resumen-chance$/);
  await boton(page, 'Pagar').click();
  await expect(page.getByText('¡Chance Exitoso!')).toBeVisible();

  const [registro, otro] = await mundo.peticiones('/api/usuario/registrar-usuario');
  // An undefined second entry proves that neither the double tap nor the return to the form sent
  // another registration.
  expect(otro).toBeUndefined();
  // The single name field is split: Ana and María become the two given names, and de la Cruz stays
  // together as the surname.
  expect(registro.cuerpo).toMatchObject({
    identificacion: '52345678',
    primerNombre: 'Ana',
    segundoNombre: 'María',
    primerApellido: 'de la Cruz',
  });
  const [venta] = await mundo.peticiones(VENTA);
  expect(venta.cuerpo).toMatchObject({ registrarUsuario: registro.cuerpo });
});

prueba('the coffee region offers fixed values and combined bets', async ({ page, mundo }) => {
  // Set before the form opens, because the region decides which fields the form offers.
  await mundo.telefono({ posicion: MANIZALES });
  await entrarEn(page, 'Apuestas', 'Chance');
  await elegir(page, 'selectChance', 'Chance 3 cifras');
  await elegir(page, 'selectLoterias', 'Cafetal');
  const combinado = page.getByRole('checkbox', { name: '¿Desea que su chance sea combinado?' });
  // The box stays locked until a number has been typed.
  await expect(combinado).toBeDisabled();
  await campo(page, 'Número*').pressSequentially('456');
  await combinado.click();
  await elegir(page, 'selectValor', '3.000');
  await irAlResumen(page);
  await boton(page, 'Pagar').click();
  await expect(page.getByText('¡Chance Exitoso!')).toBeVisible();
  const [venta] = await mundo.peticiones(VENTA);
  // The chosen text 3.000 is sent as the number 3000, together with the id of that fixed value,
  // here 4.
  expect(venta.cuerpo).toMatchObject({ valor: 3000, idValorFijoColaborador: 4, esCombinado: 'S' });
});

prueba(
  'the games menu asks for missing customer data before it opens a game',
  async ({ page, mundo }) => {
    await entrar(page);
    await boton(page, 'Transacciones').click();
    await expect(page).toHaveURL(/transacciones$/);
    await boton(page, 'Apuestas').click();
    await expect(page).toHaveURL(/apuestas$/);
    const cuerpo = { actualizarDatos: true, mensajeCliente: 'Faltan tus datos.' };
    // This answer serves one tap. Cancelar leaves the customer in the menu, and the next tap runs
    // the checks again.
    await mundo.responder({ ruta: '/api/chance/abrir-pantalla-chance', cuerpo });
    await boton(page, 'Chance').click();
    await responderAviso(page, 'Faltan tus datos.', 'Cancelar');
    await expect(page).toHaveURL(/apuestas$/);
    // A second check, of the customer's personal data, may also ask for an update before the game opens.
    await mundo.responder({
      ruta: '/api/usuario/validar-actualizacion-datos-personales',
      cuerpo: { debeActualizarDatosPersonales: true },
    });
    await boton(page, 'Chance').click();
    await responderAviso(page, 'debes actualizar tu información', 'Cancelar');
    await expect(page).toHaveURL(/apuestas$/);

    // Neither prepared answer is left, so both checks pass and the game opens.
    await boton(page, 'Chance').click();
    await expect(lista(page, 'selectChance')).toBeVisible();
    await expect(page.getByText('UN AMIGO')).toBeHidden();
  },
);
