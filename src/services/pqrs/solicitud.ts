/*
 * Turns the customer's stored data and the choices made in the complaint form into the request for
 * the back end, and later into the details that the page shows. `solicitante` first cleans the
 * customer's data. Its result goes into `solicitudPqrs` together with the place, the choices and
 * the captcha, and again into `detalleSolicitud` with whatever the back end answered. An
 * `Eleccion` starts out from `eleccionVacia`, and fields without a choice stay undefined until
 * then. No state is kept here, so each function depends on its arguments, apart from the clock
 * that `eleccionVacia` reads.
 */
import { Id } from 'src/nucleo/contex';
import { IdNombre } from 'src/services/registros';
import {
  IdDescripcion,
  InformacionUsuario,
  SolicitudCreada,
  SolicitudPqrs,
  TipoDocumentoPqrs,
} from './datos-solicitante';

/**
 * The lists for the complaint form, and the id (`codigoUUID`) of the complaint that the customer is
 * preparing.
 */
export interface ListasSolicitud {
  codigoUUID: string;
  paises: IdNombre[];
  indicativos: IdDescripcion[];
  medioRespuesta: IdDescripcion[];
  tipoSolicitud: IdDescripcion[];
  razon: IdDescripcion[];
  tipoServicio: IdDescripcion[];
  tipoUsuario: IdDescripcion[];
  tipoDocumento: TipoDocumentoPqrs[];
}

/**
 * `*` counts as no value, so `*`, an empty text and `undefined` all give an empty text.
 */
export const estrellaAVacio = (valor?: string) => (!valor || valor === '*' ? '' : valor);

const SERVICIO_GIROS = '1';
/**
 * Comparing as text lets the ids 1 and '1' both match. Without a service the text is 'undefined',
 * which gives false.
 */
export const esDeGiros = (servicio?: IdDescripcion) => String(servicio?.id) === SERVICIO_GIROS;

export interface Solicitante {
  primerNombre: string;
  segundoNombre: string;
  primerApellido: string;
  segundoApellido: string;
  email: string;
  tipoDocumento: string;
  tipoDocumentoId: Id;
  numeroDocumento: string;
  numCelular: string;
  telefono: string;
  direccion: string;
}

const LARGO_NOMBRE = 30;

export function solicitante(
  usuario: InformacionUsuario,
  numCelular: string,
  tiposDocumento: readonly TipoDocumentoPqrs[] = [],
): Solicitante {
  // Only the first two words are used: 'ANA MARÍA JOSÉ' gives ANA and MARÍA. Missing names become
  // an empty text, whose split still yields one element, so `primerNombre` is a string and `slice`
  // can't fail.
  const [primerNombre, segundoNombre = ''] = (usuario.nombres ?? '').split(' ');
  // If several types share the short name, the last one wins. Without a match, `tipo` is undefined
  // and the customer's own `tipoDocumentoId` is used below.
  const tipo = tiposDocumento
    .filter(({ nombreCorto }) => nombreCorto === usuario.codigoDocumento)
    .at(-1);
  return {
    primerNombre: primerNombre.slice(0, LARGO_NOMBRE),
    segundoNombre: segundoNombre.slice(0, LARGO_NOMBRE),
    primerApellido: usuario.primerApellido,
    segundoApellido: estrellaAVacio(usuario.segundoApellido),
    email: usuario.usuarioEmail,
    tipoDocumento: usuario.nombreDocumento,
    tipoDocumentoId: tipo?.id ?? usuario.tipoDocumentoId,
    numeroDocumento: usuario.usuarioIdentificacion,
    numCelular,
    telefono: estrellaAVacio(usuario.telefono),
    direccion: estrellaAVacio(usuario.direccion),
  };
}

export interface Eleccion {
  indicativo?: IdDescripcion;
  medioRespuesta?: IdDescripcion;
  tipoSolicitud?: IdDescripcion;
  razon?: IdDescripcion;
  tipoServicio?: IdDescripcion;
  /** The customer's role in the giro, such as sender or beneficiary. */
  solicitante?: IdDescripcion;
  describirSolicitud: string;
  pin?: string;
  /** The day of the giro, as an ISO date with a time in UTC. */
  fecha: string;
  autorizacionTratamiento: boolean;
  notificaciones: boolean;
}

