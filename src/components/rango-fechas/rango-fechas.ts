import { booleanAttribute, Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { CampoFechaComponent } from 'src/components/campo-fecha/campo-fecha';
import { AlertaProvider } from 'src/services/alerta';
import { faltaDelRango, Rango } from './rango';

/**
 * Two date fields and the button "Consultar". The content of the element appears above the button.
 *
 *   <kx-rango-fechas [rango]="rango" (consultar)="…" (rechazado)="lista = []" />
 */
@Component({
  selector: 'kx-rango-fechas',
  imports: [CampoFechaComponent, IonButton],
  templateUrl: './rango-fechas.html',
  styleUrl: './rango-fechas.scss',
})
export class RangoFechasComponent {
  private readonly alertaProvider = inject(AlertaProvider);

  /** The chosen dates are written into this record. */
  @Input({ required: true }) rango!: Rango;
  @Input() etiquetas = { inicio: 'Fecha de inicio', fin: 'Fecha de fin' };
  /** The last date that can be chosen. If it is set, only the back end checks the range. */
  @Input() hasta?: string;
  /** See `kx-campo-fecha`. */
  @Input({ transform: booleanAttribute }) enNumeros = false;
  /** The page has a button of its own, which calls `pedir()`. */
  @Input() sinBoton = false;

  /** Emits the range, unless it is rejected. */
  @Output() readonly consultar = new EventEmitter<Rango>();
  /** The range is invalid. A notice tells the customer why. */
  @Output() readonly rechazado = new EventEmitter<void>();

  pedir(): void {
    const falta = this.hasta ? undefined : faltaDelRango(this.rango);
    if (!falta) return this.consultar.emit(this.rango);
    this.rechazado.emit();
    void this.alertaProvider.error(falta);
  }
}
