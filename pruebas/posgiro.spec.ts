/*
 * Drives the app as one customer through the collection of giros, the change of a beneficiary and
 * the switch for automatic collection. Each test works on the page as the customer would, while
 * `mundo` stands for the back end: it gives the code that was sent, prepares answers for a route,
 * and lists the requests that arrived. Some tests change the customer's data in `mundo.datos`
 * before they enter the app, and read it again at the end to see what was really stored. A
 * prepared answer must be set before the click that causes its request.
 */
import {
  boton,
  campo,
  elegir,
  elegirFecha,
  entrarEn,
  escribirCodigo,
  expect,
  prueba,
  responderAviso,
} from './base';
import type { Page } from '@playwright/test';

const ANGELA = '3001234567';
const PAGO = '/api/giros/deposito/registra-giro-multiple';

/**
 * Types the code and presses the button twice, as an impatient customer does. The app must treat
 * this as one press: the first test below counts the payment requests to prove it.
 */
async function enviarCodigo(page: Page, codigo: string): Promise<void> {
  await escribirCodigo(page, codigo);
  await boton(page, 'Continuar').dblclick();
}

/**
 * `estado` can be any text that singles out one row; some callers pass a person's name. Playwright
 * refuses to click if the text fits several rows, so the test data must keep it unique.
 */
function abrirGiro(page: Page, estado: string): Promise<void> {
  return page.getByRole('row').filter({ hasText: estado }).getByRole('button').click();
}

async function buscarBeneficiario(page: Page, documento: string): Promise<void> {
  await elegir(page, 'txtTipoDoc', 'Cédula de ciudadanía');
  await campo(page, 'Número de documento *').fill(documento);
  await boton(page, 'CONTINUAR').click();
}

prueba('a giro is collected into the wallet with a code', async ({ page, mundo }) => {
  await entrarEn(page, 'Giros', 'Cobrar giros');
  // On a wide screen, the list is a table.
  const { width, height } = page.viewportSize()!;
  // Only the width changes, and only while the box is ticked. The choice must survive the return
  // to the phone's layout, because 'Reclamar' is pressed there.
  await page.setViewportSize({ width: 820, height });
  await page.getByRole('checkbox', { name: 'Elegir RAÚL EJEMPLO' }).check();
  await page.setViewportSize({ width, height });
  await boton(page, 'Reclamar').click();
  // The click doesn't wait until the code has been made, so the test polls before it reads the
  // code.
  await expect.poll(() => mundo.codigo(ANGELA)).not.toBe('');
  const codigo = mundo.codigo(ANGELA);
  // Picks a code that is surely wrong: '0000' normally, or '1111' if the real code happens to be
  // '0000'.
  await enviarCodigo(page, codigo === '0000' ? '1111' : '0000');
  await responderAviso(page, 'no es correcto');
  await enviarCodigo(page, codigo);
  const recibo = page.locator('ion-modal').filter({ hasText: '¡Transacción Exitosa!' });
  await expect(recibo).toContainText('$235,000.0');
  // The customer can select and copy text from the receipt, and print it without the page below it.
  await recibo.getByText('7001001').dblclick();
  expect(await page.evaluate(() => String(getSelection()))).toBe('7001001');
  await page.emulateMedia({ media: 'print' });
  await expect(recibo.getByText('7001001')).toBeVisible();
  await expect(page.locator('kx-pila').first()).toBeHidden();
  // Print mode would otherwise stay on, and the page below the receipt would remain hidden for the
  // next steps.
  await page.emulateMedia({ media: null });
  await recibo.getByRole('button', { name: 'Finalizar' }).click();
  await expect(page.getByText('$235.000').last()).toBeVisible();
  // Two codes were sent, each with a double click, but only one payment request may arrive: none
  // for the wrong code, and one for the right code.
  expect(await mundo.peticiones(PAGO)).toHaveLength(1);

  await boton(page, 'Giros').click();
  await boton(page, 'Cobrar giros').click();
  // Waiting for the other giro first proves that the list has loaded. An empty page would also
  // pass the check that the collected giro is hidden.
  await expect(page.getByRole('button', { name: 'LUCÍA MUESTRA' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'RAÚL EJEMPLO' })).toBeHidden();
});

