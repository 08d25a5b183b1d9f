/**
 * The texts that the back end configures. The app requests them by number when it needs them.
 * - "{sitio}" becomes the address of the simulator.
 * - The app replaces "{0}" and "[valor]", and splits some texts at "|".
 * - "ON" turns a feature of the app on.
 */
export interface Texto {
  /**
   * The one required field. `textoNumero` puts a plain string, or the result of a function, into
   * this field and leaves the others unset. It may be empty: texts 51 and 93 pass '' here and
   * carry their wording in `mensajeEspecial`.
   */
  mensaje: string;
  /** A version of the text in which `palabra` is a link to `url`. */
  mensajeEspecial?: string;
  /**
   * The words that carry the link. In text 51 this is 'Jugalia', which stands inside '¿Quieres ir
   * ahora a Jugalia para usar tu recarga?'. If you reword such a sentence, keep the two the same,
   * including accents and capitals.
   */
  palabra?: string;
  /**
   * A value here doesn't imply a link in the text: `conLogo` sets `url` but no `palabra`. Both
   * helpers start it with "{sitio}", so no entry holds a fixed host.
   */
  url?: string;
  /**
   * The address of an SVG image. Only `conLogo` sets it, so the answer for the other texts has an
   * empty `icono`.
   */
  icono?: string;
}

/**
 * `mensaje` also becomes `mensajeEspecial`, so a reader of either field gets the same sentence.
 * Texts 51 and 93 need different values. They pass an empty message, spread the result and then
 * set `mensajeEspecial`. That order matters, because a spread placed after the field would
 * overwrite it with ''.
 */
function conEnlace(mensaje: string, palabra: string, ruta: string): Texto {
  // Only `${ruta}` is filled in here. "{sitio}" has no dollar sign, so it stays in the string as a
  // placeholder. '/paginas/descarga' gives '{sitio}/paginas/descarga'. Nothing adds a slash
  // between the two parts, so `ruta` must begin with one.
  return { mensaje, mensajeEspecial: mensaje, palabra, url: `{sitio}${ruta}` };
}

/**
 * The name of the gateway is both the message and the source of the file name, so a new spelling
 * of the name also changes which image is requested. The image must exist under the derived name.
 */
function conLogo(mensaje: string): Texto {
  // 'Place to Pay' becomes 'place to pay', then 'place-to-pay', and the icon is
  // '{sitio}/paginas/iconos/place-to-pay.svg'. `replaceAll` is needed because `replace` with a
  // string changes only the first space, which would give 'place-to pay'. Accents would stay in
  // the file name. The help page is the same for each gateway, and text 257 holds the same
  // address.
  return {
    mensaje,
    icono: `{sitio}/paginas/iconos/${mensaje.toLowerCase().replaceAll(' ', '-')}.svg`,
    url: '{sitio}/paginas/ayuda-pagos',
  };
}

/**
 * Text 99 turns this list into one JSON string,
 * '[{"nombre":"Recaudo"},{"nombre":"Referencia"},...]', so its `mensaje` must be parsed before
 * use. The order of the labels here is their order in that string.
 */
const ETIQUETAS_RECAUDO = [
  'Recaudo',
  'Referencia',
  'Identificación',
  'Cliente',
  'Número de transacción',
  'Valor pagado',
];

/**
 * Shared by text 90 and by the last case of text 149, so a change here reaches both. Text 229 has
 * its own shorter sentence about the IVA and doesn't follow this constant. The constants used
 * below must stay above `textos`, because its entries read them while the module loads.
 */
const NOTA_IVA = 'El valor de tu apuesta incluye el IVA. Los premios tienen los descuentos de ley.';

/**
 * A part of the text with which the back end rejects a top-up of Jugalia. The app turns this part into a link,
 * because text 93 contains the same words.
 */
export const SIN_CUENTA_JUGALIA = 'crear tu cuenta en Jugalia antes de recargarla';

/**
 * Chooses the wording from the other numbers in the same request. The numbers arrive as strings,
 * so compare with '162' and not with 162. The result is only a message: a text of this kind can't
 * carry a link or an icon.
 */
type PorPagina = (con: readonly string[]) => string;

