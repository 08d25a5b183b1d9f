import { inject, Injectable } from '@angular/core';
import { HttpServiceProvider } from 'src/services/http-service';

export interface Noticia {
  noticiaImagen: string;
  noticiaTitulo: string;
  /** HTML text, like `noticiaContenido`. */
  noticiaResumen: string;
  noticiaContenido: string;
  noticiaLink?: string;
}

/**
 * The home page uses the first two colours, and the page of a single news item the other two. An
 * empty colour means the app's default one.
 */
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
