import { Component, Input } from '@angular/core';

/** The seal of the regulator of games, and a link to what a game is about. They open outside the app. */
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
  /** The server's addresses; what isn't one of the web leads nowhere. */
  @Input({ transform: soloWeb }) colJuegos = '';
  @Input({ transform: soloWeb }) masInformacion = '';
}

function soloWeb(direccion: string): string {
  return /^https?:/i.test(direccion) ? direccion : '';
}
