import { booleanAttribute, Component, Input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { CampoComponent } from 'src/components/campo/campo';
import { CampoBase, EN_SU_FORMULARIO } from 'src/components/campo/campo-base';
import { SIN_DATOS } from 'src/components/sin-datos/sin-datos';

/**
 * A choice of a form among whole records, one or several of them, without
 * those that are taken elsewhere:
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
  /** Shown while nothing is chosen, in place of the label. Screen readers still read the label. */
  @Input() marcador?: string;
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

  readonly sinDatos = SIN_DATOS;

  /** What has no name is left out too: nobody would know what he chooses. */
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
