import { Component, EventEmitter, Input, OnChanges, Output, SimpleChanges } from '@angular/core';
import { EleccionCiudad } from 'src/services/agencias-ciudade';
import { IdNombre } from 'src/services/registros';
import { Forma } from './campos-perfil';
import { EleccionComponent } from './eleccion';

/** The department and the city of one of the places in a profile. */
@Component({
  selector: 'kx-lugar',
  imports: [EleccionComponent],
  templateUrl: './lugar.html',
})
export class LugarComponent implements OnChanges {
  /** The ending of the names of both fields. */
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) titulo = '';
  @Input({ required: true }) lugar!: EleccionCiudad;
  @Input({ required: true }) departamentos: IdNombre[] = [];
  @Input({ required: true }) formaDepartamento: Forma | undefined;
  @Input({ required: true }) formaCiudad: Forma | undefined;
  /** What follows the name of a field that may stay empty. */
  @Input() marcaOpcional = ' *';
  @Output() readonly fallo = new EventEmitter<unknown>();

  /** Then its city must be chosen too; a stored one without cities keeps nobody from saving. */
  departamentoElegido = false;

  /** Who lacks only the city finds those of the stored department. */
  ngOnChanges({ lugar }: SimpleChanges): void {
    const { elegida } = this.lugar.departamento;
    const faltaCiudad = this.formaCiudad && this.formaCiudad !== 'fija';
    if (lugar && faltaCiudad && elegida?.id) this.traerCiudades(elegida);
  }

  etiqueta(nombre: string, forma: Forma | undefined): string {
    return nombre + (forma === 'opcional' ? this.marcaOpcional : ' *');
  }

  elegirDepartamento(departamento: IdNombre): void {
    this.departamentoElegido = true;
    this.traerCiudades(departamento);
  }

  private traerCiudades(departamento: IdNombre): void {
    this.lugar.departamento.elegir(departamento).catch((fallo: unknown) => this.fallo.emit(fallo));
  }
}
