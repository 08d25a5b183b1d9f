import { AfterViewInit, Component, inject, ViewChild } from '@angular/core';
import { App } from '@capacitor/app';
import { SplashScreen } from '@capacitor/splash-screen';
import { StatusBar, Style } from '@capacitor/status-bar';
import { IonApp } from '@ionic/angular/ion-app';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import ajustes from 'ajustes';
import { PilaComponent } from 'src/components/pila/pila';
import { cobros, TRAS_RECARGA } from 'src/nucleo/cobros';
import { conexiones } from 'src/nucleo/conexiones';
import { contex } from 'src/nucleo/contex';
import { pagos } from 'src/nucleo/pagos';
import { alCerrarEnOtraVentana, retomarSesion } from 'src/nucleo/sesion';
import { Adelanto } from 'src/plataforma/adelanto';
import { Cargando } from 'src/plataforma/cargando';
import { cargarChat } from 'src/plataforma/chat';
import { Eventos } from 'src/plataforma/eventos';
import { vigilarTeclado } from 'src/plataforma/foco';
import { Historial } from 'src/plataforma/historial';
import { cargarMapas } from 'src/plataforma/mapas';
import { ModalController } from 'src/plataforma/modales';
import { Pilas } from 'src/plataforma/navegacion';
import { vigilarRed } from 'src/plataforma/red';
import { hayPuente } from 'src/plataforma/telefono';
import { renovar } from 'src/plataforma/version';
import { AlertaProvider } from 'src/services/alerta';
import { CerrarSesionProvider } from 'src/services/cerrar-sesion';
import { CobrosEnDuda } from 'src/services/cobros-en-duda';
import { PROBLEMAS_DE_CONEXION } from 'src/services/respuesta-error';
import { Saldo } from 'src/services/saldo';
import { Inactividad } from './inactividad';
import { MenuPrincipalComponent } from './menu-principal/menu-principal';

const SEGUNDA_IMAGEN = 5000;
const IMAGENES_SIN_RED = [
  'iconos/alerta/icono_popup_error.png',
  'iconos/alerta/icono_problemas_conexion.png',
  'imgs/alertas/advertencia.png',
];

/** The root component. It starts the app, and contains the root stack and the account menu. */
@Component({
  selector: 'kx-app',
  imports: [IonApp, IonSpinner, MenuPrincipalComponent, PilaComponent],
  templateUrl: './app.component.html',
  styleUrl: './app.component.scss',
  // Two browser windows side by side are both visible. A change between them sends only `focus`.
  host: { '(document:visibilitychange)': 'verCobros()', '(window:focus)': 'verCobros()' },
})
export class AppComponent implements AfterViewInit {
  private readonly adelanto = inject(Adelanto);
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly cerrarSesionProvider = inject(CerrarSesionProvider);
  private readonly cobrosEnDuda = inject(CobrosEnDuda);
  private readonly eventos = inject(Eventos);
  private readonly inactividad = inject(Inactividad);
  private readonly modales = inject(ModalController);
  private readonly pilas = inject(Pilas);
  private readonly saldo = inject(Saldo);
  readonly cargando = inject(Cargando);

  readonly rootPage = 'TabsPage';
  readonly segundaImagen = `url(${ajustes.PRESENTACION_URL})`;
  mostrarSegundaImagen = false;
  /** The images of the error notices. They stay in memory, because they are needed without a network. */
  private imagenes: HTMLImageElement[] = [];
  /** The question whether to leave the app. The loading layer is hidden while this question is open. */
  preguntaSalida?: Promise<void>;

  constructor() {
    conexiones.REST.URL = hayPuente() ? conexiones.REST.URL_APP : conexiones.REST.URL_WEB;
    retomarSesion();
    this.prepararTelefono();
    inject(Historial).vigilar(() => this.irAtras());
    this.eventos.suscribir('app:inhabilitarSesion', (seQueda) => void this.empezarDeNuevo(seQueda));
    this.eventos.suscribir('navegacion:sinCodigo', () => void this.seguirSinCodigo());
    this.eventos.suscribir('navegacion:falla', () => void this.alertaProvider.informacion({}));
    this.inactividad.vigilar(() => void this.funVencerSesion());
    alCerrarEnOtraVentana(() => void this.funCerrarSesionService());
    // Changes after the answer to a charge are ignored, because the balance stays the same then.
    cobros.alCambiarEnOtraVentana(({ respondido }) => !respondido && this.seguirCobro());
    pagos.alCambiarEnOtraVentana(() => this.seguirCobro());
    vigilarTeclado();
    this.eventos.suscribir('navegacion:primeraPagina', () => void this.cargarLoQueEspera());
  }

  @ViewChild(MenuPrincipalComponent) private menu!: MenuPrincipalComponent;

  @ViewChild('raiz') set raiz({ nav }: PilaComponent) {
    this.pilas.raiz = nav;
  }

