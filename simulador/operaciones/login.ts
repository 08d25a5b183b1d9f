/*
 * Checks a wallet's number and PIN, opens and closes sessions, and changes the data that a login
 * depends on. Most operations start with `titular`, which finds the customer or rejects the
 * request, and the login ones then go through `probarPin`. `/api/autenticacion` runs its own PIN
 * test rather than relying on an earlier one, and answers with the session token. Recovering a PIN
 * needs an accepted one-time code first. The shared state is the customer's record and the
 * sessions held in `mundo`.
 */
import ajustes from '../../ajustes/demo.json' with { type: 'json' };
import { descifrarPin, INTENTOS, type Cliente, type Mundo } from '../mundo';
import { conFicha, libre, type Operaciones } from '../operacion';
import { exigir, Rechazo, texto, textoOpcional } from '../peticion';

/**
 * 15 minutes, sent to the app as `clienteTimeOut`.
 */
const SEGUNDOS_DE_SESION = 900;

const BLOQUEADA =
  'Tu billetera está bloqueada porque se agotaron los intentos. Recupera tu contraseña para volver a entrar.';

function titular(mundo: Mundo, peticion: unknown): Cliente {
  const cliente = mundo.clientePorNumero(texto(peticion, 'numero'));
  if (!cliente) throw new Rechazo('Este número no tiene una billetera Quenda Rozaz.');
  return cliente;
}

/**
 * A wrong PIN is a normal answer here, not an error, so the app can show the attempts left.
 * `/api/autenticacion` turns the same `mensaje` into a `Rechazo`.
 */
function probarPin(mundo: Mundo, cliente: Cliente, peticion: unknown) {
  const loginExitoso = mundo.validarPin(cliente, texto(peticion, 'clave'));
  // Read after `validarPin`, so that the message tells the count as it stands after this attempt.
  // At 0 the text changes to the one for a blocked wallet.
  const intentosRestantes = cliente.intentosPin;
  return {
    loginExitoso,
    intentosRestantes,
    mensaje: loginExitoso
      ? ''
      : intentosRestantes === 0
        ? BLOQUEADA
        : `Contraseña incorrecta. Te quedan ${intentosRestantes} intentos.`,
  };
}

export const login: Operaciones = {
  '/api/billetera/validar-billetera-crypt': libre((peticion, mundo) => {
    exigir(peticion, 'identificadorFisico', ajustes.CAMPO_NATIVO);
    return { existeBilletera: Boolean(mundo.clientePorNumero(texto(peticion, 'numero'))) };
  }),

  '/api/billetera/login': libre((peticion, mundo) => {
    exigir(peticion, 'plataforma', 'versionFrontEnd', 'nombreCiudad', 'nombreDepartamento');
    const cliente = titular(mundo, peticion);
    const dispositivo = texto(peticion, 'identificadorFisico');
    return {
      ...probarPin(mundo, cliente, peticion),
      dispositivoRegistrado:
        cliente.dispositivos === 'todos' || cliente.dispositivos.includes(dispositivo),
    };
  }),

  '/api/billetera/validar-login': libre((peticion, mundo) =>
    probarPin(mundo, titular(mundo, peticion), peticion),
  ),

  '/api/autenticacion': libre((peticion, mundo) => {
    exigir(peticion, 'plataforma', 'identificadorFisico', 'versionFrontEnd');
    exigir(peticion, 'nombreCiudad', 'nombreDepartamento');
    const cliente = titular(mundo, peticion);
    const prueba = probarPin(mundo, cliente, peticion);
    if (!prueba.loginExitoso) throw new Rechazo(prueba.mensaje);
    return {
      jwt: mundo.abrirSesion({ numero: cliente.numero, cliente }),
      clienteTimeOut: SEGUNDOS_DE_SESION,
    };
  }),

  '/api/autenticacion-token': libre((peticion, mundo) => {
    exigir(peticion, 'plataforma', 'identificadorFisico');
    // This session has a number but no `cliente`, unlike the one from `/api/autenticacion`, so it
    // doesn't stand for a customer who has logged in.
    return { jwt: mundo.abrirSesion({ numero: texto(peticion, 'numero') }) };
  }),

  '/api/autenticacion/salir': libre((_peticion, mundo, _cliente, jwt) => {
    // Deleting an unknown token does nothing, so leaving twice gives the same empty answer.
    mundo.sesiones.delete(jwt);
    return {};
  }),

  '/api/billetera/cambiar-billetera': (peticion, mundo, cliente) => {
    const numeroNuevo = texto(peticion, 'numeroNuevo');
    if (mundo.clientePorNumero(numeroNuevo)) {
      throw new Rechazo('El número nuevo ya tiene una billetera.');
    }
    // `numero` and `celular` change together. Later requests have to use the new number, as
    // `titular` looks customers up by it.
    cliente.numero = numeroNuevo;
    cliente.celular = numeroNuevo;
    if (cliente.dispositivos !== 'todos') {
      cliente.dispositivos = [texto(peticion, 'identificadorFisico')];
    }
    return {};
  },

  '/api/usuario/indicio-correo': libre((peticion, mundo) => {
    const [usuario, servidor] = titular(mundo, peticion).email.split('@');
    return { indicioCorreo: `${usuario.slice(0, 2)}${'*'.repeat(usuario.length - 2)}@${servidor}` };
  }),

  // In the PIN recovery, the back end also sends the first one-time code if the e-mail is correct. The top-up
  // pages only check the e-mail. They send `enviaAlertas: 'N'`, so that no code is sent.
  '/api/usuario/valida-correo-usuario': libre((peticion, mundo) => {
    exigir(peticion, 'identificadorFisico');
    const cliente = titular(mundo, peticion);
    const estado = texto(peticion, 'correoElectronico') === cliente.email.toLowerCase();
    if (estado && !textoOpcional(peticion, 'enviaAlertas')) {
      mundo.enviarCodigo('RCO', cliente.numero);
    }
    return { estado };
  }),

  '/api/billetera/recuperar-contrasena': conFicha((peticion, mundo) => {
    const cliente = mundo.clientePorNumero(texto(peticion, 'numeroBilletera'));
    // The customer is tested first, so no code is looked up for an unknown number. Either failure
    // gives the same answer.
    if (!cliente || !mundo.gastarCodigoAceptado('RCO', cliente.numero)) {
      return { estadoCambioContrasena: false };
    }
    cliente.pin = descifrarPin(texto(peticion, 'nuevaContrasena'));
    // Without this, a customer who had run out of attempts would still have none left after
    // choosing a new PIN.
    cliente.intentosPin = INTENTOS;
    return { estadoCambioContrasena: true };
  }),

  '/api/billetera/cambiar-clave': (peticion, mundo, cliente) => {
    if (!mundo.validarPin(cliente, texto(peticion, 'clave'))) {
      return {
        cambioClaveExitoso: false,
        mensaje: 'La contraseña actual no es correcta. Por tu seguridad cerramos la sesión.',
      };
    }
    cliente.pin = descifrarPin(texto(peticion, 'claveNueva'));
    return { cambioClaveExitoso: true, mensaje: 'Cambiaste tu contraseña con éxito.' };
  },
};
