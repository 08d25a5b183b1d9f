/*
 * Requests the prize plan when the page is entered and shows one row for each prize. The template
 * tells a list that hasn't arrived from an empty one, so the notice about missing data doesn't
 * appear during loading.
 */
import { Component, inject } from '@angular/core';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { SinDatosComponent } from 'src/components/sin-datos/sin-datos';
import { PremioDelPlan, SimuladorChanceProvider } from 'src/services/consultas/simulador-chance';
import { formatearNumeroMoneda } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';
import { esPrecio } from 'src/services/precio';

/** Shows how much each mode of the game Chance, such as "4 cifras", pays for one peso. */
@Component({
  selector: 'page-plan-premio',
  imports: [PaginaComponent, SinDatosComponent],
  template: `
    <kx-pagina titulo="Plan de premios" conSaldo>
      <h2>Plan de premios</h2>
      <div class="filas tarjeta">
        @for (premio of listadoChanceEmulador; track $index) {
          <p>
            <b>{{ premio.textoEmulador }}</b>
            <span
              >{{ premio.texto1 }}{{ enPesos(premio) }}{{ premio.texto2 }}<br />{{
                premio.texto3
              }}</span
            >
          </p>
        } @empty {
          @if (listadoChanceEmulador) {
            <kx-sin-datos />
          }
        }
      </div>
    </kx-pagina>
  `,
})
export class PlanPremioPage extends PaginaBase {
  private readonly simuladorChanceProvider = inject(SimuladorChanceProvider);
  listadoChanceEmulador?: PremioDelPlan[];

  /**
   * Gives an empty text if `esPrecio` rejects the amount, so the row keeps its other texts without
   * a number.
   */
  readonly enPesos = ({ premioPorPeso }: PremioDelPlan) =>
    esPrecio(premioPorPeso) ? formatearNumeroMoneda(premioPorPeso) : '';

  ionViewDidEnter(): void {
    void this.intentar(async () => {
      const { listadoChanceEmulador } =
        await this.simuladorChanceProvider.funIniPantallaPlanPremio();
      // An answer without a list becomes an empty list, which makes the notice appear.
      this.listadoChanceEmulador = listadoChanceEmulador ?? [];
    });
  }
}
