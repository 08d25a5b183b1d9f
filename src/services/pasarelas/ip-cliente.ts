import { inject, Injectable } from '@angular/core';
import type { PaginaBase } from 'src/services/pagina-base';
import { WompiService } from './wompi';

const BLOQUEADA =
  'Para acceder a esta funcionalidad, te invitamos a desactivar temporalmente las extensiones del navegador que bloqueen anuncios y así puedas disfrutar de este servicio.';

@Injectable({ providedIn: 'root' })
export class IpCliente {
  private readonly wompiService = inject(WompiService);

  /**
   * Returns the customer's public IP address, which some gateways require. If the request fails, an ad
   * blocker is the most likely reason: the customer is told so, and the page closes.
   */
  async exigir(pagina: PaginaBase, mensaje = BLOQUEADA): Promise<string | undefined> {
    try {
      return await this.wompiService.funDireccionPublica();
    } catch {
      await pagina.alertaProvider.confirmacion({
        titulo: 'Información',
        mensaje,
        textoBotonOk: 'Aceptar',
        textoBotonCancel: 'Cancelar',
      });
      void pagina.navCtrl.pop();
      return undefined;
    }
  }
}
