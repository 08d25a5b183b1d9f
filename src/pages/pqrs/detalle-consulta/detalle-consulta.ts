import { Component, Input, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { PaginaBase } from 'src/services/pagina-base';
import { EstadoConsultado } from 'src/services/pqrs/consulta-solicitud';
import { Fila } from 'src/services/recibo';
import { filasDeEstado } from './filas-de-estado';

/** Shows the state of a complaint. */
@Component({
  selector: 'page-detalle-consulta',
  imports: [ResumenComponent],
  template: `
    <kx-resumen
      titulo="Resultado de la búsqueda"
      encabezado="Resultado de la Búsqueda"
      conMenu
      boton="Finalizar"
      botonCancelar=""
      [lineas]="lineas"
      (aceptar)="funFinalizar()"
    />
  `,
})
export class DetalleConsultaPage extends PaginaBase implements OnInit {
  static readonly necesita = ['objRespuesta'];
  @Input() objRespuesta!: EstadoConsultado;
  lineas: Fila[] = [];

  ngOnInit(): void {
    this.lineas = filasDeEstado(this.objRespuesta);
  }

  funFinalizar(): void {
    void this.navCtrl.setRoot('GestionPqrsPage');
  }
}
