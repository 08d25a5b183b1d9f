/*
 * Checks the plain functions that choose the ways to find a bill, cut a barcode into its parts and
 * build the rows of additional data. They take data and return data, so no page is created. The
 * billers are partial objects cast to `ObjPago`, with only the properties that the tested function
 * reads, so a function that starts to read another property may need more data here.
 */
import { ObjPago } from 'src/services/recaudos/recaudos';
import { filasAdicionales, leerCodigo, modosDe } from './factura';

// Both "*" and a missing mask switch the barcode off, and other text such as "REF" switches it on.
it.each([
  [true, true, '*', ['ref', 'cc']],
  [false, true, '*', ['cc']],
  [false, false, 'REF', ['cb']],
  [false, false, '*', []],
  [false, false, undefined, []],
])('by reference %s, by document %s, barcode "%s": %j', (ref, cc, camposCodigoBarras, esperado) => {
  const concepto = {
    realizaConsulta: ref,
    consultaCedula: cc,
    conceptoDetalle: { camposCodigoBarras },
  };
  expect(modosDe({ concepto } as ObjPago).map(({ id }) => id)).toEqual(esperado);
});

// Leading zeros go, so 0012345678 gives 12345678, but a reference of only zeros keeps its last
// one. The date 00000000 doesn't exist in the calendar, so it gives an empty text.
it.each([
  ['0012345678', '00031700', '20240305', '12345678', '2024-03-05'],
  ['0000000000', '00031700', '00000000', '0', ''],
])(
  'reads a barcode with the reference %s, the amount %s and the date %s',
  (referencia, valor, fecha, numeroReferencia, fechaLimitePago) => {
    // This mask has no "^", so the match can start after the prefix "]C1".
    const leido = leerCodigo('77(\\d{10})(\\d{8})(\\d{8})', `]C177${referencia}${valor}${fecha}`);
    expect(leido).toEqual({ numeroReferencia, valor: 31_700, fechaLimitePago });
  },
);

it('the barcode of another biller gives no data', () => {
  expect(leerCodigo('^77(\\d{10})(\\d{8})(\\d{8})$', '8812345678')).toBeUndefined();
});

it('a password of the biller is not shown', () => {
  const concepto = {
    ldatoAdicional: [
      { Descripcion: 'USUARIO', typeInput: 'text' },
      { Descripcion: 'CLAVE', typeInput: 'password' },
    ],
  };
  // The second row has no placeholder, so its heading comes from `descripcion`, which is also the
  // key that links it to the password definition.
  const datos = [
    { descripcion: 'USUARIO', valor: 'ana', placeholder: 'Usuario' },
    { descripcion: 'CLAVE', valor: 'gatito', placeholder: '' },
  ];
  expect(filasAdicionales({ concepto } as ObjPago, { ldatosAdicionales: datos })).toEqual([
    { etiqueta: 'Usuario:', valor: 'ana' },
    { etiqueta: 'CLAVE:', valor: '••••••' },
  ]);
});
