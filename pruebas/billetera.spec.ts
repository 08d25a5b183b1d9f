/*
 * Drives the wallet in a browser, mostly to check that a transfer or a cash withdrawal is charged
 * once and that the customer hears of a charge whose answer got lost. `mundo` plays the back end:
 * a test scripts an answer with `responder` before the step that sends the request, and later
 * counts the requests with `peticiones`. Two helpers bring a page to the point just before the
 * payment, and each test then disturbs that payment in its own way. Pages opened from one context
 * act as tabs of one browser, so they share `localStorage` and locks. The expected balances are
 * counted from $185.000.
 */
import {
  abrirEn,
  abrirEnTelefono,
  boton,
  campo,
  descripcion,
  entrar,
  entrarEn,
  escribirNumero,
  escribirPin,
  expect,
  type MundoDePrueba,
  prueba,
  responderAviso,
  retener,
  tocarConPrisa,
} from './base';
import type { Page } from '@playwright/test';

const ANGELA = '3001234567';
const RUTA = '/api/transferencia/realizar-transferencia';
const SOLICITUD = '/api/giros/solicitar-retiro';
const ESTADO = '/api/giros/consultar-estado-saldo-retira';

/**
 * Leaves the page with a valid code filled in but not sent, so the caller decides how and when to
 * pay. Callers script the answer for `RUTA` after this call and then press Enter, which works
 * because `fill` leaves the focus in the field, or tap "Verificar".
 */
async function prepararTransferencia(page: Page, mundo: MundoDePrueba): Promise<void> {
  // The opening request fails the first time. The app then returns to the home page, because the form needs
  // the answer.
  await mundo.responder({ ruta: '/api/transferencia/abrir-pantalla-transferencia', estado: 0 });
  await entrarEn(page, 'Transferencias');
  await boton(page, 'Reintentar').click();
  await boton(page, 'Transferencias').click();
  await campo(page, 'Número celular*').fill('3001112222');
  await campo(page, 'Valor a trasferir').fill('20000');
  await boton(page, 'Continuar').click();
  // The sum shown is the amount plus the price of the transfer: 20.000 + 1.500 = 21.500. The
  // balance therefore falls from 185.000 to 163.500 in the tests that complete the transfer.
  await expect(page.getByText('$21,500')).toBeVisible();
  // The code is created by a request that may still be running when the sum appears. Without this
  // wait, the last step could fill in an empty string.
  await expect.poll(() => mundo.codigo(ANGELA)).not.toBe('');
  await campo(page, 'Ingrese código de verificación').fill('123');
  await expect(boton(page, 'Verificar')).toBeDisabled();
  await campo(page, 'Ingrese código de verificación').fill(mundo.codigo(ANGELA));
}

// Makes one rejected and one accepted attempt. The final balance of $163.500 shows that only the
// accepted one took money, and the two recorded requests show that quick taps and the resent
// receipt added no third.
prueba('a transfer is made once, and its receipt can be sent again', async ({ page, mundo }) => {
  await prepararTransferencia(page, mundo);
  await mundo.responder({ ruta: RUTA, estado: 409, cuerpo: { mensaje: 'Hoy no.' } });
  await page.keyboard.press('Enter');
  await responderAviso(page, 'Hoy no.');
  // The code was used for the rejected transfer, so the customer needs a new one.
  const codigo = campo(page, 'Ingrese código de verificación');
  await expect(codigo).toHaveValue('');
  // The used code is kept so that the poll below can tell when a different one exists. Without the
  // comparison, the test could fill in the used code again. The first request for a new code fails
  // with 503, and the button must still work after that.
  const gastado = mundo.codigo(ANGELA);
  await mundo.responder({ ruta: '/api/general/generar-codigo', estado: 503 });
  await boton(page, 'Pide otro código').click();
  await responderAviso(page, 'situación inesperada');
  await boton(page, 'Pide otro código').click();
  await expect.poll(() => mundo.codigo(ANGELA)).not.toBe(gastado);
  await codigo.fill(mundo.codigo(ANGELA));
  await tocarConPrisa(boton(page, 'Verificar'));
  await expect(page.getByText('Transferencia Aprobada')).toBeVisible();
  // Quick taps on "Finalizar" must not reach a button of the page below, which could pay again.
  await tocarConPrisa(boton(page, 'Finalizar'));
  await expect(campo(page, 'Número celular*')).toHaveValue('');
  await abrirEn(page, 'inicio');
  await expect(page.getByText('$163.500')).toBeVisible();

  await boton(page, 'Movimientos').click();
  const detalle = page.getByRole('heading', { name: 'Detalle Movimientos' });
  // Both ways out of the details, the Escape key and the browser's back button, must close them.
  // Each round waits until the heading is gone, because the next tap needs the list to be free
  // again.
  for (const salir of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await boton(page, 'TRANSFERENCIA - Enviada').click();
    await expect(detalle).toBeFocused();
    await salir();
    await expect(detalle).toHaveCount(0);
  }
  await boton(page, 'TRANSFERENCIA - Enviada').click();
  await boton(page, 'Reenviar Comprobante').click();
  await responderAviso(page, 'se ha ejecutado correctamente');
  // One request is the attempt rejected with 409 and the other is the approved transfer.
  expect(await mundo.peticiones(RUTA)).toHaveLength(2);
});

