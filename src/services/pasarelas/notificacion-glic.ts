import { inject, Injectable } from '@angular/core';
import { Pago, pagos } from 'src/nucleo/pagos';
import { firmado } from 'src/plataforma/firmas';
import { enTurno } from 'src/plataforma/turnos';
import { OpcionesPeticion } from 'src/services/http-service';
import { leerRespuesta } from './respuesta-firmada';
import { TransaccionesPasarelas } from './transacciones-pasarelas';

/**
 * Forwards GLIC's signed answers to the back end, which may have no other way to learn the result of the
 * payment.
 */
@Injectable({ providedIn: 'root' })
export class NotificacionGlic {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  /**
   * Forwards the stored answers of a payment. The app can't tell to which payment an answer belongs, so several
   * payments may have stored the same one. After the back end has accepted an answer, none of the customer's
   * payments keeps it.
   */
  async notificar({ id }: Pick<Pago, 'id'>, opciones?: OpcionesPeticion): Promise<void> {
    if (!pagos.buscar(id)?.respuestas?.length) return;
    await enTurno('glic', async () => {
      const { respuestas = [], publicKey = '' } = pagos.buscar(id) ?? {};
      const fallos: unknown[] = [];
      for (const respuesta of respuestas) {
        const { parametros: listaParametrosNotificacion, texto, firma } = leerRespuesta(respuesta);
        const valida = await firmado(texto, firma, publicKey);
        if (valida) {
          const aviso = { listaParametrosNotificacion };
          try {
            await this.transaccionesPasarelas.funNotificacionGlic(aviso, {
              ...opciones,
              aTodos: true,
            });
          } catch (fallo) {
            // The back end rejects an answer that it has already received. The next answer may belong to
            // another payment, so it must be forwarded anyway.
            fallos.push(fallo);
            continue;
          }
        }
        for (const pago of pagos.suyos()) {
          if (valida || pago.id === id) olvidarRespuesta(pago, respuesta);
        }
      }
      if (fallos.length) throw fallos[0];
    });
  }
}

function olvidarRespuesta(pago: Pago, leida: string): void {
  const respuestas = pago.respuestas?.filter((respuesta) => respuesta !== leida);
  pagos.cambiar(pago, { respuestas });
}
