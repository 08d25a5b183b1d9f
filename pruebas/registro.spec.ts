/*
 * Browser tests that sign up a wallet number, from its one-time code through the identity form to
 * the password. `confirmarNumero` leads to the form, `llenar` fills it in and
 * `escribirCodigoDelCorreo` confirms the e-mail; between these steps, the tests reject, delay or
 * lose answers. The codes are kept in `mundo` by phone number, and the one for the number is still
 * there when the form opens. So a test has to clear it, or count the requests, before it reads the
 * next code.
 */
import type { Locator, Page } from '@playwright/test';
import {
  abrirEn,
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  elegirFecha,
  entrar,
  escribirNumero,
  escribirPin,
  expect,
  lista,
  prueba,
  responderAviso,
  revisar,
  tocarConPrisa,
} from './base';

/**
 * The password test relies on these digits: "9988" occurs in the number and must be refused for
 * that.
 */
const NUEVO = '3019998877';
/**
 * Belongs to a customer who already exists, so the document leads to an account and the e-mail is
 * refused.
 */
const ANGELA = { documento: '1012345678', email: 'angela@ejemplo.co' };

/**
 * Enters a new number, an e-mail and the one-time code, and opens the form for the customer's identity.
 */
async function confirmarNumero(
  page: Page,
  codigo: (numero: string) => string,
  email = 'Nueva@ejemplo.co',
): Promise<void> {
  await page.goto('/');
  await escribirNumero(page, NUEVO);
  await campo(page, 'Correo electrónico*').fill(email);
  await campo(page, 'Confirma tu correo*').fill(email);
  await boton(page, 'Continuar').click();
  // The code is an empty string until the request above has created one, so the helper takes a
  // function and not a value. The tests pass `mundo.codigo` detached from its object, so that
  // function must work without `this`.
  await expect.poll(() => codigo(NUEVO)).not.toBe('');
  await expect(page.getByRole('heading', { name: 'Código de Verificación' })).toBeFocused();
  await campo(page, 'Código de Verificación').fill(codigo(NUEVO));
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/registro-usuario$/);
}

/**
 * Fills in the form but doesn't send it. The document type comes first, because choosing another
 * type clears the document number.
 */
async function llenar(page: Page, documento: string): Promise<void> {
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Documento *').fill(documento);
  await campo(page, 'Confirmar Número Documento *').fill(documento);
  await elegirFecha(page, 'Fecha Nacimiento');
  await elegirFecha(page, 'Fecha Expedición Documento');
  await campo(page, 'Primer Nombre *').fill('Ana María');
  await campo(page, 'Primer Apellido *').fill('Nueva');
}

/**
 * Types one character into each box, so "x" fills just the first one and serves as a wrong code.
 * The window must close whether the code is right or wrong; the caller checks the outcome.
 */
async function escribirCodigoDelCorreo(page: Page, codigo: string): Promise<void> {
  const modal = page.locator('ion-modal').filter({ hasText: 'Confirma tu correo electrónico' });
  await expect(modal).toBeVisible();
  for (const [i, digito] of [...codigo].entries())
    await modal.getByRole('textbox').nth(i).pressSequentially(digito);
  await modal.getByRole('button', { name: 'Continuar' }).click();
  await expect(modal).toBeHidden();
}

