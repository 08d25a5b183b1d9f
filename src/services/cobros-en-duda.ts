import { inject, Injectable } from '@angular/core';
import { Cobro, cobros, enDuda } from 'src/nucleo/cobros';
import { contex } from 'src/nucleo/contex';
import { ModalController } from 'src/plataforma/modales';
import { AlertaProvider } from './alerta';
import { Saldo } from './saldo';

/**
 * Tells customers about charges whose result they haven't seen. A reload, a closed app or the end of the
 * session can interrupt a charge.
 */
@Injectable({ providedIn: 'root' })
export class CobrosEnDuda {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly modales = inject(ModalController);
  private readonly saldo = inject(Saldo);

  /**
   * Shows a notice for each of these charges, because the customer might otherwise pay again. Charges for
   * which a tab still waits don't count. `espera` limits the time for this check. Returns true if any charge
   * counts, even if no notice opens.
   */
  async avisar(algunos = cobros.suyos(), espera?: number): Promise<boolean> {
    const dudas = await enDuda(algunos, espera);
    // An open notice or receipt may already be about these charges.
    const porContar = this.modales.avisosDeCobro.size ? [] : dudas;
    for (const cobro of porContar) {
      const { mensaje } = cobro;
      const alIrse = (leido: boolean) => leido && this.terminar(cobro);
      void this.alertaProvider.informacion({ mensaje, permanece: true, alIrse });
    }
    if (porContar.length && contex.existe_login) void this.saldo.preguntar();
    return dudas.length > 0;
  }

  /**
   * Runs when the customer has read the notice. The balance is requested again, because the back end may have
   * made the charge only after the last request.
   */
  terminar(cobro: Cobro): void {
    cobros.olvidar(cobro);
    if (contex.existe_login) void this.saldo.preguntar();
  }
}
