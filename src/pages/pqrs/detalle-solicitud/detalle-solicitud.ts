import { Component, Input, OnInit } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { unirTextos } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';
import { DetalleSolicitud } from 'src/services/pqrs/solicitud';
import { Fila } from 'src/services/recibo';

/** Shows a new complaint with its case number, which the customer needs for later questions. */
@Component({
  selector: 'page-detalle-solicitud',
  imports: [FilasComponent, PaginaComponent],
  template: `
    <kx-pagina
      titulo="Resumen de la solicitud"
      conMenu
      [boton]="objDetalleSolicitud ? 'Finalizar' : ''"
      (aceptar)="funFinalizar()"
    >
      @if (objDetalleSolicitud) {
        <h2>Datos Solicitante</h2>
        <kx-filas class="tarjeta" [lineas]="solicitante" />
        <h2>Datos Solicitud</h2>
        <kx-filas class="tarjeta" [lineas]="solicitud" />
      }
    </kx-pagina>
  `,
})
export class DetalleSolicitudPage extends PaginaBase implements OnInit {
  @Input() objDetalleSolicitud?: DetalleSolicitud;
  solicitante: Fila[] = [];
  solicitud: Fila[] = [];

  ngOnInit(): void {
    const { objDetalleSolicitud: detalle } = this;
    if (!detalle) return;
    this.solicitante = [
      { etiqueta: 'Número de caso:', valor: detalle.numeroCaso ?? '' },
      { etiqueta: 'Tipo Documento:', valor: detalle.nombreIdentificacion ?? '' },
      { etiqueta: 'Número de identificación:', valor: detalle.numeroIdentificacion ?? '' },
      { etiqueta: 'Nombres:', valor: detalle.nombres ?? '' },
      {
        etiqueta: 'Apellidos:',
        valor: unirTextos(detalle.primerApellido, detalle.segundoApellido),
      },
      { etiqueta: 'Email:', valor: detalle.email ?? '' },
    ];
    this.solicitud = [
      { etiqueta: 'Tipo de solicitud:', valor: detalle.tipoSolicitud ?? '' },
      { etiqueta: 'Tipo de Servicio:', valor: detalle.tipoServicio ?? '' },
      { etiqueta: 'Razón:', valor: detalle.razon ?? '' },
      { etiqueta: 'Comentario:', valor: detalle.comentario ?? '' },
    ];
  }

  funFinalizar(): void {
    void this.navCtrl.setRoot('GestionPqrsPage');
  }
}
