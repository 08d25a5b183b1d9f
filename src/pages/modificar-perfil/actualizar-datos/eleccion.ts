import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, FormsModule, NgForm } from '@angular/forms';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { Id } from '../../../app/contex';
import { CampoComponent } from '../../../components/campo/campo';
import { IdNombre } from '../../../services/registros';
import { Forma } from './campos-perfil';
import { DatoFijoComponent } from './dato-fijo';

/** A field chosen from a list by its id, or the stored name of what was chosen before. */
@Component({
  selector: 'kx-eleccion',
  imports: [CampoComponent, DatoFijoComponent, FormsModule, IonSelect, IonSelectOption],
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
  @Input() guardado: string | null = '';
  @Input() opciones: IdNombre[] = [];
  @Input() deshabilitada = false;
  @Input() elegida?: Id;
  @Output() readonly elegidaChange = new EventEmitter<Id>();
}