// The balances show what happened in the back end. After the rejection it is $185.000. Without an
// answer it is $305.000, which is 120.000 more: the giro was paid although the app never heard of
// it, so the notice must not speak of a failure.
for (const [que, estado, aviso, saldo] of [
  ['that is rejected', 409, 'Respuesta de prueba', '$185.000'],
  ['without an answer', 0, 'No pudimos confirmar si tu cobro quedó registrado', '$305.000'],
] as const) {
  prueba(`a collection ${que} opens the home page with the balance`, async ({ page, mundo }) => {
    await entrarEn(page, 'Giros', 'Cobrar giros');
    // The details fail to load once. Closing the modal must leave the customer on the list, where
    // opening the same giro again works.
    await mundo.responder({ ruta: '/api/giros/consulta/consulta-detalle-giro', estado });
    await abrirGiro(page, 'LUCÍA MUESTRA');
    await page.locator('ion-modal').getByRole('button').click();
    await expect(page).toHaveURL(/cobrar-giros$/);
    await abrirGiro(page, 'LUCÍA MUESTRA');
    // The page shows the document of the sender, not of the customer.
    await expect(page.getByText('1090807060')).toBeVisible();
    await boton(page, 'Reclamar').click();
    await expect.poll(() => mundo.codigo(ANGELA)).not.toBe('');
    await mundo.responder({ ruta: PAGO, estado });
    await enviarCodigo(page, mundo.codigo(ANGELA));
    await responderAviso(page, aviso);
    await expect(page).toHaveURL(/inicio$/);
    await expect(page.getByText(saldo).last()).toBeVisible();
  });
}

