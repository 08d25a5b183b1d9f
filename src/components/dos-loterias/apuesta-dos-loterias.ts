import { Component, Directive, inject, Input, ViewChild } from '@angular/core';
import { FormsModule, NgForm } from '@angular/forms';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { CampoOpcionComponent } from 'src/components/campo-opcion/campo-opcion';
import { FormularioComponent } from 'src/components/formulario/formulario';
import { JugadaComponent, Rotulos } from 'src/components/jugada/jugada';
import { JuegoDosLoterias } from 'src/services/apuestas/dos-loterias';
import { Loteria } from 'src/services/apuestas/juegos-registros';
import { PaginaJuego } from 'src/services/apuestas/pagina-juego';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';

const SIN_NUMEROS = ['', '', '', '', ''];

/** The template of every page that extends `ApuestaDosLoterias`. */
@Component({
  selector: 'kx-apuesta-dos-loterias',
  imports: [
    AyudaComponent,
    CampoOpcionComponent,
    FormsModule,
    FormularioComponent,
    JugadaComponent,
  ],
  templateUrl: './apuesta-dos-loterias.html',
  host: { class: 'con-pie' },
})
export class ApuestaDosLoteriasComponent {
  @Input({ required: true }) pagina!: ApuestaDosLoterias;
  @ViewChild(NgForm) readonly formulario!: NgForm;
}

/**
 * The base class for the form of a Chance bet on two lotteries. A page adds the record of its game and shows
 * `<kx-apuesta-dos-loterias [pagina]="this" />`.
 */
@Directive()
export abstract class ApuestaDosLoterias extends PaginaJuego {
  private readonly mensajes = inject(MensajesParametrizables);
  abstract override readonly juego: JuegoDosLoterias;
  @ViewChild(ApuestaDosLoteriasComponent) private vista!: ApuestaDosLoteriasComponent;

  loterias: Loteria[] = [];
  numeros = SIN_NUMEROS;
  rotulos: Rotulos = {
    loterias: '',
    ayudaLoterias: 88,
    numeros: 'Digita los números de tu apuesta',
    ayudaNumeros: 89,
  };

  /**
   * Tells whether to show the field for the mode. The field is hidden if the page has already chosen the only
   * mode of the game. It is visible while the modes are loading, because a field that appears later would move
   * the fields below it.
   */
  get eligeModo(): boolean {
    return !this.juego.modoInicial || this.listadoSubProductos?.length !== 1;
  }

  protected override async cargarTextos(): Promise<void> {
    const { loterias } = await this.mensajes.textosOpcionales({ loterias: 85 });
    this.rotulos = { ...this.rotulos, loterias: loterias.mensaje };
  }

  funContinuar(): void {
    this.irAlResumen({ loterias: this.loterias, numeros: this.numeros });
  }

  protected override vaciar(): void {
    this.loterias = [];
    this.numeros = SIN_NUMEROS;
    // Without this, the emptied fields would show errors.
    this.vista.formulario.form.markAsUntouched();
  }
}
