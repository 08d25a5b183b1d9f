// The drawings, each in a square of 64 by 64. `dibujar.mjs` sets their colours, so that the same drawing can
// be used on light and on dark backgrounds. Shapes have a pale fill with the class "s", a mint one with "m",
// and the colour of the lines with "p".

const peso = (x, y, escala = 1) =>
  `<path transform="translate(${x} ${y}) scale(${escala})" d="M3.6-3.2C2.4-5.4-3.5-5.4-3.5-2.4c0 3.4 7.2 1.4 7.2 4.8C3.7 5.4-2.7 5.4-4 3M0-7v2M0 5v2"/>`;

/**
 * Its centre is 30, 29, the point given to `peso`. Lines of length 1 look like dots because their
 * ends are round.
 */
const billete = `<rect class="s" x="6" y="14" width="48" height="30" rx="6"/>${peso(30, 29, 1.2)}<path d="M14 29h1M45 29h1"/>`;
/**
 * The flap comes first, so that the body covers its lower ends: the right one reaches y = 22 and
 * the body starts at 20. The slot at the right has no class and therefore no fill.
 */
const cartera = `<path class="s" d="M10 20c0-4 3-6 6-6h28c3 0 5 2 5 5v3"/><rect class="s" x="8" y="20" width="46" height="32" rx="6"/><path d="M54 31H42a5 5 0 0 0 0 10h12"/>`;
/**
 * Both discs and the sign share the centre 28, 28. Class "b" is white in the blue version but has
 * no fill in the white one, where the outer disc shows through.
 */
const moneda = `<circle class="s" cx="28" cy="28" r="22"/><circle class="b" cx="28" cy="28" r="14"/>${peso(28, 28, 1.3)}`;
const celular = `<rect class="s" x="15" y="6" width="30" height="52" rx="6"/><path d="M27 50h6"/>`;
/**
 * The steps of the zigzag must add up to the width of 34: 6 + 4 * 5.5 + 6. Otherwise the closing
 * line at the left would slant. The last text line is short to stay clear of a badge.
 */
const factura = `<path class="s" d="M13 8h34v48l-6-4-5.5 4-5.5-4-5.5 4-5.5-4-6 4z"/><path d="M21 19h18M21 28h18M21 37h8"/>`;
/**
 * The fold line starts and ends at 36, 8 and 48, 20, the two ends of the cut corner, so they must
 * change together.
 */
const documento = `<path class="s" d="M14 8h22l12 12v36H14z"/><path d="M36 8v12h12M22 30h16M22 39h10"/>`;
/**
 * The two lower rows leave out the third key, because the badge of `con` covers that place.
 */
const calculadora = `<rect class="s" x="13" y="7" width="36" height="50" rx="6"/><path d="M21 17h20v7H21zM22 34h1M31 34h1M40 34h1M22 42h1M31 42h1M22 50h1M31 50h1"/>`;
/**
 * Leaves the upper right empty for the two arcs of `llamada`. In `minutos` the badge covers the
 * lower right end.
 */
const auricular = `<path class="s" d="M20 9c-5 0-11 5-10 12 2 17 16 31 33 33 7 1 12-5 12-10l-12-8-6 5c-6-3-11-8-14-14l5-6z"/>`;
/**
 * Body and tail are one outline, so no line separates them. The body lies between y = 10 and 44,
 * with its middle at 27, where `mensaje` puts its dots.
 */
const burbuja = `<path class="s" d="M14 10h36a6 6 0 0 1 6 6v22a6 6 0 0 1-6 6H30L18 54V44h-4a6 6 0 0 1-6-6V16a6 6 0 0 1 6-6z"/>`;
/**
 * The arc goes from x = 14 to 50 with radius 18, so its centre is 32, 26, which the inner circle
 * uses too.
 */
const pinMapa = `<path class="s" d="M32 58C20 44 14 35 14 26a18 18 0 0 1 36 0c0 9-6 18-18 32z"/><circle class="m" cx="32" cy="26" r="7"/>`;
/**
 * `texto` is SVG markup, not plain text, and is inserted as it is. To fit the inner disc it must
 * stay within x = 20 to 44 and y = 18 to 42.
 */
