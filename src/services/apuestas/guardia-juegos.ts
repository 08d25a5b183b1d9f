import { inject, Injectable } from '@angular/core';
import { esNavegadorDeEscritorio } from 'src/plataforma/telefono';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { textoConEnlace } from 'src/services/textos-html';
import { ACTUALIZA_DATOS } from './apuestas';
import type { Juego } from './juegos';

const SOLO_TELEFONO = 'Este juego está en la aplicación de tu celular.';

/**
 * Decides whether the customer may open a game: the personal data must be up to date, and some
 * games need a phone.
 */
@Injectable({ providedIn: 'root' })
export class GuardiaJuegos {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  /**
   * Returns whether the customer may open the game. This method doesn't wait until a notice is closed or
   * a question is answered, because no other page can open or close before it returns.
   */
  async admite(pagina: PaginaBase, { soloTelefono }: Partial<Juego> = {}): Promise<boolean> {
    const alDia = await this.tieneDatosAlDia(pagina);
    if (soloTelefono && !(await this.estaEnTelefono(pagina))) return false;
    return alDia;
  }

  /** Returns false in a desktop browser, after a notice that the game is only for phones. */
  async estaEnTelefono(pagina: PaginaBase): Promise<boolean> {
    if (!esNavegadorDeEscritorio()) return true;
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: 50 });
    const mensaje = textoConEnlace(aviso.mensajeEspecial, aviso) || SOLO_TELEFONO;
    void pagina.alertaProvider.informacion({ mensaje });
    return false;
  }

  private async tieneDatosAlDia(pagina: PaginaBase): Promise<boolean> {
    // If the game's page isn't open yet, `quitar` does nothing and the customer stays in the menu.
    const volver = () => void pagina.navCtrl.quitar(pagina);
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
