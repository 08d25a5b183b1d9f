/*
 * Collects a giro once the customer has entered a one-time code. The code modal gets its settings
 * from `codigo` and calls `funGiroDepositoManual` through its `trasAceptar` input. That method
 * hands the sale to `Ventas` as a set of callbacks: one builds the request, one makes the payment
 * and one shows the receipt. Its result tells the modal whether the payment went through.
 */
import { Component, inject, Input } from '@angular/core';
import { ModalCodigoComponent } from 'src/components/modal-codigo/modal-codigo';
import { CODIGO_INCORRECTO, OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { GiroDepositoProvider } from 'src/services/giros/giro-deposito';
import { PaginaBase } from 'src/services/pagina-base';
import { Ventas } from 'src/services/ventas';

/** Asks for a one-time code, and then pays a received giro into the wallet. */
@Component({
  selector: 'page-confirmar-codigo-giro-deposito',
  imports: [ModalCodigoComponent],
  template: `
    <kx-modal-codigo
      titulo="Confirmar código de verificación (e-mail o SMS)"
      [opciones]="codigo"
      [trasAceptar]="funGiroDepositoManual"
    />
  `,
})
export class ConfirmarCodigoGiroDepositoPage extends PaginaBase {
  static readonly necesita = ['pin', 'valor'];
  private readonly giroDepositoProvider = inject(GiroDepositoProvider);
  private readonly ventas = inject(Ventas);

  @Input() pin!: string;
  @Input() valor!: string | number;
  @Input() fechaIni!: string;
  @Input() fechaFin!: string;
  @Input() colaboradorId?: Id;
  @Input() departamentoId?: Id;
  @Input() ciudadId?: Id;
  @Input() subproductoId!: number;
  @Input() saldoAnterior?: string | number;

  readonly codigo: OpcionesCodigo = {
    tipoRegistro: constantesProviders.GIRO,
    conEnvio: true,
    mensaje:
      'Para nosotros es importante estar en contacto contigo. Hemos enviado un código Token. Ingrésalo aquí',
    rechazado: { titulo: 'Código Incorrecto', texto: CODIGO_INCORRECTO },
  };

  /**
   * The template passes this function on as a value, so it's an arrow function: a plain method
   * would lose its `this` when the modal calls it.
   */
  readonly funGiroDepositoManual = async () => {
    // Shared between the callbacks and the final `return`, since the result is taken from here and
    // not from `vender`.
    let cobrado = false;
    await this.ventas.vender(this, {
      nombre: 'cobro',
      // The inputs are read when this callback runs, not when the modal opens.
      solicitud: () => ({
        numeroPin: this.pin,
        fechaIni: this.fechaIni,
        fechaFin: this.fechaFin,
        valor: this.valor,
        colaboradorId: this.colaboradorId,
        subproductoId: this.subproductoId,
        departamentoId: this.departamentoId,
        ciudadId: this.ciudadId,
      }),
      vender: async (solicitud) => {
        const cobro = await this.giroDepositoProvider.funRealizarPagoGiro(solicitud);
        // Set only after the payment has been answered. If the request fails, the `await` throws
        // first and the result stays false; a problem with the receipt later on doesn't turn it
        // back.
        cobrado = true;
        // The new balance is repeated under the name `saldoActual`, while `nuevoSaldo` stays in
        // place for the receipt below.
        return { ...cobro, saldoActual: cobro.nuevoSaldo };
      },
      // The previous balance comes from the caller's input, and the other figures come from the
      // answer to the payment. Waiting for `mostrado` holds back the return value until that
      // promise settles.
      recibo: async ({ transaccionId: transaccion, pin, valor: valorGiro, nuevoSaldo }) => {
        await this.alertaProvider.recibo('ModalConfirGiroTransaccionPage', {
          transaccion,
          pin,
          valorGiro,
          nuevoSaldo,
          saldoAnterior: this.saldoAnterior,
        }).mostrado;
        // The calling page stays open below the receipt, and loads its data again.
        return 'quedarse';
      },
      trasRechazo: { alAvisar: () => this.navCtrl.setRoot('InicioPage') },
    });
    return cobrado;
  };
}
