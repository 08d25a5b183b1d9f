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

/** Orbela opens only once its terms are accepted. One of these serves one grid. */
@Injectable()
export class CaminoOrbela {
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);
  private readonly aperturas = inject(Aperturas);
  private readonly juegos = inject(AperturaJuegos);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly orbelaProvider = inject(OrbelaProvider);
  /** The terms were accepted before: asking for them once is enough. */
  private retorno = false;

  /** Answers whether the game may open now; else the customer has been told or asked. */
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
      // The server tells this refusal from others by its text alone.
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
