import { Directive, inject, Input, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import { contex } from '../../app/contex';
import { Aperturas } from '../aperturas';
import { CommonVxclientProvider } from '../common-vxclient';
import { GuardiaJuegos } from './guardia-juegos';
import { Juego, JuegosProvider, RespuestaPreventa, SolicitudJuego } from './juegos';
import { DetalleProducto, ModoJuego } from './juegos-registros';
import { numeroRepetido } from './numeros';
import { PaginaBase } from '../pagina-base';
import { Jugada, solicitudJuego } from './solicitud-juego';
import { UltimaPeticion } from '../ultima-peticion';

const SIN_MODOS = 'Este juego no está disponible donde te encuentras.';

/** A bet that the back end has priced, and the wallet may pay. */
export interface Cotizacion {
  solicitud: SolicitudJuego;
  respuesta: RespuestaPreventa;
}

/**
 * Where a bet is put together: the modes of the game, what the chosen one
 * allows, and the way on to the page that sells the bet. A game is its record,
 * its fields and what empties them:
 *
 *   readonly juego = BONIMAS;
 *   protected vaciar() { … }
 *   funContinuar() { this.irAlResumen({ loterias: …, numeros: [this.varNumero] }); }
 */
@Directive()
export abstract class PaginaJuego extends PaginaBase {
  private readonly aperturas = inject(Aperturas);
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly guardia = inject(GuardiaJuegos);
  private readonly juegosProvider = inject(JuegosProvider);

  abstract readonly juego: Juego;
  @ViewChild(NgForm) private formulario?: NgForm;

  /** The modes; the page asks for them unless they are given. */
  @Input() listadoSubProductos?: ModoJuego[];
  varChance?: ModoJuego;
  /** What the chosen mode allows. */
  detalle?: DetalleProducto;
  private readonly detalles = new UltimaPeticion();
  protected readonly alInicio = () => void this.navCtrl.setRoot('InicioPage');

  /** Another mode was chosen: what was put together for the last one goes. */
  protected abstract vaciar(): void;

  override puedeEntrar(): Promise<boolean> {
    return this.guardia.admite(this, this.juego);
  }

  /** Also for who comes back from bringing the personal data up to date. */
  ionViewWillEnter(): void {
    void this.cargarModos();
  }

  funHabilitarLoterias(modo: ModoJuego): void {
    this.varChance = modo;
    this.detalle = undefined;
    this.vaciar();
    // The emptied fields aren't the customer's mistake.
    this.formulario?.form.markAsUntouched();
    const consulta = this.juegosProvider.funConsultarDetalleProducto(this.juego, {
      proveedorId: contex.colaborador_id,
      idProductoColaborador: modo.codigoColaborador,
    });
    const cargar = async () => {
      this.detalle = (await this.detalles.esperar(consulta)) ?? this.detalle;
    };
    void this.intentar(cargar, { alCerrar: this.alInicio });
  }

  funGoBack(): void {
    void this.navCtrl.popToRoot();
  }

  /** On to the page that shows the bet with its price, and sells it. */
  protected irAlResumen(jugada: Omit<Jugada, 'modo' | 'detalle'>): void {
    void this.paso(async () => {
      const cotizacion = await this.cotizar(jugada);
      if (!cotizacion) return;
      await this.navCtrl.push(this.juego.resumen, {
        venta: { ...cotizacion.solicitud, valor: cotizacion.respuesta.valor },
        esVentaCruzada: jugada.ventaCruzada?.esVentaCruzada ?? 'N',
      });
    });
  }

  /** Asks for the price and whether the wallet may pay it; nothing when a number is there twice. */
  protected async cotizar(
    jugada: Omit<Jugada, 'modo' | 'detalle'>,
  ): Promise<Cotizacion | undefined> {
    const { varChance: modo, detalle, juego } = this;
    if (!modo || !detalle) return undefined;
    const repetido = numeroRepetido(jugada.numeros);
    if (repetido !== undefined) {
      void this.alertaProvider.informacion({
        titulo: '¡Número Repetido!',
        mensaje: `El número ${repetido} se encuentra más de una vez, por favor rectificar.`,
      });
      return undefined;
    }
    const solicitud = solicitudJuego(juego, { ...jugada, modo, detalle });
    const respuesta = await this.juegosProvider.funRealizaPreVenta(juego, solicitud);
    await this.commonVxclientProvider.funValidarPreventa({
      valorTransaccion: respuesta.valor,
      subProductoId: solicitud.subproductoId,
      esVentaCruzada: jugada.ventaCruzada?.esVentaCruzada ?? 'N',
    });
    return { solicitud, respuesta };
  }

  private async cargarModos(): Promise<void> {
    if (!this.listadoSubProductos) {
      const respuesta = await this.aperturas.abrir(this, {
        operacion: (lugar) => this.juegosProvider.funAbrirPantalla(this.juego, lugar),
        sinLugar: { alCerrar: this.alInicio },
        rechazada: { titulo: 'LO SENTIMOS', alCerrar: this.alInicio },
        alCancelar: this.alInicio,
      });
      if (!respuesta) return;
      this.listadoSubProductos = respuesta.listadoSubProductos ?? [];
    }
    if (!this.juego.modoInicial || this.varChance) return;
    const ultimo = this.listadoSubProductos.at(-1);
    if (ultimo) this.funHabilitarLoterias(ultimo);
    else void this.alertaProvider.informacion({ mensaje: SIN_MODOS, alIrse: this.alInicio });
  }
}
