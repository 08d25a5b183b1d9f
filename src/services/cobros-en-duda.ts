import { inject, Injectable } from '@angular/core';
import { Cobro, cobros, enDuda } from 'src/nucleo/cobros';
import { contex } from 'src/nucleo/contex';
import { ModalController } from 'src/plataforma/modales';
import { AlertaProvider } from './alerta';
import { Saldo } from './saldo';

/** The charges whose answer was cut off by a reload, a closed app or the end of the session. */
@Injectable({ providedIn: 'root' })
export class CobrosEnDuda {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly modales = inject(ModalController);
  private readonly saldo = inject(Saldo);

  /**
   * Each is told until the customer has read it: he might pay again. Whoever is in sees his balance
   * anew. Gives whether there is any.
   */
  async avisar(algunos = cobros.suyos()): Promise<boolean> {
    const dudas = await enDuda(algunos);
    // What this window tells him of his money already may be the same.
    const porContar = this.modales.avisosDeCobro.size ? [] : dudas;
    for (const cobro of porContar) {
      const { mensaje } = cobro;
      const alIrse = (leido: boolean) => leido && this.terminar(cobro);
      void this.alertaProvider.informacion({ mensaje, permanece: true, alIrse });
    }
    if (porContar.length && contex.existe_login) void this.saldo.preguntar();
    return dudas.length > 0;
  }

  /** He has read of it. A slow bank may have charged him only after the balance was asked for. */
  terminar(cobro: Cobro): void {
    cobros.olvidar(cobro);
    if (contex.existe_login) void this.saldo.preguntar();
  }
}
