import type { Page } from '@playwright/test';
import {
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  entrar,
  expect,
  prueba,
  responderAviso,
} from './base';

const ENVIO = '/api/giros/enviar-giro';

async function abrirEnvio(page: Page, numero?: string): Promise<void> {
  await entrar(page, numero);
  await boton(page, 'Giros').click();
  await boton(page, 'Enviar giro').click();
}

async function buscar(page: Page, documento: string): Promise<void> {
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Número Documento *').pressSequentially(documento);
  await boton(page, 'Buscar').click();
  await expect(page.getByText('Confirmar Beneficiario')).toBeVisible();
}

async function elegirDestino(page: Page, departamento: string): Promise<void> {
  await boton(page, 'Departamento *').click();
  await page.getByRole('button', { name: departamento, exact: true }).click();
  await expect(page.getByText(/^Se reclama en/)).toBeVisible();
}

prueba('a giro to somebody known leaves the wallet once', async ({ page, mundo }) => {
  await abrirEnvio(page);
  await page.screenshot({ path: '/tmp/giros/f1.png' });
  await buscar(page, '1098765432');
  await page.screenshot({ path: '/tmp/giros/f2.png' });
  await elegirDestino(page, 'Antioquia');
  await page.screenshot({ path: '/tmp/giros/f3.png' });
  await boton(page, 'Continuar').click();
  await campo(page, 'Ingresa el Valor del Giro').pressSequentially('50000');
  await campo(page, 'Ingresa el Valor del Giro').blur();
  await expect(page.getByText('$55.355')).toBeVisible();
  await page.screenshot({ path: '/tmp/giros/f4.png' });
  await boton(page, 'Enviar Giro').dblclick();
  await expect(page.getByText('¡Finalizamos!')).toBeVisible();
  await page.screenshot({ path: '/tmp/giros/f5.png' });
  await boton(page, 'Finalizar').click();
  await expect(page.getByText('$129.645').last()).toBeVisible();
  expect(await mundo.peticiones(ENVIO)).toHaveLength(1);
});
