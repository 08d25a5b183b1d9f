/*
 * Shows and updates the profile of the logged-in customer and looks up other people by document,
 * phone number or id. `ficha` builds the shape shared by the searches, and the profile query
 * extends it with places, lists and two update flags. One flag is computed afresh from the stored
 * data by `debeActualizarDatos`. The other, `avisadoMayorDeEdad`, is kept on the customer: a
 * profile update sets it when an adult submits the ID card of a minor, and the next complete
 * update clears it.
 */
import { generos, paises, tipoDocumento, tiposDireccion, tiposDocumento } from '../catalogos';
import { diaComoTexto, esMayorDeEdad } from '../fechas';
import { ciudadPorId, departamentos } from '../lugares';
import { nombreCompleto, type Cliente, type Mundo, type Persona } from '../mundo';
import { conFicha, type Operaciones } from '../operacion';
import { exigir, numero, Rechazo, registro, texto, textoOpcional } from '../peticion';

/**
 * The document type of a minor. It stops being acceptable once the birth date makes the holder an
 * adult.
 */
const ID_TARJETA_IDENTIDAD = 2;
/** People with a foreign document need no Colombian place of birth or issue. */
const DOCUMENTOS_EXTRANJEROS = [3, 5];

export function debeActualizarDatos(cliente: Cliente): boolean {
  // The city of residence is needed for every document type. The other two cities count only for
  // Colombian documents.
  const lugares = DOCUMENTOS_EXTRANJEROS.includes(cliente.tipoDocumentoId)
    ? [cliente.ciudadResidencia]
    : [cliente.ciudadExpedicion, cliente.ciudadNacimiento, cliente.ciudadResidencia];
  // Without a birth date, today is used, so the person counts as a minor here. The result is still
  // true in that case, because the missing birth date is checked below.
  const tarjetaVencida =
    cliente.tipoDocumentoId === ID_TARJETA_IDENTIDAD &&
    esMayorDeEdad(cliente.fechaNacimiento ?? diaComoTexto());
  // One gap is enough to ask for an update. Each place must be a known city: an id of 0 or of a
  // department finds none and so counts as missing.
  return (
    tarjetaVencida ||
    !lugares.every(ciudadPorId) ||
    !cliente.fechaExpedicion ||
    !cliente.fechaNacimiento ||
    !cliente.generoId
  );
}

/**
 * `lugarId` is a city, or only a department when the customer's city is unknown. An unknown place
 * has the id 0 and a null name.
 */
function lugar(lugarId: number) {
  // The id is tried as a city first and as a department only if that fails. For a department id,
  // the answer has city id 0 and a null name, but the department is filled in.
  const ciudad = ciudadPorId(lugarId);
  const departamento = ciudad?.departamento ?? departamentos.find(({ id }) => id === lugarId);
  return {
    id: ciudad?.id ?? 0,
    nombre: ciudad?.nombre ?? null,
    departamento: { id: departamento?.id ?? 0, nombre: departamento?.nombre ?? null },
  };
}

/**
 * An id without an entry is returned unchanged with a null name, so a customer with `generoId` 0
 * gets 0 and null instead of an error.
 */
function deLista<T extends { id: number; nombre: string }>(lista: T[], id: number) {
  return { id, nombre: lista.find((entrada) => entrada.id === id)?.nombre ?? null };
}

/** The format in which a search returns a person. "*": no second name or second surname. */
function ficha(persona: Persona) {
  const tipo = tipoDocumento(persona.tipoDocumentoId);
  return {
    tipoDocumento: { id: tipo?.id, codigo: tipo?.codigo, nombre: tipo?.nombre },
    identificacion: persona.identificacion,
    primerNombre: persona.primerNombre,
    segundoNombre: persona.segundoNombre || '*',
    primerApellido: persona.primerApellido,
    segundoApellido: persona.segundoApellido || '*',
    nombre: nombreCompleto(persona),
    celular: persona.celular,
    email: persona.email,
  };
}

/**
 * Type and number must both match. Customers are searched first, so their record wins if the same
 * document was also registered as a friend.
 */
function buscarPersona(mundo: Mundo, peticion: unknown): Persona | undefined {
  const tipo = numero(peticion, 'tipoDocumentoId');
  const identificacion = texto(peticion, 'identificacion');
  return [...mundo.clientes, ...mundo.personas].find(
    (persona) => persona.tipoDocumentoId === tipo && persona.identificacion === identificacion,
  );
}

/**
 * The record and its `departamento` must be present, otherwise the request gets a 400. The id may
 * be empty, which stands for an unknown city and gives 0.
 */
function idCiudad(peticion: unknown, nombre: string): number {
  const referencia = registro(peticion, nombre);
  exigir(referencia, 'departamento');
  return Number(textoOpcional(referencia, 'id')) || 0;
}

