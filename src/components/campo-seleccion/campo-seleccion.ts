import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, FormsModule, NgForm } from '@angular/forms';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { CampoComponent } from 'src/components/campo/campo';
import { Id } from 'src/nucleo/contex';
import { IdNombre } from 'src/services/registros';

/** A choice of a form, made by the id of an option. */
@Component({
  selector: 'kx-campo-seleccion',
  imports: [CampoComponent, FormsModule, IonSelect, IonSelectOption],
  templateUrl: './campo-seleccion.html',
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class CampoSeleccionComponent {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  /** Heads the list of options. */
  @Input() titulo?: string;
  /** The button that closes the list without a choice. */
  @Input() cancelar = 'Cerrar';
  @Input() requerida = true;
  @Input() opciones: IdNombre[] = [];
  @Input() bloqueada = false;
  @Input() elegida?: Id;
  /** A choice of the user's, never a value that the page sets. */
  @Output() readonly elegidaChange = new EventEmitter<Id>();
}
