import { inject, Injectable } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { Aperturas } from 'src/services/aperturas';
import { AperturaJuegos } from 'src/services/apuestas/apertura-juegos';
import { OrbelaProvider } from 'src/services/apuestas/orbela';
import { Lugar } from 'src/services/georreferenciacion';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { esRespuestaError, PaginaBase } from 'src/services/pagina-base';
import { ActualizarDatosProvider } from 'src/services/perfil/actualizar-datos';

const ACEPTA = 'Antes de jugar ORBELA plus debes aceptar sus condiciones.';

/** Opens the game Orbela after the customer has accepted its terms. Each menu has its own instance. */
@Injectable()
export class CaminoOrbela {
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);
  private readonly aperturas = inject(Aperturas);
  private readonly juegos = inject(AperturaJuegos);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly orbelaProvider = inject(OrbelaProvider);
  /**
   * True after the back end has confirmed that the customer has accepted the terms. A later check that fails
   * doesn't change it.
   */
  private retorno = false;

  /**
   * Returns whether the game can open now. If only the terms are missing, the customer is asked to accept
   * them, and the game opens after that.
   */
  async revisar(pagina: PaginaBase): Promise<boolean> {
    if (Number(contex.saldo_congelado) > 0) {
      const textos = await this.mensajes.textos({ pendiente: 243 }).catch(() => undefined);
      if (textos) void pagina.alertaProvider.informacion({ mensaje: textos.pendiente.mensaje });
      return false;
    }
    const lugar = await this.aperturas.lugar(pagina);
    const textos = lugar && (await this.mensajes.textos({ terminos: 225 }).catch(() => undefined));
    if (!textos) return false;

    let numero: string | null;
    try {
      numero = (await this.actualizarDatosProvider.funConsultarDatosUsuario()).celular;
    } catch (fallo) {
      pagina.mostrarFallo(fallo, { alCerrar: () => pagina.navCtrl.popToRoot() });
      return false;
    }
    try {
      const { aceptoTyC } = await this.orbelaProvider.funConsultaTyC_orbela({ numero });
      if (aceptoTyC === 'S') this.retorno = true;
      else void this.pedirTerminos(pagina, lugar, textos.terminos.mensaje || ACEPTA);
    } catch (fallo) {
      pagina.mostrarFallo(fallo);
    }
    return this.retorno;
  }

  async abrir(pagina: PaginaBase, lugar: Lugar): Promise<void> {
    const titulo = 'LO SENTIMOS';
    let faltanDatos: string;
    try {
      faltanDatos = (await this.mensajes.textos({ datos: 262 })).datos.mensaje;
    } catch (fallo) {
      return pagina.mostrarFallo(fallo, { titulo });
    }
    try {
      const respuesta = await this.orbelaProvider.funAbrirPantallaOrbela(lugar);
      this.juegos.irAnyModuloApuestas(pagina, respuesta, 'OrbelaPage');
    } catch (fallo) {
      const alCerrar = () => pagina.navCtrl.setRoot('InicioPage');
      // Only the text of the rejection shows that personal data are missing.
      const mensaje = esRespuestaError(fallo) ? fallo.error.mensaje : '';
      if (!faltanDatos || !mensaje.includes(faltanDatos)) {
        return pagina.mostrarFallo(fallo, { titulo, alCerrar });
      }
      const acepta = await pagina.alertaProvider.confirmacion({
        mensaje,
        textoBotonOk: 'SI',
        textoBotonCancel: 'NO',
      });
      if (acepta) void pagina.navCtrl.push('ActualizarDatosPage');
      else void alCerrar();
    }
  }

  private async pedirTerminos(pagina: PaginaBase, lugar: Lugar, mensaje: string): Promise<void> {
    const acepta = await pagina.alertaProvider.confirmacionTyC_ORBELA_plus({
      titulo: 'Información',
      mensaje,
      textoBotonOk: 'SI',
      textoBotonCancel: 'NO',
    });
    if (!acepta) return void pagina.navCtrl.setRoot('InicioPage');
    try {
      await this.orbelaProvider.funRegistrarTyC_orbela();
    } catch (fallo) {
      return pagina.mostrarFallo(fallo, { sinValidar: true });
    }
    await this.juegos.abrir(pagina, 'OrbelaPage', lugar);
  }
}
