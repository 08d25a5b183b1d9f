import { inject, Injectable } from '@angular/core';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { dispositivoActual } from 'src/services/registros';
import { ConfirmarCodigoActivacionProvider } from './confirmar-codigo-activacion';

/** Whether the customer must confirm a purchase with a code, and the text that asks for it. */
export interface InterruptorCodigo {
  encendido: boolean;
  mensaje: string;
}

/**
 * "agotado" means that the customer has no attempts left. For a wrong code, `comprobar` rejects
 * with the text of the back end.
 */
export type ResultadoCodigo = 'aceptado' | 'agotado';

/**
 * The one-time codes that confirm a step. `tipoRegistro` is the kind of step, such as "GIR" for a
 * giro.
 */
@Injectable({ providedIn: 'root' })
export class Codigos {
  private readonly codigos = inject(ConfirmarCodigoActivacionProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  /**
   * `interruptor` is the number of a configured text. The text says "ON" while this kind of purchase
   * needs a code.
   */
  async leerInterruptor(interruptor: number): Promise<InterruptorCodigo> {
    const textos = await this.mensajes.textos({ instruccion: 122, interruptor });
    return { encendido: textos.interruptor.mensaje === 'ON', mensaje: textos.instruccion.mensaje };
  }

  /** How many codes the customer has already requested. */
  async pedidos(tipoRegistro: string, { numero } = dispositivoActual()): Promise<number> {
    const respuesta = await this.codigos.funMostrarReCeptcha({ tipoRegistro, numero });
    return respuesta.cantidadIntentosTipoRegistro ?? 0;
  }

  /**
   * Pass `email` for an address that the back end doesn't know yet, such as one that the customer
   * has just typed.
   */
  async enviar(
    tipoRegistro: string,
    email?: string,
    dispositivo = dispositivoActual(),
  ): Promise<void> {
    await this.codigos.funGenerarCodigoActivacion({ ...dispositivo, tipoRegistro, email });
  }

  async comprobar(
    tipoRegistro: string,
    codigoVerificacion: string,
    { numero, identificadorFisico } = dispositivoActual(),
  ): Promise<ResultadoCodigo> {
    const { intentos } = await this.codigos.funValidarCodigoActivacion({
      tipoRegistro,
      numero,
      codigoVerificacion,
      identificadorFisico,
    });
    return Number(intentos ?? NaN) === 0 ? 'agotado' : 'aceptado';
  }
}
