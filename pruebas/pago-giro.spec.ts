import type { Page } from '@playwright/test';
import {
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrar,
  enVentana,
  escribirNumero,
  escribirPin,
  escribirRecarga,
  expect,
  type MundoDePrueba,
  prueba,
  responderAviso,
  tocar,
  tocarConPrisa,
} from './base';

const ENVIO = '/api/giros/enviar-giro';
const CONSULTA = '/api/wompi/consultar-pago';
const SIN_CONCLUIR = '/api/gateway-payment/comprobante-no-giro';
const PAGO = '/api/gateway-payment/medio-pago-directo';

/** Fills in a giro, from the home page to the choice of the payment method. */
async function preparar(page: Page): Promise<void> {
  await boton(page, 'Giros').click();
  await boton(page, 'Enviar giro').click();
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Número Documento *').pressSequentially('1098765432');
  await boton(page, 'Buscar').click();
  await boton(page, 'Departamento *').click();
  await page.getByRole('button', { name: 'Antioquia', exact: true }).click();
  await boton(page, 'Continuar').click();
  await campo(page, 'Ingresa el Valor del Giro').pressSequentially('50000');
  await campo(page, 'Ingresa el Valor del Giro').blur();
  await expect(page.getByText('$55.355')).toBeVisible();
}

async function irAPagar(page: Page, consentimiento: string): Promise<void> {
  await preparar(page);
  await page.getByRole('radio', { name: 'PSE y tarjetas' }).click();
  await boton(page, 'Enviar Giro').click();
  await responderAviso(page, consentimiento);
}

function ofrecerPlacetoPay(mundo: MundoDePrueba): Promise<void> {
  const cuerpo = {
    listadoMedioPago: [
      { codigoPasarela: '*', nombre: 'Saldo', icono: '', orden: 1 },
      { codigoPasarela: '001', nombre: 'PSE y tarjetas', icono: '', orden: 2 },
    ],
    pasarela: 'PLACETOPAY',
  };
  return mundo.responder({ ruta: PAGO, cuerpo });
}

/** Logs in again without waiting for the home page. A question about a paid giro may open before it. */
async function volver(page: Page): Promise<void> {
  await escribirNumero(page, '3001234567');
  await escribirPin(page, '2580');
}

/** Says yes when the app asks whether it should now send a giro that was paid earlier. */
const enviar = (page: Page) =>
  responderAviso(page, '¿Quieres enviar ahora $50.000 a PRÓSPERO', 'Enviar giro');

/**
 * Checks that the home page is open, how many giros the back end has received, and that localStorage holds no
 * payment any more.
 */
async function terminado(page: Page, mundo: MundoDePrueba, giros: number): Promise<void> {
  await expect(page.getByText(/^hola /i).last()).toBeVisible();
  expect(await mundo.peticiones(ENVIO)).toHaveLength(giros);
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toContain('pago-');
}

prueba('a giro paid by card is sent once, even after a reload', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await expect(page.getByRole('link', { name: 'Aprobar' })).toBeVisible();
  // The back end receives the customer's declarations before it registers the payment.
  const rutas = (await mundo.peticiones()).map(({ ruta }) => ruta).join();
  expect(rutas).toMatch(/enviar-info-pendiente.*registrar-pago/);
  const guardado = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(guardado).toContain('valorSinConcepto');
  expect(guardado).not.toContain('iVBOR');
  await page.getByRole('link', { name: 'Aprobar' }).click();
  const aviso = page.getByText('Tu giro para PRÓSPERO ya está disponible.');
  await expect(aviso).toBeVisible();
  const [registro] = await mundo.peticiones('/api/wompi/registro-pago-directo');
  const [pago] = mundo.datos.pagos.keys();
  expect(registro.cuerpo).toMatchObject({
    subProductoId: 339,
    transaccionIdPasarela: Number(pago),
    transaccionIdOrigen: Number(pago) + 1,
  });
  await page.reload();
  await terminado(page, mundo, 1);
});

