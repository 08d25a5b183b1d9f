/*
 * Browser tests for answers that are empty, incomplete, late or failed, where the app must stay
 * usable and say what it doesn't know. `mundo.responder` replaces the answer of one route, once or
 * as often as `veces` says, and several answers for a route are used in the order in which they
 * were added. Each replacement must be in place before the step that sends the request. The tests
 * then check that the page shows a notice or leaves out the faulty entry.
 */
import {
  abrirEn,
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  elegirEnVentana,
  entrar,
  entrarEn,
  escribirCodigo,
  escribirRecarga,
  expect,
  lista,
  prueba,
  responderAviso,
  revisar,
} from './base';

const CLIENTE = '3001234567';
const TEXTOS = '/api/general/consulta-mensajes-parametrizables';
/**
 * Makes the request for the configured texts fail. Tests pass it on as it is, or spread it to add
 * `veces`.
 */
const SIN_TEXTOS = { ruta: TEXTOS, estado: 503 };
/** A city where the back end offers the card gateway. */
const BUCARAMANGA = { latitude: 7.1193, longitude: -73.1227 };

prueba('an empty list shows that there are no data', async ({ page, mundo }) => {
  // A locator is searched anew each time it is used, so this one serves all the pages that the
  // test opens.
  const sinDatos = page.getByText('No se encontraron datos.').last();
  await entrar(page);
  await mundo.responder({ ruta: '/api/recaudo-epayment/init-recaudo-epayment', cuerpo: {} });
  await boton(page, 'Pagos').click();
  await boton(page, 'Pagos por referencia').click();
  await expect(sinDatos).toBeVisible();
  await revisar(page);
  // Where no minutes are sold, the packages open by themselves.
  await mundo.responder({ ruta: '/api/recarga/validar-servicios-recarga', cuerpo: {} });
  const paquetes = '/api/paquete/abrir-pantalla-paquetes';
  const cuerpo = { listadoOperadoresPaquetes: [{}] };
  // The delay of 1.5 seconds leaves time to look at the page before the answer is there. The
  // operator in the answer has no data, so the list counts as empty afterwards.
  await mundo.responder({ ruta: paquetes, cuerpo, demora: 1500 });
  await abrirEn(page, 'inicio');
  await boton(page, 'Paquetes y minutos').click();
  await expect(page.getByText('Elige un operador.')).toBeVisible();
  // Until the answer arrives, the page must not say that the list is empty.
  await expect(sinDatos).toBeHidden();
  await expect(sinDatos).toBeVisible();
  await mundo.responder({ ruta: '/api/paquete/consultar-paquetes-por-operador', cuerpo: {} });
  await abrirEn(page, 'operadores-paquetes');
  await boton(page, 'Tigo').click();
  await expect(page).toHaveURL(/seleccion-paquetes$/);
  await expect(sinDatos).toBeVisible();
});

prueba(
  'a bet without its prize is listed in the plan but not in the simulator',
  async ({ page, mundo }) => {
    // The first bet has texts but a null prize, the second has a prize but no texts. The plan must
    // show both, the simulator only "3 cifras".
    const premios = [
      {
        textoEmulador: '4 cifras',
        texto1: 'Pagamos $',
        texto3: 'por cada peso',
        premioPorPeso: null,
      },
      { textoEmulador: '3 cifras', premioPorPeso: 400 },
    ];
    const ruta = '/api/chance/abrir-pantalla-plan-premio';
    await entrar(page);
    await mundo.responder({ ruta, cuerpo: { listadoChanceEmulador: premios } });
    await abrirEn(page, 'plan-premio');
    // An array in `toHaveText` fixes the number and the order of the elements, so a dropped bet
    // would fail here.
    await expect(page.locator('.tarjeta p')).toHaveText([/4 cifras.*por cada peso/, /400/]);
    // Without its prize, this bet would seem to win nothing. So the page "Simulador de chance" must not offer it.
    const simulador = '/api/chance/abrir-pantalla-chance-emulador';
    await mundo.responder({ ruta: simulador, cuerpo: { listaChanceEmulador: premios } });
    await abrirEn(page, 'simulador-chance');
    await lista(page, 'selectTipoChance').click();
    await expect(page.getByRole('radio')).toHaveText(['3 cifras']);
  },
);

prueba('a service without a picture is shown by its name', async ({ page, mundo }) => {
  // The first entry has a name but no picture, the second a picture but no name. Only the first
  // can be shown as text.
  const menu = [
    { nombreRecaudo: 'Cine', web: true },
    { iconoRecadudo: 'Netflix.png', web: true },
  ];
  await entrar(page);
  await mundo.responder({ ruta: '/api/pines-epayment/abrir-pines-epayment', cuerpo: { menu } });
  await abrirEn(page, 'menu-pines');
  // An entry without a name isn't offered.
  await expect(page.locator('kx-mosaico button')).toHaveText(['Cine']);
});

