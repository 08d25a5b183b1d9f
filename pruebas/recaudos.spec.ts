/*
 * Browser tests that pay bills found by number, bills read from a barcode, and pins, from login to
 * receipt. They log in, reach a page through the "Pagos" menu and prepare special back-end answers
 * or scanner texts in `mundo` before the step that asks for them; prepared later, they would miss
 * their request. Several tests then read the requests recorded by `mundo`, to check what was sent
 * and that quick taps led to a single payment.
 */
import type { Page } from '@playwright/test';
import {
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  elegirFecha,
  entrar,
  escribirCodigo,
  expect,
  type MundoDePrueba,
  prueba,
  responderAviso,
  revisar,
  tocarConPrisa,
} from './base';

const PAGO = '/api/recaudo-epayment/registrar-recaudo';
const CLIENTE = '3001234567';
/** The barcode of a bill: after "7707" come the reference, the amount and the due date. */
const FACTURA = '7707' + '0012345678' + '00031700' + '20990301';
/**
 * `replace` changes the first match only, which lies in the reference: 0012345678 becomes
 * 0012345679. The amount and the due date stay equal, so the two barcodes differ in one digit.
 */
const OTRA = FACTURA.replace('5678', '5679');

async function abrirPagos(page: Page, pagina: string): Promise<void> {
  await boton(page, 'Pagos').click();
  await boton(page, pagina).click();
}

/**
 * Sets what the phone's scanner returns: the text as a CODE_128 barcode, or null without a text.
 * It starts no reading itself, so call it before the tap or notice that does. The text stays in
 * place for repeated readings.
 */
const leer = (mundo: MundoDePrueba, texto?: string) =>
  mundo.telefono({ escaner: texto ? { texto, formato: 'CODE_128' } : null });

// Puts a failure before each success: no bill, then a bill without a price, then the bill itself;
// a missing code, then the right one; a cancelled payment, then the real one.
prueba('a bill is found by document, and paid once', async ({ page, mundo, admitir }) => {
  await entrar(page);
  await abrirPagos(page, 'Pagos por referencia');
  await campo(page, 'Busca el servicio que deseas pagar').pressSequentially('CENTRO');
  await boton(page, 'Buscar').click();
  await expect(boton(page, 'Gas Andino')).toHaveCount(0);
  await revisar(page);
  await boton(page, 'Energía del Centro').click();
  await elegir(page, 'txtService', 'Número de documento');
  await campo(page, 'Ingresa el número de documento').pressSequentially('1012345678');
  // The back end finds no bill with this number, so its answer has no list.
  const ruta = '/api/recaudo-epayment/detalle-recaudo';
  await mundo.responder({ ruta, cuerpo: {} });
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'No encontramos una factura con ese número');
  admitir(/The answer does not tell the price/);
  // There is a bill in this answer but no price, so the app must show a notice instead of offering
  // it. The next "Continuar" has no prepared answer left and finds the bill.
  await mundo.responder({ ruta, cuerpo: { detalleRecaudo: [{ numeroReferencia: '55' }] } });
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Estamos presentando inconvenientes');
  await boton(page, 'Continuar').click();
  await expect(page.getByText('ÁNGELA EJEMPLO').last()).toBeVisible();
  // The button that had the focus is gone after the search. So the heading gets the focus, and a screen
  // reader continues there.
  await expect(page.getByRole('heading', { name: 'Energía del Centro' })).toBeFocused();
  await revisar(page);
  await boton(page, 'Continuar').click();

  await expect(page.getByText('Resumen de la transacción')).toBeVisible();
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'es de cuatro(4) dígitos');
  await escribirCodigo(page, mundo.codigo(CLIENTE));
  // While a question opens, taps still reach the page below. A payment would close the question, and the app
  // would open the home page.
  const continuar = await boton(page, 'Continuar').elementHandle();
  await boton(page, 'Cancelar').click();
  // The wait starts before the click, or a quick answer could be missed. `evaluate` clicks the
  // element inside the page, without Playwright's check that nothing covers it, so the click
  // arrives although the question is opening.
  const revisado = page.waitForResponse('**/api/general/valida-codigo-activacion');
  await Promise.all([revisado, continuar!.evaluate((uno) => (uno as HTMLElement).click())]);
  await responderAviso(page, 'tu factura no se pagará', 'Continuar con el pago');
  await boton(page, 'Continuar').dblclick();
  const recibo = page.locator('ion-modal').filter({ hasText: '¡Transacción Exitosa!' });
  await expect(recibo).toContainText('551012345678');
  await expect(recibo).toContainText('$100.700');
  // A screen reader must not find the page below the receipt.
  await expect(page.getByRole('heading', { level: 1 })).toHaveCount(0);
  await boton(page, 'Finalizar').press('Enter');
  await expect(page.getByRole('heading', { name: 'Hola Ángela' })).toBeFocused();
  await expect(page.getByText('$100.700').last()).toBeVisible();
  expect(await mundo.peticiones(PAGO)).toHaveLength(1);
});

