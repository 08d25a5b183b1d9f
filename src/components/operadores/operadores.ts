import { Component, EventEmitter, Input, Output } from '@angular/core';
import { imagenOperador } from '../../services/recargas/operadores';
import { Operador } from '../../services/recargas/transacciones-recargas';
import { MosaicoComponent } from '../mosaico/mosaico';
import { PaginaComponent } from '../pagina/pagina';

/** The page that asks whose customer something is bought for. */
@Component({
  selector: 'kx-operadores',
  imports: [MosaicoComponent, PaginaComponent],
  template: `
    <kx-pagina titulo="Operadores" conSaldo [vuelveAInicio]="vuelveAInicio">
      <h2>Elige un operador.</h2>
      <kx-mosaico
        [opciones]="operadores ?? []"
        [imagen]="imagenOperador"
        [elegida]="elegido"
        (elegir)="elegido = $event; elegir.emit($event)"
      />
    </kx-pagina>
  `,
  host: { class: 'con-pie' },
})
export class OperadoresComponent<O extends Operador> {
  @Input({ required: true }) operadores: readonly O[] | undefined;
  @Input() vuelveAInicio = false;
  @Output() readonly elegir = new EventEmitter<O>();

  elegido?: O;
  readonly imagenOperador = imagenOperador;
}
