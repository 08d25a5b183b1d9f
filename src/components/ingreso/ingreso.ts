import { booleanAttribute, Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { LogoRegistroComponent } from 'src/components/logos/logos';

/**
 * The frame of a page for logging in or signing up. The page also imports `FormsModule`.
 *
 *   <form kxIngreso titulo="BIENVENIDOS" (continuar)="…" (cancelar)="…">
 *     <kx-campo-texto … />
 *     <button sobre type="button" class="enlace">Above the buttons</button>
 *     <p pie>Below them</p>
 *   </form>
 */
@Component({
  selector: 'form[kxIngreso]',
  imports: [IonButton, IonContent, LogoRegistroComponent],
  templateUrl: './ingreso.html',
  host: { class: 'con-pie' },
})
export class IngresoComponent {
  private readonly formulario = inject(NgForm);

  /** The page can add a `kx-ayuda`, which appears beside the title. */
  @Input() titulo = '';
  @Input() boton = 'Continuar';
  /** Enables the button. By default it is enabled while the fields are valid. */
  @Input() habilitado?: boolean;
  @Input({ transform: booleanAttribute }) sinCancelar = false;
  @Input() sinBotones = false;

  /** The customer has submitted a valid form. */
  @Output() readonly continuar = new EventEmitter<void>();
  @Output() readonly cancelar = new EventEmitter<void>();

  constructor() {
    this.formulario.ngSubmit.pipe(takeUntilDestroyed()).subscribe(() => {
      if (this.formulario.valid && this.puedeSeguir) this.continuar.emit();
    });
  }

  get puedeSeguir(): boolean {
    return this.habilitado ?? !!this.formulario.valid;
  }
}
