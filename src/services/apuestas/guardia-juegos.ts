import { inject, Injectable } from '@angular/core';
import { ACTUALIZA_DATOS } from './apuestas';
import { CommonVxclientProvider } from '../common-vxclient';
import type { PaginaBase } from '../pagina-base';

/** Lets into a game only who has their personal data up to date. */
@Injectable({ providedIn: 'root' })
export class GuardiaJuegos {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);

  /** Answers at once: what it asks or tells the customer goes on by itself. */
  async admite(pagina: PaginaBase): Promise<boolean> {
    const volver = () => void pagina.navCtrl.popAlPrincipioDelCamino();
    try {
      const { debeActualizarDatosPersonales } =
        await this.commonVxclientProvider.funValidarActualizaDatosPersonales();
      if (!debeActualizarDatosPersonales) return true;
      void pagina.pedirActualizarDatos(ACTUALIZA_DATOS, volver);
    } catch (fallo) {
      pagina.mostrarFallo(fallo, { alCerrar: volver });
    }
    return false;
  }
}
