import { inject, Injectable } from '@angular/core';
import { Pago, pagos } from 'src/nucleo/pagos';
import { firmado } from 'src/plataforma/firmas';
import { enTurno } from 'src/plataforma/turnos';
import { OpcionesPeticion } from 'src/services/http-service';
import { leerRespuesta } from './respuesta-firmada';
import { TransaccionesPasarelas } from './transacciones-pasarelas';

/** Passes on what a gateway has answered and signed: the back end learns of it from nobody else. */
@Injectable({ providedIn: 'root' })
export class NotificacionGlic {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  /** An answer waits until the back end has taken it. It names no payment: several may hold it. */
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
            // One that was taken before may be refused for ever: the next one may be another payment's.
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
