import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';

/**
 * The frame of a page: its header, what it shows, and up to two buttons at the
 * foot. Forms have `kxFormulario` and summaries `kx-resumen`, which stand on it.
 *
 *   <kx-pagina titulo="Histórico Giros" boton="Consultar" (aceptar)="…" botonCancelar="Atrás" (cancelar)="…">
 */
@Component({
  selector: 'kx-pagina',
  imports: [IonButton, IonContent, IonFooter, ToolbarBackComponent, ToolbarRecargaSaldoComponent],
  templateUrl: './pagina.html',
  host: { class: 'con-pie' },
})
export class PaginaComponent {
  /** An empty one leaves the header out. */
  @Input({ required: true }) titulo = '';
  /** Stands beside the title of the plain header, such as a game's. */
  @Input() iconoOrbelaPlus?: string;
  /** The header shows the wallet's balance. */
  @Input({ transform: booleanAttribute }) conSaldo = false;
  /** The header's way back leads home instead of one page back. */
  @Input({ transform: booleanAttribute }) vuelveAInicio = false;
  /** The plain header shows the side menu, which the one with the balance always does. */
  @Input({ transform: booleanAttribute }) conMenu = false;
  /** Without the header's way back the customer leaves by the buttons alone. */
  @Input() conAtras = true;

  /** None leaves a button out. */
  @Input() boton = '';
  @Input() botonCancelar = '';
  @Input() habilitado = true;
  /** The first button sends the form around the page. */
  @Input({ transform: booleanAttribute }) enFormulario = false;

  @Output() readonly aceptar = new EventEmitter<void>();
  @Output() readonly cancelar = new EventEmitter<void>();
}
