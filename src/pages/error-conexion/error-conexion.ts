import { Component } from '@angular/core';
import { AvisoPantallaComponent } from 'src/components/aviso-pantalla/aviso-pantalla';

/** Covers the app while the device has no network; the watch over it opens and closes the page. */
@Component({
  selector: 'page-error-conexion',
  imports: [AvisoPantallaComponent],
  templateUrl: './error-conexion.html',
})
export class ErrorConexionPage {
  /** Loaded again by its address, it would stay for ever. */
  static readonly necesita = ['sinRed'];
}
