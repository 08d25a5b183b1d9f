import { Component, EventEmitter, Input, OnInit, Output } from '@angular/core';
import { CampoListaComponent } from 'src/components/campo-lista/campo-lista';
import { Departamento } from 'src/services/agencias-ciudade';
import { Eslabon } from 'src/services/formularios/cascada';
import { PaginaBase } from 'src/services/pagina-base';

/**
 * Form fields for a department and one of its cities. The component loads both lists:
 *
 *   readonly lugar = eleccionCiudad(inject(AgenciasCiudadeProvider));
 *
 *   <kx-campo-lugar [lugar]="lugar" />
 *
 * `lugar.ciudad.elegida` holds the chosen city.
 */
@Component({
  selector: 'kx-campo-lugar',
  imports: [CampoListaComponent],
  templateUrl: './campo-lugar.html',
})
export class CampoLugarComponent<C extends { nombre: string }>
  extends PaginaBase
  implements OnInit
{
  @Input({ required: true }) lugar!: {
    departamento: Eslabon<Departamento, never>;
    ciudad: Eslabon<C, Departamento>;
  };
  /** Makes the names of the form fields unique when a form asks for two places. */
  @Input() nombre = '';
  @Input() etiquetaDepartamento = 'Departamento *';
  @Input() etiquetaCiudad = 'Ciudad *';
  @Input() sinResultados = 'No se han encontrado resultados.';
  /** The customer has chosen another department or city, and its data has been loaded. */
  @Output() readonly cambio = new EventEmitter<void>();
  /** The customer has chosen another department or city. Data of the previous choice is no longer valid. */
  @Output() readonly elegir = new EventEmitter<void>();

  ngOnInit(): void {
    this.cargar();
  }

  /**
   * Also runs when the customer taps the department field. If the list is missing because its request failed,
   * this loads it again.
   */
  cargar(): void {
    void this.intentar(() => this.lugar.departamento.cargar());
  }

  elegirDepartamento(departamento: Departamento): void {
    this.seguir(this.lugar.departamento.elegir(departamento));
  }

  elegirCiudad(ciudad: C): void {
    this.seguir(this.lugar.ciudad.elegir(ciudad));
  }

  private seguir(eleccion: Promise<boolean>): void {
    this.elegir.emit();
    void this.intentar(async () => {
      if (await eleccion) this.cambio.emit();
    });
  }
}
