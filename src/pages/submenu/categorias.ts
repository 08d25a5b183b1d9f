/** The submenus of some categories do more than show their options. Each class is for one category. */
import { inject, Injectable, Type } from '@angular/core';
import { sinCobrarGiros } from 'src/components/opciones-nav/filtros';
import { contex } from 'src/nucleo/contex';
import { Cargando } from 'src/plataforma/cargando';
import { Parametros } from 'src/plataforma/vistas';
import { OpcionesAyuda } from 'src/services/alerta';
import { guardarIds } from 'src/services/aperturas';
import { ACTUALIZA_DATOS } from 'src/services/apuestas/apuestas';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { esDeOtroPais } from 'src/services/formularios/documentos';
import { Lugar } from 'src/services/georreferenciacion';
import { AperturaGiros } from 'src/services/giros/apertura-giros';
import { GiroDepositoProvider } from 'src/services/giros/giro-deposito';
import { TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { DatosUsuario } from 'src/services/perfil/actualizar-datos';
import {
  operadoresDePaquetes,
  TransaccionesRecargas,
} from 'src/services/recargas/transacciones-recargas';
import { AperturaCuentaProvider } from 'src/services/registro/apertura-cuenta';
import type { SubmenuPage } from './submenu';

/**
 * What a category does when its submenu opens. The classes below keep no data of their own between
 * openings: they read and change the `menu` they are given, so one shared instance can serve each
 * new submenu. `lugar` is the place for which the back end is asked, and a category that doesn't
 * need it can leave it out.
 */
export interface Categoria {
  abrir(menu: SubmenuPage, lugar: Lugar): Promise<void>;
}

/**
 * Runs three tasks side by side: the terms followed by the sender's pages, the help text, and the
 * check of the customer's account that filters the options.
 */
@Injectable({ providedIn: 'root' })
class Giros implements Categoria {
  private readonly aperturaCuentaProvider = inject(AperturaCuentaProvider);
  private readonly aperturaGiros = inject(AperturaGiros);
  private readonly cargando = inject(Cargando);
  private readonly giroDepositoProvider = inject(GiroDepositoProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly transaccionesGiros = inject(TransaccionesGiros);

  /**
   * A customer who hasn't accepted the terms must accept them before the pages for the sender open above the
   * submenu. If the terms can't be loaded, these pages open without them.
   */
  async abrir(menu: SubmenuPage, lugar: Lugar): Promise<void> {
    // The promise is kept without waiting, so the requests for the help and the account start at
    // once. Only the sender's pages wait for the terms.
    const aceptados = this.revisarTerminos(menu);
    void this.prepararAyuda(menu);
    void this.revisarRegistro(menu, lugar);
    if (await aceptados) await this.abrirRemitente(menu);
  }

  /**
   * Opens the sender's pages while the loading indicator is shown. Nothing more happens if
   * `aperturaGiros.abrir` gives no path. The callback for a rejected opening leaves the submenu,
   * since its options are of no use then.
   */
  private abrirRemitente(menu: SubmenuPage): Promise<void> {
    return this.cargando.mientras(async () => {
      const camino = await this.aperturaGiros.abrir(menu, {
        // This `lugar` is the one that `aperturaGiros` passes in, not the one that the submenu
        // received.
        operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaGiros(lugar),
        quien: 'submenu',
        rechazada: { alCerrar: () => menu.navCtrl.pop() },
      });
      if (camino) this.aperturaGiros.seguir(menu, camino);
    });
  }

  /**
   * Tells whether the sender's pages may open. False means that the customer declined, and then
   * the submenu is already being removed, so the caller must not open anything above it.
   */
  private async revisarTerminos(menu: SubmenuPage): Promise<boolean> {
    const terminos = await this.transaccionesGiros
      .funTerminosCondiciones('aceptaPdptyc')
      .catch(() => undefined);
    if (!terminos || terminos.aceptaTycPdp) return true;
    const clase = 'custom-modal-terminos';
    if (!(await menu.confirmarEnModal('NotificacionesPage', { terminos }, { clase }))) {
      void menu.navCtrl.quitar(menu);
      return false;
    }
    // The customer goes on even if the acceptance couldn't be saved. The terms appear again at a
    // later opening if the back end still reports them as not accepted.
    await this.aperturaCuentaProvider.funAceptaTerminos().catch(() => undefined);
    return true;
  }

  private async prepararAyuda(menu: SubmenuPage): Promise<void> {
    const ayuda: OpcionesAyuda = {
      titulo: 'Información',
      subtitulo: ' ',
      icono: 'menu/icono_giros.png',
    };
    // The menu gets the object before its message is known, so the title and icon don't wait for
    // the request. The message is added later to this same object, so it must not be replaced by a
    // copy in between.
    menu.helpObject = ayuda;
    // The back end expects a number here, but `textosGirosOpcionales` sends a text.
    const textos = await this.mensajes
      .funConsultaMensajesParam({ identificacion: 10 })
      .catch(() => undefined);
    // Only the first message is used. After a failed request or an empty list, the help has no
    // message.
    ayuda.mensaje = textos?.listadoMensajesParametrizable?.[0]?.mensaje;
  }

  /**
   * Removes options that don't suit the state of the customer's account. If the first request
   * fails, the options stay as they are and no message appears; a failure of the second one is
   * shown.
   */
  private async revisarRegistro(menu: SubmenuPage, lugar: Lugar): Promise<void> {
    const { nombreDepartamento: departamento, nombreCiudad: ciudad } = lugar;
    const cuenta = await this.giroDepositoProvider
      .funExisteCuentaTarn({ departamento, ciudad })
      .catch(() => undefined);
    if (!cuenta) return;
    try {
      const estado = await this.giroDepositoProvider.funConsultarEstado({ numero: contex.numero });
      // `estado` is spread last, so its value wins where both answers have a field of the same
      // name.
      menu.opcionesNav = sinCobrarGiros(menu.opcionesNav, { ...cuenta, ...estado });
    } catch (fallo) {
      menu.mostrarFallo(fallo);
    }
  }
}

/** If only minutes or only packages are sold here, their page opens at once. */
@Injectable({ providedIn: 'root' })
class Recargas implements Categoria {
  private readonly transaccionesRecargas = inject(TransaccionesRecargas);

  async abrir(menu: SubmenuPage, lugar: Lugar): Promise<void> {
    const abrirPagina = (pagina: string, objOperadores: Parametros) =>
      menu.navCtrl.push(pagina, {
        objOperadores,
        varSaldo: contex.saldo_actual,
        vuelveAtras: true,
      });
    try {
      const recarga = await this.transaccionesRecargas.funValidarServiciosRecarga(lugar);
      const paquete = await this.transaccionesRecargas.funValidarServiciosPaquete(lugar);
      const { numeroSerieVirtual, listadoOperadores } = recarga;
      guardarIds(recarga);
      // No packages are sold here, so only the first option is kept and the page for minutes opens
      // above the submenu. Going back from that page leads to the remaining option.
      if (!paquete.paquetesActivo && !paquete.paqueteTigoActivo) {
        menu.opcionesNav = menu.opcionesNav.slice(0, 1);
        void abrirPagina('OperadoresPage', { operadores: listadoOperadores, numeroSerieVirtual });
      }
      if (!recarga.minutosActivo) {
        const operadores = operadoresDePaquetes(recarga);
        await abrirPagina('OperadoresPaquetesPage', { operadores, numeroSerieVirtual });
        // An empty menu says that there are no data, so the new page must cover it first.
        menu.opcionesNav = [];
      }
    } catch (fallo) {
      // Without these answers the submenu can't tell what is sold, so the callback leaves it.
      menu.mostrarFallo(fallo, { enSeguida: () => menu.navCtrl.pop() });
    }
  }
}

/** Customers can only bet if their personal data are complete. */
@Injectable({ providedIn: 'root' })
class Apuestas implements Categoria {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);

  async abrir(menu: SubmenuPage): Promise<void> {
    try {
      const { debeActualizarDatosPersonales: debe } =
        await this.commonVxclientProvider.funValidarActualizaDatosPersonales();
      // The customer's data are awaited only if the back end doesn't already ask for an update. If
      // neither source asks for one, the submenu stays as it is.
      if (!debe && !faltanDatos(await menu.usuario)) return;
      // Returns to the start page instead of the submenu, so a customer with incomplete data
      // doesn't get back to the bets.
      const volver = () => menu.navCtrl.setRoot('InicioPage');
      void menu.pedirActualizarDatos(ACTUALIZA_DATOS, volver, { actualizarDatos: true });
    } catch (fallo) {
      menu.mostrarFallo(fallo);
    }
  }
}

/**
 * The customer's own flag doesn't count for a document from another country. If there are no
 * customer data, nothing is reported as missing and the answer of the back end decides alone.
 */
function faltanDatos(usuario: DatosUsuario | undefined): boolean {
  return !!usuario?.debeActualizarDatos && !esDeOtroPais(usuario.tipoDocumento.id);
}

/** The keys are the names of the categories in capitals. */
export const CATEGORIAS: Partial<Record<string, Type<Categoria>>> = {
  GIROS: Giros,
  'PAQUETES Y MINUTOS': Recargas,
  APUESTAS: Apuestas,
};
