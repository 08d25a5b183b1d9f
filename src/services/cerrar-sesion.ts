import { inject, Injectable } from '@angular/core';
import { olvidarSesion } from 'src/nucleo/sesion';
import { reiniciarChat } from 'src/plataforma/chat';
import { Eventos } from 'src/plataforma/eventos';
import { soltarTurnos } from 'src/plataforma/turnos';
import { HttpServiceProvider } from './http-service';

/** Ends sessions. None of its methods ever fails. */
@Injectable({ providedIn: 'root' })
export class CerrarSesionProvider {
  private readonly http = inject(HttpServiceProvider);
  private readonly eventos = inject(Eventos);
  /**
   * Counts the sessions that have ended since the app started. A page stores this number when it is created. If
   * the number has changed, the page's session has ended. Pages can't compare `contex` instead, because
   * `IngresarNumeroPage` also replaces `contex` each time the customer submits a mobile number.
   */
  cerradas = 0;

  /** Ends the session on this device without waiting for the back end's answer. */
  funCerrarSesion(): Promise<void> {
    this.despedirse();
    return this.inhabitarSesion();
  }

  /**
   * Tells the back end that the customer logs out. The request already contains the session token, so the app
   * can delete it at once.
   */
  despedirse(): void {
    this.http.post('/api/autenticacion/salir', {}, { alFondo: true }).catch(() => undefined);
  }

  /**
   * Ends the session only on this device. The account menu and all modals close, except those about a charge.
   * The log-in then opens, unless the calling page stays (`seQueda`).
   */
  async inhabitarSesion({ seQueda = false } = {}): Promise<void> {
    this.olvidar();
    this.eventos.publicar('app:inhabilitarSesion', seQueda);
  }

  /** Ends the session without opening another page. */
  olvidar(): void {
    this.cerradas++;
    olvidarSesion();
    soltarTurnos();
    reiniciarChat();
  }
}
