import { Fila } from '../../../../components/filas/filas';
import { Tercero } from '../../../../services/giros/giro-envio';

/** What the form asks of somebody whom the registry doesn't know. */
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

/** The first word is the first surname; the rest stays together, as in "De la Cruz". */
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

/** Somebody whom the registry knows, for the customer to recognise. */
export function filasBeneficiario(tercero: Tercero): Fila[] {
  const { nombres, primerApellido, segundoApellido, celular, telefono, email } = tercero;
  const apellidos = [primerApellido, segundoApellido].filter(Boolean).join(' ');
  return [
    { etiqueta: 'Nombres', valor: nombres },
    { etiqueta: 'Apellidos', valor: apellidos },
    { etiqueta: 'Número celular', valor: celular },
    { etiqueta: 'Teléfono', valor: telefono },
    { etiqueta: 'E-mail', valor: email?.toLowerCase() },
  ];
}
