import { Directive, Input } from '@angular/core';
import { Id } from 'src/nucleo/contex';
import { OpcionesAlerta } from 'src/services/alerta';
import { PaginaDeCompra } from 'src/services/compras/pagina-de-compra';

/** The form of a purchase for a mobile number, such as a top-up. */
@Directive()
export abstract class PaginaDeCelular extends PaginaDeCompra {
  @Input() iconOperador = '';
  @Input() subproductoId: Id = '';
  @Input() numeroSerieVirtual: Id = '';

  varNumeroCelular = '';
  readonly sinMedioPago: OpcionesAlerta = {
    titulo: 'Medio de pago!',
    mensaje: 'Debes seleccionar un medio de pago. Selecciónalo y vuelve a intentarlo.',
  };
}
