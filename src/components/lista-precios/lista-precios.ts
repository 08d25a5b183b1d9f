import { NgTemplateOutlet } from '@angular/common';
import {
  booleanAttribute,
  Component,
  ContentChild,
  EventEmitter,
  Input,
  Output,
  TemplateRef,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { PorTandasComponent } from 'src/components/por-tandas/por-tandas';
import { SinDatosComponent } from 'src/components/sin-datos/sin-datos';
import { formatearSaldo } from 'src/services/formatos';
import { esPrecio } from 'src/services/precio';
import { ConPrecio, enRango, ordenar } from './precios';

/**
 * A list of articles with their prices, which the customer can sort and filter. A tap selects an article. The
 * button "COMPRAR" also emits `comprar`, and the page continues with the purchase. The page's template shows
 * the details of an article:
 *
 *   <kx-lista-precios [articulos]="paquetes" [ordenes]="…" [(elegido)]="paquete" (comprar)="…">
 *     <ng-template let-paquete let-elegido="elegido">{{ paquete.nombre }}</ng-template>
 *   </kx-lista-precios>
 */
@Component({
  selector: 'kx-lista-precios',
  imports: [
    IonButton,
    IonSelect,
    IonSelectOption,
    NgTemplateOutlet,
    PorTandasComponent,
    SinDatosComponent,
  ],
  templateUrl: './lista-precios.html',
  styleUrl: './lista-precios.scss',
})
export class ListaPreciosComponent<T extends ConPrecio> {
  @ContentChild(TemplateRef) detalle?: TemplateRef<unknown>;

  @Input({ required: true }) set articulos(articulos: readonly T[] | undefined) {
    // An article without a price could be sold for nothing, so it is left out.
    this.recibidos = (articulos ?? []).filter(({ valor }) => esPrecio(valor));
    this.todos = this.vistos = this.recibidos;
  }
  /**
   * The names of the sort orders. An order that contains "Mayor" starts with the highest price, and any other
   * order with the lowest.
   */
  @Input() ordenes?: readonly string[];
  /** The price ranges of the filter, such as "$1.000 - $6.000". */
  @Input() rangos?: readonly string[];
  @Input() etiquetaOrden = 'Organizar por:';
  @Input() textoAceptar = 'Ok';
  @Input() textoCancelar = 'Cancelar';
  /**
   * With `true`, sorting or filtering removes the customer's choice, and clearing the filter restores the
   * original order. With `false`, the choice stays, and clearing the filter keeps the order that was chosen
   * for the whole list.
   */
  @Input({ transform: booleanAttribute }) empiezaDeNuevo = false;

  @Input() elegido?: T;
  @Output() readonly elegidoChange = new EventEmitter<T | undefined>();
  @Output() readonly comprar = new EventEmitter<T>();

  orden = '';
  rango = '';
  vistos: readonly T[] = [];
  private recibidos: readonly T[] = [];
  private todos: readonly T[] = [];

  readonly precio = ({ valor }: T) => formatearSaldo(valor);

  /**
   * Ionic also sends this event, without a value, when the customer confirms the option list without choosing
   * anything.
   */
  ordenar(orden?: string): void {
    if (!orden) return;
    const sinRango = this.vistos === this.todos;
    this.orden = orden;
    this.vistos = ordenar(this.vistos, orden);
    if (sinRango) this.todos = this.vistos;
    this.soltar();
  }

  limitar(rango?: string): void {
    if (!rango) return;
    this.rango = rango;
    this.vistos = enRango(this.todos, rango) ?? this.vistos;
    this.soltar();
  }

  limpiar(): void {
    this.orden = this.rango = '';
    if (this.empiezaDeNuevo) this.todos = this.recibidos;
    this.vistos = this.todos;
    this.soltar();
  }

  comprarEste(articulo: T): void {
    this.elegidoChange.emit(articulo);
    this.comprar.emit(articulo);
  }

  private soltar(): void {
    if (this.empiezaDeNuevo) this.elegidoChange.emit(undefined);
  }
}
