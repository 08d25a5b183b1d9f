/**
 * Builds SVG pictures as strings once, when the module loads. `escena` frames a large scene with a
 * gradient background, `icono` frames a small line drawing, and `letrero` writes a name in a box.
 * Their results fill two exported tables, where the last part of a request path, without its
 * extension, is the key. The helpers insert their arguments into the markup unescaped, so a title
 * with a double quote or a bare ampersand would break the picture. Shapes are painted in the order
 * in which they are written, so the later ones cover the earlier ones.
 */
function escena(titulo: string, cielo: [string, string], dibujo: string): string {
  // The gradient runs from the top left corner, with `cielo[0]`, to the bottom right one, with
  // `cielo[1]`. Each scene uses the same id `c`, which works while each picture is its own
  // document. If two were placed inline in one page, `url(#c)` would find the first gradient for
  // both.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 360" role="img" aria-label="${titulo}">
<defs><linearGradient id="c" x2="1" y2="1"><stop stop-color="${cielo[0]}"/><stop offset="1" stop-color="${cielo[1]}"/></linearGradient></defs>
<path fill="url(#c)" d="M0 0h640v360H0z"/>
${dibujo}
</svg>`;
}

/**
 * `recurso` serves these under `/paginas/noticias/`, and its pattern accepts only lowercase
 * letters and hyphens, so a key with a digit or an accent could not be reached. Related shapes
 * must move together. In `seguridad`, for example, the shield spans x 212 to 428 around the middle
 * at 320, its shaded half ends at 320, and its shadow is the same outline shifted by 10 and 14. In
 * `giros`, the phone's parts are placed relative to its corner at (330, 52), so the check mark's
 * centre at (75, 210) lands at (405, 262).
 */
export const noticias: Record<string, string> = {
  seguridad: escena(
    'Un escudo con candado',
    ['#002589', '#4e8ef7'],
    `
<g fill="#fff" opacity=".08"><circle cx="90" cy="60" r="110"/><circle cx="560" cy="330" r="150"/></g>
<path fill="#001a5e" opacity=".35" d="M330 62l108 38v84c0 70-46 112-108 134-62-22-108-64-108-134v-84z"/>
<path fill="#fff" d="M320 48l108 38v84c0 70-46 112-108 134-62-22-108-64-108-134V86z"/>
<path fill="#dbe8fb" d="M320 48v256c-62-22-108-64-108-134V86z"/>
<path fill="none" stroke="#002589" stroke-width="14" d="M292 168v-22a28 28 0 0 1 56 0v22"/>
<rect x="276" y="164" width="88" height="68" rx="12" fill="#002589"/>
<circle cx="320" cy="192" r="9" fill="#ffc845"/><path stroke="#ffc845" stroke-width="7" stroke-linecap="round" d="M320 198v14"/>
<g fill="#ffc845"><circle cx="150" cy="150" r="7"/><circle cx="492" cy="96" r="9"/><circle cx="508" cy="236" r="6"/><circle cx="168" cy="262" r="5"/></g>`,
  ),

  giros: escena(
    'Dinero que llega a un celular',
    ['#dbe8fb', '#9ec2e4'],
    `
<path fill="#fff" opacity=".5" d="M0 280c120-60 210-20 320-40s200-70 320-30v150H0z"/>
<path fill="none" stroke="#002589" stroke-width="5" stroke-dasharray="4 16" stroke-linecap="round" d="M96 214c60-130 150-150 236-70"/>
<g transform="translate(330 52)"><rect width="150" height="256" rx="22" fill="#001a5e"/>
<rect x="10" y="12" width="130" height="232" rx="14" fill="#fff"/>
<rect x="26" y="38" width="66" height="10" rx="5" fill="#9ec2e4"/><rect x="26" y="58" width="98" height="18" rx="9" fill="#002589"/>
<rect x="26" y="100" width="98" height="34" rx="10" fill="#e8f0fb"/><rect x="26" y="144" width="98" height="34" rx="10" fill="#e8f0fb"/>
<circle cx="75" cy="210" r="16" fill="#17a673"/><path fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" d="M68 210l5 6 10-12"/></g>
<g fill="#ffc845" stroke="#e0a100" stroke-width="5"><circle cx="98" cy="222" r="32"/><circle cx="196" cy="112" r="25"/><circle cx="286" cy="116" r="19"/></g>
<g fill="#7a5600" font-family="system-ui,sans-serif" font-weight="700" text-anchor="middle"><text x="98" y="234" font-size="34">$</text><text x="196" y="121" font-size="26">$</text><text x="286" y="123" font-size="20">$</text></g>`,
  ),

  agencias: escena(
    'Una agencia en la ciudad',
    ['#e8f0fb', '#bcd6f3'],
    `
<g fill="#9ec2e4"><path d="M0 300V170h70v-40h60v170zM510 300V150h60v-30h70v180z"/></g>
<path fill="#7fae6b" d="M0 296h640v64H0z"/><path fill="#5d6b85" d="M0 318h640v42H0z"/><path stroke="#fff" stroke-width="5" stroke-dasharray="34 26" d="M0 339h640"/>
<rect x="196" y="150" width="248" height="152" fill="#fff"/><rect x="196" y="150" width="248" height="34" fill="#002589"/>
<g><path fill="#4e8ef7" d="M188 184h44v26a22 22 0 0 1-44 0zM276 184h44v26a22 22 0 0 1-44 0zM364 184h44v26a22 22 0 0 1-44 0z"/><path fill="#fff" stroke="#dbe8fb" d="M232 184h44v26a22 22 0 0 1-44 0zM320 184h44v26a22 22 0 0 1-44 0zM408 184h44v26a22 22 0 0 1-44 0z"/></g>
<rect x="222" y="242" width="84" height="42" rx="4" fill="#bcd6f3"/><rect x="344" y="238" width="56" height="64" rx="4" fill="#273a81"/><circle cx="390" cy="272" r="4" fill="#ffc845"/>
<path fill="#e4483a" d="M320 26c27 0 48 21 48 47 0 35-48 71-48 71s-48-36-48-71c0-26 21-47 48-47z"/><circle cx="320" cy="73" r="18" fill="#fff"/>`,
  ),
};

/**
 * The drawing inherits the stroke and has no fill, so `trazo` needs only outlines. A line of
 * almost no length, such as `h.01` in `saldo`, shows as a dot because of the round caps. Unlike
 * the other two helpers, this one sets no label, so the page that shows the icon has to supply the
 * text.
 */
const icono = (trazo: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#002589" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round">${trazo}</svg>`;

/** An invented logo: the name of the gateway in a box. */
const letrero = (nombre: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 96" role="img" aria-label="${nombre}">
<rect width="240" height="96" rx="12" fill="#e6eefa"/>
<text x="120" y="59" fill="#002a87" font-family="system-ui,sans-serif" font-size="32" font-weight="800" text-anchor="middle">${nombre}</text></svg>`;

/**
 * The keys follow the same naming rule as those of `noticias`, but are served under
 * `/paginas/iconos/`. The entries differ in shape: line icons are square, signs are 240 by 96, and
 * `informacion` is a full 640 by 360 scene.
 */
export const iconos: Record<string, string> = {
  carta: icono('<path d="M3 6h18v12H3zM3 7l9 6 9-6"/>'),
  lugar: icono(
    '<path d="M12 21s7-6 7-11a7 7 0 0 0-14 0c0 5 7 11 7 11z"/><circle cx="12" cy="10" r="2.5"/>',
  ),
  saldo: icono(
    '<path d="M4 7h15a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h12v3"/><path d="M16 13h.01"/>',
  ),
  tarjeta: icono('<rect x="3" y="5" width="18" height="14" rx="2"/><path d="M3 10h18M7 15h4"/>'),
  telefono: icono(
    '<path d="M6 3h4l1.5 5-2.5 1.500a12 12 0 0 0 5.500 5.500L16 12.500l5 1.500v4a2 2 0 0 1-2 2A16 16 0 0 1 4 5a2 2 0 0 1 2-2z"/>',
  ),
  glic: letrero('GLIC'),
  'place-to-pay': letrero('PlacetoPay'),
  wompi: letrero('Wompi'),
  informacion: escena(
    'Información para los usuarios',
    ['#002589', '#4e8ef7'],
    `
<circle cx="320" cy="180" r="96" fill="#fff"/><circle cx="320" cy="136" r="13" fill="#002589"/><rect x="308" y="160" width="24" height="76" rx="12" fill="#002589"/>`,
  ),
};
