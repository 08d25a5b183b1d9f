/*
 * Describes a card top-up to the shared top-up component through one object, `camino`; the page
 * has no other logic and no state. The opening and payment callbacks receive the page they work
 * for and pass it on to the gateway services.
 */
import { Component, inject } from '@angular/core';
import {
  CaminoRecarga,
  RecargaPasarelaComponent,
} from 'src/components/recarga-pasarela/recarga-pasarela';
import { AperturaPasarela, conIds } from 'src/services/pasarelas/apertura-pasarela';
import { FORMAS_GLIC } from 'src/services/pasarelas/formulario-glic';
import { PagoGlic } from 'src/services/pasarelas/pago-glic';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';

/** Tops up the wallet with a card, through the gateway GLIC. */
@Component({
  selector: 'page-recarga-saldo-glic',
  imports: [RecargaPasarelaComponent],
  template: '<kx-recarga-pasarela [camino]="camino" />',
})
export class RecargaSaldoGlicPage {
  private readonly aperturaPasarela = inject(AperturaPasarela);
  private readonly pagoGlic = inject(PagoGlic);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);

  readonly camino: CaminoRecarga = {
    limites: { minimo: 1000, textoMinimo: '1000' },
    // The back end's answer goes through `conIds` before `aperturaPasarela` receives it.
    // `alCerrar` uses the navigator of the page passed in, because this class doesn't extend
    // `PaginaBase` and has none of its own.
    abrir: (pagina) =>
      this.aperturaPasarela.abrir(
        pagina,
        async (lugar) =>
          conIds(await this.transaccionesPasarelas.funInicializarPasarelaGlic(lugar)),
        { alCerrar: () => pagina.navCtrl.pop() },
      ),
    pregunta: () => 52,
    ventana: 'ConfirmarCodigoVerificacionGlicPage',
    conAvisos: true,
    pagar: ({ valor }, pagina) =>
      this.pagoGlic.recargar(
        pagina,
        { valor, medioPago: 'CREDITO' },
        { forma: FORMAS_GLIC.credito, alCargar: true },
      ),
    conPreguntas: true,
    logo: 71,
  };
}
