/*
 * Walks through sending a giro in the browser, while mundo supplies the back end's answers and
 * records the requests that reach it. The helpers build on each other: open the menu, open the
 * form, find the beneficiary, choose the destination, type the amount and wait for the price. Each
 * test leaves that path at a different step, after setting the answers or the customer's data that
 * the step will meet. The tests judge the result by the page in view and, where money is at stake,
 * by the requests recorded for the sending path.
 */
import type { Page } from '@playwright/test';
import { ponerLetra, revisarAspecto } from './aspecto';
import {
  boton,
  campo,
  elegir,
  elegirEnVentana,
  elegirFecha,
  entrar,
  expect,
  prueba,
  responderAviso,
  retroceder,
  revisar,
} from './base';

/**
 * Just one test replaces the answer of this path, to make a second price fail. In the others the
 * default answer adds 5355 to the amount, so 20000 costs 25355 and 150000 costs 155355.
 */
const COSTO = '/api/giros/calcular-conceptos';
/**
 * The number of requests on this path tells whether money moved: one means a single charge, and
 * zero means that the giro never left the app.
 */
const ENVIO = '/api/giros/enviar-giro';

/**
 * Stops at the menu of the giros instead of opening the form, because the last test must change
 * the customer's data between these two steps. The final check also proves that the login and the
 * opening have finished.
 */
async function abrirGiros(page: Page): Promise<void> {
  await entrar(page);
  await boton(page, 'Giros').click();
  await expect(boton(page, 'Enviar giro')).toBeVisible();
}

async function abrirEnvio(page: Page): Promise<void> {
  await abrirGiros(page);
  await boton(page, 'Enviar giro').click();
}

/**
 * If rechazo is given, the caller must have set a failing answer beforehand. The first search then
 * ends in that notice, and the second tap sends the document that is still in the form, so a form
 * that lost it would fail here.
 */
async function buscar(page: Page, documento: string, rechazo?: string): Promise<void> {
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Número Documento *').pressSequentially(documento);
  await boton(page, 'Buscar').click();
  if (rechazo) {
    await responderAviso(page, rechazo);
    await boton(page, 'Buscar').click();
  }
  await expect(page.getByText('Confirmar Beneficiario')).toBeVisible();
}

/**
 * The agency is looked up after the department is chosen. Waiting for its text keeps the tap on
 * "Continuar" from coming before there is a place of payment.
 */
async function elegirDestino(page: Page): Promise<void> {
  await boton(page, 'Departamento *').click();
  await page.getByRole('button', { name: 'Antioquia', exact: true }).click();
  await expect(page.getByText(/^Se reclama en Medellín/)).toBeVisible();
  await boton(page, 'Continuar').click();
}

/**
 * Empties the field first, because a test may type a second amount and the new digits would
 * otherwise join the old ones. The focus stays in the field and no price is requested yet. The
 * caller decides how to leave it: by blur, by Enter or by a tap elsewhere.
 */
async function escribirValor(page: Page, valor: string): Promise<void> {
  const importe = campo(page, 'Ingresa el Valor del Giro');
  await importe.fill('');
  await importe.pressSequentially(valor);
}

/** Logs in and fills in a giro for a person whom the network knows, up to its price. */
async function cotizar(page: Page, valor: string, total: string): Promise<void> {
  // The steps must follow the order of the app's pages. The price is requested when the amount
  // loses the focus, so without the blur below the total would not appear.
  await abrirEnvio(page);
  await buscar(page, '1098765432');
  await elegirDestino(page);
  await escribirValor(page, valor);
  await campo(page, 'Ingresa el Valor del Giro').blur();
  // A screen reader must read the price, because the next tap takes the money.
  await expect(page.getByRole('status').filter({ hasText: total })).toBeVisible();
}

