import { inject, Injectable } from '@angular/core';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex } from 'src/nucleo/contex';
import type { PaginaBase } from 'src/services/pagina-base';
import { AperturaPasarela, avisoPagoPendiente } from 'src/services/pasarelas/apertura-pasarela';
import { Consentimientos } from 'src/services/pasarelas/consentimiento';
import { IpCliente } from 'src/services/pasarelas/ip-cliente';
import { PagoP2p } from 'src/services/pasarelas/pago-p2p';
import { PagoPorWompi } from 'src/services/pasarelas/pago-wompi';
import { pasarelaDeGiros, PasarelaGiros } from 'src/services/pasarelas/pasarelas';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { PagoDirectoGiros } from 'src/services/reconocimiento-facial/caminos';
import { EnviarGiroDto, informacionPendiente, MEDIO_PASARELA } from './solicitud-giro';
import { TransferenciasProvider } from './transferencias';

const { GIRO, SUBPRODUCTO_ENVIO_GIRO_WOMPI } = constantesProviders;
const OTRO_MEDIO = 'seleccione otro medio de pago para continuar con el Giro o ';

/**
 * Pays a giro at a gateway instead of from the wallet. The giro is sent after the payment has been approved.
 */
@Injectable({ providedIn: 'root' })
export class PagoDirecto {
  private readonly aperturaPasarela = inject(AperturaPasarela);
  private readonly consentimientos = inject(Consentimientos);
  private readonly ipCliente = inject(IpCliente);
  private readonly pagoP2p = inject(PagoP2p);
  private readonly pagoPorWompi = inject(PagoPorWompi);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  private readonly transferenciasProvider = inject(TransferenciasProvider);

  /**
   * Returns the data for the payment, or `undefined` if the customer can't pay now. In that case the customer
   * has already been informed.
   */
  async abrir(pagina: PaginaBase, correo?: string): Promise<PagoDirectoGiros | undefined> {
    const respuesta = await this.aperturaPasarela.abrir(pagina, (lugar) =>
      this.transaccionesPasarelas.funAbrirPantallaCompraPin(lugar),
    );
    if (!respuesta) return undefined;
    const pendiente = avisoPagoPendiente(respuesta, OTRO_MEDIO);
    if (pendiente) return void pagina.alertaProvider.informacion(pendiente);
    return {
      medioPagoSeleccionado: MEDIO_PASARELA,
      correo,
      activacionModalCodigo: respuesta.qnmTokenRecargaCuenta,
    };
  }

  /**
   * Opens the gateway. Before that, the back end receives the sender's declarations and the beneficiary's data.
   * The giro is stored with its payment until it can be sent.
   */
  async pagar(pagina: PaginaBase, giro: EnviarGiroDto, pago: PagoDirectoGiros): Promise<void> {
    const ip = await this.ipCliente.exigir(pagina);
    if (!ip) return;
    const { valor } = giro;
    const { correo = '', activacionModalCodigo } = pago;
    const antes = () =>
      this.transferenciasProvider.funEnviarInfoGiroPendiente(informacionPendiente(giro));
    const camino = {
      conRetorno: true,
      conPantallaDeVuelta: true,
      pago: { datosGiros: giro },
    };
    const pagos: Record<PasarelaGiros, () => Promise<void>> = {
      WOMPI: () => {
        const subproductoId = SUBPRODUCTO_ENVIO_GIRO_WOMPI;
        const conTarjeta = { valor, ip, subproductoId, tipoRegistro: GIRO, antes };
        return this.pagoPorWompi.pagar(pagina, conTarjeta, camino);
      },
      P2P: async () => {
        const acepta = await this.consentimientos.pedir(pagina, 55, {
          exigeCodigo: async () => activacionModalCodigo === 'S',
          ventana: 'ConfirmarCodigoVerificacionP2PPage',
        });
        if (!acepta) return;
        await antes();
        await this.pagoP2p.recargar(pagina, { valor, correo, ip, esGiro: true }, camino);
      },
    };
    await pagos[pasarelaDeGiros(contex.pasarela)]();
  }
}
