/*
 * Looks up the beneficiary of a giro by document and picks the next page from the result.
 * `puedeEntrar` opens the sender's data, and the rest of the page works on the giro inside the
 * inherited `traspaso`. `funContinuar` stores the person found in that giro before it moves on.
 */
import { Component, inject } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { BeneficiarioDocumentGirosProviders } from 'src/services/giros/beneficiario-document-giros';
import { PaginaConRemitente } from 'src/services/giros/pagina-con-remitente';
import { TipoDocumentoGiro, TransaccionesGiros } from 'src/services/giros/transacciones-giros';

/** Asks for the beneficiary's document. This is the first page when a giro is entered on separate pages. */
@Component({
  selector: 'page-beneficiario-document-giros',
  imports: [FORMULARIO],
  templateUrl: './beneficiario-document-giros.html',
})
export class BeneficiarioDocumentGirosPage extends PaginaConRemitente {
  private readonly beneficiarioDocumentGirosProviders = inject(BeneficiarioDocumentGirosProviders);
  private readonly transaccionesGiros = inject(TransaccionesGiros);

  varTipoDocumento?: TipoDocumentoGiro;
  varNumeroDocumento = '';

  override puedeEntrar(): Promise<boolean> {
    return this.abrirRemitente({
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaGirosPiloto(lugar),
      aunSinLugar: true,
    });
  }

  /**
   * Gives an empty list while there is no `traspaso`, so it can be read at any time.
   */
  get listaTiposDocumento(): TipoDocumentoGiro[] {
    return this.traspaso?.objTransaccion.objgiroDto.listadoTipoDocumento ?? [];
  }

  funContinuar(): void {
    // Takes the values once, so an edit during the search doesn't change the request.
    const { traspaso, varTipoDocumento: tipo, varNumeroDocumento: numero } = this;
    if (!traspaso || !tipo) return;
    void this.paso(async () => {
      const giro = traspaso.objTransaccion.objgiroDto;
      // Changes the giro inside `traspaso` itself, not a copy. If the search fails, the earlier
      // beneficiary stays in place and no page opens.
      giro.terceroBeneficiario = await this.beneficiarioDocumentGirosProviders.buscar(
        giro,
        tipo,
        numero,
      );
      // A new beneficiary needs more data, which `BeneficiarioInformationGirosPage` asks for.
      if (!giro.terceroBeneficiario.exiteEnTarn) {
        return this.navCtrl.push('BeneficiarioInformationGirosPage');
      }
      // The giro passed on already carries the beneficiary.
      return this.navCtrl.push('LugarDestinoPage', { objgiroDto: giro });
    });
  }

  funGoBack(): void {
    void this.navCtrl.popAlPrincipioDelCamino();
  }
}
