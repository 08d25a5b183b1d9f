import { Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { arrowBackOutline, menuOutline } from 'ionicons/icons';
import { NavController } from 'src/plataforma/navegacion';

/** The bar at the top of a page, with a back button, a title and a button for the side menu. */
@Component({
  selector: 'toolbar-back',
  imports: [IonButtons, IonHeader, IonIcon, IonMenuToggle, IonTitle, IonToolbar],
  templateUrl: './toolbar-back.html',
})
export class ToolbarBackComponent {
  private readonly navCtrl = inject(NavController);

  @Input() titulo = '';
  @Input() hasTurnBack = true;
  @Input() isMenu = false;
  /** Shows the logo instead of the back button. */
  @Input() isInicio = false;
  /** The back button opens the home page, as on the result of a top-up. */
  @Input() isResumenRecargaSaldo = false;
  /** An icon beside the title. */
  @Input() iconoOrbelaPlus?: string;
  /** If a component listens to this event, it must handle the back button itself. */
  @Output() readonly atras = new EventEmitter<void>();

  readonly iconoAtras = arrowBackOutline;
  readonly iconoMenu = menuOutline;

  funGotoBack(): void {
    if (this.atras.observed) this.atras.emit();
    else if (this.isResumenRecargaSaldo) void this.navCtrl.setRoot('InicioPage');
    else void this.navCtrl.pop();
  }

  /** Returns the focus to the menu button when the side menu closes. Ionic doesn't do that. */
  esperarMenu(boton: HTMLElement): void {
    const devolver = () => document.activeElement === document.body && boton.focus();
    document.addEventListener('ionDidClose', devolver, { once: true });
  }
}