prueba('a new customer corrects some errors, signs up and logs in', async ({ page, mundo }) => {
  await confirmarNumero(page, mundo.codigo);
  await revisar(page);
  await llenar(page, '1099887766');
  await campo(page, 'Confirmar Número Documento *').fill('1099887767');
  await tocarConPrisa(boton(page, 'Continuar'), 'su confirmación no son iguales');
  await responderAviso(page, /su confirmación no son iguales/, 'ACEPTAR');
  await campo(page, 'Confirmar Número Documento *').fill('1099887766');

  await boton(page, 'Continuar').dblclick();
  await escribirCodigoDelCorreo(page, 'x');
  await responderAviso(page, 'Código Incorrecto');
  await expect(campo(page, 'Primer Nombre *')).toHaveValue('Ana María');
  await boton(page, 'Continuar').click();
  // The code for the number is the first request, the double click sends the second and this
  // attempt the third. Without the wait, `mundo.codigo` could still return the code of the attempt
  // before.
  await expect
    .poll(async () => (await mundo.peticiones('/api/general/generar-codigo')).length)
    .toBe(3);
  await escribirCodigoDelCorreo(page, mundo.codigo(NUEVO));

  await expect(page.getByText('Crea la contraseña de 4 dígitos')).toBeVisible();
  // The form stays open after a refusal, so the next password can be typed: "9988" is part of
  // 3019998877, "3456" is a sequence, and "1470" is accepted.
  for (const [clave, aviso] of [
    ['9988', /parte del número de celular/],
    ['3456', /dígitos consecutivos/],
    ['1470', '¡Ya eres Quenda Rozaz!'],
  ] as const) {
    await campo(page, 'Nueva contraseña').fill(clave);
    await campo(page, 'Confirmar contraseña').fill(clave);
    await boton(page, 'Continuar').click();
    await responderAviso(page, aviso);
  }
  expect(mundo.datos.clientePorNumero(NUEVO)).toMatchObject({
    identificacion: '1099887766',
    email: 'nueva@ejemplo.co',
    autorizacionComercial: 'N',
  });
  await entrar(page, NUEVO, '1470');
});

prueba('a customer whose sign-up gets no answer can log in', async ({ page, mundo }) => {
  await confirmarNumero(page, mundo.codigo);
  await llenar(page, '1099887766');
  // Removes the code of the phone number. Otherwise the wait below would end at once and the old
  // code would be typed.
  mundo.datos.codigos.clear();
  await boton(page, 'Continuar').click();
  await expect.poll(() => mundo.codigo(NUEVO)).not.toBe('');
  await escribirCodigoDelCorreo(page, mundo.codigo(NUEVO));
  await campo(page, 'Nueva contraseña').fill('1470');
  await campo(page, 'Confirmar contraseña').fill('1470');
  // The back end carries out the sign-up and only its answer is lost. That is why the login with
  // the new password works afterwards, and why the app must not report a failure.
  await mundo.responder({ ruta: '/api/usuario/registrar-usuario', estado: 0 });
  await boton(page, 'Continuar').click();
  await responderAviso(page, /No pudimos confirmar si quedaste registrado/);
  await entrar(page, NUEVO, '1470');
});

// Status 0 loses the answer. The number has moved to the existing account in both cases, so both
// runs end with a login under the new number; only the notice differs.
for (const [respuesta, estado] of [
  ['received', 200],
  ['lost', 0],
] as const) {
  prueba(`the wallet changes its number if the answer is ${respuesta}`, async ({ page, mundo }) => {
    await confirmarNumero(page, mundo.codigo);
    await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
    await campo(page, 'Documento *').fill(ANGELA.documento);
    await campo(page, 'Documento *').blur();
    await responderAviso(page, /Ya tienes una cuenta/, 'Confirmar');
    await mundo.responder({ ruta: '/api/billetera/cambiar-billetera', estado });
    await escribirPin(page, '2580');
    if (!estado) await responderAviso(page, /No pudimos confirmar si tu cuenta pasó/);
    await expect(page).toHaveURL(/ingresar-numero$/);
    await entrar(page, NUEVO);
  });
}

prueba('a rejected e-mail or code request keeps the form open', async ({ page, mundo }) => {
  await confirmarNumero(page, mundo.codigo, ANGELA.email);
  await llenar(page, '1099887766');
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Email existente.');

  const { clientes } = mundo.datos;
  // Empties the array in place, since the simulated back end uses the same one. Now nobody has
  // this e-mail, so the next attempt passes that check and reaches the rejected code request.
  clientes.splice(0, clientes.length);
  await mundo.responder({
    ruta: '/api/general/generar-codigo',
    estado: 409,
    cuerpo: { mensaje: 'Espera un minuto para pedir otro código.' },
  });
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Espera un minuto para pedir otro código.');
  await expect(page.locator('ion-modal:visible')).toHaveCount(0);
  await expect(campo(page, 'Documento *')).toHaveValue('1099887766');
});

