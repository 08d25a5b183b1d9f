import { escribirNumero, expect, prueba, responderAviso } from './base';

const RUTA = '/api/billetera/validar-billetera-crypt';
const SALIDA = '/api/autenticacion/salir';
const mensaje = 'Así lo dice el servidor.';

const situacion = (palabra: string) =>
  `Se ha presentado una situación inesperada. Por favor ${palabra} nuevamente. Por ahora serás enviado a nuestra página principal.`;

prueba('each failed answer of the back end shows its notice', async ({ page, mundo }) => {
  const casos = [
    { estado: 409, cuerpo: { mensaje }, titulo: 'Información', texto: mensaje },
    { estado: 500, cuerpo: { mensaje }, titulo: 'Información', texto: mensaje },
    { estado: 401, texto: 'Su sesión ha caducado.', sale: true },
    { estado: 423, cuerpo: { mensaje }, texto: mensaje },
    { estado: 503, cuerpo: { mensaje }, texto: situacion('intenta'), sale: true },
    { estado: 403, cuerpo: { mensaje }, texto: situacion('intente'), sale: true },
    { estado: 404, texto: situacion('intente'), sale: true },
    { estado: 409, crudo: '<html>', texto: situacion('intente'), sale: true },
    { estado: 423, crudo: '{"message":"00"}', texto: situacion('intente') },
    {
      estado: 200,
      crudo: '{"message":"no es una trama"}',
      texto: situacion('intente'),
      sale: true,
    },
  ];
  await page.goto('/');
  for (const { titulo = 'Error inesperado', texto, sale = false, ...respuesta } of casos) {
    await prueba.step(`${respuesta.estado} ${respuesta.crudo ?? ''}`, async () => {
      const salidas = (await mundo.peticiones(SALIDA)).length;
      await mundo.responder({ ruta: RUTA, ...respuesta });
      await escribirNumero(page, '3001234567');
      await expect(page.locator('ion-modal h2')).toHaveText(titulo);
      await responderAviso(page, texto);
      await expect
        .poll(async () => (await mundo.peticiones(SALIDA)).length - salidas)
        .toBe(sale ? 1 : 0);
    });
  }
});

prueba('an outdated app shows only the page that asks to update', async ({ page, mundo }) => {
  await page.goto('/');
  await mundo.responder({ ruta: RUTA, estado: 505, cuerpo: { mensaje } });
  await escribirNumero(page, '3001234567');
  await expect(page.getByRole('heading', { name: '¡Actualizar Quenda Rozaz!' })).toBeVisible();
  await expect(page.getByText(mensaje)).toBeVisible();
});

prueba('after a lost connection the customer can try again', async ({ page, mundo }) => {
  await page.goto('/');
  await mundo.responder({ ruta: RUTA, estado: 0 });
  await escribirNumero(page, '3001234567');
  await responderAviso(page, 'No se pudo establecer comunicación', 'Reintentar');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByText('INGRESA TU CONTRASEÑA')).toBeVisible();
});
