/*
 * Shows a fixed notice with one button, which closes the modal when the page stands in one and
 * otherwise goes back through the navigation.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ModalAbierto } from '../plataforma/modales';
import { NavController } from '../plataforma/navegacion';

/** Stands in for the pages that are not built yet. */
@Component({
  selector: 'kx-en-construccion',
  imports: [IonButton],
  template: `
    <main class="aviso-pantalla">
      <h1>Muy pronto</h1>
      <p>Esta sección todavía no está disponible.</p>
      <ion-button (click)="volver()">Volver</ion-button>
    </main>
  `,
})
export class EnConstruccionPage {
  /**
   * Null when no modal provides it, as on a page opened by navigation; without `optional`,
   * creating the page there would throw.
   */
  private readonly modal = inject(ModalAbierto, { optional: true });
  private readonly navCtrl = inject(NavController);

  volver(): void {
    if (this.modal) this.modal.dismiss(false);
    else void this.navCtrl.popOInicio();
  }
}
