import { constantesProviders } from 'src/nucleo/constantes';
import { contex, Id, write } from 'src/nucleo/contex';
import { Parametros } from 'src/plataforma/vistas';
import { giroDelCliente, GiroEnvioDto } from './giro';
import { EnrolamientoUsuario, Pais, PreguntaPeps, RespuestaGiros } from './transacciones-giros';

/** What the pages of a giro hand on to each other, and find in `contex`. */
export interface ObjTransaccion {
  objgiroDto: GiroEnvioDto;
  objListaPeps: PreguntaPeps[];
  objListaPais: Pais[];
  /** The text above the contact number, which some openers don't give. */
  objMensajeDOF?: { mensajePrueba?: string };
}

export interface DatosConfiguracion {
  tipoDocumentoAplicaPeps: unknown;
  /** The questions about public offices are due. */
  listarPeps?: boolean;
  enrolamientoUsuario: EnrolamientoUsuario;
  colaboradorId?: Id;
  /** A face check comes before the money moves. */
  requiereBiometria?: boolean;
}

export interface Traspaso {
  objTransaccion: ObjTransaccion;
  objDatosConfiguracion: DatosConfiguracion;
}

/** How each page that opens a giro departs from the way that most take. */
interface Variante {
  /** When the face check comes: for who has none, for everybody, before any missing data, or not at all. */
  rostro: 'sinEnrolar' | 'siempre' | 'antes' | 'nunca';
  /** Leads back to the cash-out. */
  retira?: true;
}

const VARIANTES = {
  general: { rostro: 'sinEnrolar' },
  /** The sender's own page. */
  remitente: { rostro: 'siempre' },
  /** The category of the giros. */
  submenu: { rostro: 'antes' },
  /** The cash-out, which is a giro to oneself. */
  retira: { rostro: 'nunca', retira: true },
} satisfies Record<string, Variante>;

export type VarianteRemitente = keyof typeof VARIANTES;

export interface CaminoRemitente extends Traspaso {
  /** Nothing is missing from the records: the pages of the giro find them in `contex`. */
  listo: boolean;
  /** Nobody asks for a face on this way. */
  sinRostro: boolean;
  /** In the order of opening: the customer sees the last one first. */
  paginas: { nombre: string; parametros: Parametros }[];
}

/** Which pages a sender must pass before a giro: data to renew or complete, and the face check. */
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
    // A number alone tells a passport: the text "5" does not.
    const conPasaporte = tercero.tipoDocumento.id === constantesProviders.PASAPORTE_ID;
    if (!conPasaporte) {
      return [pagina('RemitenteAdicional_2GirosPage', { ...giro, objMensajeDOF, ...conRetira })];
    }
    // A cash-out takes no passport holder through a registration.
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
    // Registration leads on to the photos: below it they would come before it, for who turns back.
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

/** The records of the last giro whose sender had nothing missing. */
function traspasoEnCurso(): Traspaso | undefined {
  const { objTransaccion, objDatosConfiguracion } = contex as Partial<Traspaso>;
  if (!objTransaccion?.objgiroDto || !objDatosConfiguracion) return undefined;
  return { objTransaccion, objDatosConfiguracion };
}

/** The same for one way: nothing until its pages have been passed, and the sender's face is known. */
export function traspasoDe({ objTransaccion, sinRostro }: CaminoRemitente): Traspaso | undefined {
  const traspaso = traspasoEnCurso();
  if (traspaso?.objTransaccion.objgiroDto !== objTransaccion.objgiroDto) return undefined;
  const { existeEnrolamiento } = traspaso.objDatosConfiguracion.enrolamientoUsuario;
  return sinRostro || existeEnrolamiento || contex.fotoEnrolamiento ? traspaso : undefined;
}
