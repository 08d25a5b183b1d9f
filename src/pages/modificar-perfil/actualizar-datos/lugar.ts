import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, NgForm } from '@angular/forms';
import { Id } from '../../../app/contex';
import { CiudadUsuario } from '../../../services/perfil/actualizar-datos';
import { CascadaCiudades } from '../../../services/cascada-ciudades';
import { IdNombre } from '../../../services/registros';
import { Forma } from './campos-perfil';
import { EleccionComponent } from './eleccion';

/** The department and the city of one of the places in a profile. */
@Component({
  selector: 'kx-lugar',
  imports: [EleccionComponent],
  templateUrl: './lugar.html',
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class LugarComponent {
  /** The ending of the names of both fields. */
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) titulo = '';
  @Input({ required: true }) guardado!: CiudadUsuario;
  @Input({ required: true }) cascada!: CascadaCiudades;
  @Input({ required: true }) departamentos: IdNombre[] = [];
  @Input({ required: true }) formaDepartamento: Forma | undefined;
  @Input({ required: true }) formaCiudad: Forma | undefined;
  /** What follows the name of a field that may stay empty. */
  @Input() marcaOpcional = ' *';
  @Output() readonly fallo = new EventEmitter<unknown>();

  /** A stored department brings no cities: only one chosen here does. */
  departamentoElegido = false;

  etiqueta(nombre: string, forma: Forma | undefined): string {
    return nombre + (forma === 'opcional' ? this.marcaOpcional : ' *');
  }

  elegirDepartamento(id: Id): void {
    this.departamentoElegido = true;
    this.cascada.elegirDepartamento(id).catch((fallo: unknown) => this.fallo.emit(fallo));
  }
}
