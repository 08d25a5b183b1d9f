/*
 * Requests the requirements once, when the page is created, and shows them as HTML below a fixed
 * heading. Angular sanitizes a plain string bound to `innerHTML`, so markup such as `style`
 * attributes doesn't reach the page.
 */
import { Component, inject, OnInit } from '@angular/core';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { SimuladorChanceProvider } from 'src/services/consultas/simulador-chance';
import { PaginaBase } from 'src/services/pagina-base';

/** Tells what a winner must bring to collect a prize. */
@Component({
  selector: 'page-requisitos-pago-premios',
  imports: [PaginaComponent],
  template: `
    <kx-pagina titulo="Requisitos" conSaldo>
      <h2 class="centro">Requisitos para pago de premios</h2>
      <div [innerHTML]="informacionHtml"></div>
    </kx-pagina>
  `,
})
export class RequisitosPagoPremiosPage extends PaginaBase implements OnInit {
  private readonly simuladorChanceProvider = inject(SimuladorChanceProvider);
  informacionHtml = '';

  ngOnInit(): void {
    void this.intentar(async () => {
      // If the answer has no such field, the area below the heading stays empty.
      const { informacionHtml = '' } =
        await this.simuladorChanceProvider.consultarRequisitosPagoPremios();
      this.informacionHtml = informacionHtml;
    });
  }
}
