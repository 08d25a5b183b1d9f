import { Component, inject, Input, OnInit } from '@angular/core';
import { Fila } from 'src/components/filas/filas';
import { CODIGO_DE_ENVIO } from 'src/components/paso-codigo/paso-codigo';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { constantesProviders } from 'src/nucleo/constantes';
import { SALDO_BILLETERA } from 'src/services/compra-pin/transacciones-pasarelas';
import { monedaConComas } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';
import {
  ObjTransferencias,
  ResumenTransferenciasProvider,
  solicitudTransferencia,
  totalTransferencia,
} from 'src/services/transferencias/resumen-transferencias';
import { Ventas } from 'src/services/ventas';

/** Shows a transfer, asks for its code and carries it out. */
@Component({
  selector: 'page-resumen-transferencias',
  imports: [ResumenComponent],
  template: `
    <kx-resumen
      titulo="Transferencias"
      boton="Verificar"
      [lineas]="lineas"
      [codigo]="codigo"
      (aceptar)="funVerificar()"
      (cancelar)="navCtrl.pop()"
    />
  `,
})
export class ResumenTransferenciasPage extends PaginaBase implements OnInit {
  static readonly necesita = [['objTransferencias', 'datosR']];
  private readonly resumenTransferenciasProvider = inject(ResumenTransferenciasProvider);
  private readonly ventas = inject(Ventas);

  @Input() objTransferencias!: ObjTransferencias;
  @Input() tipoPago: string | undefined = SALDO_BILLETERA;
  // Given by the gateway's page, which has loaded the total into the wallet.
  @Input() datosR?: ObjTransferencias;
  @Input() validaTrans = false;

  lineas: Fila[] = [];
  readonly codigo = { ...CODIGO_DE_ENVIO, tipoRegistro: constantesProviders.TRANSFERENCIA };

  ngOnInit(): void {
    if (this.datosR) this.objTransferencias = this.datosR;
    const transferencia = this.objTransferencias;
    this.lineas = [
      { etiqueta: 'Nombre:', valor: transferencia.nombre },
      { etiqueta: 'Apellido:', valor: transferencia.apellido },
      { etiqueta: 'CUENTA DESTINO:', valor: transferencia.billeteraDestino },
      {
        etiqueta: 'VALOR A TRANSFERIR:',
        valor: monedaConComas(transferencia.valorTransferencia),
      },
      { etiqueta: 'COSTO TRANSACCIÓN:', valor: monedaConComas(transferencia.costoTransaccion) },
      {
        etiqueta: 'VALOR TOTAL :',
        valor: monedaConComas(totalTransferencia(transferencia)),
        esTotal: true,
      },
    ];
  }

  /** The code has been accepted. */
  funVerificar(): void {
    if (this.validaTrans || this.tipoPago === SALDO_BILLETERA) return this.transferir();
    void this.navCtrl.push('RecargaPsePage', {
      valorRecarga: totalTransferencia(this.objTransferencias),
      paginaPadre: 'ResumenTransferenciasPage',
      datosRecarga: this.objTransferencias,
    });
  }

  private transferir(): void {
    const transferencia = this.objTransferencias;
    void this.ventas.vender(this, {
      nombre: 'transferencia',
      solicitud: () => solicitudTransferencia(transferencia),
      vender: (solicitud) => this.resumenTransferenciasProvider.funRealizarTransferencia(solicitud),
      recibo: ({ fecha, hora }) =>
        this.navCtrl.push('ConfirmacionTransferenciasPage', {
          infoTransferencia: { ...transferencia, fecha, hora },
        }),
      trasRechazo: 'quedarse',
    });
  }
}
