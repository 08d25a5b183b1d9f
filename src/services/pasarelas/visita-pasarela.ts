/**
 * Payments at gateways:
 *
 * - `consentimiento.ts` asks for the customer's consent, and for a one-time code if the back end requires it.
 *   For Wompi, `pago-wompi.ts` does this.
 * - `VisitaPasarela`, below, opens the gateway and then the page with the result.
 * - `src/nucleo/pagos.ts` stores each payment until the customer knows its result.
 * - `src/services/giros/avance-pagos.ts` checks the stored payments when the customer returns later.
 * - `pasarelas.ts` lists the gateways and their pages. The pages for top-ups use `kx-recarga-pasarela`, and the
 *   pages for results use `kx-resultado-pasarela`.
 * - `simulador/sitios/pasarelas.ts` simulates the gateways. `simulador/operaciones/pasarelas.ts` decides which
 *   one a department uses.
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

/** The options for a visit to a gateway. */
export interface CaminoPasarela extends Partial<Omit<VentanaConVuelta, 'botonCerrar'>> {
  pasarela: PasarelaContex;
  /**
   * On a phone, shows a button that closes the in-app browser and opens the result of the payment. Without this
   * button, a customer who closes the in-app browser stays on the page while the payment is pending.
   */
  conRetorno?: boolean;
  /** After the return to the app in a browser, shows a loading screen until the result opens. */
  conPantallaDeVuelta?: boolean;
  /** Data that is stored with the payment. */
  pago?: DatosPago;
  /** On a phone, runs when the gateway returns to the app. Without it, the page with the result opens. */
  alVolver?: (pago: Pago) => Promise<unknown>;
  /** The notice for a purchase that has failed before the gateway opens. */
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
 * Takes the customer to a payment gateway and back. On a phone, the gateway opens in the in-app browser. In a
 * browser, the gateway replaces the app, which starts again after the payment. `IngresarNumeroPage` then finds
 * the payment in sessionStorage and opens its result.
 */
@Injectable({ providedIn: 'root' })
export class VisitaPasarela {
  private readonly cargando = inject(Cargando);
  private readonly cerrarSesionProvider = inject(CerrarSesionProvider);
  private readonly consultaPagos = inject(ConsultaPagos);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly presencia = inject(Presencia);
  private readonly trazaErrorProvider = inject(TrazaErrorProvider);

  /** Opens the gateway for a purchase. If the purchase has failed already, a notice opens instead. */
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

  /** Opens the gateway, and on a phone also the page with the result. */
  async pagar(pagina: PaginaBase, visita: Visita): Promise<void> {
    const { destino, idTransaccion } = visita;
    const direccion = typeof destino === 'object' ? destino.url : destino;
    // Without a number, the app couldn't find the payment again, so the customer must not pay.
    if (!Number(idTransaccion) || !esDireccionWeb(direccion)) {
      throw new Error('There is no payment to go to');
    }
    write('pasarela', visita.pasarela);
    const pago = empezarPago(idTransaccion, visita.pasarela, visita.pago);
    // If the connection is lost, another page covers this one. The code then waits until this page is visible
    // again.
    const cierre = await this.presencia.entregar(this.ir(pagina, visita, pago));
    if (!cierre) return;
    if (cierre.motivo !== 'vuelta' && !visita.conRetorno) return this.verSiPago(pagina, pago);
    if (visita.alVolver) return void (await visita.alVolver(pago));
    void pagina.navCtrl.push(resumenDelPago(pago), { pago });
  }

  /**
   * The in-app browser has closed before the gateway returned to the app. If the customer has paid anyway, for
   * example in the bank's app, they must not pay again.
   */
  private async verSiPago(pagina: PaginaBase, pago: Pago): Promise<void> {
    const transaccion = await this.consultaPagos.consultar(pago).catch(() => undefined);
    if (finDelPago(transaccion?.estado) === 'pendiente') {
      // This short notice doesn't block the form. At the top it doesn't cover a modal that the form opens.
      void mostrarAvisoBreve(SIN_CONFIRMAR, 'top');
      return dejarPendiente(pago);
    }
    void pagina.navCtrl.push(resumenDelPago(pago), { pago });
  }

  /**
   * Returns how the visit ended, or `undefined` if the session has ended meanwhile. In a browser it never
   * returns, because the gateway replaces the app.
   */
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
      // Only a signed address is an answer. Any other address must not be stored: it may be the data URL with
      // the form, which contains a password.
      if (pago.publicKey && leerRespuesta(cierre.direccion).firma) {
        anotarRespuesta(pago, cierre.direccion);
        // The gateway has answered. This counts as a return even if the return page couldn't be loaded.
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
    // If the customer goes back before the gateway has opened, the loading layer would stay forever.
    window.addEventListener('popstate', () => location.reload());
    if (typeof destino === 'string') location.assign(destino);
    else enviarFormulario(destino);
    return new Promise(() => undefined);
  }

  private async avisarFallo(pagina: PaginaBase, fallo?: AvisoVentana): Promise<void> {
    // The report contains only the start of the address, because the rest may contain the customer's data.
    const detalle = { ...fallo, url: fallo?.url.split(/[?#,]/)[0] };
    const traza = this.trazaErrorProvider.funTrazaError(detalle);
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: 265 });
    const mensaje = `${traza}. ${aviso.mensaje || SIN_PAGINA}`;
    void pagina.alertaProvider.informacion({ mensaje, permanece: true });
  }
}

/**
 * On an iPhone, the in-app browser deletes the app's localStorage and sessionStorage when it opens. The
 * returned function restores the deleted values, those of sessionStorage only if the session is still open.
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