prueba('the document types are requested again when the list opens', async ({ page, mundo }) => {
  // Must be prepared before `confirmarNumero`, which ends on the form that requests the document
  // types.
  await mundo.responder({ ruta: '/api/usuario/init-registro-usuario', estado: 0 });
  await confirmarNumero(page, mundo.codigo);
  await boton(page, 'Reintentar').click();
  await lista(page, 'selectTipoDocumento').click();
  await page.getByRole('radio', { name: 'Cédula de ciudadanía' }).click();
  await expect(page.getByText('No se encontraron datos.')).toBeHidden();
  await boton(page, 'Seleccionar').click();
  await expect(campo(page, 'Documento *')).toBeEnabled();
});

prueba('a late answer about a corrected document is ignored', async ({ page, mundo }) => {
  await confirmarNumero(page, mundo.codigo);
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  // Delays the answer about the first document by 1.5 seconds, so that it arrives after the number
  // has been corrected. If the app still used it, it would report an account for a number that is
  // no longer in the field.
  await mundo.responder({ ruta: '/api/usuario/validar-usuario', demora: 1500 });
  await campo(page, 'Documento *').fill(ANGELA.documento);
  await campo(page, 'Documento *').blur();
  // The network knows the person with this document.
  await campo(page, 'Documento *').fill('1098765432');
  await campo(page, 'Documento *').blur();
  await expect(campo(page, 'Primer Nombre *')).toHaveValue('PRÓSPERO');
  await expect(campo(page, 'Segundo Nombre')).toHaveValue('');
  // Waits until both answers have arrived. Otherwise the check below could pass just because the
  // late one was still on its way.
  await expect
    .poll(async () =>
      (await mundo.peticiones('/api/usuario/validar-usuario')).map(({ estado }) => estado),
    )
    .toEqual([200, 200]);
  await expect(page.getByText('Ya tienes una cuenta')).toBeHidden();
});

for (const [como, tocar] of [
  ['a tap', (continuar) => continuar.tap()],
  ['a slow click', (continuar) => continuar.click({ delay: 200 })],
] satisfies [string, (continuar: Locator) => Promise<void>][]) {
  prueba(
    `${como} on "Continuar" submits the form while the document number has the focus`,
    async ({ page, mundo }) => {
      // The whole form fits into this height. On a lower screen, the page might still scroll to a field while
      // the button is pressed.
      await page.setViewportSize({ width: 360, height: 1200 });
      await confirmarNumero(page, mundo.codigo);
      await llenar(page, '1099887766');
      // Pressing the button takes the focus from the document field, which starts the check of the
      // number. The answer takes 500 ms and the slow click only 200 ms, so the button is released
      // while the check is running, and the tap must not get lost.
      await mundo.responder({ ruta: '/api/usuario/validar-usuario', demora: 500 });
      // The confirmation is changed first, so that the document number is the field with the focus
      // when the button is pressed.
      await campo(page, 'Confirmar Número Documento *').fill('1099887765');
      await campo(page, 'Documento *').fill('1099887765');
      await tocar(boton(page, 'Continuar'));
      await expect(page.getByText('Confirma tu correo electrónico')).toBeVisible();
    },
  );
}

