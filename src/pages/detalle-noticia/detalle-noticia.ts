/*
 * Shows the `noticia` it is given, with optional background and text colours, until
 * `funCerrarNoticia` returns to the previous page.
 */
import { Component, Input, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { write } from 'src/nucleo/contex';
import { hayPuente } from 'src/plataforma/telefono';
import { Noticia } from 'src/services/inicio/noticias';
import { PaginaBase } from 'src/services/pagina-base';

/** Shows a piece of news. The back end can set its colours. */
@Component({
  selector: 'page-detalle-noticia',
  imports: [IonButton, IonContent, ToolbarBackComponent],
  templateUrl: './detalle-noticia.html',
})
export class DetalleNoticiaPage extends PaginaBase implements OnInit {
  static readonly necesita = ['noticia'];
  @Input() noticia!: Noticia;
  @Input() colorFondo?: string;
  @Input() colorLetra?: string;

  ngOnInit(): void {
    // Writes the flag only when the bridge to the phone exists. Otherwise the key keeps its
    // earlier value, because this page doesn't write false.
    if (hayPuente()) write('es_nativo', true);
  }

  funCerrarNoticia(): void {
    void this.navCtrl.pop();
  }
}
