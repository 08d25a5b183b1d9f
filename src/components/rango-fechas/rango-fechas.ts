import { booleanAttribute, Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { CampoFechaComponent } from 'src/components/campo-fecha/campo-fecha';
import { AlertaProvider } from 'src/services/alerta';
import { faltaDelRango, Rango } from './rango';

/**
 * The two days between which something is looked up, and "Consultar". What a
 * page puts inside stands above that button.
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

  /** The page's own record: what is chosen is written into it. */
  @Input({ required: true }) rango!: Rango;
  @Input() etiquetas = { inicio: 'Fecha de inicio', fin: 'Fecha de fin' };
  /** The last day offered; where there is one, the range needs no further check. */
  @Input() hasta?: string;
  /** As in `kx-campo-fecha`. */
  @Input({ transform: booleanAttribute }) enNumeros = false;
  /** The page has a button of its own, which calls `pedir()`. */
  @Input() sinBoton = false;

  /** A range that may be asked for. */
  @Output() readonly consultar = new EventEmitter<Rango>();
  /** One that may not; the customer has been told why. */
  @Output() readonly rechazado = new EventEmitter<void>();

  pedir(): void {
    const falta = this.hasta ? undefined : faltaDelRango(this.rango);
    if (!falta) return this.consultar.emit(this.rango);
    this.rechazado.emit();
    void this.alertaProvider.error(falta);
  }
}