prueba('an expired passport is rejected', async ({ page, mundo }) => {
  // The back end may send numbers as text.
  const largos = { minValue: '5', maxValue: '15' };
  // Compared as text, "5" is greater than "15" and the range would be empty. So the app has to
  // treat the limits as numbers.
  const listaTipoDocumento = [
    { id: '1', nombre: 'Cédula de ciudadanía', ...largos },
    { id: '5', nombre: 'Pasaporte', ...largos },
  ];
  const cuerpo = { listaTipoDocumento };
  await mundo.responder({ ruta: '/api/usuario/init-registro-usuario', cuerpo });
  await confirmarNumero(page, mundo.codigo);
  await llenar(page, '1099887766');
  await elegir(page, 'selectTipoDocumento', 'Pasaporte');
  await expect(campo(page, 'Documento *')).toHaveValue('');
  await campo(page, 'Documento *').fill('AB123456');
  await campo(page, 'Confirmar Número Documento *').fill('AB123456');
  await elegirFecha(page, 'Fecha Vencimiento Pasaporte');
  await boton(page, 'Continuar').click();
  await responderAviso(page, /El documento ya expiro/);
  // The date picked before, without a year, has already passed. This year is computed, so the
  // passport stays valid whenever the test runs.
  await elegirFecha(page, 'Fecha Vencimiento Pasaporte', new Date().getFullYear() + 1);
  mundo.datos.codigos.clear();
  await boton(page, 'Continuar').click();
  await expect.poll(() => mundo.codigo(NUEVO)).not.toBe('');
  await escribirCodigoDelCorreo(page, mundo.codigo(NUEVO));
  await expect(page).toHaveURL(/registro-contrasena$/);
});

for (const [quien, entra] of [
  ['a new customer', false],
  ['a logged-in customer', true],
] as const) {
  prueba(`${quien} signs up the number entered in "pasos-registro"`, async ({ page, mundo }) => {
    if (entra) await entrar(page);
    const ficha = () => page.evaluate(() => sessionStorage.getItem('JWT'));
    // False for the new customer, so the comparison of the sessions below is skipped for that run.
    const sesion = entra && (await ficha());
    await abrirEn(page, 'pasos-registro');
    await campo(page, 'Número celular').fill(NUEVO);
    await boton(page, 'Continuar').click();
    await expect.poll(() => mundo.codigo(NUEVO)).not.toBe('');
    // The customer keeps the session until the new number is confirmed.
    if (sesion) expect(await ficha()).toBe(sesion);
    await campo(page, 'Código de Verificación').fill(mundo.codigo(NUEVO));
    await boton(page, 'Continuar').click();

    await llenar(page, '1099887766');
    await campo(page, 'Correo electrónico*').fill('nueva@ejemplo.co');
    // The code for the number is still stored, so it is cleared before the one for the e-mail is
    // requested.
    mundo.datos.codigos.clear();
    await boton(page, 'Continuar').click();
    await expect.poll(() => mundo.codigo(NUEVO)).not.toBe('');
    await escribirCodigoDelCorreo(page, mundo.codigo(NUEVO));
    await expect(page).toHaveURL(/registro-contrasena$/);
  });
}

prueba('a validation message does not move the button during a tap', async ({ page }) => {
  await abrirEn(page, 'pasos-registro');
  await campo(page, 'Número celular').click();
  const continuar = boton(page, 'Continuar');
  // The promise resolves only when a click reaches the button itself. The tap lands 4 pixels below
  // the upper edge: if the message pushed the button down between press and release, the click
  // would miss it and the test would time out.
  const clic = continuar.evaluate(
    (elemento) => new Promise((llega) => elemento.addEventListener('click', llega)),
  );
  await continuar.tap({ position: { x: 100, y: 4 } });
  await clic;
  await expect(page.getByText('Este campo es requerido.')).toBeVisible();
});

prueba('a phone opens the data policy in the in-app browser', async ({ page }) => {
  await abrirEnTelefono(page, 'android');
  await page.getByRole('link', { name: 'Política de Tratamiento de Datos Personales' }).click();
  await expect(page.frameLocator('#__navegador iframe').getByRole('heading')).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).click();
  await expect(campo(page, 'Número Celular')).toBeVisible();
});
