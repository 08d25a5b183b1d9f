import { Component } from '@angular/core';
import { AvisoPantallaComponent } from 'src/components/aviso-pantalla/aviso-pantalla';

/** Covers the app while the device has no network. `AppComponent` opens and closes it. */
@Component({
  selector: 'page-error-conexion',
  imports: [AvisoPantallaComponent],
  templateUrl: './error-conexion.html',
})
export class ErrorConexionPage {
  /** Without this parameter, a reload would open the page again by its address, and nothing would close it. */
  static readonly necesita = ['sinRed'];
}
