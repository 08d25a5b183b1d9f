import dayjs from 'dayjs';
import { AVISOS_DOCUMENTO } from 'src/services/formularios/documentos';

const DIAS_DESDE_LA_ENTRADA = 180;

/** Returns the first error in the dates of a passport. All dates have the format "yyyy-MM-dd". */
export function reparoPasaporte(
  { entrada, vencimiento }: { entrada: string; vencimiento: string },
  hoy: string,
): string | undefined {
  if (vencimiento <= entrada) {
    return 'La fecha de entrada al país debe ser inferior a la fecha de vencimiento del documento.';
  }
  if (entrada > hoy) {
    return 'La fecha de entrada al país debe ser inferior o igual a la fecha actual.';
  }
  if (dayjs(hoy).diff(entrada, 'day') >= DIAS_DESDE_LA_ENTRADA) {
    return `La fecha de entrada al país debe ser de hace menos de ${DIAS_DESDE_LA_ENTRADA} días.`;
  }
  return vencimiento <= hoy ? AVISOS_DOCUMENTO.vencido : undefined;
}
