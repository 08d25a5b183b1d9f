import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { PorTandasComponent } from 'src/components/por-tandas/por-tandas';

export interface Columna<T> {
  titulo: string;
  valor: (registro: T) => string | number;
  /** Money, which never breaks over two lines. */
  importe?: true;
  /** A phone, which has no line of titles, shows this one before the value. */
  conTitulo?: true;
}

/**
 * A list of records: a table on wide screens, entries of two columns on phones,
 * one line of text when there is nothing.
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
   * None before the answer. The page has its list in the template all the same: on a wide screen it is
   * wider for it, and would change its width when the answer comes.
   */
  @Input({ required: true }) registros: readonly T[] | undefined;
  /** Shown in place of an empty list. */
  @Input() vacia = '';
  @Input({ transform: booleanAttribute }) vaciaEnRojo = false;
  /** An empty list keeps its line of titles. */
  @Input({ transform: booleanAttribute }) siempreTitulos = false;
  /** Greyed, and not to be opened. */
  @Input() cerrado: (registro: T) => boolean = () => false;

  /** The record that is ticked; a list that listens to `marcar` shows a box before each one. */
  @Input() marcado?: T;
  @Output() readonly marcar = new EventEmitter<T>();
  @Output() readonly abrir = new EventEmitter<T>();

  /** Two giros may be of one day, or from one sender: whoever only hears them tells them by their PIN. */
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
