import { Component, EventEmitter, Input, Output } from '@angular/core';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { arrowBackOutline, menuOutline } from 'ionicons/icons';

/** The bar at the top of a page: the way back, a title and the side menu. */
@Component({
  selector: 'kx-barra',
  imports: [IonButtons, IonHeader, IonIcon, IonMenuToggle, IonTitle, IonToolbar],
  templateUrl: './barra.html',
})
export class BarraComponent {
  @Input() titulo = '';
  @Input() conAtras = true;
  @Input() conMenu = false;
  /** The brand's logo instead of the way back. */
  @Input() conLogo = false;
  @Input() icono?: string;
  @Output() readonly atras = new EventEmitter<void>();

  readonly iconoAtras = arrowBackOutline;
  readonly iconoMenu = menuOutline;

  /** The menu takes the focus to itself, and leaves it nowhere. */
  esperarMenu(boton: HTMLElement): void {
    const devolver = () => document.activeElement === document.body && boton.focus();
    document.addEventListener('ionDidClose', devolver, { once: true });
  }
}
