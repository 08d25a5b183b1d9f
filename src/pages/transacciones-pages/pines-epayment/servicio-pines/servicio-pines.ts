/*
 * Lets the customer pick a pin and turns it into the purchase that
 * `ResumenPinesEntretenimientoPage` shows and sends. `crearCompra` merges three sources: the
 * chosen pin, the catalogue that `MenuPinesPage` passed in, and the customer's number in `contex`.
 */
import { Component, inject, Input } from '@angular/core';
import { ListaPreciosComponent } from 'src/components/lista-precios/lista-precios';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { contex } from 'src/nucleo/contex';
import { Salidas, SI_O_NO } from 'src/services/compras/salidas';
import { PaginaBase } from 'src/services/pagina-base';
import { CatalogoPines, CompraPinEntretenimiento, Pin } from 'src/services/recaudos/pines-epayment';

/** Lists the pins of an entertainment service. */
@Component({
  selector: 'page-servicio-pines',
  imports: [ListaPreciosComponent, PaginaComponent],
  templateUrl: './servicio-pines.html',
})
export class ServicioPinesPage extends PaginaBase {
  static readonly necesita = ['objPines'];
  private readonly salidas = inject(Salidas);

  @Input() objPines!: CatalogoPines;
  pin?: Pin;
  readonly ordenes = ['Menor precio', 'Mayor precio'];

  onClickPin(pin: Pin): void {
    const { nombre, icono } = this.objPines;
    // The name and icon go separately because the purchase has no field for them.
    void this.navCtrl.push('ResumenPinesEntretenimientoPage', {
      nombre,
      icono,
      resumen: this.crearCompra(pin),
    });
  }

  funGoBack(): void {
    void this.paso(() => this.salidas.preguntar(this, 213, SI_O_NO));
  }

  private crearCompra(pin: Pin): CompraPinEntretenimiento {
    const { objPines } = this;
    // `Number` needs a plain price: '20000' gives 20000, but '20,000' would give NaN. Missing
    // additional details become an empty list, since the summary page calls `map` on them and
    // would throw on undefined.
    return {
      referencia: contex.numero,
      idEmpresaExterna: pin.idEmpresaExterna,
      valor: Number(pin.valor),
      pkSecconcepto: pin.pkSecconcepto,
      pkSecconceptoDetalle: pin.pkSecconceptoDetalle,
      pkSeccaja: objPines.pkSeccaja,
      pkUsuarioAplicacion: objPines.pkUsuarioAplicacion,
      ldatosAdicionales: pin.ldatoAdicionales ?? [],
      ciudadId: objPines.idCiudad,
      departamentoId: objPines.idDepartamento,
      colaboradorId: objPines.idColaborador,
      subproductoId: objPines.idSubproducto,
      codigoHomologacion: pin.codigoHomologacion,
    };
  }
}
