import dayjs from 'dayjs';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';

const { PASAPORTE_ID, TARJETA_IDENTIDAD_ID } = constantesProviders;

/**
 * Returns the first error in the dates of a new sender. All dates have the format "yyyy-MM-dd". On the 14th
 * birthday, the sender still counts as too young. On the 18th birthday, only a passport is accepted.
 */
export function reparoRemitente(
  {
    nacimiento,
    expedicion,
    entrada,
  }: { nacimiento: string; expedicion: string; entrada?: string | null },
  tipoDocumento: Id | undefined,
  hoy: string,
): string | undefined {
  const cumple = (anios: number) => dayjs(nacimiento).add(anios, 'year').format('YYYY-MM-DD');
  if (nacimiento >= expedicion) {
    return 'La fecha de expedición de tu documento debe ser superior a la fecha de nacimiento.';
  }
  if (expedicion > hoy) {
    return 'La fecha de expedición de tu documento debe ser inferior o igual a la fecha actual.';
  }
  if (hoy <= cumple(14)) {
    return 'Un menor de 14 años no puede enviar giros, por favor verifica y vuelva a intentar.';
  }
  switch (Number(tipoDocumento)) {
    case PASAPORTE_ID:
      return entrada && entrada >= expedicion
        ? undefined
        : 'La fecha de expedición del documento debe ser inferior o igual a la fecha de entrada al país.';
    case TARJETA_IDENTIDAD_ID:
      return hoy < cumple(18)
        ? undefined
        : 'La edad registrada no coincide con el documento de identidad.';
    default:
      return hoy > cumple(18)
        ? undefined
        : 'La edad registrada no coincide con tu documento de identidad.';
  }
}
