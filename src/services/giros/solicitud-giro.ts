/** Creates the requests for giros from the giro's record. Fields that are `undefined` aren't sent. */
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { AgenciaQuenda } from 'src/services/registros';
import { lugarDeVenta, LugarVenta } from 'src/services/respuesta-pantalla';
import { AgenciaGiro, GiroEnvioDto, PersonaDeclarada, Tercero } from './giro';
import { TerceroRegistrado } from './transacciones-giros';

const { VACIO } = constantesProviders;

/** The code for a payment at a gateway. With any other code, `EnvioGiro` sends the giro from the wallet. */
export const MEDIO_PASARELA = '001';

/** Used where a declaration names no person. */
export const NADIE: PersonaDeclarada = {
  tipoIdentificacion: 0,
  numeroIdentificacion: VACIO,
  nombres: VACIO,
  apellido1: VACIO,
  apellido2: VACIO,
};

/**
 * Returns the place where the customer started the giro. The ids in `contex` may already belong to a later
 * page, such as a gateway's.
 */
export function lugarDelGiro({ cargaPantallaGirosResponse: apertura }: GiroEnvioDto): LugarVenta {
  const ultimo = lugarDeVenta();
  return {
    colaboradorId: apertura?.colaboradorId ?? ultimo.colaboradorId,
    ciudadId: apertura?.ciudadId ?? ultimo.ciudadId,
    departamentoId: apertura?.departamentoId ?? ultimo.departamentoId,
  };
}

/** The fields for the agency in `agenciaOrigen`, as most requests about giros contain them. */
export function selloAgencia(giro: GiroEnvioDto) {
  const { usuarioAgencia, codigoAgencia, codigoCaja } = giro.agenciaOrigen;
  const { colaboradorId } = lugarDelGiro(giro);
  return { usuarioAgencia, codigoAgencia, codigoCaja, colaboradorId };
}

/**
 * Converts the sender or the beneficiary. The registry's answers say `exiteEnTarn`, but the requests need
 * `existeEnTarn`.
 */
function personaDe(tercero: Tercero) {
  const { tipoDocumento: documento, peps } = tercero;
  return {
    identificacion: tercero.identificacion,
    nombres: tercero.nombres,
    primerApellido: tercero.primerApellido,
    segundoApellido: tercero.segundoApellido,
    fechaNacimiento: tercero.fechaNacimiento,
    email: tercero.email,
    direccion: tercero.direccion,
    celular: tercero.celular,
    telefono: tercero.telefono,
    tipoDocumento: {
      id: documento.id,
      codigoQuenda: documento.codigoQuenda,
      fechaExpedicion: documento.fechaExpedicion,
      fechaVencimiento: documento.fechaVencimiento,
      codigoDanePaisExpedicion: documento.codigoDanePais,
      idTerritorioLugarExpedicion: documento.idTerritorioLugarExpedicion,
      paisExpedicion: { id: documento.idPais, codigo: documento.codigoDanePais },
    },
    fechaEntradaPais: tercero.fechaEntradaPais,
    existeEnTarn: tercero.exiteEnTarn,
    esPeps: tercero.esPeps,
    pepsId: peps.id == null ? undefined : String(peps.id),
  };
}

/** Creates the request that adds a person to the giro registry. */
export function solicitudTercero(giro: GiroEnvioDto, tercero: Tercero) {
  const persona = personaDe(tercero);
  return {
    tercero: {
      ...persona,
      tipoDocumento: {
        ...persona.tipoDocumento,
        idTerritorioLugarExpedicion: '0',
        paisExpedicion: { id: tercero.pais.id, codigo: tercero.pais.codigoDane },
      },
    },
    ...selloAgencia(giro),
  };
}
export type SolicitudTercero = ReturnType<typeof solicitudTercero>;

