import { inject, Injectable } from '@angular/core';
import type { PaginaBase } from 'src/services/pagina-base';
import { RecargaSaldo } from 'src/services/pasarelas/recarga-saldo';
import { SALDO_BILLETERA } from 'src/services/pasarelas/transacciones-pasarelas';
import { Saldo } from 'src/services/saldo';

/** Told when there is no means to choose, and when the one chosen doesn't pay for this. */
export const SIN_MEDIO = {
  titulo: 'Infomación',
  mensaje: 'Por favor seleccionar un medio de pago y vuelve a intentarlo',
};

/** For what only the wallet pays: whether it can, and the way to a top-up when it can't. */
@Injectable({ providedIn: 'root' })
export class SaldoSuficiente {
  private readonly recargaSaldo = inject(RecargaSaldo);
  private readonly saldo = inject(Saldo);

  /** `mensaje` tells the customer that the balance is too low. */
  async alcanza(
    pagina: PaginaBase,
    medio: string,
    valor: number,
    mensaje: string,
  ): Promise<boolean> {
    if (medio !== SALDO_BILLETERA) {
      void pagina.alertaProvider.informacion(SIN_MEDIO);
      return false;
    }
    if (this.saldo.alcanza(valor)) return true;
    const recarga = await pagina.alertaProvider.confirmacion({
      titulo: 'Saldo insuficiente',
      mensaje,
      textoBotonOk: 'Recargar saldo',
      textoBotonCancel: 'Cancelar',
    });
    if (recarga) await this.recargaSaldo.abrir(pagina, { sinPregunta: true });
    else void pagina.navCtrl.setRoot('InicioPage');
    return false;
  }
}
