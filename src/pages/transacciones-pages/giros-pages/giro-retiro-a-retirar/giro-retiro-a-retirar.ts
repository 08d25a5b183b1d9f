/*
 * Offers three buttons: one opens a generic window and goes to the start page, one leads to the
 * pending withdrawal, and one goes back. It loads no data and keeps no state.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { ModalController } from 'src/plataforma/modales';
import { PaginaBase } from 'src/services/pagina-base';

/** No menu or page opens this page, only its address. */
@Component({
  selector: 'page-giro-retiro-a-retirar',
  imports: [IonButton, PaginaComponent],
  template: `
    <kx-pagina titulo="giroRetiroARetirar">
      <p>Acá dentro del GiroRetiroARetirar papá</p>
      <div class="botones">
        <ion-button expand="block" (click)="funIrAModalUQX()">Ir al modalito</ion-button>
        <ion-button expand="block" (click)="funContinuarRetiro()">Continuar con el Giro</ion-button>
        <ion-button expand="block" (click)="navCtrl.pop()">Ir ATRÁS</ion-button>
      </div>
    </kx-pagina>
  `,
})
export class GiroRetiroARetirarPage extends PaginaBase {
  private readonly ventanas = inject(ModalController);

  funIrAModalUQX(): void {
    this.ventanas.abrir('ModalGenericoUqxPage', {
      data: {
        titulo: 'Otro Finalizamos',
        icono: 'assets/iconos/menu/icono_pagos.png',
        nombreBoton: 'Continuar',
      },
    });
    // Runs without waiting for the window to close, so the start page is already being opened
    // behind it.
    void this.navCtrl.setRoot('InicioPage');
  }

  /**
   * No `origen` is passed, so the next page doesn't treat the customer as coming from a menu.
   * Cancelling there closes two pages, this one included.
   */
  funContinuarRetiro(): void {
    void this.navCtrl.push('GiroRetiroPendientePage');
  }
}
