/** Sign-up, registration of a friend for a bet, and account opening. */
import {
  actividadesEconomicas,
  preguntasPeps,
  rangosSalariales,
  tiposDocumento,
} from '../catalogos';
import { diaComoTexto } from '../fechas';
import { ciudades, departamentos } from '../lugares';
import { descifrarPin, type Persona } from '../mundo';
import { conFicha, type Operaciones } from '../operacion';
import {
  exigir,
  numero,
  Rechazo,
  registro as subregistro,
  texto,
  textoOpcional,
} from '../peticion';
import { agenciaPrincipal, lugarDe } from '../red';

/**
 * A missing document, first name, phone or e-mail stops the request with a 400, while the other
 * names become empty texts. Names are stored in capitals, so 'Nadia' becomes 'NADIA'.
 */
function leerPersona(peticion: unknown): Persona {
  return {
    tipoDocumentoId: numero(peticion, 'tipoDocumentoId'),
    identificacion: texto(peticion, 'identificacion'),
    primerNombre: texto(peticion, 'primerNombre').toUpperCase(),
    segundoNombre: textoOpcional(peticion, 'segundoNombre').toUpperCase(),
    primerApellido: textoOpcional(peticion, 'primerApellido').toUpperCase(),
    segundoApellido: textoOpcional(peticion, 'segundoApellido').toUpperCase(),
    celular: texto(peticion, 'celular'),
    email: texto(peticion, 'email'),
  };
}

/**
 * The app only sends a birthplace that it has read from the barcode of an ID card. The barcode has
 * its own city codes.
 */
function ciudadDeNacimiento(peticion: unknown): number {
  const departamento = textoOpcional(peticion, 'deptoNacimiento');
  const codigo = textoOpcional(peticion, 'ciudadNacimiento');
  // Both codes must match the same entry, since the city is looked up within its department. If no
  // entry matches, the result is 0, the id of an unknown place.
  const ciudad = ciudades.find(
    (una) =>
      una.departamento.codigoRegistraduria === departamento && una.codigoRegistraduria === codigo,
  );
  return ciudad?.id ?? 0;
}

/**
 * Each handler returns the answer or throws a `Rechazo` to refuse the request. This table takes
 * the name `registro`, which is why the reader of nested records is imported as `subregistro`.
 */
