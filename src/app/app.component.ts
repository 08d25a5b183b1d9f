import { AfterViewInit, Component, inject, ViewChild } from '@angular/core';
import { App } from '@capacitor/app';
import { SplashScreen } from '@capacitor/splash-screen';
import { StatusBar, Style } from '@capacitor/status-bar';
import { IonApp } from '@ionic/angular/ion-app';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import ajustes from 'ajustes';
import { PilaComponent } from 'src/components/pila/pila';
import { cobros } from 'src/nucleo/cobros';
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

/** Starts the app and lives for the whole run: the root stack, the side menu and what watches over them. */
@Component({
  selector: 'kx-app',
  imports: [IonApp, IonSpinner, MenuPrincipalComponent, PilaComponent],
  templateUrl: './app.component.html',
  styleUrl: './app.component.scss',
  // Of two windows side by side neither is ever out of sight.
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
  /** Held here, the browser still has them when there is no network to fetch them. */
  private imagenes: HTMLImageElement[] = [];
  /** Whoever waits may leave too: nothing covers the question. */
  preguntaSalida?: Promise<void>;

  constructor() {
    conexiones.REST.URL = hayPuente() ? conexiones.REST.URL_APP : conexiones.REST.URL_WEB;
    retomarSesion();
    this.prepararTelefono();
    inject(Historial).vigilar(() => this.irAtras());
    this.eventos.suscribir('app:inhabilitarSesion', () => void this.empezarDeNuevo());
    this.eventos.suscribir('navegacion:sinCodigo', () => void this.seguirSinCodigo());
    this.eventos.suscribir('navegacion:falla', () => void this.alertaProvider.informacion({}));
    this.inactividad.vigilar(() => void this.funVencerSesion());
    alCerrarEnOtraVentana(() => void this.funCerrarSesionService());
    // One with an answer is forgotten for its receipt: the balance that followed the answer still holds.
    cobros.alCambiarEnOtraVentana(({ respondido }) => !respondido && this.seguirCobro());
    pagos.alCambiarEnOtraVentana(() => this.seguirCobro());
    vigilarTeclado();
    this.eventos.suscribir('navegacion:primeraPagina', () => void this.cargarLoQueEspera());
  }

  @ViewChild(MenuPrincipalComponent) private menu!: MenuPrincipalComponent;

  @ViewChild('raiz') set raiz({ nav }: PilaComponent) {
    this.pilas.raiz = nav;
  }

  /** Only now can a page tell that there is no network. */
  ngAfterViewInit(): void {
    if (contex.existe_login) this.retomarCobro();
    void vigilarRed(
      () => void this.pilas.raiz.push('ErrorConexionPage', { sinRed: true }),
      () => this.seguirConRed(),
    );
  }

  /** The end of the session is announced to everybody, and brings back the start by itself. */
  funCerrarSesionService(): Promise<void> {
    return this.cerrarSesionProvider.funCerrarSesion();
  }

  private async irAtras(): Promise<boolean> {
    if (!this.menu.abierto) return this.pilas.atras();
    await this.menu.cerrar();
    return false;
  }

  /** Who is back may have closed a window that was charging, and stand where he can pay the same again. */
  verCobros(): void {
    if (!document.hidden && contex.existe_login) void this.cobrosEnDuda.avisar();
  }

  /** What another window has charged or loaded, or may have, has changed the balance here too. */
  private seguirCobro(): void {
    if (contex.existe_login) void this.saldo.preguntar();
    this.verCobros();
  }

  /** Nobody knows what was being paid when the page was reloaded. */
  private retomarCobro(): void {
    void this.saldo.preguntar();
    void this.cobrosEnDuda.avisar();
  }

  private async empezarDeNuevo(): Promise<void> {
    await this.menu.cerrar(false);
    void this.pilas.raiz.setRoot('TabsPage');
  }

  private prepararTelefono(): void {
    if (!hayPuente()) return;
    void SplashScreen.hide();
    void StatusBar.setOverlaysWebView({ overlay: false });
    void StatusBar.setBackgroundColor({ color: '#002a87' });
    // Light signs on a dark bar: an iPhone doesn't look at its colour.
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

  /** The back button never steps back through the pages: it asks whether to leave. */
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

  /** Who left the app right after a payment hasn't read yet how it went: the reload waits for that. */
  private async funVencerSesion(): Promise<void> {
    // Whoever has only typed a number may be somebody else.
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
    // The first page never came.
    if (document.getElementById('arranque')) return location.reload();
    void this.pilas.raiz.quitar('ErrorConexionPage');
    void this.adelanto.traer();
  }

  /** Who waits to hear how a payment went would hear nothing after a reload. */
  private async seguirSinCodigo(): Promise<void> {
    if (cobros.suyos().length || !(await renovar())) this.avisarSinConexion();
  }

  private avisarSinConexion(): void {
    const inicio = document.getElementById('sin-red');
    // A notice is code too, and at the start there may be none.
    if (inicio) inicio.hidden = false;
    void this.alertaProvider.funProblemasConexionModal({
      titulo: PROBLEMAS_DE_CONEXION,
      mensaje: 'No se pudo establecer comunicación con el servidor remoto',
    });
  }

  /** The rest of the app follows while the customer reads and types. */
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
