import { FormControl, ValidatorFn, Validators } from '@angular/forms';
import { mensajeDeCampo } from 'src/components/campo/mensaje-campo';
import { Solicitante } from 'src/services/pqrs/solicitud';

/** The customer's data, shown read-only in the complaint. The customer can only correct it in the profile. */
export interface DatoFijo {
  nombre: string;
  etiqueta: string;
  valor: string;
  valido: boolean;
  reparo?: string;
}

interface Molde {
  campo: Exclude<keyof Solicitante, 'tipoDocumentoId'>;
  nombre: string;
  etiqueta: string;
  reglas?: ValidatorFn[];
  mensaje?: string;
}

const { required } = Validators;
const numero = Validators.pattern('^[0-9$]*$');

const PERSONALES: Molde[] = [
  {
    campo: 'primerNombre',
    nombre: 'txtPrimerNombre',
    etiqueta: 'Primer Nombre: *',
    reglas: [required],
  },
  { campo: 'segundoNombre', nombre: 'txtSegundoNombre', etiqueta: 'Segundo Nombre:' },
  {
    campo: 'primerApellido',
    nombre: 'txtPrimerApellido',
    etiqueta: 'Primer Apellido: *',
    reglas: [required],
  },
  { campo: 'segundoApellido', nombre: 'txtSegundoApellido', etiqueta: 'Segundo Apellido:' },
  {
    campo: 'email',
    nombre: 'txtEmail',
    etiqueta: 'E-mail: *',
    reglas: [required, Validators.maxLength(100), Validators.email],
  },
];

const DOCUMENTO: Molde[] = [
  {
    campo: 'tipoDocumento',
    nombre: 'txtTipoDocumento',
    etiqueta: 'Tipo Documento: *',
    reglas: [required],
  },
  {
    campo: 'numeroDocumento',
    nombre: 'txtNumeroDocumento',
    etiqueta: 'Número Documento: *',
    // Passport numbers may contain letters.
    reglas: [required, Validators.pattern('^[0-9a-zA-Z$]*$')],
  },
  {
    campo: 'numCelular',
    nombre: 'txtCelular',
    etiqueta: 'Celular: *',
    reglas: [required, numero],
  },
];

const TELEFONO: Molde[] = [
  {
    campo: 'telefono',
    nombre: 'txtTelefono',
    etiqueta: 'Teléfono:',
    reglas: [Validators.minLength(3), Validators.maxLength(20), Validators.pattern('^[0-9.$]*$')],
    mensaje: 'Éste campo solo permite el ingreso de números',
  },
];

const DIRECCION: Molde[] = [
  {
    campo: 'direccion',
    nombre: 'txtDireccion',
    etiqueta: 'Dirección: *',
    reglas: [required, Validators.maxLength(100)],
  },
];

/**
 * Creates the read-only fields. They stay empty and without error messages until the customer's data has been
 * loaded.
 */
export function datosFijos(quien?: Solicitante) {
  const llenar = ({ campo, nombre, etiqueta, reglas, mensaje }: Molde): DatoFijo => {
    const valor = quien?.[campo] ?? '';
    const { errors } = new FormControl(valor, reglas);
    const reparo = quien && errors ? mensajeDeCampo(errors, nombre, mensaje) : undefined;
    return { nombre, etiqueta, valor, valido: !errors, reparo };
  };
  return {
    personales: PERSONALES.map(llenar),
    documento: DOCUMENTO.map(llenar),
    telefono: TELEFONO.map(llenar),
    direccion: DIRECCION.map(llenar),
  };
}