prueba('a customer cannot leave the page while a transfer is running', async ({ page, mundo }) => {
  await prepararTransferencia(page, mundo);
  // The delay keeps the transfer open for four seconds. The checks on "Cancelar" have to fit in
  // that time, and the wait of one second below leaves room for it.
  await mundo.responder({ ruta: RUTA, demora: 4000 });
  await page.keyboard.press('Enter');
  await expect.poll(() => mundo.peticiones(RUTA)).toHaveLength(1);
  // "Cancelar" must not work now. It would open the form, where the customer could make the same transfer again.
  await boton(page, 'Cancelar').press('Enter');
  await page.waitForTimeout(1000);
  await expect(page).toHaveURL(/resumen-transferencias$/);
  await expect(page.getByText('Transferencia Aprobada')).toBeVisible();
});

// The second tab logs in before the transfer starts, so its new balance can only come from a
// reaction to what the first tab does. Counting its requests for the home page shows that it
// reacts once and not several times.
prueba('another tab updates its balance once after a transfer', async ({ page, mundo }) => {
  const otra = await page.context().newPage();
  const saldos: string[] = [];
  otra.on('request', (peticion) => {
    if (peticion.url().endsWith('/init-pantalla-inicio')) saldos.push(peticion.url());
  });
  await entrar(otra);
  // Drops the requests that the log-in itself caused. The array is emptied in place because the
  // listener above keeps writing to the same one.
  saldos.length = 0;
  await prepararTransferencia(page, mundo);
  await boton(page, 'Verificar').click();
  await expect(page.getByText('Transferencia Aprobada')).toBeVisible();
  await boton(page, 'Finalizar').click();
  await expect(campo(page, 'Número celular*')).toHaveValue('');
  await expect(otra.getByText('$163.500')).toBeVisible();
  expect(saldos).toHaveLength(1);
});