prueba(
  'a paid giro is sent even if the requests about its payment fail first',
  async ({ page, mundo }) => {
    await entrar(page);
    await irAPagar(page, 'Autorizo a');
    await mundo.responder({ ruta: CONSULTA, estado: 0 });
    await mundo.responder({ ruta: CONSULTA, estado: 401 });
    await page.getByRole('link', { name: 'Aprobar' }).click();
    await responderAviso(page, 'No pagues otra vez', 'Consultar de nuevo');
    await responderAviso(page, 'Su sesión ha caducado');
    // After the log-in the home page asks for the state of the payment by itself.
    await volver(page);
    // A 401 means that the back end hasn't processed the giro, so the app must offer it again.
    await mundo.responder({ ruta: ENVIO, estado: 401 });
    await enviar(page);
    await responderAviso(page, 'Su sesión ha caducado');
    await volver(page);
    await enviar(page);
    await responderAviso(page, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
    await terminado(page, mundo, 2);
    await expect(page.getByText('$185.000').last()).toBeVisible();
  },
);

prueba('a customer who goes back from the gateway can still pay', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await expect(page.getByRole('link', { name: 'Aprobar' })).toBeVisible();
  const pasarela = page.url();
  await page.goBack();
  await responderAviso(page, 'Transacción pendiente', 'Ir al inicio');
  await expect(page.getByText(/^hola /i).last()).toBeVisible();
  await page.goto(pasarela);
  await page.getByRole('link', { name: 'Aprobar' }).click();
  await enviar(page);
  await responderAviso(page, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
  await terminado(page, mundo, 1);
});

prueba('a customer can go back while the gateway is still loading', async ({ page }) => {
  await entrar(page);
  const pasarela = '**/paginas/wompi?*';
  await page.route(pasarela, () => undefined);
  const salida = page.waitForRequest(pasarela);
  const yendo = irAPagar(page, 'Autorizo a');
  await salida;
  // The app reloads itself while the browser goes back, so `goBack` may fail.
  await page.goBack().catch(() => undefined);
  await yendo;
  await responderAviso(page, 'Transacción pendiente', 'Ir al inicio');
  await expect(page.getByText(/^hola /i).last()).toBeVisible();
});

prueba('a notice explains that another tab finished the payment', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await expect(page.getByRole('link', { name: 'Aprobar' })).toBeVisible();
  const quitado = await page.evaluate(() => {
    const [[clave, pago]] = Object.entries(localStorage).filter(([una]) => una.startsWith('pago-'));
    localStorage.removeItem(clave);
    return [clave, pago] as const;
  });
  await page.getByRole('link', { name: 'Aprobar' }).click();
  const aviso = 'Terminaste este pago en otra ventana';
  await expect(page.getByText(aviso)).toBeVisible();
  expect(await mundo.peticiones(ENVIO)).toHaveLength(0);
  // The session in the other tab ended before the giro was sent, so that tab stored the payment again.
  await page.evaluate(([clave, pago]) => localStorage.setItem(clave, pago), quitado);
  await responderAviso(page, aviso);
  await enviar(page);
  await responderAviso(page, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
  await terminado(page, mundo, 1);
});

prueba('a reload while a giro is being sent does not send it twice', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await mundo.responder({ ruta: ENVIO, demora: 60_000 });
  await page.getByRole('link', { name: 'Aprobar' }).click();
  await expect.poll(() => mundo.peticiones(ENVIO)).toHaveLength(1);
  await page.reload();
  await responderAviso(page, /No pudimos confirmar si tu giro quedó registrado.* tu pago #9/);
  await terminado(page, mundo, 1);
});

prueba('a paid giro is not lost by a reload just before it is sent', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await expect(page.getByRole('link', { name: 'Aprobar' })).toBeVisible();
  // Reloads the app once, just before it sends the giro. At that moment the app requests the lock `cobro-…`.
  await page.addInitScript(() => {
    const { locks } = navigator;
    const pedir = locks.request.bind(locks) as (...datos: unknown[]) => Promise<unknown>;
    const request = (...datos: unknown[]) => {
      if (sessionStorage.getItem('__otra') || !String(datos[0]).startsWith('cobro-')) {
        return pedir(...datos);
      }
      sessionStorage.setItem('__otra', 'true');
      location.reload();
      return new Promise(() => undefined);
    };
    Object.assign(locks, { request });
  });
  await page.getByRole('link', { name: 'Aprobar' }).click();
  await enviar(page);
  await responderAviso(page, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
  await terminado(page, mundo, 1);
});

prueba('after a new log-in, only the same customer sees a payment', async ({ page, mundo }) => {
  await abrirEnTelefono(page, 'android');
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  const ventana = enVentana(page);
  await expect(ventana.getByRole('link', { name: 'Aprobar' })).toBeVisible();
  await page.clock.setSystemTime(Date.now() + 61 * 60_000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await ventana.getByRole('link', { name: 'Aprobar' }).click();
  await responderAviso(page, 'Tu sesión ha caducado');
  await entrar(page, '3009990000');
  await expect(page.getByText('Giros').last()).toBeVisible();
  expect(await mundo.peticiones(CONSULTA)).toHaveLength(0);
  await page.reload();
  await boton(page, 'Menú').click();
  await boton(page, 'Cerrar Sesión').click();
  await responderAviso(page, '¿Estás seguro de cerrar la sesión?', 'Sí');
  await entrar(page);
  await expect(page.getByText('¿Quieres enviar ahora')).toBeVisible();
  // The phone's back button opens another question above this one. Quick taps on its "Cancelar" and the end of
  // the session must not answer the question below.
  await page.evaluate('__telefono.atras()');
  await tocarConPrisa(boton(page, 'Cancelar'), 'Tu giro no se envió');
  await page.clock.setSystemTime(Date.now() + 80 * 60_000);
  await page.mouse.move(100, 100);
  await responderAviso(page, 'Tu sesión ha caducado');
  await volver(page);
  const cuerpo = { mensaje: 'La agencia cerró.' };
  await mundo.responder({ ruta: ENVIO, estado: 409, cuerpo, demora: 2000 });
  await enviar(page);
  // The page "SIN CONEXIÓN" covers the home page before the answer arrives.
  await expect.poll(() => mundo.peticiones(ENVIO)).toHaveLength(1);
  await mundo.telefono({ red: 'none' });
  const rechazo = page
    .locator('ion-modal')
    .filter({ hasText: /La agencia cerró\..*el pago #9\d+ sí fue aprobado/ });
  await expect(rechazo).toBeVisible();
  // The customer hasn't closed this notice, so it must appear again after a reload.
  await mundo.telefono({ red: 'wifi' });
  await page.reload();
  await responderAviso(page, /Tu giro no se envió, pero el pago #9/);
  expect(await mundo.peticiones(SIN_CONCLUIR)).toHaveLength(1);
  await terminado(page, mundo, 1);
});

prueba('a giro paid late is sent once, if the customer agrees', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await page.getByRole('link', { name: 'Dejar pendiente' }).click();
  await expect(page.getByText('Transacción pendiente')).toBeVisible();
  // Meanwhile the customer sends the same giro from the wallet, in another tab.
  const otra = await page.context().newPage();
  await entrar(otra);
  await preparar(otra);
  await boton(otra, 'Enviar Giro').click();
  await responderAviso(otra, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
  await expect(otra.getByText(/^hola /i).last()).toBeVisible();

  const [pago] = mundo.datos.pagos.values();
  mundo.datos.resolverPago(pago, 'APROBADA');
  await boton(page, 'Consultar de nuevo').click();
  // The customer comes back to the other tab from the bank's app.
  await otra.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  const ventanas = [page, otra];
  for (const una of ventanas) await expect(una.getByText('¿Quieres enviar ahora')).toBeVisible();
  await mundo.responder({ ruta: ENVIO, demora: 5000 });
  // A browser may show another tab's change to localStorage a little late. For two seconds this tab still
  // finds the payment.
  await otra.evaluate(() => {
    const { getItem } = Storage.prototype;
    const antes: Record<string, string> = { ...localStorage };
    Storage.prototype.getItem = function (clave) {
      return antes[clave] ?? getItem.call(this, clave);
    };
    setTimeout(() => (Storage.prototype.getItem = getItem), 2000);
  });
  for (const una of ventanas) await enviar(una);
  // Either tab may send the giro. The other tab then shows that the payment was finished in another tab.
  const enOtra = () =>
    Promise.all(ventanas.map((una) => una.getByText('Terminaste este pago en otra').count()));
  await expect.poll(async () => (await enOtra()).sort()).toEqual([0, 1]);
  await expect.poll(() => mundo.peticiones('/api/wompi/registro-pago-directo')).toHaveLength(1);
  expect(await mundo.peticiones(ENVIO)).toHaveLength(2);
});

prueba('a log-out closes the session in every browser tab', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await expect(page.getByRole('link', { name: 'Aprobar' })).toBeVisible();
  const [una, otra] = [await page.context().newPage(), await page.context().newPage()];
  for (const ventana of [una, otra]) await entrar(ventana);
  await boton(una, 'Menú').click();
  await boton(una, 'Cerrar Sesión').click();
  await responderAviso(una, 'no se enviará', 'Sí');
  await expect(campo(otra, 'Número Celular')).toBeEditable();
  // The session has also ended in the tab with the gateway. After the next log-in, a notice tells the
  // customer what happened to that payment.
  await page.getByRole('link', { name: 'Aprobar' }).click();
  await expect(campo(page, 'Número Celular')).toBeEditable();
  await volver(page);
  const [pago] = mundo.datos.pagos.keys();
  await responderAviso(page, `Tu giro no se envió, pero el pago #${pago} sí fue aprobado`);
  await terminado(page, mundo, 0);
  expect(await mundo.peticiones(SIN_CONCLUIR)).toHaveLength(1);
});

prueba('a paid giro waits until the customer leaves another gateway', async ({ page, mundo }) => {
  await abrirEnTelefono(page, 'android');
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await enVentana(page).getByRole('link', { name: 'Dejar pendiente' }).click();
  await responderAviso(page, 'confirma el envío de tu giro', 'Ir al inicio');
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await tocar(boton(page, 'Recarga tu Saldo'));
  await escribirRecarga(page);
  await page.getByRole('radio', { name: 'PSE' }).click();
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Autorizas a');
  await expect(enVentana(page).getByRole('link', { name: 'Aprobar' })).toBeVisible();
  // Meanwhile the customer has approved the payment of the giro in the bank's app.
  const [giro] = mundo.datos.pagos.values();
  mundo.datos.resolverPago(giro, 'APROBADA');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await enVentana(page).getByRole('link', { name: 'Aprobar' }).click();
  await expect(page.getByText('Transacción Finalizada')).toBeVisible();
  await boton(page, 'FINALIZAR').click();
  await enviar(page);
  await responderAviso(page, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
  await terminado(page, mundo, 1);
});

prueba('a giro that the back end already sent is not sent again', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await page.getByRole('link', { name: 'Dejar pendiente' }).click();
  await expect(page.getByText('Transacción pendiente')).toBeVisible();
  // The answer to this request takes too long, so the app must send the request again later.
  await mundo.responder({ ruta: CONSULTA, demora: 60_000 });
  await responderAviso(page, 'Transacción pendiente', 'Ir al inicio');
  await expect.poll(() => mundo.peticiones(CONSULTA)).toHaveLength(2);
  const [pago] = mundo.datos.pagos.values();
  mundo.datos.resolverPago(pago, 'APROBADA');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('¿Quieres enviar ahora')).toBeVisible();
  const cuerpo = { estado: 'APROBADA', saldoActual: '185000', esAutomatica: true };
  await mundo.responder({ ruta: CONSULTA, cuerpo });
  await enviar(page);
  await responderAviso(page, 'La transacción ya fué procesada');
  await terminado(page, mundo, 0);
});

prueba('the back end learns that a paid giro will not be sent', async ({ page, mundo }) => {
  await entrar(page);
  await irAPagar(page, 'Autorizo a');
  await page.getByRole('link', { name: 'Dejar pendiente' }).click();
  await responderAviso(page, 'Transacción pendiente', 'Ir al inicio');
  const [pago] = [...mundo.datos.pagos.values()];
  await boton(page, 'Menú').click();
  await boton(page, 'Cerrar Sesión').click();
  await responderAviso(
    page,
    `espera que tu banco confirme el pago #${pago.transaccionId}. Si cierras la sesión, no se enviará`,
    'No',
  );
  mundo.datos.resolverPago(pago, 'APROBADA');
  await page.reload();
  // The back end must be told that the giro won't be sent. This request fails, so the app repeats it later.
  await mundo.responder({ ruta: SIN_CONCLUIR, estado: 503 });
  await responderAviso(page, '¿Quieres enviar ahora', 'No enviarlo');
  await responderAviso(page, `el pago #${pago.transaccionId} sí fue aprobado`);
  await terminado(page, mundo, 0);
  expect(await mundo.peticiones(SIN_CONCLUIR)).toHaveLength(2);
});

prueba(
  'late answers to the opening requests do not change the chosen gateway',
  async ({ page, mundo }) => {
    const inicio = '**/init-pantalla-inicio';
    const apertura = '**/open-screen-buy-pin';
    await page.route(inicio, async (ruta) => {
      await page.waitForRequest(apertura, { timeout: 0 });
      await ruta.continue();
    });
    await page.route(apertura, async (ruta) => {
      await page.waitForResponse(inicio);
      await ruta.continue();
    });
    await page.goto('/');
    await volver(page);
    await ofrecerPlacetoPay(mundo);
    await irAPagar(page, 'Autorizas a');
    await expect(page.getByRole('link', { name: 'Aprobar' })).toBeVisible();
  },
);

prueba('a giro whose payment is rejected is not sent', async ({ page, mundo }) => {
  await abrirEnTelefono(page, 'android');
  await entrar(page);
  await ofrecerPlacetoPay(mundo);
  await irAPagar(page, 'Autorizas a');
  const ventana = enVentana(page);
  await expect(ventana.getByRole('link', { name: 'Rechazar' })).toBeVisible();
  const textos = '/api/general/consulta-mensajes-parametrizables';
  await mundo.responder({ ruta: textos, estado: 409 });
  await ventana.getByRole('link', { name: 'Rechazar' }).click();
  await expect(page.getByText('Comunícate con él')).toBeVisible();
  await page.reload();
  await responderAviso(page, 'Transacción fallida');
  await terminado(page, mundo, 0);
});
