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

/** What a charge is called when the customer is told of it. */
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
/** Where the customer finds those that are no movement of the wallet. */
const OTRO_LUGAR: Partial<Record<keyof typeof NOMBRES, string>> = {
  // One that a gateway was paid for has never touched the wallet.
  giro: TUS_GIROS,
  cambio: TUS_GIROS,
};

/** What one sale, payment or transfer adds to the common road; each step is asked when its turn comes. */
export interface CaminoVenta<S, R extends Partial<RespuestaVenta>> {
  /** "compra" unless it is called something else. */
  nombre?: keyof typeof NOMBRES;
  /** What the customer needs besides, should the answer never come. */
  ayuda?: string;
  /** Built at the tap, before the place is told again. */
  solicitud: () => S;
  /** The ids of the request belong to a place: nothing is sold to a customer who has left it. */
  mismoLugar?: boolean;
  /** A last check of the purchase, for those that ask for one. */
  comprobar?: () => Promise<unknown>;
  /** Of what the customer can have but one: the answer if he has it, perhaps from another window. */
  yaHay?: () => Promise<NoInfer<R> | undefined>;
  vender: (solicitud: S) => Promise<R>;
  /** Opens the receipt, or throws. The home page follows beneath it unless the customer is to stay. */
  recibo: (respuesta: R) => Promise<'quedarse' | void>;
  /** The page stays below and may be used again, as one that asks for another amount. */
  repetible?: boolean;
  /** Where a refused one leaves the customer, once its notice is closed; or how it is told. */
  trasRechazo: 'quedarse' | 'volver' | 'inicio' | TrasFallo;
}

/** Opens a receipt that is a page. */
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
 * Any charge to the wallet, from the tap on "Pagar" to the receipt. A page sells once:
 * taps during the sale and after it do nothing, and only a refusal lets it try again.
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
    // Its requests don't cover the screen for sure: an older one's answer uncovers it, and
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
        // Until the charge is answered, a second window waits with its question.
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
    // He hears this much, should the receipt never come.
    const mensaje = sinRecibo(nombre);
    cobros.cambiar(cobro, { mensaje, respondido: true });
    let alInicio = true;
    try {
      this.saldo.anotar(respuesta.saldoActual, respuesta.saldoCongelado);
      alInicio = (await this.presencia.enSesion(() => camino.recibo(respuesta))) !== 'quedarse';
      // A receipt that is still on its way would be gone with a reload.
      await Promise.all([...this.modales.avisosDeCobro].map(({ mostrado }) => mostrado));
      cobros.olvidar(cobro);
    } catch (error) {
      // The money is gone: whatever happens to the receipt, the customer hears of a sale.
      console.error(error);
      void pagina.alertaProvider.informacion({
        titulo: '¡Transacción Exitosa!',
        mensaje,
        permanece: true,
        alIrse: (leido) => leido && cobros.olvidar(cobro),
      });
    }
    if (camino.repetible) this.cerradas.delete(pagina);
    // Who has left meanwhile sees the receipt and stays where he is.
    if (alInicio) this.presencia.alVolver(autores, () => void pagina.navCtrl.setRoot('InicioPage'));
  }

  /** The ids of a sale belong to a place: a customer who has left it starts over. */
  private async sigueEnSuLugar(pagina: PaginaBase): Promise<boolean> {
    try {
      await this.georreferenciacionProvider.obtenerGeorreferenciacion(true);
      return true;
    } catch (fallo) {
      // The back end wants a number here, where `textosOpcionales` sends a text.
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
          // A reload takes the answer away, and this notice with it: it must come again.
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
