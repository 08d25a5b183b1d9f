// The pictures of the app. The list at the end gives the path in public/assets and the content of each one:
//   dibujo(name, size)   a drawing from figuras.mjs, in blue on a transparent background
//   blanco(name, size)   the same in white, for dark backgrounds
//   losa(name, size)     the same in blue on a pale tile
//   letras(text)         a text on a coloured card
import { figuras, simbolo } from './figuras.mjs';

/**
 * Wraps markup into the record that dibujar.mjs reads. `ancho` and `alto` are pixels, while `caja`
 * sets the units of the content: at a size of 128, one of the 64 units is 2 pixels. `ropa` is the
 * class that chooses the colours in `pluma`.
 */
const lienzo = (ancho, alto, ropa, contenido, caja = '0 0 64 64') => ({
  ancho,
  alto,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${caja}" width="${ancho}" height="${alto}" class="${ropa}">${contenido}</svg>`,
});

function figura(nombre) {
  // Fails while the list is loading, before the browser starts. Otherwise a misspelled name would
  // put the word "undefined" into the markup.
  if (!figuras[nombre]) throw new Error(`figuras.mjs has no drawing "${nombre}"`);
  return figuras[nombre];
}

const dibujo = (nombre, lado = 128) => lienzo(lado, lado, 'azul', figura(nombre));
const blanco = (nombre, lado = 96) => lienzo(lado, lado, 'blanco', figura(nombre));
/**
 * The tile fills the square and the drawing shrinks to 44.8, so a shift of (64 - 44.8) / 2 = 9.6
 * centres it.
 */
const losa = (nombre, lado = 208) =>
  lienzo(
    lado,
    lado,
    'losa',
    `<rect class="fondo" width="64" height="64" rx="15"/><g transform="translate(9.6 9.6) scale(.7)">${figura(nombre)}</g>`,
  );

/**
 * Pairs of card colour and text colour. Adding or removing a pair changes the colours of cards
 * without a `tono`, which depend on the number of pairs.
 */
const tonos = [
  ['#e6eefa', '#002a87'],
  ['#dcf8f2', '#005a48'],
  ['#fff0d1', '#6b4100'],
  ['#f0e8fb', '#4a2a86'],
  ['#fde8ea', '#8c1427'],
];

function letras(texto, ancho = 240, alto = 144, tono) {
  // Only very wide cards keep one line: 960 by 240 does, since 960 > 720. On the others each word
  // gets its own line.
  const renglones = ancho > alto * 3 ? [texto] : texto.split(' ');
  const largo = Math.max(...renglones.map((r) => r.length));
  // The smallest of three limits wins: the height, the width at about 0.6 of the size for each
  // letter, and the room for all lines. "Universidad" on 240 by 144 allows 49, 206.4 / 6.6 = 31.3
  // and 115.2, so its width decides.
  const cuerpo = Math.min(
    alto * 0.34,
    (ancho * 0.86) / (largo * 0.6),
    (alto * 0.8) / renglones.length,
  );
  // The sum of the character codes gives a text the same colours in each run: "ETB" adds up to
  // 219, and 219 % 5 = 4 is the last pair.
  const suma = [...texto].reduce((n, letra) => n + letra.charCodeAt(0), 0);
  // `??` and not `||`, because 0 is a valid `tono`.
  const [fondo, tinta] = tonos[(tono ?? suma) % tonos.length];
  const textos = renglones.map((renglon, i) => {
    // Spreads the lines evenly around the middle. `y` is the baseline, so 0.35 of the size is
    // added to centre the letters themselves. Two lines of size 48.96 on a height of 144 get 62.7
    // and 115.6.
    const y = alto / 2 + (i - (renglones.length - 1) / 2) * cuerpo * 1.08 + cuerpo * 0.35;
    // The text goes into the markup as it is, so it must not contain `<` or `&`.
    return `<text x="${ancho / 2}" y="${y}" font-size="${cuerpo}" fill="${tinta}">${renglon}</text>`;
  });
  const tarjeta = `<rect width="${ancho}" height="${alto}" rx="${alto * 0.12}" fill="${fondo}"/>`;
  return lienzo(ancho, alto, 'letras', tarjeta + textos.join(''), `0 0 ${ancho} ${alto}`);
}

