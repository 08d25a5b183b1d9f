import { booleanAttribute, Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { AlertaProvider } from 'src/services/alerta';
import { LoteriaBA } from 'src/services/apuestas/bis-acierto';
import { TextosAyuda } from 'src/services/inicio/textos-ayuda';

/**
 * Shows lotteries as tiles. The customer can choose up to `cantLoteriasPermit` of them. `selectLoteria` marks
 * the chosen ones in the page's own records, because the page passes these records on.
 *
 *   <modulo-loterias-opciones [loteriasDisponibles]="…" [cantLoteriasPermit]="2" (funMostrarLoteriasSelect)="…" />
 */
@Component({
  selector: 'modulo-loterias-opciones',
  imports: [AyudaComponent],
  templateUrl: './loterias-opciones.html',
})
export class ModuloLoteriasOpcionesComponent {
  private readonly alertaProvider = inject(AlertaProvider);

  @Input() etiquetaOpciones = '';
  @Input() loteriasDisponibles: readonly LoteriaBA[] = [];
  @Input() cantLoteriasPermit = 0;
  @Input({ transform: booleanAttribute }) isReadOnly = false;
  /** The module of the help text. Without it, there is no help button. */
  @Input() modulo?: keyof typeof TextosAyuda;
  @Input() paso = '';
  /** Emits the chosen lotteries after each tap, in the order in which the customer chose them. */
  @Output() readonly funMostrarLoteriasSelect = new EventEmitter<{ loteriaSelect: LoteriaBA[] }>();

  private loteriaSelect: LoteriaBA[] = [];

  funSelectLoteria(loteria: LoteriaBA): void {
    if (loteria.selectLoteria) {
      loteria.selectLoteria = false;
      this.loteriaSelect = this.loteriaSelect.filter(({ id }) => id !== loteria.id);
    } else if (this.loteriaSelect.length < this.cantLoteriasPermit) {
      loteria.selectLoteria = true;
      this.loteriaSelect = [...this.loteriaSelect, loteria];
    } else {
      void this.alertaProvider.alerta({
        mensaje: `Ya tienes seleccionadas las  ${this.cantLoteriasPermit} loterías permitidas`,
      });
    }
    this.funMostrarLoteriasSelect.emit({ loteriaSelect: this.loteriaSelect });
  }
}
