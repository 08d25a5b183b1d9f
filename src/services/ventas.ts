import { inject, Injectable } from '@angular/core';
import { Cobro, cobros, esperarCobro } from 'src/nucleo/cobros';
import { Cargando } from 'src/plataforma/cargando';
import { ModalController } from 'src/plataforma/modales';
import { Pilas } from 'src/plataforma/navegacion';
import { tomarTurno } from 'src/plataforma/turnos';
import { Parametros } from 'src/plataforma/vistas';
import { CobrosEnDuda } from './cobros-en-duda';
import { unirTextos } from './formatos';
import { GeorreferenciacionProvider } from './georreferenciacion';
import { MensajesParametrizables } from './mensajes-parametrizables';
import type { PaginaBase, TrasFallo } from './pagina-base';
import { Presencia } from './presencia';
import { FalloPropio, quedoSinRespuesta } from './respuesta-error';
import { RespuestaVenta } from './respuesta-pantalla';
import { Saldo } from './saldo';

/** How a notice describes each kind of charge. */
const NOMBRES = {
  compra: 'tu compra quedó registrada',
  recarga: 'tu recarga quedó registrada',
  pago: 'tu pago quedó registrado',
  transferencia: 'tu transferencia quedó registrada',
  giro: 'tu giro quedó registrado',
  cobro: 'tu cobro quedó registrado',
  retiro: 'tu retiro quedó registrado',
  cancelacion: 'tu cancelación quedó registrada',
  cambio: 'tu cambio de beneficiario quedó registrado',
};
export const TUS_GIROS = 'tus giros en “Histórico Giros”';
/** Where customers can check charges that may not appear in their movements. */
const OTRO_LUGAR: Partial<Record<keyof typeof NOMBRES, string>> = {
  // A giro that was paid at a gateway never appears in the wallet's movements.
  giro: TUS_GIROS,
  cambio: TUS_GIROS,
};

/** The parts of a charge that differ between operations. They run in the order of this list. */
export interface CaminoVenta<S, R extends Partial<RespuestaVenta>> {
  /** The kind of charge. The default is "compra". */
  nombre?: keyof typeof NOMBRES;
  /** An addition to the notice for a charge without an answer. */
  ayuda?: string;
  /** Creates the request when the customer taps, before the location is checked. */
  solicitud: () => S;
  /** The ids in the request belong to a location, so the sale stops if the customer has moved. */
  mismoLugar?: boolean;
  /** A last check before the charge. */
  comprobar?: () => Promise<unknown>;
  /**
   * For operations that a customer can only have once. Returns the existing one, which may come from another
   * tab.
   */
  yaHay?: () => Promise<NoInfer<R> | undefined>;
  vender: (solicitud: S) => Promise<R>;
  /** Opens the receipt, or throws. The home page then opens below it, unless this returns "quedarse". */
  recibo: (respuesta: R) => Promise<'quedarse' | void>;
  /** The page can sell again, for example with another amount. */
  repetible?: boolean;
  /**
   * The next step after the back end has rejected the charge: the page to open, or how to report the error.
   */
  trasRechazo: 'quedarse' | 'volver' | 'inicio' | TrasFallo;
}

/** Opens a receipt that is a page instead of a modal. */
export async function quedarseEn(
  { navCtrl }: PaginaBase,
  recibo: string,
  parametros?: Parametros,
): Promise<'quedarse'> {
  if (!(await navCtrl.push(recibo, parametros))) throw new Error(`${recibo} could not be opened`);
  return 'quedarse';
}

const lugarDe = (nombre: keyof typeof NOMBRES) => OTRO_LUGAR[nombre] ?? 'tus movimientos';
const revisar = (nombre: keyof typeof NOMBRES) =>
  `No pudimos confirmar si ${NOMBRES[nombre]}. Por favor revisa ${lugarDe(nombre)} antes de intentarlo nuevamente.`;
const enOtraVentana = (nombre: keyof typeof NOMBRES) =>
  `No hicimos esta operación, porque hay una igual en curso en otra ventana. Por favor revisa ${lugarDe(nombre)} antes de intentarlo nuevamente.`;
const sinRecibo = (nombre: keyof typeof NOMBRES) =>
  `${NOMBRES[nombre].replace('t', 'T')}. Puedes consultar ${lugarDe(nombre)}.`;

/**
 * Carries out a charge, from the tap on the button to the receipt. Each page sells only once, so further taps
 * do nothing. The page can sell again after a rejection, after a failed `comprobar` or `yaHay`, or with
 * `repetible`.
 */
