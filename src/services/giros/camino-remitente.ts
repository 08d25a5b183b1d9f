import { constantesProviders } from 'src/nucleo/constantes';
import { contex, Id, write } from 'src/nucleo/contex';
import { Parametros } from 'src/plataforma/vistas';
import { giroDelCliente, GiroEnvioDto } from './giro';
import { EnrolamientoUsuario, Pais, PreguntaPeps, RespuestaGiros } from './transacciones-giros';

/** The records of a giro. The pages pass them on as parameters, and also find them in `contex`. */
export interface ObjTransaccion {
  objgiroDto: GiroEnvioDto;
  objListaPeps: PreguntaPeps[];
  objListaPais: Pais[];
  /** The text above the field for the contact number. Without it, the text comes with the price of the giro. */
  objMensajeDOF?: { mensajePrueba?: string };
}

export interface DatosConfiguracion {
  tipoDocumentoAplicaPeps: unknown;
  /** The sender must answer the questions about public positions. */
  listarPeps?: boolean;
  enrolamientoUsuario: EnrolamientoUsuario;
  colaboradorId?: Id;
  /** The sender needs a face check before the money is sent. */
  requiereBiometria?: boolean;
}

export interface Traspaso {
  objTransaccion: ObjTransaccion;
  objDatosConfiguracion: DatosConfiguracion;
}

/** The differences between the operations that send money. */
interface Variante {
  /**
   * When the operation itself opens the face check:
   *
   *   - `sinEnrolar`: only if the face isn't registered yet
   *   - `siempre`: always
   *   - `antes`: like `sinEnrolar`, but before the other pages (only a registration comes first)
   *   - `nunca`: never
   *
   * The pages that ask the sender for data can open it too: see `seguirConRemitente`.
   */
  rostro: 'sinEnrolar' | 'siempre' | 'antes' | 'nunca';
  /** After the last page, the customer returns to the form for a cash withdrawal. */
  retira?: true;
}

const VARIANTES = {
  general: { rostro: 'sinEnrolar' },
  /** Starts from the page that shows the sender's data. */
  remitente: { rostro: 'siempre' },
  /** Starts from the menu of the giros. */
  submenu: { rostro: 'antes' },
  /** Starts from the form for a cash withdrawal, which is a giro to the customer's own name. */
  retira: { rostro: 'nunca', retira: true },
} satisfies Record<string, Variante>;

export type VarianteRemitente = keyof typeof VARIANTES;

export interface CaminoRemitente extends Traspaso {
  /** The records can be stored in `contex` at once, before the sender has completed the pages. */
  listo: boolean;
  /** The customer can continue without a registered face. */
  sinRostro: boolean;
  /** The pages to complete, in the order of opening. The customer sees the last one first. */
  paginas: { nombre: string; parametros: Parametros }[];
}

/** Decides which pages the sender must complete before a giro: missing or old data, and the face check. */
export function caminoDelRemitente(
  respuesta: RespuestaGiros,
  quien: VarianteRemitente = 'general',
): CaminoRemitente {
  const { rostro, retira }: Variante = VARIANTES[quien];
  const { tercero, enrolamientoUsuario, abrePeps: debePeps } = respuesta;
  const registrado = tercero.exiteEnTarn;
  const enrolado = enrolamientoUsuario.existeEnrolamiento;
  const debeContacto = respuesta.crcActivo && (tercero.actualizaCelular || tercero.actualizaCorreo);

  const giro = {
    objgiroDto: giroDelCliente(respuesta),
    objListaPais: respuesta.listaPais,
    objListaPeps: respuesta.listaPeps,
  };
  const objMensajeDOF = { mensajePrueba: respuesta.mensajeAlerta };
  const objTransaccion = { ...giro, objMensajeDOF };
  const objDatosConfiguracion = {
    tipoDocumentoAplicaPeps: respuesta.tipoDocumentoAplicaPeps,
    listarPeps: debePeps,
    enrolamientoUsuario,
    colaboradorId: respuesta.colaboradorId,
    requiereBiometria: respuesta.requeireBiometria,
  };

  const pagina = (nombre: string, parametros: Parametros) => ({
    nombre,
    parametros: { ...parametros, objDatosConfiguracion },
  });
  const conRetira = retira && { retira };

  const actualizar = () => ({
    nombre: 'RemitenteActualizarDatosPage',
    parametros: {
      objActualizarRemitente: { objTransaccion, objDatosConfiguracion },
      ...conRetira,
    },
  });
  const preguntar = () =>
    pagina('RemitentePepsGirosPage', {
      ...giro,
      objListaCargoPublico: respuesta.listaCargoPublico,
    });
  const registrar = () => {
    // Only the number 5 means a passport here. The text "5" doesn't.
    const conPasaporte = tercero.tipoDocumento.id === constantesProviders.PASAPORTE_ID;
    if (!conPasaporte) {
      return [pagina('RemitenteAdicional_2GirosPage', { ...giro, objMensajeDOF, ...conRetira })];
    }
    // For a cash withdrawal, a sender with a passport can't register.
    return retira ? [] : [pagina('RemitenteAdicional_1GirosPage', { ...giro, objMensajeDOF })];
  };
  const verRostro = () =>
    pagina('UsoBiometriaPage', {
      objTransaccion,
      ...(rostro !== 'siempre' && { pantallaPadre: 'remitente2', validaTrans: false }),
    });

  const camino = (listo: boolean, ...paginas: CaminoRemitente['paginas']) => ({
    objTransaccion,
    objDatosConfiguracion,
    listo,
    sinRostro: rostro === 'nunca',
    paginas,
  });

  if (rostro === 'antes' && !enrolado) {
    // The registration page opens the face check itself. If the face check were already open below it, the
    // customer could go back and skip the registration.
    if (!registrado) return camino(true, ...registrar());
    return debeContacto && !debePeps
      ? camino(true, actualizar(), verRostro())
      : camino(true, verRostro());
  }
  if (!registrado) return camino(false, ...registrar());
  if (debeContacto) return camino(false, actualizar());
  if (debePeps) return camino(false, preguntar());
  const debeRostro = rostro === 'siempre' || (rostro !== 'nunca' && !enrolado);
  return camino(rostro !== 'siempre', ...(debeRostro ? [verRostro()] : []));
}

export function guardarTraspaso({ objTransaccion, objDatosConfiguracion }: Traspaso): void {
  write('objTransaccion', objTransaccion);
  write('objDatosConfiguracion', objDatosConfiguracion);
}

function traspasoEnCurso(): Traspaso | undefined {
  const { objTransaccion, objDatosConfiguracion } = contex as Partial<Traspaso>;
  if (!objTransaccion?.objgiroDto || !objDatosConfiguracion) return undefined;
  return { objTransaccion, objDatosConfiguracion };
}

/**
 * Returns the stored records if they belong to this giro. Returns `undefined` while the sender hasn't
 * completed the pages or the face check.
 */
export function traspasoDe({ objTransaccion, sinRostro }: CaminoRemitente): Traspaso | undefined {
  const traspaso = traspasoEnCurso();
  if (traspaso?.objTransaccion.objgiroDto !== objTransaccion.objgiroDto) return undefined;
  const { existeEnrolamiento } = traspaso.objDatosConfiguracion.enrolamientoUsuario;
  return sinRostro || existeEnrolamiento || contex.fotoEnrolamiento ? traspaso : undefined;
}