  /** The root stack exists from now on. `vigilarRed` may open a page in it at once. */
  ngAfterViewInit(): void {
    if (contex.existe_login) this.retomarCobro();
    void vigilarRed(
      () => void this.pilas.raiz.push('ErrorConexionPage', { sinRed: true }),
      () => this.seguirConRed(),
    );
  }

  funCerrarSesionService(): Promise<void> {
    return this.cerrarSesionProvider.funCerrarSesion();
  }

  private async irAtras(): Promise<boolean> {
    if (!this.menu.abierto) return this.pilas.atras();
    await this.menu.cerrar();
    return true;
  }

  /** If another tab was closed during a charge, the customer must be told before they pay again. */
  verCobros(): void {
    if (!document.hidden && contex.existe_login) void this.cobrosEnDuda.avisar();
  }

  /** A charge or a payment has changed in another tab, so the balance in this tab may be wrong. */
  private seguirCobro(): void {
    if (contex.existe_login) void this.saldo.preguntar();
    this.verCobros();
  }

  /** The reload may have interrupted a charge. */
  private retomarCobro(): void {
    void this.saldo.preguntar();
    void this.cobrosEnDuda.avisar(cobros.suyos(), TRAS_RECARGA);
  }

  private async empezarDeNuevo(seQueda: boolean): Promise<void> {
    await this.menu.cerrar(false);
    if (!seQueda) void this.pilas.raiz.setRoot('TabsPage');
  }

  private prepararTelefono(): void {
    if (!hayPuente()) return;
    void SplashScreen.hide();
    void StatusBar.setOverlaysWebView({ overlay: false });
    void StatusBar.setBackgroundColor({ color: '#002a87' });
    // `Style.Dark` means light text on a dark bar. An iPhone doesn't choose it by the colour of the bar.
    void StatusBar.setStyle({ style: Style.Dark });
    void App.addListener('backButton', () => {
      this.preguntaSalida ??= this.preguntarSalida().finally(
        () => (this.preguntaSalida = undefined),
      );
    });
    if (sessionStorage.getItem('splash')) return;
    sessionStorage.setItem('splash', 'false');
    this.mostrarSegundaImagen = true;
    setTimeout(() => (this.mostrarSegundaImagen = false), SEGUNDA_IMAGEN);
  }

  /**
   * The phone's back button doesn't go back one page. It asks whether the customer wants to leave the app.
   */
  private async preguntarSalida(): Promise<void> {
    const salir = await this.alertaProvider.confirmacion({
      mensaje: '¿Seguro que quieres salir de Quenda Rozaz?',
      textoBotonOk: 'Confirmar',
      textoBotonCancel: 'Cancelar',
    });
    if (!salir) return;
    void this.funCerrarSesionService();
    void App.exitApp();
  }

  /**
   * Ends the session of an inactive customer, and reloads the app. The reload waits until the customer has
   * read the notices about their charges.
   */
  private async funVencerSesion(): Promise<void> {
    // Before the log-in, another person may have entered the customer's number. They must not read about the
    // customer's charges.
    const suyos = contex.existe_login ? cobros.suyos() : [];
    void this.funCerrarSesionService();
    await this.alertaProvider.informacion({
      mensaje: 'Tu sesión ha caducado por tiempo de inactividad',
    });
    await this.cobrosEnDuda.avisar(suyos);
    await Promise.all([...this.modales.avisosDeCobro].map(({ cierre }) => cierre));
    sessionStorage.setItem('reloadPage', 'false');
    location.reload();
  }

  private seguirConRed(): void {
    // The start screen is still there, so the first page couldn't be loaded.
    if (document.getElementById('arranque')) return location.reload();
    void this.pilas.raiz.quitar('ErrorConexionPage');
    void this.adelanto.traer();
  }

  /**
   * The code of a page couldn't be loaded. After a new release, a reload helps. It must not interrupt a
   * charge, because the customer would miss the result.
   */
  private async seguirSinCodigo(): Promise<void> {
    if (cobros.suyos().length || !(await renovar())) this.avisarSinConexion();
  }

  private avisarSinConexion(): void {
    const inicio = document.getElementById('sin-red');
    // At the start, the code of the notice below may be missing too. The start screen has its own message.
    if (inicio) inicio.hidden = false;
    void this.alertaProvider.funProblemasConexionModal({
      titulo: PROBLEMAS_DE_CONEXION,
      mensaje: 'No se pudo establecer comunicación con el servidor remoto',
    });
  }

  /** Loads the rest of the app while the customer uses the first page. */
  private async cargarLoQueEspera(): Promise<void> {
    await this.adelanto.traer(['InicioPage']);
    this.imagenes = IMAGENES_SIN_RED.map((archivo) => {
      const imagen = new Image();
      imagen.src = `assets/${archivo}`;
      return imagen;
    });
    void Promise.allSettled([cargarMapas(), cargarChat()]);
    await this.adelanto.traer();
  }
}
