/*
 * Covers the ways into the app: a wrong PIN, a forgotten PIN, a new phone, a new number and a
 * log-in that the server stops. Each test types a phone number, and that number decides which step
 * follows. The tests read the current code from mundo.codigo, which makes sense only after the app
 * has asked for one. After a failure they check that the customer stays on the page for the
 * number, or go on to a log-in that works.
 */
import type { Page } from '@playwright/test';
import {
  abrirEnTelefono,
  boton,
  campo,
  entrar,
  escribirNumero,
  escribirPin,
  expect,
  prueba,
  responderAviso,
  revisar,
} from './base';

const BRUNO = '3001112222';
const GLORIA = '3002223333';
const NUEVO = '3019998877';

async function escribirCodigo(page: Page, codigo: string, enviar = 'Continuar'): Promise<void> {
  await campo(page, 'Código de Verificación').fill(codigo);
  await boton(page, enviar).click();
}

/** A wrong code: every digit differs from the right one. */
const otro = (codigo: string) => codigo.replace(/\d/g, (digito) => `${(Number(digito) + 1) % 10}`);

prueba('three wrong PINs block the wallet and show a notice', async ({ page }) => {
  await page.goto('/');
  await escribirNumero(page, '3001234567');
  for (let intento = 0; intento < 3; intento++) await escribirPin(page, '1470');
  await responderAviso(page, /Tu billetera está bloqueada/);
  await expect(page).toHaveURL(/ingresar-numero$/);
});

// Both rows end with a log-in by the new PIN. With status 0 the app gets no answer although the
// PIN was changed, so its notice must leave the result open.
for (const [respuesta, estado, final] of [
  ['received', 200, /recuperada con éxito/],
  ['lost', 0, /No pudimos confirmar si tu contraseña quedó cambiada/],
] as const) {
  prueba(`a new PIN unblocks the wallet if the answer is ${respuesta}`, async ({ page, mundo }) => {
    await page.goto('/');
    await escribirNumero(page, GLORIA);
    await boton(page, 'Recuperar contraseña').click();
    await campo(page, 'Ingresa el correo electrónico').fill('otra@ejemplo.co');
    await boton(page, 'Continuar').click();
    await responderAviso(page, '¡Correo Incorrecto!');
    await campo(page, 'Ingresa el correo electrónico').fill('Gloria@Ejemplo.co');
    await boton(page, 'Continuar').click();

    await expect(campo(page, 'Código de Verificación')).toBeVisible();
    await escribirCodigo(page, otro(mundo.codigo(GLORIA)), 'Verificar');
    await responderAviso(page, '¡Código Incorrecto!');
    await expect(campo(page, 'Código de Verificación')).toHaveValue('');
    await escribirCodigo(page, mundo.codigo(GLORIA), 'Verificar');

    // The answer is prepared before the loop but meant for its second turn. In the first turn 1471
    // differs from 1470, and the app must refuse it without sending the request.
    await mundo.responder({ ruta: '/api/billetera/recuperar-contrasena', estado });
    for (const [confirmacion, aviso] of [
      ['1471', /ambas contraseñas sean iguales/],
      ['1470', final],
    ] as const) {
      await campo(page, 'Escribe tu nueva contraseña').fill('1470');
      await campo(page, 'Confirma tu nueva contraseña').fill(confirmacion);
      await boton(page, 'Continuar').click();
      await responderAviso(page, aviso);
    }
    await boton(page, 'Continuar').click();
    await escribirPin(page, '1470');
    await expect(page).toHaveURL(/inicio$/);
  });
}

