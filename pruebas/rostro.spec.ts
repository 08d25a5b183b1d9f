/*
 * Drives a browser through the face check that stands before a giro or a postal transfer, and
 * through enrolling a face. Every test first changes the first customer in `mundo.datos`, and
 * often the list of photos, and only then logs in. `pedirGiro` leads to the page `uso-biometria`,
 * where "Continuar" starts the photo. The tests then check what the page shows and, in many cases,
 * the requests that `mundo` has recorded. `guardado` and `intentosInformados` reduce the browser's
 * storage and those requests to plain text that is easy to compare.
 */
import type { Page } from '@playwright/test';
import {
  abrirEn,
  abrirEnTelefono,
  boton,
  campo,
  elegir,
  elegirFecha,
  entrar,
  enVentana,
  expect,
  type MundoDePrueba,
  prueba,
  responderAviso,
  retroceder,
  revisar,
} from './base';

const ENVIO = '/api/giros/enviar-giro';
const CONTROL = '/api/general/actualiza-control-amazon-rekognition';
const TRAZA = '/api/general/registrar-error-traza-cliente';
const PNG = /^data:image\/png;base64,iVBOR/;
/**
 * Marks of data that must not reach the browser's storage or an error trace. The photo is matched
 * by the start of its base64 text without the `data:` prefix, so a photo stored without the prefix
 * is found too.
 */
const SECRETO = /iVBOR|FaceMatches|LLAVE-DE-ROSTRO|secreto-de-rostro/;
/** The proof of a successful face check, which is sent with the giro. */
const PROBADO = {
  fotoReconocimiento: expect.stringMatching(PNG),
  respuestaAmazon: expect.stringContaining('FaceMatches'),
};

/**
 * Fills in a giro up to the instructions of the face check. Starts on the home page if `desdeInicio` is true,
 * otherwise in the menu of the giros.
 */
async function pedirGiro(page: Page, desdeInicio = true, enPasarela = false): Promise<void> {
  // If `desdeInicio` is false, the page must already show the menu of the giros, as it does after
  // an enrolment.
  if (desdeInicio) await boton(page, 'Giros').click();
  await boton(page, 'Enviar giro').click();
  // Playwright rejects an assertion on a single element if its locator matches several. `last()`
  // picks one when the same text is on the page more than once.
  await expect(page.getByText('Ingresa beneficiario').last()).toBeVisible();
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Número Documento *').pressSequentially('1098765432');
  await boton(page, 'Buscar').click();
  await boton(page, 'Departamento *').click();
  await page.getByRole('button', { name: 'Antioquia', exact: true }).click();
  await expect(page.getByText(/^Se reclama en Medellín/).last()).toBeVisible();
  await boton(page, 'Continuar').click();
  await campo(page, 'Ingresa el Valor del Giro').pressSequentially('50000');
  // Leaving the field comes before the wait for the new figure. For the 50.000 typed here the page
  // must show 55.355, and "Continuar" is not pressed until it does.
  await campo(page, 'Ingresa el Valor del Giro').blur();
  await expect(page.getByText('$55.355').last()).toBeVisible();
  if (enPasarela) await page.getByRole('radio', { name: 'PSE y tarjetas' }).click();
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/uso-biometria$/);
}

/**
 * Everything that the browser's storage would hold after a reload. The app saves its session on `pagehide`.
 */
function guardado(page: Page): Promise<string> {
  return page.evaluate(() => {
    // The event is sent by hand, so the app saves its session while the page stays open and the
    // test can go on.
    dispatchEvent(new Event('pagehide'));
    // Spreading copies the entries of each storage into a plain object. One string for both lets a
    // single pattern search everything.
    return JSON.stringify([{ ...sessionStorage }, { ...localStorage }]);
  });
}

/**
 * Gives one text for each report of a failed attempt, in the order of the requests: "1 N" is
 * number 1 without a block, and "2 S" is number 2 with a block. An empty list means that nothing
 * was reported.
 */
async function intentosInformados(mundo: MundoDePrueba): Promise<string[]> {
  return (await mundo.peticiones(CONTROL)).map(({ cuerpo }) => {
    const { numeroIntentos, bloqueoAccesoAmazon } = cuerpo as Record<string, unknown>;
    return `${numeroIntentos} ${bloqueoAccesoAmazon}`;
  });
}

