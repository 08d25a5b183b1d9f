import { Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { arrowBackOutline, menuOutline } from 'ionicons/icons';
import { NavController } from 'src/plataforma/navegacion';

/** The bar at the top of a page: the way back, a title and the side menu. */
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
  /** The brand's logo instead of the way back. */
  @Input() isInicio = false;
  /** The page is a top-up summary: its back button leaves for the home page. */
  @Input() isResumenRecargaSaldo = false;
  /** Stands beside the title. */
  @Input() iconoOrbelaPlus?: string;
  /** Who listens leads back; else it goes one page back. */
  @Output() readonly atras = new EventEmitter<void>();

  readonly iconoAtras = arrowBackOutline;
  readonly iconoMenu = menuOutline;

  funGotoBack(): void {
    if (this.atras.observed) this.atras.emit();
    else if (this.isResumenRecargaSaldo) void this.navCtrl.setRoot('InicioPage');
    else void this.navCtrl.pop();
  }

  /** The menu takes the focus to itself, and leaves it nowhere. */
  esperarMenu(boton: HTMLElement): void {
    const devolver = () => document.activeElement === document.body && boton.focus();
    document.addEventListener('ionDidClose', devolver, { once: true });
  }
}
