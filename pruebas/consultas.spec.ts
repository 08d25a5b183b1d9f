/*
 * Walks through the pages where a customer looks something up or leaves contact data, and checks
 * what is shown and which requests are sent. Most forms depend on lists that are searched in a
 * modal, and one also needs a captcha, so two helpers operate these parts. An answer scripted with
 * `mundo.responder` serves one request here and must be set before the step that sends it; later
 * requests get the normal answer.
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
  expect,
  lista,
  prueba,
  responderAviso,
  retroceder,
} from './base';

/**
 * Submits an empty answer first to see the error, and then reads the letters of a fresh drawing.
 * The collected text is never cleared, so a second call in the same document would also return the
 * old letters.
 */
async function resolverCaptcha(page: Page): Promise<void> {
  await page.getByText('No soy un robot!').click();
  await boton(page, 'Comprobar').click();
  await expect(page.getByRole('alert')).toHaveText('Las letras no coinciden. Copia las nuevas.');
  // The captcha draws its letters on a canvas, so the test reads them from the calls of `fillText`.
  await page.evaluate(() => {
    const { fillText } = CanvasRenderingContext2D.prototype;
    // The replacement notes each text and then calls the original with the same `this`, so the
    // captcha is still drawn. It has to be in place before "Cambiar las letras" is tapped, because
    // letters drawn earlier can't be read back.
    CanvasRenderingContext2D.prototype.fillText = function (texto, ...resto) {
      document.body.dataset['captcha'] = (document.body.dataset['captcha'] ?? '') + texto;
      return fillText.call(this, texto, ...resto);
    };
  });
  await boton(page, 'Cambiar las letras').click();
  const letras = await page.evaluate(() => document.body.dataset['captcha'] ?? '');
  await campo(page, 'Copia las letras y números').fill(letras);
  await boton(page, 'Comprobar').click();
}

/**
 * Here `lista` is the visible name of the button and hides the imported helper of the same name.
 * The search uses only the first four letters, such as "Mede" for "Medellín", and the row is then
 * found by the full name.
 */
async function buscar(page: Page, lista: string, opcion: string): Promise<void> {
  await page.getByRole('button', { name: lista }).last().click();
  await page.getByRole('searchbox', { name: 'Buscar' }).last().fill(opcion.slice(0, 4));
  const abierta = page.locator('ion-modal.show-modal');
  await abierta.locator('.renglon', { hasText: opcion }).first().click();
  // The modal closes with an animation. Waiting for its end keeps the next tap from landing on it
  // while it still covers the form.
  await expect(abierta).toHaveCount(0);
}

prueba(
  'a customer learns that a giro has arrived, and where to collect it',
  async ({ page, mundo }) => {
    await mundo.telefono({
      permisos: { ubicacion: 'approximate', camara: 'denied', contactos: 'denied' },
    });
    // The back end may leave out the type of the document. "Consultar" then stays disabled.
    await mundo.responder({
      ruta: '/api/giros/consulta/cargar-pantalla-ya-llego-mi-giro',
      cuerpo: { tipoDocumento: null, identificacion: '1012345678', keyCaptcha: 'clave' },
    });
    await abrirEnTelefono(page, 'android');
    await entrarEn(page, 'Consultas', '¿Ya llegó mi giro?');
    await expect(campo(page, 'Número de documento *')).toHaveValue('1012345678');
    await page.getByRole('checkbox', { name: /Acepto las condiciones/ }).check();
    await resolverCaptcha(page);
    await expect(page.getByText('No soy un robot!')).toBeHidden();
    // The conditions are accepted and the captcha is solved, so the empty type of document is what
    // still blocks the button.
    await expect(boton(page, 'Consultar')).toBeDisabled();

    // The scripted answer is used up, so the page now receives a type of document. The button is
    // checked once before the captcha and must still be disabled, which shows that the captcha is
    // required as well.
    await abrirEn(page, 'ya-llego-mi-giro');
    await expect(campo(page, 'Tipo de documento *')).toHaveValue(/Cédula/);
    await page.getByRole('checkbox', { name: /Acepto las condiciones/ }).check();
    await expect(boton(page, 'Consultar')).toBeDisabled();
    await resolverCaptcha(page);
    await boton(page, 'Consultar').click();
    await responderAviso(page, 'Tu giro ya se encuentra disponible', '¿Dónde cobrar?');
    // The phone grants only an approximate location, and the map must still show where the
    // customer is.
    await expect(page.getByText('Usted se encuentra aquí')).toBeVisible();
    await page.getByRole('button', { name: /Centro$/ }).click();
    await expect(page.getByText('Dirección:')).toBeVisible();
  },
);

