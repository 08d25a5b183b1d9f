import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex, Id, sinRostro, write } from 'src/nucleo/contex';
import { Cargando, PETICION_EN_CURSO } from 'src/plataforma/cargando';
import {
  enviarFormulario,
  direccionDelFormulario,
  FormularioWeb,
} from 'src/plataforma/formulario-web';
import {
  abrirHastaVolver,
  AvisoVentana,
  CierreVentana,
  VentanaConVuelta,
} from 'src/plataforma/navegador-interno';
import { hayPuente } from 'src/plataforma/telefono';
import { Parametros } from 'src/plataforma/vistas';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { TrazaErrorProvider } from 'src/services/traza-error';
import { PasarelaContex, PASARELAS } from './pasarelas';
import { RespuestaCompra } from './transacciones-pasarelas';
import { ClavesVisita, guardarVisita, olvidarVisita } from './visita-guardada';

/** How the customers of one page go to their gateway and come back. */
export interface CaminoPasarela extends Partial<Omit<VentanaConVuelta, 'botonCerrar'>> {
  pasarela: PasarelaContex;
  /**
   * On a phone a button closes the gateway's window, and leads to the outcome too.
   * Without it only the gateway does: who goes back is on the page again.
   */
  conRetorno?: boolean;
  /** In a browser the app starts with a screen that bridges the return. */
  conAviso?: boolean;
  /** What else the page needs that shows the outcome. */
  claves?: ClavesVisita;
  resumen?: string;
  /** Made of the address that led back. */
  parametros?: (direccion: string) => Parametros;
  /** On a phone this follows in place of the outcome. */
  alVolver?: () => Promise<unknown>;
  /** Tells of a purchase that the gateway didn't open. */
  fallida?: string;
}

export interface Visita extends CaminoPasarela {
  idTransaccion: Id;
  destino: string | FormularioWeb;
}

const FALLIDA = 'La transaccion ha sido fallida intentalo nuevamente';
const SIN_PAGINA = 'No pudimos abrir la página de pagos. Por favor intenta nuevamente.';

const vuelveALaApp = (direccion: string) => direccion.includes(constantesProviders.URL_RETORNO_P2P);

/**
 * Every way to a payment gateway and back. A phone opens the gateway above the app; a
 * browser leaves the app for it, which starts anew on the way back: what it needs then
 * is in the session, and the first page finds it there.
 */
@Injectable({ providedIn: 'root' })
export class VisitaPasarela {
  private readonly cargando = inject(Cargando);
  private readonly cerrarSesionProvider = inject(CerrarSesionProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly trazaErrorProvider = inject(TrazaErrorProvider);

  /** Takes the customer to a purchase and shows the outcome. One that failed has nothing to pay. */
  async pagarCompra(
    pagina: PaginaBase,
    { estado, urlProcesamiento, transaccionId }: RespuestaCompra,
    camino: CaminoPasarela,
  ): Promise<void> {
    if (estado === 'FALLIDO') {
      const { fallida: mensaje = FALLIDA } = camino;
      return void pagina.alertaProvider.informacion({ titulo: 'Transaccion Fallida', mensaje });
    }
    const visita = { ...camino, idTransaccion: transaccionId, destino: urlProcesamiento };
    return this.pagar(pagina, visita);
  }

  /** The same for a payment that is prepared already. */
  async pagar(pagina: PaginaBase, visita: Visita): Promise<void> {
    const cierre = await this.ir(pagina, visita);
    if (!cierre || (cierre.motivo !== 'vuelta' && !visita.conRetorno)) return;
    if (visita.alVolver) return void (await visita.alVolver());
    guardarVisita({ ...visita.claves, idTransaccion: String(visita.idTransaccion) });
    const resumen = visita.resumen ?? PASARELAS[visita.pasarela].resumen;
    void pagina.navCtrl.push(resumen, visita.parametros?.(cierre.direccion));
  }

  /** How the customer came back; nothing when the session has ended. A browser never gets here. */
  private async ir(pagina: PaginaBase, visita: Visita): Promise<CierreVentana | undefined> {
    write('pasarela', visita.pasarela);
    olvidarVisita();
    const indicador = this.cargando.mostrar(PETICION_EN_CURSO);
    if (!hayPuente()) return this.dejarLaApp(visita);
    const { cerradas } = this.cerrarSesionProvider;
    const antes = { ...sessionStorage };
    try {
      const cierre = await this.abrirVentana(visita);
      if (cerradas !== this.cerrarSesionProvider.cerradas) return undefined;
      // The gateway's window may have emptied the session of the app too.
      for (const [clave, valor] of Object.entries(antes)) {
        if (sessionStorage.getItem(clave) === null) sessionStorage.setItem(clave, valor);
      }
      if (cierre.motivo === 'fallo') void this.avisarFallo(pagina, cierre.fallo);
      return cierre;
    } finally {
      this.cargando.ocultar(indicador);
    }
  }

  private abrirVentana(visita: Visita): Promise<CierreVentana> {
    const { destino, conRetorno, esVuelta = vuelveALaApp } = visita;
    const direccion = typeof destino === 'string' ? destino : direccionDelFormulario(destino);
    return abrirHastaVolver(direccion, {
      ...visita,
      esVuelta,
      botonCerrar: conRetorno ? 'Retornar' : undefined,
    });
  }

  private dejarLaApp({ idTransaccion, destino, claves, conAviso }: Visita): Promise<never> {
    guardarVisita({
      ...claves,
      idTransaccion: String(idTransaccion),
      context: JSON.stringify(contex, sinRostro),
    });
    localStorage.setItem('isPasarelaPago', 'true');
    if (conAviso) sessionStorage.setItem('reloadPage', 'true');
    // The browser may keep this page as it is and show it again on the way back.
    window.addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
    if (typeof destino === 'string') location.assign(destino);
    else enviarFormulario(destino);
    return new Promise(() => undefined);
  }

  private async avisarFallo(pagina: PaginaBase, fallo?: AvisoVentana): Promise<void> {
    // Without what follows the address: it is the customer's.
    const detalle = { ...fallo, url: fallo?.url.split(/[?#,]/)[0] };
    const traza = this.trazaErrorProvider.funTrazaError(detalle);
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: 265 });
    const mensaje = `${traza}. ${aviso.mensaje || SIN_PAGINA}`;
    void pagina.alertaProvider.informacion({ mensaje });
  }
}
