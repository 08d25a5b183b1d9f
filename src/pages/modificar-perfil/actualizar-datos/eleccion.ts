import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, NgForm } from '@angular/forms';
import { CampoOpcionComponent } from 'src/components/campo-opcion/campo-opcion';
import { DatoFijoComponent } from 'src/components/dato-fijo/dato-fijo';
import { IdNombre } from 'src/services/registros';
import { Forma } from './campos-perfil';

/** A field chosen from a list, or the stored name of what was chosen before. */
@Component({
  selector: 'kx-eleccion',
  imports: [CampoOpcionComponent, DatoFijoComponent],
  templateUrl: './eleccion.html',
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class EleccionComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  /** Heads the choice dialog. */
  @Input() titulo = '';
  @Input() cancelar = 'Cancelar';
  @Input({ required: true }) forma: Forma | undefined;
  @Input() opciones: IdNombre[] = [];
  @Input() bloqueada = false;
  @Input() elegida?: IdNombre;
  @Output() readonly elegidaChange = new EventEmitter<IdNombre>();
}
