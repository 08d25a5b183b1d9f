/*
 * Loads a week of lottery results when the customer enters the page and lets them narrow the list
 * by lottery and weekday. `ionViewDidEnter` keeps the days it receives in `loteriasResultados` and
 * derives both option lists from them. `consultarResultadosLot` later filters those same days in
 * memory, without another request, so it depends on that load having finished.
 */
import { Component, inject } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Columna, ListaRegistrosComponent } from 'src/components/lista-registros/lista-registros';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { Aperturas } from 'src/services/aperturas';
import {
  ResultadosDia,
  ResultadosLoteriaProvider,
} from 'src/services/consultas/resultados-loteria';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { diasDe, filtrarResultados, loteriasDe, Resultado } from './resultados';

interface Opcion {
  nombre: string;
  /** Missing in the options `TODAS` and `TODOS`. */
  valor?: string;
}

/**
 * With no `valor`, the filter receives undefined for this field and leaves the rows as they are.
 */
const TODAS: Opcion = { nombre: 'TODAS LAS LOTERÍAS' };
const TODOS: Opcion = { nombre: 'TODOS LOS DÍAS' };
/**
 * The name doubles as the value because the filter compares names: choosing Monday passes `LUNES`,
 * not the day's code 2.
 */
const comoOpcion = (nombre: string): Opcion => ({ nombre, valor: nombre });
/** Loading the list again creates new options. Finds the one that the customer had chosen. */
const deNuevo = (opciones: Opcion[], elegida?: Opcion) =>
  elegida && opciones.find(({ valor }) => valor === elegida.valor);

/** The lottery results of the week. */
@Component({
  selector: 'page-resultado-loterias',
  imports: [FORMULARIO, ListaRegistrosComponent, PaginaComponent],
  templateUrl: './resultado-loterias.html',
})
export class ResultadoLoteriasPage extends PaginaBase {
  static readonly conPestanas = true;
  private readonly aperturas = inject(Aperturas);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly resultadosLoteriaProvider = inject(ResultadosLoteriaProvider);

  private loteriasResultados: ResultadosDia[] = [];
  loterias = [TODAS];
  dias = [TODOS];
  varLoteria?: Opcion;
  varDia?: Opcion;
  mensaje = '';
  /**
   * Undefined until the first query, then an empty array when nothing matches.
   */
  listaResultadosLoterias?: Resultado[];
  readonly columnas: Columna<Resultado>[] = [
    { titulo: 'Lotería', valor: ({ loteriaNom }) => loteriaNom },
    { titulo: 'Día', valor: ({ fecha }) => fecha },
    { titulo: 'Resultado', valor: ({ resultado }) => resultado },
  ];

  async ionViewDidEnter(): Promise<void> {
    // Not awaited, so a slow note doesn't hold up the results.
    void this.mensajes
      .textosOpcionales({ nota: 148 })
      .then(({ nota }) => (this.mensaje = nota.mensaje));
    const alInicio = () => void this.navCtrl.setRoot('InicioPage');
    const respuesta = await this.aperturas.abrir(this, {
      operacion: (lugar) => this.resultadosLoteriaProvider.funAbrirPantallaResultados(lugar),
      alFallar: alInicio,
      rechazada: { titulo: 'LO SENTIMOS' },
      alCancelar: alInicio,
    });
    // Without a response, the lists and choices from an earlier visit stay untouched.
    if (!respuesta) return;
    this.loteriasResultados = respuesta.listaResultadosLoteriasResponseDto ?? [];
    this.loterias = [TODAS, ...loteriasDe(this.loteriasResultados).map(comoOpcion)];
    this.dias = [TODOS, ...diasDe(this.loteriasResultados).map(comoOpcion)];
    // Must run after the new lists are built. A lottery that is gone from the new list turns the
    // choice into undefined, which filters like `TODAS`.
    this.varLoteria = deNuevo(this.loterias, this.varLoteria);
    this.varDia = deNuevo(this.dias, this.varDia);
  }

  consultarResultadosLot(): void {
    this.listaResultadosLoterias = filtrarResultados(this.loteriasResultados, {
      loteria: this.varLoteria?.valor,
      dia: this.varDia?.valor,
    });
  }
}
