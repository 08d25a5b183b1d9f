import { Directive } from '@angular/core';
import { ApuestaCotizada, PaginaJuego } from './pagina-juego';
import { Pierna, JuegoIncentivo } from './piernas';
import { Jugada } from './solicitud-juego';

/**
 * The bet page of an incentive game. On the next page, the customer adds the Chance bet that is sold with it.
 */
@Directive()
export abstract class PaginaIncentivo extends PaginaJuego {
  abstract override readonly juego: JuegoIncentivo;
  /** The configured text that the customer must accept before going on. */
  protected abstract readonly tenEnCuenta: string;

  /** The notice if no payment method is available. The home page opens after it. */
  readonly sinMedioPago = {
    titulo: 'Medio de pago!',
    mensaje: 'Por favor seleccionar un medio de pago y vuelve a intentarlo',
    alIrse: () => this.funGoBack(),
  };

  protected irAlChance(jugada: Omit<Jugada, 'modo' | 'detalle'>): void {
    void this.paso(async () => {
      const sigue = await this.alertaProvider.confirmacion({
        titulo: 'TEN EN CUENTA QUE…',
        mensaje: this.tenEnCuenta,
        textoBotonOk: 'ACEPTAR',
        textoBotonCancel: 'Cancelar',
      });
      if (!sigue) return this.funGoBack();
      const cotizacion = await this.cotizar(jugada);
      if (!cotizacion) return;
      const { valorMinimoChance, codigoProductoIncentivo } = cotizacion.respuesta;
      await this.navCtrl.push('ChancePage', {
        pierna: this.piernaDe(cotizacion),
        valorMinimo: valorMinimoChance,
        codigoProducto: codigoProductoIncentivo,
      });
    });
  }

  private piernaDe({ solicitud }: ApuestaCotizada): Pierna {
    return {
      juego: this.juego,
      apuesta: {
        nombreModo: solicitud.nombreProductoColaborador,
        loterias: solicitud.listadoLoteria,
        numerosApostados: solicitud.numerosApostados ?? '',
        valor: solicitud.valorUnitario,
      },
      codigoProducto: solicitud.idProductoColaborador,
    };
  }
}