/**
 * The box of 168 by 64 has the same proportions as 504 by 192, so each unit is 3 pixels. `ropa`
 * colours the symbol and the text together.
 */
const marca = (ropa) =>
  lienzo(
    504,
    192,
    `marca ${ropa}`,
    `${simbolo}<text x="69" y="30">Quenda</text><text x="69" y="55">Rozaz</text>`,
    '2 0 168 64',
  );

/**
 * `radio` is in units of the box, not pixels: 14 is 10.5 pixels at a side of 48. The shift brings
 * the point 32.5, 32.5 of the symbol to the centre at any scale: with 0.8 it is 32 - 26 = 6.
 */
const icono = (lado, radio, escala) =>
  lienzo(
    lado,
    lado,
    'marca clara',
    `<rect class="cielo" width="64" height="64" rx="${radio}"/><g transform="translate(${32 - 32.5 * escala} ${32 - 32.5 * escala}) scale(${escala})">${simbolo}</g>`,
  );

// The app repeats this picture as a background, so no shape may cross the edge.
function confeti() {
  const colores = ['#2be0c0', '#9ec2e4', '#ffc24b', '#4e8ef7', '#fff'];
  // A fixed start instead of `Math.random()` gives the same picture in each run. It must not be 0,
  // or the sequence would stay at 0.
  let azar = 7;
  // Advances `azar` and returns a number from 0 to n - 1. The first step is 7 * 48271 = 337897,
  // and % 36 gives 1. Adding or moving a call changes the results of those after it.
  const tirar = (n) => (azar = (azar * 48271) % 2147483647) % n;
  const piezas = Array.from({ length: 36 }, (_, i) => {
    // One piece for each cell of a grid of 6 by 6. Centres lie between 24 and 24 + 390 + 35 = 449,
    // and no shape reaches 16 units from its centre, so all stay inside 480. Neighbours are at
    // least 43 apart and can't touch.
    const [x, y] = [24 + (i % 6) * 78 + tirar(36), 24 + Math.floor(i / 6) * 78 + tirar(36)];
    // The shapes are drawn around 0, 0, so that they turn in place. As 6 is a multiple of 3, each
    // column has a single kind.
    const forma = [
      '<circle r="7"/>',
      '<rect x="-15" y="-4.5" width="30" height="9" rx="4.5"/>',
      '<path d="M0-12L12 9H-12z"/>',
    ][i % 3];
    return `<g fill="${colores[tirar(5)]}" transform="translate(${x} ${y}) rotate(${tirar(180)})">${forma}</g>`;
  });
  return lienzo(480, 480, 'confeti', piezas.join(''), '0 0 480 480');
}

/**
 * The large circles extend past the edges and are cut off there. The font size is in `style`
 * because an attribute would lose against the 27px of `.marca text`.
 */
const presentacion = () =>
  lienzo(
    720,
    1280,
    'marca clara',
    `<rect width="720" height="1280" fill="#002589"/>
     <g class="halo"><circle cx="610" cy="190" r="330"/><circle cx="610" cy="190" r="210"/><circle cx="90" cy="1130" r="290"/><circle cx="90" cy="1130" r="170"/></g>
     <g transform="translate(270 480) scale(2.8)">${simbolo}</g>
     <text x="360" y="765" text-anchor="middle" style="font-size:76px">Quenda Rozaz</text>`,
    '0 0 720 1280',
  );

/**
 * Turns names into entries: `btnGiros: 'giro'` in the folder `imgs` becomes `imgs/btnGiros.png`.
 * `hacer` gets only the value, so a function passed directly, such as `dibujo`, uses its default
 * size.
 */
const cada = (carpeta, textos, hacer) =>
  Object.fromEntries(Object.entries(textos).map(([n, t]) => [`${carpeta}/${n}.png`, hacer(t)]));

