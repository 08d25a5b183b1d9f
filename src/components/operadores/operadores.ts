import { Component, EventEmitter, Input, Output } from '@angular/core';
import { MosaicoComponent } from 'src/components/mosaico/mosaico';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { imagenOperador } from 'src/services/recargas/operadores';
import { Operador } from 'src/services/recargas/transacciones-recargas';

/** Lets the customer choose the mobile operator of a top-up or a package. */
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
  /** Operators without a name are left out, because the customer couldn't know what they are. */
  @Input({ required: true }) set operadores(operadores: readonly O[] | undefined) {
    this.conNombre = operadores?.filter(({ nombre }) => nombre);
  }
  @Input() vuelveAInicio = false;
  @Output() readonly elegir = new EventEmitter<O>();

  conNombre?: readonly O[];
  elegido?: O;
  readonly imagenOperador = imagenOperador;
}
