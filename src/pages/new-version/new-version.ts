import { Component, inject, Input } from '@angular/core';
import { AvisoPantallaComponent } from 'src/components/aviso-pantalla/aviso-pantalla';
import { hayPuente } from 'src/plataforma/telefono';
import { abrirTienda } from 'src/plataforma/tienda';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';

/** The back end no longer accepts this version of the app. The customer can only update it. */
@Component({
  selector: 'page-new-version',
  imports: [AvisoPantallaComponent],
  templateUrl: './new-version.html',
})
export class NewVersionPage {
  static readonly necesita = ['mensaje'];
  @Input() mensaje = '';

  constructor() {
    // Otherwise an open modal, a late answer or the expiry of the session could lead away from this page.
    void inject(CerrarSesionProvider).inhabitarSesion({ seQueda: true });
  }

  /** In a browser, a reload loads the new version. */
  async funActualizar(): Promise<void> {
    if (!hayPuente()) return location.reload();
    await abrirTienda().catch((fallo: unknown) => console.warn(fallo));
  }
}