prueba(
  'a bill payment includes the extra data, and is not reported as failed without an answer',
  async ({ page, mundo }) => {
    await entrar(page);
    await abrirPagos(page, 'Pagos por referencia');
    await boton(page, 'Crédito Fácil').click();
    await campo(page, 'Ingresa el número de la referencia').pressSequentially('87654321');
    await boton(page, 'Continuar').click();
    await elegir(page, 'tipoDocumento', 'Cédula de ciudadanía');
    await expect(campo(page, 'Nombre de quien paga *')).toHaveValue('ÁNGELA EJEMPLO');
    await elegirFecha(page, 'Fecha de nacimiento');
    await campo(page, 'Teléfono *').fill('30');
    await expect(boton(page, 'Continuar')).toBeDisabled();
    await campo(page, 'Teléfono *').fill('3004445555');
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'Revisa tus datos');
    await expect(page.getByText('3004445555').last()).toBeVisible();

    // Starts on the summary: the first "Continuar" opens the entry of the code, the second one
    // sends the payment. The code is read from `mundo` at each call, so a second attempt uses the
    // current one.
    const pagar = async () => {
      await boton(page, 'Continuar').click();
      await expect(campo(page, 'Dígito 1')).toBeVisible();
      await escribirCodigo(page, mundo.codigo(CLIENTE));
      await boton(page, 'Continuar').click();
    };
    await mundo.responder({ ruta: PAGO, estado: 409, cuerpo: { mensaje: 'No hay servicio.' } });
    await pagar();
    await responderAviso(page, 'No hay servicio.');
    await expect(campo(page, 'Dígito 1')).toHaveCount(0);

    // Status 0 stands for a request without an answer. Unlike after the 409, the app must not call
    // the payment failed: it says that the result is unknown and goes to the home page.
    await mundo.responder({ ruta: PAGO, estado: 0 });
    await pagar();
    await responderAviso(page, 'No pudimos confirmar si tu pago quedó registrado');
    await expect(page).toHaveURL(/inicio$/);
    // Skips the first recorded request, which is the one rejected with 409.
    const [, { cuerpo }] = await mundo.peticiones(PAGO);
    // `toMatchObject` compares arrays by length and position, so there must be exactly five extra
    // values in this order. `{}` accepts any object, which leaves the second and third values
    // open. The date must look like 1990-05-31.
    expect(cuerpo).toMatchObject({
      lpagosConcepto: [
        {
          ldatosAdicionales: [
            { valor: 'CC' },
            {},
            {},
            { valor: '3004445555' },
            { valor: expect.stringMatching(/^\d{4}-\d\d-\d\d$/) },
          ],
        },
      ],
    });
  },
);