prueba(
  'the list of movements does not wait for the data about bets for friends',
  async ({ page, mundo }) => {
    const ruta = (nombre: string) => `/api/movimientos/billetera/${nombre}`;
    // Index 0 is falsy, so the first row becomes "RECARGA - 0" and the other 119 become "CHANCE -
    // 1" to "CHANCE - 119". With 120 rows, drawing in steps of 50 gives 50, then 100, then 120.
    const listadoMovimientos = Array.from({ length: 120 }, (_, i) => ({
      transactionId: i,
      tipo: `${i ? 'CHANCE' : 'RECARGA'} - ${i}`,
    }));
    const cuerpo = { listadoMovimientos };
    // The answer is needed twice: when the page opens, and again when "Consultar" is tapped near
    // the end.
    await mundo.responder({ ruta: ruta('consulta-movimientos'), cuerpo, veces: 2 });
    // The value '1' equals the `transactionId` of the row "CHANCE - 1", which marks that row as a
    // bet for a friend. The top-up with id 0 has no such entry.
    const deUnAmigo = { transaccionTercero: '1', usuarioId: '12', terceroApostador: '57' };
    await mundo.responder({
      ruta: ruta('consulta-info-movimientos'),
      cuerpo: { listadoInfoMovimientos: [deUnAmigo] },
      demora: 4000,
    });
    await mundo.responder({ ruta: ruta('consultar-detalle-transaccion'), cuerpo: {} });
    await mundo.responder({ ruta: '/api/chance/consulta-chance-tercero-activo', cuerpo: {} });
    await entrarEn(page, 'Movimientos');
    const filas = page.locator('page-movimientos tbody tr');
    // The table draws 50 rows at first, and more when the customer scrolls to its end.
    await expect(filas).toHaveCount(50);
    await expect(page.getByText('Resultados: 120')).toBeAttached();
    // Only a bet can be made for a friend, so the details of a top-up open without waiting for
    // `consulta-info-movimientos`.
    await boton(page, 'RECARGA - 0').click();
    await expect(page.getByRole('heading', { name: 'Detalle Movimientos' })).toBeVisible();
    const [info] = await mundo.peticiones(ruta('consulta-info-movimientos'));
    // A request without a status has not been answered yet. This shows that the details of the
    // top-up opened during the delay of four seconds and not after it.
    expect(info.estado).toBeUndefined();
    await boton(page, 'Cancelar').click();
    await boton(page, 'CHANCE - 1').click();
    await expect(filas.nth(1)).toHaveClass('cerrado');
    // The single request belongs to the top-up opened before. The tap on the bet for a friend
    // closes its row without asking for these details.
    expect(await mundo.peticiones(ruta('consultar-detalle-transaccion'))).toHaveLength(1);
    await filas.last().scrollIntoViewIfNeeded();
    await expect(filas).toHaveCount(100);
    // On a very high screen 50 rows leave nothing to scroll, so the table draws more at once.
    await page.setViewportSize({ width: 2560, height: 2880 });
    await boton(page, 'Consultar').click();
    await expect(filas).toHaveCount(120);
  },
);

// Each row holds the title, the delay of the answer and its status. Status 0 means that the
// connection breaks without an answer. With `undefined` the back end would answer normally, but
// the page that asked is gone by then. In all three cases the money has moved, so the balance must
// end at $163.500.
for (const [como, demora, estado] of [
  ['is lost offline', 500, 0],
  ['comes after a reload', 2000, undefined],
  ['comes after the app was closed', 2000, undefined],
] as const) {
  prueba(`a transfer whose answer ${como} is not reported as failed`, async ({ page, mundo }) => {
    await prepararTransferencia(page, mundo);
    await mundo.responder({ ruta: RUTA, demora, estado });
    await boton(page, 'Verificar').click();
    // The request must have reached the back end before the page is disturbed. Otherwise no
    // transfer would exist, and the notice of a doubtful charge would have no reason to appear.
    await expect.poll(() => mundo.peticiones(RUTA)).toHaveLength(1);
    if (como === 'comes after the app was closed') {
      // Session storage survives a reload but not the closing of an app. Clearing it first makes
      // the reload count as a new start, so the customer has to log in again.
      await page.evaluate(() => sessionStorage.clear());
      await page.reload();
      await entrar(page);
    } else if (estado === undefined) await page.reload();
    else await page.context().setOffline(true);
    await responderAviso(page, 'No pudimos confirmar si tu transferencia quedó registrada');
    // The notice has to appear while the page is still offline in the first case. The connection
    // comes back only afterwards, because the new balance has to be loaded from the back end.
    await page.context().setOffline(false);
    await expect(page.getByText('$163.500')).toBeVisible();
    // The customer is on the home page, and its menu has loaded.
    await expect(boton(page, 'Transferencias')).toBeVisible();
  });
}

