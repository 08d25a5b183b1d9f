/*
 * Shows the packages that the operator query returned and opens `PaquetesPage` with the one the
 * customer buys. The configured search texts become a function, `serviciosDe`, that tells which
 * services a description mentions. The other inputs travel on unchanged, because the sale is only
 * put together on the next page.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { ListaPreciosComponent } from 'src/components/lista-precios/lista-precios';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { Salidas } from 'src/services/compras/salidas';
import { RespuestaMensajesGenerales } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import {
  ConsultaPaquetes,
  Paquete,
  RespuestaConsultaPaquetes,
} from 'src/services/recargas/transacciones-recargas';
import { buscadorDeServicios } from './servicios';

/** Lists the packages of an operator. */
@Component({
  selector: 'page-seleccion-paquetes',
  imports: [ListaPreciosComponent, PaginaComponent],
  templateUrl: './seleccion-paquetes.html',
})
export class SeleccionPaquetesPage extends PaginaBase implements OnInit {
  static readonly necesita = ['detallesOperador'];
  private readonly salidas = inject(Salidas);

  @Input() detallesOperador!: RespuestaConsultaPaquetes;
  @Input() cadenasBusqueda?: RespuestaMensajesGenerales;
  @Input() iconOperador = '';
  // This page only passes these values on.
  @Input() datosPaquete?: ConsultaPaquetes;
  @Input() subproductoId?: Id;
  @Input() numeroSerieVirtual?: Id;

  paquete?: Paquete;
  readonly sinVencimiento = constantesProviders.VACIO;
  /**
   * Inputs have no value yet while the fields are initialised, so this finder starts without texts
   * and `ngOnInit` replaces it.
   */
  serviciosDe = buscadorDeServicios();

  ngOnInit(): void {
    this.serviciosDe = buscadorDeServicios(this.cadenasBusqueda?.listaMensajesParametrizables);
  }

  funComprar(infoPaquete: Paquete): void {
    const { iconOperador, numeroSerieVirtual, subproductoId, datosPaquete } = this;
    // The list of packages with their own subproduct is passed under the name `paqueteHomo`. With
    // it, a package listed with 502 is sold as 502 even if `subproductoId`, the operator's, is
    // 401.
    void this.navCtrl.push('PaquetesPage', {
      iconOperador,
      numeroSerieVirtual,
      subproductoId,
      datosPaquete,
      paqueteHomo: this.detallesOperador.listaPaquetesHomologados,
      infoPaquete,
    });
  }

  funGoBack(): void {
    void this.paso(() => this.salidas.preguntar(this, 44));
  }
}
