import { inject, Injectable } from '@angular/core';
import { cobros, enDuda } from 'src/nucleo/cobros';
import { AlertaProvider } from './alerta';

/** The charges whose answer was cut off by a reload, a closed app or the end of the session. */
@Injectable({ providedIn: 'root' })
export class CobrosEnDuda {
  private readonly alertaProvider = inject(AlertaProvider);

  /** Each is told until the customer has read it: he might pay again. */
  async avisar(algunos = cobros.suyos()): Promise<void> {
    for (const cobro of await enDuda(algunos)) {
      const { mensaje } = cobro;
      const alIrse = (leido: boolean) => leido && cobros.olvidar(cobro);
      void this.alertaProvider.informacion({ mensaje, permanece: true, alIrse });
    }
  }
}
