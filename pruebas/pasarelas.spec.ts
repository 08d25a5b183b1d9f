/*
 * Checks what happens to a customer's money when a payment leaves the app for a gateway and comes
 * back, in a browser and on emulated phones. Top-up tests go through `llenar` and `irAPagar`,
 * which return the page that shows the gateway, and then answer there, leave, or break a request
 * on the way. The simulated back end `mundo` holds the customers, payments and recorded requests,
 * and its prepared answers must be queued before the request they are meant for. The balance
 * starts at 185,000 and a top-up adds 20,000, so 205,000 means that the payment was credited once.
 * The last group covers sales for which the wallet is first topped up at a gateway.
 */
import type { Page } from '@playwright/test';
import {
  abrirEn,
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrar,
  entrarEn,
  enVentana,
  escribirNumero,
  escribirPin,
  escribirRecarga,
  esperarLlamada,
  expect,
  type MundoDePrueba,
  prueba,
  responderAviso,
  retener,
  retroceder,
} from './base';

/**
 * The ways to top up the wallet. `lugar` is a position where the back end offers this way, and `medio` is the
 * payment method to choose.
 */
const CAMINOS = {
  'PlacetoPay among other methods': { lugar: [4.711, -74.0721], medio: 'PSE' },
  'GLIC among other methods': { lugar: [5.0703, -75.5138], medio: 'PSE' },
  'a card among other methods': { lugar: [4.711, -74.0721], medio: 'Tarjeta Débito' },
  'the card gateway': { lugar: [7.1193, -73.1227], medio: 'PSE' },
  PlacetoPay: { lugar: [3.4516, -76.532], medio: '' },
  GLIC: { lugar: [10.9639, -74.7964], medio: '' },
  PayU: { lugar: [6.2442, -75.5812], medio: '' },
};
/**
 * Taken from the keys of `CAMINOS`, so a misspelt way in a test or in `VISITAS` doesn't compile.
 */
type Camino = keyof typeof CAMINOS;
/**
 * `undefined` stands for an ordinary browser, where the gateway opens in the same page.
 */
type Telefono = 'android' | 'ios' | undefined;

const COMPRA = '/api/gateway-payment/buy-pin';
const CONSULTA = '/api/gateway-payment/query-transaction';

/** Logs in at a position where the back end offers this way, and opens its form. */
async function abrir(page: Page, mundo: MundoDePrueba, camino: Camino, telefono?: Telefono) {
  const [latitude, longitude] = CAMINOS[camino].lugar;
  // The position is set twice, for the browser's geolocation and for the emulated phone, which
  // uses other property names. Both must be in place before the log-in, because the position
  // decides which gateways are offered.
  await page.context().setGeolocation({ latitude, longitude });
  await mundo.telefono({ posicion: { latitud: latitude, longitud: longitude } });
  // The phone has to be emulated before `entrar`, since the app is already running after the
  // log-in.
  if (telefono) await abrirEnTelefono(page, telefono);
  await entrar(page);
  await boton(page, 'Recarga tu Saldo').click();
}

async function llenar(page: Page, mundo: MundoDePrueba, camino: Camino, telefono?: Telefono) {
  await abrir(page, mundo, camino, telefono);
  await escribirRecarga(page);
  const { medio } = CAMINOS[camino];
  // An empty `medio` means that the position offers a single gateway, so the form has no method to
  // choose.
  if (medio) await page.getByRole('radio', { name: medio }).click();
}

/**
 * Goes from the form to the gateway. In a browser the gateway replaces the app; on a phone it opens in the
 * in-app browser.
 */
async function irAPagar(page: Page, camino: Camino, telefono?: Telefono) {
  await boton(page, 'Continuar').click();
  // The wording of the consent depends on the gateway and the payment method, so any of the four
  // texts is accepted here. Tests that care about the wording check it themselves.
  await responderAviso(page, /Vas a pagar|Autorizas a|Autorizo a|autoriza a Quenda/);
  // PayU needs the bank and the payer's details, which the app collects in a form of its own
  // before it opens the gateway.
  if (camino === 'PayU') {
    await elegir(page, 'selectBanco', 'Banco de Prueba');
    await elegir(page, 'selectTipoCliente', 'PERSONA NATURAL');
    await elegir(page, 'selectTipoDocumento', 'CC - Cédula de ciudadanía');
    await campo(page, 'Identificación *').pressSequentially('1012345678');
    await campo(page, 'Teléfono *').pressSequentially('3001234567');
    await campo(page, 'E-mail *').pressSequentially('Otro@ejemplo.co');
    await boton(page, 'Continuar').click();
  }
  // Callers must use the returned page for the gateway's links and `page` for the app. In a
  // browser the two are the same object.
  return telefono ? enVentana(page) : page;
}

/** The keys under which the browser still stores something about a payment. */
function restos(page: Page): Promise<string[]> {
  // Looks in both storages, because traces of a payment may be in either. An empty result means
  // that the payment is closed for this browser.
  return page.evaluate(() =>
    [...Object.keys(sessionStorage), ...Object.keys(localStorage)].filter((clave) =>
      /idTransaccion|isPasarelaPago|pago-/.test(clave),
    ),
  );
}

/** Fills localStorage to the last character. */
function llenarAlmacen(page: Page): Promise<void> {
  return page.evaluate(() => {
    // Tries each power of two once, from 4,194,304 down to 1, and keeps those that fit. With
    // 5,000,000 characters free, the first fits and leaves 805,696, then 2,097,152 and 1,048,576
    // fail, and 524,288 fits again. The small steps at the end close the remaining gap.
    for (let largo = 2 ** 22; largo >= 1; largo /= 2) {
      try {
        // Each length has its own key. With a shared key, a shorter text would replace the longer
        // one and free space again.
        localStorage.setItem(`lleno-${largo}`, 'x'.repeat(largo));
      } catch {
        // A text of this length no longer fits. The next one is shorter.
      }
    }
  });
}