const balota = (texto = '') =>
  `<circle class="s" cx="32" cy="32" r="24"/><circle class="b" cx="32" cy="30" r="12"/>${texto}`;
/**
 * Returns a star with five points around x, y, with its tips at distance `r`. `clase` sets the
 * fill, so that two stars can be stacked in different colours, as in the drawing `estrella`.
 */
const estrella = (x, y, r, clase = 'm') => {
  const puntos = Array.from({ length: 10 }, (_, i) => {
    // Even corners are tips and odd ones are notches: with r = 10 they lie 10 and 4.8 from the
    // centre.
    const radio = i % 2 ? r * 0.48 : r;
    // Steps of 36 degrees. Subtracting a quarter turn puts the first tip at the top, as y grows
    // downwards.
    const angulo = (Math.PI * i) / 5 - Math.PI / 2;
    // For `estrella(32, 34, 28)` the first two corners are 32.0 6.0 and 39.9 23.1.
    return `${(x + radio * Math.cos(angulo)).toFixed(1)} ${(y + radio * Math.sin(angulo)).toFixed(1)}`;
  });
  return `<path class="${clase}" d="M${puntos.join('L')}z"/>`;
};
/**
 * Each side is 9 + 10 + 9 = 28 high, with a half circle of radius 5 cut out of its middle.
 * `loteria` puts its star to the left of the dashes at x = 42.
 */
const boleta = `<path class="s" d="M8 18h48v9a5 5 0 0 0 0 10v9H8v-9a5 5 0 0 0 0-10z"/><path d="M42 20v3M42 30v4M42 41v3"/>`;
/**
 * The leaves meet at 32, 31. The stem is a path of its own without a class, since a fill would
 * also colour the area between the curve and its chord.
 */
const trebol = `<path class="m" d="M32 31c-4-6-14-6-14-13s11-8 14 0c3-8 14-7 14 0s-10 7-14 13zM32 31c-6-4-14 2-12 8s11 5 12-8c1 13 10 14 12 8s-6-12-12-8z"/><path d="M32 33c0 10 3 17 9 22"/>`;
/**
 * The lid overlaps the box by one unit and comes later, so it hides the box's upper edge. The
 * ribbon crosses both and therefore comes last.
 */
const regalo = `<rect class="s" x="12" y="28" width="40" height="28" rx="3"/><rect class="m" x="8" y="18" width="48" height="11" rx="3"/><path d="M32 18v38M32 18c-12 0-16-10-8-11 5 0 7 5 8 11 1-6 3-11 8-11 8 1 4 11-8 11z"/>`;

// Adds a mint badge with a sign, such as a plus or an arrow, at the lower right.
const con = (dibujo, marca) =>
  `${dibujo}<circle class="h" cx="47" cy="47" r="16"/><circle class="m" cx="47" cy="47" r="12"/>${marca}`;
/**
 * The signs for `con` are drawn around 47, 47, the centre of the badge, and must stay within its
 * radius of 12. Here both lines run from 41.5 to 52.5.
 */
const mas = '<path d="M41.5 47h11M47 41.5v11"/>';
const derecha = '<path d="M41.5 47h11M48 42.5l4.5 4.5-4.5 4.5"/>';
/**
 * The same arrow as `derecha` with x and y exchanged.
 */
const abajo = '<path d="M47 41.5v11M42.5 48l4.5 4.5 4.5-4.5"/>';
const bien = '<path d="M41.5 47.5l4 4 7-8"/>';
/**
 * Only the two hands, as the badge itself serves as the face.
 */
const reloj = '<path d="M47 40.5V47l4.5 3"/>';
/**
 * The lens is one unit to the upper left of the badge's centre, which makes room for the handle.
 */
const lupa = '<circle cx="46" cy="46" r="4.5"/><path d="M49.5 49.5l3.5 3.5"/>';
const lapiz = '<path d="M42 52l1-4 7-7 3 3-7 7z"/>';

/**
 * The disc is painted first, so the sign lies on top. `clase` must be one with a fill of its own,
 * such as "dr"; the sign brings its line colour with "g" or "w".
 */
const disco = (clase, dibujo) => `<circle class="${clase}" cx="32" cy="32" r="28"/>${dibujo}`;