prueba(
  'a bill is not paid after its due date, below its minimum or without enough balance',
  async ({ page, mundo }) => {
    // Set before login. 60,000 is enough for the bill of 52,000 but not for the 70,000 entered
    // below.
    mundo.datos.clientePorNumero(CLIENTE)!.saldo = 60_000;
    await entrar(page);
    await abrirPagos(page, 'Pagos por referencia');
    const buscar = async (referencia: string) => {
      await boton(page, 'Acueducto Municipal').click();
      await campo(page, 'Ingresa el número de la referencia').pressSequentially(referencia);
      await boton(page, 'Continuar').click();
    };
    // This bill was due last month.
    await buscar('98765432');
    await expect(page.getByText('La fecha límite de pago ya pasó.')).toBeVisible();
    await expect(boton(page, 'Continuar')).toBeDisabled();
    await page.goBack();
    await buscar('87654321');
    const valor = campo(page, 'Valor a pagar');
    // 500 is below the minimum of $10.000 and is refused. An empty value isn't taken as zero:
    // confirming it brings back the 52.000 of the bill.
    await valor.fill('500');
    await boton(page, 'Confirmar valor').click();
    await expect(page.getByText('La cantidad minima permitida es de $10.000')).toBeVisible();
    await valor.fill('');
    await boton(page, 'Confirmar valor').click();
    await expect(valor).toHaveValue('52.000');
    // A changed value blocks "Continuar" until it is confirmed. 70,000 is above the minimum and
    // can be confirmed, but then exceeds the balance of 60,000.
    await valor.fill('70000');
    await expect(boton(page, 'Continuar')).toBeDisabled();
    await boton(page, 'Confirmar valor').click();
    await boton(page, 'Continuar').click();
    await expect(page.getByText('Saldo insuficiente')).toBeVisible();
    await boton(page, 'Recargar saldo').click();
    await expect(page).toHaveURL(/recarga-saldo/);
  },
);

prueba('a barcode must be scanned twice and belong to the biller', async ({ page, mundo }) => {
  await abrirEnTelefono(page, 'android');
  await entrar(page);
  await abrirPagos(page, 'Pagos por referencia');
  await boton(page, 'Gas Andino').click();
  await leer(mundo, '123');
  const escanear = boton(page, 'Por favor escanea la factura de tú servicio');
  await tocarConPrisa(escanear, 'vuelva a escanear');
  await responderAviso(page, 'vuelva a escanear');
  await expect(page.getByText('no es del servicio que escogiste')).toBeVisible();
  // The text changes while the notice is open, because closing it starts the next reading without
  // another tap. FACTURA then differs from the "123" read before, which leads to the question
  // about the two readings.
  await leer(mundo, FACTURA);
  await responderAviso(page, 'no es del servicio que escogiste');
  await responderAviso(page, 'Las dos lecturas', 'Si');
  // An empty answer doesn't mean that the bill has been paid already.
  await mundo.responder({ ruta: '/api/recaudo-epayment/verificar-referencia', cuerpo: {} });
  await responderAviso(page, 'vuelva a escanear');
  // The parts of FACTURA as the page shows them: 0012345678 loses its leading zeros, 20990301
  // becomes 01/03/2099 and 00031700 becomes $31.700.
  await expect(page.getByText('12345678').last()).toBeVisible();
  await expect(page.getByText('01/03/2099')).toBeVisible();
  await expect(page.getByText('$31.700')).toBeVisible();
});

