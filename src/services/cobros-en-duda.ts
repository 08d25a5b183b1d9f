import { inject, Injectable } from '@angular/core';
import { cobros, enDuda } from 'src/nucleo/cobros';
import { ModalController } from 'src/plataforma/modales';
import { AlertaProvider } from './alerta';

/** The charges whose answer was cut off by a reload, a closed app or the end of the session. */
@Injectable({ providedIn: 'root' })
export class CobrosEnDuda {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly modales = inject(ModalController);

  /** Each is told until the customer has read it: he might pay again. Gives whether there is any. */
  async avisar(algunos = cobros.suyos()): Promise<boolean> {
    const dudas = await enDuda(algunos);
    // What this window tells him of his money already may be the same.
    const porContar = this.modales.cobros.size ? [] : dudas;
    for (const cobro of porContar) {
      const { mensaje } = cobro;
      const alIrse = (leido: boolean) => leido && cobros.olvidar(cobro);
      void this.alertaProvider.informacion({ mensaje, permanece: true, alIrse });
    }
    return dudas.length > 0;
  }
}
