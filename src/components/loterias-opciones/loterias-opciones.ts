import { booleanAttribute, Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { AlertaProvider } from 'src/services/alerta';
import { LoteriaBA } from 'src/services/apuestas/bis-acierto';
import { TextosAyuda } from 'src/services/inicio/textos-ayuda';

/**
 * Lotteries as tiles. The customer chooses up to a number of them, or sees
 * those that are chosen. The marks stand on the records of the page, which
 * keeps them and hands them on.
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
  /** Where the help about the choice stands; without it there is none. */
  @Input() modulo?: keyof typeof TextosAyuda;
  @Input() paso = '';
  /** After each tap, in the order in which they were chosen. */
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
