import { Component, inject, Input } from '@angular/core';
import { AvisoPantallaComponent } from 'src/components/aviso-pantalla/aviso-pantalla';
import { hayPuente } from 'src/plataforma/telefono';
import { abrirTienda } from 'src/plataforma/tienda';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';

/** The server no longer takes this version of the app: there is no way on but the update. */
@Component({
  selector: 'page-new-version',
  imports: [AvisoPantallaComponent],
  templateUrl: './new-version.html',
})
export class NewVersionPage {
  static readonly necesita = ['mensaje'];
  @Input() mensaje = '';

  constructor() {
    // Nothing that belongs to the session may lead away from here, its end included.
    void inject(CerrarSesionProvider).inhabitarSesion({ seQueda: true });
  }

  /** A browser gets the new version by loading the page again. */
  async funActualizar(): Promise<void> {
    if (!hayPuente()) return location.reload();
    await abrirTienda().catch((fallo: unknown) => console.warn(fallo));
  }
}
