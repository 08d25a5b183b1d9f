import { registroPaginas } from './registro-paginas';

/** The segments that don't follow from the name of their page. */
const EXCEPCIONES: Record<string, string> = {
  ModalConfirmarTycOrbelaPlusPage: 'modal-confir-tyc-orbela-plus',
  ModalConfirTransaccionPageChance: 'modal-confir-transaccion-chance',
  CapturarFotoRazudPage: 'capturar-foto-movil',
  RecargaPsePage: 'recarga-PSE',
  LoteriasBAPage: 'loterias-bis-acierto',
  NumerosBAPage: 'numeros-bis-acierto',
  ResumenBAPage: 'resumen-bis-acierto',
  BonimasPage: 'boni-mas',
  ConfirmacionBonimasPage: 'confirmacion-boni-mas',
  ResumenBonimasPage: 'resumen-boni-mas',
  RedireccionP2PPage: 'redireccion-p2p',
  RemitenteAdicional_1GirosPage: 'remitente-adicional-1-giros',
  RemitenteAdicional_2GirosPage: 'remitente-adicional-2-giros',
  CapturaFotoRazudPage: 'captura-foto-movil',
  ConfirmacionJugaliaPage: 'confirmacion-juga-lia',
  JugaliaPage: 'juga-lia',
  ResumenJugaliaPage: 'resumen-juga-lia',
  GirosTransfierePage: 'ingresar-beneficiario',
};

const segmentoDe = (nombre: string) =>
  nombre
    .replace(/Page$/, '')
    .replace(/([a-z\d])([A-Z])/g, '$1-$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1-$2')
    .toLowerCase();

it('knows every page by one name and one segment', () => {
  expect(registroPaginas).toHaveLength(173);
  for (const campo of ['nombre', 'segmento'] as const) {
    expect(new Set(registroPaginas.map((entrada) => entrada[campo])).size).toBe(173);
  }
  const fuera = registroPaginas.filter(({ nombre, segmento }) => segmento !== segmentoDe(nombre));
  expect(Object.fromEntries(fuera.map(({ nombre, segmento }) => [nombre, segmento]))).toEqual(
    EXCEPCIONES,
  );
});
