import { booleanAttribute, Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NgForm } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { LogoRegistroComponent } from 'src/components/logos/logos';

/**
 * A page of the log-in or the sign-up: the logo, and a sheet with the heading, the fields and the
 * buttons. The page imports `FormsModule` too.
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

  /** A `kx-ayuda` of the page stands beside it. */
  @Input() titulo = '';
  @Input() boton = 'Continuar';
  /** Whether the button can be tapped; as long as the fields are valid unless the page says. */
  @Input() habilitado?: boolean;
  @Input({ transform: booleanAttribute }) sinCancelar = false;
  @Input() sinBotones = false;

  /** Valid fields were sent. */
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
