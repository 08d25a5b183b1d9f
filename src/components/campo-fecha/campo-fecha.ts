import { Component, forwardRef, Input } from '@angular/core';
import { NG_VALUE_ACCESSOR } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { IonModal } from '@ionic/angular/ion-modal';
import { calendarOutline } from 'ionicons/icons';
import { BotonCampoComponent } from 'src/components/campo-modal/boton-campo';
import { CampoModal } from 'src/components/campo-modal/campo-modal';
import { conMesEnLetras } from 'src/services/fechas';

/**
 * A date of a form, chosen from wheels. Its value is "yyyy-MM-dd".
 *
 *   <kx-campo><kx-campo-fecha name="…" etiqueta="…" [(ngModel)]="…" required /></kx-campo>
 */
@Component({
  selector: 'kx-campo-fecha',
  imports: [BotonCampoComponent, IonButton, IonButtons, IonDatetime, IonModal],
  templateUrl: './campo-fecha.html',
  styleUrl: './campo-fecha.scss',
  providers: [
    {
      provide: NG_VALUE_ACCESSOR,
      useExisting: forwardRef(() => CampoFechaComponent),
      multi: true,
    },
  ],
})
export class CampoFechaComponent extends CampoModal<string> {
  /** The first and the last day offered. */
  @Input() minimo?: string;
  @Input() maximo?: string;
  /** Where the wheels of an empty field stand at first; today when it isn't given. */
  @Input() inicio?: string;

  /** The button that takes the day on the wheels. */
  @Input() aceptar = 'Seleccionar';

  readonly icono = calendarOutline;

  get texto(): string {
    return this.valor ? conMesEnLetras(this.valor) : '';
  }

  elegir(elegida: string | string[] | null | undefined): void {
    if (typeof elegida !== 'string') return;
    this.valor = elegida.slice(0, 10);
    this.avisarCambio(this.valor);
  }
}