/** Creates the request that updates the sender's contact data. The other data are sent back unchanged. */
export function solicitudActualizacion(giro: GiroEnvioDto, tercero: TerceroRegistrado) {
  const { tipoDocumento: documento, tipoPersona } = tercero;
  return {
    tercero: {
      identificacion: tercero.identificacion,
      nombres: tercero.nombres,
      primerApellido: tercero.primerApellido,
      segundoApellido: tercero.segundoApellido,
      fechaNacimiento: tercero.fechaNacimiento,
      email: tercero.emailNuevo,
      direccion: tercero.direccion,
      celular: tercero.celularNuevo,
      telefono: tercero.telefono,
      tipoDocumento: {
        codigoQuenda: documento.codigoQuenda,
        fechaExpedicion: documento.fechaExpedicion,
        fechaVencimiento: documento.fechaVencimiento,
        codigoDanePaisExpedicion: documento.codigoDanePais,
        idTerritorioLugarExpedicion: tercero.idTerritorioLugarExpedicion,
      },
      estrato: tercero.estrato,
      actividadEconomica: tercero.actividadEconomica,
      tipoTercero: tercero.tipoTercero,
      autoRetenedor: tercero.autoRetenedor,
      tipoPersona: { codigoQuenda: tipoPersona.codigoQuenda },
    },
    ...selloAgencia(giro),
  };
}
export type SolicitudActualizacion = ReturnType<typeof solicitudActualizacion>;

/**
 * The sender with all declarations. If a declaration wasn't required, its field contains "*" or `NADIE`, or
 * isn't sent.
 */
function remitenteDe(remitente: Tercero) {
  const { declaracionMarcacion, declaracionAutomatica } = remitente;
  return {
    ...personaDe(remitente),
    pepsDescripcion: remitente.peps.descripcion,
    constanciaDOF: remitente.constanciaDOF,
    tipoSolicitudDOF:
      declaracionMarcacion === 'S' ? 'M' : declaracionAutomatica === 'S' ? 'A' : VACIO,
    constanciaOperacionesEnMonedaExtranjera: remitente.constanciaOperacionesEnMonedaExtranjera,
    constanciaParticipacionAccionaria: remitente.constanciaParticipacionAccionaria ?? NADIE,
    constanciaDatosEmpresarialesRepresentante: NADIE,
    constanciaDatosEmpresarialesTramitador: NADIE,
    constanciaParticipacionSocios: [{ ...NADIE, PorcetanjeParticipacionSocio: VACIO }],
  };
}

/** Data for the request that isn't in the giro's record. */
export interface ContextoGiro {
  medioPago: string | undefined;
  fotoReconocimiento: string | null | undefined;
  /**
   * The face service's answer to the comparison, or `true` if the giro needs no new photo. Missing if there was
   * no photo to compare with, and in `solicitudSinDeclarar`.
   */
  respuestaAmazon: unknown;
}

export function sumaConceptos({ listaConceptos }: Pick<GiroEnvioDto, 'listaConceptos'>): number {
  return listaConceptos.reduce((suma, { valor }) => suma + Number(valor), 0);
}

const contactoDe = ({ nombre, telefono, direccion }: AgenciaGiro) => ({
  nombre,
  telefono,
  direccion,
});

export function solicitudGiro(giro: GiroEnvioDto, contexto: ContextoGiro) {
  const { agenciaOrigen: origen, agenciaDestino: destino } = giro;
  const { SUBPRODUCTO_GIRO, SUBPRODUCTO_GIRO_PSE } = constantesProviders;
  const conPasarela = contexto.medioPago === MEDIO_PASARELA;
  return {
    remitente: remitenteDe(giro.terceroRemitente),
    beneficiario: personaDe(giro.terceroBeneficiario),
    giro: {
      valorSinConcepto: Number(giro.giro.valorGiro),
      codigoAgenciaOrigen: origen.codigoAgencia,
      codigoAgenciaDestino: destino.codigoAgencia,
      ciudadDestinoId: giro.ciudad.id,
      deptoDestinoId: giro.departamento.id,
      codigoCaja: origen.codigoCaja,
      usuarioAgencia: origen.usuarioAgencia,
      codDaneCiudadDestino: giro.ciudad.codigoDane,
    },
    agenciaOrigen: contactoDe(origen),
    agenciaDestino: contactoDe(destino),
    listadoConceptos: giro.listaConceptos,
    subproductoId: (conPasarela ? SUBPRODUCTO_GIRO_PSE : SUBPRODUCTO_GIRO) as Id,
    ...lugarDelGiro(giro),
    valor: sumaConceptos(giro),
    fotoReconocimiento: contexto.fotoReconocimiento,
    respuestaAmazon: contexto.respuestaAmazon,
    consultaFotoEnrolamiento: giro.giro.consultaFotoEnrolamiento,
  };
}
export type EnviarGiroDto = ReturnType<typeof solicitudGiro>;

