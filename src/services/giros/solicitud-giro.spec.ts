import { beneficiarioDelRegistro, nuevoGiro, SiNo } from './giro';
import { solicitudGiro, solicitudTercero, solicitudTransferencia } from './solicitud-giro';
import { RespuestaGiros, TerceroRegistrado } from './transacciones-giros';

const contexto = { medioPago: '000', fotoReconocimiento: null, respuestaAmazon: true };

function giroDePrueba() {
  const giro = nuevoGiro();
  giro.listaConceptos = [
    { descripcion: 'GIRO POSTAL', valor: 20000 },
    { descripcion: 'FLETE', valor: '4500' },
  ];
  return giro;
}

it.each<[SiNo, SiNo, string]>([
  ['N', 'N', '*'],
  ['N', 'S', 'A'],
  ['S', 'S', 'M'],
])(
  'marked %s and automatic %s, the source of funds is asked as "%s"',
  (marca, automatica, tipo) => {
    const giro = giroDePrueba();
    giro.terceroRemitente.declaracionMarcacion = marca;
    giro.terceroRemitente.declaracionAutomatica = automatica;
    expect(solicitudGiro(giro, contexto).remitente.tipoSolicitudDOF).toBe(tipo);
  },
);

it('charges all the concepts, under the product of the payment means', () => {
  const giro = giroDePrueba();
  expect(solicitudGiro(giro, contexto)).toMatchObject({ valor: 24500, subproductoId: '14' });
  const conPasarela = { ...contexto, medioPago: '001' };
  expect(solicitudGiro(giro, conPasarela).subproductoId).toBe('154');
});

it('names the place where the giro was opened, and not the one of a later screen', () => {
  const giro = giroDePrueba();
  const lugar = { colaboradorId: 5, ciudadId: 11001, departamentoId: 11 };
  giro.cargaPantallaGirosResponse = lugar as RespuestaGiros;
  expect(solicitudGiro(giro, contexto)).toMatchObject(lugar);
});

it('transfers the first concept alone', () => {
  const agencia = { codigo: '1', codigoCaja: '2', usuario: 'u', nombre: '', telefono: '' };
  const solicitud = solicitudTransferencia(giroDePrueba(), { ...agencia, direccion: '' });
  expect(solicitud).toMatchObject({ valor: 20000, subproductoId: '80' });
});

it('sends of a new person only what is known', () => {
  const giro = giroDePrueba();
  giro.terceroBeneficiario.identificacion = '77';
  const { tercero } = JSON.parse(JSON.stringify(solicitudTercero(giro, giro.terceroBeneficiario)));
  expect(tercero).toEqual({
    identificacion: '77',
    tipoDocumento: { idTerritorioLugarExpedicion: '0', paisExpedicion: {} },
  });
});

it.each([
  [null, '3001234567'],
  ['123456', '3001234567'],
  ['6015550', '6015550'],
])('reaches a beneficiary with the telephone %s at %s', (telefono, esperado) => {
  const registrado = { telefono, celular: '3001234567', tipoDocumento: {}, tipoPersona: {} };
  const { telefono: numero } = beneficiarioDelRegistro(registrado as unknown as TerceroRegistrado);
  expect(numero).toBe(esperado);
});
