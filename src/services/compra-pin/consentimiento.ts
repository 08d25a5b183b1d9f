import { inject, Injectable } from '@angular/core';
import { Codigos } from '../codigos';
import { MensajesParametrizables } from '../mensajes-parametrizables';
import type { PaginaBase } from '../pagina-base';

export interface Consentimiento {
  /** The number of the server's text, or a text of the page's own. */
  pregunta: number | string;
  /** Whether the back end wants a one-time code too. Without an answer nothing is paid. */
  exigeCodigo: () => Promise<boolean | undefined>;
  /** The window that asks for it. */
  ventana: string;
  /** What the code confirms. */
  tipoRegistro?: string;
  /** A notice, such as that of a wrong code, leaves the window open. */
  conAvisos?: boolean;
}

/** The last word of the customer before a payment is made. */
@Injectable({ providedIn: 'root' })
export class Consentimientos {
  private readonly codigos = inject(Codigos);
  private readonly mensajes = inject(MensajesParametrizables);

  /** Whether the payment may go on. What can't be asked rejects, for the page's step to tell. */
  async pedir(
    pagina: PaginaBase,
    { pregunta, exigeCodigo, ventana, tipoRegistro = 'P2P', conAvisos }: Consentimiento,
  ): Promise<boolean> {
    const mensaje =
      typeof pregunta === 'string'
        ? pregunta
        : (await this.mensajes.textos({ pregunta })).pregunta.mensaje;
    const acepta = await pagina.alertaProvider.pregunta({
      mensaje,
      textoBotonOk: 'Continuar',
      textoBotonCancel: 'Cancelar',
    });
    if (!acepta) return false;
    const conCodigo = await exigeCodigo();
    if (!conCodigo) return conCodigo === false;
    // The customer may begin to type before the code has been sent.
    this.codigos.enviar(tipoRegistro).catch((fallo) => pagina.mostrarFallo(fallo));
    return pagina.confirmarEnModal(ventana, {}, { cierraAlTocarFuera: true, conAvisos });
  }
}
