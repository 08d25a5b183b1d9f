import { booleanAttribute, Component, EventEmitter, Input, Output, ViewChild } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { OpcionesCodigo, PasoCodigoComponent } from 'src/components/paso-codigo/paso-codigo';
import { ReposoComponent } from 'src/components/reposo/reposo';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';

/**
 * The last page before something is bought or sent, and the one that shows a
 * result: rows of label and value, notes below them, perhaps a one-time code.
 *
 *   <kx-resumen titulo="Chance" [lineas]="…" boton="Pagar" [codigo]="…" (aceptar)="…" (cancelar)="…">
 *     <p>What stands below the rows.</p>
 *   </kx-resumen>
 */
@Component({
  selector: 'kx-resumen',
  imports: [FilasComponent, PaginaComponent, PasoCodigoComponent, ReposoComponent],
  templateUrl: './resumen.html',
  host: { class: 'con-pie' },
})
export class ResumenComponent extends PaginaBase {
  @ViewChild(PasoCodigoComponent) private pasoCodigo?: PasoCodigoComponent;

  @Input({ required: true }) titulo = '';
  /** Stands beside the title of the plain header. */
  @Input() iconoOrbelaPlus?: string;
  @Input({ transform: booleanAttribute }) conSaldo = false;
  @Input({ transform: booleanAttribute }) conMenu = false;
  /** Whose product it is, such as an operator's logo. */
  @Input() imagen?: string;
  @Input() encabezado = '';
  @Input() subtitulo = '';
  @Input() lineas: readonly Fila[] = [];
  @Input() boton = 'Pagar';
  /** None leaves the button out. */
  @Input() botonCancelar = 'Cancelar';
  @Input() habilitado = true;
  /** Adds the step that asks for a one-time code. `aceptar` fires once the code has been accepted. */
  @Input() codigo?: OpcionesCodigo;

  /** Its value tells whether the summary had a code step, which has then let the customer pass. */
  @Output() readonly aceptar = new EventEmitter<boolean>();
  @Output() readonly cancelar = new EventEmitter<void>();

  get listo(): boolean {
    const escritos = this.pasoCodigo?.valor.length ?? 0;
    return this.habilitado && escritos >= (this.codigo?.minimo ?? 0);
  }

  confirmar(): void {
    void this.paso(async () => {
      const { pasoCodigo } = this;
      if (!pasoCodigo || (await pasoCodigo.comprobar())) this.aceptar.emit(!!pasoCodigo);
    });
  }
}
