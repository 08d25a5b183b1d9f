import { Component, inject } from '@angular/core';
import { NavController } from '../plataforma/navegacion';

/** Stands in for the pages that are not built yet. */
@Component({
  selector: 'kx-en-construccion',
  template: `
    <main class="aviso-pantalla">
      <h1>Muy pronto</h1>
      <p>Esta sección todavía no está disponible.</p>
      <button type="button" class="boton-principal" (click)="volver()">Volver</button>
    </main>
  `,
})
export class EnConstruccionPage {
  private readonly navCtrl = inject(NavController);

  async volver(): Promise<void> {
    if (!(await this.navCtrl.pop())) void this.navCtrl.setRoot('InicioPage');
  }
}
