import { inject, Injectable } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { ModalController } from 'src/plataforma/modales';
import type { PaginaBase } from 'src/services/pagina-base';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';
import { DiasConsulta, GiroRecibido } from './giro-deposito';

const SUBPRODUCTO_DEPOSITO = 79;

/** Pays a received giro into the customer's wallet. */
@Injectable({ providedIn: 'root' })
export class CobroGiro {
  private readonly modales = inject(ModalController);

  /** Returns true if the giro was paid. If the back end rejects the payment, the home page opens. */
  async cobrar(
    pagina: PaginaBase,
    giro: Pick<GiroRecibido, 'pin' | 'valor'>,
    { fechaIni, fechaFin }: DiasConsulta,
  ): Promise<boolean> {
    // Notices don't close a modal that is opened like this. After the notice about a wrong code, the customer
    // can try again.
    const modal = this.modales.abrir('ConfirmarCodigoGiroDepositoPage', {
      pin: giro.pin,
      valor: giro.valor,
      fechaIni,
      fechaFin,
      ...lugarDeVenta(),
      subproductoId: SUBPRODUCTO_DEPOSITO,
      saldoAnterior: contex.saldo_actual,
    });
    return (await modal.cierre) === true;
  }
}
