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

/** The screen on which a customer enters the PIN: on a shuffled keypad in a browser, typed on a phone. */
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
  /** The four digits; the field is empty by then. */
  @Output() readonly continuar = new EventEmitter<string>();
  @Output() readonly recuperar = new EventEmitter<void>();
  @Output() readonly cancelar = new EventEmitter<void>();

  readonly modoTeclado = !hayPuente();
  readonly arrayNumeros = generarTeclado();
  readonly iconoBorrar = backspaceOutline;
  claveHiden = '';
  /** The last PIN was wrong. */
  rechazada = false;

  get contrasena(): string {
    return '•'.repeat(this.claveHiden.length);
  }

  /** Until the next digit the field shows that the PIN was wrong. Who types it goes on typing. */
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
