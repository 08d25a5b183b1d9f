/*
 * Buys top-ups and packages as one customer, and checks that each sale happens once and only after
 * the code. The tests share one path: fill in the form, open the summary, type the code from
 * `mundo`, and read the receipt. On the way they make single requests fail, to see that the
 * customer can go on without being charged twice or losing what was entered.
 */
import type { Page } from '@playwright/test';
import {
  abrirEnTelefono,
  boton,
  campo,
  entrarEn,
  escribirCodigo,
  expect,
  prueba,
  responderAviso,
  retener,
  retroceder,
  revisar,
} from './base';

const VENTA = '/api/recarga/hacer-recarga';
const TEXTOS = '/api/general/consulta-mensajes-parametrizables';
const CLIENTE = '3001234567';

/**
 * Leaves the form filled in but not sent, so that a test can still change it or prepare answers.
 * The keys are pressed one by one, as on a real keyboard, so the fields handle each digit. The
 * amount of 5000 leads to the balance of $180.000 on the receipt.
 */
async function llenarRecarga(page: Page): Promise<void> {
  await entrarEn(page, 'Transacciones', 'Recarga de celular', 'Tigo');
  await campo(page, 'Ingresa número de celular').pressSequentially('3004445555');
  await campo(page, 'Valor a recargar:').pressSequentially('5000');
}

prueba('a top-up for a contact is charged once', async ({ page, mundo }) => {
  await abrirEnTelefono(page, 'android');
  await llenarRecarga(page);
  await revisar(page);
  await boton(page, 'Agregar un contacto de tu agenda').click();
  // `toHaveText` with an array needs exactly these two contacts, in this order.
  await expect(page.locator('ion-modal .renglon')).toHaveText([/Bruno Muestra/, /Mamá/]);
  await page.getByRole('searchbox').fill('bruno');
  await expect(page.getByText('Mamá')).toBeHidden();
  await page.getByText('Bruno Muestra').click();
  // The contact's number must replace the typed one, and not be added to it.
  await expect(campo(page, 'Ingresa número de celular')).toHaveValue('3001112222');
  await boton(page, 'Continuar').click();

  await expect(page.getByText('Resumen de recarga')).toBeVisible();
  const codigo = mundo.codigo(CLIENTE);
  await escribirCodigo(page, codigo === '0000' ? '1111' : '0000');
  // The Enter key must send the code just as the button does.
  await page.keyboard.press('Enter');
  await responderAviso(page, '¡Código Incorrecto!');
  // After a wrong code, the customer can type again at once: the boxes are empty and the first one
  // has the focus.
  await expect(campo(page, 'Dígito 1')).toBeFocused();
  await expect(campo(page, 'Dígito 4')).toHaveValue('');
  // The boxes are also empty after a lost connection.
  await escribirCodigo(page, codigo);
  await mundo.responder({ ruta: '/api/general/valida-codigo-activacion', estado: 0 });
  await boton(page, 'Recargar').click();
  await responderAviso(page, 'Problemas de conexión', 'Reintentar');
  await expect(campo(page, 'Dígito 1')).toBeFocused();
  // The same code still works after a wrong try and a lost connection.
  await escribirCodigo(page, codigo);
  await boton(page, 'Recargar').dblclick();

  const recibo = page.locator('ion-modal').filter({ hasText: '¡Recarga Exitosa!' });
  await expect(recibo).toContainText('3001112222');
  await expect(recibo).toContainText('$180.000');
  await boton(page, 'Finalizar').click();
  await expect(page).toHaveURL(/inicio$/);
  await expect(page.getByText('$180.000').last()).toBeVisible();
  // The double click above must lead to a single sale.
  expect(await mundo.peticiones(VENTA)).toHaveLength(1);
});

prueba('nothing is sold until the app knows if a code is required', async ({ page, mundo }) => {
  await llenarRecarga(page);
  const enVano = { ruta: TEXTOS, estado: 409, cuerpo: { mensaje: 'Vuelve a intentarlo.' } };
  // The texts also tell the app if a code is required. The first refusal meets the opening of the
  // summary, which still appears; the second meets 'Recargar', which shows the message. Only the
  // third request succeeds, and then the boxes for the code appear.
  await mundo.responder({ ...enVano, veces: 2 });
  await boton(page, 'Continuar').click();
  await expect(page.getByText('Resumen de recarga')).toBeVisible();
  await boton(page, 'Recargar').click();
  await responderAviso(page, 'Vuelve a intentarlo.');
  await boton(page, 'Recargar').click();
  await escribirCodigo(page, mundo.codigo(CLIENTE));
  // 'Recargar' was pressed twice by now, but no sale may have been requested.
  expect(await mundo.peticiones(VENTA)).toHaveLength(0);

  // After a rejected sale, the customer can try again without a new code.
  await mundo.responder({ ruta: VENTA, estado: 409, cuerpo: { mensaje: 'Tigo no responde.' } });
  await boton(page, 'Recargar').click();
  await responderAviso(page, 'Tigo no responde.');
  // Holds back the two requests of the home page, so that it is still loading when the receipt is
  // closed.
  const contestar = await retener(page, '/{consultar-pantallas,consultarNoticias}');
  await boton(page, 'Recargar').click();
  await expect(page.getByText('¡Recarga Exitosa!')).toBeVisible();
  await expect(page).toHaveURL(/inicio$/);
  // The back button of the browser neither closes the receipt nor leaves the app. The home page is still loading
  // below the receipt, and must not block its button.
  await page.goBack();
  await responderAviso(page, '¡Recarga Exitosa!', 'Finalizar');
  contestar();
  await expect(page.getByText('Hola Ángela')).toBeVisible();
});

