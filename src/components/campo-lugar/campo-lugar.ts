import { Component, EventEmitter, Input, OnInit, Output } from '@angular/core';
import { CampoListaComponent } from 'src/components/campo-lista/campo-lista';
import { Departamento } from 'src/services/agencias-ciudade';
import { Eslabon } from 'src/services/formularios/cascada';
import { PaginaBase } from 'src/services/pagina-base';

/**
 * A department and one of its cities, in a form. It fetches its lists by itself:
 *
 *   readonly lugar = eleccionCiudad(inject(AgenciasCiudadeProvider));
 *
 *   <kx-campo-lugar [lugar]="lugar" />
 *
 * The choice is `lugar.ciudad.elegida`, once there is one.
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
  /** Tells the fields of two places apart. */
  @Input() nombre = '';
  @Input() etiquetaDepartamento = 'Departamento *';
  @Input() etiquetaCiudad = 'Ciudad *';
  @Input() sinResultados = 'No se han encontrado resultados.';
  /** Another department or city was chosen, and what hangs on it has arrived. */
  @Output() readonly cambio = new EventEmitter<void>();
  /** The choice is being made: what was known of the last one no longer holds. */
  @Output() readonly elegir = new EventEmitter<void>();

  ngOnInit(): void {
    this.cargar();
  }

  /** Also when the customer opens a list that is still empty: its answer may have been lost. */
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