/**
 * `respuesta` is the link to click at the gateway, `titulo` the word that follows "Transacción" in
 * the result, and `saldo` the balance shown afterwards. The balance rises from 185,000 to 205,000
 * only in the rows with "Aprobar".
 */
const VISITAS: [Camino, Telefono, respuesta: string, titulo: string, saldo: string][] = [
  ['PlacetoPay among other methods', undefined, 'Aprobar', 'Finalizada', '$205.000'],
  ['GLIC among other methods', undefined, 'Rechazar', 'Rechazada', '$185.000'],
  ['a card among other methods', 'android', 'Aprobar', 'Finalizada', '$205.000'],
  ['the card gateway', undefined, 'Aprobar', 'Aprobada', '$205.000'],
  ['the card gateway', 'android', 'Rechazar', 'Rechazada', '$185.000'],
  ['PlacetoPay', 'ios', 'Dejar pendiente', 'Pendiente', '$185.000'],
  ['GLIC', 'android', 'Aprobar', 'Finalizada', '$205.000'],
  ['PayU', undefined, 'Aprobar', 'Finalizada', '$205.000'],
  ['PayU', 'android', 'Rechazar', 'Rechazada', '$185.000'],
];

prueba(
  'a top-up asks the customer to update old data even if no payment methods are offered',
  async ({ page, mundo }) => {
    // The answer carries the request for new data but no list of payment methods, so the app must
    // handle the first without relying on the second.
    const glicResponse = {
      colaborador: {},
      actualizarDatos: true,
      mensajeCliente: 'Faltan datos.',
    };
    await mundo.responder({ ruta: '/api/medios-pago/inicializar', cuerpo: { glicResponse } });
    await abrir(page, mundo, 'GLIC among other methods');
    await responderAviso(page, 'Faltan datos.', 'Actualizar');
    await expect(page).toHaveURL(/actualizar-datos$/);
    await retroceder(page);
    // The prepared answer was used up by the first visit, so the methods can appear once the
    // customer is back in the form.
    await expect(page.getByRole('radio', { name: 'PSE' })).toBeVisible();
  },
);

prueba(
  'a top-up asks only once to update old data, even if its opening request is slow',
  async ({ page, mundo }) => {
    const apertura = '/api/gateway-payment/open-screen-buy-pin';
    const cuerpo = { actualizarDatos: true, mensajeCliente: 'Faltan datos.' };
    // The answer is prepared twice although one request is expected. If the app sent a second
    // request, that one would ask for the update as well, and the test would notice it.
    await mundo.responder({ ruta: apertura, cuerpo, veces: 2 });
    // `retener` holds the request back until the returned function is called. It must be set up
    // before `abrir`, which triggers the request.
    const contestar = await retener(page, apertura);
    // The answer to this request hides the loading layer, so that the test can fill in the form. If it came
    // before the opening request, that request would show the layer again.
    const mostrarFormulario = await retener(page, '/api/usuario/indicio-correo');
    // The wait starts together with `abrir`, so the request can't slip by before the test listens
    // for it.
    await Promise.all([page.waitForRequest(`**${apertura}`), abrir(page, mundo, 'PlacetoPay')]);
    mostrarFormulario();
    await escribirRecarga(page);
    await boton(page, 'Continuar').click();
    await responderAviso(page, /Autorizas a/);
    // The answer is released only after the consent, so it reaches the app when the customer has
    // already moved on from the form.
    contestar();
    await responderAviso(page, 'Faltan datos.', 'Actualizar');
    await expect(page).toHaveURL(/actualizar-datos$/);
    expect(await mundo.peticiones(apertura)).toHaveLength(1);
  },
);

prueba('a late failure of the form does not stop a payment', async ({ page, mundo }) => {
  const ruta = '/api/usuario/indicio-correo';
  // Two requests are held at once: this one belongs to the form, the next one to the purchase. The
  // test can then let the form fail while the purchase is still under way.
  const fallar = await retener(page, ruta);
  const comprar = await retener(page, COMPRA);
  await llenar(page, mundo, 'PlacetoPay');
  await Promise.all([page.waitForRequest(`**${COMPRA}`), irAPagar(page, 'PlacetoPay')]);
  // The failure can be prepared this late because the held request hasn't reached the back end
  // yet.
  await mundo.responder({ ruta, estado: 503 });
  // Waiting for the response makes sure that the app has received the failure before the pause
  // below begins.
  await Promise.all([page.waitForResponse(`**${ruta}`), fallar()]);
  // A notice would open in this time. Its button would lead to the home page, and the gateway would never open.
  await page.waitForTimeout(500);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  comprar();
  await expect(page.getByRole('link', { name: 'Aprobar' })).toBeVisible();
});

// Creates one test for each row, so a failure names the way, the device and the expected result.
for (const [camino, telefono, respuesta, titulo, saldo] of VISITAS) {
  const donde = telefono ?? 'a browser';
  prueba(`a top-up through ${camino} in ${donde}: ${titulo}`, async ({ page, mundo }) => {
    await llenar(page, mundo, camino, telefono);
    const pasarela = await irAPagar(page, camino, telefono);
    // On a phone the gateway may link to the bank's own app. That link has to leave through the
    // native call `openUrl`, while the gateway stays open for the answer that follows.
    if (telefono) {
      await pasarela.getByRole('link', { name: 'Abrir la app del banco' }).click();
      await esperarLlamada(page, 'openUrl');
    }
    // The second tap starts another navigation, which interrupts the first one.
    await pasarela.getByRole('link', { name: respuesta }).dblclick();
    await expect(page.getByText(`Transacción ${titulo}`).last()).toBeVisible();
    if (titulo === 'Pendiente') await responderAviso(page, 'está siendo procesada');
    // The button's text depends on the result and its case on the page, hence the two words and
    // the flag `i`.
    await page.getByRole('button', { name: /^(finalizar|salir)$/i }).click();
    await expect(page.getByText(saldo).last()).toBeVisible();
    // A pending payment may still be approved, so the app keeps it.
    const espera = [expect.stringMatching(/^pago-/)];
    // Only a pending payment may leave something behind, and then exactly one key. An additional
    // leftover would make the comparison fail too.
    expect(await restos(page)).toEqual(titulo === 'Pendiente' ? espera : []);
  });
}

