import { inject, Injectable } from '@angular/core';
import { contex, write } from 'src/nucleo/contex';
import { formatearNumeroMonedaDecimas, formatearSaldo, monedaConComas } from './formatos';
import { TabsProvider } from './inicio/tabs';
import { pideOtraSesion } from './respuesta-error';

type Monto = string | number | null | undefined;

const PRIMERA_ESPERA = 2000;
const ESPERA_MAXIMA = 60_000;

/**
 * The wallet's balance. The headers of many pages show it. An unknown balance is shown without a number,
 * because customers would believe an old one or "$0".
 */
@Injectable({ providedIn: 'root' })
export class Saldo {
  private readonly tabsProvider = inject(TabsProvider);
  /**
   * Changes with each new balance, and whenever the balance becomes uncertain. Answers to older requests are
   * then ignored.
   */
  private ultimaNoticia = {};

  get disponible(): string | undefined {
    return formatearSaldo(contex.saldo_actual) || undefined;
  }

  /** The title of pages that show the balance instead of a name. */
  get comoTitulo(): string {
    return `Saldo: ${monedaConComas(this.disponible) || '$'}`;
  }

  /** Tells whether the balance covers an amount. If the balance is unknown, the back end decides. */
  alcanza(valor: number): boolean {
    return !this.disponible || Number(contex.saldo_actual) >= valor;
  }

  /** The amount that pending transactions block. Not shown if the balance is unknown or $0. */
  get congelado(): string | undefined {
    const { disponible } = this;
    const { saldo_congelado } = contex;
    if (!disponible || disponible === '$0' || !(Number(saldo_congelado) > 0)) return undefined;
    return formatearNumeroMonedaDecimas(saldo_congelado);
  }

  /** Stores a new balance. If an answer contains none, the app asks the back end. */
  anotar(disponible: Monto, congelado?: Monto): void {
    if (disponible === undefined || disponible === null) return void this.preguntar();
    this.ultimaNoticia = {};
    write('saldo_actual', disponible || 0);
    if (congelado !== undefined) write('saldo_congelado', congelado ?? '');
  }

  /**
   * Call this method before a request. The returned function stores the balance from the answer, unless the
   * balance has changed or become uncertain in the meantime.
   */
  alLlegar(): (disponible: Monto, congelado: Monto) => void {
    const { ultimaNoticia } = this;
    return (...montos) => {
      if (ultimaNoticia === this.ultimaNoticia) this.anotar(...montos);
    };
  }

  /**
   * Asks the back end for the balance, because the last known one may be wrong. The request is repeated until
   * an answer contains the balance.
   */
  async preguntar(): Promise<void> {
    const sesion = contex;
    const { numero = '' } = sesion;
    const pregunta = (this.ultimaNoticia = {});
    // The loop stops if a newer balance has arrived, if `preguntar` runs again or if the session has ended.
    const sigue = () => sesion === contex && pregunta === this.ultimaNoticia;
    let terminada = false;
    write('saldo_actual', '');
    for (let espera = PRIMERA_ESPERA; sigue(); espera = Math.min(2 * espera, ESPERA_MAXIMA)) {
      const inicio = await this.tabsProvider
        .funInitPantallaInicio({ numero }, { alFondo: true, aTodos: true })
        .catch((fallo: unknown) => {
          terminada = pideOtraSesion(fallo);
          return undefined;
        });
      if (terminada || !sigue()) return;
      if (inicio?.saldo !== undefined) return this.anotar(inicio.saldo, inicio.saldoCongelado);
      await new Promise((seguir) => setTimeout(seguir, espera));
    }
  }
}
