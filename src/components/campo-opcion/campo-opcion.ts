import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { ControlContainer, FormsModule, NgForm } from '@angular/forms';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { CampoComponent } from 'src/components/campo/campo';

/**
 * A choice of a form among whole records, one or several of them, without
 * those that are taken elsewhere:
 *
 *   <kx-campo-opcion nombre="…" etiqueta="…" [opciones]="loterias" [menos]="otra" [(elegida)]="loteria" />
 *   <kx-campo-opcion varias nombre="…" etiqueta="…" [opciones]="loterias" [(elegidas)]="lista" />
 */
@Component({
  selector: 'kx-campo-opcion',
  imports: [CampoComponent, FormsModule, IonSelect, IonSelectOption],
  templateUrl: './campo-opcion.html',
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class CampoOpcionComponent<T extends object> {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  /** Heads the list of options. */
  @Input() titulo?: string;
  /** The button that closes the list without a choice. */
  @Input() cancelar = 'Cerrar';
  /** The button that takes the marked option. */
  @Input() aplicar = 'Seleccionar';
  @Input() opciones: readonly T[] | undefined = [];
  /** Records that can't be chosen here. */
  @Input() menos?: T | readonly (T | undefined)[];
  /** The field that names a record, or what it is shown as. */
  @Input() texto: keyof T | ((opcion: T) => string) = 'nombre' as keyof T;
  @Input({ transform: booleanAttribute }) varias = false;
  @Input() requerida = true;
  @Input() bloqueada = false;

  @Input() elegida?: T;
  @Input() elegidas: T[] = [];
  /** A choice of the user's, never a value that the page sets. */
  @Output() readonly elegidaChange = new EventEmitter<T>();
  @Output() readonly elegidasChange = new EventEmitter<T[]>();

  get libres(): readonly T[] {
    const tomadas = [this.menos ?? []].flat() as (T | undefined)[];
    const nombres = tomadas.map((opcion) => opcion && this.nombreDe(opcion));
    const todas = this.opciones ?? [];
    return nombres.length
      ? todas.filter((opcion) => !nombres.includes(this.nombreDe(opcion)))
      : todas;
  }

  nombreDe(opcion: T): string {
    const { texto } = this;
    return typeof texto === 'function' ? texto(opcion) : String(opcion[texto] ?? '');
  }

  /** A form that is emptied tells of no choice. */
  elegir(elegida: T | T[] | null): void {
    if (!elegida) return;
    if (this.varias) this.elegidasChange.emit([elegida].flat() as T[]);
    else this.elegidaChange.emit(elegida as T);
  }
}
