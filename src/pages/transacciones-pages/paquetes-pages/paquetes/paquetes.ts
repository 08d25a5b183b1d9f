/*
 * Collects the last detail of a package sale, the mobile number, and hands the finished sale to
 * `ResumenPaquetesPage`. The package and the operator's query arrive as inputs, and `funContinuar`
 * combines them with the fields inherited from `PaginaDeCelular`.
 */
import { Component, inject, Input, ViewChild } from '@angular/core';
import { CampoCelularComponent } from 'src/components/campo-celular/campo-celular';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { CODIGO_PAQUETE } from 'src/services/compras/codigos-de-compra';
import { Salidas } from 'src/services/compras/salidas';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { PaginaDeCelular } from 'src/services/recargas/pagina-de-celular';
import {
  ConsultaPaquetes,
  Paquete,
  PaqueteHomologado,
} from 'src/services/recargas/transacciones-recargas';
import { crearVentaPaquete } from './venta-paquete';

/** Asks for the mobile number that gets the package. */
@Component({
  selector: 'page-paquetes',
  imports: [FORMULARIO],
  templateUrl: './paquetes.html',
})
export class PaquetesPage extends PaginaDeCelular {
  static readonly necesita = ['infoPaquete', 'datosPaquete'];
  private readonly salidas = inject(Salidas);
  protected override readonly codigo = CODIGO_PAQUETE;

  @Input() infoPaquete!: Paquete;
  @Input() datosPaquete!: ConsultaPaquetes;
  /**
   * May be missing. The package is then sold with the operator's `subproductoId`.
   */
  @Input() paqueteHomo?: PaqueteHomologado[];

  @ViewChild(CampoCelularComponent) private celular!: CampoCelularComponent;

  readonly formatearValor = formatearNumeroMoneda;
  /** Lower prices are errors in the back end's list. */
  readonly tienePrecio = ({ valor }: Paquete) => Number(valor) >= 10;
  readonly funValidar = () => this.celular.revisar();

  funContinuar(tipoPago: string): void {
    const { iconOperador, infoPaquete } = this;
    // The page itself serves as the `Eleccion` of `crearVentaPaquete`, so its fields must keep the
    // names in that interface.
    void this.resumir('ResumenPaquetesPage', {
      datosRecarga: crearVentaPaquete(this),
      iconOperador,
      tipoPago,
      nombrePaquete: infoPaquete.nombre,
      descripcionPaquete: infoPaquete.descripcion,
    });
  }

  funGoBack(): void {
    void this.paso(() => this.salidas.preguntar(this, 39));
  }
}
