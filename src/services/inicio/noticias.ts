import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';

export interface Noticia {
  noticiaImagen: string;
  noticiaTitulo: string;
  /** Text with markup, like `noticiaContenido`. */
  noticiaResumen: string;
  noticiaContenido: string;
  noticiaLink?: string;
}

/** The second pair of colours is for the page of one item; an empty colour means the app's own. */
export interface RespuestaNoticias {
  listNoticias?: Noticia[];
  colorPrincipal?: string;
  colorLetraPrincipal?: string;
  colorSecundario?: string;
  colorLetraSecundario?: string;
}

@Injectable({ providedIn: 'root' })
export class NoticiasProvider {
  private readonly http = inject(HttpServiceProvider);

  cargarNoticias() {
    return this.http.postMSC_APP_SETTINGS<RespuestaNoticias>('consultarNoticias');
  }
}
