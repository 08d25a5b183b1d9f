/**
 * The data for changing the beneficiary of a sent giro. The pages and the requests use different names for
 * the same values, and this file converts them.
 */
import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex, Id } from 'src/nucleo/contex';
import { unirTextos } from 'src/services/formatos';
import { HttpServiceProvider } from 'src/services/http-service';
import { IdNombre } from 'src/services/registros';
import { beneficiarioDe, DetalleGiro, GiroListado } from './detalle-giro';
import { beneficiarioConsultado, GiroEnvioDto, LugarGiro, nuevoGiro, Tercero } from './giro';
import { GiroHistorico } from './historico-giro';
import {
  EnrolamientoUsuario,
  Pais,
  RespuestaHistoricoGiros,
  TerceroRegistrado,
} from './transacciones-giros';

const { CED_CIUDADANIA_ID, TARJETA_IDENTIDAD_ID, DESCRIPCION_COLOMBIA, SUBPRODUCTO_GIRO } =
  constantesProviders;

/** The list of sent giros passes this record to the page that shows one of them. */
export interface GiroEnviado extends GiroListado {
  valorTotal: string | number;
  enrolamientoUsuario: EnrolamientoUsuario;
  tipoDocumentoRemitente: Id;
  identificacion: string;
  paginaIrFinal: string;
  listaPaises: Pais[];
}

export function giroEnviado(
  apertura: RespuestaHistoricoGiros,
  { pin, estado, valor }: GiroHistorico,
): GiroEnviado {
  return {
    codigoAgencia: apertura.codigoAgencia,
    codigoCajaAgencia: apertura.codigoCajaAgencia,
    colaboradorId: apertura.colaboradorId,
    usuarioAgencia: apertura.usuarioAgencia,
    estado,
    pin,
    valorTotal: valor,
    enrolamientoUsuario: apertura.enrolamientoUsuario,
    tipoDocumentoRemitente: apertura.tipoDocumentoRemitente,
    identificacion: apertura.identificacionRemitente,
    paginaIrFinal: 'ConsultaNuevoBeneficiarioPage',
    listaPaises: apertura.listaPais,
  };
}

/** The data of the giro that all steps of the change need. */
interface GiroACambiar {
  pin: string;
  colaboradorId: Id;
  codigoAgencia: Id;
  codigoCaja: Id;
  usuarioAgencia: string;
  nombreBeneficiarioActual: string;
  listaPaises: Pais[];
  valor: string | number;
  destino: string;
}

interface BeneficiarioActual {
  identificacionBeneficiarioActual?: string;
  tipoDocumentoBeneficiarioActual?: string;
}

/**
 * The request that checks whether the beneficiary can be changed. The face check then starts with the same
 * record.
 */
export interface SolicitudValidacion extends GiroACambiar, BeneficiarioActual {
  objDetalleGiro: GiroEnviado;
  paginaIrFinal: string;
  enrolamientoUsuario: EnrolamientoUsuario;
  estado: string;
}

/**
 * `enrolamientoUsuario` must stay the same object, not a copy. The face check changes this object when it
 * registers the customer's face, and the next check reads the object again.
 */
export function solicitudValidacion(giro: GiroEnviado, detalle: DetalleGiro): SolicitudValidacion {
  return {
    objDetalleGiro: giro,
    paginaIrFinal: giro.paginaIrFinal,
    enrolamientoUsuario: giro.enrolamientoUsuario,
    pin: giro.pin,
    estado: giro.estado,
    colaboradorId: giro.colaboradorId,
    codigoAgencia: giro.codigoAgencia,
    codigoCaja: giro.codigoCajaAgencia,
    usuarioAgencia: giro.usuarioAgencia,
    identificacionBeneficiarioActual: detalle.documentoBeneficiario,
    tipoDocumentoBeneficiarioActual: detalle.tipoDocumentoBeneficiario,
    nombreBeneficiarioActual: beneficiarioDe(detalle),
    listaPaises: giro.listaPaises,
    valor: giro.valorTotal,
    destino: detalle.destino,
  };
}

/** The result of the face check. */
interface PruebaRostro {
  fotoReconocimiento?: string | null;
  respuestaAmazon?: unknown;
  /** This check has registered the customer's face, so the back end already has the photo. */
  consultaFotoEnrolamiento?: boolean;
}

/** The face check passes this record to the page that asks for the new beneficiary. */
export interface CambioAutenticado extends GiroACambiar, BeneficiarioActual, PruebaRostro {}

export interface DocumentoElegido extends IdNombre {
  codigoQuenda: string;
}

/**
 * The request that finds the new beneficiary. The next pages keep this record, because they need its other
 * data to submit the change.
 */
