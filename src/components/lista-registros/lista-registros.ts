import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { PorTandasComponent } from 'src/components/por-tandas/por-tandas';

export interface Columna<T> {
  titulo: string;
  valor: (registro: T) => string | number;
  /** An amount of money. It never wraps. */
  importe?: true;
  /** Shows the heading before each value on phones, where the list has no line of headings. */
  conTitulo?: true;
}

/**
 * Shows records as a table. On phones, each record is a block with two columns.
 *
 *   <kx-lista-registros [columnas]="columnas" [registros]="giros" vacia="No hay giros." (abrir)="…" />
 */
@Component({
  selector: 'kx-lista-registros',
  imports: [PorTandasComponent],
  templateUrl: './lista-registros.html',
  styleUrl: './lista-registros.scss',
})
export class ListaRegistrosComponent<T extends object> {
  @Input({ required: true }) columnas: readonly Columna<T>[] = [];
  /**
   * `undefined` until the answer arrives. The template must contain the list from the start: on wide screens,
   * a page with a list is wider, so its width would change later.
   */
  @Input({ required: true }) registros: readonly T[] | undefined;
  /** The text for an empty list. */
  @Input() vacia = '';
  @Input({ transform: booleanAttribute }) vaciaEnRojo = false;
  /** Shows the line of headings even if the list is empty. */
  @Input({ transform: booleanAttribute }) siempreTitulos = false;
  /** Returns true for a record that is grey and can't be opened. */
  @Input() cerrado: (registro: T) => boolean = () => false;

  /** The selected record. Records only have a checkbox if the page listens to `marcar`. */
  @Input() marcado?: T;
  @Output() readonly marcar = new EventEmitter<T>();
  @Output() readonly abrir = new EventEmitter<T>();

  /**
   * The text that a screen reader reads for a record. It includes the columns with `conTitulo`, such as the
   * PIN, because several giros can have the same date or sender.
   */
  nombreDe(registro: T): string {
    const [primera, ...otras] = this.columnas;
    const numeros = otras
      .filter(({ conTitulo, valor }) => conTitulo && valor(registro))
      .map(({ titulo, valor }) => `${titulo} ${valor(registro)}`);
    return [primera.valor(registro), ...numeros].filter(Boolean).join(', ');
  }

  get seAbren(): boolean {
    return this.abrir.observed;
  }

  get seMarcan(): boolean {
    return this.marcar.observed;
  }
}
