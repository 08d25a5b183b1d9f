/*
 * Asks the back end for the result of one chosen lottery on one draw date and turns the answer
 * into labelled rows. The lotteries come in through `listaLoterias`, the date starts at the
 * current day, and `funConsultarResultado` reads both choices and fills `resultado`.
 */
import { Component, inject, Input } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { contex } from 'src/nucleo/contex';
import { Loteria } from 'src/services/apuestas/juegos-registros';
import { ResultadosLoteriaProvider } from 'src/services/consultas/resultados-loteria';
import { diaActual, enDiaMesAnio } from 'src/services/fechas';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';

/** Shows the result of a lottery on a date. */
@Component({
  selector: 'page-resultados-loteria',
  imports: [FORMULARIO, FilasComponent],
  templateUrl: './resultados-loteria.html',
})
export class ResultadosLoteriaPage extends PaginaBase {
  private readonly resultadosLoteriaProvider = inject(ResultadosLoteriaProvider);

  @Input() listaLoterias: Omit<Loteria, 'nombreCorto'>[] = [];
  varLoteria?: Omit<Loteria, 'nombreCorto'>;
  varFechaSorteo = diaActual();
  /** The result on screen. Empty while a request is running. */
  resultado: Fila[] = [];

  funConsultarResultado(): void {
    // Local constants fix the choices for this request, even if the form changes while it runs.
    // They also let the check below hold inside the async function.
    const { varLoteria, varFechaSorteo } = this;
    if (!varLoteria) return;
    // Cleared before the request, so if it fails, the rows of an earlier query don't remain beside
    // the new choice.
    this.resultado = [];
    void this.paso(async () => {
      const { nombre, fechaSorteo, numeroGanador, serie } =
        await this.resultadosLoteriaProvider.funResultadoLoteria({
          colaboradorId: contex.colaborador_id,
          codigoLoteriaColaborador: varLoteria.codigoLoteriaColaborador,
          fechaSorteo: enDiaMesAnio(varFechaSorteo),
        });
      this.resultado = [
        { etiqueta: 'LOTERIA:', valor: nombre },
        { etiqueta: 'FECHA SORTEO:', valor: fechaSorteo },
        { etiqueta: 'NUMERO:', valor: numeroGanador },
        { etiqueta: 'SERIE:', valor: serie },
      ];
    });
  }
}