export function peticionCambio(
  datos: CambioAutenticado,
  tipo: DocumentoElegido,
  identificacion: string,
) {
  return {
    codigoTipoDocumento: tipo.codigoQuenda,
    nombreTipoDocumento: tipo.nombre,
    identificacion,
    colaboradorId: Number(contex.colaborador_id),
    usuarioAgencia: datos.usuarioAgencia,
    codigoAgencia: datos.codigoAgencia,
    codigoCaja: datos.codigoCaja,
    pin: datos.pin,
    tipoDocBeneFiciarioActual: datos.tipoDocumentoBeneficiarioActual,
    numeroDocBeneficiarioActual: datos.identificacionBeneficiarioActual,
    nombreBeneficiarioActual: datos.nombreBeneficiarioActual,
    listaPaises: datos.listaPaises,
    fotoReconocimiento: datos.fotoReconocimiento,
    respuestaAmazon: datos.respuestaAmazon,
    valor: datos.valor,
    destino: datos.destino,
    consultaFotoEnrolamiento: datos.consultaFotoEnrolamiento,
  };
}
export type PeticionCambio = ReturnType<typeof peticionCambio>;

/** Creates a new record for each search, so that no data of the previous person remains. */
export function giroDelCambio(
  datos: CambioAutenticado,
  tipo: DocumentoElegido,
  identificacion: string,
  tercero: TerceroRegistrado,
): GiroEnvioDto {
  const { usuarioAgencia, codigoAgencia, codigoCaja } = datos;
  const { consultaFotoEnrolamiento, respuestaAmazon } = datos;
  return {
    ...nuevoGiro(),
    agenciaOrigen: { usuarioAgencia, codigoAgencia, codigoCaja },
    giro: { consultaFotoEnrolamiento, respuestaAmazon },
    terceroBeneficiario: beneficiarioConsultado(tercero, tipo, identificacion),
  };
}

/** For the identity documents of Colombian citizens, returns Colombia. Otherwise the country stays unknown. */
export function paisDelDocumento(tipoId: Id | undefined, paises: Pais[]): LugarGiro {
  const colombiano = [CED_CIUDADANIA_ID, TARJETA_IDENTIDAD_ID].includes(Number(tipoId));
  const pais = colombiano && paises.find(({ nombre }) => nombre === DESCRIPCION_COLOMBIA);
  return pais
    ? { id: pais.id, codigoDane: pais.codigo, nombre: pais.nombre }
    : { id: 0, codigoDane: null };
}

/** `existeEnTarn` is always true here, because an unknown person has just been added to the giro registry. */
export function solicitudCambio(peticion: PeticionCambio, nuevo: Tercero) {
  const { tipoDocumento, pais } = nuevo;
  return {
    colaboradorId: peticion.colaboradorId,
    codigoAgencia: peticion.codigoAgencia,
    codigoCaja: peticion.codigoCaja,
    usuarioAgencia: peticion.usuarioAgencia,
    pin: peticion.pin,
    beneficiario: {
      identificacion: nuevo.identificacion,
      nombres: nuevo.nombres,
      primerApellido: nuevo.primerApellido,
      celular: nuevo.celular,
      existeEnTarn: true,
      tipoDocumento: {
        id: tipoDocumento.id,
        codigoQuenda: tipoDocumento.codigoQuenda,
        nombre: tipoDocumento.nombre,
        paisExpedicion: { id: pais.id, codigo: pais.codigoDane },
      },
    },
    fotoReconocimiento: peticion.fotoReconocimiento,
    respuestaAmazon: peticion.respuestaAmazon,
    destino: peticion.destino,
    valor: peticion.valor,
    ciudadId: contex.ciudad_Id,
    departamentoId: contex.departamento_Id,
    subproductoId: SUBPRODUCTO_GIRO,
  };
}

/** The data for the receipt of the change. */
export interface CambioHecho {
  pin: string;
  tipoDocumento?: string;
  numeroIdentificacion?: string;
  beneficiario: string;
  destino: string;
  valorGiro: string | number;
}

export function cambioHecho(peticion: PeticionCambio, nuevo: Tercero): CambioHecho {
  return {
    pin: peticion.pin,
    tipoDocumento: nuevo.tipoDocumento.nombre,
    numeroIdentificacion: nuevo.identificacion,
    beneficiario: unirTextos(nuevo.nombres, nuevo.primerApellido),
    destino: peticion.destino,
    valorGiro: peticion.valor,
  };
}

@Injectable({ providedIn: 'root' })
export class CambiarBeneficiarioProvider {
  private readonly http = inject(HttpServiceProvider);

  funCambiarBeneficiario(solicitud: ReturnType<typeof solicitudCambio>) {
    return this.http.post('/api/giros/cambiar-beneficiario', solicitud);
  }
}