/**
 * Builds a new object on each call, so forms don't share choices, and `fecha` is the moment of
 * that call.
 */
export function eleccionVacia(): Eleccion {
  return {
    describirSolicitud: '',
    fecha: new Date().toISOString(),
    autorizacionTratamiento: false,
    notificaciones: false,
  };
}

interface DatosSolicitud {
  uuid: string;
  quien: Solicitante;
  lugar: { pais: { id: Id }; departamento: { id: Id }; ciudad: { id: Id } };
  eleccion: Eleccion;
  captcha: string;
}

/**
 * Sends the id alone, without the description. A missing choice gives `{ id: '' }`, so the key
 * stays in the request, and `??` keeps an id of 0.
 */
const soloId = (elegida: { id: Id } | undefined) => ({ id: elegida?.id ?? '' });

export function solicitudPqrs(datos: DatosSolicitud): SolicitudPqrs {
  const { quien, lugar, eleccion } = datos;
  // `areaCode` and `userType` are spread in conditionally because `soloId` would otherwise send
  // them with an empty id. Spreading `undefined` adds no key. An undefined `pin` remains a key
  // here and disappears when the object is written as JSON, while an empty `pin` is sent.
  return {
    uuid: datos.uuid,
    servicesType: soloId(eleccion.tipoServicio),
    country: soloId(lugar.pais),
    province: soloId(lugar.departamento),
    city: soloId(lugar.ciudad),
    firstName: quien.primerNombre,
    firstSurename: quien.primerApellido,
    middleName: quien.segundoNombre,
    secondSurename: quien.segundoApellido,
    identificationType: { id: quien.tipoDocumentoId },
    identificationNumber: quien.numeroDocumento,
    address: quien.direccion,
    email: quien.email,
    ...(eleccion.indicativo && { areaCode: soloId(eleccion.indicativo) }),
    phoneNumber: quien.telefono,
    responseMode: soloId(eleccion.medioRespuesta),
    cellphoneNumber: quien.numCelular,
    emailNotification: eleccion.notificaciones,
    personalInfoTreatment: eleccion.autorizacionTratamiento,
    requestType: soloId(eleccion.tipoSolicitud),
    reason: soloId(eleccion.razon),
    ...(eleccion.solicitante && { userType: soloId(eleccion.solicitante) }),
    pin: eleccion.pin,
    transactionDate: eleccion.fecha,
    comments: eleccion.describirSolicitud,
    codigoCaptcha: datos.captcha,
  };
}

export interface DetalleSolicitud {
  numeroIdentificacion: string;
  nombreIdentificacion: string;
  tipoServicio?: string;
  tipoSolicitud?: string;
  razon?: string;
  nombres: string;
  primerApellido: string;
  segundoApellido: string;
  email: string;
  comentario: string;
  numeroCaso?: Id;
}

/**
 * The back end may file a complaint without returning its data. In that case the page shows the
 * data that the customer has sent.
 */
export function detalleSolicitud(
  creada: Partial<SolicitudCreada> | undefined,
  quien: Solicitante,
  { tipoServicio, tipoSolicitud, razon, describirSolicitud }: Eleccion,
): DetalleSolicitud {
  // These two values have other names in `quien` and `eleccion`, so they are renamed to match the
  // answer before the merge.
  const enviada = { numeroIdentificacion: quien.numeroDocumento, comentario: describirSolicitud };
  // Later spreads win, so the answer's data replace what was sent. For `{ id: 7, comentario:
  // 'OTRO' }` the comment is OTRO and the names still come from `quien`.
  const radicada = { ...quien, ...enviada, ...creada };
  return {
    numeroIdentificacion: radicada.numeroIdentificacion,
    nombreIdentificacion: quien.tipoDocumento,
    tipoServicio: tipoServicio?.descripcion,
    tipoSolicitud: tipoSolicitud?.descripcion,
    razon: razon?.descripcion,
    nombres: radicada.primerNombre,
    primerApellido: radicada.primerApellido,
    segundoApellido: radicada.segundoApellido,
    email: radicada.email,
    comentario: radicada.comentario,
    numeroCaso: creada?.id,
  };
}
