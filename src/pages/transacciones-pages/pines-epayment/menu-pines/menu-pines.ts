/*
 * Lists the services in their configured order and, when one is chosen, fetches its pins and opens
 * `ServicioPinesPage` with them. The ids from the opening response go into the query and again
 * into `objPines`, because the purchase is later built from that object.
 */
import { Component, inject } from '@angular/core';
import { CatalogoComponent } from 'src/components/catalogo/catalogo';
import { Lugar } from 'src/services/georreferenciacion';
import { PaginaDeCatalogo } from 'src/services/recaudos/pagina-de-catalogo';
import {
  CatalogoPines,
  PinesEpaymentProvider,
  ServicioDePines,
} from 'src/services/recaudos/pines-epayment';

/** Lists the entertainment services that sell pins. */
@Component({
  selector: 'page-menu-pines',
  imports: [CatalogoComponent],
  templateUrl: './menu-pines.html',
})
export class MenuPinesPage extends PaginaDeCatalogo<ServicioDePines> {
  private readonly pinesEpaymentProvider = inject(PinesEpaymentProvider);

  protected readonly carpeta = 'pines';

  irAPines(servicio: ServicioDePines): void {
    void this.paso(async () => {
      const { logId, idCiudad, idDepartamento, idColaborador } = this.apertura;
      const { idSubproducto, nombreRecaudo: nombre } = servicio;
      const lugar = { idCiudad, idDepartamento, idColaborador };
      const pines = await this.pinesEpaymentProvider.funConsultarServicios({
        logId,
        idSubproducto,
        nombreSubprodcuto: nombre,
        ...lugar,
      });
      const icono = this.imagen(servicio);
      // `pines` is spread last, so its fields win over earlier ones with the same name.
      const objPines: CatalogoPines = { nombre, icono, idSubproducto, ...lugar, ...pines };
      await this.navCtrl.push('ServicioPinesPage', { objPines });
    });
  }

  protected async abrir(lugar: Lugar) {
    const apertura = await this.pinesEpaymentProvider.funAbrirPantallaPines(lugar);
    // `sort` reorders an array in place, so it works on a copy and leaves the response alone. A
    // missing menu gives an empty list.
    const menu = [...(apertura.menu ?? [])].sort((a, b) => a.orden - b.orden);
    return { ...apertura, menu };
  }
}
