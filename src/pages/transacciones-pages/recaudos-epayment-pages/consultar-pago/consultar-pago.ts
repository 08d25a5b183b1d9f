/*
 * Shows the bill that was found and guards the amount to be paid. `puedeEntrar` takes the biller
 * from `RecaudosProvider`, and `mostrarResumen` then sets up the bill, its rows and the amount
 * field. Typing marks the amount as unconfirmed, and `funEditandoValor` checks it and copies it
 * into `recaudoReq`. Payment opens only with a confirmed, valid amount and enough balance.
 */
import { Component, inject, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { FilasComponent } from 'src/components/filas/filas';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { OpcionesAyuda } from 'src/services/alerta';
import { CODIGO_RECAUDO } from 'src/services/compras/codigos-de-compra';
import { PaginaDeCompra } from 'src/services/compras/pagina-de-compra';
import { Salidas, SIGUE_EL_PAGO } from 'src/services/compras/salidas';
import { enDiaMesAnio } from 'src/services/fechas';
import { aPesos, formatearNumeroMoneda, formatearSaldo } from 'src/services/formatos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { diaLimite, yaVencio } from 'src/services/recaudos/dia-limite';
import {
  DetalleRecaudo,
  ObjPago,
  RecaudosProvider,
  ResultadoRecaudo,
} from 'src/services/recaudos/recaudos';
import { SaldoSuficiente, SIN_MEDIO } from 'src/services/recaudos/saldo-suficiente';
import { Fila } from 'src/services/recibo';
import { ModuloConsultaRecaudoComponent } from './consulta-recaudo';
import { filasAdicionales } from './factura';
import { reparoDeValor } from './reparo-de-valor';

/** Finds a bill of the chosen biller and lets the customer change the amount if the biller allows it. */
@Component({
  selector: 'page-consultar-pago',
  imports: [AyudaComponent, FORMULARIO, FilasComponent, IonButton, ModuloConsultaRecaudoComponent],
  templateUrl: './consultar-pago.html',
})
export class ConsultarPagoPage extends PaginaDeCompra implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly recaudosProvider = inject(RecaudosProvider);
  private readonly saldoSuficiente = inject(SaldoSuficiente);
  private readonly salidas = inject(Salidas);
  protected override readonly codigo = CODIGO_RECAUDO;

  objPago!: ObjPago;
  /** The bill, with the amount that the customer has confirmed. */
  recaudoReq?: DetalleRecaudo;
  lineas: Fila[] = [];
  txtValorPagar = '';
  /** The customer has changed the amount but hasn't confirmed it yet. */
  isEditing = false;
  mensajeError?: string;
  /** The bill can no longer be paid, because its due date has passed. */
  limiteFecha = false;

  /**
   * The order matters: `filasDe` and `cargarTextos` both match these labels by position.
   */
  etiquetas = ['Número de documento', 'Nombre', 'Fecha límite del pago', 'Valor a pagar'];
  readonly sinMedio = SIN_MEDIO;
  readonly ayuda: OpcionesAyuda = {
    titulo: 'Información',
    subtitulo: 'Pagos',
    icono: 'menu/icono_pagos.png',
    mensaje: 'Una vez cambies el valor a pagar dar clic en CONFIRMAR VALOR',
  };
  private mensajeBack = '';
  private msjSaldo =
    'Estimado usuario, te informamos que no cuentas con saldo suficiente para realizar el pago de la factura, por favor recarga e intenta de nuevo.';

  /**
   * The biller comes from the catalogue page. When the customer returns from the page for additional data,
   * the bill is complete and can be shown.
   */
  override puedeEntrar(): boolean {
    const { objPago, resumen, visible } = this.recaudosProvider.getValue();
    // The rest of the page reads its rules from the biller, so it can't be entered without one.
    if (!objPago) return false;
    this.objPago = objPago;
    // A stored bill is shown only while `visible` is off.
    if (resumen && !visible) this.mostrarResumen(resumen);
    return super.puedeEntrar();
  }

  ngOnInit(): void {
    void this.intentar(() => this.cargarTextos());
  }

  get reglas() {
    return this.objPago.concepto.conceptoDetalle;
  }

  get goToPay(): boolean {
    // An amount of zero also blocks the payment, as does a bill that hasn't been found yet.
    return !this.isEditing && !this.mensajeError && !this.limiteFecha && !!this.recaudoReq?.valor;
  }

  mostrarResumen({ detalleRecaudo: [factura] }: ResultadoRecaudo): void {
    // The due date counts only if the biller asks for that check.
    this.limiteFecha = this.objPago.concepto.validaFechaLimitePago && yaVencio(factura);
    // The copy takes the customer's changes, so the bill in the shared data keeps its own amount.
    // The amount becomes a number here, as it may arrive as text.
    this.recaudoReq = { ...factura, valor: Number(factura.valor) };
    this.lineas = this.filasDe(factura);
    // Clearing the field makes the next call fall back to the bill's own amount, format it and
    // check it against the rules. The flag is reset afterwards because that call returns early on
    // an error and would leave an old edit open.
    this.txtValorPagar = '';
    this.funEditandoValor();
    this.isEditing = false;
  }

  escribirValor(texto: string): void {
    this.txtValorPagar = texto;
    // This blocks the payment until the new amount is confirmed.
    this.isEditing = true;
  }

  /** With an empty field, the previous amount returns. */
  funEditandoValor(): void {
    const recaudo = this.recaudoReq!;
    // For a bill of 20000, an empty field gives 20000 again. A typed zero does the same, because
    // zero is falsy.
    const valor = aPesos(this.txtValorPagar) || recaudo.valor;
    this.txtValorPagar = formatearNumeroMoneda(valor);
    this.mensajeError = reparoDeValor(valor, this.reglas);
    // On an error the field shows the refused amount, but `recaudoReq` keeps the last accepted
    // one. The message itself blocks the payment.
    if (this.mensajeError) return;
    this.isEditing = false;
    recaudo.valor = valor;
  }

  async funProcederPagar(): Promise<void> {
    const { objPago: obj, recaudoReq: data, msjSaldo } = this;
    // `unaVez` wraps the balance check, and the summary opens only if the result is truthy. The
    // amount checked is the confirmed one, not the text in the field.
    const alcanza = await this.unaVez(() =>
      this.saldoSuficiente.alcanza(this, data!.valor, msjSaldo),
    );
    if (alcanza) await this.resumir('RecaudoResumenTransaccionPage', { obj, data });
  }

  funGoBack(): void {
    void this.unaVez(() => this.salidas.preguntar(this, this.mensajeBack, SIGUE_EL_PAGO));
  }

  private async cargarTextos(): Promise<void> {
    const textos = await this.mensajes.textos({
      salir: 102,
      etiquetas: 156,
      ayuda: 157,
      saldo: 158,
    });
    this.mensajeBack = textos.salir.mensaje;
    this.ayuda.mensaje = textos.ayuda.mensaje || this.ayuda.mensaje;
    this.msjSaldo = textos.saldo.mensaje || this.msjSaldo;
    const etiquetas = textos.etiquetas.mensaje.split('|');
    // One text holds all the labels, divided by bars. "Cédula||Vence" changes the first and third,
    // while the blank second part and the missing fourth keep their defaults. Extra parts are
    // ignored.
    this.etiquetas = this.etiquetas.map((etiqueta, i) => etiquetas[i] || etiqueta);
  }

  private filasDe(factura: DetalleRecaudo): Fila[] {
    const [documento, nombre, fecha, valor] = this.etiquetas;
    // If the customer may enter the amount, the rows leave out the total, since the amount belongs
    // to the field and can still change.
    const fijo = !this.reglas.digitaValor;
    return [
      { etiqueta: 'Número de referencia', valor: factura.numeroReferencia },
      { etiqueta: documento, valor: factura.identificacionCliente || undefined },
      { etiqueta: nombre, valor: factura.nombreCliente || undefined },
      { etiqueta: fecha, valor: enDiaMesAnio(diaLimite(factura)) },
      ...filasAdicionales(this.objPago, factura),
      ...(fijo ? [{ etiqueta: valor, valor: formatearSaldo(factura.valor), esTotal: true }] : []),
    ];
  }
}
