import { Component, EventEmitter, Input, Output } from '@angular/core';
import {
  IonButton,
  IonButtons,
  IonHeader,
  IonIcon,
  IonMenuToggle,
  IonTitle,
  IonToolbar,
} from '@ionic/angular';
import { arrowBackOutline, menuOutline } from 'ionicons/icons';

/** The bar at the top of a page: the way back, a title and the side menu. */
@Component({
  selector: 'kx-barra',
  imports: [IonButton, IonButtons, IonHeader, IonIcon, IonMenuToggle, IonTitle, IonToolbar],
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
}
