/*
 * Shows one bet and derives its title and suffix from its place. A sign drawn at random needs no
 * event to reach the page, because both hold the same object. Removal is left to the owner of the
 * list through `quitar`.
 */
import { Component, EventEmitter, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { trashOutline } from 'ionicons/icons';
import { AlAzarComponent } from 'src/components/al-azar/al-azar';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { SignoOrbela } from 'src/services/apuestas/juegos-registros';
import { Apuesta } from './tiquete';

/** The fields of one bet. They write directly into the page's record. */
@Component({
  selector: 'tarjeta-apuesta',
  imports: [AlAzarComponent, FORMULARIO, IonButton, IonIcon],
  templateUrl: './tarjeta-apuesta.html',
})
export class TarjetaApuestaComponent {
  @Input({ required: true }) apuesta!: Apuesta;
  @Input() signos: readonly SignoOrbela[] = [];
  /** Disables the fields until the customer has chosen a draw. */
  @Input() bloqueada = false;
  @Input() nota = '';
  @Output() readonly quitar = new EventEmitter<void>();
  readonly iconoQuitar = trashOutline;

  get titulo(): string {
    return `Apuesta ${this.apuesta.lugar}.`;
  }

  /**
   * Empty for place 1; place 3 gives "3".
   */
  get sufijo(): string {
    return this.apuesta.lugar > 1 ? String(this.apuesta.lugar) : '';
  }

  sortearSigno(): void {
    // The random factor is below 1, so the index stays within the list. With an empty list the
    // sign becomes undefined.
    this.apuesta.signo = this.signos[Math.floor(Math.random() * this.signos.length)];
  }
}
