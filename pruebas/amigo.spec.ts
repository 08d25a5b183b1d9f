/*
 * Checks how the bet form treats a friend's personal data: which fields a search may fill, and
 * whether the friend is registered before the summary opens. The tests start from one helper that
 * logs in and stops with the document type chosen and the number still empty. A test that needs a
 * special search answer sets it before the document field loses the focus, because that starts the
 * search.
 */
import type { Page } from '@playwright/test';
import {
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrarEn,
  expect,
  type MundoDePrueba,
  prueba,
  responderAviso,
  revisar,
} from './base';

const BUSQUEDA = '/api/usuario/consultar-usuario-identificacion';
const REGISTRO = '/api/usuario/registrar-usuario';
/** The document of a person whom the network already knows. */
const PROSPERO = '1098765432';

/** Logs in, fills in a bet for a friend and chooses the type of the friend's document. */
async function apostarPorAmigo(page: Page): Promise<void> {
  await abrirEnTelefono(page, 'android');
  await entrarEn(page, 'Apuestas', 'Chance');
  await elegir(page, 'selectChance', 'Chance 3 cifras');
  await elegir(page, 'selectLoterias', 'Cafetal');
  await campo(page, 'Número*').pressSequentially('123');
  await campo(page, 'Valor de tu apuesta por lotería*').pressSequentially('2000');
  await page.getByText('UN AMIGO').click();
  await boton(page, 'Continuar').click();
  // With no document type chosen, the form names that as the missing step, so the type has to come
  // before the number.
  await expect(page.getByText('Elige primero el tipo de documento')).toBeVisible();
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
}

/**
 * Leaves the document number to the caller, because the tests differ in when that field is filled
 * and loses the focus.
 */
async function escribirDatos(page: Page, documento: string): Promise<void> {
  await campo(page, 'Confirmar documento*').fill(documento);
  await campo(page, 'Nombre y apellido*').fill('Ana Cruz');
  for (const nombre of ['Número de celular*', 'Confirmar celular*'])
    await campo(page, nombre).fill('3109998877');
  for (const nombre of ['E-mail*', 'Confirmar e-mail'])
    await campo(page, nombre).fill('ana@ejemplo.co');
}

async function enviados(mundo: MundoDePrueba, ruta: string): Promise<number> {
  return (await mundo.peticiones(ruta)).length;
}

prueba('a failed search for a friend keeps the data typed after it', async ({ page, mundo }) => {
  await apostarPorAmigo(page);
  await mundo.responder({ ruta: BUSQUEDA, estado: 0 });
  await campo(page, 'Número de documento*').fill('52345678');
  // The click takes the focus from the document number, which starts the search that fails.
  await campo(page, 'Confirmar documento*').click();
  await responderAviso(page, 'Problemas de conexión', 'Reintentar');
  // The confirmation now holds 52345679 while the number field still holds 52345678, so the two
  // differ until the correction.
  await escribirDatos(page, '52345679');
  // The document number is corrected last. The field loses the focus only with the tap on the button.
  await campo(page, 'Número de documento*').fill('52345679');
  await boton(page, 'Continuar').tap();
  await expect(page).toHaveURL(/resumen-chance$/);
  await expect(page.getByText('Ana Cruz')).toBeVisible();
});

prueba('the data of a known friend fill only the empty fields', async ({ page, mundo }) => {
  await apostarPorAmigo(page);
  await mundo.responder({ ruta: BUSQUEDA, demora: 1500 });
  await campo(page, 'Número de documento*').fill(PROSPERO);
  // Filling this field takes the focus from the document number and starts the search. The delay
  // of 1500 ms lets the 3 arrive before the answer does.
  await campo(page, 'Número de celular*').fill('3');
  await expect(campo(page, 'Nombre y apellido*')).toHaveValue('PRÓSPERO CONOCIDO');
  await expect(campo(page, 'Número de celular*')).toHaveValue('3');
  // The confirmation stays empty too, since the mobile number found would not match the typed 3.
  await expect(campo(page, 'Confirmar celular*')).toHaveValue('');

  // A new document number clears the data that came with the old one. The mobile number was typed, so it
  // stays.
  await campo(page, 'Número de documento*').fill('52345678');
  await campo(page, 'Número de documento*').blur();
  await expect(campo(page, 'Nombre y apellido*')).toHaveValue('');
  await expect(campo(page, 'Número de celular*')).toHaveValue('3');
});

prueba('a customer enters only the missing e-mail of a known friend', async ({ page, mundo }) => {
  await apostarPorAmigo(page);
  const cuerpo = {
    tipoDocumento: { nombre: 'Cédula de ciudadanía' },
    identificacion: PROSPERO,
    nombre: 'AGÜERO',
    celular: '3010000000',
    email: null,
  };
  await mundo.responder({ ruta: BUSQUEDA, cuerpo });
  await campo(page, 'Número de documento*').fill(PROSPERO);
  await campo(page, 'Número de documento*').blur();
  // The two messages belong to the e-mail and its confirmation, which the null leaves empty. The
  // search fills the other required fields, the document confirmation included.
  await expect(page.getByText('Este campo es requerido.')).toHaveCount(2);
  await revisar(page);
  for (const nombre of ['E-mail*', 'Confirmar e-mail'])
    await campo(page, nombre).fill('ana@ejemplo.co');
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/resumen-chance$/);
  expect(await enviados(mundo, REGISTRO)).toBe(0);
});

prueba('a friend is registered once even if the answer is lost', async ({ page, mundo }) => {
  await apostarPorAmigo(page);
  await campo(page, 'Número de documento*').fill('52345678');
  await escribirDatos(page, '52345678');
  // The app goes on to the summary without an answer and does not send the registration a second
  // time.
  await mundo.responder({ ruta: REGISTRO, estado: 0 });
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/resumen-chance$/);
  expect(await enviados(mundo, REGISTRO)).toBe(1);
});