prueba('a customer learns what a giro costs between two cities', async ({ page, mundo }) => {
  await entrarEn(page, 'Consultas', '¿Cuánto cuesta mi giro?');
  await buscar(page, 'Departamento de origen *', 'Valle');
  await buscar(page, 'Ciudad de origen *', 'Cali');
  await buscar(page, 'Departamento de destino *', 'Antioquia');
  await buscar(page, 'Ciudad de destino *', 'Medellín');
  await campo(page, 'Cantidad a enviar *').fill('0');
  await expect(page.getByText('debe ser mayor a cero')).toBeVisible();
  await campo(page, 'Cantidad a enviar *').fill('100000');
  await boton(page, 'Consultar').click();
  // The amount and the freight make 100.000 + 4.500 = 104.500. The other 950 of the total are in
  // the part that `.*` skips.
  await responderAviso(page, /Flete\s*\$4\.500.*Total\s*\$105\.450/);

  // A new department clears the city, so the form is incomplete again.
  await buscar(page, 'Departamento de origen *', 'Antioquia');
  await expect(boton(page, 'Consultar')).toBeDisabled();
  expect(await mundo.peticiones('/api/giros/consulta/cuanto-cuesta-mi-giro')).toHaveLength(1);
});

// Both lists of departments share one load. The first request fails when the page opens, opening
// the destination list sends the second, and the origin list then needs none, which makes two in
// total.
prueba('a list that failed to load is requested again when it opens', async ({ page, mundo }) => {
  const ruta = '/api/jerarquia/consulta-departamento';
  await mundo.responder({ ruta, estado: 409, cuerpo: { mensaje: 'Hoy no.' } });
  await entrarEn(page, 'Consultas', '¿Cuánto cuesta mi giro?');
  await responderAviso(page, 'Hoy no.');
  await buscar(page, 'Departamento de destino *', 'Antioquia');
  await buscar(page, 'Departamento de origen *', 'Valle');
  expect(await mundo.peticiones(ruta)).toHaveLength(2);
});

prueba('the simulator for Chance shows the prize of a bet', async ({ page }) => {
  await entrarEn(page, 'Consultas', 'Simulador de chance');
  await elegir(page, 'selectTipoChance', '4 cifras');
  await campo(page, 'Digita el valor de la apuesta *').fill('1000');
  await boton(page, 'Calcular').click();
  // The net prize is lower than the plain product of 1.000 × 4.500 = 4.500.000. The filter is
  // needed because the page can have more than one status region.
  await expect(page.getByRole('status').filter({ hasText: 'Premio neto' })).toContainText(
    '$2.916.000',
  );
  await boton(page, 'Plan de premios').click();
  await expect(page.getByText('$4.500 por cada peso')).toBeVisible();
});

prueba('a customer filters the lottery results of the week by day', async ({ page }) => {
  await entrar(page);
  await abrirEn(page, 'resultado-loterias');
  await elegir(page, 'varDia', 'LUNES');
  await boton(page, 'CONSULTAR').click();
  // Waiting for a row of Monday comes first. An empty table would also have no row of Tuesday, so
  // the next check alone would prove nothing.
  await expect(page.getByRole('cell', { name: 'LUNES' }).first()).toBeVisible();
  await expect(page.getByRole('cell', { name: 'MARTES' })).toHaveCount(0);
  // When the customer comes back, the results load again and the chosen day stays selected.
  await boton(page, 'Recarga tu Saldo').click();
  await expect(page).not.toHaveURL(/resultado-loterias$/);
  await retroceder(page);
  await expect(page).toHaveURL(/resultado-loterias$/);
  // The selected day is read only after loading has ended. Checked earlier, it could still be the
  // old state, which the new results might then reset.
  await expect(page.locator('.cargando')).toBeHidden();
  await expect(lista(page, 'varDia').locator('.select-text')).toHaveText('LUNES');
});