prueba('a failed request for a code leaves no modal on the home page', async ({ page, mundo }) => {
  await entrarEn(page, 'Giros', 'Cobrar giros');
  await abrirGiro(page, 'LUCÍA MUESTRA');
  await expect(page.getByText('1090807060')).toBeVisible();
  await mundo.responder({ ruta: '/api/general/generar-codigo', estado: 503 });
  await boton(page, 'Reclamar').click();
  await responderAviso(page, 'serás enviado a nuestra página principal');
  await expect(page).toHaveURL(/inicio$/);
  // A count of zero is stricter than a hidden modal: it must be gone from the document, or it
  // could lie over the home page.
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

prueba('a customer changes the beneficiary of a giro to a new person', async ({ page, mundo }) => {
  const cliente = mundo.datos.clientePorNumero(ANGELA)!;
  // With today's date, the search by dates finds the giros on whatever day the test runs.
  for (const giro of cliente.girosEnviados) giro.fecha = new Date();
  const estado = 'DEVUELTO AL REMITENTE POR VENCIMIENTO DEL PLAZO';
  // The copy goes to the end of the list, so index 0 still means the original giro in the last
  // check of this test.
  const devuelto = { ...cliente.girosEnviados[0], pin: '8001003' };
  cliente.girosEnviados.push(Object.assign(devuelto, { estado }));
  mundo.datos.fotos = ['bien'];
  await entrarEn(page, 'Giros', 'Histórico Giros', 'Consultar');
  await responderAviso(page, 'Por favor indique el rango de fechas menor o igual a 30 días');
  await elegirFecha(page, 'Fecha de inicio');
  await elegirFecha(page, 'Fecha de fin');
  await expect(
    page.getByRole('button', { name: /^Fecha de fin \d\d\/\d\d\/\d{4}$/ }),
  ).toBeVisible();
  const HISTORICO = '/api/giros/consulta/consulta-historico-giros';
  await mundo.responder({ ruta: HISTORICO, cuerpo: { historicoGiros: null } });
  await boton(page, 'Consultar').click();
  await expect(page.getByText('NO SE ENCONTRO REGISTRO')).toBeVisible();
  await expect(page.getByRole('columnheader', { name: 'Estado' })).toBeVisible();
  // The prepared answer was used up by the first search, so this one gets the real list.
  await boton(page, 'Consultar').click();

  // An amount must stay on one line, even if the status of the giro is a long text.
  const importes = page.getByRole('cell', { name: '$150,000.0' });
  // `evaluateAll` doesn't wait for elements. Without this line it could measure an empty list.
  await importes.first().waitFor();
  const altos = await importes.evaluateAll((celdas) =>
    celdas.map((celda) => {
      // A cell is stretched to the height of its row, so its own height says nothing. The range
      // measures only the text: heights of 18, 18 and 36 would give a set of two values and fail.
      const texto = document.createRange();
      texto.selectNodeContents(celda);
      return texto.getBoundingClientRect().height;
    }),
  );
  expect(new Set(altos).size).toBe(1);
  // These giros have the same date. The name of each button contains the number of the giro, so that the
  // customer can tell the buttons apart with a screen reader.
  await expect(page.getByRole('button', { name: devuelto.pin })).toBeVisible();
  await abrirGiro(page, 'PAGADO');
  await boton(page, 'Cambiar beneficiario').click();
  // The `s` flag lets the dot match line breaks between the title and the text of the notice.
  await responderAviso(page, /Alerta.*ya no puede cambiar/s);
  await boton(page, 'Atrás').click();
  await abrirGiro(page, 'PENDIENTE');
  await boton(page, 'Cambiar beneficiario').click();
  await boton(page, 'Continuar').click();
  // This refusal must only show its message. The customer still goes on to the search for a
  // beneficiary.
  await mundo.responder({ ruta: '/api/general/cargar-parametros-te-llamamos', estado: 409 });
  await boton(page, 'Finalizar').click();
  await responderAviso(page, 'Respuesta de prueba');

  // The data of the first person must not stay in the form for the next one.
  await buscarBeneficiario(page, '1098765432');
  await expect(page.getByText('pro******@ejemplo.co')).toBeVisible();
  await boton(page, 'ATRÁS').click();
  await buscarBeneficiario(page, '1099999999');
  await expect(campo(page, 'Nombres *')).toBeVisible();
  await boton(page, 'CONTINUAR').click();
  // One message for each of the five fields filled in below. A value left from the first person
  // would lower the count.
  await expect(page.getByText('Este campo es requerido.')).toHaveCount(5);
  await campo(page, 'Nombres *').fill('Luz');
  await campo(page, 'Apellidos *').fill('Inventada');
  await campo(page, 'Número celular *').fill('3010001122');
  await campo(page, 'E-mail *').fill('luz@ejemplo.co');
  await campo(page, 'Teléfono *').fill('6011234567');
  await boton(page, 'CONTINUAR').click();
  await expect(page.getByText('Beneficiario Nuevo')).toBeVisible();
  await boton(page, 'Continuar').dblclick();
  await expect(page.getByText('Para consultar su tirilla')).toBeVisible();
  expect(await mundo.peticiones('/api/giros/cambiar-beneficiario')).toHaveLength(1);
  // Checks what the back end stored, not what the page says. The e-mail and the phone numbers
  // aren't part of the beneficiary.
  expect(cliente.girosEnviados[0].beneficiario).toEqual({
    tipoDocumentoId: 1,
    identificacion: '1099999999',
    nombres: 'Luz',
    apellido: 'Inventada',
  });
  await boton(page, 'Finalizar').click();
  await expect(page).toHaveURL(/submenu$/);
});

prueba(
  'automatic collection needs the accepted terms, and can be switched off',
  async ({ page, mundo }) => {
    const cliente = mundo.datos.clientePorNumero(ANGELA)!;
    cliente.pagoAutomatico = '*';
    // Reaches the settings through the menu. It is called once from the menu of the giros and once
    // from the home page.
    const configurar = async () => {
      await page.getByRole('button', { name: 'Menú' }).last().click();
      await boton(page, 'Tu cuenta').click();
      await boton(page, 'Configura tus GIROS').click();
    };
    // A locator looks for its element at each use, so this one serves both visits to the settings.
    const interruptor = page.getByRole('switch');
    await entrarEn(page, 'Giros');
    await expect(page).toHaveURL(/submenu$/);
    await configurar();
    await interruptor.click();
    await expect(boton(page, 'Guardar')).toBeDisabled();
    await page.getByRole('checkbox', { name: /Términos/ }).check();
    await page.getByRole('checkbox', { name: /Datos personales/ }).check();
    await boton(page, 'Guardar').click();
    await responderAviso(page, 'tus giros entran solos');
    expect(cliente.pagoAutomatico).toBe('S');
    // The app goes to the home page, and not back to the menu of the giros.
    await expect(page).toHaveURL(/inicio$/);
    await expect(page.getByRole('tab', { name: 'Inicio' })).toBeVisible();

    await configurar();
    await expect(interruptor).toBeChecked();
    await interruptor.click();
    // Switching off needs no ticked boxes, unlike switching on.
    await boton(page, 'Guardar').click();
    await responderAviso(page, 'tú decides');
    expect(cliente.pagoAutomatico).toBe('N');
  },
);
