import { Component, EventEmitter, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { LogopagesBlancoComponent } from 'src/components/logos/logos';

/** A notice that fills the whole screen. */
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
  /** May contain HTML. */
  @Input() mensaje = '';
  /** Without a text, there is no button. */
  @Input() textoBoton?: string;
  @Output() readonly pulsar = new EventEmitter<void>();
  @Output() readonly tocarLogo = new EventEmitter<void>();
}
