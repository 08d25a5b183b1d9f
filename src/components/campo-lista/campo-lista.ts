import { Component, EventEmitter, forwardRef, Input, Output } from '@angular/core';
import { NG_VALUE_ACCESSOR } from '@angular/forms';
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
import { BotonCampoComponent } from 'src/components/campo-modal/boton-campo';
import { CampoModal } from 'src/components/campo-modal/campo-modal';
import { buscar } from './buscar';

/**
 * One record of a long list, found by typing part of its name. Its value is the
 * whole record, or nothing.
 *
 *   <kx-campo><kx-campo-lista name="…" etiqueta="…" [opciones]="…" [(ngModel)]="…" required /></kx-campo>
 */
@Component({
  selector: 'kx-campo-lista',
  imports: [
    BotonCampoComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonHeader,
    IonIcon,
    IonModal,
    IonSearchbar,
    IonTitle,
    IonToolbar,
  ],
  templateUrl: './campo-lista.html',
  providers: [
    {
      provide: NG_VALUE_ACCESSOR,
      useExisting: forwardRef(() => CampoListaComponent),
      multi: true,
    },
  ],
})
export class CampoListaComponent<T extends object> extends CampoModal<T> {
  @Input() opciones: readonly T[] = [];
  /** The fields that name a record and tell it from the others. */
  @Input() texto = 'nombre' as keyof T;
  @Input() clave = 'id' as keyof T;
  @Input() sinResultados = 'No se encontraron datos.';
  /** Keys of records that are shown but can't be chosen. */
  @Input() vedadas: readonly unknown[] = [];
  /** A choice of the user's, never a value that the page sets. */
  @Output() readonly elegida = new EventEmitter<T>();

  readonly iconoAbrir = caretDownSharp;
  readonly iconoElegida = checkmarkOutline;
  busqueda = '';

  get encontradas(): readonly T[] {
    return buscar(this.opciones, (opcion) => this.nombre(opcion), this.busqueda);
  }

  nombre(opcion?: T | null): string {
    return String(opcion?.[this.texto] ?? '');
  }

  esElegida(opcion: T): boolean {
    return this.valor?.[this.clave] === opcion[this.clave];
  }

  abrir(): void {
    this.busqueda = '';
    this.abierta = true;
  }

  elegir(opcion: T): void {
    this.valor = opcion;
    this.abierta = false;
    this.avisarCambio(opcion);
    this.elegida.emit(opcion);
  }
}