// In the first case the tab closes long before its answer is due, so another tab has to find the
// open charge. In the second the tab stays open and gets no answer after three seconds, and the
// notice must still reach the other tabs.
for (const [como, demora, estado] of [
  ['is closed', 60_000, undefined],
  ['gets no answer', 3000, 0],
] as const) {
  prueba(`a transfer whose tab ${como} is reported in another tab`, async ({ page, mundo }) => {
    const [otra, tercera] = [await page.context().newPage(), await page.context().newPage()];
    await entrar(tercera);
    // On this page the customer could make the same transfer again.
    await entrarEn(page, 'Transferencias');
    await campo(page, 'Número celular*').fill('3001112222');
    await prepararTransferencia(otra, mundo);
    await mundo.responder({ ruta: RUTA, demora, estado });
    await boton(otra, 'Verificar').click();
    await expect.poll(() => mundo.peticiones(RUTA)).toHaveLength(1);
    if (estado === undefined) {
      await otra.close();
      // The event is sent by hand to imitate a customer who returns to this tab, which gives the
      // page a moment to look for charges left behind by the closed one.
      await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    }
    await responderAviso(page, 'No pudimos confirmar si tu transferencia quedó registrada');
    // The notice is answered in one tab only, yet both remaining tabs must show the new balance.
    // `last()` picks one element where the amount may be on the page more than once, since an
    // expectation on several matches fails.
    for (const una of [page, tercera]) {
      await expect(una.getByText('$163.500').last()).toBeVisible();
    }
  });
}

prueba(
  'closing the notice of a charge without an answer updates the balance',
  async ({ page, mundo }) => {
    await entrar(page);
    const mensaje = 'No pudimos confirmar si tu compra quedó registrada.';
    // This is the record from which the app builds its notice after a reload. The test writes it
    // directly, so no purchase has to be made and broken off first.
    const cobro = { id: 7, numero: ANGELA, cuando: Date.now(), mensaje };
    await page.evaluate((texto) => localStorage.setItem('cobro-7', texto), JSON.stringify(cobro));
    await page.reload();
    await expect(page.getByText(mensaje)).toBeVisible();
    await expect(page.getByText('$185.000')).toBeVisible();
    // The balance changes only after $185.000 has been seen. The amount of $180.000 can then only
    // come from a request made once the notice is closed.
    mundo.datos.clientePorNumero(ANGELA)!.saldo = 180_000;
    await responderAviso(page, mensaje);
    await expect(page.getByText('$180.000')).toBeVisible();
  },
);

// The lock has the same name as the stored record. While another page holds it, the charge may
// still be running, so the notice has to wait until the lock is free and must then still appear.
prueba('a charge in doubt is reported even if the page closes slowly', async ({ page }) => {
  await entrar(page);
  const mensaje = 'No pudimos confirmar si tu compra quedó registrada.';
  const cobro = { id: 7, numero: ANGELA, cuando: Date.now(), mensaje };
  await page.evaluate((texto) => localStorage.setItem('cobro-7', texto), JSON.stringify(cobro));
  // This tab stands for the page that the reload replaces. It still holds the lock of the charge.
  const anterior = await page.context().newPage();
  await anterior.goto('/');
  // The promise never settles, so the lock is held until the tab closes. `void` keeps `evaluate`
  // from waiting for it, which would block the test for good. The tab opens the app's address
  // first because locks are shared only within one origin.
  await anterior.evaluate(
    () => void navigator.locks.request('cobro-7', () => new Promise(() => undefined)),
  );
  await abrirEn(page, 'transacciones');
  const enEspera = () =>
    anterior.evaluate(async () => (await navigator.locks.query()).pending!.length);
  // The reloaded page must be queued for the lock before time is allowed to pass. Only then does
  // the pause below test a page that has really waited.
  await expect.poll(enEspera).toBeGreaterThan(0);
  await page.waitForTimeout(1500);
  await anterior.close();
  await responderAviso(page, mensaje);
});

