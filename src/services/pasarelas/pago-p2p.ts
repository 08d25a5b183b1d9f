/*
 * Creates the purchase at the back end first, then passes the reply to `VisitaPasarela`, which
 * needs its address and payment number to open the gateway.
 */
import { inject, Injectable } from '@angular/core';
import type { PaginaBase } from 'src/services/pagina-base';
import { datosDeCompra } from './compra';
import { PASARELAS } from './pasarelas';
import { TransaccionesPasarelas } from './transacciones-pasarelas';
import { CaminoPasarela, VisitaPasarela } from './visita-pasarela';

/** Pays top-ups and giros through the gateway PlacetoPay. */
@Injectable({ providedIn: 'root' })
export class PagoP2p {
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  private readonly visitaPasarela = inject(VisitaPasarela);

  async recargar(
    pagina: PaginaBase,
    { valor, correo, ip, esGiro }: { valor: number; correo: string; ip?: string; esGiro?: true },
    camino: Omit<CaminoPasarela, 'pasarela'> = {},
  ): Promise<void> {
    // Without `esGiro`, the spread adds nothing, so a top-up sends neither `indPagoDirecto` nor
    // `tipoTransaccion`.
    const compra = await this.transaccionesPasarelas.funCompraPinPasarelaP2P({
      ...datosDeCompra(valor, ip),
      pasarela: PASARELAS.P2P.compra,
      correoElectronico: correo,
      ...(esGiro && { indPagoDirecto: 'S', tipoTransaccion: 'GIRO' }),
    });
    // The request says "PLACETOPAY", but the stored payment needs "P2P", the key by which
    // `resumenDelPago` finds the result page.
    await this.visitaPasarela.pagarCompra(pagina, compra, { ...camino, pasarela: 'P2P' });
  }
}
