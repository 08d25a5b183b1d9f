import { Directive } from '@angular/core';
import { ApuestaCotizada, PaginaJuego } from './pagina-juego';
import { Pierna, JuegoIncentivo } from './piernas';
import { Jugada } from './solicitud-juego';

/** Where the bet of an incentive game is put together, before the chance that it is sold with. */
@Directive()
export abstract class PaginaIncentivo extends PaginaJuego {
  abstract override readonly juego: JuegoIncentivo;
  /** The server's text of what the customer must know before going on. */
  protected abstract readonly tenEnCuenta: string;

  /** A page without payment means is left. */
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
