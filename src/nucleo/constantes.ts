/**
 * Shared constants. Most of them are codes of the back end, of a gateway or of the barcode on an identity
 * card, so their values must not change.
 */
export class constantesProviders {
  // The values of `tipoRegistro`: what the customer confirms with a one-time code.
  static readonly BILLETERA = 'BIL';
  static readonly DISPOSITIVO = 'DIS';
  static readonly ACTUALIZAR_DATOS = 'ACT';
  static readonly TRANSFERENCIA = 'TRF';
  static readonly CHANCE = 'CHA';
  static readonly RECAUDO_FACTURA = 'FAC';
  static readonly ORBELA = 'ORB';
  static readonly GIRO = 'GIR';
  static readonly RECARGA = 'REC';
  static readonly JUGALIA = 'JUG';
  static readonly ACTUALIZA_DATOS_EMAIL = 'ACM';
  static readonly WOMPI = 'WMP';
  static readonly CAMBIO_BENEFICIARIO = 'CBG';

  static readonly SUBPRODUCTO_TRANSFERENCIA = '13';
  static readonly SUBPRODUCTO_TRANSFERENCIA_POSTAL = '80';
  static readonly SUBPRODUCTO_GIRO = '14';
  static readonly SUBPRODUCTO_MONEVO = '159';
  static readonly SUBPRODUCTO_GIRO_PSE = '154';
  static readonly SUBPRODUCTO_COMPRA_PIN_PASARELA = '81';
  static readonly SUBPRODUCTO_COMPRA_PIN_WOMPI = '338';
  static readonly SUBPRODUCTO_ENVIO_GIRO_WOMPI = '339';

  static readonly CED_CIUDADANIA_ID = 1;
  static readonly TARJETA_IDENTIDAD_ID = 2;
  static readonly CED_EXTRANJERA_ID = 3;
  static readonly CED_EXTRANJERIA_ID = 4;
  static readonly PASAPORTE_ID = 5;
  static readonly CODIGO_PASAPORTE = 'PA';
  static readonly CODIGO_CEDULA_EXTRANEJRIA = 'CE';
  static readonly CODIGO_TARJETA_IDENTIDAD = 'TI';
  static readonly DESCRIPCION_COLOMBIA = 'COLOMBIA';

  static readonly RETORNO_ERROR = 0;
  static readonly RETORNO_OK = 1;
  static readonly RETORNO_SESION = 2;
  static readonly RETORNO_SESION_DESACTUALIZADA = 3;
  static readonly RETORNO_MULT_SESIONES_ABIERTAS = 4;

  static readonly TR_ESTADO_PASA_FINALIZADA = 'FINALIZADA';
  static readonly TE_ESTADO_PASA_APROBADA = 'APROBADA';
  static readonly TE_ESTADO_PASA_PENDIENTE = 'PENDIENTE';
  static readonly TE_ESTADO_PASA_RECHAZADA = 'RECHAZADA';
  static readonly TR_ESTADO_PASA_EXPIRADA = 'EXPIRADA';
  static readonly TR_ESTADO_PASA_FALLIDA = 'FALLIDA';
  static readonly TR_CODIGO_P2P_EXPIRADA = 'EX';
  static readonly TR_CODIGO_P2P_RECHAZADA = '01';
  /** The address to which PayU and PlacetoPay lead back contains this text. */
  static readonly URL_RETORNO_P2P = 'ingresar-numero';

  static readonly SEP_ESP_CEDULA_ANT = ' ';
  static readonly SEP_ESP_CEDULA_MOD = '\u0000';
  static readonly SEPARADOR_QNM_CEDULAS = '||';
  static readonly IDENTIFICADOR_TARJETA_IDENTIDAD = 'I';
  static readonly SIMBOLO_PIPE = '|';
  /** An empty text, despite its name. Replacing "|" with it removes the "|". */
  static readonly SIMBOLO_ESPACIO = '';

  /** The back end's sign for a field without a value. */
  static readonly VACIO = '*';
  static readonly BIS_ACIERTO = {
    title: 'Bis Acierto',
    cantLoteriasPermit: 2,
    cantNumerosJuego: 5,
    typeConect: 'GATEWAY',
  } as const;
}
