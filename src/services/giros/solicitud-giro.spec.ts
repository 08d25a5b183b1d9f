/*
 * Checks the requests built from a giro: the declaration type, the amount, the product and the
 * place, and what a transfer or a new person's request contains. The last test covers the choice
 * of the beneficiary's phone number. Tests that need a giro build a fresh one, so their changes
 * don't affect each other.
 */
import { beneficiarioDelRegistro, nuevoGiro, SiNo } from './giro';
import { solicitudGiro, solicitudTercero, solicitudTransferencia } from './solicitud-giro';
import { RespuestaGiros, TerceroRegistrado } from './transacciones-giros';

const contexto = { medioPago: '000', fotoReconocimiento: null, respuestaAmazon: true };

function giroDePrueba() {
  const giro = nuevoGiro();
  // One amount is a number and the other a string, so the expected total of 24500 also proves that
  // they are added as numbers, not joined as text.
  giro.listaConceptos = [
    { descripcion: 'GIRO POSTAL', valor: 20000 },
    { descripcion: 'FLETE', valor: '4500' },
  ];
  return giro;
}

// The mark takes precedence: with both at "S" the type is "M", not "A".
it.each<[SiNo, SiNo, string]>([
  ['N', 'N', '*'],
  ['N', 'S', 'A'],
  ['S', 'S', 'M'],
])(
  'marked %s and automatic %s, the declaration of funds has the type "%s"',
  (marca, automatica, tipo) => {
    const giro = giroDePrueba();
    giro.terceroRemitente.declaracionMarcacion = marca;
    giro.terceroRemitente.declaracionAutomatica = automatica;
    expect(solicitudGiro(giro, contexto).remitente.tipoSolicitudDOF).toBe(tipo);
  },
);

it('charges all concepts, and the payment method decides the product', () => {
  const giro = giroDePrueba();
  expect(solicitudGiro(giro, contexto)).toMatchObject({ valor: 24500, subproductoId: '14' });
  const conPasarela = { ...contexto, medioPago: '001' };
  expect(solicitudGiro(giro, conPasarela).subproductoId).toBe('154');
});

it('uses the place where the giro was started', () => {
  const giro = giroDePrueba();
  const lugar = { colaboradorId: 5, ciudadId: 11001, departamentoId: 11 };
  giro.cargaPantallaGirosResponse = lugar as RespuestaGiros;
  expect(solicitudGiro(giro, contexto)).toMatchObject(lugar);
});

it('a transfer contains only the amount of the first concept', () => {
  const agencia = { codigo: '1', codigoCaja: '2', usuario: 'u', nombre: '', telefono: '' };
  const solicitud = solicitudTransferencia(giroDePrueba(), { ...agencia, direccion: '' });
  // The 4500 of the second concept is left out, whereas a giro with the same concepts charges
  // 24500.
  expect(solicitud).toMatchObject({ valor: 20000, subproductoId: '80' });
});

it('the request for a new person leaves out unknown data', () => {
  const giro = giroDePrueba();
  giro.terceroBeneficiario.identificacion = '77';
  // Going through JSON drops the keys whose value is undefined, which leaves what a serialised
  // body would contain.
  const { tercero } = JSON.parse(JSON.stringify(solicitudTercero(giro, giro.terceroBeneficiario)));
  expect(tercero).toEqual({
    identificacion: '77',
    tipoDocumento: { idTerritorioLugarExpedicion: '0', paisExpedicion: {} },
  });
});

// The limit is seven characters: "123456" has six and gives way to the mobile number, while
// "6015550" has exactly seven and is kept. Null counts as length 0.
it.each([
  [null, '3001234567'],
  ['123456', '3001234567'],
  ['6015550', '6015550'],
])('a beneficiary with the telephone %s gets the number %s', (telefono, esperado) => {
  // `tipoDocumento` must be present, even if empty, because its fields are read without a check.
  const registrado = { telefono, celular: '3001234567', tipoDocumento: {}, tipoPersona: {} };
  const { telefono: numero } = beneficiarioDelRegistro(registrado as unknown as TerceroRegistrado);
  expect(numero).toBe(esperado);
});