prueba(
  'a transfer without an answer is reported after the session expires',
  async ({ page, mundo }) => {
    await prepararTransferencia(page, mundo);
    // The answer is held back for ten seconds, so the session expires while the transfer is still
    // in doubt.
    await mundo.responder({ ruta: RUTA, demora: 10_000 });
    await boton(page, 'Verificar').click();
    await expect.poll(() => mundo.peticiones(RUTA)).toHaveLength(1);
    // `setSystemTime` moves the date without firing timers, so the mouse movement below is what
    // makes the app notice the idle time. `Date.now()` here is the clock of the test and is not
    // moved. The later value of 32 minutes is therefore another 16 minutes of idle time, not 48 in
    // total.
    await page.clock.setSystemTime(Date.now() + 16 * 60_000);
    await page.mouse.move(100, 100);
    await responderAviso(page, 'Tu sesión ha caducado por tiempo de inactividad');
    const duda = 'No pudimos confirmar si tu transferencia quedó registrada';
    // The notice is only looked at and not answered. Answering it would count as read, and nothing
    // could return after the reload.
    await expect(page.getByText(duda)).toBeVisible();
    // The notice returns until the customer has read it. After a reload it appears only after the log-in,
    // because anybody can type in a number.
    await page.reload();
    await escribirNumero(page, ANGELA);
    await expect(page.getByText('INGRESA TU CONTRASEÑA')).toBeVisible();
    await page.clock.setSystemTime(Date.now() + 32 * 60_000);
    await page.mouse.move(200, 200);
    await responderAviso(page, 'Tu sesión ha caducado por tiempo de inactividad');
    await entrar(page);
    await responderAviso(page, duda);
  },
);

prueba.describe('on a desktop with 300 % zoom', () => {
  // A zoom of 300 % leaves a third of the screen in CSS pixels: 1280 × 800 becomes about 427 ×
  // 267. Notices and buttons must still be reachable in so little space.
  prueba.use({ viewport: { width: 427, height: 267 }, isMobile: false, hasTouch: false });

  prueba('a transfer needs another wallet and an amount above zero', async ({ page, mundo }) => {
    await entrarEn(page, 'Transferencias');
    for (const [numero, valor, aviso] of [
      [ANGELA, '20000', 'No puedes transferirte a ti mismo.'],
      ['3001112222', '0', 'No puedes realizar transferencias por $0.'],
      ['3110000000', '20000', 'no tiene una billetera'],
    ]) {
      await campo(page, 'Número celular*').fill(numero);
      await campo(page, 'Valor a trasferir').fill(valor);
      await boton(page, 'Continuar').click();
      await responderAviso(page, aviso);
    }
    // The notice also works with a keyboard: it gets the focus, and a screen reader reads its text.
    await boton(page, 'Continuar').press('Enter');
    const aviso = page.getByRole('dialog', { name: 'Atención' });
    await expect(aviso).toBeFocused();
    expect(await descripcion(aviso)).toContain('no tiene una billetera');
    await page.keyboard.press('Escape');
    await expect(aviso).toBeHidden();
    expect(await mundo.peticiones(RUTA)).toHaveLength(0);
  });
});

// The form stays filled after each refusal, so the second tap on "Continuar" repeats the same
// transfer. A price of `null` must lead to a notice and must not be taken as a price of zero.
prueba('a transfer needs a known price and enough money', async ({ page, mundo, admitir }) => {
  await entrarEn(page, 'Transferencias');
  await campo(page, 'Número celular*').fill('3001112222');
  await campo(page, 'Valor a trasferir').fill('20000');
  admitir(/The answer does not tell the price/);
  await mundo.responder({
    ruta: '/api/transferencia/consultar-billetera-destino',
    cuerpo: { nombre: 'PRÓSPERO', apellido: 'EJEMPLO', costoTransaccion: null },
  });
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Estamos presentando inconvenientes');

  // The customer has spent the money on another device meanwhile.
  mundo.datos.clientePorNumero(ANGELA)!.saldo = 3000;
  const cuerpo = { mensaje: 'Tu saldo no es suficiente.' };
  await mundo.responder({ ruta: '/api/billetera/validar-preventa', estado: 409, cuerpo });
  await boton(page, 'Continuar').click();
  await responderAviso(page, cuerpo.mensaje);
  // The page loaded its balance before the money was spent elsewhere. Seeing $3.000 shows that a
  // rejection for lack of money also refreshes the balance.
  await expect(page.getByText('$3.000').last()).toBeVisible();
});

