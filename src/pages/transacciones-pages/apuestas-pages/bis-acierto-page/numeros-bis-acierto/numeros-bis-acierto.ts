/*
 * Builds the middle part of the bet on top of the lotteries from the page before. The choice of
 * digits comes first: it empties the numbers, preselects an amount and sets what the random
 * numbers are made from. An empty text marks a number still to be entered. At the end, the whole
 * bet goes to the summary page.
 */
import { Component, Input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { flashOutline } from 'ionicons/icons';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { ModuloLoteriasOpcionesComponent } from 'src/components/loterias-opciones/loterias-opciones';
import { constantesProviders } from 'src/nucleo/constantes';
import { CifrasBA, LoteriaBA, ValorBA } from 'src/services/apuestas/bis-acierto';
import { numeroAlAzar } from 'src/services/apuestas/numeros';
import { numeroConComas } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';

const LUGARES = ['Primer', 'Segundo', 'Tercer', 'Cuarto', 'Quinto'];
/**
 * Each reset uses this same array, so `numeros` must be replaced and not changed in place.
 */
const SIN_NUMEROS = LUGARES.map(() => '');

/** The second page of a Bis Acierto bet asks for five numbers, how many digits they have, and the amount. */
@Component({
  selector: 'page-numeros-bis-acierto',
  imports: [AyudaComponent, FORMULARIO, IonButton, IonIcon, ModuloLoteriasOpcionesComponent],
  templateUrl: './numeros-bis-acierto.html',
})
export class NumerosBAPage extends PaginaBase {
  static readonly necesita = ['loteriaSelect', 'listadocifras'];
  readonly juego = constantesProviders.BIS_ACIERTO;

  @Input({ required: true }) loteriaSelect!: LoteriaBA[];
  @Input({ required: true }) listadocifras!: CifrasBA[];

  selectCifra?: CifrasBA;
  selectValor?: ValorBA;
  numeros = SIN_NUMEROS;

  readonly lugares = LUGARES;
  readonly iconoAzar = flashOutline;
  readonly importeDe = ({ valor }: ValorBA) => numeroConComas(valor);

  /**
   * Counts the fields that are still empty, not the filled ones: ['012', '', '', '345', '678']
   * gives 2.
   */
  get numbersCount(): number {
    return this.numeros.filter((numero) => !numero).length;
  }

  funSelectCifras(cifra: CifrasBA): void {
    this.selectCifra = cifra;
    // Numbers entered for another digit count wouldn't fit the new one, so a new choice discards
    // them all.
    this.numeros = SIN_NUMEROS;
    // Preselects the first amount of this option, or none if its list is empty.
    this.selectValor = cifra.listadoValoresApuesta[0];
  }

  cambiarNumero(lugar: number, numero: string): void {
    this.numeros = this.numeros.map((otro, i) => (i === lugar ? numero : otro));
  }

  /** Fills the empty fields with random numbers. Numbers that the customer has already entered stay. */
  funGenerateAllNumber(): void {
    const { selectCifra } = this;
    if (!selectCifra) {
      void this.alertaProvider.alerta({ mensaje: 'Debes tener seleccionada una cifra' });
      return;
    }
    // Only an empty text counts as missing. A number such as '000' is a filled text and stays.
    this.numeros = this.numeros.map((numero) => numero || numeroAlAzar(selectCifra.valor));
  }

  funIrResumen(): void {
    // The new names are the ones that `ResumenBAPage` lists in `necesita`.
    const { loteriaSelect, selectCifra: cifraSeleccionada, numeros, selectValor: valor } = this;
    const apuesta = { loteriaSelect, cifraSeleccionada, numeros, valor };
    void this.paso(() => this.navCtrl.push('ResumenBAPage', apuesta));
  }
}
