import { Directive, inject, Input, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import { contex } from 'src/nucleo/contex';
import { Cargando, esperarUnRato } from 'src/plataforma/cargando';
import { Aperturas, salidaTras } from 'src/services/aperturas';
import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';
import { PaginaBase } from 'src/services/pagina-base';
import { GuardiaJuegos } from './guardia-juegos';
import { Juego, JuegosProvider } from './juegos';
import { DetalleProducto, ModoJuego, RespuestaJuego } from './juegos-registros';

/** The page of a game with several modes. Each mode has its own lotteries and limits. */
@Directive()
export abstract class PaginaModos extends PaginaBase {
  private readonly aperturas = inject(Aperturas);
  private readonly cargando = inject(Cargando);
  private readonly guardia = inject(GuardiaJuegos);
  protected readonly juegosProvider = inject(JuegosProvider);

  abstract readonly juego: Pick<Juego, 'ruta' | 'soloTelefono'>;
  @ViewChild(NgForm) private formulario?: NgForm;

  /** The modes of the game. If the calling page doesn't pass them, this page requests them. */
  @Input() listadoSubProductos?: ModoJuego[];
  varChance?: ModoJuego;
  detalle?: DetalleProducto;
  private readonly detalles = new UltimaPeticion();
  protected readonly alInicio = () => void this.navCtrl.setRoot('InicioPage');

  /** Empties the bet when the mode changes. */
  protected abstract vaciar(): void;

  /**
   * Loads the texts above the fields. The page waits up to 3 s for them, because a late text moves the fields.
   */
  protected async cargarTextos(): Promise<void> {}

  override puedeEntrar(): Promise<boolean> {
    return this.cargando.mientras(async () => {
      const textos = this.cargarTextos();
      const admitido = await this.guardia.admite(this, this.juego);
      if (admitido) await esperarUnRato(textos);
      return admitido;
    });
  }

  /**
   * `porDefecto` means that the page has chosen the mode, not the customer. Such a page may show no
   * field for the mode. After a lost connection the customer couldn't retry there, so the home page
   * opens.
   */
  funHabilitarLoterias(modo: ModoJuego, porDefecto = false): void {
    this.varChance = modo;
    this.detalle = undefined;
    this.vaciar();
    // Without this, the emptied fields would show their errors at once.
    this.formulario?.form.markAsUntouched();
    const consulta = this.juegosProvider.funConsultarDetalleProducto(this.juego, {
      proveedorId: contex.colaborador_id,
      idProductoColaborador: modo.codigoColaborador,
    });
    const cargar = async () => {
      this.detalle = (await this.detalles.esperar(consulta)) ?? this.detalle;
    };
    cargar().catch((fallo) => {
      // The details of the mode are missing. Clear the mode, so that the customer can choose it again.
      this.varChance = undefined;
      const tras = { alCerrar: this.alInicio };
      this.mostrarFallo(fallo, porDefecto ? salidaTras(fallo, tras) : tras);
    });
  }

  /** Returns the answer of the opening request, or nothing if the customer can't play now. */
  protected abrirPantalla(): Promise<RespuestaJuego | undefined> {
    return this.aperturas.abrir(this, {
      operacion: (lugar) => this.juegosProvider.funAbrirPantalla(this.juego, lugar),
      alFallar: this.alInicio,
      rechazada: { titulo: 'LO SENTIMOS' },
      alCancelar: this.alInicio,
    });
  }
}