// Follows one withdrawal from 10.000 to 50.000 and then to 20.000 before it is cancelled. Each
// change replaces the pending withdrawal. The price is 5.355 each time, so 50.000 costs 55.355 and
// 20.000 costs 25.355.
prueba('a customer requests, changes and cancels a cash withdrawal', async ({ page, mundo }) => {
  mundo.datos.clientePorNumero(ANGELA)!.retiroPendiente = 10_000;
  // The pages must also work without configured texts and without payment methods.
  const pendiente = '/api/giros/consulta/init-pantalla-retiro-pendiente';
  await mundo.responder({ ruta: pendiente, cuerpo: { valor: 10_000 } });
  await mundo.responder({ ruta: '/api/gateway-payment/medio-pago-directo', cuerpo: {} });
  await entrarEn(page, 'Retiros', 'Cambiar Valor Retiro');
  // Quick taps on the modal must not reach the menu below it.
  await tocarConPrisa(page.locator('ion-modal').getByRole('button', { name: 'Continuar' }));
  await campo(page, 'Valor a Retirar:').fill('50000');
  // The customer must see the price before paying. The first tap only shows it.
  await boton(page, 'Continuar').click();
  await expect(page.getByText('$55.355,00')).toBeVisible();
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Tu retiro está listo');
  await expect(page.getByText('$50.000')).toBeVisible();

  await boton(page, 'Cambiar Valor Retiro').click();
  await responderAviso(page, 'crearás uno nuevo');
  await campo(page, 'Valor a Retirar:').fill('20000');
  // Leaving the field also asks for the price. The customer has then seen it, so a single tap on
  // "Continuar" is enough here, unlike in the first round.
  await campo(page, 'Valor a Retirar:').blur();
  await expect(page.getByText('$25.355,00')).toBeVisible();
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Tu retiro está listo');

  await boton(page, 'Cancelar').click();
  // Cancelling shows two dialogs in a row. The first asks for confirmation and the second reports
  // the result, and only "Finalizar" in the second leads home.
  await responderAviso(page, '¿Seguro que quieres cancelar tu retiro?');
  await responderAviso(page, '¡Finalizamos!', 'Finalizar');
  await expect(page).toHaveURL(/inicio$/);
});

/**
 * Fills in the amount and leaves the field so that the price appears: 50.000 + 5.355 = 55.355.
 * After this call the next tap on "Continuar" requests the withdrawal instead of only showing the
 * price.
 */
async function cotizarRetiro(page: Page): Promise<void> {
  await campo(page, 'Valor a Retirar:').fill('50000');
  await campo(page, 'Valor a Retirar:').blur();
  await expect(page.getByText('$55.355,00')).toBeVisible();
}

// Both tabs have a price on screen and tap "Continuar" together. One must send the request, and
// the other must find the pending withdrawal when its turn comes. The third tab reloads while the
// request is open and must not mistake it for a charge without an answer.
prueba('two tabs withdraw cash once, and a third tab shows no notice', async ({ page, mundo }) => {
  const [otra, tercera] = [await page.context().newPage(), await page.context().newPage()];
  const ventanas = [page, otra];
  for (const una of ventanas) {
    await entrarEn(una, 'Retiros');
    await cotizarRetiro(una);
  }
  await entrar(tercera);
  // The slow check of the pending withdrawal makes both tabs overlap at the point where each could
  // decide that it may go ahead.
  await mundo.responder({ ruta: ESTADO, demora: 500, veces: 2 });
  await mundo.responder({ ruta: SOLICITUD, demora: 5000, veces: 2 });
  await Promise.all(ventanas.map((una) => boton(una, 'Continuar').click()));
  await expect.poll(() => mundo.peticiones(SOLICITUD)).toHaveLength(1);
  await tercera.reload();
  await expect(tercera.getByText('$129.645')).toBeVisible();
  for (const una of ventanas) {
    await expect(una.getByText('Tienes un retiro pendiente')).toBeVisible();
  }
  // The count is taken again once both tabs have reached the end, because a second request could
  // only come after the first tab has finished.
  expect(await mundo.peticiones(SOLICITUD)).toHaveLength(1);
  await expect(tercera.getByText('No pudimos confirmar')).toHaveCount(0);
});

