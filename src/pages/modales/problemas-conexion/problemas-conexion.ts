import { Component, inject, Input } from '@angular/core';
import { AvisoPantallaComponent } from 'src/components/aviso-pantalla/aviso-pantalla';
import { ModalAbierto } from 'src/plataforma/modales';
import { OpcionesAlerta, textoDe } from 'src/services/alerta';

/**
 * Tells the customer that the connection is lost. The button only closes this modal, so the customer must
 * repeat the operation.
 */
@Component({
  selector: 'page-problemas-conexion',
  imports: [AvisoPantallaComponent],
  templateUrl: './problemas-conexion.html',
})
export class ProblemasConexionPage {
  static readonly necesita = ['parametros'];
  readonly modal = inject(ModalAbierto);
  titulo = '';
  mensaje = '';

  @Input({ required: true }) set parametros(parametros: OpcionesAlerta) {
    this.titulo = `¡${parametros.titulo ?? ''}!`.toUpperCase();
    this.mensaje = textoDe(parametros);
  }
}
