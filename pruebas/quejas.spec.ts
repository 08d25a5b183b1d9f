/*
 * Takes a complaint through its whole form, from the customer's data to the case number, and then
 * checks what the back end received. The helpers fill in the form in a fixed order: `llenar` stops
 * at the last part, where files are attached with `adjuntar`, and `autorizar` ticks the boxes that
 * unlock the button for sending. The first test is about the limits for files and an upload that
 * is still running; the second is about lists that fail to load, a phone's data plan and a sending
 * without an answer.
 */
import { writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import {
  abrirEn,
  abrirEnTelefono,
  boton,
  campo,
  entrar,
  expect,
  prueba,
  responderAviso,
  retener,
} from './base';

/**
 * The limit of 15 MB is 15 × 1,048,576 = 15,728,640 bytes, so a file with one byte more must be
 * refused.
 */
const MEGA = 1024 * 1024;

/**
 * Chooses an option from a list that opens as a modal. It returns only when the modal is gone,
 * because the next call would otherwise find two open lists, or click on the one that is closing.
 */
async function buscar(page: Page, lista: string, opcion: string): Promise<void> {
  await page.getByRole('button', { name: lista }).last().click();
  const abierta = page.locator('ion-modal.show-modal');
  await abierta.locator('.renglon', { hasText: opcion }).first().click();
  await expect(abierta).toHaveCount(0);
}

/** Writes the file to the disk, because Playwright is slow to pass large contents to the browser. */
function pdf(nombre: string, bytes = 2000): string {
  // Each test has its own output folder, so tests that run in parallel can't overwrite each
  // other's files.
  const ruta = prueba.info().outputPath(nombre);
  // The contents aren't a real PDF. These tests depend only on the name and the size.
  writeFileSync(ruta, Buffer.alloc(bytes, 1));
  return ruta;
}

async function adjuntar(page: Page, ...archivos: string[]): Promise<void> {
  // The wait for the file chooser must start before the click, or its event could be missed.
  const [selector] = await Promise.all([
    page.waitForEvent('filechooser'),
    boton(page, 'CARGAR ARCHIVOS').click(),
  ]);
  await selector.setFiles(archivos);
}

/** Fills in a complaint about a giro, up to the last part of the form. */
async function llenar(page: Page): Promise<void> {
  await boton(page, 'Colocar PQRS').click();
  await expect(campo(page, 'Primer Nombre: *')).toHaveValue('ÁNGELA');
  await boton(page, 'CONTINUAR').click();
  await expect(campo(page, 'Número Documento: *')).toHaveValue('1012345678');
  await boton(page, 'CONTINUAR').click();
  await expect(boton(page, 'CONTINUAR')).toBeDisabled();
  await buscar(page, 'Departamento: *', 'Antioquia');
  await buscar(page, 'Medio de Respuesta: *', 'Correo electrónico');
  // Two of the three lists aren't enough. The city is left for last to show that the button waits
  // for it.
  await expect(boton(page, 'CONTINUAR')).toBeDisabled();
  await buscar(page, 'Ciudad: *', 'Medellín');
  await boton(page, 'CONTINUAR').click();
  await buscar(page, 'Tipo de Solicitud: *', 'Queja');
  await buscar(page, 'Razón: *', 'Demora');
  await buscar(page, 'Tipo de Servicio: *', 'Giros');
  await campo(page, 'Describir Solicitud *').fill('El giro no ha llegado.');
  await expect(boton(page, 'CONTINUAR')).toBeDisabled();
  await buscar(page, 'Solicitante: *', 'Remitente');
  await boton(page, 'CONTINUAR').click();
}

/**
 * Ticks the boxes but doesn't send. The two consents alone must not unlock the button; the
 * captcha's box is needed too.
 */
async function autorizar(page: Page): Promise<void> {
  await page.getByRole('checkbox', { name: /Autoriza el tratamiento/ }).check();
  await page.getByRole('checkbox', { name: /Desea notificaciones/ }).check();
  await expect(boton(page, 'CREAR SOLICITUD')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'No soy un robot' }).check();
}

