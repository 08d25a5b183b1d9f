import { inject, Injectable } from '@angular/core';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { dispositivoActual } from 'src/services/registros';
import { ConfirmarCodigoActivacionProvider } from './confirmar-codigo-activacion';

/** Whether a purchase must be confirmed with a code, and how the customer is asked for it. */
export interface InterruptorCodigo {
  encendido: boolean;
  mensaje: string;
}

/** A refused code is neither: it rejects with the status record that holds the server's text. */
export type ResultadoCodigo = 'aceptado' | 'agotado';

/** The one-time codes that confirm a sensitive step of kind `tipoRegistro`. */
@Injectable({ providedIn: 'root' })
export class Codigos {
  private readonly codigos = inject(ConfirmarCodigoActivacionProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  /** Each kind of purchase has a numbered text that says "ON" while a code is wanted. */
  async leerInterruptor(interruptor: number): Promise<InterruptorCodigo> {
    const textos = await this.mensajes.textos({ instruccion: 122, interruptor });
    return { encendido: textos.interruptor.mensaje === 'ON', mensaje: textos.instruccion.mensaje };
  }

  /** How many codes were asked for before. */
  async pedidos(tipoRegistro: string, { numero } = dispositivoActual()): Promise<number> {
    const respuesta = await this.codigos.funMostrarReCeptcha({ tipoRegistro, numero });
    return respuesta.cantidadIntentosTipoRegistro ?? 0;
  }

  /** Without `email` the code goes to the addresses that the back end knows. */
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
