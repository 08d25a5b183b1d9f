import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ToolbarBackComponent } from 'src/components/toolbar-back/toolbar-back';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';

/**
 * The frame of a page: header, content and up to two buttons at the bottom. `kxFormulario` and `kx-resumen`
 * use it for forms and summaries.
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
  /** Without a title, the page has no header, unless `conSaldo` is set. */
  @Input({ required: true }) titulo = '';
  /** An icon beside the title. The header with the balance doesn't show it. */
  @Input() iconoOrbelaPlus?: string;
  /** Shows the wallet's balance in the header. */
  @Input({ transform: booleanAttribute }) conSaldo = false;
  /** The header's back button opens the home page instead of the previous page. */
  @Input({ transform: booleanAttribute }) vuelveAInicio = false;
  /** Shows the button of the side menu in the header. The header with the balance always has this button. */
  @Input({ transform: booleanAttribute }) conMenu = false;
  /** Shows the back button in the header. */
  @Input() conAtras = true;

  /** A button without a text is left out. */
  @Input() boton = '';
  @Input() botonCancelar = '';
  @Input() habilitado = true;
  /** The first button submits the form around the page. */
  @Input({ transform: booleanAttribute }) enFormulario = false;

  @Output() readonly aceptar = new EventEmitter<void>();
  @Output() readonly cancelar = new EventEmitter<void>();
}
