import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, FormsModule, NgForm } from '@angular/forms';
import { CampoListaComponent } from 'src/components/campo-lista/campo-lista';
import { CampoComponent } from 'src/components/campo/campo';
import { IdDescripcion } from 'src/services/pqrs/datos-solicitante';

/** What the customer takes from one of the lists that come with the form of a complaint. */
@Component({
  selector: 'kx-lista-solicitud',
  imports: [CampoComponent, CampoListaComponent, FormsModule],
  template: `
    <kx-campo>
      <kx-campo-lista
        texto="descripcion"
        [name]="nombre"
        [etiqueta]="etiqueta"
        [required]="requerida"
        [opciones]="opciones"
        [ngModel]="elegida"
        (elegida)="elegidaChange.emit($event)"
      />
    </kx-campo>
  `,
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class ListaSolicitudComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() requerida = true;
  @Input({ required: true }) opciones: readonly IdDescripcion[] = [];
  @Input() elegida?: IdDescripcion;
  @Output() readonly elegidaChange = new EventEmitter<IdDescripcion>();
}
