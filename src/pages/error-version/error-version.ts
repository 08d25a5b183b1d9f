import { Component, inject, Input } from '@angular/core';
import { AvisoPantallaComponent } from 'src/components/aviso-pantalla/aviso-pantalla';
import { InfoDevComponent } from 'src/components/info-dev/info-dev';
import { constantesProviders } from 'src/nucleo/constantes';
import { INCONVENIENTES } from 'src/services/alerta';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { PaginaBase } from 'src/services/pagina-base';
import { RespuestaError } from 'src/services/respuesta-error';

/**
 * A notice that the app's version couldn't be checked, with a button to try again. No page opens it today.
 */
@Component({
  selector: 'page-error-version',
  imports: [AvisoPantallaComponent, InfoDevComponent],
  templateUrl: './error-version.html',
})
export class ErrorVersionPage extends PaginaBase {
  static readonly necesita = ['error'];
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  titulo = '';
  mensaje = '';
  /**
   * Counts the taps on the logo. The tenth tap shows the panel for support staff, and the next one hides it
   * until the page opens again.
   */
  contador = 0;

  @Input({ required: true }) set error({ retorno, tituloAlerta, error }: RespuestaError) {
    const titulo = retorno === constantesProviders.RETORNO_OK ? 'Error inesperado' : tituloAlerta;
    this.titulo = `¡${titulo}!`.toUpperCase();
    this.mensaje = error.mensaje || INCONVENIENTES;
  }

  reintentar(): void {
    void this.unaVez(async () => {
      try {
        const { versionActualizada, mensaje } =
          await this.commonVxclientProvider.funValidarVersion();
        if (versionActualizada) await this.navCtrl.setRoot('TabsPage');
        else await this.navCtrl.push('NewVersionPage', { mensaje: mensaje ?? '' });
      } catch (error) {
        await this.navCtrl.setRoot('ErrorVersionPage', { error });
      }
    });
  }
}