/**
 * The keys are the names that lista.mjs uses. The values are markup without an `svg` tag, because
 * size and colour class are added there. Later shapes cover earlier ones, so their order matters.
 * The strings are built when the module loads, so the parts must be defined above.
 */
export const figuras = {
  giro: con(billete, derecha),
  retiro: con(billete, abajo),
  efectivo: con(moneda, abajo),
  cobro: con(cartera, abajo),
  llego: con(billete, bien),
  cuesta: con(calculadora, peso(47, 47)),
  envio: `<path class="s" d="M7 30 57 9 45 55 30 41z"/><path class="m" d="M57 9 30 41v15l7-8.5"/>`,
  recarga: con(cartera, mas),
  recargaCelular: con(celular, mas),
  pago: con(factura, bien),
  historial: con(factura, reloj),
  historialGiros: con(billete, reloj),
  movimientos: `<rect class="s" x="8" y="8" width="48" height="48" rx="8"/><path d="M24 20v24M18 26l6-6 6 6M41 44V20M35 38l6 6 6-6"/>`,
  servicios: `<path class="s" d="M22 44c0-6-8-9-8-20a18 18 0 0 1 36 0c0 11-8 14-8 20z"/><path class="m" d="M23 44h18v6a4 4 0 0 1-4 4H27a4 4 0 0 1-4-4z"/><path d="M32 44V30M27 26l5 4 5-4"/>`,
  paquete: `<path class="s" d="M32 6l23 12v27L32 58 9 45V18z"/><path class="m" d="M32 6l23 12-23 12L9 18z"/><path d="M32 30v28"/>`,
  minutos: con(auricular, reloj),
  internet: `<path d="M6 26c15-14 37-14 52 0M14 35c10-10 26-10 36 0M22 44c6-6 14-6 20 0"/><circle class="m" cx="32" cy="52" r="5"/>`,
  mensaje: `${burbuja}<path d="M20 27h.2M32 27h.2M44 27h.2" stroke-width="6"/>`,
  redes: `<path d="M20 32l24-15M20 32l24 15"/><circle class="s" cx="16" cy="32" r="9"/><circle class="m" cx="47" cy="15" r="8"/><circle class="m" cx="47" cy="49" r="8"/>`,
  entretenimiento: `<path class="s" d="M18 20h28c8 0 13 8 13 20 0 9-8 12-13 5l-3-5H21l-3 5c-5 7-13 4-13-5 0-12 5-20 13-20z"/><path d="M20 25v9M15.5 29.5h9"/><path class="m" d="M41 26.5a3 3 0 1 1 0 6 3 3 0 0 1 0-6z"/>`,
  donde: pinMapa,
  tienda: `<path class="s" d="M11 28v28h42V28"/><path class="m" d="M12 9h40l6 15c0 8-11 8-13 1-2 7-11 7-13 0-2 7-11 7-13 0-2 7-13 7-13-1z"/><path d="M26 56V40h12v16"/>`,
  usuario: `<path class="s" d="M9 57c0-13 10-20 23-20s23 7 23 20z"/><circle class="m" cx="32" cy="20" r="12"/>`,
  cedula: `<rect class="s" x="5" y="13" width="54" height="39" rx="6"/><circle class="m" cx="21" cy="28" r="6"/><path d="M12 44c1-9 17-9 18 0M38 25h13M38 33h13M38 41h8"/>`,
  candado: `<path d="M20 29v-9a12 12 0 0 1 24 0v9"/><rect class="s" x="12" y="28" width="40" height="29" rx="6"/><path class="m" d="M32 38a4 4 0 0 1 2 7.5V49h-4v-3.5A4 4 0 0 1 32 38z"/>`,
  ajustes: `<path d="M8 18h48M8 46h48"/><circle class="m" cx="24" cy="18" r="7"/><circle class="s" cx="42" cy="46" r="7"/><path d="M8 32h48"/><circle class="s" cx="34" cy="32" r="7"/>`,
  informacion: `<path class="m" d="M18 38h11l3 15a3 3 0 0 1-3 3h-4a3 3 0 0 1-3-2z"/><path class="s" d="M13 24h13L46 11v42L26 40H13a5 5 0 0 1-5-5v-6a5 5 0 0 1 5-5z"/><path d="M53 26c4 3 4 9 0 12"/>`,
  contactos: `<rect class="s" x="13" y="7" width="42" height="50" rx="6"/><path d="M8 18h9M8 32h9M8 46h9"/><circle class="m" cx="35" cy="25" r="6"/><path d="M25 45c0-11 20-11 20 0"/>`,
  transferir: `<path class="s" d="M8 15h30V6l18 14-18 14v-9H8z"/><path class="m" d="M56 39H26v-9L8 44l18 14v-9h30z"/>`,
  dados: `<rect class="s" x="7" y="22" width="34" height="34" rx="7"/><path class="m" d="M27 17l3-5a6 6 0 0 1 8-2l17 10a6 6 0 0 1 2 8L47 45l-6 2V28a6 6 0 0 0-6-6h-10z"/><path d="M16 31h.2M24 39h.2M32 47h.2" stroke-width="6"/>`,
  chance: balota('<path d="M30 25.5l3-2.5v14"/>'),
  chanceDoble: `<circle class="m" cx="42" cy="23" r="17"/><path d="M40 18l3-2v13"/><circle class="s" cx="23" cy="41" r="18"/><path d="M19 37c0-5 8-5 8 0 0 4-8 5-8 10h8"/>`,
  fortuna: trebol,
  estrella: estrella(32, 34, 28, 's') + estrella(32, 34, 13),
  loteria: `${boleta}${estrella(26, 32, 9)}`,
  luz: `<circle class="m" cx="32" cy="32" r="13"/><path d="M29 28l3.5-2.5V39"/><path d="M32 6v7M32 51v7M6 32h7M51 32h7M13.6 13.6l5 5M45.4 45.4l5 5M50.4 13.6l-5 5M18.6 45.4l-5 5"/>`,
  luzDos: `<circle class="s" cx="32" cy="32" r="25"/><circle class="m" cx="32" cy="32" r="13"/><path d="M29 28l3.5-2.5V39"/>`,
  boni: regalo,
  boniDos: con(regalo, mas),
  orbela: `<path class="s" d="M40 8a25 25 0 1 0 16 35A21 21 0 0 1 40 8z"/>${estrella(46, 24, 10)}`,
  acierto: `<circle class="s" cx="30" cy="34" r="24"/><circle class="b" cx="30" cy="34" r="14"/><circle class="p" cx="30" cy="34" r="3"/><path class="m" d="M30 34l16-16V8l10 10-10 0M46 18h10L46 8"/>`,
  balon: `<circle class="s" cx="32" cy="32" r="25"/><path class="m" d="M32 21l11 8-4 13H25l-4-13z"/><path d="M32 21V8M43 29l12-5M39 42l8 10M25 42l-8 10M21 29L9 24"/>`,
  regulador: `<path class="s" d="M32 6l22 8v16c0 14-9 23-22 28C19 53 10 44 10 30V14z"/><path d="M32 18v26M21 22h22M24 44h16M21 22l-5 11h10zM43 22l-5 11h10z"/>`,
  escaner: `<path d="M8 20V14a6 6 0 0 1 6-6h6M44 8h6a6 6 0 0 1 6 6v6M56 44v6a6 6 0 0 1-6 6h-6M20 56h-6a6 6 0 0 1-6-6v-6M20 20v10M28 20v10M36 20v10M44 20v10M20 44v-4M28 44v-4M36 44v-4M44 44v-4"/><path class="x" d="M6 35h52"/>`,
  huella: `<path d="M14 22C22 6 42 6 50 22M10 36c0-8 2-9 3-11M54 38c0-6 0-9-2-13M16 50c3-6 3-10 3-15 0-18 26-18 26 0 0 6 0 10-2 16M25 55c3-6 4-11 4-20 0-4 6-4 6 0 0 9-1 15-3 22"/>`,
  chat: `${burbuja}<path class="m" d="M22 22h20M22 31h12"/>`,
  llamada: `${auricular}<path class="x" d="M36 8c11 0 20 9 20 20M36 18c6 0 10 4 10 10"/>`,
  pqrsNueva: con(documento, lapiz),
  pqrsConsulta: con(documento, lupa),
  otros: `<rect class="s" x="8" y="8" width="20" height="20" rx="5"/><rect class="s" x="36" y="8" width="20" height="20" rx="5"/><rect class="s" x="8" y="36" width="20" height="20" rx="5"/><path class="x" d="M46 37v18M37 46h18"/>`,
  simulador: con(calculadora, '<path d="M45 43.5l3-2v11"/>'),
  resultados: con(boleta, lupa),
  vacio: `<path class="s" d="M8 34l8-20h32l8 20v16a6 6 0 0 1-6 6H14a6 6 0 0 1-6-6z"/><path class="b" d="M8 34h14c0 6 4 9 10 9s10-3 10-9h14"/><path class="x" d="M32 6v.2M20 7l1 1M44 7l-1 1"/>`,
  ayuda: `<circle class="s" cx="32" cy="32" r="26"/><path stroke-width="5" d="M24 26c0-11 16-11 16-1 0 7-8 6-8 13M32 46v.2"/>`,

  // Notices. Their discs are filled, so that they are also visible on dark blue screens.
  error: disco('dr', '<path class="w" d="M23 23l18 18M41 23L23 41"/>'),
  atencion: disco('ds', '<path class="g" d="M32 17v19M32 46v.2"/>'),
  pregunta: disco(
    'ca',
    '<path class="w" d="M23.5 25c0-11 17-11 17 0 0 7.5-8.5 7-8.5 14M32 46.5v.2"/>',
  ),
  noticia: disco('dv', '<path class="w" d="M32 29v17M32 18v.2"/>'),
  sinSenal: disco(
    'dc',
    '<path class="g" stroke-width="4" d="M15 29c10-10 24-10 34 0M22 37c6-6 14-6 20 0M32 46v.2M18 16l28 32"/>',
  ),
  actualizar: disco(
    'dm',
    '<path class="g" stroke-width="4.5" d="M32 16v22M23 30l9 9 9-9M20 47h24"/>',
  ),
  celebracion: `<path class="x" d="M7 15l4 3M32 1v4M57 15l-4 3M6 44l4-2M58 44l-4-2"/><g transform="translate(6.4 7.4) scale(.8)">${disco('dm', '<path class="g" d="M20 33l8.5 8.5L45 24"/>')}</g>`,
  aqui: `<path class="ca" d="M32 61C18 45 11 36 11 25a21 21 0 0 1 42 0c0 11-7 20-21 36z"/><circle class="cm" cx="32" cy="25" r="9"/>`,

  // The steps of a game, in their order
  pasoLoterias: `<rect class="s" x="5" y="10" width="24" height="20" rx="4"/><rect class="m" x="35" y="10" width="24" height="20" rx="4"/><rect class="s" x="5" y="36" width="24" height="20" rx="4"/><rect class="s" x="35" y="36" width="24" height="20" rx="4"/><path d="M42 20l4 4 7-8"/>`,
  pasoCifras: `<rect class="s" x="5" y="18" width="16" height="28" rx="4"/><rect class="s" x="24" y="18" width="16" height="28" rx="4"/><rect class="m" x="43" y="18" width="16" height="28" rx="4"/><path d="M12 28l2-1.5V38M29 29c0-4 6-4 6 0 0 3-6 5-6 9h6M48 27h6l-3.5 4c5 0 4 7 0 7-2 0-3-1-3-2"/>`,
  pasoNumeros: `<rect class="s" x="5" y="8" width="38" height="14" rx="4"/><rect class="s" x="5" y="25" width="38" height="14" rx="4"/><rect class="s" x="5" y="42" width="38" height="14" rx="4"/><path d="M12 15h10M12 32h16M12 49h7"/><path class="m" d="M55 17L46 34h7l-3 13 10-17h-7z"/>`,
  pasoValor: `<ellipse class="s" cx="26" cy="47" rx="19" ry="8"/><path class="s" d="M7 38v9M45 38v9"/><ellipse class="s" cx="26" cy="38" rx="19" ry="8"/><circle class="m" cx="42" cy="20" r="14"/>${peso(42, 20, 1.1)}`,
};

// The logo: a Q with an arrow as its tail.
export const simbolo =
  '<path class="u" d="M31 51A20 20 0 1 1 51 31"/><path class="v" d="M34 34l20 20M54 38.5V54H38.5"/>';
