import { Component, EventEmitter, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { LogopagesBlancoComponent } from 'src/components/logos/logos';

/** A notice that covers the app: heading, picture, text, perhaps a button, and the brand below. */
@Component({
  selector: 'kx-aviso-pantalla',
  imports: [IonButton, LogopagesBlancoComponent],
  templateUrl: './aviso-pantalla.html',
  styles: 'logopages-blanco { margin-top: auto; }',
  host: { class: 'aviso-pantalla' },
})
export class AvisoPantallaComponent {
  @Input({ required: true }) titulo!: string;
  @Input({ required: true }) icono!: string;
  /** Text with markup. */
  @Input() mensaje = '';
  /** None leaves the button out. */
  @Input() textoBoton?: string;
  @Output() readonly pulsar = new EventEmitter<void>();
  @Output() readonly tocarLogo = new EventEmitter<void>();
}
