import { inject, Injectable } from '@angular/core';
import { contex, write } from 'src/nucleo/contex';
import { formatearNumeroMonedaDecimas, formatearSaldo, monedaConComas } from './formatos';
import { TabsProvider } from './inicio/tabs';
import { pideOtraSesion } from './respuesta-error';

type Monto = string | number | null | undefined;

const PRIMERA_ESPERA = 2000;
const ESPERA_MAXIMA = 60_000;

/**
 * The wallet's balance. Whoever learns of a new one tells it here, and every header
 * shows it. One that isn't known has no figure: "$0" and an old one would be believed.
 */
@Injectable({ providedIn: 'root' })
export class Saldo {
  private readonly tabsProvider = inject(TabsProvider);
  /** The latest balance, or doubt about it: what was asked for before that is old. */
  private ultimaNoticia = {};

  get disponible(): string | undefined {
    return formatearSaldo(contex.saldo_actual) || undefined;
  }

  /** For the pages whose header has it in place of their name. */
  get comoTitulo(): string {
    return `Saldo: ${monedaConComas(this.disponible) || '$'}`;
  }

  /** Whether it pays for something. Where it isn't known, the back end decides. */
  alcanza(valor: number): boolean {
    return !this.disponible || Number(contex.saldo_actual) >= valor;
  }

  /** What a pending transaction holds back; it shows only beside an available balance. */
  get congelado(): string | undefined {
    const { disponible } = this;
    const { saldo_congelado } = contex;
    if (!disponible || disponible === '$0' || !(Number(saldo_congelado) > 0)) return undefined;
    return formatearNumeroMonedaDecimas(saldo_congelado);
  }

  /** An answer without a balance leaves the old one in doubt. */
  anotar(disponible: Monto, congelado?: Monto): void {
    if (disponible === undefined || disponible === null) return void this.preguntar();
    this.ultimaNoticia = {};
    write('saldo_actual', disponible || 0);
    if (congelado !== undefined) write('saldo_congelado', congelado ?? '');
  }

  /** Notes a balance that is about to be asked for, unless there is a newer one when it comes. */
  alLlegar(): (disponible: Monto, congelado: Monto) => void {
    const { ultimaNoticia } = this;
    return (...montos) => {
      if (ultimaNoticia === this.ultimaNoticia) this.anotar(...montos);
    };
  }

  /**
   * After an operation whose end nobody knows: the back end is asked until it tells the balance, or
   * has ended the session, as for a newer one in another window.
   */
  async preguntar(): Promise<void> {
    const sesion = contex;
    const { numero = '' } = sesion;
    const pregunta = (this.ultimaNoticia = {});
    // Another answer may have brought a newer one, or another operation put it in doubt again.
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