prueba('an enrolled customer sends a giro with a single good photo', async ({ page, mundo }) => {
  mundo.datos.clientes[0].debeEnGiros = ['rostro'];
  // The photos are used in this order: the first meets a failing service, the second is refused
  // for closed eyes, and the third passes. Each "Repetir" below moves on to the next one.
  mundo.datos.fotos = ['caido', 'ojos cerrados', 'bien'];
  await entrar(page);
  await pedirGiro(page);
  // A double click must start only one check. A second one would use up another photo and upset
  // the order of the messages below.
  await boton(page, 'Continuar').dblclick();
  await expect(page.getByText('Por favor mira de frente a la cámara')).toBeVisible();
  await revisar(page);
  await expect(page.getByText(/^C\d{8} \.Lo sentimos/)).toBeVisible();
  await boton(page, 'Repetir').click();
  await expect(page.getByText('no abriste bien tus ojos').last()).toBeVisible();
  await boton(page, 'Repetir').click();
  await expect(page.getByText('está listo para ser enviado')).toBeVisible();
  await revisar(page);

  const enElNavegador = await guardado(page);
  // The beneficiary's name proves that the app really saved its session. Without this line, the
  // next check would also pass on an empty storage.
  expect(enElNavegador).toContain('PRÓSPERO');
  expect(enElNavegador).not.toMatch(SECRETO);
  const [traza] = await mundo.peticiones(TRAZA);
  // The trace must name the cause of the first failure and still leave out the photo and the other
  // marks in `SECRETO`.
  expect(JSON.stringify(traza.cuerpo)).toContain('ServiceUnavailableException');
  expect(JSON.stringify(traza.cuerpo)).not.toMatch(SECRETO);

  // The double click belongs to the check below that exactly one giro was sent.
  await boton(page, 'Enviar Giro').dblclick();
  await responderAviso(page, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
  const envios = await mundo.peticiones(ENVIO);
  expect(envios).toHaveLength(1);
  expect(envios[0].cuerpo).toMatchObject(PROBADO);
  expect(await intentosInformados(mundo)).toEqual(['1 N', '2 N']);
});

for (const telefono of [false, true]) {
  prueba(
    `a giro includes the photo after a payment ${telefono ? 'on a phone' : 'in a browser'}`,
    async ({ page, mundo }) => {
      mundo.datos.clientes[0].debeEnGiros = ['rostro'];
      if (telefono) await abrirEnTelefono(page, 'android');
      await entrar(page);
      await pedirGiro(page, true, true);
      await boton(page, 'Continuar').click();
      await boton(page, 'Enviar Giro').click();
      await responderAviso(page, 'Autorizo a');
      // On a phone the payment page is looked up through `enVentana`, while in a browser it takes
      // the place of the app in the same page.
      const pasarela = telefono ? enVentana(page) : page;
      await expect(pasarela.getByRole('link', { name: 'Aprobar' })).toBeVisible();
      // A payment may wait in localStorage for days, so it is stored without the photo.
      const quedan = await page.evaluate(
        (todo) =>
          JSON.stringify(todo ? [{ ...sessionStorage }, { ...localStorage }] : { ...localStorage }),
        telefono,
      );
      // Shows that the payment is stored, so the next check doesn't pass on an empty storage. In a
      // browser only localStorage is searched here, and the giro sent after the payment must still
      // contain the photo.
      expect(quedan).toContain('valorSinConcepto');
      expect(quedan).not.toMatch(SECRETO);
      await pasarela.getByRole('link', { name: 'Aprobar' }).click();
      await responderAviso(page, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
      const [{ cuerpo }] = await mundo.peticiones(ENVIO);
      expect(cuerpo).toMatchObject(PROBADO);
      // `toMatchObject` ignores additional properties, so this one needs a check of its own.
      expect(cuerpo).not.toHaveProperty('consultaFotoEnrolamiento');
      // Once the giro has been sent, both storages must be free of the photo, in a browser as
      // well.
      expect(await guardado(page)).not.toMatch(SECRETO);
    },
  );
}

prueba('three photos of another person block the customer', async ({ page, mundo }) => {
  mundo.datos.clientes[0].debeEnGiros = ['rostro'];
  mundo.datos.fotos = ['otra persona', 'otra persona', 'otra persona'];
  await entrar(page);
  await pedirGiro(page);
  await boton(page, 'Continuar').click();
  await expect(page.getByText('No es posible proceder con el Giro.')).toBeVisible();
  await boton(page, 'Repetir').click();
  // The first message stays on the page, so only the count shows that the second photo has been
  // refused too.
  await expect(page.getByText('No es posible proceder con el Giro.')).toHaveCount(2);
  // Going back must not reset the count of failed photos.
  await page.goBack();
  await expect(page).toHaveURL(/uso-biometria$/);
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Tu usuario ha sido bloqueado');
  await expect(page).toHaveURL(/inicio$/);
  // Three photos lead to two reports here, so the number in a report is not the number of photos
  // taken. The block comes with the last report.
  expect(await intentosInformados(mundo)).toEqual(['1 N', '2 S']);

  // The block must outlast the return to the home page: a new giro gets as far as the face check
  // and is turned away there.
  await pedirGiro(page);
  await responderAviso(page, 'Has sido bloqueado unos minutos');
  await expect(page).toHaveURL(/inicio$/);
  expect(await mundo.peticiones(ENVIO)).toHaveLength(0);
});

prueba('a face check fails if the customer has no stored photo', async ({ page, mundo }) => {
  // No list of photos is set. Other tests pass the check without one, so the failure here comes
  // from the customer's data and not from the photo.
  Object.assign(mundo.datos.clientes[0], { fotoEnrolada: '', debeEnGiros: ['rostro'] });
  await entrar(page);
  await pedirGiro(page);
  await boton(page, 'Continuar').click();
  await expect(page.getByText('No es posible proceder con el Giro.')).toBeVisible();
});

prueba(
  'a customer enrols the face with three photos, and then sends a giro',
  async ({ page, mundo }) => {
    // The reference is kept because the checks below read what the enrolment has changed in this
    // same object.
    const cliente = mundo.datos.clientes[0];
    Object.assign(cliente, { enrolado: false, debeEnGiros: ['rostro'] });
    mundo.datos.fotos = ['bien', 'bien', 'bien'];
    // After the first photo, the app chooses the poses at random. With 0, it always chooses "no smile" and
    // then "eyes open". The photos "bien" are right for both.
    await page.addInitScript(() => (Math.random = () => 0));
    await entrar(page);
    await boton(page, 'Giros').click();
    await expect(page).toHaveURL(/uso-biometria$/);
    await boton(page, 'Continuar').click();
    await expect(page.getByText('¡Correcto!')).toBeVisible();
    await boton(page, 'Continuar').click();
    await expect(page.getByText('¡Correcto!').nth(1)).toBeVisible();
    await boton(page, 'Continuar').click();
    // Only the first "Finalizar" gets the error. The second must succeed with the photos already
    // taken, without starting the enrolment again.
    await mundo.responder({ ruta: '/api/general/realizar-enrolamiento', estado: 409 });
    await boton(page, 'Finalizar').click();
    await responderAviso(page, 'Respuesta de prueba');
    expect(cliente.enrolado).toBe(false);
    await boton(page, 'Finalizar').click();
    await expect(page).toHaveURL(/submenu$/);
    expect(cliente.fotoEnrolada).toMatch(PNG);

    // The enrolment had three photos of its own. The face check of the giro needs just this one.
    mundo.datos.fotos = ['bien'];
    await pedirGiro(page, false);
    await boton(page, 'Continuar').click();
    await expect(page.getByText('está listo para ser enviado')).toBeVisible();
    await boton(page, 'Enviar Giro').click();
    await responderAviso(page, 'Tu giro para PRÓSPERO ya está disponible.', 'Finalizar');
  },
);

prueba('a customer who changes a beneficiary enrols with two photos', async ({ page, mundo }) => {
  const cliente = mundo.datos.clientes[0];
  cliente.enrolado = false;
  // The sent giros get the current date, so that the search by dates below can find the pending
  // one.
  cliente.girosEnviados.forEach((giro) => (giro.fecha = new Date()));
  // The first photo passes, the second is refused, and "Repetir" takes the third. Two good photos
  // are enough on this path, while the menu "Giros" asks for three.
  mundo.datos.fotos = ['bien', 'otra persona', 'bien'];
  await page.addInitScript(() => (Math.random = () => 0));
  await entrar(page);
  await boton(page, 'Giros').click();
  // The menu "Giros" first asks the customer to enrol the face. A customer who goes back can still look at the
  // giros that they have sent.
  await expect(page).toHaveURL(/uso-biometria$/);
  await retroceder(page);
  await boton(page, 'Histórico Giros').click();
  await elegirFecha(page, 'Fecha de inicio');
  await elegirFecha(page, 'Fecha de fin');
  await boton(page, 'Consultar').click();
  await page.getByRole('row').filter({ hasText: 'PENDIENTE' }).getByRole('button').click();
  await boton(page, 'Cambiar beneficiario').click();
  await expect(page).toHaveURL(/autenticacion-facial$/);
  await boton(page, 'Continuar').click();
  await expect(page.getByText('Correcto', { exact: true })).toBeVisible();
  await boton(page, 'Continuar').click();
  await expect(page.getByText('No es posible continuar con el proceso.')).toBeVisible();
  await boton(page, 'Repetir').click();
  await boton(page, 'Finalizar').click();
  await expect(page).toHaveURL(/consulta-nuevo-beneficiario$/);
  expect(cliente.enrolado).toBe(true);

  // Going back and pressing "Finalizar" again must lead on without a second enrolment, which the
  // count of requests confirms.
  await page.goBack();
  await boton(page, 'Finalizar').click();
  await expect(page).toHaveURL(/consulta-nuevo-beneficiario$/);
  expect(await mundo.peticiones('/api/general/realizar-enrolamiento')).toHaveLength(1);
});

prueba('a photo authorises a postal transfer', async ({ page, mundo }) => {
  mundo.datos.clientes[0].debeEnGiros = ['rostro'];
  await entrar(page);
  await abrirEn(page, 'ingresar-beneficiario');
  await elegir(page, 'selectTipoDocumento', 'Cédula de ciudadanía');
  await campo(page, 'Número Documento *').pressSequentially('1020304050');
  await boton(page, 'Continuar').click();
  await campo(page, 'Ingresa el Valor a Transferir').pressSequentially('20000');
  await campo(page, 'Ingresa el Valor a Transferir').blur();
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'te tomaremos una foto');
  await boton(page, 'Continuar').click();
  await expect(page.getByText('La TRANSFERENCIA para BRUNO')).toBeVisible();
  const AGENCIA = 'api/giros/initPantallaTransferencia';
  // The first "Transfiere" fails. The second must work from the same page, without another photo.
  await mundo.responder({ ruta: AGENCIA, estado: 409 });
  await boton(page, 'Transfiere').click();
  await responderAviso(page, 'Respuesta de prueba');
  await boton(page, 'Transfiere').click();
  await responderAviso(page, 'Tu transferencia para BRUNO', 'Finalizar');
  await expect(page).toHaveURL(/inicio$/);
});

prueba('the camera takes no photo after the customer has gone back', async ({ page, mundo }) => {
  mundo.datos.clientes[0].debeEnGiros = ['rostro'];
  await entrar(page);
  await pedirGiro(page);
  await boton(page, 'Continuar').click();
  // The camera page must be open before the test goes back, otherwise no countdown would be left
  // running.
  await expect(page).toHaveURL(/capturar-foto-web$/);
  await retroceder(page);
  await expect(page).toHaveURL(/uso-biometria$/);
  // Checking the address at once would prove nothing, because a late photo would change it only
  // afterwards. The pause gives a leftover countdown the time to end.
  await page.waitForTimeout(4000);
  await expect(page).toHaveURL(/uso-biometria$/);

  // On the page with the finished photo, the back button skips the camera page.
  await boton(page, 'Continuar').click();
  await expect(boton(page, 'Enviar Giro')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/uso-biometria$/);

  await page.evaluate(() => {
    // `mediaDevices` is read-only, so a plain assignment would not replace it. An own property on
    // `navigator` hides it, as in a browser without access to a camera.
    Object.defineProperty(navigator, 'mediaDevices', { value: undefined });
  });
  await boton(page, 'Continuar').click();
  await responderAviso(page, 'Por favor conecte su Cámara Web.');
  await expect(page).toHaveURL(/submenu$/);
});

prueba('a lost connection does not count as a failed photo', async ({ page, context, mundo }) => {
  mundo.datos.clientes[0].debeEnGiros = ['rostro'];
  await entrar(page);
  await pedirGiro(page);
  // Lets the app finish loading before the connection is cut, so that the test meets a lost
  // connection and not a half-loaded page.
  await page.waitForLoadState('networkidle');
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/capturar-foto-web$/);
  await context.setOffline(true);
  // Wait longer than the countdown of the camera. Below the page "SIN CONEXIÓN", the app must not take a photo.
  await page.waitForTimeout(5000);
  await expect(page.locator('page-validar-foto')).toHaveCount(0);

  // Three failed photos block the customer. Photos that never reached the face service must not count.
  await page.route('**/rostro/**', (ruta) => ruta.abort());
  // The requests to the face service are already being aborted when the connection returns, so the
  // first photo fails as well.
  await context.setOffline(false);
  for (let fotos = 1; fotos <= 3; fotos++) {
    await expect(page.getByText('por un problema de conexión')).toHaveCount(fotos);
    // The third message is on the page by now. The route must be removed before "Repetir", so that
    // the fourth photo gets through.
    if (fotos === 3) await page.unroute('**/rostro/**');
    await boton(page, 'Repetir').click();
  }
  await expect(boton(page, 'Enviar Giro')).toBeVisible();
  expect(await intentosInformados(mundo)).toEqual([]);
});