prueba('a giro to a known beneficiary is charged once', async ({ page, mundo }) => {
  // A name may contain markup. The app must show it as plain text.
  const nombre = '<a href="https://x.co">PRÓSPERO</a>';
  // Change the name before the search, which reads it from these data. The same text must come
  // back unchanged in the final notice.
  mundo.datos.personas[0].primerNombre = nombre;
  await cotizar(page, '50000', '$55.355');
  await revisar(page);
  // The second tap arrives before the app has moved on. The count at the end of the test shows
  // whether it caused a second charge.
  await boton(page, 'Enviar Giro').dblclick();
  await responderAviso(page, `Tu giro para ${nombre} ya está disponible.`, 'Finalizar');
  await expect(page).toHaveURL(/inicio$/);
  // The balance starts at 185000, and the giro costs 50000 + 5355 = 55355, which leaves 129645.
  // Another page in the document may show the same balance, so take the last one.
  await expect(page.getByText('$129.645').last()).toBeVisible();
  expect(await mundo.peticiones(ENVIO)).toHaveLength(1);
});

prueba('a giro to a new beneficiary is sent with the entered data', async ({ page, mundo }) => {
  await abrirEnvio(page);
  // The departments fail to load during the search, so the customer must search again.
  await mundo.responder({ ruta: '/api/giros/consulta-departamentos-giros', estado: 409 });
  await buscar(page, '77001122', 'Respuesta de prueba');
  await expect(page.getByRole('heading', { name: 'Confirmar Beneficiario' })).toBeFocused();
  // The search left these fields empty. The customer has made no mistake yet.
  await expect(page.getByText('Este campo es requerido.')).toHaveCount(0);
  await campo(page, 'Nombres *').pressSequentially('Marta');
  await campo(page, 'Apellidos *').pressSequentially('De la Cruz');
  await campo(page, 'Número celular *').pressSequentially('3012223344');
  await campo(page, 'Teléfono *').pressSequentially('6015550199');
  await campo(page, 'E-mail *').pressSequentially('marta@ejemplo.co');
  // While a phone's keyboard is open, the form hides its buttons. If the buttons return too early, one of
  // them catches the tap on "Departamento".
  await page.setViewportSize({ width: 360, height: 380 });
  // Bring the field to the bottom edge of the short screen, where the returning buttons would lie
  // over it.
  await boton(page, 'Departamento *').evaluate((campo) => campo.scrollIntoView({ block: 'end' }));
  // An agency without a code can't pay the giro out.
  const ruta = '/api/giros/consulta-agencias-por-ciudad';
  await mundo.responder({ ruta, cuerpo: { codigo: null, nombre: null } });
  await elegirEnVentana(page, 'Departamento *', 'Antioquia');
  await responderAviso(page, 'Todavía no pagamos giros en ese lugar.');
  await expect(boton(page, 'Continuar')).toBeDisabled();
  // The answer without a code served one request. Choosing the department again gets the default
  // agency, which enables "Continuar".
  await elegirDestino(page);
  await page.setViewportSize({ width: 360, height: 740 });
  await escribirValor(page, '20000');
  // Enter must ask for the price just as leaving the field does.
  await campo(page, 'Ingresa el Valor del Giro').press('Enter');
  await expect(page.getByText('$25.355')).toBeVisible();

  // After this failure the app can't know whether the giro was registered. It must say so and
  // return to the home page, because another tap on the same form could send the money twice.
  await mundo.responder({ ruta: ENVIO, estado: 0 });
  await boton(page, 'Enviar Giro').click();
  await responderAviso(page, /No pudimos confirmar si tu giro quedó registrado/);
  await expect(page).toHaveURL(/inicio$/);
  const [{ cuerpo }] = await mundo.peticiones(ENVIO);
  // The surnames are divided at the first space: "De la Cruz" becomes "De" and "la Cruz". The
  // amount goes without the price of the service, so it is 20000 and not 25355. Fields that are
  // not listed here are ignored.
  expect(cuerpo).toMatchObject({
    beneficiario: { nombres: 'Marta', primerApellido: 'De', segundoApellido: 'la Cruz' },
    giro: { valorSinConcepto: 20000 },
  });
});