prueba('a giro without the name of its sender can be opened', async ({ page, mundo }) => {
  const ruta = '/api/giros/consulta/consultar-giros-rango';
  // The giro has just a pin, an amount and a state. Opening it must work without the sender's
  // name, and the document number on the page shows that the details have loaded.
  const cuerpo = { historicoGiros: [{ pin: '7001002', valor: 120_000, estado: 'DISPONIBLE' }] };
  await mundo.responder({ ruta, cuerpo });
  await entrarEn(page, 'Giros', 'Cobrar giros', 'Pin 7001002');
  await expect(page.getByText('1090807060')).toBeVisible();
});

prueba('the summary of a bet opens without the document type', async ({ page, mundo }) => {
  const ruta = '/api/usuario/consultar-usuario-celular';
  // The answer leaves out the document type. The summary must still open and show the number
  // alone.
  await mundo.responder({ ruta, cuerpo: { nombre: 'ÁNGELA', identificacion: '1012345678' } });
  await abrirEnTelefono(page, 'android');
  await entrarEn(page, 'Apuestas', 'Chance');
  await elegir(page, 'selectChance', 'Chance 3 y 4 cifras');
  await elegir(page, 'selectLoterias', 'Páramo');
  await campo(page, 'Número*').pressSequentially('0123');
  await campo(page, 'Valor de tu apuesta por lotería*').pressSequentially('2000');
  await boton(page, 'Continuar').click();
  await expect(page.getByText('1012345678')).toBeVisible();
});

prueba('a select without options shows that there are no data', async ({ page, mundo }) => {
  await entrar(page);
  // A lottery without a name can't be offered, so this list of one entry must count as empty. The
  // select then says so instead of opening without any option.
  const sinNombre = { listadoLoterias: [{ subproductoId: 1 }] };
  await mundo.responder({ ruta: '/api/loteria/consultar-loterias', cuerpo: sinNombre });
  await abrirEn(page, 'loteria');
  await lista(page, 'selectLoteria').click();
  await expect(page.locator('ion-alert')).toContainText('No se encontraron datos.');
  await revisar(page);
  await boton(page, 'Cerrar').click();
  await mundo.responder({ ruta: '/api/jerarquia/consulta-ciudades-por-departamento', cuerpo: {} });
  await abrirEn(page, 'agencias-ciudades');
  await elegirEnVentana(page, 'Departamento *', 'Antioquia');
  await boton(page, 'Ciudad *').click();
  await expect(page.locator('ion-modal.show-modal')).toContainText('No se encontraron datos.');
});

prueba(
  'a 409 without a message rejects the sale, and a 500 leaves it unconfirmed',
  async ({ page, mundo }) => {
    const venta = '/api/recarga/hacer-recarga';
    const inconvenientes = 'Estamos presentando inconvenientes';
    await entrarEn(page, 'Transacciones', 'Recarga de celular', 'Tigo');
    await campo(page, 'Ingresa número de celular').pressSequentially('3004445555');
    await campo(page, 'Valor a recargar:').pressSequentially('5000');
    await boton(page, 'Continuar').click();
    await escribirCodigo(page, mundo.codigo(CLIENTE));
    // A 409 is a clear refusal: the page stays open and the code is kept, so "Recargar" can be
    // tapped again without typing it. As the message is null, the general notice appears.
    await mundo.responder({ ruta: venta, estado: 409, cuerpo: { mensaje: null } });
    await boton(page, 'Recargar').click();
    await responderAviso(page, inconvenientes);
    // After a 500, the sale may or may not have been made. So the app must not call it failed, and
    // it goes to the home page instead of leaving the form open.
    await mundo.responder({ ruta: venta, estado: 500, cuerpo: { mensaje: null } });
    await boton(page, 'Recargar').click();
    await responderAviso(page, 'No pudimos confirmar si tu recarga quedó registrada');
    await expect(page).toHaveURL(/inicio$/);
  },
);

prueba('bills and tickets work without the configured texts', async ({ page, mundo }) => {
  // Closes the notice about the failed texts. It must not say that the customer will be sent away,
  // because the page below stays open and the test goes on there.
  const seguirSinTexto = async () => {
    const aviso = page.locator('ion-modal').filter({ hasText: 'situación inesperada' });
    await expect(aviso).not.toContainText('serás enviado');
    await responderAviso(page, 'situación inesperada');
  };
  mundo.datos.clientes[0].aceptaTerminosOrbela = true;
  await abrirEnTelefono(page, 'android');
  await entrarEn(page, 'Apuestas', 'ORBELA plus');
  await elegir(page, 'selectSorteo', 'ORBELA plus Sol');
  await campo(page, 'Número de tu apuesta *').fill('1234');
  await elegir(page, 'selectSigno', 'Leo');
  await campo(page, 'Valor de tu apuesta *').pressSequentially('5000');
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/resumen-orbela$/);
  await mundo.responder(SIN_TEXTOS);
  await boton(page, 'Atrás').click();
  await expect(page).toHaveURL(/orbela$/);
  // Going back from the summary must bring back the bet as it was entered, with 5000 shown as
  // 5.000.
  await expect(campo(page, 'Valor de tu apuesta *')).toHaveValue('5.000');

  await boton(page, 'Atrás').click();
  await expect(page).toHaveURL(/submenu$/);
  await boton(page, 'Atrás').click();
  await boton(page, 'Pagos').click();
  await seguirSinTexto();
  await boton(page, 'Pagos por referencia').click();
  // The failure is prepared twice, but the test closes a single notice before it searches for the
  // bill. The due date and the summary must then appear without the texts.
  await mundo.responder({ ...SIN_TEXTOS, veces: 2 });
  await boton(page, 'Acueducto Municipal').click();
  await seguirSinTexto();
  await campo(page, 'Ingresa el número de la referencia').pressSequentially('87654321');
  await boton(page, 'Continuar').click();
  await expect(page.getByText('Fecha límite del pago')).toBeVisible();
  await boton(page, 'Continuar').click();
  await expect(page.getByText('Resumen de la transacción')).toBeVisible();
});

