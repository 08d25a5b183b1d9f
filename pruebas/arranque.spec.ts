/*
 * Covers what surrounds the pages of the app: start, login, logout, loss of network, missing
 * scripts, session expiry and the browser's security rules. The tests create a fault through the
 * browser or the simulated phone, and several then remove it and check that the app recovers. A
 * fault that the app should meet while it loads has to be set up before the page opens. Where a
 * tap reloads the page, the wait for the load starts together with the tap.
 */
import {
  abrirEnTelefono,
  boton,
  entrar,
  entrarEn,
  expect,
  lista,
  prueba,
  responderAviso,
  tocar,
} from './base';

prueba('a customer logs in, sees the balance and logs out', async ({ page }) => {
  await entrar(page);
  await expect(page.getByText('$185.000')).toBeVisible();
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByRole('button', { name: 'Cerrar Sesión' }).click();
  await responderAviso(page, '¿Estás seguro de cerrar la sesión?', 'Sí');
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Inicio' })).toBeHidden();
});

prueba('the phone app shows its splash screen, but not after a reload', async ({ page }) => {
  // Opens the address directly, because the splash screen is itself what the test has to see.
  await page.goto('/?telefono=android');
  await expect(page.locator('.pantalla-presentacion')).toBeVisible();
  await expect(page.locator('.pantalla-presentacion')).toBeHidden();
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
  await page.reload();
  // The start page has to be visible first, since a page that is still empty would also pass the
  // check for a hidden splash screen.
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
  await expect(page.locator('.pantalla-presentacion')).toBeHidden();
});

prueba('the no-connection page covers the app while it is offline', async ({ page, context }) => {
  await entrar(page);
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByRole('button', { name: 'Información importante' }).click();
  await expect(page.getByText('CONTACTO')).toBeVisible();
  // The pictures of the page "SIN CONEXIÓN" must load while there is still a network.
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await expect(page.getByRole('heading', { name: 'SIN CONEXIÓN A INTERNET' })).toBeVisible();
  const imagen = page.locator('page-error-conexion img').first();
  // A picture that failed to load has a natural width of 0, so any other value shows that it is
  // available without a network.
  await expect(imagen).not.toHaveJSProperty('naturalWidth', 0);
  await context.setOffline(false);
  await expect(page.getByText('SIN CONEXIÓN A INTERNET')).toBeHidden();
  await expect(page.getByText('CONTACTO')).toBeVisible();
});

prueba('a browser that starts offline shows the no-connection page', async ({ page }) => {
  // The browser's report is faked, not the network, because the page itself still has to load.
  // Without configurable, the second definition below would throw.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { configurable: true, value: false }),
  );
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'SIN CONEXIÓN A INTERNET' })).toBeVisible();
  await page.evaluate(() => {
    Object.defineProperty(navigator, 'onLine', { value: true });
    // Redefining the property sends no event, so the test sends the one that a browser would.
    dispatchEvent(new Event('online'));
  });
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
});

// A row holds the words for the title, the scripts to block, the notice to wait for and the text
// seen after the retry. The first pattern spares files whose names begin with main or polyfills,
// and the second blocks just the main ones. The session survives in the first case and ends in the
// second.
for (const [que, falta, aviso, sigue] of [
  // The app first reloads by itself, and only then removes `hidden` from the notice. On a slow machine, the
  // start screen shows the notice before that reload, and the reload would take the button away.
  [
    'with only the main script',
    /\/(?!main|polyfills)[^/]*\.js$/,
    '#sin-red:not([hidden])',
    'Hola Ángela',
  ],
  // Without its main script, the app can't record the reload. The next load then looks like a closed tab
  // that somebody has opened again, so the session ends.
  ['without the main script', /\/main[^/]*\.js$/, '#sin-red', 'BIENVENIDOS'],
] as const) {
  prueba(`a reload ${que} offers to try again`, async ({ page, admitir }) => {
    admitir(/dynamically imported/);
    await entrar(page);
    await page.route(falta, (ruta) => ruta.abort());
    await page.reload();
    await expect(page.locator(aviso)).toBeVisible({ timeout: 60_000 });
    // The scripts must be reachable again before the retry, or it would meet the same failure.
    await page.unroute(falta);
    await page.getByRole('link', { name: 'Reintentar' }).click();
    await expect(page.getByText(sigue)).toBeVisible();
  });
}

prueba(
  'a script missing after a release reloads the app once, then shows a notice',
  async ({ page, admitir }) => {
    admitir(/dynamically imported/);
    const archivo = /consultas-pages-.*js$/;
    // Blocked before the login, because the app loads the code of pages ahead of use, and a script
    // that is already loaded could not go missing.
    await page.route(archivo, (ruta) => ruta.abort());
    await entrar(page);
    await Promise.all([page.waitForEvent('load'), boton(page, 'Consultas').click()]);
    // The chat button may appear over this tile and catch the tap. `tocar` then taps again.
    await tocar(boton(page, 'Consultas'));
    // The second failure brings a notice. If it caused a reload again, the app could go on
    // reloading for as long as the script is missing.
    await responderAviso(page, 'Problemas de conexión', 'Reintentar');
    await page.unroute(archivo);
    await tocar(boton(page, 'Consultas'));
    await expect(boton(page, 'Simulador de chance')).toBeVisible();
  },
);

