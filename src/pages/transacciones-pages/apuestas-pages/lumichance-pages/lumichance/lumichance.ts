/*
 * Gathers the lottery, number, series and amount of a bet and passes them to `irAlChance`.
 * Choosing a game mode starts the loading of the mode codes, and from then on `reglas` derives the
 * allowed number of digits and whether a series is asked for. The fields depend on each other: a
 * new number discards the series, and emptying the form goes through the same method.
 */
import { Component, inject } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Loteria, ModoJuego, ValorFijo } from 'src/services/apuestas/juegos-registros';
import { PaginaIncentivo } from 'src/services/apuestas/pagina-incentivo';
import { LUMICHANCE } from 'src/services/apuestas/piernas';
import { aPesos, formatearNumeroMoneda } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { CodigosModos, reglasDeModo, ReglasModo, Serie, SERIES } from './reglas-modo';

/**
 * The form for a Lumichance bet: a number on one lottery, with one series or with all of them. It is sold
 * together with a Chance bet.
 */
@Component({
  selector: 'page-lumichance',
  imports: [FORMULARIO],
  templateUrl: './lumichance.html',
})
export class LumichancePage extends PaginaIncentivo {
  private readonly mensajes = inject(MensajesParametrizables);
  override readonly juego = LUMICHANCE;
  protected override tenEnCuenta = '';
  /** Missing until the texts have been loaded. The rules for the number depend on these codes. */
  codigos?: CodigosModos;

  varLoteria?: Loteria;
  varNumero = '';
  varSerie?: Serie;
  varValorFormato = '';
  /** The chosen amount, for modes with fixed amounts. */
  varObjValor?: ValorFijo;
  readonly importeDe = ({ valor }: ValorFijo) => formatearNumeroMoneda(valor);
  readonly series = SERIES;

  /**
   * Computed on each read, so it follows the mode and its details without a copy that could become
   * stale. Until the codes, the mode and the details are all there, the limits are 0.
   */
  get reglas(): ReglasModo {
    const { codigos, varChance, detalle } = this;
    if (!codigos || !varChance || !detalle) return { minimo: 0, maximo: 0, llevaSerie: true };
    return reglasDeModo(codigos, varChance, detalle);
  }

  override funHabilitarLoterias(modo: ModoJuego): void {
    super.funHabilitarLoterias(modo);
    // Once the codes are there, a change of mode doesn't load them again from here. After a failed
    // load they are still missing, so the next choice of a mode tries again.
    if (!this.codigos) void this.cargarTextos();
  }

  funCambiaNumero(numero: string): void {
    this.varNumero = numero;
    this.varSerie = undefined;
  }

  funContinuar(): void {
    const { varLoteria, varNumero, varSerie, varObjValor, varValorFormato } = this;
    if (!varLoteria) return;
    // The series becomes the last digit of the number: "123" with series "4" is sent as "1234",
    // and without a series "123" is sent as it is. A fixed amount takes precedence over the typed
    // one.
    this.irAlChance({
      loterias: [varLoteria],
      numeros: [varNumero + (varSerie?.nombre ?? '')],
      valor: varObjValor?.valor ?? aPesos(varValorFormato),
      valorFijo: varObjValor,
    });
  }

  protected override vaciar(): void {
    this.varLoteria = undefined;
    this.varValorFormato = '';
    this.varObjValor = undefined;
    // Also clears the series.
    this.funCambiaNumero('');
  }

  protected override cargarTextos(): Promise<void> {
    const numeros = { sinSerie: 114, conSerie: 115, tenEnCuenta: 135 };
    const cargar = async () => {
      const { sinSerie, conSerie, tenEnCuenta } = await this.mensajes.textos(numeros);
      this.codigos = { sinSerie: sinSerie.mensaje, conSerie: conSerie.mensaje };
      this.tenEnCuenta = tenEnCuenta.mensaje;
    };
    return this.intentar(cargar);
  }
}
