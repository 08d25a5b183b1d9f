import { inject, Injectable } from '@angular/core';
import { Codigos } from 'src/services/codigos/codigos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';

/** A one-time code that the customer must enter before some payments. */
export interface CodigoDePago {
  /** Returns whether the back end requires the code. If the answer is `undefined`, the payment stops. */
  exigeCodigo: () => Promise<boolean | undefined>;
  /** The page of the modal that asks for the code. */
  ventana: string;
  /** Notices open above the modal and don't close it. After a wrong code, the customer can try again. */
  conAvisos?: boolean;
}

/** Asks for the customer's consent before a payment. */
@Injectable({ providedIn: 'root' })
export class Consentimientos {
  private readonly codigos = inject(Codigos);
  private readonly mensajes = inject(MensajesParametrizables);

  /**
   * Returns true if the payment can continue. `pregunta` is the text of the question or the number of a
   * configured text. If that text can't be loaded, the customer sees a notice and the payment stops.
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
    const { exigeCodigo, ventana, conAvisos } = codigo;
    const conCodigo = await exigeCodigo();
    if (!conCodigo) return conCodigo === false;
    // The modal opens without waiting for this request, so that the customer can start typing at once. The
    // codes of all gateways have the type "P2P".
    this.codigos.enviar('P2P').catch((fallo) => pagina.mostrarFallo(fallo));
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