prueba('the form "Te llamamos" is submitted once and then cleared', async ({ page, mundo }) => {
  await entrar(page);
  await abrirEn(page, 'te-llamamos');
  await campo(page, 'Nombres *').fill('Ángela.');
  await campo(page, 'Nombres *').blur();
  await expect(page.getByText('Nombre no válido.')).toBeVisible();
  await page.getByRole('button', { name: 'Borrar' }).click();
  await campo(page, 'Nombres *').fill('Ángela');
  await campo(page, 'Apellidos *').fill('Muñoz');
  await elegir(page, 'tipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Número de Documento *').fill('1012345678');
  await campo(page, 'Correo Electrónico *').fill('angela@ejemplo.co');
  await buscar(page, 'Departamento *', 'Antioquia');
  await buscar(page, 'Ciudad *', 'Medellín');
  // While a phone's keyboard opens, Ionic moves the field and shows a copy in its place. The form must not
  // scroll away if the customer already types then.
  const celular = campo(page, 'Celular *');
  // Types key by key instead of setting the whole value at once, so the customer's input overlaps
  // with the moving of the field.
  await celular.pressSequentially('3001234567');
  await expect(page.locator('.cloned-input')).toHaveCount(0);
  await expect(celular).toBeInViewport({ ratio: 1 });
  await elegir(page, 'tiempoContacto', 'En la tarde');
  await page.getByRole('checkbox', { name: /Acepto las condiciones/ }).check();
  await boton(page, 'Enviar Información').click();
  await responderAviso(page, '¿Deseas confirmar el envio de datos?', 'Confirmar');
  await responderAviso(page, 'enviada satisfactorimente');
  await expect(campo(page, 'Nombres *')).toHaveValue('');
  // After sending, the form must also scroll back to its first field. Otherwise the customer would
  // be left at the end of an empty form.
  await expect(campo(page, 'Nombres *')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Parte 1 de 3')).toBeVisible();
  await expect(boton(page, 'Enviar Información')).toBeDisabled();
  const [{ cuerpo }] = await mundo.peticiones('/api/general/te-llamamos');
  // The data sent differs from what was typed: "Ángela" loses its accent while "Muñoz" keeps its
  // ñ, and the city goes out as the code 05001 instead of its name. The subject was not filled in
  // and is sent as an empty string.
  expect(cuerpo).toMatchObject({
    nombres: 'Angela',
    apellidos: 'Muñoz',
    ciudad: '05001',
    tiempoContacto: 'En la tarde',
    asunto: '',
  });
});

prueba('a new department clears the agencies of the previous city', async ({ page, mundo }) => {
  await entrar(page);
  await abrirEn(page, 'agencias-ciudades');
  await buscar(page, 'Departamento *', 'Antioquia');
  await buscar(page, 'Ciudad *', 'Medellín');
  await boton(page, 'Consultar').click();
  // An agency may have no logo. Its details must still open and show the brand.
  const sinLogo = { nombre: 'Medellín Centro', marcaComercial: 'Corvalia S.A.', nombreLogo: null };
  await mundo.responder({ ruta: '/api/jerarquia/consulta-informacion-agencia', cuerpo: sinLogo });
  await boton(page, 'Medellín Centro').click();
  await responderAviso(page, 'Corvalia S.A.', 'Ok');
  // The results for this city are already on screen, so the button stays disabled until the choice
  // changes.
  await expect(boton(page, 'Consultar')).toBeDisabled();
  await buscar(page, 'Departamento *', 'Valle');
  await expect(boton(page, 'Medellín Centro')).toBeHidden();
});
