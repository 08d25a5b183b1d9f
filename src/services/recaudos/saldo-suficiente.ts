import { inject, Injectable } from '@angular/core';
import type { PaginaBase } from 'src/services/pagina-base';
import { RecargaSaldo } from 'src/services/pasarelas/recarga-saldo';
import { Saldo } from 'src/services/saldo';

/** The notice if the wallet isn't among the available payment methods. */
export const SIN_MEDIO = {
  titulo: 'Infomación',
  mensaje: 'Por favor seleccionar un medio de pago y vuelve a intentarlo',
};

/** For purchases that only the wallet can pay. Offers a top-up if the balance is too low. */
@Injectable({ providedIn: 'root' })
export class SaldoSuficiente {
  private readonly recargaSaldo = inject(RecargaSaldo);
  private readonly saldo = inject(Saldo);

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
