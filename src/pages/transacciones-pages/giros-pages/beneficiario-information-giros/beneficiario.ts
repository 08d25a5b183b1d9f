import { unirTextos } from 'src/services/formatos';
import { Tercero } from 'src/services/giros/giro';
import { Fila } from 'src/services/recibo';

/** The data of a known person, so that the customer can check that it is the right one. */
export function filasBeneficiario(tercero: Tercero): Fila[] {
  const { nombres, primerApellido, segundoApellido, celular, telefono, email } = tercero;
  const apellidos = unirTextos(primerApellido, segundoApellido);
  return [
    { etiqueta: 'Nombres', valor: nombres },
    { etiqueta: 'Apellidos', valor: apellidos },
    { etiqueta: 'Número celular', valor: celular },
    { etiqueta: 'Teléfono', valor: telefono },
    { etiqueta: 'E-mail', valor: email?.toLowerCase() },
  ];
}
