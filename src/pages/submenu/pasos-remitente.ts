import { constantesProviders } from '../../app/constantes';
import { Parametros } from '../../plataforma/vistas';
import { giroDelCliente } from '../../services/giros/giro-envio';
import { RespuestaGiros } from '../../services/giros/transacciones-giros';

export interface PasosRemitente {
  /** In the order of opening: the customer sees the last one first. */
  paginas: { nombre: string; parametros: Parametros }[];
  /** What the later pages of the giros find in `contex`; absent while a page has yet to complete it. */
  traspaso?: { objTransaccion: unknown; objDatosConfiguracion: unknown };
}

/** Which pages a sender must pass before a giro: data to renew or complete, and the face check. */
export function pasosDelRemitente(respuesta: RespuestaGiros): PasosRemitente {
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

  const paginas: PasosRemitente['paginas'] = [];
  const abrir = (nombre: string, parametros: Parametros) =>
    paginas.push({ nombre, parametros: { ...parametros, objDatosConfiguracion } });

  // Without an enrolled face the questions about public offices come after the face check.
  if (registrado && (enrolado || !debePeps)) {
    if (debeContacto) {
      const objActualizarRemitente = {
        ...giro,
        objTransaccion: debePeps ? giro : objTransaccion,
        objDatosConfiguracion,
        siguientePage: debePeps ? 2 : 1,
      };
      paginas.push({
        nombre: 'RemitenteActualizarDatosPage',
        parametros: { objActualizarRemitente },
      });
    } else if (debePeps) {
      const objListaCargoPublico = respuesta.listaCargoPublico;
      abrir('RemitentePepsGirosPage', { ...giro, objListaCargoPublico });
    }
  }
  if (!enrolado) {
    abrir('UsoBiometriaPage', { objTransaccion, pantallaPadre: '', validaTrans: false });
  }
  if (!registrado) {
    const conPasaporte = Number(tercero.tipoDocumento.id) === constantesProviders.PASAPORTE_ID;
    const pagina = conPasaporte ? 'RemitenteAdicional_1GirosPage' : 'RemitenteAdicional_2GirosPage';
    abrir(pagina, { ...giro, objMensajeDOF });
  }
  const listo = !enrolado || paginas.length === 0;
  return { paginas, ...(listo && { traspaso: { objTransaccion, objDatosConfiguracion } }) };
}