export const usuario: Operaciones = {
  '/api/usuario/consultar-datos-usuario': (_peticion, _mundo, cliente) => {
    const tipo = tipoDocumento(cliente.tipoDocumentoId);
    // The fields after `ficha` replace its values, so their order matters. The customer's own
    // profile shows an empty second name as it is stored, where a search would show "*".
    return {
      ...ficha(cliente),
      tipoDocumento: { id: tipo?.id, codigo: tipo?.codigo, nombre: tipo?.nombre },
      segundoNombre: cliente.segundoNombre,
      segundoApellido: cliente.segundoApellido,
      fechaNacimiento: cliente.fechaNacimiento,
      fechaExpedicion: cliente.fechaExpedicion,
      fechaVencimientoPasaporte: cliente.fechaVencimiento,
      lugarExpedicion: cliente.lugarExpedicion,
      ciudadExpedicion: lugar(cliente.ciudadExpedicion),
      ciudadNacimiento: lugar(cliente.ciudadNacimiento),
      ciudadResidencia: lugar(cliente.ciudadResidencia),
      genero: deLista(generos, cliente.generoId),
      pais: deLista(paises, cliente.paisId),
      telefono: cliente.telefono,
      direccion: cliente.direccion,
      autorizacionComercial: cliente.autorizacionComercial,
      fechaAutorizacionComercial: cliente.fechaAutorizacionComercial,
      debeActualizarDatos: debeActualizarDatos(cliente),
      actualizarTI: cliente.avisadoMayorDeEdad,
      listadoTiposDocumento: tiposDocumento.map(({ id, codigo, nombre }) => ({
        id,
        codigo,
        nombre,
      })),
      listadoGeneros: generos,
      listadoPaises: paises.map(({ id, nombre }) => ({ id, nombre })),
      listadoTipoDireccion: tiposDireccion,
    };
  },

  '/api/usuario/actualizar-datos-usuario': (peticion, mundo, cliente) => {
    const tipoDocumentoId = numero(peticion, 'tipoDocumentoId');
    const identificacion = texto(peticion, 'identificacion');
    const fechaNacimiento = texto(peticion, 'fechaNacimiento');
    const email = texto(peticion, 'email');
    exigir(peticion, 'codigoTipoDocumento', 'primerNombre', 'primerApellido');
    // Finding the customer's own record is fine, since most updates keep the document. Only a
    // different holder leads to a refusal.
    const titular = mundo.clientePorDocumento(tipoDocumentoId, identificacion);
    if (titular && titular !== cliente) throw new Rechazo('Ese documento es de otra persona.');
    // The customer is passed along so that keeping one's own e-mail isn't taken for a clash.
    if (mundo.correoEnUso(email, cliente)) throw new Rechazo('Ese correo es de otra persona.');

    // The function returns before the update below, so the old document and all other data stay in
    // place. Only the notice is stored, and the next profile query reports it as `actualizarTI`.
    // The answer is the text 'true', not a boolean.
    if (tipoDocumentoId === ID_TARJETA_IDENTIDAD && esMayorDeEdad(fechaNacimiento)) {
      cliente.avisadoMayorDeEdad = true;
      return { mensaje: 'true' };
    }
    // This comparison must come before `Object.assign` overwrites the old choice. The date moves
    // only when the choice changes, for example from 'N' to 'S', and not on each save.
    const autorizacionComercial = texto(peticion, 'autorizacionComercial') === 'S' ? 'S' : 'N';
    if (autorizacionComercial !== cliente.autorizacionComercial) {
      cliente.fechaAutorizacionComercial = diaComoTexto();
    }
    // Optional texts that are empty are stored as null. A missing gender or country becomes 0,
    // because `Number('')` is 0. Clearing `avisadoMayorDeEdad` ends the notice once an acceptable
    // document is saved.
    Object.assign(cliente, {
      tipoDocumentoId,
      identificacion,
      email,
      fechaNacimiento,
      autorizacionComercial,
      celular: texto(peticion, 'celular'),
      telefono: textoOpcional(peticion, 'telefono') || null,
      direccion: textoOpcional(peticion, 'direccion') || null,
      fechaExpedicion: texto(peticion, 'fechaExpedicion'),
      fechaVencimiento: textoOpcional(peticion, 'fechaVencimientoPasaporte') || null,
      lugarExpedicion: textoOpcional(peticion, 'lugarExpedicion') || null,
      generoId: Number(textoOpcional(peticion, 'generoId')),
      paisId: Number(textoOpcional(peticion, 'paisId')),
      ciudadExpedicion: idCiudad(peticion, 'ciudadExpedicion'),
      ciudadNacimiento: idCiudad(peticion, 'ciudadNacimiento'),
      ciudadResidencia: idCiudad(peticion, 'ciudadResidencia'),
      avisadoMayorDeEdad: false,
    });
    return { mensaje: 'Actualizamos tus datos.' };
  },

  '/api/usuario/validar-actualizacion-datos-personales': (_peticion, _mundo, cliente) => ({
    debeActualizarDatosPersonales: debeActualizarDatos(cliente),
  }),

  '/api/usuario/validar-info-usuario': conFicha((peticion, mundo, cliente) => ({
    estado: mundo.correoEnUso(texto(peticion, 'email'), cliente),
  })),

  '/api/usuario/consultar-usuario-identificacion': conFicha((peticion, mundo) => {
    const persona = buscarPersona(mundo, peticion);
    if (!persona) throw new Rechazo('No encontramos a nadie con ese documento.');
    return ficha(persona);
  }),

  '/api/usuario/consultar-usuario-celular': (peticion, mundo) => {
    // Only customers have a login number, so a registered friend can't be found this way, even if
    // `celular` matches.
    const cliente = mundo.clientePorNumero(texto(peticion, 'celular'));
    if (!cliente) throw new Rechazo('No encontramos a nadie con ese número de celular.');
    return ficha(cliente);
  },

  '/api/usuario/consultar-datos-usuario-por-id': (peticion, mundo) => {
    const usuarioId = texto(peticion, 'usuarioId');
    // The id is the document number without its type. If two people share a number under different
    // types, the first match is returned, with customers ahead of friends.
    const persona = [...mundo.clientes, ...mundo.personas].find(
      (alguien) => alguien.identificacion === usuarioId,
    );
    if (!persona) throw new Rechazo('No encontramos a esa persona.');
    return ficha(persona);
  },
};
