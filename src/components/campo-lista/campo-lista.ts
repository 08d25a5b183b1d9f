import { Component, Input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonModal } from '@ionic/angular/ion-modal';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { caretDownSharp, checkmarkOutline } from 'ionicons/icons';
import { BotonCampoComponent } from 'src/components/campo/boton-campo';
import { CampoComponent } from 'src/components/campo/campo';
import { CampoBase, EN_SU_FORMULARIO } from 'src/components/campo/campo-base';
import { EnEspanolDirective } from 'src/components/en-espanol/en-espanol';
import { PorTandasComponent } from 'src/components/por-tandas/por-tandas';
import { SIN_DATOS } from 'src/components/sin-datos/sin-datos';
import { buscar } from './buscar';

/**
 * Chooses a record from a long list, in a modal with a search field. The value is the whole record:
 *
 *   <kx-campo-lista nombre="pais" etiqueta="País *" [opciones]="paises" [(valor)]="pais" />
 */
@Component({
  selector: 'kx-campo-lista',
  imports: [
    BotonCampoComponent,
    CampoComponent,
    EnEspanolDirective,
    FormsModule,
    IonButton,
    IonContent,
    IonFooter,
    IonHeader,
    IonIcon,
    IonModal,
    IonSearchbar,
    IonTitle,
    IonToolbar,
    PorTandasComponent,
  ],
  templateUrl: './campo-lista.html',
  viewProviders: [EN_SU_FORMULARIO],
})
export class CampoListaComponent<T extends object> extends CampoBase<T> {
  @Input() set opciones(opciones: readonly T[]) {
    this.todas = opciones;
    this.buscar(this.busqueda);
  }
  /** The field of each record that contains its name. */
  @Input() texto = 'nombre' as keyof T;
  /** The field of each record that identifies it. */
  @Input() clave = 'id' as keyof T;
  @Input() sinResultados = SIN_DATOS;
  /** Keys of the options that are shown as disabled. */
  @Input() vedadas: readonly unknown[] = [];
  /** Decides whether an option can be chosen. A rejected choice empties the field. */
  @Input() admite: (opcion: T) => boolean = () => true;

  readonly iconoAbrir = caretDownSharp;
  readonly iconoElegida = checkmarkOutline;
  encontradas: readonly T[] = [];
  private todas: readonly T[] = [];
  private busqueda = '';

  readonly nombreDe = (opcion: T): string => String(opcion[this.texto] ?? '');

  buscar(texto: string): void {
    this.busqueda = texto;
    this.encontradas = buscar(this.todas, this.nombreDe, texto);
  }

  esElegida(opcion: T, elegida: T | null | undefined): boolean {
    return elegida?.[this.clave] === opcion[this.clave];
  }
}
