/*
 * Browser tests for what a sender has to provide before a giro, and for the choice between a giro
 * and a transfer. Each customer number stands for another state in `mundo`: old contact data, a
 * passport without a registration, or an undeclared public position. These three cases lead to the
 * face check, and the recorded requests or stored data show what was saved. The last two tests
 * start on an inner page and cover the receiver and the sending itself.
 */
import type { Page } from '@playwright/test';
import {
  abrirEn,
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
 * The face check follows the sender's data, so arriving here shows that the app has accepted them.
 */
const ROSTRO = /uso-biometria$/;

async function abrirGiros(page: Page, numero: string): Promise<void> {
  await entrar(page, numero);
  await boton(page, 'Giros').click();
}

/**
 * Fills in the rest of the first registration and accepts the last checkbox. It doesn't press
 * "Continuar", so the caller can still inspect the page.
 */
async function registrarse(page: Page): Promise<void> {
  await elegirFecha(page, 'Fecha de nacimiento');
  await elegirFecha(page, 'Fecha de expedición');
  await campo(page, 'Dirección *').fill('Calle 1 # 2-3');
  await campo(page, 'Teléfono: *').pressSequentially('6015550199');
  await page.getByRole('checkbox').last().check();
}

prueba('a sender must update old contact data before a giro', async ({ page, mundo }) => {
  await abrirGiros(page, '3007778888');
  await expect(page.getByText('Datos antiguos')).toBeVisible();
  await expect(boton(page, 'Continuar')).toBeDisabled();
  await page.getByRole('checkbox').last().check();
  await revisar(page);
  await boton(page, 'Continuar').dblclick();
  await expect(page).toHaveURL(ROSTRO);
  const peticiones = await mundo.peticiones('/api/giros/actualizar-tercero');
  expect(peticiones).toHaveLength(1);
  // The test never types this e-mail. It must come from the data that the app already has about
  // the customer.
  expect(peticiones[0].cuerpo).toMatchObject({ tercero: { email: 'elisa@ejemplo.co' } });
});

prueba('a customer with a passport is registered once as a sender', async ({ page, mundo }) => {
  await abrirGiros(page, '3005556666');
  await elegirFecha(page, 'Fecha de vencimiento');
  // Both dates are picked without a year, and the entry is refused because it isn't before the
  // expiry date. Moving the expiry to next year solves this and keeps the test independent of the
  // current year.
  await elegirFecha(page, 'Fecha de entrada al país');
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'debe ser inferior a la fecha de vencimiento');
  await elegirFecha(page, 'Fecha de vencimiento', new Date().getFullYear() + 1);
  await boton(page, 'Continuar').click();

  await boton(page, 'Seleccione el País *').click();
  await page.getByRole('button', { name: 'COLOMBIA' }).click();
  await responderAviso(page, 'no puedes seleccionar Colombia');
  await boton(page, 'Seleccione el País *').click();
  await page.getByRole('button', { name: 'RUSIA' }).click();
  await registrarse(page);
  await revisar(page);
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(ROSTRO);
  // Going back and on again must not register the sender a second time, so one request is expected
  // for two taps on "Continuar".
  await retroceder(page);
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(ROSTRO);
  expect(await mundo.peticiones('/api/giros/crear-tercero')).toHaveLength(1);
});

