import { inject, Injectable } from '@angular/core';
import type { PaginaBase } from 'src/services/pagina-base';
import { RecargaSaldo } from 'src/services/pasarelas/recarga-saldo';
import { Saldo } from 'src/services/saldo';

/** Told when the wallet isn't among the payment means. */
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
  async alcanza(pagina: PaginaBase, valor: number, mensaje: string): Promise<boolean> {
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
