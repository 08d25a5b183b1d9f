import { Component, inject, Injector, Input, OnInit } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import {
  conIconosDelLugar,
  sinOrbelaPlus,
  sinProductosApagados,
} from 'src/components/opciones-nav/filtros';
import { ModuloOpcionesNavComponent } from 'src/components/opciones-nav/opciones-nav';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';
import { Cargando, esperarUnRato } from 'src/plataforma/cargando';
import { OpcionesAyuda } from 'src/services/alerta';
import { Aperturas } from 'src/services/aperturas';
import { ApuestasProvider } from 'src/services/apuestas/apuestas';
import { Lugar } from 'src/services/georreferenciacion';
import { OpcionNav } from 'src/services/inicio/tabs';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { ActualizarDatosProvider, DatosUsuario } from 'src/services/perfil/actualizar-datos';
import { Categoria, CATEGORIAS } from './categorias';

/** Shows the options of one category of the main menu. */
@Component({
  selector: 'page-submenu',
  imports: [IonContent, ModuloOpcionesNavComponent, ToolbarRecargaSaldoComponent],
  templateUrl: './submenu.html',
})
export class SubmenuPage extends PaginaBase implements OnInit {
  static readonly necesita = ['opciones'];
  static readonly conPestanas = true;
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);
  private readonly aperturas = inject(Aperturas);
  private readonly apuestasProvider = inject(ApuestasProvider);
  private readonly cargando = inject(Cargando);
  private readonly injector = inject(Injector);
  private readonly mensajes = inject(MensajesParametrizables);

  @Input() opciones: OpcionNav[] = [];
  /** The category's name, as on the home page. */
  @Input() titulo = '';

  /** The visible options. Several requests remove options from this list when their answers arrive. */
  opcionesNav: OpcionNav[] = [];
  etiquetaOpciones = '';
  helpObject?: OpcionesAyuda;
  usuario?: Promise<DatosUsuario | undefined>;
  private respuestaGeo?: Lugar;
  private preparada = false;

  private get categoria(): string {
    return this.titulo.toUpperCase();
  }

  /**
   * This menu is empty if the only product sold here has opened by itself. A customer who goes back from that
   * product then returns to the home page.
   */
  override async puedeEntrar(): Promise<boolean> {
    if (this.preparada && !this.opcionesNav.length) {
      void this.navCtrl.popToRoot();
      return false;
    }
    if (!this.preparada) await this.preparar();
    this.preparada = true;
    return true;
  }

  ngOnInit(): void {
    void this.funCargaModal();
  }

  private async preparar(): Promise<void> {
    this.respuestaGeo = await this.aperturas.lugar(this, { alCerrar: () => this.navCtrl.pop() });
    this.opcionesNav = this.opciones;
    // Waits up to 3 s for both answers. Otherwise, options that aren't sold here would appear and then
    // disappear.
    await this.cargando.mientras(() =>
      esperarUnRato(
        Promise.all([this.intentar(() => this.cambiarIconos()), this.quitarProductosApagados()]),
      ),
    );
  }

  /** The text with the places of the other icons may arrive when the page is already open. */
  private async cambiarIconos(): Promise<void> {
    const { municipios } = await this.mensajes.textos({ municipios: 105 });
    if (!this.respuestaGeo || this.categoria !== 'APUESTAS') return;
    this.opcionesNav = conIconosDelLugar(this.opcionesNav, municipios.mensaje, this.respuestaGeo);
  }

  private async funCargaModal(): Promise<void> {
    this.usuario = this.funConsultarDatosUsuario();
    const clase = CATEGORIAS[this.categoria];
    if (this.respuestaGeo && clase) {
      await this.injector.get<Categoria>(clase).abrir(this, this.respuestaGeo);
    }
  }

  private async funConsultarDatosUsuario(): Promise<DatosUsuario | undefined> {
    try {
      const usuario = await this.actualizarDatosProvider.funConsultarDatosUsuario();
      this.opcionesNav = sinOrbelaPlus(this.opcionesNav, usuario.tipoDocumento.codigo);
      this.etiquetaOpciones = this.opcionesNav[0]?.pantallaTituloCategoria ?? '';
      return usuario;
    } catch (fallo) {
      this.mostrarFallo(fallo, { alCerrar: () => this.navCtrl.popToRoot() });
      return undefined;
    }
  }

  /**
   * If this request fails, all options stay. The opening request of a product then tells whether it is sold
   * here.
   */
  private async quitarProductosApagados(): Promise<void> {
    if (!this.respuestaGeo) return;
    const respuesta = await this.apuestasProvider
      .funConsultarProductosColaborador(this.respuestaGeo)
      .catch(() => undefined);
    const productos = respuesta?.listaProductosActivos ?? [];
    this.opcionesNav = sinProductosApagados(this.opcionesNav, productos);
  }
}
