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
  /** Where the back end knows no e-mail. */
  correo?: string;
  /** What the one-time code confirms, where one is wanted. */
  tipoRegistro: string;
  /** What must be told before the payment is opened. */
  antes?: () => Promise<unknown>;
}

const VENTANA = { cierraAlTocarFuera: true };

/** Payments through the card gateway. */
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

  /** The customer agrees to what the gateway looks up, and confirms it with a code where one is wanted. */
  private async acepta(pagina: PaginaBase, tipoRegistro: string, email?: string): Promise<boolean> {
    const { conCodigo } = await this.mensajes.textos({ conCodigo: 254 });
    if (!(await pagina.confirmarEnModal('ConfirmaTycWompiPage', {}, VENTANA))) return false;
    if (conCodigo.mensaje !== 'S') return true;
    const dispositivo = { ...dispositivoActual(), plataforma: agenteDeUsuario() };
    await this.codigos.enviar(tipoRegistro, email, dispositivo);
    return pagina.confirmarEnModal('ConfirmaCodigoWompiPage', { tipoRegistro, email }, VENTANA);
  }
}
