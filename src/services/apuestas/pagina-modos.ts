import { Directive, inject, Input, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import { contex } from 'src/nucleo/contex';
import { Cargando } from 'src/plataforma/cargando';
import { Aperturas, salidaTras } from 'src/services/aperturas';
import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';
import { PaginaBase } from 'src/services/pagina-base';
import { GuardiaJuegos } from './guardia-juegos';
import { Juego, JuegosProvider } from './juegos';
import { DetalleProducto, ModoJuego, RespuestaJuego } from './juegos-registros';

/** The page of a game that is played in one of several modes, each with its lotteries and limits. */
@Directive()
export abstract class PaginaModos extends PaginaBase {
  private readonly aperturas = inject(Aperturas);
  private readonly cargando = inject(Cargando);
  private readonly guardia = inject(GuardiaJuegos);
  protected readonly juegosProvider = inject(JuegosProvider);

  abstract readonly juego: Pick<Juego, 'ruta' | 'soloTelefono'>;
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

  /** The texts above the fields. If they came after the page has opened, they would push the fields down. */
  protected async cargarTextos(): Promise<void> {}

  override puedeEntrar(): Promise<boolean> {
    return this.cargando.mientras(async () => {
      const textos = this.cargarTextos();
      const admitido = await this.guardia.admite(this, this.juego);
      if (admitido) await textos;
      return admitido;
    });
  }

  /** `porDefecto`: the page has chosen it, and the customer may have nothing to choose it with. */
  funHabilitarLoterias(modo: ModoJuego, porDefecto = false): void {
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
    cargar().catch((fallo) => {
      // One whose answer was lost isn't kept, so that it can be chosen again.
      this.varChance = undefined;
      const tras = { alCerrar: this.alInicio };
      this.mostrarFallo(fallo, porDefecto ? salidaTras(fallo, tras) : tras);
    });
  }

  /** The opener's answer when the customer may play. */
  protected abrirPantalla(): Promise<RespuestaJuego | undefined> {
    return this.aperturas.abrir(this, {
      operacion: (lugar) => this.juegosProvider.funAbrirPantalla(this.juego, lugar),
      alFallar: this.alInicio,
      rechazada: { titulo: 'LO SENTIMOS' },
      alCancelar: this.alInicio,
    });
  }
}
