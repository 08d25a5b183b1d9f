import { inject, Injectable } from '@angular/core';
import ajustes from 'ajustes';
import { LINEA_GRATUITA } from 'src/nucleo/conexiones';
import { OpcionesAlerta } from 'src/services/alerta';
import { Aperturas } from 'src/services/aperturas';
import { Lugar } from 'src/services/georreferenciacion';
import type { PaginaBase, TrasFallo } from 'src/services/pagina-base';
import { RespuestaPantalla } from 'src/services/respuesta-pantalla';
import { Saldo } from 'src/services/saldo';
import { comoTexto } from 'src/services/textos-html';
import {
  RespuestaCompraPin,
  RespuestaGlic,
  TransaccionesPasarelas,
} from './transacciones-pasarelas';

/** Sends the opening requests for payments at a gateway, and updates the balance. */
@Injectable({ providedIn: 'root' })
export class AperturaPasarela {
  private readonly aperturas = inject(Aperturas);
  private readonly saldo = inject(Saldo);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  abrir<R extends RespuestaPantalla>(
    pagina: PaginaBase,
    operacion: (lugar: Lugar) => Promise<R>,
    rechazada?: TrasFallo,
  ): Promise<R | undefined> {
    return this.aperturas.abrir(pagina, {
      operacion: async (lugar) => {
        const respuesta = await operacion(lugar);
        this.saldo.anotar(respuesta.saldoActual);
        return respuesta;
      },
      rechazada,
      alCancelar: () => void pagina.navCtrl.pop(),
    });
  }

  /**
   * Also shows a notice if an earlier payment is still pending. The customer can make another payment anyway.
   */
  async abrirCompraPin(pagina: PaginaBase): Promise<RespuestaCompraPin | undefined> {
    const respuesta = await this.abrir(pagina, (lugar) =>
      this.transaccionesPasarelas.funAbrirPantallaCompraPin(lugar),
    );
    const aviso = respuesta && avisoPagoPendiente(respuesta);
    if (aviso) void pagina.alertaProvider.informacion(aviso);
    return respuesta;
  }
}

/**
 * GLIC's opening requests return the ids inside `colaborador`. This function copies them to the usual place.
 */
export function conIds<R extends RespuestaGlic>(respuesta: R) {
  const { propietarioSistemaId, ciudadId, departamentoId } = respuesta.colaborador;
  return { ...respuesta, proveedorId: propietarioSistemaId, ciudadId, departamentoId };
}

/**
 * Creates a notice if the bank hasn't confirmed an earlier payment yet. `salida` is a text with an
 * alternative for the customer.
 */
export function avisoPagoPendiente(
  { idTransaccion, autorizacion }: RespuestaCompraPin,
  salida = '',
): OpcionesAlerta | undefined {
  if (!Number(idTransaccion) || !autorizacion || String(autorizacion) === '0') return undefined;
  return {
    titulo: 'Transacciones pendientes',
    mensaje: `En este momento su pago #${idTransaccion} presenta un proceso de pago cuya transacción se encuentra PENDIENTE de recibir confirmación por parte de su entidad financiera, por favor ${salida}espere unos minutos y vuelva a consultar más tarde para verificar si su pago fue confirmado de forma exitosa. Si desea mayor información sobre el estado actual de su operación puede comunicarse a nuestras líneas de atención al cliente ${LINEA_GRATUITA} o enviar un correo electrónico a ${ajustes.CORREO_ATENCION} y preguntar por el estado de la transacción ${comoTexto(String(autorizacion))}`,
  };
}
