import { inject, Injectable } from '@angular/core';
import { deleteContext } from '../app/contex';
import { Eventos } from '../plataforma/eventos';
import { HttpServiceProvider } from './http-service';

/** Every road out of a session. Both operations always complete. */
@Injectable({ providedIn: 'root' })
export class CerrarSesionProvider {
  private readonly http = inject(HttpServiceProvider);
  private readonly eventos = inject(Eventos);
  /** How many sessions have ended since the start. */
  cerradas = 0;

  async funCerrarSesion(): Promise<void> {
    const confirmado = await this.http.post('/api/autenticacion/salir', {}).then(
      () => true,
      () => false,
    );
    if (confirmado) {
      sessionStorage.removeItem('existe_login');
      sessionStorage.removeItem('idTransaccion');
    }
    await this.inhabitarSesion();
  }

  /** Closes the session on this device only. */
  async inhabitarSesion(): Promise<void> {
    this.cerradas++;
    deleteContext();
    sessionStorage.removeItem('JWT');
    this.eventos.publicar('app:inhabilitarSesion');
  }
}
