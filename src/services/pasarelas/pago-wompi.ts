import { inject, Injectable } from '@angular/core';
import { contex } from 'src/nucleo/contex';
import { Codigos } from 'src/services/codigos/codigos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import type { PaginaBase } from 'src/services/pagina-base';
import { dispositivoActual } from 'src/services/registros';
import { camposWompi } from './campos-wompi';
import { agenteDeUsuario } from './compra';
import { PASARELAS } from './pasarelas';
import { CaminoPasarela, VisitaPasarela } from './visita-pasarela';
import { WompiService } from './wompi';

export interface PagoConTarjeta {
  valor: number;
  ip: string | undefined;
  subproductoId: string;
  /** The e-mail address that the customer has entered. Only used if the back end doesn't know one. */
  correo?: string;
  /** The operation that the one-time code confirms, if the back end requires a code. */
  tipoRegistro: string;
  /** A request that must succeed before the payment is created. */
  antes?: () => Promise<unknown>;
}

const VENTANA = { cierraAlTocarFuera: true };

/** Pays top-ups and giros through the gateway Wompi. */
@Injectable({ providedIn: 'root' })
export class PagoPorWompi {
  private readonly codigos = inject(Codigos);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly visitaPasarela = inject(VisitaPasarela);
  private readonly wompiService = inject(WompiService);

  async pagar(
    pagina: PaginaBase,
    { valor, ip, subproductoId, tipoRegistro, antes, correo: escrito }: PagoConTarjeta,
    camino: Omit<CaminoPasarela, 'pasarela'> = {},
  ): Promise<void> {
    const registrado = await this.wompiService.funConsultaCorreoWompi();
    const correo = registrado.correo || escrito;
    if (!(await this.acepta(pagina, tipoRegistro, correo))) return;
    await antes?.();
    const pago = await this.wompiService.funRegistrarPagoWompi({
      pasarela: PASARELAS.WOMPI.compra,
      userAgent: agenteDeUsuario(),
      ipPublica: ip,
      valor,
      subproductoId: Number(subproductoId),
      colaboradorId: Number(contex.colaborador_id),
      ciudadId: Number(contex.ciudad_Id),
      departamentoId: Number(contex.departamento_Id),
    });
    await this.visitaPasarela.pagar(pagina, {
      conRetorno: true,
      conPantallaDeVuelta: true,
      ...camino,
      pasarela: 'WOMPI',
      idTransaccion: pago.transaccionId,
      destino: { url: pago.wompiUrl, metodo: 'get', campos: camposWompi(pago, correo) },
      esVuelta: (direccion) => direccion.includes(pago.urlComercio),
    });
  }

  /**
   * Asks the customer to let Wompi request information about them. If the back end requires it, also asks for
   * a one-time code.
   */
  private async acepta(pagina: PaginaBase, tipoRegistro: string, email?: string): Promise<boolean> {
    const { conCodigo } = await this.mensajes.textos({ conCodigo: 254 });
    if (!(await pagina.confirmarEnModal('ConfirmaTycWompiPage', {}, VENTANA))) return false;
    if (conCodigo.mensaje !== 'S') return true;
    const dispositivo = { ...dispositivoActual(), plataforma: agenteDeUsuario() };
    await this.codigos.enviar(tipoRegistro, email, dispositivo);
    return pagina.confirmarEnModal('ConfirmaCodigoWompiPage', { tipoRegistro, email }, VENTANA);
  }
}
