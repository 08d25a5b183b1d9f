import { Component, forwardRef, Input } from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';
import { IonButton, IonButtons, IonDatetime, IonIcon, IonModal } from '@ionic/angular';
import { calendarOutline } from 'ionicons/icons';
import { conMesEnLetras } from '../../services/fechas';

/**
 * A date of a form, chosen from wheels. Its value is "yyyy-MM-dd".
 *
 *   <kx-campo><kx-campo-fecha name="…" etiqueta="…" [(ngModel)]="…" required /></kx-campo>
 */
@Component({
  selector: 'kx-campo-fecha',
  imports: [IonButton, IonButtons, IonDatetime, IonIcon, IonModal],
  templateUrl: './campo-fecha.html',
  styleUrl: './campo-fecha.scss',
  providers: [
    {
      provide: NG_VALUE_ACCESSOR,
      useExisting: forwardRef(() => CampoFechaComponent),
      multi: true,
    },
  ],
  host: { '[class.has-value]': '!!fecha' },
})
export class CampoFechaComponent implements ControlValueAccessor {
  @Input({ required: true }) etiqueta = '';
  /** The last day offered. */
  @Input() maximo?: string;
  /** Where the wheels of an empty field stand at first; today when it isn't given. */
  @Input() inicio?: string;

  readonly icono = calendarOutline;
  fecha = '';
  bloqueada = false;
  abierta = false;
  private avisarCambio: (fecha: string) => void = () => undefined;
  private avisarTocado: () => void = () => undefined;

  get textoFecha(): string {
    return this.fecha && conMesEnLetras(this.fecha);
  }

  elegir(elegida: string | string[] | null | undefined): void {
    if (typeof elegida !== 'string') return;
    this.fecha = elegida.slice(0, 10);
    this.avisarCambio(this.fecha);
  }

  cerrar(): void {
    this.abierta = false;
    this.avisarTocado();
  }

  writeValue(fecha: string | null | undefined): void {
    this.fecha = fecha?.slice(0, 10) ?? '';
  }

  registerOnChange(avisar: (fecha: string) => void): void {
    this.avisarCambio = avisar;
  }

  registerOnTouched(avisar: () => void): void {
    this.avisarTocado = avisar;
  }

  setDisabledState(bloqueada: boolean): void {
    this.bloqueada = bloqueada;
  }
}