prueba('a giro cannot be sent with the price of an earlier amount', async ({ page, mundo }) => {
  // Without a means of payment, the tap on "Enviar Giro" ends in a warning. The test thus stays on
  // the amount page with a valid price, which it can then make outdated.
  await mundo.responder({
    ruta: '/api/gateway-payment/medio-pago-directo',
    cuerpo: { listadoMedioPago: null },
  });
  await cotizar(page, '50000', '$55.355');
  await boton(page, 'Enviar Giro').click();
  await responderAviso(page, /Advertencia:.*selecciona un medio de pago/s);
  await escribirValor(page, '70000');
  // The amount is now 70000, but the field still has the focus and the last price belongs to
  // 50000. The button must be disabled during this gap, too.
  await expect(boton(page, 'Enviar Giro')).toBeDisabled();
  // Set this only after the first price has arrived, or cotizar would receive the failure.
  await mundo.responder({ ruta: COSTO, estado: 409, cuerpo: { mensaje: 'Hoy no.' } });
  await campo(page, 'Ingresa el Valor del Giro').blur();
  await responderAviso(page, /Error inesperado.*Hoy no\./s);
  await expect(boton(page, 'Enviar Giro')).toBeDisabled();
  expect(await mundo.peticiones(ENVIO)).toHaveLength(0);
});

prueba(
  'the customer makes each required declaration once, and the giro includes it',
  async ({ page, mundo }) => {
    // A giro of 50000 is sent without questions, but this amount leads through four pages:
    // activity, contact number, foreign operations and shareholding.
    await cotizar(page, '150000', '$155.355');
    await boton(page, 'Enviar Giro').click();
    const fondos = campo(page, 'Actividad económica *');
    await fondos.pressSequentially('Venta 2');
    await expect(page.getByText('No se permiten números.')).toBeVisible();
    await boton(page, 'Cancelar').click();
    await responderAviso(page, 'Si sales ahora, tu giro no se enviará.');
    // The customer stays on the page after the notice. The text must still be there, and its digit
    // must still block the next step.
    await expect(boton(page, 'Continuar')).toBeDisabled();
    await expect(fondos).toHaveValue('Venta 2');
    // Removing the last character leaves "Venta " with its space, so the next text completes
    // "Venta de ropa", the value expected in the request.
    await fondos.press('End');
    await fondos.press('Backspace');
    await fondos.pressSequentially('de ropa');
    await revisar(page);
    await boton(page, 'Continuar').click();

    await campo(page, 'Teléfono Contacto').pressSequentially('6015550100');
    await boton(page, 'FINALIZAR').click();

    await page.getByRole('radio', { name: 'SI' }).check();
    await elegir(page, 'txtPais', 'ECUADOR');
    await boton(page, 'Continuar').click();

    await expect(page.getByText('Declaración Participación Accionaria')).toBeVisible();
    await page.getByRole('radio', { name: 'SI' }).check();
    await page.setViewportSize({ width: 360, height: 640 });
    await campo(page, 'Número de NIT *').pressSequentially('900123456');
    await campo(page, 'Número de NIT *').press('Tab');
    const empresa = campo(page, 'Razón social *');
    await expect(empresa).toBeFocused();
    // The fixed buttons must not cover the field that has the focus.
    const { y, height } = (await empresa.boundingBox())!;
    // Compare the lower edge of the field with the upper edge of the button. Both boxes are
    // measured from the top of the same viewport.
    expect(y + height).toBeLessThan((await boton(page, 'Continuar').boundingBox())!.y);
    await empresa.pressSequentially('Panadería Ñandú');
    await boton(page, 'Continuar').click();

    await responderAviso(page, 'Tu giro para PRÓSPERO', 'Finalizar');
    const [{ cuerpo }] = await mundo.peticiones(ENVIO);
    // Each answer must arrive in its own field of the sender: ECUADOR as '593', and the company's
    // name in apellido1, which otherwise suits a person.
    expect(cuerpo).toMatchObject({
      remitente: {
        tipoSolicitudDOF: 'A',
        constanciaDOF: 'Venta de ropa',
        constanciaOperacionesEnMonedaExtranjera: '593',
        constanciaParticipacionAccionaria: {
          tipoIdentificacion: 8,
          numeroIdentificacion: '900123456',
          apellido1: 'Panadería Ñandú',
        },
      },
    });
  },
);

