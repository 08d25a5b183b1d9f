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
 * Things to buy with their prices, which can be put in order and narrowed down.
 * A tap chooses one, "COMPRAR" buys it at once. The page says what stands below
 * a price:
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

  /** They are there when the list is shown. */
  @Input({ required: true }) set articulos(articulos: readonly T[] | undefined) {
    // What is shown without a price would be sold without one.
    this.recibidos = (articulos ?? []).filter(({ valor }) => esPrecio(valor));
    this.todos = this.vistos = this.recibidos;
  }
  /** Ways to order them; the word "Mayor" puts the dearest first. */
  @Input() ordenes?: readonly string[];
  /** Price ranges, such as "$1.000 - $6.000". */
  @Input() rangos?: readonly string[];
  @Input() etiquetaOrden = 'Organizar por:';
  @Input() textoAceptar = 'Ok';
  @Input() textoCancelar = 'Cancelar';
  /**
   * Another order drops the choice, and clearing it brings back the order in which they came.
   * Otherwise the choice stays, and so does an order given to the whole list.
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

  /** The kit tells of nothing when its list is left without a choice. */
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
