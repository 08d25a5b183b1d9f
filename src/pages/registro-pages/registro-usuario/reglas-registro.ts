import { constantesProviders as C } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { funExisteFecha } from 'src/services/fechas';
import {
  esPasaporte,
  FaltaDocumento,
  faltaDelDocumento,
} from 'src/services/formularios/documentos';

/** Dates are "yyyy-MM-dd". */
export interface DocumentoRegistro {
  tipoId: Id | undefined;
  nacimiento: string;
  expedicion: string;
  /** Of a passport. */
  vencimiento: string;
}

const DE_ADULTO: unknown[] = [
  C.CED_CIUDADANIA_ID,
  C.CED_EXTRANJERA_ID,
  C.CED_EXTRANJERIA_ID,
  C.PASAPORTE_ID,
];

/** The name of the first date that no calendar has. */
export function fechaInexistente(documento: DocumentoRegistro): string | undefined {
  if (!funExisteFecha(documento.nacimiento)) return 'Nacimiento';
  if (!funExisteFecha(documento.expedicion)) return 'Expedición';
  const vence = esPasaporte(documento.tipoId);
  return vence && !funExisteFecha(documento.vencimiento) ? 'Vencimiento' : undefined;
}

/** A minor's card has no rules; of other types the sign-up knows nothing. */
export function revisarDocumento(
  documento: DocumentoRegistro,
  hoy: string,
): 'apto' | 'desconocido' | FaltaDocumento {
  if (documento.tipoId === C.TARJETA_IDENTIDAD_ID) return 'apto';
  if (!DE_ADULTO.includes(documento.tipoId)) return 'desconocido';
  return faltaDelDocumento(documento, hoy) ?? 'apto';
}
