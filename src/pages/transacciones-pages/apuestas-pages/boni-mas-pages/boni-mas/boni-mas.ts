import { Component, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { BONIMAS } from 'src/services/apuestas/boni-mas';
import { Loteria, VentaCruzada } from 'src/services/apuestas/juegos-registros';
import { PaginaJuego } from 'src/services/apuestas/pagina-juego';

/** One number on as many lotteries as the customer likes. */
@Component({
  selector: 'page-boni-mas',
  imports: [FORMULARIO],
  templateUrl: './boni-mas.html',
})
export class BonimasPage extends PaginaJuego {
  override readonly juego = BONIMAS;
  /** The offer that led here. */
  @Input() ventaCruzada?: VentaCruzada;

  varLoterias: Loteria[] = [];
  varNumero = '';
  /** Once open, the number stays so while the lotteries are chosen anew. */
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
