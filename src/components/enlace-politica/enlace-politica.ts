import { Component, Input } from '@angular/core';
import ajustes from 'ajustes';
import { abrirPaginaWeb } from 'src/plataforma/navegador-interno';
import { hayPuente } from 'src/plataforma/telefono';

/**
 * A link to the company's data policy, or to the terms page in `url`, under
 * whatever words it wraps.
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

  /** A phone would leave the app for its own browser. */
  funAbrir(evento: Event): void {
    if (!this.url || !hayPuente()) return;
    evento.preventDefault();
    void abrirPaginaWeb(this.url);
  }
}