/**
 * The ending of a path decides its format in dibujar.mjs: `.svg` is saved as markup, `.ico` is
 * wrapped as an icon and the rest are PNG. Several groups may share a folder, but if a path occurs
 * twice, the later entry silently replaces the earlier one.
 */
export const lista = {
  'icon/favicon.ico': icono(48, 14, 0.8),
  'imgs/logo.png': icono(512, 0, 0.62),
  'imgs/logo_quenda.png': marca('oscura'),
  'imgs/logo_quenda_blanco.png': marca('clara'),
  'imgs/presentacion.png': presentacion(),
  'imgs/confeti.png': confeti(),

  ...cada(
    'iconos/alerta',
    {
      icono_actualizacion: 'actualizar',
      icono_mas_informacion: 'atencion',
      icono_popup_confirmacion: 'pregunta',
      icono_popup_error: 'error',
      icono_popup_informacion: 'noticia',
      icono_problemas_conexion: 'sinSenal',
    },
    (n) => dibujo(n, 192),
  ),
  'imgs/alertas/advertencia.png': dibujo('noticia', 192),
  'imgs/confirmacion.png': dibujo('celebracion', 192),
  'imgs/vacio.png': dibujo('vacio', 192),
  'iconos/ayuda/icono_mas_informacion.png': dibujo('ayuda', 72),
  'iconos/icono_escaner.png': dibujo('escaner'),
  'iconos/icono_huella.png': dibujo('huella', 192),

  // Side menu
  ...cada(
    'iconos/menu',
    {
      'icon-menu-tu-cuenta': 'usuario',
      'icon-menu-informacion-personal': 'cedula',
      'icon-menu-cambiar-clave': 'candado',
      'icon-menu-configura-giros': 'ajustes',
      'icon-menu-info-importante': 'informacion',
      'icon-menu-donde-estamos': 'donde',
    },
    (n) => dibujo(n, 90),
  ),

  // Options of the home page and its submenus, games, notices
  ...cada(
    'iconos/menu',
    {
      icono_apuestas: 'dados',
      icono_bis_acierto: 'acierto',
      icono_boni_mas_1: 'boni',
      icono_bonimas: 'boni',
      icono_bonimas2: 'boniDos',
      icono_chance: 'chance',
      icono_chance_Fortuno: 'fortuna',
      icono_chance_bina: 'chanceDoble',
      icono_cobrar_giros: 'cobro',
      icono_consultas: 'resultados',
      icono_contactos: 'contactos',
      icono_cuanto_cuesta_mi_giro: 'cuesta',
      icono_donde_estamos: 'donde',
      icono_envia: 'envio',
      icono_giros: 'giro',
      icono_historico_giros: 'historialGiros',
      icono_loteria: 'loteria',
      icono_lumichance: 'luz',
      icono_lumichance2: 'luzDos',
      icono_minutos: 'minutos',
      icono_monevo: 'efectivo',
      icono_movimientos: 'movimientos',
      icono_orbela: 'orbela',
      icono_pagos: 'pago',
      icono_paquetes: 'paquete',
      icono_paquetes_y_minutos: 'recargaCelular',
      icono_pata_legal: 'regulador',
      icono_pines: 'entretenimiento',
      icono_pqrs: 'chat',
      icono_recarga_celular: 'recargaCelular',
      icono_recarga_de_saldo: 'recarga',
      icono_recarga_jugalia: 'balon',
      icono_recaudos: 'servicios',
      icono_retira: 'retiro',
      icono_transferencias: 'transferir',
      icono_ultimas_transacciones: 'historial',
      icono_vireno: 'estrella',
      icono_ya_llego_mi_giro: 'llego',
    },
    dibujo,
  ),
  'iconos/menu/icono_orbela_blanco.png': blanco('orbela'),

  // The contents of a package. The row of the chosen package is dark, so it needs the white ones.
  ...cada(
    'iconos/paquetes',
    {
      'icono-minutos': 'minutos',
      'icono-sms': 'mensaje',
      'icono-internet': 'internet',
      'icono-redes-sociales': 'redes',
    },
    (n) => dibujo(n, 72),
  ),
  ...cada(
    'iconos/paquetes',
    {
      'icono-minutos-wh': 'minutos',
      'icono-sms-wh': 'mensaje',
      'icono-internet-wh': 'internet',
      'icono-redes-sociales-wh': 'redes',
    },
    (n) => blanco(n, 72),
  ),

  // Menu options that the app itself defines
  ...cada(
    'imgs',
    {
      'Boton-CuantoCuestamiGiro': 'cuesta',
      'Boton-YallegomiGiro': 'llego',
      Boton_DondeEstamos: 'donde',
      'btn-otros-servicios': 'otros',
      btnApuesta: 'dados',
      btnColocarPQRS: 'pqrsNueva',
      btnCompraPin: 'recarga',
      btnConsultarPQRS: 'pqrsConsulta',
      btnConsultas: 'movimientos',
      btnGiros: 'giro',
      btnMovimientoCompraPin: 'historial',
      btnRecargas: 'recargaCelular',
      'donde-estamos': 'tienda',
      'ico-simulador-chance': 'simulador',
      'icono-bis-acierto': 'acierto',
      'icono-chance': 'chance',
      'icono-historicogiros': 'historialGiros',
      'icono-live-chat': 'chat',
      'icono-loteria': 'loteria',
      'icono-loteria-qn': 'loteria',
      'icono-orbela': 'orbela',
      'icono-resultados': 'resultados',
      'te-Llamamos': 'llamada',
    },
    dibujo,
  ),
  'imgs/icon_imagen_jugalia.svg': dibujo('balon'),
  'imgs/maps/aqui_estoy.png': dibujo('aqui', 48),

  ...cada(
    'imgs/como-jugar/bis-acierto',
    { paso1: 'pasoLoterias', paso2: 'pasoCifras', paso3: 'pasoNumeros', paso4: 'pasoValor' },
    (n) => losa(n, 320),
  ),

  'imgs/icono_pse.png': letras('PSE', 160, 96, 0),
  'imgs/PAYU_LOGO_LIME.png': letras('PayU', 160, 96, 0),
  'imgs/sp-indus-comercio.png': letras('Industria y Comercio', 960, 240, 0),

  ...cada(
    'imgs/operadores',
    {
      amazon: 'Amazon',
      avantel: 'Avantel',
      claro: 'Claro',
      conectame: 'Conéctame',
      directtv: 'DirecTV',
      etb: 'ETB',
      exito: 'Éxito',
      flashmobile: 'Flash Mobile',
      kalleymóvil: 'Kalley Móvil',
      marca00464: 'Marca 00464',
      movistar: 'Movistar',
      stech: 'Stech',
      telefonicadepereira: 'Telefónica de Pereira',
      tigo: 'Tigo',
      uff: 'Uff',
      unicorn: 'Unicorn',
      virginmobile: 'Virgin Mobile',
      wings_col: 'Wings',
      wom: 'WOM',
    },
    (t) => letras(t),
  ),
  ...cada(
    'iconos/pines',
    {
      freefire: 'Free Fire',
      imvu: 'IMVU',
      netflix: 'Netflix',
      noggin: 'Noggin',
      office: 'Office',
      psn: 'PSN',
      rixty: 'Rixty',
      spotify: 'Spotify',
      xbox: 'Xbox',
    },
    (t) => letras(t),
  ),
  ...cada(
    'iconos/recaudos',
    {
      icono_acueducto: 'Acueducto',
      icono_catalogo: 'Catálogo',
      icono_credito: 'Crédito',
      icono_energia: 'Energía',
      icono_gas: 'Gas',
      icono_seguros: 'Seguros',
      icono_telefonia: 'Telefonía',
      icono_television: 'Televisión',
      icono_universidad: 'Universidad',
    },
    (t) => letras(t),
  ),
  ...cada(
    'imgs/logos',
    {
      corvalia: 'Corvalia',
      'red-aliada': 'Red aliada',
      talgensa: 'Talgensa',
      transcaribe: 'TransCaribe',
    },
    (t) => letras(t, 300, 120, 0),
  ),
};