prueba.describe('a customer who leaves the gateway without paying', () => {
  prueba('sees on a phone that the payment is pending', async ({ page, mundo }) => {
    const camino = 'PlacetoPay among other methods';
    await llenar(page, mundo, camino, 'android');
    // The amount shows that the gateway has loaded. Without this wait the test could leave before
    // the payment page is there.
    await expect((await irAPagar(page, camino, 'android')).getByText('$20000')).toBeVisible();
    await boton(page, 'Retornar').click();
    await responderAviso(page, 'está siendo procesada');
    await expect(page.getByText('Transacción: PENDIENTE')).toBeVisible();
  });

  prueba('sees the same in a browser, and can still pay', async ({ page, mundo }) => {
    await llenar(page, mundo, 'GLIC');
    await expect((await irAPagar(page, 'GLIC')).getByText('$20000')).toBeVisible();
    await page.goBack();
    await responderAviso(page, 'GLIC todavía no confirma tu pago');
    // The first notice must not use up the stored payment. After a reload the app has to find it
    // and warn the customer again.
    await page.reload();
    await responderAviso(page, 'GLIC todavía no confirma tu pago');
    await boton(page, 'SALIR').click();
    await expect(page.getByText('$185.000').last()).toBeVisible();
    // Going forward works only if leaving the result adds no new entry to the browser's history,
    // because a new entry would discard the gateway's page.
    await page.goForward();
    // The payment is approved after the app has already shown it as unconfirmed, and it must still
    // be credited: 185,000 + 20,000 = 205,000.
    await page.getByRole('link', { name: 'Aprobar' }).click();
    await boton(page, 'FINALIZAR').click();
    await expect(page.getByText('$205.000').last()).toBeVisible();
  });

  prueba('returns to the form if there is no button "Retornar"', async ({ page, mundo }) => {
    await llenar(page, mundo, 'PlacetoPay', 'android');
    await page.getByRole('link', { name: 'Acepto términos y condiciones' }).click();
    await boton(page, 'Cerrar').click();
    await expect((await irAPagar(page, 'PlacetoPay', 'android')).getByText('$20000')).toBeVisible();
    await boton(page, 'Atrás').click();
    // The bank may confirm the payment late.
    await expect(page.getByText('Si ya lo hiciste, no pagues otra vez')).toBeVisible();
    await expect((await irAPagar(page, 'PlacetoPay', 'android')).getByText('$20000')).toBeVisible();
    // The abandoned payment isn't reused. The second visit to the gateway makes a purchase of its
    // own.
    expect(await mundo.peticiones(COMPRA)).toHaveLength(2);
    // The customer has approved the second payment in the bank's app.
    const [, otro] = mundo.datos.pagos.values();
    mundo.datos.resolverPago(otro, 'APROBADA');
    // The same button led back to the form a moment ago. This time the payment is already
    // approved, so the app must show the result instead.
    await boton(page, 'Atrás').click();
    await expect(page.getByText('Transacción: FINALIZADA')).toBeVisible();
  });
});

prueba('the back button of the browser shows a result only once', async ({ page, mundo }) => {
  await llenar(page, mundo, 'GLIC');
  await (await irAPagar(page, 'GLIC')).getByRole('link', { name: 'Aprobar' }).click();
  await page.getByText('Transacción Finalizada').last().click();
  await retroceder(page);
  await expect(page.getByText(/^hola /i).last()).toBeVisible();
  // Once the result has been shown nothing may remain stored, or the next start of the app would
  // show it again.
  expect(await restos(page)).toEqual([]);
});

