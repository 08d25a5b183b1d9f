import { constantesProviders as C } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { funExisteFecha } from 'src/services/fechas';
import {
  esPasaporte,
  FaltaDocumento,
  faltaDelDocumento,
} from 'src/services/formularios/documentos';

/** The dates have the format "yyyy-MM-dd". */
export interface DocumentoRegistro {
  tipoId: Id | undefined;
  nacimiento: string;
  expedicion: string;
  /** Only for passports. */
  vencimiento: string;
}

const DE_ADULTO: unknown[] = [
  C.CED_CIUDADANIA_ID,
  C.CED_EXTRANJERA_ID,
  C.CED_EXTRANJERIA_ID,
  C.PASAPORTE_ID,
];

/** Returns the name of the first date that doesn't exist, such as February 30. */
export function fechaInexistente(documento: DocumentoRegistro): string | undefined {
  if (!funExisteFecha(documento.nacimiento)) return 'Nacimiento';
  if (!funExisteFecha(documento.expedicion)) return 'Expedición';
  const vence = esPasaporte(documento.tipoId);
  return vence && !funExisteFecha(documento.vencimiento) ? 'Vencimiento' : undefined;
}

/**
 * Returns "apto" if the document is valid. Minors' identity cards aren't checked. "desconocido" means a type
 * that can't sign up.
 */
export function revisarDocumento(
  documento: DocumentoRegistro,
  hoy: string,
): 'apto' | 'desconocido' | FaltaDocumento {
  if (documento.tipoId === C.TARJETA_IDENTIDAD_ID) return 'apto';
  if (!DE_ADULTO.includes(documento.tipoId)) return 'desconocido';
  return faltaDelDocumento(documento, hoy) ?? 'apto';
}
