/*
 * Takes the customer from a chosen game to its page in two stages. `abrir` picks the request by
 * page name and hands the answer to `irAnyModuloApuestas`, which also accepts an answer obtained
 * elsewhere. That method stores the ids, then takes the first branch that applies: a notice, a
 * question or the page itself. Questions go through `preguntar`, which loads their text by number
 * and runs a callback for the reply.
 */
import { inject, Injectable } from '@angular/core';
import { esNavegadorDeEscritorio } from 'src/plataforma/telefono';
import { Parametros } from 'src/plataforma/vistas';
import { guardarIds } from 'src/services/aperturas';
import { Lugar } from 'src/services/georreferenciacion';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { textoConEnlace } from 'src/services/textos-html';
import { ApuestasProvider, RespuestaChance } from './apuestas';
import { JuegosProvider } from './juegos';
import { RespuestaJuego } from './juegos-registros';
import { OrbelaProvider, RespuestaOrbela } from './orbela';
import { JUEGOS_INCENTIVO } from './piernas';

type RespuestaApertura = RespuestaJuego<unknown> &
  Partial<Pick<RespuestaChance, 'chanceTerceros'>> &
  Partial<Pick<RespuestaOrbela, 'listadoSignos' | 'listadoSorteos'>>;

const incentivoDe = (juego: string) => JUEGOS_INCENTIVO.find(({ pagina }) => pagina === juego);

/**
 * Sends the opening request of a game, shows the notices and questions that come first, and opens
 * its page.
 */
@Injectable({ providedIn: 'root' })
export class AperturaJuegos {
  private readonly apuestasProvider = inject(ApuestasProvider);
  private readonly juegosProvider = inject(JuegosProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly orbelaProvider = inject(OrbelaProvider);

  /**
   * The keys are page names, because `juego` is also the destination of `push`. A game that is
   * neither here nor in `JUEGOS_INCENTIVO` throws inside the `try` of `abrir`, so it ends in
   * `mostrarFallo`.
   */
  private readonly abrirPantalla: Record<string, (lugar: Lugar) => Promise<RespuestaApertura>> = {
    ChancePage: (lugar) => this.apuestasProvider.funAbrirPantallaChance(lugar),
    OrbelaPage: (lugar) => this.orbelaProvider.funAbrirPantallaOrbela(lugar),
  };

  async abrir(pagina: PaginaBase, juego: string, lugar: Lugar): Promise<void> {
    const incentivo = incentivoDe(juego);
    try {
      const respuesta = await (incentivo
        ? this.juegosProvider.funAbrirPantalla(incentivo, lugar)
        : this.abrirPantalla[juego](lugar));
      this.irAnyModuloApuestas(pagina, respuesta, juego);
    } catch (fallo) {
      pagina.mostrarFallo(fallo, { titulo: 'LO SENTIMOS' });
    }
  }

  irAnyModuloApuestas(pagina: PaginaBase, respuesta: RespuestaApertura, juego: string): void {
    guardarIds(respuesta);
    const { listadoSubProductos, listadoSignos, listadoSorteos } = respuesta;
    const entrar = (parametros: Parametros) => void pagina.navCtrl.push(juego, parametros);
    const volverAInicio = () => void pagina.navCtrl.setRoot('InicioPage');

    // The order of the branches matters: an answer without products asks question 126 even if
    // `actualizarDatos` is set. Accepting still opens the page, with the missing or empty list.
    if (!listadoSubProductos || (listadoSubProductos as unknown[]).length === 0) {
      const titulo = 'ERROR INESPERADO';
      const seguir = () => entrar({ listadoSubProductos });
      void this.preguntar(pagina, 126, titulo, seguir, volverAInicio);
    } else if (esNavegadorDeEscritorio()) {
      const aviso = respuesta.listadoMensajeParametrizables?.[2];
      const mensaje = textoConEnlace(aviso?.mensaje, aviso ?? {});
      // On a desktop browser the flow ends with this notice, and no page opens.
      void pagina.alertaProvider.informacion({ mensaje });
    } else if (respuesta.actualizarDatos) {
      void pagina.pedirActualizarDatos(respuesta.mensajeCliente, volverAInicio);
    } else if (incentivoDe(juego)) {
      const titulo = 'APUESTA POR INCENTIVO CON COBRO';
      // Without a cancel callback, a refusal leaves the customer on the current page.
      void this.preguntar(pagina, 118, titulo, () => entrar({ listadoSubProductos }));
    } else if (juego === 'OrbelaPage') {
      entrar({ listadoSubProductos, listadoSignos, listadoSorteos });
    } else {
      // A missing flag counts as false: with `chanceTerceros` "S" and no `esEjeCafetero`, the page
      // gets true for the toggle and false for the other.
      entrar({
        listadoSubProductos,
        esEjeCafetero: respuesta.esEjeCafetero === 'S',
        chanceTerceroToggle: respuesta.chanceTerceros === 'S',
      });
    }
  }

  private async preguntar(
    pagina: PaginaBase,
    numero: number,
    titulo: string,
    alAceptar: () => void,
    alCancelar?: () => void,
  ): Promise<void> {
    let mensaje: string;
    try {
      mensaje = (await this.mensajes.textos({ pregunta: numero })).pregunta.mensaje;
    } catch (fallo) {
      // If the text can't be loaded, neither callback runs.
      return pagina.mostrarFallo(fallo);
    }
    const acepta = await pagina.alertaProvider.confirmacion({
      titulo,
      mensaje,
      textoBotonOk: 'ACEPTAR',
      textoBotonCancel: 'Cancelar',
    });
    // `confirmacion` also returns false when a newer notice closes the question, so `alCancelar`
    // can run without a tap on the cancel button.
    if (acepta) alAceptar();
    else alCancelar?.();
  }
}
