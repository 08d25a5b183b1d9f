import { Directive, inject } from '@angular/core';
import { PaginaBase } from 'src/services/pagina-base';
import { AperturaGiro, AperturaGiros } from './apertura-giros';
import { CaminoRemitente, Traspaso, traspasoDe } from './camino-remitente';

/**
 * The base of the first form for a giro, a postal transfer or a cash withdrawal. The pages that the sender must
 * complete first open above this form. If the customer goes back without completing them, the form closes too.
 */
@Directive()
export abstract class PaginaConRemitente extends PaginaBase {
  private readonly aperturaGiros = inject(AperturaGiros);
  private camino?: CaminoRemitente;
  private abierta = false;

  /** The giro's records. Missing until the sender has completed the other pages. */
  traspaso?: Traspaso;

  /** Returns true if the customer can continue, so that `puedeEntrar` can use the result. */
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
    // If the customer starts another giro above this page, its records replace the ones in `contex`. This
    // page then keeps its own.
    this.traspaso = traspasoDe(this.camino) ?? this.traspaso;
    if (!this.traspaso && this.abierta) void this.navCtrl.quitar(this);
    this.abierta = true;
  }
}
