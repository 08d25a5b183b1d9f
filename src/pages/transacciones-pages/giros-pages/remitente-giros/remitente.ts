/*
 * Turns a sender into the labelled rows of the summary, with the mobile number and e-mail address
 * masked.
 */
import { celularOculto, emailOculto, unirTextos } from 'src/services/formatos';
import { Tercero } from 'src/services/giros/giro';
import { Fila } from 'src/services/recibo';

export function filasRemitente(remitente: Tercero): Fila[] {
  const { primerApellido, segundoApellido, celular, email } = remitente;
  return [
    { etiqueta: 'Tipo de Documento', valor: remitente.tipoDocumento.nombre },
    { etiqueta: 'Número de Documento', valor: remitente.identificacion },
    { etiqueta: 'Nombres', valor: remitente.nombres },
    { etiqueta: 'Apellidos', valor: unirTextos(primerApellido, segundoApellido) },
    { etiqueta: 'Número celular', valor: celular && celularOculto(celular) },
    { etiqueta: 'E-mail', valor: email && emailOculto(email) },
  ];
}
