/*
 * Runs the account-opening form on a simulated Android phone, with the scan of an ID card as a
 * source of birth data. A test hands the simulated scanner a text, starts the scan from the form,
 * and checks which fields are then filled, locked or left open. The customer's stored data flow
 * into the same form, so the order in which the two arrive matters.
 */
import type { Page } from '@playwright/test';
import { ponerLetra, revisarAspecto } from './aspecto';
import {
  abrirEn,
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrar,
  esperarLlamada,
  expect,
  lista,
  prueba,
  responderAviso,
  revisar,
} from './base';

/**
 * The date 20/May/2008 comes with the customer's stored data. Waiting for it means that a later
 * scan meets a form that is already filled.
 */
async function abrir(page: Page): Promise<void> {
  await abrirEnTelefono(page, 'android');
  await entrar(page);
  await abrirEn(page, 'apertura-cuenta');
  await expect(page.getByText('20/May/2008')).toBeVisible();
}

async function escanear(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Escanea tu documento' }).click();
  await responderAviso(page, /^¡Para tener en cuenta!/);
}

/**
 * Builds the scanned text: fields separated by two NUL characters, with the birth data last. In
 * 0F1991020331079O+ the digits 19910203 are the date, which is saved as 03/02/1991.
 */
function tarjeta(nacimiento: string): { texto: string; formato: string } {
  const campos = ['03', 'PubDSK_1', '000000001012345678EJEMPLO', 'PRUEBA', 'ANGELA', 'MARIA'];
  return { texto: [...campos, nacimiento].join('\0\0'), formato: 'PDF_417' };
}

prueba('an account is opened with the birth data of the ID card', async ({ page, mundo }) => {
  await abrir(page);
  await mundo.telefono({ escaner: tarjeta('0F1991020331079O+') });
  await escanear(page);
  await responderAviso(page, 'Leímos tu documento.');
  await expect(page.getByRole('button', { name: /03\/Feb\/1991/ })).toBeDisabled();
  await expect(lista(page, 'selectCiudadNacimiento')).toHaveClass(/select-disabled/);
  await revisar(page);

  await ponerLetra(page, 2);
  await revisarAspecto(page);
  await ponerLetra(page, 1);
  await elegir(page, 'selectDireccion', 'Avenida');
  // The parts are saved in this order after the code of the street type, so Avenida, 12A, 45 and
  // 67 become 3||12A||45||67.
  for (const [parte, texto] of [
    ['Vía', '12A'],
    ['Cruce', '45'],
    ['Placa', '67'],
  ])
    await campo(page, parte).fill(texto);
  await boton(page, 'Continuar').click();
  await responderAviso(page, '¡Falta poco!');
  // Reads the customer record in the simulator, which shows that the first step is stored before
  // the second one is filled in.
  expect(mundo.datos.clientePorNumero('3001234567')).toMatchObject({
    fechaNacimiento: '03/02/1991',
    ciudadNacimiento: 76520,
    fechaExpedicion: '20/05/2008',
    direccion: '3||12A||45||67',
  });

  await elegir(page, 'selectActividadEconomica', 'Comerciante');
  await elegir(page, 'selectIngresos', 'Más de $5.000.000');
  await elegir(page, 'selectEgresos', 'Menos de $1.000.000');
  await page.getByRole('switch', { name: /recursos públicos/ }).click();
  await boton(page, 'Continuar').click();
  await responderAviso(page, /configurar cuenta/);
  // The switch for public funds arrives as S twice: in esPeps and at the end of the option text.
  const [guardado] = await mundo.peticiones('/api/apertura-cuenta/guardar-actividad-economica-uqx');
  expect(guardado.cuerpo).toMatchObject({
    actividadId: '4711',
    peps: { esPeps: 'S', opcionSeleccionadaPeps: 'PEP1;¿Manejas recursos públicos?;S' },
  });
});

prueba('the customer can enter the data that the ID card lacks', async ({ page, mundo }) => {
  await abrir(page);
  // The digits 19910231 name 31 February, which does not exist, so the form keeps 12/May/1990 and
  // leaves the date open to change.
  await mundo.telefono({ escaner: tarjeta('0F1991023131999O+') });
  await escanear(page);
  await responderAviso(page, 'Leímos tu documento.');
  await expect(page.getByRole('button', { name: /12\/May\/1990/ })).toBeEnabled();
  const departamento = lista(page, 'selectDepartamentoNacimiento');
  await expect(departamento).toHaveClass(/select-disabled/);
  await elegir(page, 'selectCiudadNacimiento', 'Cali');
});

prueba(
  'late answers do not overwrite the data that were scanned or typed',
  async ({ page, mundo }) => {
    await abrirEnTelefono(page, 'android');
    await entrar(page);
    await mundo.telefono({ escaner: tarjeta('0F1991020331079O+') });
    // Both answers are meant to arrive after the typing and the scan: the departments after 4
    // seconds, the customer's data after 3.
    await mundo.responder({ ruta: '/api/jerarquia/consulta-departamento', demora: 4000 });
    await mundo.responder({ ruta: '/api/usuario/consultar-datos-usuario', demora: 3000 });
    await abrirEn(page, 'apertura-cuenta');
    await campo(page, 'Vía').fill('Z9');
    await escanear(page);
    await responderAviso(page, 'Leímos tu documento.');
    // This date shows that the late customer data have arrived. Before that, nothing could have
    // overwritten the scanned and typed values, and the checks below would prove little.
    await expect(page.getByText('20/May/2008')).toBeVisible();
    await expect(lista(page, 'selectCiudadNacimiento')).toContainText('Palmira');
    await expect(lista(page, 'selectCiudadExpedicion')).toContainText('Bogotá');
    await expect(page.getByRole('button', { name: /03\/Feb\/1991/ })).toBeDisabled();
    await expect(campo(page, 'Vía')).toHaveValue('Z9');
  },
);

prueba('a customer who opened the form by its address can cancel it', async ({ page }) => {
  await abrir(page);
  await boton(page, 'Cancelar').click();
  await responderAviso(page, 'Confirmación', 'Aceptar');
  await expect(page.getByText(/^hola /i)).toBeVisible();
});

prueba('a failed scan shows the reason, a cancelled one shows nothing', async ({ page, mundo }) => {
  await abrir(page);
  await mundo.telefono({ escaner: null });
  await escanear(page);
  // Without this wait, the check for no notice could pass before the scanner had even been called.
  await esperarLlamada(page, 'scan');
  await expect(page.locator('ion-modal:visible')).toHaveCount(0);
  // Location stays granted and the camera is denied, but the notice names both permissions.
  await mundo.telefono({
    permisos: { ubicacion: 'granted', camara: 'denied', contactos: 'granted' },
  });
  await escanear(page);
  await responderAviso(page, /configura de manera manual los permisos de ubicación y cámara/);
});
