import { inject, Injectable } from '@angular/core';
import { esNavegadorDeEscritorio } from 'src/plataforma/telefono';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { textoConEnlace } from 'src/services/textos-html';
import { ACTUALIZA_DATOS } from './apuestas';
import type { Juego } from './juegos';

const SOLO_TELEFONO = 'Este juego está en la aplicación de tu celular.';

/** Lets into a game only who has their personal data up to date and, for some, a phone. */
@Injectable({ providedIn: 'root' })
export class GuardiaJuegos {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  /** Answers at once: what it asks or tells the customer goes on by itself. */
  async admite(pagina: PaginaBase, { soloTelefono }: Partial<Juego> = {}): Promise<boolean> {
    const alDia = await this.tieneDatosAlDia(pagina);
    if (soloTelefono && !(await this.estaEnTelefono(pagina))) return false;
    return alDia;
  }

  /** Tells a desktop browser that the game is for phones. */
  async estaEnTelefono(pagina: PaginaBase): Promise<boolean> {
    if (!esNavegadorDeEscritorio()) return true;
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: 50 });
    const mensaje = textoConEnlace(aviso.mensajeEspecial, aviso) || SOLO_TELEFONO;
    void pagina.alertaProvider.informacion({ mensaje });
    return false;
  }

  private async tieneDatosAlDia(pagina: PaginaBase): Promise<boolean> {
    // A game that wasn't open yet leaves the customer in the menu.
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
