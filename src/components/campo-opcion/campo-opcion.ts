import { booleanAttribute, Component, Input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { CampoComponent } from 'src/components/campo/campo';
import { CampoBase, EN_SU_FORMULARIO } from 'src/components/campo/campo-base';
import { SIN_DATOS } from 'src/components/sin-datos/sin-datos';

/**
 * Chooses one record from a short list, or several with `varias`. `menos` removes options, for example those
 * chosen in another field:
 *
 *   <kx-campo-opcion nombre="…" etiqueta="…" [opciones]="loterias" [menos]="otra" [(valor)]="loteria" />
 *   <kx-campo-opcion varias nombre="…" etiqueta="…" [opciones]="loterias" [(valor)]="lista" />
 */
@Component({
  selector: 'kx-campo-opcion',
  imports: [CampoComponent, FormsModule, IonSelect, IonSelectOption],
  templateUrl: './campo-opcion.html',
  viewProviders: [EN_SU_FORMULARIO],
})
export class CampoOpcionComponent<
  T extends object,
  V extends T | readonly T[] = T,
> extends CampoBase<V> {
  /** Shown below the label while nothing is chosen. */
  @Input() placeholder?: string;
  /** The heading of the option list. */
  @Input() titulo?: string;
  /** The text of the button that closes the option list without a choice. */
  @Input() cancelar = 'Cerrar';
  /** The text of the button that confirms the choice. */
  @Input() aplicar = 'Seleccionar';
  @Input() opciones: readonly T[] | undefined = [];
  /** Options that are left out of the list. */
  @Input() menos?: T | readonly (T | undefined)[];
  /** The record's field that holds its name, or a function that returns the name. */
  @Input() texto: keyof T | ((opcion: T) => string) = 'nombre' as keyof T;
  @Input({ transform: booleanAttribute }) varias = false;

  readonly sinDatos = SIN_DATOS;

  /** Options without a name are left out, because the customer couldn't know what they are. */
  get libres(): readonly T[] {
    const tomadas = [this.menos ?? []].flat() as (T | undefined)[];
    const vedados = ['', ...tomadas.map((opcion) => opcion && this.nombreDe(opcion))];
    return (this.opciones ?? []).filter((opcion) => !vedados.includes(this.nombreDe(opcion)));
  }

  nombreDe(opcion: T): string {
    const { texto } = this;
    return typeof texto === 'function' ? texto(opcion) : String(opcion[texto] ?? '');
  }
}