prueba('a late failure of the home page does not stop a withdrawal', async ({ page, mundo }) => {
  const inicio = '/api/usuario/init-pantalla-inicio';
  await mundo.responder({ ruta: inicio, estado: 503, demora: 5000 });
  await page.goto('/');
  await escribirNumero(page, ANGELA);
  await escribirPin(page, '2580');
  await boton(page, 'Retiros').click();
  await cotizarRetiro(page);
  // The home page was asked first and fails after five seconds, while the withdrawal takes six.
  // The failure therefore comes before the answer to the withdrawal.
  await mundo.responder({ ruta: SOLICITUD, demora: 6000 });
  await boton(page, 'Continuar').click();
  await expect.poll(async () => (await mundo.peticiones(inicio))[0].estado).toBe(503);
  await responderAviso(page, 'Tu retiro está listo');
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await expect(page.getByText('Hola Ángela').last()).toBeVisible();
});

prueba('a late error of the home page is only shown there', async ({ page, mundo }) => {
  const lugar = '/api/giros/guardar-tercero-init';
  await mundo.responder({ ruta: lugar, estado: 503 });
  // Holds back the answer of the home page until `abrirSesion` is called. The test can so place
  // the late error exactly while the form for the withdrawal is open.
  const abrirSesion = await retener(page, '/api/usuario/init-pantalla-inicio');
  await page.goto('/');
  await escribirNumero(page, ANGELA);
  await escribirPin(page, '2580');
  await boton(page, 'Retiros').click();
  await cotizarRetiro(page);
  // The wait for the response starts before the answer is released. In the reverse order, a fast
  // response could pass unnoticed and the test would hang.
  await Promise.all([page.waitForResponse(`**${lugar}`), abrirSesion()]);
  // A notice would open in this time. During a charge, it would tell the customer to try again.
  await page.waitForTimeout(500);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await boton(page, 'Cancelar').click();
  await responderAviso(page, 'situación inesperada');
});

// The lock is named after the customer's number, so the tabs of one customer take turns. A page
// that waits too long must give up without sending anything, and the same form must work once the
// lock is free.
prueba('a withdrawal fails if another tab holds the lock too long', async ({ page, mundo }) => {
  const otra = await page.context().newPage();
  await otra.goto('/');
  const turno = `retiro-${ANGELA}`;
  await otra.evaluate(
    (turno) => void navigator.locks.request(turno, () => new Promise(() => undefined)),
    turno,
  );
  await entrarEn(page, 'Retiros');
  await cotizarRetiro(page);
  // The clock is installed before the tap, so the time limit that the page sets while waiting for
  // the lock runs on the controlled clock.
  await page.clock.install();
  await boton(page, 'Continuar').click();
  const espera = () =>
    page.evaluate(async () => (await navigator.locks.query()).pending!.map(({ name }) => name));
  // The clock may only jump once the page is queued for the lock. A jump before that would pass
  // before the time limit had started.
  await expect.poll(espera).toEqual([turno]);
  await page.clock.fastForward(90_000);
  await responderAviso(page, 'No hicimos esta operación');
  expect(await mundo.peticiones(SOLICITUD)).toHaveLength(0);
  await otra.close();
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Tu retiro está listo');
});

