/*
 * Walks through login, a bet, a transfer and other pages on a small screen and checks what the
 * customer can see, tap and focus. At several stops `revisarAspecto` measures the current page,
 * and the expectations around it cover what it doesn't test, such as focus and error messages. It
 * leaves the page scrolled to its end, so a check of the first view has to come before it.
 */
import { ponerLetra, revisarAspecto } from './aspecto';
import {
  abrirEn,
  abrirEnTelefono,
  boton,
  campo,
  descripcion,
  elegir,
  entrar,
  entrarEn,
  escribirNumero,
  escribirPin,
  expect,
  lista,
  prueba,
  tocar,
} from './base';

prueba.use({ viewport: { width: 360, height: 640 } });

prueba('the pages of a bet stay usable with the largest text size', async ({ page }) => {
  await ponerLetra(page, 2);
  await abrirEnTelefono(page, 'android');
  await expect(campo(page, 'Número Celular')).toBeVisible();
  await revisarAspecto(page);
  await entrar(page);
  await expect(boton(page, 'Apuestas')).toBeVisible();
  await revisarAspecto(page);

  await boton(page, 'Pagos').click();
  await boton(page, 'Pagos por referencia').click();
  // A ratio of 1 asks for the whole button. This has to come before `revisarAspecto`, whose
  // scrolling could bring a button from below the edge into view.
  await expect(boton(page, 'Buscar')).toBeInViewport({ ratio: 1 });
  await revisarAspecto(page);
  await page.getByRole('tab', { name: 'Inicio' }).click();

  await tocar(boton(page, 'Apuestas'));
  // The heading of a new page gets the focus, so that a screen reader reads it.
  await expect(page.getByRole('heading', { name: 'Apuestas', level: 1 })).toBeFocused();
  await boton(page, 'Chance').click();
  // Opening the option list takes the focus from the field. This must not count as leaving the field empty.
  await lista(page, 'selectChance').click();
  // Waiting for the list first gives the next line its meaning: a count of 0 would also pass
  // before the tap has had an effect.
  await expect(page.locator('ion-alert')).toBeVisible();
  await expect(page.getByText('Este campo es requerido.')).toHaveCount(0);
  await boton(page, 'Cerrar').click();
  await expect(page.getByText('Este campo es requerido.')).toBeVisible();
  await elegir(page, 'selectChance', 'Chance 3 y 4 cifras');
  await elegir(page, 'selectLoterias', 'Cóndor Noche', 'Páramo', 'Cafetal');
  await campo(page, 'Número*').fill('0123');
  await campo(page, 'Valor de tu apuesta por lotería*').fill('2000');
  await campo(page, 'Valor de tu apuesta por lotería*').blur();
  await revisarAspecto(page);
  await boton(page, 'Continuar').click();
  await expect(page.getByText('angela@ejemplo.co')).toBeVisible();
  await revisarAspecto(page);
  await boton(page, 'Pagar').click();
  const recibo = page.getByRole('dialog', { name: '¡Chance Exitoso!' });
  await expect(recibo).toBeVisible();
  await revisarAspecto(page);

  // At the normal text size the whole receipt is visible without scrolling.
  await ponerLetra(page, 1);
  // The top edge of the button is the limit for both lines. A line at y 500 with a height of 20
  // ends at 520, so the button must start below 520; touching it fails too.
  const finalizar = await boton(page, 'Finalizar').boundingBox();
  for (const linea of ['Código transacción:', 'Su nuevo saldo es:']) {
    const { y, height } = (await page.getByText(linea).boundingBox())!;
    expect(y + height).toBeLessThan(finalizar!.y);
  }
});