prueba('the balance is updated even if the payment cannot be checked', async ({ page, mundo }) => {
  await llenar(page, mundo, 'PlacetoPay', 'android');
  const pasarela = await irAPagar(page, 'PlacetoPay', 'android');
  // The status 0 makes the reply get lost, so the app learns nothing about the payment from this
  // request.
  await mundo.responder({ ruta: CONSULTA, estado: 0 });
  await pasarela.getByRole('link', { name: 'Aprobar' }).click();
  await responderAviso(page, /No pudimos consultar tu pago #9\d+\. No pagues otra vez/);
  // The payment went through at the gateway although the check failed. The app must fetch the
  // balance anyway, or the customer would see 185,000 and might pay again.
  await expect(page.getByText('$205.000').last()).toBeVisible();
});

prueba('a rejection is reported even if the first check failed', async ({ page, mundo }) => {
  await llenar(page, mundo, 'PlacetoPay');
  const pasarela = await irAPagar(page, 'PlacetoPay');
  // Only the first check is lost. After the notice is closed, the app has to ask again to learn of
  // the rejection.
  await mundo.responder({ ruta: CONSULTA, estado: 0 });
  await pasarela.getByRole('link', { name: 'Rechazar' }).click();
  await responderAviso(page, 'No pagues otra vez');
  await expect(page.getByText('Transacción Rechazada').last()).toBeVisible();
});

prueba('the session does not expire while the customer is paying', async ({ page, mundo }) => {
  const numero = '3001234567';
  // The log-in answer below is replaced to shorten the session, so the test opens the session
  // itself. The token then belongs to a session that the back end knows.
  const jwt = mundo.datos.abrirSesion({ numero, cliente: mundo.datos.clientePorNumero(numero) });
  await mundo.responder({ ruta: '/api/autenticacion', cuerpo: { jwt, clienteTimeOut: 8 } });
  const camino = 'PlacetoPay among other methods';
  await llenar(page, mundo, camino, 'android');
  const pasarela = await irAPagar(page, camino, 'android');
  await expect(pasarela.getByText('$20000')).toBeVisible();
  // The wait is longer than the limit of 8 given at the log-in, so the session would have run out
  // if the time at the gateway counted.
  await page.waitForTimeout(9000);
  await pasarela.getByRole('link', { name: 'Aprobar' }).click();
  await expect(page.getByText('Transacción: FINALIZADA')).toBeVisible();
});

prueba(
  'a customer who was long at the gateway sees the result and must log in again',
  async ({ page, mundo }) => {
    await llenar(page, mundo, 'PlacetoPay');
    const pasarela = await irAPagar(page, 'PlacetoPay');
    await expect(pasarela.getByText('$20000')).toBeVisible();
    // Moves the clock without firing timers, as if the page had slept for 20 minutes.
    await page.clock.setSystemTime(Date.now() + 20 * 60_000);
    await pasarela.getByRole('link', { name: 'Aprobar' }).click();
    // The order matters: the result comes first, although the session is over, and the log-in is
    // asked for only after the customer closes it.
    await expect(page.getByText('Transacción: FINALIZADA')).toBeVisible();
    await boton(page, 'FINALIZAR').click();
    await expect(campo(page, 'Número Celular')).toBeEditable();
  },
);

prueba('after a finished payment a link to the app needs a new log-in', async ({ page, mundo }) => {
  await llenar(page, mundo, 'PlacetoPay');
  await expect((await irAPagar(page, 'PlacetoPay')).getByText('$20000')).toBeVisible();
  const [pago] = mundo.datos.pagos.values();
  mundo.datos.resolverPago(pago, 'APROBADA');
  // The next person at this browser must not find the gateway's parameters in the address.
  await page.goto(`/?id=${pago.transaccionId}#/ingresar-numero`);
  await expect(page.getByText('Transacción: FINALIZADA')).toBeVisible();
  // The app has to remove the parameters itself once it has read them.
  expect(new URL(page.url()).search).toBe('');
  // The customer now opens the app from a link on another site. This isn't a return from the gateway, so the
  // session has ended.
  await page.goto('/paginas/glic');
  // The navigation starts inside the other page, as a click on a link would. A plain `page.goto`
  // wouldn't come from that page.
  await page.evaluate(() => location.assign('/'));
  await expect(campo(page, 'Número Celular')).toBeEditable();
});

const NOTIFICACION = '/api/glic/notificacion';

/** Pays at GLIC, which signs its answer. The back end rejects this answer `veces` times. */
async function pagarSinNotificar(page: Page, mundo: MundoDePrueba, veces: number): Promise<void> {
  await llenar(page, mundo, 'GLIC');
  const pasarela = await irAPagar(page, 'GLIC');
  const cuerpo = { mensaje: 'Ahora no.' };
  // Has to be queued before the approval, because the app passes on the signed answer as soon as
  // it returns from the gateway.
  await mundo.responder({ ruta: NOTIFICACION, estado: 409, cuerpo, veces });
  await pasarela.getByRole('link', { name: 'Aprobar' }).click();
  // Uses up one of the `veces` rejections. With 2, one more is left for the caller; with 1, the
  // next attempt is accepted.
  await responderAviso(page, cuerpo.mensaje);
}

prueba('the signed answer of a gateway is resent until it is accepted', async ({ page, mundo }) => {
  await pagarSinNotificar(page, mundo, 2);
  // The reload makes the second attempt, which meets the last rejection. The signed answer must
  // therefore have survived in the browser's storage.
  await page.reload();
  await responderAviso(page, 'Ahora no.');
  // The back end takes the signed answer, but its reply is lost.
  await mundo.responder({ ruta: NOTIFICACION, estado: 0 });
  await boton(page, 'REINTENTAR').click();
  // The reply was lost but the back end had accepted the answer, so the app must reach the final
  // result without another notice.
  await boton(page, 'FINALIZAR').click();
  await expect(page.getByText('$205.000').last()).toBeVisible();
  expect(await restos(page)).toEqual([]);
});

prueba('after a new log-in only one tab submits the signed answer', async ({ page, mundo }) => {
  await pagarSinNotificar(page, mundo, 2);
  // The home page submits the signed answer again.
  await boton(page, 'Atrás').click();
  // Waits until the second rejection has been used up. Otherwise the log-out could come first, and
  // the rejection would hit the attempt after the log-in.
  await expect.poll(() => mundo.peticiones(NOTIFICACION)).toHaveLength(2);
  await boton(page, 'Menú').click();
  await boton(page, 'Cerrar Sesión').click();
  await responderAviso(page, '¿Estás seguro de cerrar la sesión?', 'Sí');
  // The delay keeps the first tab's request open for a second, which gives the other tab a chance
  // to send the same answer.
  await mundo.responder({ ruta: NOTIFICACION, demora: 1000 });
  const ventanas = [page, await page.context().newPage()];
  for (const una of ventanas) await entrar(una);
  for (const una of ventanas)
    await expect(una.getByText('Transacción Finalizada').last()).toBeVisible();
  // Two rejected attempts before the log-out and one accepted after it. Both tabs show the result,
  // but only one of them may send the request.
  expect(await mundo.peticiones(NOTIFICACION)).toHaveLength(3);
});

prueba('a payment made as the session ends counts after the log-in', async ({ page, mundo }) => {
  await llenar(page, mundo, 'GLIC', 'android');
  const pasarela = await irAPagar(page, 'GLIC', 'android');
  // The session ends just as the signed answer is handed in, so the app must keep that answer over
  // the log-in.
  await mundo.responder({ ruta: NOTIFICACION, estado: 401 });
  await pasarela.getByRole('link', { name: 'Aprobar' }).click();
  await responderAviso(page, 'Su sesión ha caducado');
  // The home page gets its answer last, with the balance from before the payment.
  const ruta = '/api/usuario/init-pantalla-inicio';
  await mundo.responder({ ruta, demora: 5000 });
  // The listener is created before the log-in, which triggers the request. It is awaited later,
  // when the result is already on the screen.
  const inicio = page.waitForResponse((respuesta) => respuesta.url().endsWith(ruta));
  await escribirNumero(page, '3001234567');
  await escribirPin(page, '2580');
  await expect(page.getByText('Transacción Finalizada').first()).toBeVisible();
  // Only after the old balance has arrived does the final check mean something. It proves that the
  // late answer didn't replace 205,000 with 185,000.
  await inicio;
  await boton(page, 'FINALIZAR').click();
  // The pattern needs a character after the greeting, so a greeting without a name doesn't pass.
  await expect(page.getByText(/^hola \S/i).last()).toBeVisible();
  await expect(page.getByText('$205.000').last()).toBeVisible();
});

prueba('a tab submits the signed answer that a closed tab received', async ({ page, mundo }) => {
  // This tab logs in first and takes no part in the payment. It can learn of the signed answer
  // only through what the other tab stored.
  await entrar(page);
  const otra = await page.context().newPage();
  await pagarSinNotificar(otra, mundo, 1);
  await otra.close();
  // The event tells the app that the customer has returned to this tab, which is when it looks for
  // unfinished payments.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('Transacción Finalizada').first()).toBeVisible();
});

prueba('a signed answer is still submitted after more than a week', async ({ page, mundo }) => {
  await pagarSinNotificar(page, mundo, 1);
  // Eight days is past any limit of one week. The session has ended by then, so the test must log
  // in again before the answer can be submitted.
  await page.clock.setSystemTime(Date.now() + 8 * 24 * 3_600_000);
  await page.reload();
  await entrar(page);
  await expect(page.getByText('Transacción Finalizada').last()).toBeVisible();
});

prueba('a payment is credited even if localStorage has become full', async ({ page, mundo }) => {
  await llenar(page, mundo, 'GLIC');
  const pasarela = await irAPagar(page, 'GLIC');
  await expect(pasarela.getByText('$20000')).toBeVisible();
  // The gateway's test page has the same origin as the app, so filling the storage here leaves the
  // app no room when it returns. It must finish the payment without storing anything more.
  await llenarAlmacen(page);
  await pasarela.getByRole('link', { name: 'Aprobar' }).click();
  await boton(page, 'FINALIZAR').click();
  await expect(page.getByText('$205.000').last()).toBeVisible();
});

prueba('a payment counts even if the return page does not load', async ({ page, mundo }) => {
  await llenar(page, mundo, 'GLIC', 'android');
  const pasarela = await irAPagar(page, 'GLIC', 'android');
  const vuelta = page.waitForRequest('**/vuelta-glic?*');
  // The handler neither continues nor answers the request, so the return page keeps loading until
  // the customer closes it.
  await page.route('**/vuelta-glic?*', () => undefined);
  await pasarela.getByRole('link', { name: 'Aprobar' }).click();
  // The request for the return address must have started before the test goes back, because its
  // address carries the gateway's answer.
  await vuelta;
  await boton(page, 'Atrás').click();
  await boton(page, 'FINALIZAR').click();
  await expect(page.getByText('$205.000').last()).toBeVisible();
});

prueba('a payment counts even if the return page changes its address', async ({ page, mundo }) => {
  // At the return address, the in-app browser may load the web version of the app, which replaces the address.
  const body = '<script>history.replaceState(null, "", "/#/ingresar-numero")</script>';
  // The page loads, but its script replaces the address at once. The app must have taken the
  // gateway's answer from the earlier address.
  await page.route('**/vuelta-glic?*', (ruta) => ruta.fulfill({ contentType: 'text/html', body }));
  await llenar(page, mundo, 'GLIC', 'android');
  const pasarela = await irAPagar(page, 'GLIC', 'android');
  await pasarela.getByRole('link', { name: 'Aprobar' }).click();
  await boton(page, 'FINALIZAR').click();
  await expect(page.getByText('$205.000').last()).toBeVisible();
});

prueba(
  'a payment that cannot be opened at the gateway leaves no stored data',
  async ({ page, mundo, admitir }) => {
    // Names the two errors that this test causes on purpose: a purchase without a usable payment,
    // and a write to the full localStorage.
    admitir(/There is no payment to go to|QuotaExceededError/);
    await llenar(page, mundo, 'PlacetoPay');
    // A complete purchase that would open the gateway. Each case below takes this object and
    // spoils one field, so the notice can be traced to that field.
    const compra = { estado: 'PENDIENTE', transaccionId: 5, urlProcesamiento: page.url() };
    for (const [cuerpo, aviso] of [
      [{ estado: 'FALLIDO' }, 'La transaccion ha sido fallida'],
      [{ ...compra, transaccionId: null }, 'Estamos presentando inconvenientes'],
      [{ ...compra, urlProcesamiento: null }, 'Estamos presentando inconvenientes'],
      [
        { ...compra, urlProcesamiento: 'javascript:alert(1)' },
        'Estamos presentando inconvenientes',
      ],
    ] as const) {
      await mundo.responder({ ruta: COMPRA, cuerpo });
      // The double click also checks that an impatient customer doesn't buy twice. The count at
      // the end would reveal it.
      await boton(page, 'Continuar').dblclick();
      await responderAviso(page, 'Autorizas a');
      await responderAviso(page, aviso);
    }
    expect(await restos(page)).toEqual([]);
    // With a full localStorage the app couldn't remember the payment, so it must not open the gateway.
    await llenarAlmacen(page);
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'Autorizas a');
    await responderAviso(page, 'Estamos presentando inconvenientes');
    // Four spoilt answers and one attempt with full storage make five requests, so none of the
    // double clicks sent a second one.
    expect(await mundo.peticiones(COMPRA)).toHaveLength(5);
    // The button must work again after a failure, or the customer would be stuck in the form.
    await expect(boton(page, 'Continuar')).toBeEnabled();
  },
);

