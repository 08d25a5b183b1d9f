import { Component, ElementRef, EventEmitter, inject, Input, Output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { backspaceOutline } from 'ionicons/icons';
import { EntradaEnmascaradaComponent } from 'src/components/entrada-enmascarada/entrada-enmascarada';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { hayPuente } from 'src/plataforma/telefono';
import { AlertaProvider } from 'src/services/alerta';
import { generarTeclado } from './teclado';

const LARGO = 4;

/**
 * Asks the customer for the PIN. A browser shows a keypad with shuffled digits. On a phone the customer types
 * it.
 */
@Component({
  selector: 'kx-pantalla-clave',
  imports: [EntradaEnmascaradaComponent, FormsModule, IngresoComponent, IonIcon, IonInput],
  templateUrl: './pantalla-clave.html',
  styleUrl: './pantalla-clave.scss',
})
export class PantallaClaveComponent {
  private readonly alertaProvider = inject(AlertaProvider);
  private readonly elemento = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  @Input({ required: true }) avisoIncompleta!: string;
  @Input() conBorrar = false;
  /** Emits the four digits. The field is already empty again. */
  @Output() readonly continuar = new EventEmitter<string>();
  @Output() readonly recuperar = new EventEmitter<void>();
  @Output() readonly cancelar = new EventEmitter<void>();

  readonly modoTeclado = !hayPuente();
  readonly arrayNumeros = generarTeclado();
  readonly iconoBorrar = backspaceOutline;
  claveHiden = '';
  /** The customer has submitted a wrong PIN. */
  rechazada = false;

  get contrasena(): string {
    return '•'.repeat(this.claveHiden.length);
  }

  /**
   * Shows an error until the customer enters the next digit. Moves the focus back to the keypad or the field,
   * so that the customer can type again at once.
   */
  rechazar(): void {
    this.rechazada = true;
    this.elemento.querySelector<HTMLElement>('.teclado button, input:enabled')?.focus();
  }

  funEscribir(clave: string): void {
    this.rechazada = false;
    this.claveHiden = clave;
  }

  funInsertarClave(digito: number): void {
    if (this.claveHiden.length < LARGO) this.funEscribir(this.claveHiden + digito);
  }

  funBorrarClave(): void {
    this.claveHiden = this.claveHiden.slice(0, -1);
  }

  funContinuar(): void {
    const clave = this.claveHiden;
    if (clave.length !== LARGO) {
      void this.alertaProvider.informacion({ mensaje: this.avisoIncompleta });
      return;
    }
    this.claveHiden = '';
    this.continuar.emit(clave);
  }
}
