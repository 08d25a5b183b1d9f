import { Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { PaginaBase } from 'src/services/pagina-base';
import { RecargaSaldo } from 'src/services/pasarelas/recarga-saldo';
import { Saldo } from 'src/services/saldo';

/** The header of a page, with the balance of the wallet and a button to top it up. */
@Component({
  selector: 'toolbar-recarga-saldo',
  imports: [AyudaComponent, ToolbarBackComponent],
  templateUrl: './toolbar-recarga-saldo.html',
})
export class ToolbarRecargaSaldoComponent extends PaginaBase {
  private readonly recargaSaldo = inject(RecargaSaldo);
  readonly saldo = inject(Saldo);

  @Input({ required: true }) textToolbar = '';
  /** Shows the logo, and greets the customer by the name in `textToolbar`. */
  @Input() isInicio = false;
  @Input() hasTurnBack = true;
  /** Hides the balance and its button. */
  @Input() isUqx = false;

  // These inputs change where the back button leads. If several are true, the first one counts.
  @Input() isActualizarDatos = false;
  @Input() retiroPen = false;
  @Input() inicio = false;
  /** With `retiroPen`, the page handles the back button itself. */
  @Output() readonly funVolverAtras = new EventEmitter<{ atrasRetiroPen: boolean }>();

  get titulo(): string {
    return this.isInicio ? `Hola ${this.textToolbar}` : this.textToolbar.toLowerCase();
  }

  funGotoRecargaSaldo(): void {
    void this.unaVez(() => this.recargaSaldo.abrir(this));
  }

  funGotoBack(): void {
    if (this.isActualizarDatos) void this.navCtrl.popToRoot();
    else if (this.retiroPen) this.funVolverAtras.emit({ atrasRetiroPen: this.retiroPen });
    else if (this.inicio) void this.navCtrl.setRoot('InicioPage');
    else void this.navCtrl.pop();
  }
}