prueba('a notice appears if a phone cannot load the gateway', async ({ page, mundo }) => {
  await llenar(page, mundo, 'GLIC', 'android');
  // The browser is disabled only after the form has been filled in, so the failure falls exactly
  // on the opening of the gateway.
  await mundo.telefono({ navegador: false });
  await irAPagar(page, 'GLIC', 'android');
  await responderAviso(page, 'No pudimos mostrarte la página de pagos');
  await expect(boton(page, 'Continuar')).toBeEnabled();
  const [traza] = await mundo.peticiones('/api/general/registrar-error-traza-cliente');
  // The error report may describe the failure, but it mustn't carry embedded files such as images.
  expect(JSON.stringify(traza.cuerpo)).not.toContain('base64,');
});

prueba('an iPhone shows a notice if the in-app browser does not open', async ({ page, mundo }) => {
  const camino = 'GLIC among other methods';
  await llenar(page, mundo, camino, 'ios');
  await mundo.telefono({ navegador: false });
  await irAPagar(page, camino, 'ios');
  // On this phone the app first treats the visit as an unconfirmed payment, and the notice about
  // the page comes second. Closing the notices in the other order would fail.
  await responderAviso(page, 'GLIC todavía no confirma tu pago');
  await responderAviso(page, 'No pudimos mostrarte la página de pagos');
});

