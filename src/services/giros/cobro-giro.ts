import { inject, Injectable } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { ModalController } from 'src/plataforma/modales';
import type { PaginaBase } from 'src/services/pagina-base';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';
import { DiasConsulta, GiroRecibido } from './giro-deposito';

const SUBPRODUCTO_DEPOSITO = 79;

/** The way of a received giro into the wallet, from the list and from its detail. */
@Injectable({ providedIn: 'root' })
export class CobroGiro {
  private readonly modales = inject(ModalController);

  /** Whether it was paid. A refused payment leads home. */
  async cobrar(
    pagina: PaginaBase,
    giro: Pick<GiroRecibido, 'pin' | 'valor'>,
    { fechaIni, fechaFin }: DiasConsulta,
  ): Promise<boolean> {
    // Not one that a notice closes: after a wrong code the customer tries again.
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
