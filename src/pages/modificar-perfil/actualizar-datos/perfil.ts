import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { EleccionCiudad } from 'src/services/agencias-ciudade';
import { deDiaMesAnio, enDiaMesAnio } from 'src/services/fechas';
import {
  AVISOS_DOCUMENTO,
  esDeOtroPais,
  faltaDelDocumento,
  paisesDelDocumento,
} from 'src/services/formularios/documentos';
import {
  ciudadId,
  DatosUsuario,
  SolicitudActualizarDatos,
  TipoDocumentoUsuario,
} from 'src/services/perfil/actualizar-datos';
import { IdNombre } from 'src/services/registros';

/** The profile in the form. Dates have the form "yyyy-MM-dd". The gender and the country may be missing. */
export interface Perfil extends Omit<DatosUsuario, 'genero' | 'pais'> {
  genero?: IdNombre;
  pais: IdNombre | null;
  /** The new document type of a customer who has come of age. */
  tipoElegidoId?: Id;
}

export type Lugares = Record<'expedicion' | 'nacimiento' | 'residencia', EleccionCiudad>;

const AVISOS = {
  ...AVISOS_DOCUMENTO,
  expedidoAntes: 'Por favor, valide la fecha de expedición ingresada.',
};

export function leerPerfil(datos: DatosUsuario): Perfil {
  const { CED_CIUDADANIA_ID } = constantesProviders;
  return {
    ...datos,
    fechaNacimiento: deDiaMesAnio(datos.fechaNacimiento),
    fechaExpedicion: deDiaMesAnio(datos.fechaExpedicion),
    fechaVencimientoPasaporte: deDiaMesAnio(datos.fechaVencimientoPasaporte),
    genero: Number(datos.genero.id) ? (datos.genero as IdNombre) : undefined,
    pais: Number(datos.pais.id) ? (datos.pais as IdNombre) : null,
    listadoTiposDocumento: datos.listadoTiposDocumento.filter(
      ({ id }) => Number(id) === CED_CIUDADANIA_ID,
    ),
    listadoPaises: paisesDelDocumento(datos.listadoPaises, datos.tipoDocumento.id),
  };
}

export function tipoElegido(perfil: Perfil): TipoDocumentoUsuario | undefined {
  return perfil.listadoTiposDocumento.find(({ id }) => id === perfil.tipoElegidoId);
}

function tipoPorGuardar(perfil: Perfil): TipoDocumentoUsuario {
  return tipoElegido(perfil) ?? perfil.tipoDocumento;
}

export function conTarjetaDeIdentidad(perfil: Perfil): boolean {
  return tipoPorGuardar(perfil).codigo === constantesProviders.CODIGO_TARJETA_IDENTIDAD;
}

/**
 * Only passports and foreign ID cards expire. For other documents, a stored expiry date belongs to an earlier
 * document.
 */
export function conVencimiento({ tipoDocumento }: Perfil): boolean {
  const { CODIGO_PASAPORTE, CODIGO_CEDULA_EXTRANEJRIA } = constantesProviders;
  return [CODIGO_PASAPORTE, CODIGO_CEDULA_EXTRANEJRIA].includes(tipoDocumento.codigo);
}

/** Returns a notice if the dates can't be saved. */
export function avisoFechas(perfil: Perfil, hoy: string): string | undefined {
  const falta = faltaDelDocumento(
    {
      nacimiento: perfil.fechaNacimiento ?? '',
      expedicion: perfil.fechaExpedicion ?? '',
      vencimiento: (conVencimiento(perfil) && perfil.fechaVencimientoPasaporte) || undefined,
    },
    hoy,
  );
  return falta && AVISOS[falta];
}

/**
 * Returns the place of issue. For a foreign document it is the country. Otherwise it is the stored place or,
 * if there is none, the chosen city.
 */
function lugarExpedicion(perfil: Perfil, { ciudad }: EleccionCiudad): string | null {
  if (esDeOtroPais(tipoPorGuardar(perfil).id)) return perfil.pais?.nombre ?? null;
  return (
    perfil.lugarExpedicion ||
    (ciudad.opciones.find((una) => una === ciudad.elegida)?.nombre ?? null)
  );
}

export function solicitudDe(perfil: Perfil, lugares: Lugares): SolicitudActualizarDatos {
  const tipo = tipoPorGuardar(perfil);
  return {
    // An id of 0 or an empty code means that the document type is unknown, so it isn't sent.
    tipoDocumentoId: tipo.id || undefined,
    codigoTipoDocumento: tipo.codigo || undefined,
    identificacion: perfil.identificacion,
    primerNombre: perfil.primerNombre,
    segundoNombre: perfil.segundoNombre,
    primerApellido: perfil.primerApellido,
    segundoApellido: perfil.segundoApellido,
    email: perfil.email,
    fechaNacimiento: enDiaMesAnio(perfil.fechaNacimiento),
    celular: perfil.celular,
    telefono: perfil.telefono,
    direccion: perfil.direccion,
    fechaExpedicion: enDiaMesAnio(perfil.fechaExpedicion),
    lugarExpedicion: lugarExpedicion(perfil, lugares.expedicion),
    generoId: perfil.genero?.id,
    paisId: perfil.pais?.id,
    fechaVencimientoPasaporte: enDiaMesAnio(perfil.fechaVencimientoPasaporte),
    autorizacionComercial: perfil.autorizacionComercial === 'S' ? 'S' : 'N',
    ciudadExpedicion: ciudadId(lugares.expedicion),
    ciudadNacimiento: ciudadId(lugares.nacimiento),
    ciudadResidencia: ciudadId(lugares.residencia),
  };
}

/**
 * The customer's new name for the greeting and the account menu, after a change of the personal data. A
 * missing second name or surname becomes a blank.
 */
export function nombreVisible(perfil: Perfil): string {
  const { primerNombre, segundoNombre, primerApellido, segundoApellido } = perfil;
  return [primerNombre, segundoNombre ?? ' ', primerApellido, segundoApellido ?? ' '].join(' ');
}
