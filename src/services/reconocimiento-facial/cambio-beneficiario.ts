import { Id } from '../../app/contex';
import { Pais } from '../giros/transacciones-giros';
import { DatosEnrolamiento } from './persistir';

/** The giro that is to get another beneficiary. */
export interface GiroPorCambiar {
  colaboradorId: Id;
  codigoAgencia: Id;
  codigoCaja: Id;
  usuarioAgencia: string;
  identificacionBeneficiarioActual: string;
  tipoDocumentoBeneficiarioActual: Id;
  nombreBeneficiarioActual: string;
  /** As the history shows it. */
  pin: string;
  listaPaises: Pais[];
  valor: string | number;
  destino: string;
}

/** What the detail of a giro opens the face check with. */
export interface CambioBeneficiario extends GiroPorCambiar, DatosEnrolamiento {
  /** Opened at the end of the check, with `CambioAutorizado` as its `objDatos`. */
  paginaIrFinal: string;
}

/** The same giro, with the proof that its sender asks for the change. */
export interface CambioAutorizado extends GiroPorCambiar {
  /** Nothing for a customer who has just become known: the back end has that photo. */
  fotoReconocimiento: string | null;
  respuestaAmazon: string | undefined;
  consultaFotoEnrolamiento: boolean;
}

export function autorizarCambio(
  cambio: CambioBeneficiario,
  fotoReconocimiento: string | null,
  respuestaAmazon: string | undefined,
): CambioAutorizado {
  const {
    colaboradorId,
    codigoAgencia,
    codigoCaja,
    usuarioAgencia,
    identificacionBeneficiarioActual,
    tipoDocumentoBeneficiarioActual,
    nombreBeneficiarioActual,
    pin,
    listaPaises,
    valor,
    destino,
  } = cambio;
  return {
    fotoReconocimiento,
    respuestaAmazon,
    consultaFotoEnrolamiento: !fotoReconocimiento,
    colaboradorId,
    codigoAgencia,
    codigoCaja,
    usuarioAgencia,
    identificacionBeneficiarioActual,
    tipoDocumentoBeneficiarioActual,
    nombreBeneficiarioActual,
    pin,
    listaPaises,
    valor,
    destino,
  };
}