prueba('a complaint with files is sent once, and its state is shown', async ({ page, mundo }) => {
  await entrar(page);
  await abrirEn(page, 'gestion-pqrs');
  await llenar(page);

  // Both files are chosen together, and one is a byte too large. The small one isn't attached
  // either, as the list of files further down shows.
  await adjuntar(page, pdf('enorme.pdf', 15 * MEGA + 1), pdf('perdido.pdf'));
  await responderAviso(page, 'supere los 15 MB');

  // The first file is still uploading while the customer adds the second one.
  const soltar = await retener(page, '/almacen/1');
  await adjuntar(page, pdf('lento.pdf', 8 * MEGA));
  await adjuntar(page, pdf('recibo.pdf'));
  await expect(page.getByText('recibo.pdf')).toBeVisible();
  // 8 MB + 8 MB is over the limit for all files together, although each file is small enough. The
  // file that is still uploading must already count.
  await adjuntar(page, pdf('otro.pdf', 8 * MEGA));
  await responderAviso(page, 'debe ser menor o igual a 15 MB');

  await autorizar(page);
  await boton(page, 'CREAR SOLICITUD').click();
  // The customer has pressed the button, but the complaint must wait for the upload. Once that is
  // released, it is sent without a second press.
  expect(await mundo.peticiones('/api/careCloud/crear-solicitud')).toHaveLength(0);
  soltar();
  await expect(page.getByText('500001')).toBeVisible();
  expect(mundo.datos.adjuntos.map(({ nombre, bytes }) => [nombre, bytes])).toEqual([
    ['lento.pdf', 8 * MEGA],
    ['recibo.pdf', 2000],
  ]);
  const enviadas = await mundo.peticiones('/api/careCloud/crear-solicitud');
  expect(enviadas).toHaveLength(1);
  // The `uuid` links the complaint to its files. The middle name was never typed, so it must come
  // from the customer's data.
  expect(enviadas[0].cuerpo).toMatchObject({
    uuid: mundo.datos.adjuntos[0].uuid,
    city: { id: 5001 },
    userType: { id: 1 },
    middleName: 'MARÍA',
    comments: 'El giro no ha llegado.',
  });

  await boton(page, 'Finalizar').click();
  await boton(page, 'Consultar PQRS').click();
  await campo(page, 'Número Caso:').fill('500001');
  await expect(boton(page, 'CONSULTAR')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'No soy un robot' }).last().check();
  await boton(page, 'CONSULTAR').click();
  await expect(page.getByText('En trámite')).toBeVisible();
  await expect(page.getByText(/4436\d{12}/)).toBeVisible();
});

prueba(
  'a complaint without an answer is not reported as failed',
  async ({ page, mundo, admitir }) => {
    const sinListas = {
      ruta: '/api/careCloud/conusltar-listas-maestras',
      estado: 409,
      cuerpo: { mensaje: 'Ahora no.' },
    };
    await mundo.responder(sinListas);
    await abrirEnTelefono(page, 'android');
    await entrar(page);
    // This page gets the captcha's key together with the lists, which fail to load the first time.
    await abrirEn(page, 'consulta-solicitud');
    await boton(page, 'Reintentar').click();
    await expect(page.getByRole('checkbox', { name: 'No soy un robot' })).toBeVisible();

    admitir(/needs a country/);
    // Now the request succeeds, but without any countries. The form must report this like a failed
    // request.
    await mundo.responder({ ...sinListas, estado: 200, cuerpo: { listadoPaises: null } });
    await abrirEn(page, 'gestion-pqrs');
    await responderAviso(page, 'Estamos presentando inconvenientes.');
    // Opening the form again also loads the lists again.
    await llenar(page);
    // Clearing the last part leads back to an earlier one, and the lists there must be empty
    // again. With `exact`, the button's name may hold nothing but the label, so a choice that
    // stayed would fail the test.
    await boton(page, 'LIMPIAR').click();
    await expect(campo(page, 'Número Documento: *')).toBeVisible();
    await boton(page, 'CONTINUAR').click();
    await expect(page.getByRole('button', { name: 'Departamento: *', exact: true })).toBeVisible();
    await boton(page, 'LIMPIAR').click();
    await page.getByRole('button', { name: 'Atrás' }).last().click();

    await llenar(page);
    const datosDelPlan = 'se consumiran datos de su plan';
    // The app asks before it uses the data plan. A refusal drops the file; after a yes, the next
    // file is attached without another question.
    await adjuntar(page, pdf('no.pdf'));
    await responderAviso(page, datosDelPlan, 'Cancelar');
    await adjuntar(page, pdf('si.pdf'));
    await responderAviso(page, datosDelPlan);
    await expect(page.getByText('si.pdf')).toBeVisible();
    await adjuntar(page, pdf('otro.pdf'));
    await boton(page, 'Quitar otro.pdf').click();
    await expect(page.getByText('otro.pdf')).toBeHidden();
    // The policy is a PDF. Android's in-app browser can't show one, so another browser opens it.
    const navegador = page.context().waitForEvent('page');
    await page.getByRole('link', { name: 'Ver política de tratamiento de datos' }).click();
    await navegador;
    await autorizar(page);
    // The answer gets lost, so the app can't know if the complaint was stored. It must say so and
    // let the customer send again from the same form.
    await mundo.responder({ ruta: '/api/careCloud/crear-solicitud', estado: 0 });
    await boton(page, 'CREAR SOLICITUD').dblclick();
    await responderAviso(page, 'es posible que tu solicitud ya esté radicada');
    expect(await mundo.peticiones('/api/careCloud/crear-solicitud')).toHaveLength(1);
    await boton(page, 'CREAR SOLICITUD').click();
    await expect(page.getByText('500001')).toBeVisible();
    // Two requests were sent in all, but only one complaint may exist.
    expect(mundo.datos.quejas).toHaveLength(1);
    expect(mundo.datos.adjuntos.map(({ nombre }) => nombre)).toEqual(['si.pdf']);
  },
);
