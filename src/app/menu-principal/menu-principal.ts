import { Component, EventEmitter, inject, Output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenu } from '@ionic/angular/ion-menu';
import { MenuController } from '@ionic/angular/menu-controller';
import { chevronDownOutline, chevronForwardOutline, exitOutline } from 'ionicons/icons';
import { contex } from '../contex';
import { mostrarChat } from '../../plataforma/chat';
import { Eventos } from '../../plataforma/eventos';
import { NavController, Pilas } from '../../plataforma/navegacion';
import { Parametros } from '../../plataforma/vistas';
import { AlertaProvider } from '../../services/alerta';
import { capitalizar } from '../../services/formatos';
import { FalloLugar, GeorreferenciacionProvider } from '../../services/georreferenciacion';

/** The account menu of a logged-in customer. Its pages stand right above the root of the app. */
@Component({
  selector: 'kx-menu-principal',
  imports: [IonContent, IonFooter, IonHeader, IonIcon, IonMenu],
  templateUrl: './menu-principal.html',
})
export class MenuPrincipalComponent {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly georreferenciacionProvider = inject(GeorreferenciacionProvider);
  private readonly menu = inject(MenuController);
  private readonly pilas = inject(Pilas);
  @Output() readonly cerrarSesion = new EventEmitter<void>();

  readonly iconoSalir = exitOutline;
  readonly iconoAdelante = chevronForwardOutline;
  showSubmenuPerfilUsuario = false;
  varUsuario = '';

  constructor() {
    inject(Eventos).suscribir('app-component:varUsuario', () => {
      this.varUsuario = capitalizar(contex.usuario_nombre);
    });
  }

  get iconoCuenta(): string {
    return this.showSubmenuPerfilUsuario ? chevronDownOutline : chevronForwardOutline;
  }

  menuPerfilUsuarioActivacion(): void {
    this.showSubmenuPerfilUsuario = !this.showSubmenuPerfilUsuario;
  }

  funIrActualizarDatos(): void {
    this.cerrarMenu();
    void this.nav.push('ActualizarDatosPage');
  }

  funIrACambiarClave(): void {
    this.cerrarMenu();
    void this.funIrpaginaMenu('CambioClavePage');
  }

  funIrAPagoAutomatico(): void {
    this.cerrarMenu();
    void this.funIrpaginaMenu('PagoAutomaticoGiroPage');
  }

  funIrPantallaInfoUsuarios(): void {
    void this.menu.close();
    void this.funIrpaginaMenu('InfoUsuariosPage');
  }

  async funIrADondeEstamos(): Promise<void> {
    void this.menu.close();
    try {
      const position = await this.georreferenciacionProvider.pedirPosicion();
      await this.funIrpaginaMenu('DondeEstamosPage', { position });
    } catch (fallo) {
      void this.alertaProvider.informacion({ mensaje: (fallo as FalloLugar).mensaje });
    }
  }

  async funIrACerrarSesion(): Promise<void> {
    this.showSubmenuPerfilUsuario = false;
    const cerrar = await this.alertaProvider.pregunta({
      titulo: 'Confirmación',
      mensaje: '¿Estás seguro de cerrar la sesión?',
      textoBotonOk: 'Sí',
      textoBotonCancel: 'No',
    });
    if (cerrar) this.cerrarSesion.emit();
  }

  /** The chat button would stand over the menu. */
  openMenu = () => mostrarChat(false);
  closeMenu = () => mostrarChat(true);

  private get nav(): NavController {
    return this.pilas.raiz;
  }

  private cerrarMenu(): void {
    this.showSubmenuPerfilUsuario = false;
    void this.menu.close();
  }

  /** Leaves the opened page as the only one above the root. */
  private async funIrpaginaMenu(pagina: string, parametros?: Parametros): Promise<void> {
    if ((await this.nav.nombres()).length === 1) {
      await this.nav.push(pagina, parametros);
      return;
    }
    await this.nav.insert(1, pagina, parametros);
    await this.nav.popTo(1);
  }
}