prueba('a phone that starts offline shows the no-connection page', async ({ page, mundo }) => {
  await mundo.telefono({ red: 'none' });
  await abrirEnTelefono(page, 'ios');
  await expect(page.getByRole('heading', { name: 'SIN CONEXIÓN A INTERNET' })).toBeVisible();
  await mundo.telefono({ red: 'cellular' });
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
});

prueba('the back button of a phone asks before it closes the app', async ({ page, mundo }) => {
  const atras = () => page.evaluate('__telefono.atras()');
  await abrirEnTelefono(page, 'android');
  await entrar(page);
  // Three quick presses open only one question.
  for (let vez = 0; vez < 3; vez++) await atras();
  await responderAviso(page, '¿Seguro que quieres salir de Quenda Rozaz?', 'Cancelar');
  // One answer leaves no dialog open, so the three presses did not stack their questions.
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(page.getByText('$185.000')).toBeVisible();
  // The back button must also work while a request is running.
  await mundo.responder({ ruta: '/api/chance/abrir-pantalla-chance', demora: 20_000 });
  await boton(page, 'Apuestas').click();
  await boton(page, 'Chance').click();
  await expect(page.getByText('Realizando petición')).toBeVisible();
  await atras();
  await responderAviso(page, '¿Seguro que quieres salir de Quenda Rozaz?', 'Confirmar');
  await page.waitForURL('**/paginas/app-cerrada*');
  // Confirming also ends the session at the back end, with a single request.
  expect(await mundo.peticiones('/api/autenticacion/salir')).toHaveLength(1);
});

prueba('an inactive session expires in the app and in the back end', async ({ page, mundo }) => {
  const numero = '3001234567';
  const cliente = mundo.datos.clientePorNumero(numero);
  // The session is opened by hand so that the test knows its token and can look for it in the
  // simulator at the end.
  const jwt = mundo.datos.abrirSesion({ numero, cliente });
  await mundo.responder({ ruta: '/api/autenticacion', cuerpo: { jwt, clienteTimeOut: 4 } });
  await entrar(page, numero);
  await page.mouse.move(100, 100);
  // Answering the notice loads the page anew, so the wait for that load has to start first.
  await Promise.all([
    page.waitForEvent('load'),
    responderAviso(page, 'Tu sesión ha caducado por tiempo de inactividad'),
  ]);
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
  expect(mundo.datos.sesiones.has(jwt)).toBe(false);
});

prueba('the code of a page is loaded before the customer opens it', async ({ page }) => {
  await abrirEnTelefono(page, 'android');
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
  await page.waitForLoadState('networkidle');
  const codigo: string[] = [];
  // Recording starts after the network has gone quiet, so a script listed here would be one that
  // was not loaded in advance.
  page.on('request', (peticion) => {
    if (peticion.resourceType() === 'script') codigo.push(peticion.url());
  });
  await entrarEn(page, 'Apuestas', 'Chance');
  await expect(lista(page, 'selectChance')).toBeVisible();
  expect(codigo).toEqual([]);
});

prueba('the app asks to allow cookies if localStorage is blocked', async ({ page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      // With storage blocked, a browser throws as soon as the property is read, before any call on
      // it. The app has to survive that and show its alert.
      get: () => {
        throw new DOMException('Access is denied', 'SecurityError');
      },
    }),
  );
  await page.goto('/');
  await expect(page.getByRole('alert')).toContainText('Permite las cookies');
});

prueba('a script injected into the page does not run', async ({ page, admitir }) => {
  admitir(/Content Security Policy/);
  await page.goto('/');
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
  // Two inline forms are tried, a script element and an onclick attribute. If either ran, the
  // title would become ajeno.
  const corridos = await page.evaluate(() => {
    const guion = document.createElement('script');
    guion.text = 'document.title = "ajeno"';
    const parrafo = document.createElement('p');
    parrafo.setAttribute('onclick', guion.text);
    document.body.append(guion, parrafo);
    parrafo.click();
    return document.title;
  });
  expect(corridos).toBe('Quenda Rozaz');
});

prueba('the security policy allows what the maps and the chat need', async ({ page, admitir }) => {
  // No server answers the WebSocket that this test opens.
  admitir(/WebSocket connection/);
  await page.goto('/');
  await expect(page.getByText('BIENVENIDOS')).toBeVisible();
  const negado = await page.evaluate(async () => {
    const negado: string[] = [];
    // Registered before the attempts below, so that a violation by one of them is noted.
    document.addEventListener('securitypolicyviolation', ({ blockedURI }) => {
      negado.push(blockedURI);
    });
    const direccion = (texto: string, type: string) =>
      URL.createObjectURL(new Blob([texto], { type }));
    // The connection need not succeed, because the policy is applied before one is made.
    new WebSocket(`wss://${location.host}`);
    await fetch('data:,');
    const imagen = new Image();
    imagen.src = direccion('<svg xmlns="http://www.w3.org/2000/svg"/>', 'image/svg+xml');
    await imagen.decode();
    const obrero = new Worker(direccion('postMessage(1)', 'text/javascript'));
    // An error ends the wait too, so a blocked worker shows up in the list and does not hang the
    // test.
    await new Promise((listo) => (obrero.onmessage = obrero.onerror = listo));
    return negado;
  });
  expect(negado).toEqual([]);
});