@Injectable({ providedIn: 'root' })
export class Ventas {
  private readonly cargando = inject(Cargando);
  private readonly cobrosEnDuda = inject(CobrosEnDuda);
  private readonly georreferenciacionProvider = inject(GeorreferenciacionProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly modales = inject(ModalController);
  private readonly pilas = inject(Pilas);
  private readonly presencia = inject(Presencia);
  private readonly saldo = inject(Saldo);
  /** The pages that are selling or have sold. */
  private readonly cerradas = new WeakSet<PaginaBase>();

  async vender<S, R extends Partial<RespuestaVenta>>(
    pagina: PaginaBase,
    camino: CaminoVenta<S, R>,
  ): Promise<void> {
    if (this.cerradas.has(pagina)) return;
    let solicitud: S;
    try {
      solicitud = camino.solicitud();
    } catch (fallo) {
      return pagina.mostrarFallo(fallo);
    }
    this.cerradas.add(pagina);
    this.presencia.empezarCobro();
    // While a notice opens, taps still reach the page below, so a charge can begin then. The notice's button
    // could lead the customer home during the charge, and the customer could pay twice.
    for (const modal of this.modales.abiertos) if (modal.soloInforma) modal.dismiss();
    // The loading layer must stay for the whole sale. The layer of the requests can disappear too early, and
    // a customer who then goes back could buy the same again.
    await this.cargando.mientras(() => this.recorrer(pagina, camino, solicitud));
  }

  private async recorrer<S, R extends Partial<RespuestaVenta>>(
    pagina: PaginaBase,
    camino: CaminoVenta<S, R>,
    solicitud: S,
  ): Promise<void> {
    const autores = this.pilas.autores();
    if (camino.mismoLugar && !(await this.sigueEnSuLugar(pagina))) return;

    const mensaje = unirTextos(revisar(camino.nombre ?? 'compra'), camino.ayuda);
    await esperarCobro(mensaje, (cobro) => this.cobrar(pagina, camino, solicitud, cobro, autores));
  }

  private async cobrar<S, R extends Partial<RespuestaVenta>>(
    pagina: PaginaBase,
    camino: CaminoVenta<S, R>,
    solicitud: S,
    cobro: Cobro,
    autores: Element[],
  ): Promise<void> {
    const { nombre = 'compra', yaHay } = camino;
    let respuesta: R | undefined;
    let dejarPaso: (() => void) | undefined;
    let enviado = false;
    try {
      await camino.comprobar?.();
      if (yaHay) {
        // Another tab may be making the same charge. This lock waits for its answer.
        dejarPaso = await tomarTurno(`${nombre}-${cobro.numero}`);
        if (!dejarPaso) throw { mensaje: enOtraVentana(nombre) } satisfies FalloPropio;
        respuesta = await this.presencia.cobrar(yaHay);
      }
      if (!respuesta) {
        cobros.guardarSiCabe(cobro);
        enviado = true;
        respuesta = await this.presencia.cobrar(() => camino.vender(solicitud));
      }
    } catch (fallo) {
      if (enviado) return this.rechazar(pagina, fallo, cobro, camino, autores);
      this.cerradas.delete(pagina);
      return pagina.mostrarFallo(fallo);
    } finally {
      dejarPaso?.();
    }
    // The customer gets this notice if the receipt can't be shown.
    const mensaje = sinRecibo(nombre);
    cobros.cambiar(cobro, { mensaje, respondido: true });
    let alInicio = true;
    try {
      this.saldo.anotar(respuesta.saldoActual, respuesta.saldoCongelado);
      alInicio = (await this.presencia.enSesion(() => camino.recibo(respuesta))) !== 'quedarse';
      // The charge stays stored until the receipt is visible, because a reload would lose the receipt.
      await Promise.all([...this.modales.avisosDeCobro].map(({ mostrado }) => mostrado));
      cobros.olvidar(cobro);
    } catch (error) {
      // The money has been charged, so the customer must be told about the sale even if the receipt fails.
      console.error(error);
      void pagina.alertaProvider.informacion({
        titulo: '¡Transacción Exitosa!',
        mensaje,
        permanece: true,
        alIrse: (leido) => leido && cobros.olvidar(cobro),
      });
    }
    if (camino.repetible) this.cerradas.delete(pagina);
    // A customer who has opened another page sees the receipt and stays on that page.
    if (alInicio) this.presencia.alVolver(autores, () => void pagina.navCtrl.setRoot('InicioPage'));
  }

  /**
   * Tells whether the customer is still in the same place. If not, or if the location can't be found, the ids
   * of the sale may be wrong, and the customer has to start again.
   */
  private async sigueEnSuLugar(pagina: PaginaBase): Promise<boolean> {
    try {
      await this.georreferenciacionProvider.obtenerGeorreferenciacion(true);
      return true;
    } catch (fallo) {
      // The back end expects a number here, but `textosOpcionales` sends a text.
      const consulta = this.mensajes.funConsultaMensajesParamGene({ identificadores: 73 });
      const textos = (await consulta.catch(() => undefined))?.listaMensajesParametrizables;
      const mensaje = textos?.[0]?.mensaje || (fallo as FalloPropio).mensaje;
      const alIrse = () => void pagina.navCtrl.setRoot('InicioPage');
      void pagina.alertaProvider.informacion({ mensaje, alIrse });
      return false;
    }
  }

  private rechazar(
    pagina: PaginaBase,
    fallo: unknown,
    cobro: Cobro,
    { trasRechazo }: Pick<CaminoVenta<never, never>, 'trasRechazo'>,
    autores: Element[],
  ): void {
    const alInicio = () =>
      this.presencia.alVolver(autores, () => void pagina.navCtrl.setRoot('InicioPage'));
    void this.saldo.preguntar();
    if (quedoSinRespuesta(fallo)) {
      cobros.cambiar(cobro, { respondido: false });
      void pagina.alertaProvider.informacion({
        mensaje: cobro.mensaje,
        permanece: true,
        alIrse: (leido) => {
          // A reload also closes this notice. The charge stays stored until the customer has read the notice,
          // so that it can open again.
          if (leido) this.cobrosEnDuda.terminar(cobro);
          alInicio();
        },
      });
      return;
    }
    cobros.olvidar(cobro);
    this.cerradas.delete(pagina);
    if (typeof trasRechazo === 'object') return pagina.mostrarFallo(fallo, trasRechazo);
    if (!this.pilas.enVista(autores)) return pagina.mostrarFallo(fallo);
    const alCerrar = {
      quedarse: undefined,
      volver: () => void pagina.navCtrl.pop(),
      inicio: alInicio,
    }[trasRechazo];
    pagina.mostrarFallo(fallo, { alCerrar });
  }
}