prueba(
  'a top-up asks for the required code even if the opening request fails at first',
  async ({ page, mundo }) => {
    const ruta = '/api/gateway-payment/open-screen-buy-pin';
    await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje: 'Ahora no.' } });
    const ids = { proveedorId: 5, ciudadId: 76_001, departamentoId: 76 };
    // Answers for the same route are used in the order in which they were queued. The first
    // request gets the rejection above, and the next one learns that a code is required.
    await mundo.responder({ ruta, cuerpo: { ...ids, qnmTokenRecargaCuenta: 'S' } });
    await abrir(page, mundo, 'PlacetoPay', 'android');
    await responderAviso(page, 'Ahora no.');
    await escribirRecarga(page);
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'Autorizas a');
    const ventana = page.locator('ion-modal').filter({ hasText: 'Confirma tu Transacción' });
    // A single digit isn't a complete code. It must be refused before a purchase is sent, which
    // the count below confirms.
    await ventana.getByLabel('Dígito 1').pressSequentially('0');
    await ventana.getByRole('button', { name: 'Continuar' }).click();
    await responderAviso(page, 'El código de verificación no es correcto');
    expect(await mundo.peticiones(COMPRA)).toHaveLength(0);

    // The earlier code is remembered so that the test can tell when a new one has replaced it.
    const anterior = mundo.codigo('3001234567');
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'Autorizas a');
    // The modal opens before the back end has sent the new code.
    await expect.poll(() => mundo.codigo('3001234567')).not.toBe(anterior);
    // The modal moves the focus while it opens, and a digit typed at that moment would be lost.
    await expect(ventana.getByLabel('Dígito 1')).toBeFocused();
    await page.keyboard.type(mundo.codigo('3001234567'));
    await ventana.getByRole('button', { name: 'Continuar' }).click();
    await expect(enVentana(page).getByText('$20000')).toBeVisible();
  },
);

prueba('a late failure of the top-up does not close the next page', async ({ page, mundo }) => {
  let fallar!: () => void;
  // A promise runs its function at once, so `fallar` has its value before the route can use it.
  // The request stays open until the test calls it.
  const espera = new Promise<void>((seguir) => (fallar = seguir));
  await page.route('**/ip-publica*', async (ruta) => {
    await espera;
    await ruta.abort();
  });
  await abrir(page, mundo, 'PlacetoPay');
  await boton(page, 'Atrás').click();
  await boton(page, 'Transferencias').click();
  await campo(page, 'Número celular*').fill('3001112222');
  // Listening starts before the failure is released, so the event can't be missed.
  const fallo = page.waitForEvent('requestfailed');
  fallar();
  await fallo;
  // Typing one character every 100 ms takes about half a second, enough time for a late reaction
  // to the failure to disturb the transfer form.
  await campo(page, 'Valor a trasferir').pressSequentially('20000', { delay: 100 });
  await boton(page, 'Continuar').click();
  await expect(boton(page, 'Verificar')).toBeVisible();
});

prueba('a payment unknown to the back end is removed from the browser', async ({ page, mundo }) => {
  await llenar(page, mundo, 'PlacetoPay');
  const pasarela = await irAPagar(page, 'PlacetoPay');
  await mundo.responder({
    ruta: CONSULTA,
    estado: 409,
    cuerpo: { mensaje: 'Sin datos del pago ' },
  });
  await pasarela.getByRole('link', { name: 'Aprobar' }).click();
  // The app adds the payment's number to the message, which ends with a space. The first payment
  // in a test has the number 900000001.
  await responderAviso(page, 'Sin datos del pago 900000001');
  await expect(page.getByText(/^hola /i).last()).toBeVisible();
  // Keeping a payment that the back end doesn't know would bring the same notice back at each
  // start.
  expect(await restos(page)).toEqual([]);
});

