import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { IdNombre } from 'src/services/registros';
import { Forma } from './campos-perfil';

/** A field with an option list. If it is locked, it only shows the stored name. */
@Component({
  selector: 'kx-eleccion',
  imports: [FORMULARIO],
  templateUrl: './eleccion.html',
})
export class EleccionComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  /** The heading of the option list. */
  @Input() titulo = '';
  @Input() cancelar = 'Cancelar';
  @Input({ required: true }) forma: Forma | undefined;
  @Input() opciones: IdNombre[] = [];
  @Input() bloqueado = false;
  @Input() valor?: IdNombre;
  @Output() readonly valorChange = new EventEmitter<IdNombre>();
}
