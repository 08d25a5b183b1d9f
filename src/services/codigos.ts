import { inject, Injectable } from '@angular/core';
import { ConfirmarCodigoActivacionProvider } from './confirmar-codigo-activacion';
import { dispositivoActual } from './login/ingreso';

/** A refused code is neither: it rejects with the status record that holds the server's text. */
export type ResultadoCodigo = 'aceptado' | 'agotado';

/** The one-time codes that confirm a sensitive step of kind `tipoRegistro`. */
@Injectable({ providedIn: 'root' })
export class Codigos {
  private readonly codigos = inject(ConfirmarCodigoActivacionProvider);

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
    return String(intentos) === '0' ? 'agotado' : 'aceptado';
  }
}
