/**
 * There are two face checks: one before a transaction, and one before a giro gets another
 * beneficiary. This folder has their settings, their poses and the steps from one photo to the
 * next. The keys of the face service stay in memory. Photos do too, except while a browser visits a
 * gateway: see `src/nucleo/guardar.ts`.
 */
import { DatosConfiguracion, ObjTransaccion } from 'src/services/giros/camino-remitente';
import { TrasFallo } from 'src/services/pagina-base';

/** The settings in which the two face checks differ. Their pages contain the other differences. */
export interface CaminoFacial {
  instrucciones: string;
  captura: { telefono: string; navegador: string };
  validacion: string;
  /**
   * The number of photos for a customer who isn't enrolled yet. One photo is enough for an enrolled customer,
   * or if an operation follows the check (`validaTrans`).
   */
  tomas: number;
  aviso: TrasFallo['aviso'];
  correcto: string;
  /** The text if the app can't confirm that the photo shows the right person. */
  distinto: string;
  /**
   * If the camera can't be used in a browser, the customer returns to the start of the flow instead of going
   * back one page.
   */
  sinCamaraAlPrincipio: boolean;
  /**
   * After too many failed photos the customer must leave the check, even if the request that locks
   * it fails.
   */
  saleSinBloqueo: boolean;
}

/** The check before the customer sends money, or when a sender enrols. */
export const ROSTRO_TRANSACCIONES: CaminoFacial = {
  instrucciones: 'UsoBiometriaPage',
  captura: { telefono: 'CapturarFotoRazudPage', navegador: 'CapturarFotoWebPage' },
  validacion: 'ValidarFotoPage',
  tomas: 3,
  aviso: 'informacion',
  correcto: '¡Correcto!',
  distinto: 'No es posible proceder con el Giro. Vuelva a intentarlo.',
  sinCamaraAlPrincipio: true,
  saleSinBloqueo: true,
};

/** The check before a giro gets another beneficiary. */
export const ROSTRO_BENEFICIARIO: CaminoFacial = {
  instrucciones: 'AutenticacionFacialPage',
  captura: { telefono: 'CapturaFotoRazudPage', navegador: 'CapturaFotoWebPage' },
  validacion: 'ValidarFotografiaPage',
  tomas: 2,
  aviso: 'error',
  correcto: 'Correcto',
  distinto: 'No es posible continuar con el proceso. Vuelva a intentarlo.',
  sinCamaraAlPrincipio: false,
  saleSinBloqueo: false,
};

/**
 * The purpose of a check before a transaction. Each page of the check passes this record to the
 * next one.
 */
export interface Encargo {
  objTransaccion?: ObjTransaccion;
  objDatosConfiguracion: DatosConfiguracion;
  /**
   * True if an operation follows the check. Otherwise the check only enrols the sender or confirms
   * the sender's identity.
   */
  validaTrans?: boolean;
  /** The operation that follows, such as "envia" for a giro. */
  pantallaPadre?: string;
  pagoDirectoGiros: PagoDirectoGiros;
}

/** How the customer pays a giro at a gateway. All fields are missing if the wallet pays. */
export interface PagoDirectoGiros {
  medioPagoSeleccionado?: string;
  correo?: string;
  activacionModalCodigo?: string;
}
