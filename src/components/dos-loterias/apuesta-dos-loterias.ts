import { Directive, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { CampoOpcionComponent } from 'src/components/campo-opcion/campo-opcion';
import { FormularioComponent } from 'src/components/formulario/formulario';
import { JugadaComponent, Rotulos } from 'src/components/jugada/jugada';
import { JuegoDosLoterias } from 'src/services/apuestas/dos-loterias';
import { Loteria } from 'src/services/apuestas/juegos-registros';
import { PaginaJuego } from 'src/services/apuestas/pagina-juego';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';

/** What `apuesta-dos-loterias.html` shows. */
export const PIEZAS_APUESTA = [
  AyudaComponent,
  CampoOpcionComponent,
  FormsModule,
  FormularioComponent,
  JugadaComponent,
];

const SIN_NUMEROS = ['', '', '', '', ''];

/** Where a chance on two lotteries is put together; its page adds the game's record. */
@Directive()
export abstract class ApuestaDosLoterias extends PaginaJuego {
  private readonly mensajes = inject(MensajesParametrizables);
  abstract override readonly juego: JuegoDosLoterias;

  loterias: Loteria[] = [];
  numeros = SIN_NUMEROS;
  rotulos: Rotulos = {
    loterias: '',
    ayudaLoterias: 88,
    numeros: 'Digita los números de tu apuesta',
    ayudaNumeros: 89,
  };

  /** A single mode that is chosen from the start is no choice. */
  get eligeModo(): boolean {
    return !this.juego.modoInicial || (this.listadoSubProductos ?? []).length > 1;
  }

  override ionViewWillEnter(): void {
    super.ionViewWillEnter();
    void this.mensajes.textosOpcionales({ loterias: 85 }).then(({ loterias }) => {
      this.rotulos = { ...this.rotulos, loterias: loterias.mensaje };
    });
  }

  funContinuar(): void {
    this.irAlResumen({ loterias: this.loterias, numeros: this.numeros });
  }

  protected override vaciar(): void {
    this.loterias = [];
    this.numeros = SIN_NUMEROS;
  }
}
