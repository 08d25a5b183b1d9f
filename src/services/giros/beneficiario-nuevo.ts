import { Tercero } from './giro';

/** The data that the form asks for if the giro registry doesn't know the person. */
export interface BeneficiarioNuevo {
  nombres: string;
  apellidos: string;
  celular: string;
  telefono: string;
  email: string;
}

export const SIN_DATOS: BeneficiarioNuevo = {
  nombres: '',
  apellidos: '',
  celular: '',
  telefono: '',
  email: '',
};

const LARGO_APELLIDO = 65;

/** Splits the surnames after the first word: "Pérez De la Cruz" becomes "Pérez" and "De la Cruz". */
export function conDatos(tercero: Tercero, { apellidos, ...datos }: BeneficiarioNuevo): Tercero {
  const [primero, ...otros] = apellidos.trim().split(/ +/);
  return {
    ...tercero,
    ...datos,
    primerApellido: primero.slice(0, LARGO_APELLIDO),
    segundoApellido: otros.join(' ').slice(0, LARGO_APELLIDO),
    direccion: null,
    fechaNacimiento: null,
    fechaEntradaPais: null,
    tipoDocumento: { ...tercero.tipoDocumento, fechaExpedicion: null, fechaVencimiento: null },
  };
}
