/*
 * Gives its template one configured address, `ajustes.SALDO_TRANSCARIBE_URL`, for a link out of
 * the app; the class has no logic of its own beyond what `PaginaBase` brings.
 */
import { Component } from '@angular/core';
import ajustes from 'ajustes';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { PaginaBase } from 'src/services/pagina-base';

/** Links to services outside the app. */
@Component({
  selector: 'page-otros-servicios',
  imports: [EnlacePoliticaComponent, PaginaComponent],
  templateUrl: './otros-servicios.html',
})
export class OtrosServiciosPage extends PaginaBase {
  readonly saldoTarjeta = ajustes.SALDO_TRANSCARIBE_URL;
}