/**
 * An entry is a plain message, an object with a link or an icon, or a function that is called anew
 * for each request. The objects are built once, when the module loads. Some amounts appear twice,
 * as bare digits and inside a sentence: '60000' in text 269 and '$60.000' in text 270. Nothing
 * derives one from the other, so change them together. The type promises a value for any number,
 * but a number without an entry gives `undefined`, which `textoNumero` checks.
 */
export const textos: Record<number, Texto | string | PorPagina> = {
  // Account opening and the scan of the ID card.
  1: 'Ubica el código de barras del respaldo de tu documento dentro del recuadro.',
  2: 'Escanea tu documento y llena tus datos más rápido',
  8: '¡Falta poco! Guardamos tus datos personales. Ahora cuéntanos a qué te dedicas.',
  23: '¿Seguro que quieres salir? Perderás los datos que no has guardado.',
  74: 'Leímos tu documento. Revisa que los datos estén correctos antes de continuar.',

  // Cash withdrawals and giros.
  7: 'Tienes un retiro pendiente',
  9: '¿Seguro que quieres cancelar tu retiro? El dinero vuelve a estar disponible en tu saldo.',
  10: 'Envía dinero para que lo cobren en cualquier agencia de la red, o recibe en tu saldo los giros que te envían.',
  12: '¿Quieres salir sin terminar esta transferencia?',
  13: 'Tu beneficiario todavía no recibe transferencias postales. ¿Quieres enviarle un giro para que lo reclame en una agencia?',
  29: 'Acércate a cualquiera de nuestras agencias con tu documento original y reclama tu dinero con la huella.',
  32: 'Para cambiar el valor cancelaremos el retiro pendiente y crearás uno nuevo. ¿Quieres continuar?',
  83: 'Tu giro para {0} ya está disponible. Lo puede reclamar en la agencia con su documento original.',
  84: 'Tu giro para {0} ya está disponible. Tenemos algo más para ti.',
  170: 'Cuéntanos si realizas <b>operaciones en moneda extranjera</b>, como importaciones, exportaciones o inversiones.',
  171: '¿En qué país las realizas?',
  172: 'Cuéntanos si tienes una <b>participación</b> del 5 % o más en alguna empresa.',
  173: 'Escribe los datos de la empresa',
  190: 'Si sales ahora, tu retiro no se hará. ¿Quieres continuar?',
  191: 'Si sales ahora, tu giro no se enviará. ¿Quieres continuar con la declaración?',
  192: 'Tu dinero está listo. Lo puedes reclamar con tu documento original.',
  193: 'Para retirar tu dinero debes actualizar tu información.',
  194: 'Para enviar giros debes actualizar tu información.',
  214: 'Es el número de identificación tributaria de la empresa, sin el dígito de verificación.',
  220: 'La razón social solo lleva letras y espacios, hasta 100.',

  175: 'El valor de tu giro debe ser mayor a cero.',

  // One-time codes, log-in and sign-up.
  15: 'Confirma tu correo electrónico',
  16: 'Enviamos un código de 4 dígitos a tu correo. Ingrésalo aquí:',
  120: 'Estás ingresando desde un dispositivo nuevo. Por tu seguridad te enviaremos un código de verificación.',
  121: 'Ingresa el código de 4 dígitos que enviamos a tu celular y a tu correo electrónico. Si no lo recibiste, pide otro.',
  122: 'Para continuar ingresa el código de 4 dígitos que enviamos a tu celular.',
  140: 'El número de documento y su confirmación no son iguales. Corrígelos para continuar.',
  141: 'Para crear tu cuenta ingresa el código de 4 dígitos que enviamos a tu celular y a tu correo electrónico.',
  153: 'Regístrate en minutos y maneja tu dinero desde el celular. Empieza con tu correo electrónico.',
  154: 'A este correo llegarán tus códigos de verificación y tus comprobantes. Revisa que esté bien escrito.',
  155: 'Ya tienes una cuenta Quenda Rozaz con otro número de celular. ¿Quieres pasarla al número que estás registrando?',
  241: 'Para proteger tu cuenta, ingresa el código de 4 dígitos que enviamos a tu celular y a tu correo electrónico.',

  // Personal data.
  27: 'Autorizo el tratamiento de mis datos personales conforme a la |Política de Tratamiento de Datos Personales|{sitio}/paginas/politica-datos| de Corvalia S.A.',
  36: conEnlace(
    'Acepto recibir información sobre ',
    'novedades y ofertas',
    '/paginas/terminos-comerciales',
  ),
  28: 'Autorizo que se registren mis datos para enviar giros, conforme a la |Política de Tratamiento de Datos Personales|{sitio}/paginas/politica-datos',
  178: 'indícanos desde qué fecha.',
  179: 'indícanos el cargo, y desde qué fecha lo ocupas.',
  180: 'Para enviar tu giro cuéntanos si eres una persona expuesta políticamente (PEP).',
  181: 'ON',
  182: 'Son personas expuestas políticamente quienes manejan recursos públicos u ocupan un cargo público, y también sus familiares cercanos.',
  212: 'indícanos desde qué fecha ocupa el cargo.',
  227: 'Escoge el país, el departamento y la ciudad de nacimiento que aparecen en tu documento.',

  // Balance and receipts.
  51: {
    ...conEnlace('', 'Jugalia', '/paginas/jugalia'),
    mensajeEspecial: '¿Quieres ir ahora a Jugalia para usar tu recarga?',
  },
  99: JSON.stringify(ETIQUETAS_RECAUDO.map((nombre) => ({ nombre }))),
  242: 'Es el dinero de una operación que todavía está en proceso. Cuando termine, se descuenta o vuelve a tu saldo disponible.',

  // Top-ups, packages and the betting account Jugalia.
  39: '¿Quieres salir sin terminar?',
  43: '¡Paquete activado!',
  44: '¿Seguro que quieres salir sin comprar un paquete?',
  47: 'El valor mínimo de la recarga es ${0}.',
  48: 'El valor máximo de la recarga es ${0}.',
  49: 'El código que ingresaste no es correcto. Revísalo o pide otro.',
  79: 'SMS|MENSAJES',
  80: 'INTERNET|GB|MB',
  81: 'REDES|WHATSAPP',
  82: 'MINUTOS',
  93: {
    ...conEnlace('', 'crear tu cuenta', '/paginas/jugalia'),
    mensajeEspecial: SIN_CUENTA_JUGALIA,
  },
  151: 'ON',
  174: 'ON',
  177: 'OFF',
  // Payment gateways.
  52: 'Vas a pagar tu recarga en la página de GLIC. Cuando termines volverás a la aplicación.',
  55: 'Autorizas a Place to Pay a procesar tu pago. Cuando termines volverás a la aplicación.',
  71: conLogo('GLIC'),
  72: conLogo('Place to Pay'),
  76: 'La pasarela no aprobó tu pago, así que no te cobramos nada. Puedes intentarlo de nuevo.',
  77: 'Tu banco no aprobó el pago de tu giro. Comunícate con él si ves el cobro en tu cuenta.',
  263: '{sitio}/paginas/condiciones-dinero-movil',
  75: 'Tu banco todavía no confirma el pago de tu giro. Te avisaremos a tu correo cuando lo haga.',
  254: 'N',
  255: 'Autorizo a <b>WOMPI S.A.S</b> a consultar mi información financiera y comercial.',
  257: '{sitio}/paginas/ayuda-pagos',
  261: conLogo('Wompi'),
  264: 'Tu navegador bloquea una consulta que necesitamos para recargar. Desactiva por un momento el bloqueo de anuncios.',
  265: 'No pudimos mostrarte la página de pagos. Intenta nuevamente en unos minutos.',

  // Bills and pins. On the page that also requests 162, text 102 asks whether the data are correct.
  // On the other pages it asks whether the customer wants to leave.
  102: (con) =>
    con.includes('162')
      ? 'Revisa tus datos antes de continuar. ¿Están correctos?'
      : 'Si sales ahora, tu factura no se pagará. ¿Quieres continuar con el pago?',
  152: 'ON',
  156: 'Número de documento|Nombre|Fecha límite del pago|Valor a pagar',
  157: 'Escribe el valor que quieres pagar y toca CONFIRMAR VALOR.',
  158: 'Tu saldo no alcanza para pagar esta factura. Recárgalo y vuelve a intentarlo.',
  159: 'Las dos lecturas del código de barras son diferentes. ¿Quieres escanearlo otra vez?',
  160: 'Este código de barras no es del servicio que escogiste. Escanea la factura otra vez.',
  162: 'Los campos con * son obligatorios.',
  163: 'Los números de referencia no son iguales.',
  164: 'Esta factura ya fue pagada.',
  207: 'Tu saldo no alcanza para comprar este pin. Recárgalo y vuelve a intentarlo.',
  209: 'Enviaremos el pin a tu correo electrónico y a tu celular.',
  211: '¿Seguro que quieres cancelar tu compra?',
  213: '¿Seguro que quieres salir sin comprar un pin?',

  // Games. Only 106, 107 and 176 are about something else: received giros and cash withdrawals.
  50: conEnlace(
    'Este juego está en la aplicación de tu celular. Descárgala y entra con tu mismo número.',
    'Descárgala',
    '/paginas/descarga',
  ),
  73: 'No pudimos confirmar que sigues en la ciudad donde armaste tu apuesta. No la vendimos: vuelve a empezar desde el inicio.',
  85: 'Escoge las dos loterías con las que juegas',
  86: 'Escoge cuántas cifras tienen los números de tu apuesta.',
  88: 'Tus cinco números juegan con las dos loterías. No puedes repetir la lotería.',
  89: 'Escribe cinco números distintos, o toca el botón de cada uno para tener uno al azar.',
  90: NOTA_IVA,
  91: 'RESUMEN DE LA APUESTA',
  92: 'Recuerda: ganas con dos de tus cinco números.',
  94: 'Recuerda: tus números juegan en los dos próximos sorteos.',
  98: 'En tu región, los números de 3 y 4 cifras se pueden combinar.',
  105: 'Pereira,Dosquebradas,Manizales,Chinchiná,Armenia,Calarcá,Risaralda,Caldas,Quindío',
  103: '¡BoniMás Exitoso!',
  104: 'TU APUESTA DE LUMICHANCE',
  106: 'Seleccione fecha|Fecha de inicio|Fecha de fin',
  107: 'Habilita pago automático|Si esta opción está inhabilitada, puedes consultar y seleccionar los giros que te han enviado para cobrarlos',
  108: 'Escoge las tres loterías con las que juegas',
  109: 'Digita tus tres números',
  110: 'TU CHANCE',
  111: 'Cada número juega con las tres loterías. No puedes repetir la lotería.',
  112: 'Escribe tres números distintos, o toca el botón de cada uno para tener uno al azar.',
  114: '1223',
  115: '1222',
  116: '¡Vireno y Chance Exitosos!',
  // Two summaries use text 117 for different headings. Only the summary of LumiChance also requests 131.
  117: (con) => (con.includes('131') ? 'TU CHANCE' : 'TU APUESTA DE VIRENO'),
  118: 'Este juego se vende junto con un chance. El valor de los dos se descuenta de tu saldo. ¿Quieres continuar?',
  119: '¿Quieres salir sin terminar? Perderás tu apuesta de Vireno y su chance.',
  125: 'El valor mínimo del chance que acompaña tu apuesta es $',
  126: 'No encontramos modalidades de este juego en tu ciudad. ¿Quieres continuar?',
  128: 'Tu apuesta de Vireno cuesta más de lo que escogiste. Su valor será $',
  129: 'Tu apuesta de Vireno cuesta menos de lo que escogiste. Su valor será $',
  131: '¡LumiChance y Chance Exitosos!',
  135: 'Ahora vas a armar el chance que acompaña tu apuesta. Pagas los dos juntos.',
  137: '¿Quieres salir sin terminar? Perderás tu apuesta de Lumichance y su chance.',
  138: 'Tu apuesta de Lumichance cuesta menos de lo que escogiste. Su valor será $',
  139: 'Tu apuesta de Lumichance cuesta más de lo que escogiste. Su valor será $',
  145: 'Busca tu número de la suerte',
  // Text 149 has three meanings. The other numbers in the request show which page asks.
  149: (con) => {
    // This test must come before the one for '90'. A request with both 90 and 91 gets the success
    // message. In the opposite order it would get the question about cancelling.
    if (con.includes('91')) return '¡Apuesta Exitosa!';
    // A request with 90 already receives `NOTA_IVA` under that number, so 149 is free to carry the
    // question. Without 90 and 91, text 149 is the note itself. That is also the result when `con`
    // is left out, because it is then an empty list.
    return con.includes('90') ? '¿Seguro que quieres cancelar tu apuesta?' : NOTA_IVA;
  },
  150: 'Escribe un número de cuatro cifras y búscalo, o toca el botón de al lado para escoger uno de los billetes que quedan.',
  176: conEnlace(
    'Para retirar tu dinero usa la aplicación en tu celular. Descárgala y entra con tu mismo número.',
    'Descárgala',
    '/paginas/descarga',
  ),
  202: conEnlace(
    'Orbela se juega desde la aplicación en tu celular. Descárgala y entra con tu mismo número.',
    'Descárgala',
    '/paginas/descarga',
  ),
  224: conEnlace(
    'Acepto los términos y condiciones de Orbela',
    'términos y condiciones',
    '/paginas/terminos-orbela',
  ),
  225: 'Antes de jugar Orbela debes aceptar sus condiciones.',
  226: conEnlace(
    'Autorizo el tratamiento de mis datos personales para participar en el juego',
    'tratamiento de mis datos personales',
    '/paginas/politica-datos',
  ),
  229: 'El valor de tu apuesta incluye el IVA.',
  230: '{sitio}/paginas/regulador',
  231: 'Cada apuesta va de $500 a $20.000.',
  232: 'Tu apuesta automática va de $1.000 a $20.000.',
  233: '500',
  234: '20000',
  235: '1000',
  236: 'El valor de la apuesta debe estar entre $500 y $20.000.',
  237: 'El valor total de tu tiquete debe ser de $1.000 o más, y cada apuesta de hasta $20.000.',
  238: 'No puedes apostar dos veces el mismo número con el mismo signo.',
  // Texts 239 and 240 have one meaning on the page that takes the bets, and another in the summary.
  // Only the first page also requests 231.
  239: (con) => `{sitio}/paginas/${con.includes('231') ? 'regulador' : 'orbela'}`,
  // Here the condition changes the kind of content as well as the wording: with 231 the message is
  // an address, without it a sentence with the placeholder "[valor]". Texts 239 and 240 must test
  // the same number. With 231 they give the pages 'regulador' and 'orbela'. Without it, 239 gives
  // 'orbela' and 240 gives the sentence.
  240: (con) =>
    con.includes('231')
      ? '{sitio}/paginas/orbela'
      : 'Tu apuesta por $[valor] está pendiente de aprobación. Te avisaremos cuando quede en firme.',
  243: 'Tienes una transacción pendiente. Podrás jugar Orbela cuando termine.',
  148: 'Resultados de la semana en tu ciudad.',
  244: 'Resumen de tu apuesta',
  245: '500',
  246: '8',
  247: '$50.000',
  253: 'Tu apuesta queda en firme cuando recibes el código de transacción.',
  262: 'Para jugar Orbela debes actualizar tu información.',
  269: '60000',
  270: 'El valor total de tu tiquete puede ser de hasta $60.000.',
};

