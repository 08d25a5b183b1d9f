import { Component, Input, OnChanges, SimpleChanges } from '@angular/core';
import { EleccionCiudad } from 'src/services/agencias-ciudade';
import { PaginaBase } from 'src/services/pagina-base';
import { IdNombre } from 'src/services/registros';
import { Forma } from './campos-perfil';
import { EleccionComponent } from './eleccion';

/** The department and the city of one of the places in a profile. */
@Component({
  selector: 'kx-lugar',
  imports: [EleccionComponent],
  templateUrl: './lugar.html',
})
export class LugarComponent extends PaginaBase implements OnChanges {
  /** The ending of the names of both fields. */
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) titulo = '';
  @Input({ required: true }) lugar!: EleccionCiudad;
  @Input({ required: true }) departamentos: IdNombre[] = [];
  @Input({ required: true }) formaDepartamento: Forma | undefined;
  @Input({ required: true }) formaCiudad: Forma | undefined;
  /** What follows the name of a field that may stay empty. */
  @Input() marcaOpcional = ' *';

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
    // Without its cities the form is of no use.
    const alCerrar = () => this.navCtrl.popToRoot();
    void this.intentar(() => this.lugar.departamento.elegir(departamento), { alCerrar });
  }

  /**
   * A customer who lacks only the city finds the cities of the stored department. The app asks for them
   * by itself, and no failure of that request is told. The customer's tap on the empty list asks again.
   */
  traerCiudadesGuardadas({ callada = false } = {}): void {
    const { departamento, ciudad } = this.lugar;
    const { elegida } = departamento;
    const seElige = this.formaCiudad && this.formaCiudad !== 'fija' && !this.departamentoElegido;
    if (!seElige || !elegida?.id || ciudad.opciones.length) return;
    const pedir = () => departamento.elegir(elegida);
    const ciudades = callada ? pedir().catch(() => undefined) : this.intentar(pedir);
    // If the request fails, `elegir` clears the choice. The stored department must stay.
    void ciudades.then(() => (departamento.elegida ??= elegida));
  }
}
