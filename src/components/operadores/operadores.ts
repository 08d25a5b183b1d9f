import { Component, EventEmitter, Input, Output } from '@angular/core';
import { MosaicoComponent } from 'src/components/mosaico/mosaico';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { imagenOperador } from 'src/services/recargas/operadores';
import { Operador } from 'src/services/recargas/transacciones-recargas';

/** The page that asks whose customer something is bought for. */
@Component({
  selector: 'kx-operadores',
  imports: [MosaicoComponent, PaginaComponent],
  template: `
    <kx-pagina titulo="Operadores" conSaldo [vuelveAInicio]="vuelveAInicio">
      <h2>Elige un operador.</h2>
      <kx-mosaico
        [opciones]="conNombre"
        [imagen]="imagenOperador"
        [elegida]="elegido"
        (elegir)="elegido = $event; elegir.emit($event)"
      />
    </kx-pagina>
  `,
  host: { class: 'con-pie' },
})
export class OperadoresComponent<O extends Operador> {
  /** Those without a name are left out: nobody would know what he buys. */
  @Input({ required: true }) set operadores(operadores: readonly O[] | undefined) {
    this.conNombre = operadores?.filter(({ nombre }) => nombre);
  }
  @Input() vuelveAInicio = false;
  @Output() readonly elegir = new EventEmitter<O>();

  conNombre?: readonly O[];
  elegido?: O;
  readonly imagenOperador = imagenOperador;
}
