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
   * Counts the sessions that have ended since the app started. A page stores this number when it is created.
   * If the number has changed, the page's session has ended. Comparing `contex` is a different test: it
   * protects the next customer from late answers, and the number page renews `contex` for each number
   * entered. With that test, the number page would think that its own session had ended, and would show no
   * errors.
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

  /** Ends the session only on this device. */
  async inhabitarSesion(): Promise<void> {
    this.olvidar();
    this.eventos.publicar('app:inhabilitarSesion');
  }

  /** Ends the session without opening another page. */
  olvidar(): void {
    this.cerradas++;
    olvidarSesion();
    soltarTurnos();
    reiniciarChat();
  }
}
