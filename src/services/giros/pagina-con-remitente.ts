import { Directive, inject } from '@angular/core';
import { PaginaBase } from 'src/services/pagina-base';
import { AperturaGiro, AperturaGiros } from './apertura-giros';
import { CaminoRemitente, Traspaso, traspasoDe } from './camino-remitente';

/**
 * A page that sends money under the customer's name. The pages that the sender must pass
 * open above it; it goes on with what they have completed, and who turns back there leaves.
 */
@Directive()
export abstract class PaginaConRemitente extends PaginaBase {
  private readonly aperturaGiros = inject(AperturaGiros);
  private camino?: CaminoRemitente;
  private abierta = false;

  /** The giro, and how it may be sent. */
  traspaso?: Traspaso;

  /** True when the opener has let the sender in. */
  protected async abrirRemitente(apertura: AperturaGiro): Promise<boolean> {
    if (this.camino) return true;
    this.camino = await this.aperturaGiros.abrir(this, apertura);
    if (!this.camino) return false;
    this.aperturaGiros.seguir(this, this.camino);
    this.traspaso = traspasoDe(this.camino);
    return true;
  }

  ionViewWillEnter(): void {
    if (!this.camino) return;
    // Another giro that was begun above this page leaves its own records behind.
    this.traspaso = traspasoDe(this.camino) ?? this.traspaso;
    if (!this.traspaso && this.abierta) void this.navCtrl.quitar(this);
    this.abierta = true;
  }
}
