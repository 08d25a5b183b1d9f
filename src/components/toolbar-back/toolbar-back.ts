import { Component, Input } from '@angular/core';
import { BarraComponent } from 'src/components/barra/barra';
import { salirDelResumen } from 'src/components/barra/salir-del-resumen';
import { PaginaBase } from 'src/services/pagina-base';

/** The plain page header. */
@Component({
  selector: 'toolbar-back',
  imports: [BarraComponent],
  template: `
    <kx-barra
      [titulo]="titulo"
      [conAtras]="hasTurnBack"
      [conMenu]="isMenu"
      [icono]="iconoOrbelaPlus"
      (atras)="funGotoBack()"
    />
  `,
})
export class ToolbarBackComponent extends PaginaBase {
  @Input() titulo = '';
  @Input() hasTurnBack = true;
  @Input() isMenu = false;
  /** The page is a top-up summary: its back button leaves for the home page. */
  @Input() isResumenRecargaSaldo = false;
  @Input() iconoOrbelaPlus?: string;

  funGotoBack(): void {
    if (this.isResumenRecargaSaldo) salirDelResumen(this.navCtrl);
    else void this.navCtrl.popOInicio();
  }
}