prueba('a notice does not announce the home page if the page stays', async ({ page, mundo }) => {
  // Prepared before login, because the notice appears right after it, without a tap.
  await mundo.responder({ ruta: '/api/giros/guardar-tercero-init', estado: 503 });
  await entrar(page);
  const aviso = page.locator('ion-modal').filter({ hasText: 'situación inesperada' });
  await expect(aviso).not.toContainText('serás enviado');
});

prueba(
  'a customer can accept the card gateway if the configured texts are empty',
  async ({ page, mundo }) => {
    await page.context().setGeolocation(BUCARAMANGA);
    await entrar(page);
    await boton(page, 'Recarga tu Saldo').click();
    await escribirRecarga(page);
    await page.getByRole('radio', { name: 'PSE' }).click();
    // Used twice, because "Continuar" is tapped twice below: first the consent can't be shown,
    // then it is accepted.
    await mundo.responder({ ruta: '/api/wompi/consulta-correo', cuerpo: {}, veces: 2 });
    // Text 254 says whether a one-time code follows the consent. "N" means no.
    const codigo = { listaMensajesParametrizables: [{ identificador: 254, mensaje: 'N' }] };
    // The first attempt uses these two answers in turn: the setting of the code arrives, but the
    // texts of the consent fail. Without them the app must not ask for the consent, so it shows a
    // notice and stays on the form.
    await mundo.responder({ ruta: TEXTOS, cuerpo: codigo });
    await mundo.responder(SIN_TEXTOS);
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'No pudimos mostrarte lo que debes aceptar');
    await mundo.responder({ ruta: TEXTOS, cuerpo: codigo });
    // Here the texts arrive but are null. Unlike after a failure, the app can then ask with a
    // wording of its own that names the gateway.
    const vacios = { listaMensajesParametrizables: [{ mensaje: null }, { mensaje: null }] };
    await mundo.responder({ ruta: TEXTOS, cuerpo: vacios });
    await boton(page, 'Continuar').click();
    // The back end knows no e-mail of this customer, so the gateway gets the one from the form.
    await Promise.all([
      page.waitForRequest(/wompi.*angela%40ejemplo\.co/),
      responderAviso(page, 'autoriza a la pasarela WOMPI'),
    ]);
    await expect(page.getByText('Vas a pagar $20000.')).toBeVisible();
  },
);

prueba('the app does not invent a missing amount or result', async ({ page, mundo }) => {
  await page.context().setGeolocation({ latitude: 3.4516, longitude: -76.532 });
  await entrar(page);
  // The message has a place for the amount, but the answer contains no amount. The app must
  // neither show "{VALOR}" nor fill in a number, so a sentence without an amount is expected.
  const retirado = { panModal: 'S', mensajeUno: 'Retiraste {VALOR}.' };
  await mundo.responder({ ruta: '/api/giros/consultar-estado-saldo-retira', cuerpo: retirado });
  await boton(page, 'Retiros').click();
  await responderAviso(page, 'Tu retiro ya fue entregado.', 'Finalizar');

  await boton(page, 'Recarga tu Saldo').click();
  await escribirRecarga(page);
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Autorizas a');
  const consulta = '/api/gateway-payment/query-transaction';
  // The answer tells a balance but no result. 205,000 is the 185,000 from before plus the top-up
  // of 20,000, and even so the app must not conclude that the payment succeeded.
  await mundo.responder({ ruta: consulta, cuerpo: { saldoActual: 205_000 } });
  await page.getByRole('link', { name: 'Aprobar' }).click();
  await responderAviso(page, 'Todavía no sabemos cómo terminó tu recarga.');
  await expect(page.getByText('Resumen de la transacción').last()).toBeVisible();
  // On the home page, the app checks the payment again and now gets its result.
  await boton(page, 'SALIR').click();
  await expect(page.getByText('Transacción Finalizada').last()).toBeVisible();
});
