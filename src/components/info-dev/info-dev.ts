/*
 * Lists the configured server addresses and the client version as rows of name and value.
 */
import { Component } from '@angular/core';
import { conexiones } from 'src/nucleo/conexiones';

/** Shows support staff which servers the app uses. */
@Component({
  selector: 'kx-info-dev',
  template: `
    @for (dato of informacioDesarrollador; track dato.nombre) {
      <div>
        <span>{{ dato.nombre }}</span> <span>{{ dato.valor }}</span>
      </div>
    }
  `,
  styles: ':host { display: block; }',
  host: { class: 'panel-dev' },
})
export class InfoDevComponent {
  /**
   * Must stay above the list, because fields are initialized in order and the list reads this one.
   */
  private readonly appSettings = conexiones.MICROSERVICIO_APP_SETTINGS;

  /**
   * Built once for each component, so a later change to `conexiones` doesn't appear in a panel
   * that is already open. The template tracks rows by `nombre`, so each name must be unique.
   */
  readonly informacioDesarrollador = [
    { nombre: 'URL REST WEB: ', valor: conexiones.REST.URL_WEB },
    { nombre: 'URL REST APP: ', valor: conexiones.REST.URL_APP },
    { nombre: 'URL REST ACTUAL: ', valor: conexiones.REST.URL },
    { nombre: 'VERSION CLIENTE: ', valor: conexiones.APP.VERSION },
    { nombre: 'MICROSERVICIO APP SETTINGS URL: ', valor: this.appSettings.URL },
    { nombre: 'MICROSERVICIO_APP_SETTINGS WEB: ', valor: this.appSettings.URL_WEB },
    { nombre: 'MICROSERVICIO_APP_SETTINGS APP: ', valor: this.appSettings.URL_APP },
  ];
}
