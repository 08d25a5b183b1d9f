import { Component, EventEmitter, inject, Output, ViewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenu } from '@ionic/angular/ion-menu';
import { chevronDownOutline, chevronForwardOutline, exitOutline } from 'ionicons/icons';
import { contex } from 'src/nucleo/contex';
import { cerrarEnOtrasVentanas } from 'src/nucleo/sesion';
import { Eventos } from 'src/plataforma/eventos';
import { NavController, Pilas } from 'src/plataforma/navegacion';
import { Parametros } from 'src/plataforma/vistas';
import { AlertaProvider } from 'src/services/alerta';
import { DondeEstamosProvider } from 'src/services/consultas/donde-estamos';
import { capitalizar } from 'src/services/formatos';
import { advertencias } from 'src/services/giros/advertencias';
import { parrafos } from 'src/services/textos-html';

/**
 * The account menu of a logged-in customer. Only the button in a page's header opens it, so that
 * it is there wherever a page shows that button. Its pages stand right above the root of the app.
 */
@Component({
  selector: 'kx-menu-principal',
  imports: [IonContent, IonFooter, IonHeader, IonIcon, IonMenu],
  templateUrl: './menu-principal.html',
})
export class MenuPrincipalComponent {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly dondeEstamosProvider = inject(DondeEstamosProvider);
  private readonly pilas = inject(Pilas);
  @Output() readonly cerrarSesion = new EventEmitter<void>();
  @ViewChild(IonMenu) private menu!: IonMenu;

  readonly iconoSalir = exitOutline;
  readonly iconoAdelante = chevronForwardOutline;
  showSubmenuPerfilUsuario = false;
  varUsuario = capitalizar(contex.usuario_nombre);
  /** A finger may push it shut, but not pull it open. */
  abierto = false;
  /** A menu on its way open ignores that it is told to close. */
  private apertura = Promise.resolve();
  private terminarApertura?: () => void;

  constructor() {
    inject(Eventos).suscribir('app-component:varUsuario', () => {
      this.varUsuario = capitalizar(contex.usuario_nombre);
    });
  }

  /** Before somebody is in, the first page needn't wait for options that nobody can reach. */
  get conOpciones(): boolean {
    return Boolean(contex.existe_login);
  }

  get iconoCuenta(): string {
    return this.showSubmenuPerfilUsuario ? chevronDownOutline : chevronForwardOutline;
  }

  menuPerfilUsuarioActivacion(): void {
    this.showSubmenuPerfilUsuario = !this.showSubmenuPerfilUsuario;
  }

  /** It keeps the focus to itself while it is open, so it closes before anything else opens. */
  async cerrar(animado = true): Promise<void> {
    await this.apertura;
    await this.menu.close(animado);
  }

  async funIrActualizarDatos(): Promise<void> {
    this.showSubmenuPerfilUsuario = false;
    await this.cerrar();
    void this.nav.push('ActualizarDatosPage');
  }

  async funIrACambiarClave(): Promise<void> {
    this.showSubmenuPerfilUsuario = false;
    await this.cerrar();
    void this.funIrpaginaMenu('CambioClavePage');
  }

  async funIrAPagoAutomatico(): Promise<void> {
    this.showSubmenuPerfilUsuario = false;
    await this.cerrar();
    void this.funIrpaginaMenu('PagoAutomaticoGiroPage');
  }

  async funIrPantallaInfoUsuarios(): Promise<void> {
    await this.cerrar();
    void this.funIrpaginaMenu('InfoUsuariosPage');
  }

  async funIrADondeEstamos(): Promise<void> {
    await this.cerrar();
    await this.dondeEstamosProvider.abrirMapa({
      push: (pagina, parametros) => this.funIrpaginaMenu(pagina, parametros),
    });
  }

  async funIrACerrarSesion(): Promise<void> {
    this.showSubmenuPerfilUsuario = false;
    const cerrar = await this.alertaProvider.confirmacion({
      titulo: 'Confirmación',
      mensaje: parrafos(...advertencias(), '¿Estás seguro de cerrar la sesión?'),
      textoBotonOk: 'Sí',
      textoBotonCancel: 'No',
    });
    if (!cerrar) return;
    cerrarEnOtrasVentanas();
    this.cerrarSesion.emit();
  }

  seAbre(): void {
    this.abierto = true;
    this.apertura = new Promise((resolver) => (this.terminarApertura = resolver));
  }

  openMenu(): void {
    this.terminarApertura?.();
  }

  closeMenu(): void {
    this.abierto = false;
  }

  private get nav(): NavController {
    return this.pilas.raiz;
  }

  /** Leaves the opened page as the only one above the root. */
  private async funIrpaginaMenu(pagina: string, parametros?: Parametros): Promise<void> {
    if ((await this.nav.nombres()).length === 1) {
      await this.nav.push(pagina, parametros);
      return;
    }
    await this.nav.insert(1, pagina, parametros);
    await this.nav.popAlPrincipioDelCamino();
  }
}
