import { celularOculto, emailOculto, unirTextos } from 'src/services/formatos';
import { Tercero } from 'src/services/giros/giro';
import { Fila } from 'src/services/recibo';

/** The back end sends "@" if a person has no e-mail address. */
export function correoOculto(email?: string | null): string {
  return email && /@./.test(email) ? emailOculto(email) : '******@x.x';
}

/**
 * Hides most of the phone number and the e-mail address of a known person. The customer still sees enough to
 * recognise them.
 */
export function filasNuevoBeneficiario(tercero: Tercero): Fila[] {
  const documento = [
    { etiqueta: 'Tipo de documento', valor: tercero.tipoDocumento.nombre },
    { etiqueta: 'Número de documento', valor: tercero.identificacion },
  ];
  if (!tercero.exiteEnTarn) return documento;
  const { primerApellido, segundoApellido } = tercero;
  return [
    ...documento,
    { etiqueta: 'Nombres', valor: tercero.nombres },
    { etiqueta: 'Apellidos', valor: unirTextos(primerApellido, segundoApellido) },
    { etiqueta: 'Número Celular', valor: celularOculto(tercero.celular) },
    { etiqueta: 'E-mail', valor: correoOculto(tercero.email) },
  ];
}