prueba('a customer pays a bill of another city with its barcode', async ({ page, mundo }) => {
  await abrirEnTelefono(page, 'android');
  await entrar(page);
  await abrirPagos(page, 'Facturas con código');
  await boton(page, 'Cambiar ubicación').click();
  await boton(page, 'Selecciona departamento *').click();
  await boton(page, 'Antioquia').click();
  await boton(page, 'Selecciona ciudad *').click();
  await boton(page, 'Medellín').click();
  await boton(page, 'Continuar').click();
  await elegir(page, 'txtSubproducto', 'Gas Andino');

  await leer(mundo, FACTURA);
  await boton(page, 'Escanear Código de Barras').click();
  await expect(page.getByText('vuelva a escanear')).toBeVisible();
  await leer(mundo, OTRA);
  // Simulates the back button of the phone. After "Cancelar" the first reading must still be
  // there, or the next scan couldn't be reported as different.
  await page.evaluate('__telefono.atras()');
  await responderAviso(page, '¿Seguro que quieres salir de Quenda Rozaz?', 'Cancelar');
  await boton(page, 'Escanear Código de Barras').click();
  await responderAviso(page, 'son diferentes', 'No');
  // The first reading is kept, so one more equal reading is enough.
  await leer(mundo, FACTURA);
  await boton(page, 'Escanear Código de Barras').click();
  await responderAviso(page, '¡El código es correcto!');
  await revisar(page);
  await boton(page, 'Continuar').click();

  await expect(page.getByText('VALOR TOTAL')).toBeVisible();
  await campo(page, 'Código de Verificación').pressSequentially(mundo.codigo(CLIENTE));
  await boton(page, 'Pagar').dblclick();
  await expect(page.getByText('¡Recaudo exitoso!')).toBeVisible();
  await expect(page.getByText('$153,300', { exact: true })).toBeVisible();
  await expect(page.getByText('Antioquia').last()).toBeVisible();
  expect(await mundo.peticiones('/api/recaudo-factura/realizar-recaudo')).toHaveLength(1);
  await boton(page, 'Finalizar').click();
  await expect(boton(page, 'Facturas con código')).toBeVisible();
});

prueba('a pin is bought once', async ({ page, mundo }) => {
  await entrar(page);
  await abrirPagos(page, 'Pines');
  await boton(page, 'Netflix').click();
  const pines = page.locator('kx-lista-precios li');
  await pines.first().getByText('$30.000').click();
  await page.locator('ion-select').last().click();
  await page.getByRole('radio', { name: 'Menor precio' }).click();
  await boton(page, 'APLICAR').click();
  // A new sort order clears the choice.
  await expect(boton(page, 'Continuar')).toBeDisabled();
  await pines.first().click();
  await tocarConPrisa(boton(page, 'Continuar'));
  // Quick taps on "Continuar" must not confirm the purchase on the next page.
  await expect(page.getByText('Resumen de la compra')).toBeVisible();
  await boton(page, 'Continuar').dblclick();
  const recibo = page.locator('ion-modal').filter({ hasText: 'NETFLIX' });
  await expect(recibo).toContainText('angela@ejemplo.co');
  // The balance after the purchase: 185,000 minus 15,000 for the cheapest pin.
  await expect(recibo).toContainText('$170.000');
  const compras = await mundo.peticiones('/api/pines-epayment/registro-pago-pines');
  // Comparing the whole list checks two things at once: the double click sent one purchase, and
  // its price is that of the pin chosen after sorting, not the 30,000 chosen before.
  expect(compras.map(({ cuerpo }) => cuerpo)).toMatchObject([{ valor: 15_000 }]);
});

prueba(
  'a biller whose data fail to load shows a notice and can be opened again',
  async ({ page, mundo, admitir }) => {
    admitir(/TypeError/);
    await entrar(page);
    await mundo.responder({ ruta: '/api/recaudo-epayment/consulta-recaudo', cuerpo: {} });
    await abrirPagos(page, 'Pagos por referencia');
    await boton(page, 'Gas Andino').click();
    await responderAviso(page, 'Estamos presentando inconvenientes');
    // The empty body served the first tap only. The second tap must request the data again and
    // open the biller, so a failed load must not leave the tile blocked.
    await boton(page, 'Gas Andino').click();
    await expect(page).toHaveURL(/consultar-pago$/);
  },
);