prueba.describe('a sale that is paid at a gateway', () => {
  const VENTA = '/api/recarga/hacer-recarga';

  /** Makes the back end offer a gateway as the first payment method. */
  function ofrecerPasarela(mundo: MundoDePrueba) {
    const medio = (codigoPasarela: string, nombre: string, orden: number) => ({
      codigoPasarela,
      nombre,
      icono: '',
      orden,
    });
    return mundo.responder({
      ruta: '/api/gateway-payment/medio-pago-directo',
      cuerpo: {
        listadoMedioPago: [medio('*', 'Saldo', 2), medio('001', 'PSE', 1)],
        pasarela: 'P2P',
      },
    });
  }

  async function pedirRecarga(page: Page, mundo: MundoDePrueba) {
    // The offer must be queued before the form opens, because the form asks for the payment
    // methods.
    await ofrecerPasarela(mundo);
    await boton(page, 'Transacciones').click();
    await boton(page, 'Recarga de celular').click();
    await boton(page, 'Tigo').click();
    await campo(page, 'Ingresa número de celular').pressSequentially('3004445555');
    await campo(page, 'Valor a recargar:').pressSequentially('20000');
  }

  async function confirmar(page: Page, mundo: MundoDePrueba) {
    await boton(page, 'Continuar').click();
    // The code is typed on the keyboard after focusing the first box, and the form moves on from
    // box to box.
    await campo(page, 'Dígito 1').focus();
    await page.keyboard.type(mundo.codigo('3001234567'));
    await boton(page, 'Recargar').click();
  }

  async function comprar(page: Page, mundo: MundoDePrueba) {
    await pedirRecarga(page, mundo);
    await confirmar(page, mundo);
    await irALaPasarela(page);
  }

  // Covers the part between the confirmed sale and the gateway: the address, the terms and the
  // consent. The transfer uses it as well, because that form differs only in the steps before.
  async function irALaPasarela(page: Page) {
    for (const [lista, elegida] of [
      ['Departamento *', 'Caldas'],
      ['Ciudad *', 'Manizales'],
    ]) {
      await boton(page, lista).click();
      await page.getByRole('button', { name: elegida, exact: true }).click();
      // The list must have closed completely before the next step, or its layer would catch the
      // click on the following field.
      await expect(page.locator('ion-modal.show-modal')).toHaveCount(0);
    }
    await campo(page, 'Dirección *').pressSequentially('Calle 1 # 2-3');
    await page.getByRole('checkbox', { name: 'Acepto términos y condiciones' }).check();
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'Autorizas a');
  }

  async function comprarEnTelefono(page: Page, mundo: MundoDePrueba) {
    await abrirEnTelefono(page, 'android');
    await entrar(page);
    await comprar(page, mundo);
  }

  /**
   * The app reports that a payment for a purchase was approved. It doesn't know whether the purchase was made,
   * so the notice asks the customer to check the movements.
   */
  async function saberDelPago(page: Page) {
    // Makes the app check its open payments now, as it does when the customer comes back to it.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await responderAviso(page, 'Si tu operación no aparece en tus movimientos, hazla de nuevo');
    await boton(page, 'FINALIZAR').click();
  }

  prueba('is made only after the wallet has been topped up', async ({ page, mundo }) => {
    await comprarEnTelefono(page, mundo);
    await enVentana(page).getByRole('link', { name: 'Rechazar' }).click();
    await responderAviso(page, 'La pasarela no aprobó tu pago');
    // A rejected payment must stop the process before the sale is requested, although the wallet
    // alone would have covered the 20,000.
    expect(await mundo.peticiones(VENTA)).toHaveLength(0);

    await boton(page, 'Continuar').click();
    await responderAviso(page, 'Autorizas a');
    await enVentana(page).getByRole('link', { name: 'Aprobar' }).click();
    const recibo = page.locator('ion-modal').filter({ hasText: '¡Recarga Exitosa!' });
    // The payment adds 20,000 and the sale takes 20,000, so the balance ends where it began, at
    // 185,000.
    await expect(recibo).toContainText('$185.000');
    expect(await restos(page)).toEqual([]);
  });

  prueba('can be paid before the home page has loaded', async ({ page, mundo }) => {
    await abrirEnTelefono(page, 'android');
    // The delay is much longer than the purchase, so the test passes only if the sale doesn't
    // depend on the home page's data.
    await mundo.responder({ ruta: '/api/usuario/init-pantalla-inicio', demora: 60_000 });
    // The customer's public IP address doesn't arrive either.
    await page.route('**/ip-publica*', () => undefined);
    await escribirNumero(page, '3001234567');
    await escribirPin(page, '2580');
    await comprar(page, mundo);
    await enVentana(page).getByRole('link', { name: 'Aprobar' }).click();
    await responderAviso(page, '¡Recarga Exitosa!', 'Finalizar');
  });

  prueba('leaves the money in the wallet when it is rejected', async ({ page, mundo }) => {
    await comprarEnTelefono(page, mundo);
    // The sale fails after the payment has succeeded, so the 20,000 stay in the wallet: 185,000 +
    // 20,000 = 205,000.
    await mundo.responder({ ruta: VENTA, estado: 409, cuerpo: { mensaje: 'Tigo no responde.' } });
    await enVentana(page).getByRole('link', { name: 'Aprobar' }).click();
    await responderAviso(page, /Tigo no responde\..*El dinero que pagaste está en tu saldo/s);
    // Going back must not lead to a second payment. In the form the customer can now choose the wallet.
    await boton(page, 'Cancelar').click();
    await page.getByRole('radio', { name: 'Saldo $205.000' }).click();
    await confirmar(page, mundo);
    const recibo = page.locator('ion-modal').filter({ hasText: '¡Recarga Exitosa!' });
    await expect(recibo).toContainText('$185.000');
    // The second attempt was paid from the wallet, so the gateway must still have just the one
    // payment.
    expect(mundo.datos.pagos.size).toBe(1);
  });

  prueba('shows that the money arrives when the bank confirms it', async ({ page, mundo }) => {
    await comprarEnTelefono(page, mundo);
    // With 5,000 the wallet can't cover the sale of 20,000 while the payment is pending. After the
    // approval it holds 25,000 and the same sale goes through.
    mundo.datos.clientePorNumero('3001234567')!.saldo = 5000;
    await enVentana(page).getByRole('link', { name: 'Dejar pendiente' }).click();
    await responderAviso(page, /no es suficiente.*llegará a tu saldo cuando tu banco lo confirme/s);
    const [pago] = mundo.datos.pagos.values();
    mundo.datos.resolverPago(pago, 'APROBADA');
    await boton(page, 'Recargar').click();
    await responderAviso(page, '¡Recarga Exitosa!', 'Finalizar');
    await saberDelPago(page);
  });

  prueba('asks to check the movements when an old payment is approved', async ({ page, mundo }) => {
    await comprarEnTelefono(page, mundo);
    // The customer leaves the first payment open, and buys with a second one.
    await expect(enVentana(page).getByText('$20000')).toBeVisible();
    await boton(page, 'Atrás').click();
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'Autorizas a');
    await enVentana(page).getByRole('link', { name: 'Aprobar' }).click();
    // The first value is the older, abandoned payment. It is approved only after the second one
    // has been started, so the customer has now paid twice for one purchase.
    const [primero] = mundo.datos.pagos.values();
    mundo.datos.resolverPago(primero, 'APROBADA');
    await responderAviso(page, '¡Recarga Exitosa!', 'Finalizar');
    await saberDelPago(page);
  });

  prueba('asks to check the movements when its answer is lost', async ({ page, mundo }) => {
    await comprarEnTelefono(page, mundo);
    // The sale's reply is lost, so the app can't know whether the sale was made. It must say so
    // and point to the movements instead of offering a plain retry.
    await mundo.responder({ ruta: VENTA, estado: 0 });
    await enVentana(page).getByRole('link', { name: 'Aprobar' }).click();
    await responderAviso(page, 'No pudimos confirmar si tu recarga quedó registrada');
    await saberDelPago(page);
  });

  prueba('is made when the network returns after the payment', async ({ page, mundo }) => {
    await comprarEnTelefono(page, mundo);
    await expect(enVentana(page).getByText('$20000')).toBeVisible();
    await mundo.telefono({ red: 'none' });
    await enVentana(page).getByRole('link', { name: 'Aprobar' }).click();
    await expect(page.getByText('SIN CONEXIÓN A INTERNET')).toBeVisible();
    // The app closes the in-app browser when the connection is lost, so no gateway page is left to
    // look at.
    await expect(enVentana(page).locator('body')).toHaveCount(0);
    await mundo.telefono({ red: 'wifi' });
    // Nobody taps anything after the network returns. The app has to check the payment and make
    // the sale by itself.
    await responderAviso(page, '¡Recarga Exitosa!', 'Finalizar');
    await expect(page).toHaveURL(/inicio$/);
  });

  prueba('can be a transfer, which needs no second code', async ({ page, mundo }) => {
    await abrirEnTelefono(page, 'android');
    await ofrecerPasarela(mundo);
    await entrarEn(page, 'Transferencias');
    await campo(page, 'Número celular*').pressSequentially('3001112222');
    await campo(page, 'Valor a trasferir').pressSequentially('20000');
    await boton(page, 'Continuar').click();
    // The code is issued after the tap on "Continuar", so the test waits for it before filling it
    // in.
    await expect.poll(() => mundo.codigo('3001234567')).not.toBe('');
    await campo(page, 'Ingrese código de verificación').fill(mundo.codigo('3001234567'));
    await boton(page, 'Verificar').click();
    await irALaPasarela(page);
    await enVentana(page).getByRole('link', { name: 'Aprobar' }).click();
    await expect(page.getByText('Transferencia Aprobada')).toBeVisible();
    // Reads the balance from the back end: 185,000 + 20,000 from the gateway − 20,000 for the
    // transfer. Without the top-up it would be 165,000.
    expect(mundo.datos.clientePorNumero('3001234567')!.saldo).toBe(185_000);
  });

  prueba('is made from the wallet after a payment in a browser', async ({ page, mundo }) => {
    await entrar(page);
    await comprar(page, mundo);
    // The bank hasn't confirmed the payment yet.
    await page.getByRole('link', { name: 'Dejar pendiente' }).click();
    // In a browser the gateway replaced the app, and the sale isn't resumed after the return. The
    // notice has to tell the customer that the money will only go to the wallet.
    await responderAviso(page, /está siendo procesada.*La operación no se hace sola/s);
    await boton(page, 'SALIR').click();
    await expect(page.getByText('$185.000').last()).toBeVisible();
    const [pago] = mundo.datos.pagos.values();
    mundo.datos.resolverPago(pago, 'APROBADA');
    await saberDelPago(page);
    await expect(page.getByText('$205.000').last()).toBeVisible();
    await pedirRecarga(page, mundo);
    // The gateway is the first choice again, so the wallet must be selected explicitly. The sale
    // then takes the balance from 205,000 back to 185,000.
    await page.getByRole('radio', { name: 'Saldo' }).click();
    await confirmar(page, mundo);
    await responderAviso(page, '¡Recarga Exitosa!', 'Finalizar');
    await expect(page.getByText('$185.000').last()).toBeVisible();
  });
});

prueba('the page "compra-pin" opens the top-up and the last top-ups', async ({ page, mundo }) => {
  await entrar(page);
  const [cliente] = mundo.datos.clientes;
  await abrirEn(page, 'compra-pin');
  await boton(page, 'Consultar últimas transacciones').click();
  await expect(page.getByText('NO SE ENCONTRARON TRANSACCIONES')).toBeVisible();
  await boton(page, 'Regresar').click();
  const pago = { cliente, valor: 50_000, pasarela: 'PAYU', colaboradorId: 5, directo: false };
  // Creates the payment directly in the back end, after the empty list was shown. It is still
  // pending, which is why opening the top-up later gives a notice with its number.
  const { transaccionId } = mundo.datos.crearPago(pago);
  await boton(page, 'Consultar últimas transacciones').click();
  await expect(page.getByRole('row', { name: transaccionId })).toContainText('$50,000');
  await boton(page, 'Regresar').click();
  await boton(page, 'Recarga de saldo').click();
  await responderAviso(page, `En este momento su pago #${transaccionId}`);
  await expect(page.getByText('Valor a Recargar:')).toBeVisible();
});