prueba(
  'a wrong clock or missing keys do not count as a failed photo',
  async ({ page, mundo, admitir }) => {
    mundo.datos.clientes[0].debeEnGiros = ['rostro'];
    // Puts the clock ten minutes ahead before the app logs in. This changes the date that the app
    // reads, while its timers keep running normally.
    await page.clock.setSystemTime(Date.now() + 10 * 60_000);
    await entrar(page);
    admitir(/lacks the access to the face service/);
    const ruta = '/api/general/abrir-pantalla-biometria-facial';
    // The answer contains a region but no keys. The customer must see a notice and still be able
    // to go on to the photo.
    await mundo.responder({ ruta, cuerpo: { regionAmazon: 'demo' } });
    await pedirGiro(page);
    await responderAviso(page, 'Estamos presentando inconvenientes');
    await boton(page, 'Continuar').click();
    // Three failed photos block the customer. A photo must not count as failed if the face service rejects it
    // because the phone's clock is wrong.
    for (let fotos = 1; fotos <= 3; fotos++) {
      await expect(page.getByText('revisa la fecha y la hora')).toHaveCount(fotos);
      // The clock is put right after the third refusal and before "Repetir", so the fourth photo
      // is accepted. With three refusals counted, the customer would be blocked by then.
      if (fotos === 3) await page.clock.setSystemTime(Date.now());
      await boton(page, 'Repetir').click();
    }
    await expect(boton(page, 'Enviar Giro')).toBeVisible();
    expect(await intentosInformados(mundo)).toEqual([]);
  },
);

