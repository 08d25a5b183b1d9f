/**
 * Payments at gateways. `Consentimientos` has the customer agree first, with a code where one is wanted,
 * and `VisitaPasarela` leads there and back: above the app on a phone, by a whole reload in a browser.
 * `src/nucleo/pagos.ts` keeps each payment until its end is known and its giro sent, if need be for the
 * customer's next session; `AvancePagos`, among the giros, moves on those that wait. Each gateway is a row
 * of `pasarelas.ts`, its top-up a record for `kx-recarga-pasarela` and the outcome one for
 * `kx-resultado-pasarela`. The stand-in plays them in `simulador/sitios/pasarelas.ts`, and
 * `simulador/operaciones/pasarelas.ts` tells which of them serves a place.
 */
import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id, write } from 'src/nucleo/contex';
import {
  anotarRespuesta,
  DatosPago,
  dejarPendiente,
  empezarPago,
  Pago,
  salirAPagar,
  volverDePagar,
} from 'src/nucleo/pagos';
import { mostrarAvisoBreve } from 'src/plataforma/aviso-breve';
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
  esDireccionWeb,
  VentanaConVuelta,
} from 'src/plataforma/navegador-interno';
import { hayPuente } from 'src/plataforma/telefono';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { Presencia } from 'src/services/presencia';
import { TrazaErrorProvider } from 'src/services/traza-error';
import { ConsultaPagos } from './consulta-pagos';
import { finDelPago } from './fin-pago';
import { PasarelaContex, resumenDelPago } from './pasarelas';
import { leerRespuesta } from './respuesta-firmada';
import { RespuestaCompra } from './transacciones-pasarelas';

/** How the customers of one page go to their gateway and come back. */
export interface CaminoPasarela extends Partial<Omit<VentanaConVuelta, 'botonCerrar'>> {
  pasarela: PasarelaContex;
  /**
   * On a phone a button closes the gateway's window, and leads to the outcome too.
   * Without it only the gateway does: who goes back is on the page again.
   */
  conRetorno?: boolean;
  /** When a browser comes back from the gateway, the app shows a loading screen until the outcome opens. */
  conPantallaDeVuelta?: boolean;
  /** What must be known of the payment when the customer is back. */
  pago?: DatosPago;
  /** On a phone this follows in place of the outcome. */
  alVolver?: (pago: Pago) => Promise<unknown>;
  /** Tells of a purchase that the gateway didn't open. */
  fallida?: string;
}

export interface Visita extends CaminoPasarela {
  idTransaccion: Id;
  destino: string | FormularioWeb;
}

const FALLIDA = 'La transaccion ha sido fallida intentalo nuevamente';
const SIN_CONFIRMAR =
  'Tu banco todavía no confirma el pago. Si ya lo hiciste, no pagues otra vez: el dinero llegará a tu saldo.';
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
  private readonly consultaPagos = inject(ConsultaPagos);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly presencia = inject(Presencia);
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
    const { destino, idTransaccion } = visita;
    const direccion = typeof destino === 'object' ? destino.url : destino;
    // Nobody pays what can't be found again.
    if (!Number(idTransaccion) || !esDireccionWeb(direccion)) {
      throw new Error('There is no payment to go to');
    }
    write('pasarela', visita.pasarela);
    const pago = empezarPago(idTransaccion, visita.pasarela, visita.pago);
    // Without a network something else is in view: the page goes on once there is one again.
    const cierre = await this.presencia.entregar(this.ir(pagina, visita, pago));
    if (!cierre) return;
    if (cierre.motivo !== 'vuelta' && !visita.conRetorno) return this.verSiPago(pagina, pago);
    if (visita.alVolver) return void (await visita.alVolver(pago));
    void pagina.navCtrl.push(resumenDelPago(pago), { pago });
  }

  /** Who has closed the gateway's window may have paid in his bank's app: he must not pay again. */
  private async verSiPago(pagina: PaginaBase, pago: Pago): Promise<void> {
    const transaccion = await this.consultaPagos.consultar(pago).catch(() => undefined);
    if (finDelPago(transaccion?.estado) === 'pendiente') {
      // The form can be used at once, and the window that it opens can be read.
      void mostrarAvisoBreve(SIN_CONFIRMAR, 'top');
      return dejarPendiente(pago);
    }
    void pagina.navCtrl.push(resumenDelPago(pago), { pago });
  }

  /** How the customer came back; nothing when the session has ended. A browser never gets here. */
  private async ir(
    pagina: PaginaBase,
    visita: Visita,
    pago: Pago,
  ): Promise<CierreVentana | undefined> {
    salirAPagar(pago);
    const indicador = this.cargando.mostrar(PETICION_EN_CURSO);
    if (!hayPuente()) return this.dejarLaApp(visita);
    const { cerradas } = this.cerrarSesionProvider;
    const sigue = () => cerradas === this.cerrarSesionProvider.cerradas;
    const reponer = guardarAlmacenes();
    try {
      const cierre = await this.abrirVentana(visita, () => reponer(sigue()));
      reponer(sigue());
      // Never the form that leads there, which holds a password.
      if (pago.publicKey && leerRespuesta(cierre.direccion).firma) {
        anotarRespuesta(pago, cierre.direccion);
        // The gateway is done with him, even if the page that it leads to hasn't loaded.
        cierre.motivo = 'vuelta';
      }
      if (!sigue()) return undefined;
      volverDePagar();
      if (cierre.motivo === 'fallo') await this.avisarFallo(pagina, cierre.fallo);
      return cierre;
    } finally {
      this.cargando.ocultar(indicador);
    }
  }

  private abrirVentana(visita: Visita, alEmpezar: () => void): Promise<CierreVentana> {
    const { destino, conRetorno, esVuelta = vuelveALaApp } = visita;
    const direccion = typeof destino === 'string' ? destino : direccionDelFormulario(destino);
    return abrirHastaVolver(direccion, {
      ...visita,
      esVuelta,
      alEmpezar,
      botonCerrar: conRetorno ? 'Retornar' : undefined,
    });
  }

  private dejarLaApp({ destino, conPantallaDeVuelta }: Visita): Promise<never> {
    if (conPantallaDeVuelta) sessionStorage.setItem('reloadPage', 'true');
    // Who turns back before the gateway is there has called it off, and would wait for ever.
    window.addEventListener('popstate', () => location.reload());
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
    void pagina.alertaProvider.informacion({ mensaje, permanece: true });
  }
}

/**
 * The gateway's window shares its stores with the app, and empties them: gives back what they held. The
 * session's only while it lasts.
 */
function guardarAlmacenes(): (conSesion: boolean) => void {
  const antes = [localStorage, sessionStorage].map((almacen) => ({
    almacen,
    datos: { ...almacen },
  }));
  return (conSesion) => {
    for (const { almacen, datos } of antes.slice(0, conSesion ? 2 : 1)) {
      for (const [clave, valor] of Object.entries(datos)) {
        if (almacen.getItem(clave) === null) almacen.setItem(clave, valor as string);
      }
    }
  };
}
