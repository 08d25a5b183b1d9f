import { Component, Input } from '@angular/core';
import ajustes from 'ajustes';
import { abrirPaginaWeb } from 'src/plataforma/navegador-interno';
import { hayPuente } from 'src/plataforma/telefono';

/**
 * A link to the company's data policy, or to the page in `url`. The link's text is the content of the
 * element.
 */
@Component({
  selector: 'kx-enlace-politica',
  template: `
    <a [attr.href]="url || null" target="_blank" rel="noopener" (click)="funAbrir($event)"
      ><ng-content>Política de Tratamiento de Datos Personales</ng-content></a
    >
  `,
  styles: ':host { display: inline; }',
})
export class EnlacePoliticaComponent {
  @Input() url = ajustes.POLITICA_DATOS_URL;

  /** On a phone the link would open outside the app, so the app opens the page itself. */
  funAbrir(evento: Event): void {
    if (!this.url || !hayPuente()) return;
    evento.preventDefault();
    void abrirPaginaWeb(this.url);
  }
}
