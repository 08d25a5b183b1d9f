import { Component, Input } from '@angular/core';
import { AvisoPantallaComponent } from 'src/components/aviso-pantalla/aviso-pantalla';

/** Covers the app while the device has no network. `AppComponent` opens and closes it. */
@Component({
  selector: 'page-error-conexion',
  imports: [AvisoPantallaComponent],
  templateUrl: './error-conexion.html',
})
export class ErrorConexionPage {
  /**
   * After a reload, the app opens the page that the address names, but without parameters. This page requires
   * one, so the app's first page opens instead. Otherwise nothing would close this page.
   */
  static readonly necesita = ['sinRed'];
  @Input() sinRed = false;
}
