/*
 * Serves the complaint form: its option lists, the customer's data, the attached files, and the
 * registration and lookup of cases. Attachments and cases live in `mundo.adjuntos` and
 * `mundo.quejas`. The first request hands out a UUID that ties an attachment to its form and also
 * identifies the complaint when it is submitted. An attachment is first reserved by name with zero
 * bytes, then `guardarArchivo` records its size, and from then on it is listed. A case gets its
 * number on submission and can be found later by that number or by its CUN.
 */
import { randomUUID } from 'node:crypto';
import { paises, tipoDocumento, tiposDocumento } from '../catalogos';
import { ciudades } from '../lugares';
import type { Mundo } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir, lista, numero, Rechazo, registro, texto, textoOpcional } from '../peticion';

/** The app uploads files to this path. In reality, they go to a file storage outside the back end. */
export const ALMACEN = '/almacen/';
/**
 * This must equal the id of the country in `paises`. It puts that country first in the list, and
 * it is the one id for which departments are returned.
 */
const COLOMBIA = 57;
/**
 * This is the id that `opciones` gives to 'Giros nacionales', the first entry of
 * listadoTipoServicio. Moving that entry would apply the user type rule in crear-solicitud to
 * another service.
 */
const GIROS = 1;
/**
 * The limit is 15,728,640 bytes. A file of exactly this size is still accepted, because
 * `guardarArchivo` refuses only larger ones.
 */
const LIMITE = 15 * 1024 * 1024;

/**
 * Ids come from the position, starting at 1: 'Remitente' gets 1 and 'Destinatario' gets 2.
 * Inserting or reordering texts therefore changes the ids that the app sends back.
 */
const opciones = (...descripciones: string[]) =>
  descripciones.map((descripcion, i) => ({ id: i + 1, descripcion }));

/**
 * The operator is `||`, so an empty text becomes an asterisk as well, not just null.
 */
const oEstrella = (valor: string | null) => valor || '*';

/**
 * In the first handler, `paises` is copied before sorting because `sort` reorders its array in
 * place, and the catalogue is shared. The comparison yields nonzero only when one of the two is
 * COLOMBIA, so the other countries keep their order.
 */