prueba(
  'a new phone is confirmed with a second code after three wrong attempts',
  async ({ page, mundo }) => {
    await abrirEnTelefono(page, 'android');
    await escribirNumero(page, BRUNO);
    await escribirPin(page, '2580');
    await responderAviso(page, /dispositivo nuevo/);
    // The code is an empty string until one has been made. Without this wait, otro would turn an
    // empty string into an empty string and not into a wrong code.
    await expect.poll(() => mundo.codigo(BRUNO)).not.toBe('');

    // The first code is kept because a new one follows the third wrong attempt. All three attempts
    // are built from it: 1290, for example, would become 2301.
    const primero = mundo.codigo(BRUNO);
    for (const aviso of [/restantes: 2/, /restantes: 1/, /Consumiste los 3 intentos/]) {
      await escribirCodigo(page, otro(primero));
      await responderAviso(page, aviso);
      await expect(campo(page, 'Código de Verificación')).toHaveValue('');
    }
    // The second request brings a new code. Reading mundo.codigo before it could return the code
    // whose attempts are used up.
    await expect
      .poll(async () => (await mundo.peticiones('/api/general/generar-codigo')).length)
      .toBe(2);
    await escribirCodigo(page, mundo.codigo(BRUNO));
    await expect(page).toHaveURL(/inicio$/);
  },
);

prueba(
  'a new number needs an e-mail, and its fourth code needs a captcha',
  async ({ page, mundo }) => {
    await page.goto('/');
    await escribirNumero(page, NUEVO);
    await campo(page, 'Correo electrónico*').fill('Nueva@ejemplo.co');
    // The two addresses differ only in one capital letter, and that is enough for the notice.
    await campo(page, 'Confirma tu correo*').fill('nueva@ejemplo.co');
    await boton(page, 'Continuar').click();
    await responderAviso(page, 'El email y su confirmación no son iguales.');
    await campo(page, 'Confirma tu correo*').fill('Nueva@ejemplo.co');
    await revisar(page);
    await boton(page, 'Continuar').click();

    // The first code was sent when the e-mail was accepted, so these two turns bring the count to
    // three. Each double click may send only one request.
    for (let vez = 0; vez < 2; vez++) {
      await boton(page, 'Pide otro código').dblclick();
      await responderAviso(page, 'Generación de código exitosa');
    }
    await boton(page, 'Pide otro código').click();
    await expect(page.getByText('No soy un robot!')).toBeVisible();
    await expect(boton(page, 'Cancelar')).toBeHidden();
    // Exactly three entries show that the fourth tap stopped at the captcha. Only the first
    // request carries the e-mail.
    const pedidos = await mundo.peticiones('/api/general/generar-codigo');
    expect(pedidos.map(({ cuerpo }) => (cuerpo as { email?: string }).email)).toEqual([
      'Nueva@ejemplo.co',
      undefined,
      undefined,
    ]);
  },
);

prueba(
  'the log-in stops with a notice when the app-settings service fails',
  async ({ page, mundo }) => {
    await mundo.responder({ ruta: '/validarLogin', cuerpo: { codigoRespuesta: '1' } });
    await page.goto('/');
    await escribirNumero(page, '3001234567');
    await escribirPin(page, '2580');
    await responderAviso(page, /comunícate a la linea de atención nacional gratuita [\d\s]+\./);

    await mundo.responder({ ruta: '/validarLogin', estado: 500, cuerpo: { message: 'En obras.' } });
    await escribirPin(page, '2580');
    await responderAviso(page, 'En obras.');
    await expect(page).toHaveURL(/ingresar-numero$/);
    // A log-in that stops halfway must leave no token behind. The normal log-in after it shows
    // that the failure blocks nothing.
    expect(await page.evaluate(() => sessionStorage.getItem('JWT'))).toBeNull();
    await entrar(page);
  },
);

prueba(
  'the app removes the parameters of a gateway from the address of the page',
  async ({ page }) => {
    await page.goto('/?estado=APROBADA');
    // The pattern wants a slash directly before the #, so an address that still contains
    // ?estado=APROBADA does not match.
    await expect(page).toHaveURL(/\/#\/tabs\/ingresar-numero$/);
  },
);
