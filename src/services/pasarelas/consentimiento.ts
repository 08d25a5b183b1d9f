import { inject, Injectable } from '@angular/core';
import { Codigos } from 'src/services/codigos/codigos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';

/** The one-time code that some payments are confirmed with. */
export interface CodigoDePago {
  /** Whether the back end wants it. Without an answer nothing is paid. */
  exigeCodigo: () => Promise<boolean | undefined>;
  /** The window that asks for it. */
  ventana: string;
  /** What it confirms. */
  tipoRegistro?: string;
  /** A notice, such as that of a wrong code, leaves the window open. */
  conAvisos?: boolean;
}

/** The last word of the customer before a payment is made. */
@Injectable({ providedIn: 'root' })
export class Consentimientos {
  private readonly codigos = inject(Codigos);
  private readonly mensajes = inject(MensajesParametrizables);

  /**
   * Whether the payment may go on. `pregunta` is the text to agree to, or the number that
   * the server keeps it under; one that can't be fetched is told of, and nothing is asked.
   */
  async pedir(
    pagina: PaginaBase,
    pregunta: number | string,
    codigo?: CodigoDePago,
  ): Promise<boolean> {
    const mensaje = typeof pregunta === 'string' ? pregunta : await this.leer(pagina, pregunta);
    if (mensaje === undefined) return false;
    const acepta = await pagina.alertaProvider.confirmacion({
      mensaje: mensaje || '¿Quieres continuar con el pago?',
      textoBotonOk: 'Continuar',
      textoBotonCancel: 'Cancelar',
    });
    if (!acepta || !codigo) return acepta;
    const { exigeCodigo, ventana, tipoRegistro = 'P2P', conAvisos } = codigo;
    const conCodigo = await exigeCodigo();
    if (!conCodigo) return conCodigo === false;
    // The customer may begin to type before the code has been sent.
    this.codigos.enviar(tipoRegistro).catch((fallo) => pagina.mostrarFallo(fallo));
    return pagina.confirmarEnModal(ventana, {}, { cierraAlTocarFuera: true, conAvisos });
  }

  private async leer(pagina: PaginaBase, pregunta: number): Promise<string | undefined> {
    try {
      return (await this.mensajes.textos({ pregunta })).pregunta.mensaje;
    } catch (fallo) {
      pagina.mostrarFallo(fallo);
      return undefined;
    }
  }
}
