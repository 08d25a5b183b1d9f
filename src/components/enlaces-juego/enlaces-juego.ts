import { Component, Input } from '@angular/core';

/** The logo of the games regulator, and a link to more information about a game. Both open outside the app. */
@Component({
  selector: 'kx-enlaces-juego',
  template: `
    <p class="centro">
      <a target="_blank" rel="noopener" [attr.href]="colJuegos || null"
        ><img
          src="assets/iconos/menu/icono_pata_legal.png"
          alt="Regulador de los juegos"
          width="70"
      /></a>
    </p>
    @if (masInformacion) {
      <p class="centro">
        <a class="enlace" target="_blank" rel="noopener" [href]="masInformacion"
          >Más información.</a
        >
      </p>
    }
  `,
})
export class EnlacesJuegoComponent {
  /** URLs from the back end. A value that isn't a web address is ignored, because its link wouldn't work. */
  @Input({ transform: soloWeb }) colJuegos = '';
  @Input({ transform: soloWeb }) masInformacion = '';
}

function soloWeb(direccion: string): string {
  return /^https?:/i.test(direccion) ? direccion : '';
}
