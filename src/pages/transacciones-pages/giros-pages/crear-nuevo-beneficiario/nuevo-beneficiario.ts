import { celularOculto, emailOculto, unirTextos } from 'src/services/formatos';
import { Tercero } from 'src/services/giros/giro';
import { Fila } from 'src/services/recibo';

/** The registry writes "@" for an address that it doesn't have. */
export function correoOculto(email?: string | null): string {
  return email && /@./.test(email) ? emailOculto(email) : '******@x.x';
}

/** Of somebody whom the registry knows, the customer sees enough to recognise the person. */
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