prueba(
  'errors in the number and the PIN appear beside the field, and nothing covers the keypad',
  async ({ page }) => {
    const chat = page.locator('#frameChatWolkvox');
    await page.goto('/');
    // Seen here first, so that its absence beside the keypad further down is a real change.
    await expect(chat).toBeVisible();
    const numero = campo(page, 'Número Celular');
    // A phone's keyboard leaves about 360 px of the page. A small phone's browser, with its own bars, shows
    // 553 px.
    await numero.focus();
    await page.setViewportSize({ width: 360, height: 360 });
    await expect(boton(page, 'Continuar')).toBeInViewport({ ratio: 1 });
    await page.setViewportSize({ width: 375, height: 553 });
    await numero.fill('300');
    await numero.blur();
    // `descripcion` reads the text once, so the poll repeats it until the app has reacted to the
    // blur. The three digits are seven short of ten.
    await expect.poll(() => descripcion(numero)).toBe('Se requieren mínimo 10 caracteres');
    await escribirNumero(page, '3001234567');
    await escribirPin(page, '1470');
    const incorrecta = page.getByRole('alert');
    await expect(incorrecta).toHaveText('Contraseña incorrecta');
    // The message must be visible too, and not only readable by a screen reader.
    expect((await incorrecta.boundingBox())!.height).toBeGreaterThan(10);
    await expect(page.locator('.clave')).toHaveCSS('border-color', 'rgb(189, 27, 51)');
    await expect(page.locator('.teclado button').first()).toBeFocused();
    await expect(boton(page, 'Cancelar')).toBeInViewport({ ratio: 1 });
    await expect(chat).toBeHidden();
    await revisarAspecto(page);

    // A screen reader reads how many digits have been entered, but never the digits.
    await page.locator('.teclado button').first().click();
    // One tap after the rejected PIN gives 1, which shows that the four wrong digits are gone.
    await expect(page.getByRole('status')).toHaveText('1 de 4 dígitos');
    // `escribirPin` taps four keys and clears nothing first, so this digit has to go or there
    // would be five.
    await boton(page, 'Borrar').click();
    await escribirPin(page, '2580');
    await expect(chat).toBeVisible();
    await boton(page, 'Menú').click();
    await expect(boton(page, 'Tu cuenta')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(boton(page, 'Menú')).toBeFocused();
  },
);

prueba('the chat button covers no amount, but a conversation stays open', async ({ page }) => {
  const chat = page.locator('#frameChatWolkvox');
  const enChat = page.frameLocator('#frameChatWolkvox');
  await entrarEn(page, 'Transferencias');
  await campo(page, 'Número celular*').fill('3001112222');
  await campo(page, 'Valor a trasferir').fill('20000');
  await tocar(enChat.getByRole('button', { name: 'Abrir el chat' }));
  await boton(page, 'Continuar').click();
  // The customer typed 20,000, so this amount is 1,500 higher. The open conversation survives the
  // change of page; once it is closed, the chat is hidden here.
  await expect(page.getByText('$21,500')).toBeVisible();
  await expect(chat).toBeVisible();
  await enChat.getByRole('button', { name: 'Cerrar' }).click();
  await expect(chat).toBeHidden();
});

prueba('high-contrast mode shows the selected option and the focus', async ({ page }) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await entrar(page);
  await abrirEn(page, 'recarga-saldo-hibrido');
  const [uno, otro] = [page.getByRole('radio').first(), page.getByRole('radio').last()];
  await uno.press('Space');
  // Moves the focus off `uno` without selecting `otro`. Both pictures of `uno` are then taken
  // without focus, so a difference comes from its selection.
  await otro.focus();
  const elegido = await uno.screenshot();
  await otro.press('Space');
  // Choosing `otro` deselects `uno`. Identical image bytes would mean that the two states look the
  // same.
  expect(elegido.equals(await uno.screenshot())).toBe(false);

  await abrirEn(page, 'movimientos');
  const fecha = page.getByRole('button', { name: 'Fecha hasta' });
  await fecha.focus();
  await expect(fecha).toHaveCSS('outline-style', 'solid');
  // Goes on by keyboard, so the list must also be the next stop after the date.
  await page.keyboard.press('Tab');
  await expect(lista(page, 'selectTipoMovimiento')).toHaveCSS('outline-style', 'solid');
  // The accessibility check that follows every test can't judge the colours of the high-contrast mode.
  await page.emulateMedia({ forcedColors: 'none' });
});