prueba('the chosen package is sold after the list is sorted again', async ({ page, mundo }) => {
  const paquetes = page.locator('kx-lista-precios li');
  // The back end may send no sort orders and no price ranges. A package without a price isn't offered.
  const cuerpo = { listPaquetes: [{ nombre: 'Sin precio' }, { nombre: 'Minutos', valor: 3000 }] };
  await mundo.responder({ ruta: '/api/paquete/consultar-paquetes-por-operador', cuerpo });
  await entrarEn(page, 'Paquetes y minutos', 'Paquetes', 'Tigo');
  await expect(paquetes).toContainText(['$3.000']);
  await expect(paquetes.getByText('Vigencia')).toHaveCount(0);
  // Choosing the operator again loads the list anew. The prepared answer is used up, so the normal
  // packages appear.
  await boton(page, 'Atrás').click();
  await boton(page, 'Tigo').click();
  await paquetes.first().getByText('Internet 1 GB').click();
  await revisar(page);
  // Closing the list of sort orders without a choice must change nothing.
  for (const orden of ['', 'Mayor precio']) {
    await page.locator('ion-select').first().click();
    if (orden) await page.getByRole('radio', { name: orden }).click();
    await boton(page, 'Ok').click();
    // While the option list closes, it gives the focus back to its field. Wait until that is over.
    await expect(page.locator('ion-alert')).toHaveCount(0);
  }
  // The package was chosen as the first of the list and is now the last. The choice must follow
  // the package, not its position.
  await expect(paquetes.last().getByRole('button', { pressed: true })).toContainText('$5.000');

  await boton(page, 'Continuar').click();
  await campo(page, 'Ingresa número de celular').pressSequentially('6015550100');
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'El número de celular ingresado no es valido');
  // The test types without clearing the field, so the refused number must not stay in it.
  await campo(page, 'Ingresa número de celular').pressSequentially('3004445555');
  await boton(page, 'Continuar').click();
  await expect(page.getByText('Resumen de paquetes')).toBeVisible();

  // The title of the receipt can't be loaded. The sale was made, so the receipt must open without it.
  await mundo.responder({ ruta: TEXTOS, estado: 409, cuerpo: { mensaje: 'No hay textos.' } });
  await boton(page, 'Recargar').click();
  const recibo = page.locator('ion-modal').filter({ hasText: '¡Recarga Exitosa!' });
  await expect(recibo).toContainText('$180.000');
  const [venta] = await mundo.peticiones('/api/paquete/vender-paquete');
  // The request must carry the package chosen before the sorting. The price is sent as text.
  expect(venta.cuerpo).toMatchObject({ valor: '5000', nombreCortoPaquete: 'Internet 1 GB' });
});

prueba('a top-up of Jugalia needs complete personal data', async ({ page, mundo }) => {
  const cliente = mundo.datos.clientePorNumero(CLIENTE)!;
  // One missing value is enough to make the personal data incomplete, and the app sends the
  // customer to the form for them.
  cliente.generoId = 0;
  await entrarEn(page, 'Recarga Jugalia');
  await responderAviso(page, 'debe actualizar su información', 'Actualizar');
  await expect(page).toHaveURL(/actualizar-datos$/);
  // Completes the data directly in the back end, as the form itself isn't tested here. Going back
  // must then open the top-up.
  cliente.generoId = 1;
  await retroceder(page);

  await campo(page, 'Ingresa número de documento').pressSequentially('12345');
  await campo(page, 'Valor a recargar:').pressSequentially('4000');
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'El valor mínimo de la recarga es $5.000.');
  // `fill` replaces the refused 4000. The amount is entered with a thousands separator, which the
  // field must accept.
  await campo(page, 'Valor a recargar:').fill('20.000');
  await boton(page, 'Continuar').click();
  await escribirCodigo(page, mundo.codigo(CLIENTE));
  await boton(page, 'Recargar').click();
  const cuenta = page.getByRole('link', { name: 'crear tu cuenta' });
  // The link is part of the notice, so it must be checked before the next line closes it.
  await expect(cuenta).toHaveAttribute('href', /paginas.jugalia$/);
  await responderAviso(page, 'Recuerda');

  await boton(page, 'Cancelar').click();
  // Only the document is entered again. The amount must still be there after the cancelled try.
  await campo(page, 'Ingresa número de documento').fill('52345678');
  await boton(page, 'Continuar').click();
  await escribirCodigo(page, mundo.codigo(CLIENTE));
  await boton(page, 'Recargar').click();
  await expect(page.getByText('¡Recarga Exitosa!')).toBeVisible();
  await boton(page, 'Finalizar').click();
  // The wait starts before the notice is answered, because the new window may open at once.
  const operador = page.waitForEvent('popup');
  await responderAviso(page, '¿Quieres ir ahora a Jugalia', 'SI');
  expect((await operador).url()).toMatch(/paginas.jugalia$/);
});
