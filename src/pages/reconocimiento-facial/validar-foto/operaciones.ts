/** The operations that need a face check, and what they do after it. */
import { inject, Injectable, Type } from '@angular/core';
import type { Mensaje } from 'src/components/reconocimiento-facial/validacion-foto';
import { contex } from 'src/nucleo/contex';
import { formatearSaldo } from 'src/services/formatos';
import { guardarTraspaso, ObjTransaccion } from 'src/services/giros/camino-remitente';
import { Declaraciones, SALIDA } from 'src/services/giros/declaraciones';
import { EnvioGiro } from 'src/services/giros/envio-giro';
import { PagoDirecto } from 'src/services/giros/pago-directo';
import { RemitentePepsGirosProviders } from 'src/services/giros/remitente-peps-giros';
import {
  MEDIO_PASARELA,
  solicitudGiro,
  solicitudTransferencia,
} from 'src/services/giros/solicitud-giro';
import { TransferenciasProvider } from 'src/services/giros/transferencias';
import type { PaginaBase } from 'src/services/pagina-base';
import { Encargo } from 'src/services/reconocimiento-facial/caminos';

/** The result of the face check. */
export interface Prueba {
  foto: string;
  /** The face service's answer to the comparison. Missing if there was no photo to compare with. */
  respuestaAmazon?: string;
}

export interface Operacion {
  readonly boton: string;
  mensaje(encargo: Encargo): Mensaje;
  /** Runs as soon as the photo has passed. Returns false if the operation can't continue. */
  preparar?(pagina: PaginaBase, encargo: Encargo): Promise<boolean>;
  terminar(pagina: PaginaBase, encargo: Encargo, prueba: Prueba): Promise<unknown>;
}

const FINALIZAR: Mensaje = ['Presiona finalizar para culminar el proceso.'];

/** The parts of the message. Every second part is bold: names, numbers and amounts. */
function mensajeGiro({ objgiroDto }: ObjTransaccion): Mensaje {
  const { terceroBeneficiario: quien, listaConceptos } = objgiroDto;
  return [
    'El GIRO para ',
    quien.nombres ?? '',
    ' con ',
    quien.tipoDocumento.nombre ?? '',
    ': ',
    quien.identificacion ?? '',
    ' con un valor de ',
    formatearSaldo(listaConceptos[0]?.valor),
    ' está listo para ser enviado.',
  ];
}

function mensajeTransferencia({ objgiroDto }: ObjTransaccion): Mensaje {
  const { terceroBeneficiario: quien, listaConceptos } = objgiroDto;
  return [
    'La TRANSFERENCIA para ',
    quien.nombres ?? '',
    ' con ',
    `${quien.tipoDocumento.nombre ?? ''} ${quien.identificacion ?? ''}`,
    ' con un valor de ',
    formatearSaldo(listaConceptos[0]?.valor),
    ' está lista para ser realizada.',
  ];
}

@Injectable({ providedIn: 'root' })
class Giro implements Operacion {
  private readonly declaraciones = inject(Declaraciones);
  private readonly envioGiro = inject(EnvioGiro);
  private readonly pagoDirecto = inject(PagoDirecto);

  readonly boton = 'Enviar Giro';

  mensaje({ objTransaccion }: Encargo): Mensaje {
    return mensajeGiro(objTransaccion!);
  }

  async preparar(pagina: PaginaBase, { objTransaccion }: Encargo): Promise<boolean> {
    const declarado = await this.declaraciones.declarar(pagina, objTransaccion!, {
      salida: SALIDA,
    });
    if (!declarado) void pagina.navCtrl.setRoot('InicioPage');
    return declarado;
  }

  terminar(pagina: PaginaBase, encargo: Encargo, prueba: Prueba): Promise<void> {
    const { medioPagoSeleccionado: medioPago } = encargo.pagoDirectoGiros;
    const solicitud = () =>
      solicitudGiro(encargo.objTransaccion!.objgiroDto, {
        medioPago,
        fotoReconocimiento: prueba.foto,
        respuestaAmazon: prueba.respuestaAmazon,
      });
    return medioPago === MEDIO_PASARELA
      ? this.pagoDirecto.pagar(pagina, solicitud(), encargo.pagoDirectoGiros)
      : this.envioGiro.enviarGiro(pagina, solicitud);
  }
}

@Injectable({ providedIn: 'root' })
class TransferenciaPostal implements Operacion {
  private readonly envioGiro = inject(EnvioGiro);
  private readonly transferenciasProvider = inject(TransferenciasProvider);

  readonly boton = 'Transfiere';

  mensaje({ objTransaccion }: Encargo): Mensaje {
    return mensajeTransferencia(objTransaccion!);
  }

  async terminar(pagina: PaginaBase, { objTransaccion }: Encargo): Promise<void> {
    const { agenciaQuenda } = await this.transferenciasProvider.initPantallaTransferencia({
      nombreDepartamento: contex.departamento,
      nombreCiudad: contex.ciudad,
      identificadorMensajes: '13,12',
    });
    await this.envioGiro.enviarTransferencia(pagina, () =>
      solicitudTransferencia(objTransaccion!.objgiroDto, agenciaQuenda),
    );
  }
}

/**
 * Used when the face check only registers or confirms the sender. The customer then returns to the start of
 * the flow.
 */
@Injectable({ providedIn: 'root' })
class Remitente implements Operacion {
  readonly boton = 'Finalizar';

  mensaje(): Mensaje {
    return FINALIZAR;
  }

  terminar(pagina: PaginaBase): Promise<unknown> {
    return pagina.navCtrl.popAlPrincipioDelCamino();
  }
}

/**
 * Submits the sender's answers about public positions. The page with the questions has stored them in
 * sessionStorage, because they are only submitted after the face check.
 */
@Injectable({ providedIn: 'root' })
class RespuestasPeps extends Remitente {
  private readonly remitentePepsGirosProviders = inject(RemitentePepsGirosProviders);

  async preparar(
    pagina: PaginaBase,
    { objTransaccion, objDatosConfiguracion }: Encargo,
  ): Promise<boolean> {
    try {
      const objPeps: unknown = JSON.parse(sessionStorage.getItem('objPeps') ?? 'null');
      await this.remitentePepsGirosProviders.funGuardarTerceroPeps(objPeps);
      guardarTraspaso({ objTransaccion: objTransaccion!, objDatosConfiguracion });
      return true;
    } catch (fallo) {
      pagina.mostrarFallo(fallo, { alAvisar: () => void pagina.navCtrl.setRoot('InicioPage') });
      return false;
    }
  }
}

const OPERACIONES: Record<string, Type<Operacion>> = {
  envia: Giro,
  transfiere: TransferenciaPostal,
  pantallaPeps: RespuestasPeps,
};

/** Without an operation to finish, the check is only about the sender. */
export function operacionDe({ validaTrans, pantallaPadre = '' }: Encargo): Type<Operacion> {
  return (validaTrans && OPERACIONES[pantallaPadre]) || Remitente;
}
