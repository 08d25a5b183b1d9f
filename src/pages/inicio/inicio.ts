import { Component, ElementRef, inject, Input, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { NoticiasComponent } from 'src/components/noticias/noticias';
import { sinMonevo } from 'src/components/opciones-nav/filtros';
import { ModuloOpcionesNavComponent } from 'src/components/opciones-nav/opciones-nav';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';
import { conexiones } from 'src/nucleo/conexiones';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex, write } from 'src/nucleo/contex';
import { estaPagando } from 'src/nucleo/pagos';
import { abrirSesion } from 'src/nucleo/sesion';
import { Eventos } from 'src/plataforma/eventos';
import { Pilas } from 'src/plataforma/navegacion';
import { sistemaTelefono } from 'src/plataforma/telefono';
import { VentaCruzada } from 'src/services/apuestas/juegos-registros';
import { CobrosEnDuda } from 'src/services/cobros-en-duda';
import { UltimaPeticion } from 'src/services/formularios/ultima-peticion';
import { AvancePagos } from 'src/services/giros/avance-pagos';
import { BeneficiarioInformatioGirosProvider } from 'src/services/giros/beneficiario-informatio-giros';
import { SesionAppSettings } from 'src/services/inicio/sesion-app-settings';
import { OpcionNav, TabsProvider } from 'src/services/inicio/tabs';
import { PaginaBase } from 'src/services/pagina-base';
import { resumenDelPago } from 'src/services/pasarelas/pasarelas';
import { ActualizarDatosProvider } from 'src/services/perfil/actualizar-datos';
import { Presencia } from 'src/services/presencia';
import { RespuestaError } from 'src/services/respuesta-error';
import { Saldo } from 'src/services/saldo';
import { nombreDeSaludo } from './nombre-saludo';

