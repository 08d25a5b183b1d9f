/*
 * Loads the betting product, checks the typed amount against its rules and passes a finished sale
 * to `ResumenJugaliaPage`. Everything depends on `datosJugalia`: `abrir` sets it, while
 * `funValidar` and `funContinuar` use it without a check, so neither may run before it is loaded.
 * The amount is kept as formatted text, and `aPesos` converts it both for the check and for the
 * sale.
 */
import { Component, inject } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Aperturas } from 'src/services/aperturas';
import { CODIGO_JUGALIA } from 'src/services/compras/codigos-de-compra';
import { PaginaDeCompra } from 'src/services/compras/pagina-de-compra';
import { aPesos, formatearNumeroMoneda } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import {
  ProductoJugalia,
  TransaccionesRecargas,
  VentaJugalia,
} from 'src/services/recargas/transacciones-recargas';
import { lugarDeVenta } from 'src/services/respuesta-pantalla';
import { comoTexto } from 'src/services/textos-html';
import { LimitePasado, limitePasado, reparoDeFactor } from './reparos';

/** Asks which betting account to top up, and the amount. */
@Component({
  selector: 'page-jugalia',
  imports: [FORMULARIO],
  templateUrl: './jugalia.html',
})
export class JugaliaPage extends PaginaDeCompra {
  private readonly aperturas = inject(Aperturas);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly transaccionesRecargas = inject(TransaccionesRecargas);
  protected override readonly codigo = {
    ...CODIGO_JUGALIA,
    rechazado: {
      titulo: '¡Código Incorrecto!',
      // A function, so text 49 is requested only when it is called.
      texto: async () => (await this.mensajes.textosOpcionales({ error: 49 })).error.mensaje,
    },
  };

  /** The product and its limits. Missing until they have been loaded. */
  datosJugalia?: ProductoJugalia;
  varNumeroDocumento = '';
  varValorRecargaFormato = '';

  /** Also runs when the customer returns from updating their personal data. */
  ionViewWillEnter(): void {
    // While the customer's data is out of date the product stays missing, so coming back asks the
    // back end again. Once it is loaded, later visits keep it.
    if (!this.datosJugalia) void this.abrir();
  }

  readonly funValidar = (): boolean => {
    const valor = aPesos(this.varValorRecargaFormato);
    const reparo = reparoDeFactor(valor, this.datosJugalia!);
    // The limits are checked only if the factor raises no objection, so the customer gets one
    // message at most. With a factor of 1000 and a minimum of 5000, 1500 fails the factor, while
    // 500 passes it and fails the minimum.
    const pasado = reparo ? undefined : limitePasado(valor, this.datosJugalia!);
    if (reparo) void this.alertaProvider.informacion(reparo);
    if (pasado) void this.paso(() => this.avisarLimite(pasado));
    // The answer is immediate and doesn't wait for the alerts or for the text that `avisarLimite`
    // loads.
    return !reparo && !pasado;
  };

  funContinuar(tipoPago: string): void {
    const datosRecarga = this.crearVenta(this.datosJugalia!);
    // Renamed to the keys of the third argument of `resumir`, which writes `subProductoId` with a
    // capital P.
    const { valor: valorTransaccion, subproductoId: subProductoId } = datosRecarga;
    void this.resumir(
      'ResumenJugaliaPage',
      { datosRecarga, tipoPago },
      { valorTransaccion, subProductoId },
    );
  }

  private async abrir(): Promise<void> {
    // Leaves the page. Used when the opening fails and handed to the request to update personal
    // data.
    const volver = () => this.navCtrl.pop();
    const respuesta = await this.aperturas.abrir(this, {
      operacion: (lugar) => this.transaccionesRecargas.funAbrirPantallaJugalia(lugar),
      alFallar: volver,
      sinPregunta: true,
    });
    // Without a response `datosJugalia` stays missing, so the next visit tries again.
    if (!respuesta) return;
    if (respuesta.actualizarDatos) {
      const mensaje =
        'Señor usuario, para ingresar al módulo de jugalia debe actualizar su información.';
      void this.pedirActualizarDatos(mensaje, volver);
    } else {
      this.datosJugalia = respuesta;
    }
  }

  private async avisarLimite({ texto, limite }: LimitePasado): Promise<void> {
    const { aviso } = await this.mensajes.textos({ aviso: texto });
    // Ordinary quotes keep `${0}` as literal text. Only `{0}` is replaced below, so the dollar
    // sign stays in front of the formatted limit. `replace` with a string changes just the first
    // `{0}`, so a configured text can show the limit once.
    const mensaje = aviso.mensaje || 'El límite de la recarga es ${0}.';
    void this.alertaProvider.informacion({
      titulo: '¡Valor de la recarga de Jugalia!',
      mensaje: mensaje.replace('{0}', comoTexto(formatearNumeroMoneda(limite))),
    });
  }

  private crearVenta(producto: ProductoJugalia): VentaJugalia {
    return {
      ...lugarDeVenta(),
      codigoServicio: producto.codigoServicio,
      codigoProducto: producto.codigoProducto,
      codigoProductoColaborador: producto.codigoProductoColaborador,
      clienteId: this.varNumeroDocumento,
      subproductoId: producto.subproductoId,
      valor: aPesos(this.varValorRecargaFormato),
      numeroSerieVirtual: producto.numeroSerieVirtual,
    };
  }
}