export const pqrs: Operaciones = {
  '/api/careCloud/conusltar-listas-maestras': () => ({
    keyRecaptcha: 'demo',
    codigoUUID: randomUUID(),
    listadoPaises: [...paises]
      .sort((a, b) => Number(b.id === COLOMBIA) - Number(a.id === COLOMBIA))
      .map(({ id, nombre }) => ({ id, nombre })),
    listadoIndicativos: opciones('601', '602', '604', '605', '606', '607', '608'),
    listadoMedioRespuesta: opciones('Correo electrónico', 'Correo físico'),
    listadoTipoSolicitud: opciones('Petición', 'Queja', 'Reclamo', 'Sugerencia'),
    listadoRazon: opciones('Cobro no reconocido', 'Demora en el servicio', 'Mala atención'),
    listadoTipoServicio: opciones('Giros nacionales', 'Billetera', 'Recargas', 'Apuestas'),
    listadoTipoUsuario: opciones('Remitente', 'Destinatario'),
    listadoTipoDocumento: tiposDocumento.map(({ id, codigo }) => ({ id, nombreCorto: codigo })),
  }),

  '/api/billetera/consultar-informacion-usuario': (peticion, _mundo, cliente) => {
    if (texto(peticion, 'numero') !== cliente.numero) throw new Rechazo('Ese número no es tuyo.');
    const tipo = tipoDocumento(cliente.tipoDocumentoId);
    return {
      nombres: [cliente.primerNombre, cliente.segundoNombre].filter(Boolean).join(' '),
      primerApellido: cliente.primerApellido,
      segundoApellido: oEstrella(cliente.segundoApellido),
      telefono: oEstrella(cliente.telefono),
      usuarioEmail: cliente.email,
      direccion: oEstrella(cliente.direccion),
      usuarioIdentificacion: cliente.identificacion,
      nombreDocumento: tipo?.nombre,
      tipoDocumentoId: tipo?.id,
      codigoDocumento: tipo?.codigo,
    };
  },

  '/api/careCloud/conusltar-departamento': (peticion) => {
    const paisId = numero(peticion, 'id');
    // Several cities can share a department, so the map keeps one entry per department id. Without
    // it, a department would be listed once for each of its cities.
    const propios = new Map(ciudades.map(({ departamento }) => [departamento.id, departamento]));
    const departamentos = paisId === COLOMBIA ? [...propios.values()] : [];
    return { listadoDepartamentos: departamentos.map(({ id, nombre }) => ({ id, name: nombre })) };
  },

  '/api/careCloud/conusltar-ciudades': (peticion) => {
    const departamentoId = numero(peticion, 'id');
    return {
      listaCiudades: ciudades
        .filter(({ departamento }) => departamento.id === departamentoId)
        .map(({ id, nombre }) => ({ id, name: nombre })),
    };
  },

  '/api/careCloud/adjuntar-archivo': (peticion, mundo) => {
    const uuid = texto(peticion, 'uuid');
    const urlsArchivos = lista(peticion, 'nombresArchivos').map((nombreArchivo) => {
      // The new id is one more than the highest in use: with ids 1 and 4, the next is 5. The 0
      // covers the empty list, where `Math.max` would return -Infinity. Each entry is pushed
      // before the next name is handled, so names in one request get different ids.
      const id = Math.max(0, ...mundo.adjuntos.map((adjunto) => adjunto.id)) + 1;
      mundo.adjuntos.push({ id, uuid, nombre: String(nombreArchivo), bytes: 0 });
      return { nombreArchivo, url: `{sitio}${ALMACEN}${id}` };
    });
    return { urlsArchivos };
  },

  '/api/careCloud/consultar-archivo': (peticion, mundo) => {
    const uuid = texto(peticion, 'uuid');
    // Zero bytes means that the name was reserved but no upload was recorded. Such entries stay
    // hidden until `guardarArchivo` gives them a size.
    return {
      listaArchivos: mundo.adjuntos
        .filter((adjunto) => adjunto.uuid === uuid && adjunto.bytes)
        .map(({ id, nombre }) => ({ id, nombre })),
    };
  },

  '/api/careCloud/eliminar-archivo': (peticion, mundo) => {
    const id = numero(peticion, 'id');
    // The filter below would succeed silently for an id that isn't there, so absence has to be
    // detected first.
    if (!mundo.adjuntos.some((adjunto) => adjunto.id === id)) {
      throw new Rechazo('Ese archivo ya no está.');
    }
    mundo.adjuntos = mundo.adjuntos.filter((adjunto) => adjunto.id !== id);
    return {};
  },

  '/api/careCloud/crear-solicitud': (peticion, mundo, cliente) => {
    for (const campo of [
      'country',
      'province',
      'city',
      'identificationType',
      'responseMode',
      'requestType',
      'reason',
    ]) {
      exigir(registro(peticion, campo), 'id');
    }
    exigir(peticion, 'middleName', 'secondSurename', 'phoneNumber', 'transactionDate');
    if (!textoOpcional(peticion, 'codigoCaptcha')) throw new Rechazo('Resuelve el reCAPTCHA.');
    // Sender or recipient has meaning only for a giro, so `userType` is demanded for that service
    // alone.
    if (numero(registro(peticion, 'servicesType'), 'id') === GIROS) {
      exigir(registro(peticion, 'userType'), 'id');
    }
    // The case is filed under the document of `cliente`, not under the identificationNumber of the
    // form. The lookup in consultar-solicitud compares with that same stored value.
    const queja = radicar(mundo, texto(peticion, 'uuid'), cliente.identificacion);
    return {
      payload: {
        id: queja.numeroCaso,
        numeroIdentificacion: texto(peticion, 'identificationNumber'),
        primerNombre: texto(peticion, 'firstName'),
        primerApellido: texto(peticion, 'firstSurename'),
        segundoApellido: texto(peticion, 'secondSurename'),
        email: texto(peticion, 'email'),
        comentario: texto(peticion, 'comments'),
      },
    };
  },

  '/api/careCloud/consultar-solicitud': (peticion, mundo, cliente) => {
    const caso = textoOpcional(peticion, 'idCaso');
    const cun = textoOpcional(peticion, 'numeroCun');
    exigir(peticion, 'numeroIdentificacion', 'codigoRecaptcha');
    // The CUN takes precedence: when it is given, the case number is ignored. With neither,
    // `Number(caso)` is 0 or NaN, which matches nothing because case numbers begin at 500001. A
    // case of another customer is treated as not found.
    const queja = mundo.quejas.find(
      (una) =>
        una.identificacion === cliente.identificacion &&
        (cun ? una.cun === cun : una.numeroCaso === Number(caso)),
    );
    if (!queja) {
      return { TiempoCreacion: '*', numeroCaso: '*', estado: '*', codigoCun: '*', cun: '*' };
    }
    return {
      TiempoCreacion: queja.fecha.toISOString(),
      numeroCaso: String(queja.numeroCaso),
      estado: 'En trámite',
      codigoCun: 'S',
      cun: queja.cun,
    };
  },
};

/** Registers a complaint only once, even if the app sends the same `uuid` again. */
function radicar(mundo: Mundo, uuid: string, identificacion: string) {
  const anterior = mundo.quejas.find((queja) => queja.uuid === uuid);
  if (anterior) return anterior;
  // The first case gets 500001 and the second 500002. Numbers stay unique only while complaints
  // are never removed from the array.
  const numeroCaso = 500_001 + mundo.quejas.length;
  // Case 500001 is padded to 000000500001, which gives the CUN 4436000000500001, with 16 digits.
  const cun = `4436${String(numeroCaso).padStart(12, '0')}`;
  const queja = { uuid, numeroCaso, cun, fecha: new Date(), identificacion };
  mundo.quejas.push(queja);
  return queja;
}

/** Returns false for an unknown id and for a file that is too large. */
export function guardarArchivo(mundo: Mundo, id: string, bytes: number): boolean {
  // The ids are compared as text, so '7' finds attachment 7 but '07' finds nothing.
  const adjunto = mundo.adjuntos.find((uno) => String(uno.id) === id);
  if (!adjunto || bytes > LIMITE) return false;
  adjunto.bytes = bytes;
  return true;
}