prueba('a phone takes the photo with its own camera', async ({ page, mundo }) => {
  mundo.datos.clientes[0].debeEnGiros = ['rostro'];
  await abrirEnTelefono(page, 'ios');
  await entrar(page);
  await pedirGiro(page);
  await boton(page, 'Continuar').click();
  await expect(page).toHaveURL(/capturar-foto-movil$/);

  // A phone call puts the app into the background for a moment.
  const camara = page.locator('#__camara');
  // The camera must be open before the app is hidden, otherwise the interruption would not affect
  // it.
  await expect(camara).toBeAttached();
  const ocultar = (hidden: boolean) =>
    page.evaluate((value) => {
      // `hidden` is read-only, so an own property covers it. It must be configurable, because the
      // second call sets another value and would otherwise throw an error.
      Object.defineProperty(document, 'hidden', { configurable: true, value });
      // Changing the property doesn't make the browser send the event, so the app would not notice
      // anything without this line.
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
  await ocultar(true);
  await ocultar(false);
  await expect(page.getByText('está listo para ser enviado')).toBeVisible();
  // The natural size is that of the picture itself, whatever size the page shows it in. The photo
  // must be upright, 480 wide and 640 high.
  const foto = page.getByRole('img', { name: 'La foto que te tomamos' });
  expect(
    await foto.evaluate((imagen: HTMLImageElement) => [imagen.naturalWidth, imagen.naturalHeight]),
  ).toEqual([480, 640]);
});
