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

  ngOnChanges({ lugar }: SimpleChanges): void {
    if (!lugar) return;
    this.departamentoElegido = false;
    this.traerCiudadesGuardadas({ callada: true });
  }

  etiqueta(nombre: string, forma: Forma | undefined): string {
    return nombre + (forma === 'opcional' ? this.marcaOpcional : ' *');
  }

  elegirDepartamento(departamento: IdNombre): void {
    this.departamentoElegido = true;
    void this.traerCiudades(departamento);
  }

  /**
   * Who lacks only the city finds those of the stored department. The app asks for them by itself: no
   * failure is told before the customer's own tap.
   */
  traerCiudadesGuardadas({ callada = false } = {}): void {
    const { departamento, ciudad } = this.lugar;
    const { elegida } = departamento;
    const seElige = this.formaCiudad && this.formaCiudad !== 'fija' && !this.departamentoElegido;
    if (!seElige || !elegida?.id || ciudad.opciones.length) return;
    // It stays on record whether they come or not.
    void this.traerCiudades(elegida, callada).then(() => (departamento.elegida ??= elegida));
  }

  private async traerCiudades(departamento: IdNombre, callada = false): Promise<void> {
    try {
      await this.lugar.departamento.elegir(departamento);
    } catch (fallo) {
      if (!callada) this.fallo.emit(fallo);
    }
  }
}