prueba(
  'the data about a public position are saved after the face check',
  async ({ page, mundo }) => {
    await abrirGiros(page, '3009990000');
    await responderAviso(page, 'Léelos antes de continuar');
    await expect(boton(page, 'CONTINUAR')).toBeDisabled();
    const cargo = page.getByRole('radio', { name: '¿Ocupas o has ocupado un cargo público?' });
    await cargo.click();
    // Cancelling the details must also undo the answer. Otherwise the customer would have declared
    // a position without naming it.
    await responderAviso(page, 'indícanos el cargo', 'Cancelar');
    await expect(cargo).not.toBeChecked();
    await cargo.click();
    await elegirFecha(page, 'Selecciona la fecha');
    await elegir(page, 'cargoPublico', 'Concejal');
    await revisar(page);
    await responderAviso(page, 'indícanos el cargo');
    await expect(page).toHaveURL(ROSTRO);
    // At the face check, the declaration is held in the session storage. It is one text with parts
    // separated by semicolons, with the date as day/month/year.
    const guardado = await page.evaluate(() => sessionStorage.getItem('objPeps'));
    expect(JSON.parse(guardado!)).toMatchObject({
      esPeps: 'S',
      opcionSeleccionadaPeps: expect.stringMatching(/^238;.+;SI;\d\d\/\d\d\/\d{4};2$/),
    });
    await boton(page, 'Continuar').click();
    await boton(page, 'Finalizar').click();
    await expect(page).toHaveURL(/submenu$/);
    // Nothing is owed after the face check. If the customer were missing, `?.` would give
    // undefined, which isn't equal to an empty list, so the test would fail.
    expect(mundo.datos.clientePorNumero('3009990000')?.debeEnGiros).toEqual([]);
  },
);

prueba('a person without a wallet gets a giro instead of a transfer', async ({ page }) => {
  await entrar(page);
  await abrirEn(page, 'ingresar-beneficiario');
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Número Documento *').pressSequentially('1098765432');
  await boton(page, 'Continuar').click();
  await responderAviso(page, '¿Quieres enviarle un giro', 'Continuar');
  await expect(page).toHaveURL(/beneficiario-information-giros$/);
  await retroceder(page);
  // The document is kept on the way back. The next one belongs to a person with a wallet, so the
  // same form now leads to the transfer and its cost.
  await expect(campo(page, 'Número Documento *')).toHaveValue('1098765432');
  await campo(page, 'Número Documento *').fill('1020304050');
  await boton(page, 'Continuar').click();
  await campo(page, 'Ingresa el Valor a Transferir').pressSequentially('20000');
  await campo(page, 'Ingresa el Valor a Transferir').blur();
  await expect(page.getByText('Costo de Transferencia')).toBeVisible();
});

prueba('a giro sent step by step needs a code but no face check', async ({ page, mundo }) => {
  // Set before login. The customer still owes the face check and the declaration of funds, and
  // these steps must send the giro all the same.
  mundo.datos.clientes[0].debeEnGiros = ['rostro', 'fondos'];
  await entrar(page);
  await abrirEn(page, 'beneficiario-document-giros');
  await elegirEnVentana(page, 'Tipo de Documento *', 'Cédula de ciudadanía');
  await campo(page, 'Número documento').pressSequentially('1098765432');
  await boton(page, 'Continuar').click();
  await elegirEnVentana(page, 'Departamento *', 'Antioquia');
  await elegirEnVentana(page, 'Ciudad *', 'Medellín');
  await boton(page, 'Continuar').click();
  await campo(page, 'Digite el valor *').pressSequentially('50000');
  await campo(page, 'Confirme el valor *').pressSequentially('50000');
  await boton(page, 'Continuar').click();
  await expect(page.getByRole('heading', { name: 'Saldo: $185,000' })).toBeVisible();
  // The page requests the code by itself when it opens, so the test waits for it without a tap.
  await expect.poll(() => mundo.codigo('3001234567')).not.toBe('');
  await campo(page, 'Código de Verificación').fill(mundo.codigo('3001234567'));
  await revisar(page);
  await boton(page, 'Enviar').dblclick();
  await expect(page.getByText('Giro exitoso')).toBeVisible();
  await expect(page.getByText('Antioquia, Medellín')).toBeVisible();
  const envios = await mundo.peticiones('/api/giros/enviar-giro');
  expect(envios).toHaveLength(1);
  // These steps ask for no declaration and no face check, so the giro must be sent without those fields.
  const { remitente, ...giro } = envios[0].cuerpo as { remitente: object };
  // Joins the field names of the giro and of its sender in one list, so the check covers both
  // levels of the request.
  const campos = Object.keys({ ...giro, ...remitente });
  // Proves that the list holds the sender's fields. An empty list would pass the next check
  // without showing anything.
  expect(campos).toContain('identificacion');
  expect(campos.filter((uno) => /constancia|DOF|foto|Amazon/i.test(uno))).toEqual([]);
});
