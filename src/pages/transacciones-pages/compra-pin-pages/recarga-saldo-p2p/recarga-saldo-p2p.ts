/*
 * Sets up a top-up with one fixed gateway for the shared top-up component. `camino` holds the
 * limits, the consent question and the callbacks for opening and paying, and the page keeps no
 * other state.
 */
import { Component, inject } from '@angular/core';
import {
  CaminoRecarga,
  RecargaPasarelaComponent,
} from 'src/components/recarga-pasarela/recarga-pasarela';
import { AperturaPasarela } from 'src/services/pasarelas/apertura-pasarela';
import { PagoP2p } from 'src/services/pasarelas/pago-p2p';

/** Tops up the wallet through the gateway PlacetoPay. */
@Component({
  selector: 'page-recarga-saldo-p2p',
  imports: [RecargaPasarelaComponent],
  template: '<kx-recarga-pasarela [camino]="camino" />',
})
export class RecargaSaldoP2pPage {
  private readonly aperturaPasarela = inject(AperturaPasarela);
  private readonly pagoP2p = inject(PagoP2p);

  readonly camino: CaminoRecarga = {
    limites: { minimo: 1000, textoMinimo: '1000' },
    abrir: (pagina) => this.aperturaPasarela.abrirCompraPin(pagina),
    ip: 'alAbrir',
    pregunta: () => 55,
    ventana: 'ConfirmarCodigoVerificacionP2PPage',
    // Leaves out the visit options that `RecargaSaldoHibridoPage` passes to the same method.
    pagar: (recarga, pagina) => this.pagoP2p.recargar(pagina, recarga),
    conPreguntas: true,
    logo: 72,
  };
}