/** `con` holds all the numbers of the request, because the meaning of some texts depends on them. */
export function textoNumero(identificador: string, _indice = 0, con: readonly string[] = []) {
  // The parameters have the order of a callback for `Array.map`, so `numeros.map(textoNumero)`
  // passes the whole list as `con`. The keys are numbers, so '093' finds text 93 too. An
  // identifier that isn't a number becomes `NaN`, finds no entry and ends in the error below.
  const texto = textos[Number(identificador)];
  // After this error the simulator answers 400, so the browser test that requested the text fails.
  if (texto === undefined) throw new Error(`There is no text ${identificador} in textos.ts`);
  // Brings the three kinds of entry to one shape. A function is called here with `con`, and its
  // result is wrapped like a plain string. The cast gives the wrapped message the optional fields
  // of `Texto`, which the destructuring needs in order to compile.
  const { mensaje, mensajeEspecial, url, palabra, icono } =
    typeof texto === 'object'
      ? texto
      : ({ mensaje: typeof texto === 'function' ? texto(con) : texto } as Texto);
  // The answer has all six fields, and those that an entry lacks are ''. Text 43 gives '¡Paquete
  // activado!' and four empty strings beside its number. `identificador` goes back exactly as it
  // was requested, as a string. "{sitio}", "{0}" and "[valor]" are still unreplaced in this
  // result.
  return {
    identificador,
    mensaje,
    mensajeEspecial: mensajeEspecial ?? '',
    url: url ?? '',
    palabra: palabra ?? '',
    icono: icono ?? '',
  };
}
