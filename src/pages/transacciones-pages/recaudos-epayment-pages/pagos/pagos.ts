/*
 * Shows the catalog of billers and prepares a payment to the chosen one. Entering the page clears
 * `RecaudosProvider`. A choice then requests the biller's concept, joins it with the biller and
 * the location data from `apertura`, and stores the result as `objPago` before the next page
 * opens.
 */
import { Component, inject } from '@angular/core';
import { CatalogoComponent } from 'src/components/catalogo/catalogo';
import { Lugar } from 'src/services/georreferenciacion';
import { PaginaDeCatalogo } from 'src/services/recaudos/pagina-de-catalogo';
import { Recaudador, RecaudosProvider } from 'src/services/recaudos/recaudos';

/** Lists the billers whose bills can be paid. */
@Component({
  selector: 'page-pagos',
  imports: [CatalogoComponent],
  templateUrl: './pagos.html',
})
export class PagosPage extends PaginaDeCatalogo<Recaudador> {
  private readonly recaudosProvider = inject(RecaudosProvider);

  protected readonly carpeta = 'recaudos';

  /** Each payment starts on this page, so the data of the previous one is deleted here. */
  override puedeEntrar(): boolean {
    this.recaudosProvider.reset();
    return true;
  }

  irARecaudo(recaudador: Recaudador): void {
    void this.paso(async () => {
      const { logId, idColaborador, idDepartamento, idCiudad } = this.apertura;
      const { codigoHolomogacion } = recaudador;
      // The request comes first, so if it fails, nothing is stored and the page doesn't change.
      const concepto = await this.recaudosProvider.funConsultarConcepto({
        logId,
        codigoHolomogacion,
      });
      // Later properties win: the ids from `apertura` replace those of the biller with the same
      // name, and the properties of `concepto` replace any earlier ones.
      this.recaudosProvider.addValue('objPago', {
        ...recaudador,
        idColaborador,
        idDepartamento,
        idCiudad,
        iconoRecadudo: this.imagen(recaudador),
        ...concepto,
      });
      await this.navCtrl.push('ConsultarPagoPage');
    });
  }

  protected abrir(lugar: Lugar) {
    return this.recaudosProvider.funAbrirPantallaRecaudo(lugar);
  }
}
