import { Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { PaginaBase } from 'src/services/pagina-base';
import { RecargaSaldo } from 'src/services/pasarelas/recarga-saldo';
import { Saldo } from 'src/services/saldo';

/** The page header with the wallet's balance and the way to top it up. */
@Component({
  selector: 'toolbar-recarga-saldo',
  imports: [AyudaComponent, ToolbarBackComponent],
  templateUrl: './toolbar-recarga-saldo.html',
})
export class ToolbarRecargaSaldoComponent extends PaginaBase {
  private readonly recargaSaldo = inject(RecargaSaldo);
  readonly saldo = inject(Saldo);

  @Input({ required: true }) textToolbar = '';
  /** On the home page: the logo, and a greeting before the title. */
  @Input() isInicio = false;
  @Input() hasTurnBack = true;
  /** Only the bar shows, without the balance. */
  @Input() isUqx = false;

  // Where the back button leads: the first that is set decides, else one page back.
  @Input() isActualizarDatos = false;
  @Input() retiroPen = false;
  @Input() inicio = false;
  /** The page that set `retiroPen` handles its own way back. */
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
