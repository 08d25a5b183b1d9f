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
  /** Emits after a choice, when the lists that depend on it have been loaded. */
  @Output() readonly cambio = new EventEmitter<void>();
  /** Emits at once after each choice, while the lists that depend on it are still empty. */
  @Output() readonly elegir = new EventEmitter<void>();

  ngOnInit(): void {
    this.cargar();
  }

  /**
   * Loads the departments. Also runs when the customer taps the department field, because the first request
   * may have failed.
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
