/*
 * Prepares a PayU top-up that is finished on another page. The shared component collects and
 * checks the amount through `camino`, but its payment step charges nothing: `pedirPagador` builds
 * the first half of the purchase and loads the lists for the next form. `TransaccionPayuPage`
 * receives both, adds the account's owner and sends the purchase.
 */
import { Component, inject } from '@angular/core';
import {
  CaminoRecarga,
  Recarga,
  RecargaPasarelaComponent,
} from 'src/components/recarga-pasarela/recarga-pasarela';
import type { PaginaBase } from 'src/services/pagina-base';
import { AperturaPasarela } from 'src/services/pasarelas/apertura-pasarela';
import { datosDeCompra } from 'src/services/pasarelas/compra';
import { PASARELAS } from 'src/services/pasarelas/pasarelas';
import {
  CompraPinPasarelaDto,
  TransaccionesPasarelas,
} from 'src/services/pasarelas/transacciones-pasarelas';

const AUTORIZACION =
  'Cualquier persona que realice una compra en el sitio Quenda Rozaz, actuando libre y voluntariamente, autoriza a Quenda, a través del proveedor de servicios PayU, para que consulte y solicite información del comportamiento crediticio, financiero, comercial y de servicios a terceros';

/**
 * Tops up the wallet from a bank account, through the gateway PayU. The next page asks for the account's
 * owner.
 */
@Component({
  selector: 'page-recarga-saldo',
  imports: [RecargaPasarelaComponent],
  templateUrl: './recarga-saldo.html',
  styles: `
    .aviso > img {
      width: 56px;
    }
  `,
})
export class RecargaSaldoPage {
  private readonly aperturaPasarela = inject(AperturaPasarela);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  readonly camino: CaminoRecarga = {
    limites: { minimo: 1000 },
    abrir: (pagina) => this.aperturaPasarela.abrirCompraPin(pagina),
    ip: 'alAbrir',
    revisar: (montoRecargar) =>
      this.transaccionesPasarelas.funConsultaEstadoTransaccion({ montoRecargar }),
    // The consent is a text here, where the other top-up pages give a number.
    pregunta: () => AUTORIZACION,
    ventana: 'ConfirmarCodigoVerificacionP2PPage',
    pagar: (recarga, pagina) => this.pedirPagador(recarga, pagina),
    tituloValor: 'Valor a Recargar:',
    etiquetas: ['Valor', 'COMFIRMAR VALOR'],
    largoMinimo: 3,
    conPreguntas: true,
  };

  /**
   * The navigator comes from the page passed in, because this class doesn't extend `PaginaBase`.
   */
  private async pedirPagador({ valor, ip }: Recarga, { navCtrl }: PaginaBase): Promise<void> {
    const datosRecargaSaldo: CompraPinPasarelaDto = {
      ...datosDeCompra(valor, ip),
      pasarela: PASARELAS.PAYU.compra,
      nombreVariableBusqueda: 'VXCLIENT.PAYU.',
      metodoPago: 'PSE',
    };
    // The next page needs these lists, so the push waits for them. If the request fails, the page
    // doesn't open.
    const pantalla = await this.transaccionesPasarelas.funConsultaInfoPantallaPasarela();
    // The first entry of the list is only a prompt to choose a bank.
    const listaBancos = pantalla.listaBancos.filter(({ pseCode }) => pseCode !== '0');
    // The filter goes by the code `0` and not by position, so a list without that prompt keeps all
    // its banks.
    const payuObject = { ...pantalla, listaBancos };
    void navCtrl.push('TransaccionPayuPage', { datosRecargaSaldo, payuObject });
  }
}
