import { Component, Input, OnChanges, SimpleChanges } from '@angular/core';
import { EleccionCiudad } from 'src/services/agencias-ciudade';
import { PaginaBase } from 'src/services/pagina-base';
import { IdNombre } from 'src/services/registros';
import { Forma } from './campos-perfil';
import { EleccionComponent } from './eleccion';

/** The fields for the department and the city of a place in the profile. */
@Component({
  selector: 'kx-lugar',
  imports: [EleccionComponent],
  templateUrl: './lugar.html',
})
export class LugarComponent extends PaginaBase implements OnChanges {
  /** The names of both fields end with this text. */
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) titulo = '';
  @Input({ required: true }) lugar!: EleccionCiudad;
  @Input({ required: true }) departamentos: IdNombre[] = [];
  @Input({ required: true }) formaDepartamento: Forma | undefined;
  @Input({ required: true }) formaCiudad: Forma | undefined;
  /** This text follows the label of an optional field. */
  @Input() marcaOpcional = ' *';

  /**
   * The customer has chosen a department and must now choose a city. With a stored department, they can save
   * the form even if its cities can't be loaded.
   */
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
    // Without the cities, the customer can't complete the place.
    const alCerrar = () => this.navCtrl.popToRoot();
    void this.intentar(() => this.lugar.departamento.elegir(departamento), { alCerrar });
  }

  /**
   * Loads the cities of the stored department, if only the city is missing. The page sends the first request
   * by itself, so its failure isn't shown (`callada`). A tap on the empty field repeats the request.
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
