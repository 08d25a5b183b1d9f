import { boton, entrar, expect, prueba, responderAviso } from './base';
import type { Page } from '@playwright/test';

const ANGELA = '3001234567';
const PAGO = '/api/giros/deposito/registra-giro-multiple';

async function escribirCodigo(page: Page, codigo: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Dígito 1' }).click();
  await page.keyboard.type(codigo);
  await boton(page, 'Continuar').dblclick();
}

prueba('a giro is collected into the wallet with a code', async ({ page, mundo }) => {
  await entrar(page);
  await boton(page, 'Giros').click();
  await boton(page, 'Cobrar giros').click();
  await page.getByRole('checkbox', { name: 'Elegir RAÚL EJEMPLO' }).check();
  await boton(page, 'Reclamar').click();
  await expect.poll(() => mundo.codigo(ANGELA)).not.toBe('');
  const codigo = mundo.codigo(ANGELA);
  await escribirCodigo(page, codigo === '0000' ? '1111' : '0000');
  await responderAviso(page, 'no es correcto');
  await escribirCodigo(page, codigo);
  const recibo = page.locator('ion-modal').filter({ hasText: '¡Transacción Exitosa!' });
  await expect(recibo).toContainText('$235,000.0');
  await recibo.getByRole('button', { name: 'Finalizar' }).click();
  await expect(page.getByText('$235.000').last()).toBeVisible();
  expect(await mundo.peticiones(PAGO)).toHaveLength(1);

  await boton(page, 'Giros').click();
  await boton(page, 'Cobrar giros').click();
  await expect(boton(page, 'LUCÍA MUESTRA')).toBeVisible();
  await expect(boton(page, 'RAÚL EJEMPLO')).toBeHidden();
});

for (const [que, estado, aviso, saldo] of [
  ['refused', 409, 'Respuesta de prueba', '$185.000'],
  ['without an answer', 0, 'No pudimos confirmar si tu cobro quedó registrado', '$305.000'],
] as const) {
  prueba(`a collection ${que} leads home, to the true balance`, async ({ page, mundo }) => {
    await entrar(page);
    await boton(page, 'Giros').click();
    await boton(page, 'Cobrar giros').click();
    await boton(page, 'LUCÍA MUESTRA').click();
    await boton(page, 'Reclamar').click();
    await expect.poll(() => mundo.codigo(ANGELA)).not.toBe('');
    await mundo.responder({ ruta: PAGO, estado });
    await escribirCodigo(page, mundo.codigo(ANGELA));
    await responderAviso(page, aviso);
    await expect(page).toHaveURL(/inicio$/);
    await expect(page.getByText(saldo).last()).toBeVisible();
  });
}

prueba(
  'automatic collection begins with the terms, and can be switched off',
  async ({ page, mundo }) => {
    const cliente = mundo.datos.clientePorNumero(ANGELA)!;
    cliente.pagoAutomatico = '*';
    const configurar = async () => {
      await page.getByRole('button', { name: 'Menú' }).last().click();
      await boton(page, 'Tu cuenta').click();
      await boton(page, 'Configura tus GIROS').click();
    };
    const interruptor = page.getByRole('switch');
    await entrar(page);
    await configurar();
    await interruptor.click();
    await expect(boton(page, 'Guardar')).toBeDisabled();
    await page.getByRole('checkbox', { name: /Términos/ }).check();
    await page.getByRole('checkbox', { name: /Datos personales/ }).check();
    await boton(page, 'Guardar').click();
    await responderAviso(page, 'tus giros entran solos');
    expect(cliente.pagoAutomatico).toBe('S');

    await configurar();
    await expect(interruptor).toBeChecked();
    await interruptor.click();
    await boton(page, 'Guardar').click();
    await responderAviso(page, 'tú decides');
    expect(cliente.pagoAutomatico).toBe('N');
  },
);
