/*
 * Loads the sender's data through the opening request, shows it as a summary and hands over to the
 * next page. The result of the opening, camino, is the shared state: the summary lines come from
 * its giro, and funContinuar passes it on.
 */
import { Component, inject, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { AperturaGiros } from 'src/services/giros/apertura-giros';
import { CaminoRemitente } from 'src/services/giros/camino-remitente';
import { TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';
import { filasRemitente } from './remitente';

/**
 * Shows the customer's data as the sender of a giro, and then opens the pages that the sender must complete.
 */
@Component({
  selector: 'page-remitente-giros',
  imports: [ResumenComponent],
  template: `
    <kx-resumen
      titulo="Giros"
      conSaldo
      encabezado="Tu información"
      boton="Continuar"
      [lineas]="lineas"
      [habilitado]="!!camino"
      (aceptar)="funContinuar()"
      (cancelar)="funGoBack()"
    />
  `,
})
export class RemitenteGirosPage extends PaginaBase implements OnInit {
  private readonly aperturaGiros = inject(AperturaGiros);
  private readonly transaccionesGiros = inject(TransaccionesGiros);

  /**
   * Stays undefined while the opening runs or if it gives no result. The button is then disabled.
   */
  camino?: CaminoRemitente;
  lineas: Fila[] = [];

  async ngOnInit(): Promise<void> {
    this.camino = await this.aperturaGiros.abrir(this, {
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaGiros(lugar),
      quien: 'remitente',
    });
    // Without a result, the summary keeps its empty list of lines.
    const giro = this.camino?.objTransaccion.objgiroDto;
    if (giro) this.lineas = filasRemitente(giro.terceroRemitente);
  }

  funContinuar(): void {
    // AperturaGiros both opens the flow and chooses how it goes on, so it needs the same camino
    // that it returned.
    if (this.camino) this.aperturaGiros.seguir(this, this.camino);
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }
}
