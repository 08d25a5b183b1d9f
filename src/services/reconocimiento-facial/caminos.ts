/**
 * Face checks. Both begin on a page of instructions; this folder holds their roads, their poses and what
 * follows each photo, and `ValidarFotoPage` what follows the check. The keys of the face service stay in
 * memory, and so do photos, but for a browser's visit to a gateway: see `src/nucleo/guardar.ts`.
 */
import { DatosConfiguracion, ObjTransaccion } from 'src/services/giros/camino-remitente';
import { TrasFallo } from 'src/services/pagina-base';

/** What tells one face check from another; the pages of both are the same. */
export interface CaminoFacial {
  instrucciones: string;
  captura: { telefono: string; navegador: string };
  validacion: string;
  /** The photos that make a customer known by face; who is known already takes one. */
  tomas: number;
  aviso: TrasFallo['aviso'];
  correcto: string;
  /** The photo shows somebody else. */
  distinto: string;
  /** A browser without a camera leads back to where the road began, instead of one page. */
  sinCamaraAlPrincipio: boolean;
  /** The check is left even when the back end can't lock it. */
  saleSinBloqueo: boolean;
}

/** Before money moves, and for who sends it. */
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

/** Before a giro gets another beneficiary. */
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

/** What a check before a transaction is for; every page of the check hands it on. */
export interface Encargo {
  objTransaccion?: ObjTransaccion;
  objDatosConfiguracion: DatosConfiguracion;
  /** The operation follows at the end of the check; else it makes the sender known, or confirms him. */
  validaTrans?: boolean;
  /** Which operation. */
  pantallaPadre?: string;
  pagoDirectoGiros: PagoDirectoGiros;
}

/** How a giro is paid at a gateway; all absent when the wallet pays. */
export interface PagoDirectoGiros {
  medioPagoSeleccionado?: string;
  correo?: string;
  activacionModalCodigo?: string;
}