export const registro: Operaciones = {
  '/api/usuario/init-registro-usuario': conFicha(() => ({
    listaTipoDocumento: tiposDocumento.map(({ id, nombre, minValue, maxValue }) => ({
      id,
      nombre,
      minValue,
      maxValue,
    })),
  })),

  '/api/usuario/validar-usuario': conFicha((peticion, mundo) => {
    const tipo = numero(peticion, 'tipoDocumentoId');
    const identificacion = texto(peticion, 'identificacion');
    const cliente = mundo.clientePorDocumento(tipo, identificacion);
    // This list holds the friends that were registered without a PIN. `existeUsuarioTem` is true
    // only if the document is there and no customer has it, so the two flags are never true
    // together.
    const conocida = mundo.personas.some(
      (persona) => persona.tipoDocumentoId === tipo && persona.identificacion === identificacion,
    );
    return {
      existeUsuario: Boolean(cliente),
      existeUsuarioTem: !cliente && conocida,
      numero: cliente?.numero ?? null,
    };
  }),

  '/api/usuario/init-pantalla-contrasena-registro': conFicha(() => ({
    tituloPantalla: 'Crea la contraseña de 4 dígitos con la que vas a entrar',
    textoPoliticaComercial: 'Acepto recibir información sobre novedades y ofertas.',
    textoTerminosYCondiciones: 'Al continuar acepto términos y condiciones.',
  })),

  // New customers send a PIN (`clave`). Without a PIN, the request registers a friend for whom the
  // customer bets.
  '/api/usuario/registrar-usuario': conFicha((peticion, mundo) => {
    // All checks come before the first write, so a refused request leaves no half-registered
    // person behind. The order also decides which message the customer sees: a request that
    // repeats both document and e-mail reports the document.
    const persona = leerPersona(peticion);
    exigir(peticion, 'aceptaTerminosCondiciones', 'aceptaPoliticaTratamientoDatos');
    exigir(peticion, 'ciudadRegistro', 'departamentoRegistro');
    if (mundo.clientePorDocumento(persona.tipoDocumentoId, persona.identificacion)) {
      throw new Rechazo('Ya existe un usuario con ese documento.');
    }
    if (mundo.correoEnUso(persona.email)) {
      throw new Rechazo('Ya existe un usuario con ese correo electrónico.');
    }
    // A PIN that is missing, null or only spaces is read as an empty text, and the request then
    // counts as the registration of a friend.
    const clave = textoOpcional(peticion, 'clave');
    if (!clave) {
      // This compares the document number alone, whatever its type, while the customer check above
      // needs the type to match too. It runs only for friends, so being listed here doesn't stop a
      // person from signing up later with a PIN at this step.
      if (mundo.personas.some((otra) => otra.identificacion === persona.identificacion)) {
        throw new Rechazo('Ya existe un usuario con ese documento.');
      }
      mundo.personas.push(persona);
      return { mensaje: 'Registramos a tu amigo.' };
    }
    // `numero` is the phone number that the customer logs in with. It is read apart from the
    // contact field `celular`, which is already part of `persona`.
    const celular = texto(peticion, 'numero');
    if (mundo.clientePorNumero(celular)) throw new Rechazo('Ese número ya tiene una billetera.');
    // The record is built completely before `crearCliente` runs, so a missing
    // `identificadorFisico` or `aceptacionComercial` gives a 400 and creates nobody. The ids set
    // to 0 mean "unknown". With `generoId` 0, `debeActualizarDatos` returns true, so a new
    // customer is asked to complete the profile. The device that signs up is the first one in
    // `dispositivos`, which lets the test log in with it as a registered device.
    mundo.crearCliente({
      ...persona,
      numero: celular,
      pin: descifrarPin(clave),
      saldo: 0,
      dispositivos: [texto(peticion, 'identificadorFisico')],
      telefono: null,
      direccion: null,
      fechaNacimiento: textoOpcional(peticion, 'fechaNacimiento') || null,
      fechaExpedicion: textoOpcional(peticion, 'fechaExpedicion') || null,
      fechaVencimiento: textoOpcional(peticion, 'fechaVencimientoPasaporte') || null,
      lugarExpedicion: null,
      ciudadExpedicion: 0,
      ciudadNacimiento: ciudadDeNacimiento(peticion),
      ciudadResidencia: 0,
      generoId: 0,
      paisId: 0,
      autorizacionComercial: texto(peticion, 'aceptacionComercial') === 'S' ? 'S' : 'N',
      fechaAutorizacionComercial: diaComoTexto(),
      enRegistro: false,
      enrolado: false,
      aceptaTerminos: false,
    });
    return { mensaje: 'Tu cuenta está lista. Entra con tu número de celular y tu contraseña.' };
  }),

  '/api/usuario/enviar-mensaje-texto': (peticion) => {
    // No message is sent. The text goes to the console, and a request without `celular` fails with
    // a 400.
    console.log(`[simulador] Text message to ${texto(peticion, 'celular')} about a bet`);
    return {};
  },

  '/api/jerarquia/consulta-departamento': () => ({ listadoDepartamentos: departamentos }),

  '/api/jerarquia/consulta-ciudades-por-departamento': (peticion) => {
    const id = numero(peticion, 'id');
    // An id that belongs to no department gives an empty list, not an error. `codigoDaneTarn`
    // repeats `codigoDane`.
    return {
      listadoCiudades: ciudades
        .filter((ciudad) => ciudad.departamento.id === id)
        .map(({ id, nombre, codigoDane, codigoRegistraduria }) => ({
          id,
          nombre,
          codigoDane,
          codigoDaneTarn: codigoDane,
          codigoRegistraduria,
        })),
    };
  },

  '/api/usuario/actualizar-datos-usuario-uqx': (peticion, _mundo, cliente) => {
    // The department must be sent, but its value isn't stored, because the city ids below already
    // imply it.
    exigir(peticion, 'departamentoExpedicion');
    // The city record itself must be present. If its id is missing or isn't a number, the result
    // is 0: "12" gives 12, while "abc" gives NaN and then 0.
    const ciudad = (nombre: string) =>
      Number(textoOpcional(subregistro(peticion, nombre), 'id')) || 0;
    // The new values are all read before `Object.assign` changes the customer, so a missing field
    // leaves the stored data as it was.
    Object.assign(cliente, {
      fechaExpedicion: texto(peticion, 'fechaExpedicion'),
      fechaNacimiento: texto(peticion, 'fechaNacimiento'),
      ciudadExpedicion: ciudad('ciudadExpedicion'),
      ciudadNacimiento: ciudad('ciudadNacimiento'),
      direccion: texto(peticion, 'direccion'),
    });
    return {};
  },

  '/api/apertura-cuenta/abrir-pantalla-datos-economicos': (peticion) => {
    const { ciudad, ids } = lugarDe(peticion);
    // Naming the fields keeps everything else that the agency record may hold out of the answer.
    // The list sent to the app has exactly one agency, the main one of the city in the request.
    const { codigo, codigoCaja, usuario, clave, nombre, nombreTercero, telefono, direccion } =
      agenciaPrincipal(ciudad);
    return {
      listaActividadEconomica: actividadesEconomicas,
      listaRangosSalariales: rangosSalariales,
      listaPropiedadesConvenioQuenda: preguntasPeps,
      listaAgenciaQuenda: [
        { codigo, codigoCaja, usuario, clave, nombre, nombreTercero, telefono, direccion },
      ],
      idColaborador: ids.proveedorId,
    };
  },

  '/api/apertura-cuenta/guardar-actividad-economica-uqx': (peticion) => {
    // These checks only look for presence, so `esPeps: false` or an id of 0 passes and only a
    // missing or null field gives a 400. Nothing is stored.
    exigir(peticion, 'actividadId', 'ingresoId', 'egresoId');
    exigir(subregistro(peticion, 'peps'), 'codigoQuenda', 'colaboradorId', 'esPeps');
    exigir(subregistro(peticion, 'agenciaQuenda'), 'codigo', 'codigoCaja', 'usuario', 'clave');
    return {};
  },
};
