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
 * The customer's account menu. A button in the header of many pages opens it. The pages of the menu cover the
 * tabs.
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
  /** The swipe gesture works only while the menu is open, so it can close the menu but not open it. */
  abierto = false;
  /** Resolves when the menu has finished opening. Before that, Ionic ignores `close`. */
  private apertura = Promise.resolve();
  private terminarApertura?: () => void;

  constructor() {
    inject(Eventos).suscribir('app-component:varUsuario', () => {
      this.varUsuario = capitalizar(contex.usuario_nombre);
    });
  }

  /** Before the log-in the menu stays empty, so that the first page appears sooner. */
  get conOpciones(): boolean {
    return Boolean(contex.existe_login);
  }

  get iconoCuenta(): string {
    return this.showSubmenuPerfilUsuario ? chevronDownOutline : chevronForwardOutline;
  }

  menuPerfilUsuarioActivacion(): void {
    this.showSubmenuPerfilUsuario = !this.showSubmenuPerfilUsuario;
  }

  /** An open menu holds the focus, so it must close before a page opens. */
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

  /** Opens a page above the tabs, and removes the pages that the menu has opened before. */
  private async funIrpaginaMenu(pagina: string, parametros?: Parametros): Promise<void> {
    if ((await this.nav.nombres()).length === 1) {
      await this.nav.push(pagina, parametros);
      return;
    }
    await this.nav.insert(1, pagina, parametros);
    await this.nav.popAlPrincipioDelCamino();
  }
}