// Uses `retiroPendiente` to imitate what happens outside this tab: 0 means that the cash was
// collected, and 50.000 that a withdrawal is waiting. Writing this field does not touch the
// balance, which matters for the sum at the end.
prueba('a pending withdrawal is not requested again', async ({ page, mundo }) => {
  await entrarEn(page, 'Retiros');
  const pedir = () => cotizarRetiro(page);
  await pedir();
  await tocarConPrisa(boton(page, 'Continuar'), 'Tu retiro está listo');
  await responderAviso(page, 'Tu retiro está listo');
  expect(await mundo.peticiones(SOLICITUD)).toHaveLength(1);
  await page.goBack();
  await expect(boton(page, 'Cambiar Valor Retiro')).toBeVisible();

  // When the cash has been collected, "Atrás" opens the form again.
  const cliente = mundo.datos.clientePorNumero(ANGELA)!;
  cliente.retiroPendiente = 0;
  await boton(page, 'Atrás').click();
  await expect(campo(page, 'Valor a Retirar:')).toHaveValue('50.000');
  await pedir();
  // The customer has asked for cash in another tab meanwhile.
  cliente.retiroPendiente = 50_000;
  await boton(page, 'Continuar').click();
  await expect(page.getByText('$50.000')).toBeVisible();
  // The count is still one: the page found the withdrawal from the other tab and showed it instead
  // of asking for a second.
  expect(await mundo.peticiones(SOLICITUD)).toHaveLength(1);
  cliente.retiroPendiente = 0;
  await boton(page, 'Atrás').click();
  await pedir();
  // An empty answer isn't a rejection: the withdrawal was requested.
  await mundo.responder({ ruta: SOLICITUD, cuerpo: {} });
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/giro-retiro-pendiente$/);
  // This page needs a pending withdrawal, and there is none. If its address is opened, the home page must
  // appear instead.
  await abrirEn(page, 'giro-retiro-pendiente');
  await expect(page).toHaveURL(/inicio$/);
  cliente.retiroPendiente = 50_000;
  await abrirEn(page, 'transaccion-retiros');
  await expect(boton(page, 'Cambiar Valor Retiro')).toBeVisible();
  await mundo.responder({ ruta: '/api/giros/eliminarRetiro', estado: 0 });
  await boton(page, 'Cancelar').click();
  await responderAviso(page, '¿Seguro que quieres cancelar tu retiro?');
  await responderAviso(page, 'No pudimos confirmar si tu cancelación quedó registrada');
  // The cancellation took effect although its answer was lost. The one real withdrawal left
  // 185.000 − 55.355 = 129.645, and cancelling returns the 50.000 but not the price of 5.355,
  // which gives 179.645.
  await expect(page.getByText('$179.645')).toBeVisible();
});

prueba('a withdrawal on a phone costs the price that was shown', async ({ page, mundo }) => {
  await abrirEnTelefono(page, 'android');
  await entrarEn(page, 'Monevo');
  await tocarConPrisa(boton(page, 'Cancelar'), 'Si sales ahora');
  await responderAviso(page, 'Si sales ahora');
  await campo(page, 'Valor').fill('50000');
  await campo(page, 'Valor').blur();
  await expect(page.getByText('$55.355')).toBeVisible();
  // The price on screen belongs to 50.000 and is out of date after this change. The next tap must
  // show the new one, 60.000 + 5.355 = 65.355, and only the tap after that may send money.
  await campo(page, 'Valor').fill('60000');
  await boton(page, 'Continuar').click();
  await expect(page.getByText('$65.355')).toBeVisible();
  // The texts of the receipt can't be loaded. The money has moved, so the app must not say "try again".
  const ruta = '/api/general/consulta-mensajes-parametrizables';
  await mundo.responder({ ruta, estado: 409 });
  await boton(page, 'Continuar').dblclick();
  await responderAviso(page, '¡Transacción Exitosa!', 'Finalizar');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.getByText('$119.645').last()).toBeVisible();
  const envios = await mundo.peticiones('/api/retira/envia-retira');
  expect(envios).toHaveLength(1);
  // The amount sent includes the price, so it has to equal the total that was on screen before the
  // last tap.
  expect(envios[0].cuerpo).toMatchObject({ valor: 65355, esAutoGiro: true, subproductoId: '159' });
});
