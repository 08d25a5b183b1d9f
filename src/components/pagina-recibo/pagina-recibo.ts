import { DatePipe } from '@angular/common';
import { booleanAttribute, Component, Input } from '@angular/core';
import { FilasComponent } from 'src/components/filas/filas';
import { LogopagesComponent } from 'src/components/logos/logos';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { ReposoComponent } from 'src/components/reposo/reposo';
import { VentaCruzada, ventaPorOfrecer } from 'src/services/apuestas/juegos-registros';
import { monedaConComas } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';

/**
 * A receipt on a page of its own. Without `cuando`, it shows the time at which it was opened.
 *
 *   <kx-pagina-recibo titulo="Confirmación Recaudo" exito="¡Recaudo exitoso!" [lineas]="…" [saldo]="…" />
 */
@Component({
  selector: 'kx-pagina-recibo',
  imports: [DatePipe, FilasComponent, LogopagesComponent, PaginaComponent, ReposoComponent],
  templateUrl: './pagina-recibo.html',
  host: { class: 'con-pie' },
})
export class PaginaReciboComponent extends PaginaBase {
  @Input({ required: true }) titulo = '';
  @Input({ required: true }) exito = '';
  @Input() lineas: readonly Fila[] = [];
  /** The text with the date and the time, as in "FECHA: … - HORA: …". */
  @Input() cuando = '';
  @Input() saldo?: string | number;
  @Input({ transform: booleanAttribute }) conLogo = false;
  /** The offer of another purchase, which the home page shows after the receipt. */
  @Input() ventaCruzada?: VentaCruzada | null;

  readonly fecha = Date.now();
  readonly conComas = monedaConComas;

  constructor() {
    super();
    void this.navCtrl.cerrarCamino();
  }

  funGoBack(): void {
    const ventaCruzada = ventaPorOfrecer(this.ventaCruzada);
    if (ventaCruzada) return void this.navCtrl.setRoot('InicioPage', { ventaCruzada });
    void this.navCtrl.popAlPrincipioDelCamino();
  }
}
