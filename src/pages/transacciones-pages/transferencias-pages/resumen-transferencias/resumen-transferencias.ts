/*
 * Shows the amounts of a transfer and, once the customer accepts, charges and sends it.
 * `funVerificar` hands the total and a callback to `pagar`, and the callback runs `transferir`,
 * which builds the request, sends it and opens the receipt. A customer who comes back with the
 * transfer already validated skips the button, because `ngOnInit` starts the same path itself.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { CODIGO_DE_ENVIO, OpcionesCodigo } from 'src/components/paso-codigo/paso-codigo';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { constantesProviders } from 'src/nucleo/constantes';
import { ResumenConMedio } from 'src/services/compras/resumen-con-medio';
import { monedaConComas } from 'src/services/formatos';
import { Fila } from 'src/services/recibo';
import { Saldo } from 'src/services/saldo';
import {
  ObjTransferencias,
  precioTransferencia,
  ResumenTransferenciasProvider,
  solicitudEntreBilleteras,
  totalTransferencia,
} from 'src/services/transferencias/resumen-transferencias';
import { quedarseEn } from 'src/services/ventas';

/** Shows a transfer and sends it. */
@Component({
  selector: 'page-resumen-transferencias',
  imports: [ResumenComponent],
  template: `
    <kx-resumen
      conMenu
      imagen="assets/imgs/logo_quenda.png"
      encabezado="Transferencias"
      boton="Verificar"
      [titulo]="saldo.comoTitulo"
      [lineas]="lineas"
      [codigo]="validaTrans ? undefined : codigo"
      (aceptar)="funVerificar($event)"
      (cancelar)="navCtrl.pop()"
    />
  `,
})
export class ResumenTransferenciasPage
  extends ResumenConMedio<ObjTransferencias>
  implements OnInit
{
  static readonly necesita = [['objTransferencias', 'datosR']];
  private readonly resumenTransferenciasProvider = inject(ResumenTransferenciasProvider);

  @Input() objTransferencias!: ObjTransferencias;

  lineas: Fila[] = [];
  readonly saldo = inject(Saldo);
  /**
   * The shared options are spread first, so the fields below replace any of the same name. The
   * template passes this object only while `validaTrans` is false, so no code is asked for a
   * second time.
   */
  readonly codigo: OpcionesCodigo = {
    ...CODIGO_DE_ENVIO,
    tipoRegistro: constantesProviders.TRANSFERENCIA,
    minimo: 4,
    etiqueta: 'Ingrese código de verificación',
    sinEnviar: { aviso: 'alerta', sinValidar: true },
  };

  /**
   * `datosR` takes precedence over the input and must be put in place first, because the rows and
   * the later payment both read `objTransferencias`.
   */
  ngOnInit(): void {
    if (this.datosR) this.objTransferencias = this.datosR;
    const transferencia = this.objTransferencias;
    const { costo, total } = precioTransferencia(transferencia);
    this.lineas = [
      { etiqueta: 'Nombre:', valor: transferencia.nombre },
      { etiqueta: 'Apellido:', valor: transferencia.apellido },
      { etiqueta: 'CUENTA DESTINO:', valor: transferencia.billeteraDestino },
      {
        etiqueta: 'VALOR A TRANSFERIR:',
        valor: monedaConComas(transferencia.valorTransferencia),
      },
      { etiqueta: 'COSTO TRANSACCIÓN:', valor: costo },
      { etiqueta: 'VALOR TOTAL :', valor: total, esTotal: true },
    ];
    // A customer who returns from a gateway has already confirmed the transfer with a code.
    if (this.validaTrans) this.funVerificar(false);
  }

  /**
   * The total is calculated from the transfer again instead of being read from the rows, which
   * hold texts for display. `pagar` receives the sending as a function, so nothing is sent by this
   * line itself.
   */
  funVerificar(conCodigo: boolean): void {
    const transferencia = this.objTransferencias;
    const total = totalTransferencia(transferencia);
    void this.pagar(conCodigo, total, transferencia, () => this.transferir(transferencia));
  }

  private transferir(transferencia: ObjTransferencias): Promise<void> {
    return this.cobrar({
      nombre: 'transferencia',
      // A function, so the request is built when `cobrar` asks for it.
      solicitud: () => solicitudEntreBilleteras(transferencia),
      vender: (solicitud) => this.resumenTransferenciasProvider.funRealizarTransferencia(solicitud),
      // The date and time come from the answer to the sale and are written over any in the
      // transfer. The receipt needs both for its heading. After a rejection the customer stays
      // here.
      recibo: ({ fecha, hora }) =>
        quedarseEn(this, 'ConfirmacionTransferenciasPage', {
          infoTransferencia: { ...transferencia, fecha, hora },
        }),
      trasRechazo: 'quedarse',
    });
  }
}
