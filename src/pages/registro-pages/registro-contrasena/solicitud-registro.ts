/*
 * Merges the customer's data, the encoded PIN, the commercial consent and the place of
 * registration into one request for the back end. It makes no calls and changes none of its
 * arguments, so it can be tested without a page.
 */
import { enDiaMesAnio } from 'src/services/fechas';
import { Lugar } from 'src/services/georreferenciacion';
import { RegistroCliente } from 'src/services/registro/registro-contrasena';
import { RegistroUsuario } from 'src/services/registro/registro-usuario';

/**
 * The values that become known only in the last step, as opposed to those in `RegistroUsuario`.
 */
export interface CierreRegistro {
  /** The encoded PIN. */
  clave: string;
  aceptaPoliticaComercial: boolean;
  lugar: Lugar;
}

/**
 * Creates the registration request. The customer accepts the terms by submitting the form, so the fields for
 * the terms are always "S".
 */
export function solicitudRegistro(
  registro: RegistroUsuario,
  { clave, aceptaPoliticaComercial, lugar }: CierreRegistro,
): RegistroCliente {
  // Each field is copied by name, so a new one must be added here to be sent. Dates change from
  // "2012-08-20" to "20/08/2012", and an empty date becomes null.
  return {
    primerNombre: registro.primerNombre,
    segundoNombre: registro.segundoNombre,
    primerApellido: registro.primerApellido,
    segundoApellido: registro.segundoApellido,
    tipoDocumentoId: registro.tipoDocumentoId,
    identificacion: registro.identificacion,
    fechaVencimientoPasaporte: enDiaMesAnio(registro.fechaVencimiento),
    email: registro.email,
    celular: registro.celular,
    fechaExpedicion: enDiaMesAnio(registro.fechaExpedicion),
    numero: registro.numero,
    clave,
    identificadorFisico: registro.identificadorFisico,
    ciudadNacimiento: registro.ciudadNacimiento ?? null,
    deptoNacimiento: registro.deptoNacimiento ?? null,
    fechaNacimiento: enDiaMesAnio(registro.fechaNacimiento),
    aceptaTerminosCondiciones: 'S',
    aceptaPoliticaTratamientoDatos: 'S',
    aceptacionComercial: aceptaPoliticaComercial ? 'S' : 'N',
    departamentoRegistro: lugar.nombreDepartamento,
    ciudadRegistro: lugar.nombreCiudad,
  };
}
