import { inject, Injectable } from '@angular/core';
import { olvidarSesion } from 'src/nucleo/sesion';
import { reiniciarChat } from 'src/plataforma/chat';
import { Eventos } from 'src/plataforma/eventos';
import { soltarTurnos } from 'src/plataforma/turnos';
import { HttpServiceProvider } from './http-service';

/** Every road out of a session. Both operations always complete. */
@Injectable({ providedIn: 'root' })
export class CerrarSesionProvider {
  private readonly http = inject(HttpServiceProvider);
  private readonly eventos = inject(Eventos);
  /**
   * How many sessions have ended since the start. A page that was created under another number belongs to
   * a session that has ended. Comparing `contex` is a different test, for answers that must not reach the
   * next customer: the number page renews `contex` for each number that is entered. By that test the number
   * page would take its own session for ended, and would show no error.
   */
  cerradas = 0;

  /** The server is told, but on the device the session is over before it answers. */
  funCerrarSesion(): Promise<void> {
    this.despedirse();
    return this.inhabitarSesion();
  }

  /** The request takes the token along, which can be forgotten at once. */
  despedirse(): void {
    this.http.post('/api/autenticacion/salir', {}, { alFondo: true }).catch(() => undefined);
  }

  /** Closes the session on this device only. */
  async inhabitarSesion(): Promise<void> {
    this.olvidar();
    this.eventos.publicar('app:inhabilitarSesion');
  }

  /** The same without leading anywhere. */
  olvidar(): void {
    this.cerradas++;
    olvidarSesion();
    soltarTurnos();
    reiniciarChat();
  }
}