/** Creates the request for a giro without declarations and without a face check. */
export function solicitudSinDeclarar(giro: GiroEnvioDto) {
  const { terceroRemitente: remitente } = giro;
  const contexto = {
    medioPago: undefined,
    fotoReconocimiento: undefined,
    respuestaAmazon: undefined,
  };
  return {
    ...solicitudGiro(giro, contexto),
    remitente: { ...personaDe(remitente), pepsDescripcion: remitente.peps.descripcion },
  };
}
export type GiroSinDeclarar = ReturnType<typeof solicitudSinDeclarar>;

/**
 * Creates the request for a giro without a new photo. It contains the photo with which the customer's face
 * was registered.
 */
export function solicitudSinFoto(giro: GiroEnvioDto, medioPago?: string): EnviarGiroDto {
  const enrolamiento = giro.cargaPantallaGirosResponse?.enrolamientoUsuario;
  return solicitudGiro(giro, {
    medioPago,
    fotoReconocimiento: enrolamiento?.fotoEnrolamiento,
    respuestaAmazon: true,
  });
}

/** `agencia` comes from the opening request for postal transfers, not from the giro. */
export function solicitudTransferencia(giro: GiroEnvioDto, agencia: AgenciaQuenda) {
  const identidad = ({ tipoDocumento, identificacion }: Tercero) => ({
    tipoIdentificacionQuenda: tipoDocumento.codigoQuenda,
    identificacion,
    tipoIdentificacion: tipoDocumento.id,
  });
  const { terceroRemitente, terceroBeneficiario, listaConceptos } = giro;
  return {
    usuarioRemitente: identidad(terceroRemitente),
    usuarioBeneficiario: {
      ...identidad(terceroBeneficiario),
      terceroId: terceroBeneficiario.terceroId,
    },
    agenciaTransferencia: {
      usuarioGiro: agencia.usuario,
      codigoAgenciaGiro: agencia.codigo,
      codigoCajaAgencia: agencia.codigoCaja,
    },
    listConceptos: listaConceptos,
    versionFront: 'V1.0',
    valor: listaConceptos[0]?.valor,
    subproductoId: constantesProviders.SUBPRODUCTO_TRANSFERENCIA_POSTAL,
    ...lugarDelGiro(giro),
  };
}
export type EnviarTransferenciaDto = ReturnType<typeof solicitudTransferencia>;

/** The data of a giro that the back end needs before the customer pays at a gateway. */
export function informacionPendiente({ remitente, beneficiario }: EnviarGiroDto) {
  return {
    remitente: {
      constanciaDOF: remitente.constanciaDOF,
      tipoSolicitudDOF: remitente.tipoSolicitudDOF,
      constanciaOperacionesEnMonedaExtranjera: remitente.constanciaOperacionesEnMonedaExtranjera,
      constanciaParticipacionAccionaria: remitente.constanciaParticipacionAccionaria,
    },
    beneficiario: {
      nombres: beneficiario.nombres,
      primerApellido: beneficiario.primerApellido,
      segundoApellido: beneficiario.segundoApellido,
      email: beneficiario.email,
      celular: beneficiario.celular,
      telefono: beneficiario.telefono,
      tipoDocumento: { id: beneficiario.tipoDocumento.id },
    },
  };
}
export type InformacionPendiente = ReturnType<typeof informacionPendiente>;
