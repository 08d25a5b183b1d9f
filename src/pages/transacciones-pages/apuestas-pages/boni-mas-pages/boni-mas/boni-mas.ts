import { Component, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { BONIMAS } from 'src/services/apuestas/boni-mas';
import { Loteria, VentaCruzada } from 'src/services/apuestas/juegos-registros';
import { PaginaJuego } from 'src/services/apuestas/pagina-juego';

/** The form for a Bonimas bet: one number on one or more lotteries. */
@Component({
  selector: 'page-boni-mas',
  imports: [FORMULARIO],
  templateUrl: './boni-mas.html',
})
export class BonimasPage extends PaginaJuego {
  override readonly juego = BONIMAS;
  /** Set if the app offered this game after another sale. */
  @Input() ventaCruzada?: VentaCruzada;

  varLoterias: Loteria[] = [];
  varNumero = '';
  /** The number field stays enabled when the customer changes the lotteries afterwards. */
  conNumero = false;

  funHabilitarNumeros(loterias: Loteria[]): void {
    this.varLoterias = loterias;
    this.conNumero = true;
  }

  funContinuar(): void {
    const { varLoterias, varNumero, ventaCruzada } = this;
    this.irAlResumen({ loterias: varLoterias, numeros: [varNumero], ventaCruzada });
  }

  protected override vaciar(): void {
    this.varLoterias = [];
    this.varNumero = '';
  }
}
