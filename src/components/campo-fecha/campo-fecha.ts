import { booleanAttribute, Component, Input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { IonModal } from '@ionic/angular/ion-modal';
import { calendarOutline } from 'ionicons/icons';
import { BotonCampoComponent } from 'src/components/campo/boton-campo';
import { CampoComponent } from 'src/components/campo/campo';
import { CampoBase, EN_SU_FORMULARIO } from 'src/components/campo/campo-base';
import { EnEspanolDirective } from 'src/components/en-espanol/en-espanol';
import { conMesEnLetras, enDiaMesAnio } from 'src/services/fechas';

/**
 * A form field for a date. The customer chooses it in a modal with a wheel for the day, the month and the
 * year. Its value has the format "yyyy-MM-dd".
 *
 *   <kx-campo-fecha nombre="txtFecha" etiqueta="Fecha *" [maximo]="hoy" [(valor)]="fecha" />
 */
@Component({
  selector: 'kx-campo-fecha',
  imports: [
    BotonCampoComponent,
    CampoComponent,
    EnEspanolDirective,
    FormsModule,
    IonButton,
    IonButtons,
    IonDatetime,
    IonModal,
  ],
  templateUrl: './campo-fecha.html',
  viewProviders: [EN_SU_FORMULARIO],
})
export class CampoFechaComponent extends CampoBase<string> {
  /** The first and the last date that can be chosen. */
  @Input() minimo?: string;
  @Input() maximo?: string;
  /** The date that the modal shows first if the field is empty. The default is today. */
  @Input() inicio?: string;

  /** The text of the button that confirms the date. */
  @Input() aceptar = 'Seleccionar';
  /** Shows the date as "02/12/2026" instead of writing the month as a word. */
  @Input({ transform: booleanAttribute }) enNumeros = false;

  readonly icono = calendarOutline;
  readonly nombreDe = (dia: string) => (this.enNumeros && enDiaMesAnio(dia)) || conMesEnLetras(dia);

  /** Ionic adds a time to the date. */
  diaDe(elegida: string | string[] | null | undefined): string {
    return String(elegida ?? '').slice(0, 10);
  }
}
