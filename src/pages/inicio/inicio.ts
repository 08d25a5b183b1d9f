import { Component, inject, Input, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NoticiasComponent } from 'src/components/noticias/noticias';
import { sinMonevo } from 'src/components/opciones-nav/filtros';
import { ModuloOpcionesNavComponent } from 'src/components/opciones-nav/opciones-nav';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';
import { conexiones } from 'src/nucleo/conexiones';
import { contex, write } from 'src/nucleo/contex';
import { abrirSesion } from 'src/nucleo/sesion';
import { Eventos } from 'src/plataforma/eventos';
import { sistemaTelefono } from 'src/plataforma/telefono';
import { VentaCruzada } from 'src/services/apuestas/juegos-registros';
import { CobrosEnDuda } from 'src/services/cobros-en-duda';
import { BeneficiarioInformatioGirosProvider } from 'src/services/giros/beneficiario-informatio-giros';
import { PagoPorVer } from 'src/services/giros/pago-por-ver';
import { SesionAppSettings } from 'src/services/inicio/sesion-app-settings';
import { OpcionNav, TabsProvider } from 'src/services/inicio/tabs';
import { PaginaBase } from 'src/services/pagina-base';
import { ActualizarDatosProvider } from 'src/services/perfil/actualizar-datos';
import { Presencia } from 'src/services/presencia';
import { RespuestaError } from 'src/services/respuesta-error';
import { Saldo } from 'src/services/saldo';
import { nombreDeSaludo } from './nombre-saludo';

/** What a customer sees first, and what nearly every road comes back to. */
@Component({
  selector: 'page-inicio',
  imports: [
    IonButton,
    IonContent,
    ModuloOpcionesNavComponent,
    NoticiasComponent,
    ToolbarRecargaSaldoComponent,
  ],
  templateUrl: './inicio.html',
  host: { '(document:visibilitychange)': 'verPagos()' },
})
export class InicioPage extends PaginaBase implements OnInit {
  static readonly conPestanas = true;
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);
  private readonly cobrosEnDuda = inject(CobrosEnDuda);
  private readonly eventos = inject(Eventos);
  private readonly girosProvider = inject(BeneficiarioInformatioGirosProvider);
  private readonly pagoPorVer = inject(PagoPorVer);
  private readonly presencia = inject(Presencia);
  private readonly saldo = inject(Saldo);
  private readonly sesionAppSettings = inject(SesionAppSettings);
  private readonly tabsProvider = inject(TabsProvider);

  /** An offer of the operation that has just ended. */
  @Input() ventaCruzada?: VentaCruzada;

  opcionesNav?: OpcionNav[];
  sinOpciones = false;
  private enVista = false;

  constructor() {
    super();
    this.eventos.publicar('tabs:mostrarCinta', true);
  }

  get nombreUsuarioToolbar(): string {
    return nombreDeSaludo(contex.usuario_nombre);
  }

  ngOnInit(): void {
    const { ventaCruzada } = this;
    if (ventaCruzada) void this.navCtrl.push(ventaCruzada.paginaVenta, { ventaCruzada });
    this.eventos.publicar('app-component:varUsuario');
    if (!contex.existe_login) void this.iniciarSesion();
    // A reload may have come before the answer.
    else if (!this.saldo.disponible) void this.saldo.preguntar();
    void this.funGetMenus();
    abrirSesion();
  }

  ionViewDidEnter(): void {
    this.enVista = true;
    void this.verPagos();
  }

  ionViewWillLeave(): void {
    this.enVista = false;
  }

  /** Who was in his bank's app is back: he may have approved a payment there. */
  async verPagos(): Promise<void> {
    if (!this.enVista || document.hidden) return;
    const resumen = await this.unaVez(() => this.pagoPorVer.novedad());
    if (resumen) void this.navCtrl.push(resumen);
  }

  async funGetMenus(): Promise<void> {
    this.sinOpciones = false;
    try {
      const solicitud = {
        versionCliente: conexiones.APP.VERSION,
        plataforma: sistemaTelefono() ?? 'web',
      };
      await this.mostrarOpciones(
        await this.sesionAppSettings.pedir(() => this.tabsProvider.getValida(solicitud)),
      );
    } catch {
      this.sinOpciones = true;
    }
  }

  private async mostrarOpciones(opciones: OpcionNav[]): Promise<void> {
    try {
      const { tipoDocumento } = await this.actualizarDatosProvider.funConsultarDatosUsuario();
      this.opcionesNav = sinMonevo(opciones, tipoDocumento.codigo);
    } catch (fallo) {
      this.sinOpciones = true;
      this.mostrarFallo(fallo, { alCerrar: () => this.navCtrl.popToRoot() });
    }
  }

  /** Once a session: the customer's name and balance, then the place for the giros. */
  private async iniciarSesion(): Promise<void> {
    void this.cobrosEnDuda.avisar();
    try {
      const numero = sessionStorage.getItem('numero');
      const inicio = await this.presencia.enSesion(() =>
        this.tabsProvider.funInitPantallaInicio({ numero }),
      );
      write('usuario_nombre', inicio.nombreCompleto);
      this.saldo.anotar(inicio.saldo, inicio.saldoCongelado);
      write('pasarela', inicio.pasarela);
      write('cola_propietario_id', inicio.propietarioSistemaId);
      this.eventos.publicar('app-component:varUsuario');
      const { existeSesionAnterior, mensaje } = inicio.validaSesionAnterior ?? {};
      if (existeSesionAnterior) void this.alertaProvider.informacion({ mensaje });
    } catch (fallo) {
      void this.alertaProvider.informacion({
        mensaje: fallo as RespuestaError,
        alIrse: () => void this.cerrarSesionProvider.funCerrarSesion(),
      });
    }
    await this.guardarLugar();
  }

  private async guardarLugar(): Promise<void> {
    const { departamento = '', ciudad = '' } = contex;
    try {
      await this.girosProvider.funGuardarTerceroInit({
        nombreDepartamento: departamento,
        nombreCiudad: ciudad,
      });
    } catch (fallo) {
      const { mensaje } = (fallo as RespuestaError).error;
      if (!mensaje.includes('Error provider')) void this.alertaProvider.informacion({ mensaje });
    }
  }
}