/** The first page after the log-in. Most flows end here. */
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
  host: {
    '(document:visibilitychange)': 'verNovedades()',
    '(document:ionModalDidDismiss)': 'seguirTrasAviso()',
  },
})
export class InicioPage extends PaginaBase implements OnInit {
  static readonly conPestanas = true;
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);
  private readonly avancePagos = inject(AvancePagos);
  private readonly cobrosEnDuda = inject(CobrosEnDuda);
  private readonly elemento: HTMLElement = inject(ElementRef).nativeElement;
  private readonly eventos = inject(Eventos);
  private readonly girosProvider = inject(BeneficiarioInformatioGirosProvider);
  private readonly novedades = new UltimaPeticion();
  private readonly pilas = inject(Pilas);
  private readonly presencia = inject(Presencia);
  private readonly saldo = inject(Saldo);
  private readonly sesionAppSettings = inject(SesionAppSettings);
  private readonly tabsProvider = inject(TabsProvider);

  /** A product that the back end offers after another operation. */
  @Input() ventaCruzada?: VentaCruzada;

  opcionesNav?: OpcionNav[];
  sinOpciones = false;
  /** Resolves with false if the session's first request fails. The session then ends, with a notice. */
  private sesionAbierta = Promise.resolve(true);

  constructor() {
    super();
    this.eventos.publicar('tabs:mostrarCinta', true);
  }

  get nombreUsuarioToolbar(): string {
    return nombreDeSaludo(contex.usuario_nombre);
  }

  /**
   * The session may expire while the customer is at a gateway. They can then see the result of the payment,
   * but must log in again for everything else.
   */
  override puedeEntrar(): boolean {
    if (!contex.soloPago) return true;
    void this.cerrarSesionProvider.funCerrarSesion();
    return false;
  }

  ngOnInit(): void {
    const { ventaCruzada } = this;
    if (ventaCruzada) void this.navCtrl.push(ventaCruzada.paginaVenta, { ventaCruzada });
    this.eventos.publicar('app-component:varUsuario');
    // A second home page may open before the first one has received the customer's name.
    const sinDatos = !contex.existe_login || contex.usuario_nombre === '';
    if (sinDatos) this.sesionAbierta = this.iniciarSesion();
    void this.funGetMenus();
    abrirSesion();
  }

  ionViewDidEnter(): void {
    void this.verNovedades();
  }

  /** The customer may have approved a payment in the bank's app, or closed another tab during a charge. */
  async verNovedades(): Promise<void> {
    if (!this.enVista) return;
    if (await this.cobrosEnDuda.avisar()) return;
    // An earlier check may still wait for a slow gateway. Only the latest one counts.
    const pago = await this.novedades.esperar(this.avancePagos.novedad());
    if (!pago || !this.enVista) return;
    void this.navCtrl.push(resumenDelPago(pago), { pago: { ...pago, porConfirmar: true } });
  }

  /** Runs when a modal has closed. The timeout is needed because `pilas` still counts this modal as open. */
  seguirTrasAviso(): void {
    setTimeout(() => void this.verNovedades());
  }

  /** False if a modal, another page, another browser tab or a gateway covers the home page. */
  private get enVista(): boolean {
    const { pilas, elemento } = this;
    return pilas.enVista([elemento]) && !pilas.modales.size && !document.hidden && !estaPagando();
  }

  async funGetMenus(): Promise<void> {
    this.sinOpciones = false;
    try {
      const solicitud = {
        versionCliente: conexiones.APP.VERSION,
        plataforma: sistemaTelefono() ?? 'web',
      };
      const pedir = () => this.tabsProvider.getValida(solicitud);
      const opciones = await this.sesionAppSettings.pedir(pedir);
      // Without a list, the page would show its grey placeholders forever.
      if (Array.isArray(opciones)) await this.mostrarOpciones(opciones);
      else this.sinOpciones = true;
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
      // If the session's first request has failed too, only its notice opens. A second notice would close it.
      if (!(await this.presencia.entregar(this.sesionAbierta))) return;
      // The customer has tried again in the meantime.
      if (!this.sinOpciones) return;
      this.mostrarFallo(fallo, { alCerrar: () => this.navCtrl.popToRoot() });
    }
  }

  /**
   * Loads the customer's name and balance with the session's first request, and then sends their location for
   * the giros. Returns false if the first request fails.
   */
  private async iniciarSesion(): Promise<boolean> {
    let abierta = true;
    const anotarSaldo = this.saldo.alLlegar();
    try {
      const numero = sessionStorage.getItem('numero');
      const inicio = await this.tabsProvider.funInitPantallaInicio(
        { numero },
        { aTodos: true, alFondo: true },
      );
      write('usuario_nombre', inicio.nombreCompleto);
      anotarSaldo(inicio.saldo, inicio.saldoCongelado);
      // The customer may have chosen a payment method in the meantime. Don't replace its gateway.
      write('pasarela', contex.pasarela || inicio.pasarela);
      write('cola_propietario_id', inicio.propietarioSistemaId);
      this.eventos.publicar('app-component:varUsuario');
      const { existeSesionAnterior, mensaje } = inicio.validaSesionAnterior ?? {};
      if (existeSesionAnterior) {
        void this.alertaProvider.informarLuego({
          mensaje: mensaje || 'Tenías otra sesión abierta.',
        });
      }
    } catch (fallo) {
      const pagina = [this.elemento];
      // The customer has already opened another page, and must not be logged out there. The request is
      // repeated when they come back.
      if (!this.pilas.enVista(pagina)) {
        await new Promise<void>((seguir) => this.presencia.alVolver(pagina, seguir));
        return this.iniciarSesion();
      }
      const rechazo = fallo as RespuestaError;
      // `validarCodError` opens the page for the update, and never resolves.
      if (rechazo.retorno === constantesProviders.RETORNO_SESION_DESACTUALIZADA) {
        await this.validarCodError(rechazo);
      }
      abierta = false;
      this.avisarRechazo(rechazo);
    }
    void this.guardarLugar();
    return abierta;
  }

  /**
   * Tells why the session can't begin. The session ends when the customer has read this notice. If another
   * notice replaces it, for example after a quick tap on an option, this notice opens again.
   */
  private avisarRechazo(mensaje: RespuestaError): void {
    const alIrse = (leido: boolean) => {
      if (leido) void this.cerrarSesionProvider.funCerrarSesion();
      else this.avisarRechazo(mensaje);
    };
    void this.alertaProvider.informarLuego({ mensaje, alIrse });
  }

  private async guardarLugar(): Promise<void> {
    const { departamento = '', ciudad = '' } = contex;
    try {
      await this.girosProvider.funGuardarTerceroInit({
        nombreDepartamento: departamento,
        nombreCiudad: ciudad,
      });
    } catch (fallo) {
      const mensaje = fallo as RespuestaError;
      if (!mensaje.error.mensaje.includes('Error provider')) {
        // The customer may already be paying on another page. There, this notice would tell them to try again.
        this.presencia.alVolver([this.elemento], () => {
          void this.alertaProvider.informarLuego({ mensaje });
        });
      }
    }
  }
}