// Registers two tests that share the path up to the contact number and differ in how it fails.
// Both must end on the home page without a giro.
for (const conAtras of [false, true]) {
  const quien = conAtras ? 'the customer goes back from' : 'the back end rejects';
  prueba(`a giro is not sent if ${quien} the contact number`, async ({ page, mundo }) => {
    await cotizar(page, '100000', '$105.355');
    await boton(page, 'Enviar Giro').click();
    await campo(page, 'Actividad económica *').pressSequentially('Comercio');
    await boton(page, 'Continuar').click();
    await campo(page, 'Teléfono Contacto').pressSequentially('6015550100');
    if (conAtras) await page.goBack();
    else {
      await mundo.responder({ ruta: '/api/giros/actualizar-numero-contacto', estado: 409 });
      await ponerLetra(page, 2);
      await revisarAspecto(page);
      await boton(page, 'FINALIZAR').click();
      await responderAviso(page, /será redirigido a la página principal/);
    }
    await expect(page).toHaveURL(/inicio$/);
    expect(await mundo.peticiones(ENVIO)).toHaveLength(0);
  });
}

prueba('a screen reader leaves the amount page with a single tap', async ({ page }) => {
  await abrirEnvio(page);
  await buscar(page, '1098765432');
  await elegirDestino(page);
  // The amount keeps the focus, so the tap on "Atrás" also makes it lose the focus and starts the
  // price request. The page must not use up the tap on that.
  await escribirValor(page, '50000');
  // An access key moves the focus and clicks in one step, like the tap of a screen reader.
  await boton(page, 'Atrás').evaluate((atras: HTMLElement) => (atras.accessKey = 'k'));
  // The key goes through the browser's own input, because an access key is handled by the browser
  // and not by the page. Modifier 1 is Alt. Such a session exists in Chromium only.
  const cdp = await page.context().newCDPSession(page);
  const tecla = { modifiers: 1, key: 'k', unmodifiedText: 'k' };
  await cdp.send('Input.dispatchKeyEvent', { type: 'keyDown', ...tecla });
  await expect(page.getByText('Confirmar Beneficiario')).toBeVisible();
});

prueba('a customer who goes back from a required step leaves the giro', async ({ page, mundo }) => {
  await abrirGiros(page);
  // Opening "Giros" already asks the back end what this sender must do. Wait for that answer before changing
  // the customer.
  const apertura = async () => (await mundo.peticiones('/api/giros/abrir-pantalla-giros'))[0];
  await expect.poll(async () => (await apertura())?.estado).toBe(200);
  // The next tap must read this new duty. Had it been set before the opening, the first answer
  // would already have contained it.
  mundo.datos.clientes[0].debeEnGiros = ['contacto'];
  await boton(page, 'Enviar giro').click();
  await expect(page).toHaveURL(/remitente-actualizar-datos$/);
  await boton(page, 'Atrás').click();
  await expect(page).toHaveURL(/submenu$/);

  // The app sends the answers about public positions only after a face check. Without the check, the customer
  // sees the questions again.
  mundo.datos.clientes[0].debeEnGiros = ['peps'];
  await boton(page, 'Enviar giro').click();
  await page.getByRole('radio', { name: '¿Manejas recursos públicos?' }).click();
  await elegirFecha(page, 'Selecciona la fecha');
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/uso-biometria$/);
  // Going back from the face check first shows the questions, and going back again leaves the giro
  // for the submenu, not for its form.
  await retroceder(page);
  await expect(page).toHaveURL(/remitente-peps-giros$/);
  await retroceder(page);
  await expect(page).toHaveURL(/submenu$/);
});
