import { booleanAttribute, Component, EventEmitter, Input, Output, ViewChild } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { OpcionesCodigo, PasoCodigoComponent } from 'src/components/paso-codigo/paso-codigo';
import { ReposoComponent } from 'src/components/reposo/reposo';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';

/**
 * The frame of a summary before a purchase, or of a result. It can include the step for a one-time code.
 *
 *   <kx-resumen titulo="Chance" [lineas]="…" boton="Pagar" [codigo]="…" (aceptar)="…" (cancelar)="…">
 *     <p>This text appears below the rows.</p>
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
  /** An icon beside the title. The header with the balance doesn't show it. */
  @Input() iconoOrbelaPlus?: string;
  @Input({ transform: booleanAttribute }) conSaldo = false;
  @Input({ transform: booleanAttribute }) conMenu = false;
  /** A picture above the rows, such as an operator's logo. */
  @Input() imagen?: string;
  @Input() encabezado = '';
  @Input() subtitulo = '';
  @Input() lineas: readonly Fila[] = [];
  @Input() boton = 'Pagar';
  /** Without a text, there is no second button. */
  @Input() botonCancelar = 'Cancelar';
  @Input() habilitado = true;
  /** Adds the step for a one-time code. `aceptar` is only emitted when the customer has passed this step. */
  @Input() codigo?: OpcionesCodigo;

  /** Emits true if the summary had a code step and the customer has passed it, and false if it had none. */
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
