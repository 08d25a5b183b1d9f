/*
 * Quotes an amount and then sends it, leaving everything that differs between the two kinds of
 * sending to the `ModoEnvio` that is picked when the page starts. Typing puts the amount into
 * `cotizacion`, and asking for the cost runs `modo.cotizar` through it. The payment step works
 * with the cost that came back: it validates the total, writes the cost into the shared
 * `objTransaccion`, and then goes either to the face check or through the declarations to
 * `modo.enviar`.
 */
import { Component, inject, Injector, Input, OnInit } from '@angular/core';
import { CostoComponent } from 'src/components/costo/costo';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { aPesos } from 'src/services/formatos';
import { DatosConfiguracion, ObjTransaccion } from 'src/services/giros/camino-remitente';
import { ADVERTENCIA, SIN_MEDIO_PAGO } from 'src/services/giros/costo-giro';
import { Cotizacion } from 'src/services/giros/cotizacion';
import { Declaraciones } from 'src/services/giros/declaraciones';
import { BeneficiarioTransferencia } from 'src/services/giros/transferencias';
import { PaginaBase } from 'src/services/pagina-base';
import { AgenciaQuenda } from 'src/services/registros';
import { Costo, Envio, ModoEnvio, MODOS, ValorRechazado } from './modos';

/** Asks for the amount of a giro or a postal transfer, and shows its cost. */
@Component({
  selector: 'page-transaccion-transferencias',
  imports: [CostoComponent, FORMULARIO],
  templateUrl: './transaccion-transferencias.html',
})
export class TransaccionTransferenciasPage extends PaginaBase implements OnInit {
  static readonly necesita = ['objTransaccion', 'pantallaPadre', 'objDatosConfiguracion'];
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly declaraciones = inject(Declaraciones);
  private readonly injector = inject(Injector);

  @Input() objTransaccion!: ObjTransaccion;
  @Input() objDatosConfiguracion!: DatosConfiguracion;
  /** Decides whether a giro or a postal transfer is sent. */
  @Input() pantallaPadre: keyof typeof MODOS = 'envia';
  @Input() correo?: string;
  // Only for postal transfers.
  @Input() agenciaQuenda?: AgenciaQuenda;
  @Input() datosBeneficiario?: BeneficiarioTransferencia;

  readonly sinMedioPago = SIN_MEDIO_PAGO;
  modo!: ModoEnvio;
  valorTransferencia = '';
  /**
   * The callback reads `this.modo` when it runs, so no price may be requested before `ngOnInit`.
   * The payment method can be empty here because neither mode's `cotizar` reads it.
   */
  readonly cotizacion = new Cotizacion<Costo>((valor) => this.modo.cotizar(this.envio(''), valor));

  ngOnInit(): void {
    // Angular sets the inputs after the constructor has run, so the mode can't be chosen in a
    // field initializer.
    this.modo = this.injector.get<ModoEnvio>(MODOS[this.pantallaPadre]);
  }

  /** Tells whether the customer must pass a face check before sending. */
  get activarTextos(): boolean {
    return !!this.objDatosConfiguracion.requiereBiometria;
  }

  /**
   * The text and the number must change together, so `funConsultarFletes` also clears a refused
   * amount through this method.
   */
  cambiaValor(texto: string): void {
    this.valorTransferencia = texto;
    this.cotizacion.valor = aPesos(texto);
  }

  async funConsultarFletes(): Promise<void> {
    try {
      await this.cotizacion.pedir();
    } catch (fallo) {
      // A refused amount is cleared and its reason shown. After other failures the typed text
      // stays, so the customer can ask again.
      if (fallo instanceof ValorRechazado) {
        this.cambiaValor('');
        this.advertir(fallo.message);
      } else this.mostrarFallo(fallo, { aviso: 'error' });
    }
  }

  funValidarInfoTransfer(medioPago: string): void {
    const { costo } = this.cotizacion;
    // Does nothing until there is a cost. The cost is taken before the step starts, so a later
    // quote can't change what this step sends.
    if (costo) void this.paso(() => this.enviar(costo, medioPago));
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  private async enviar(costo: Costo, medioPago: string): Promise<void> {
    if (!costo.total) {
      return this.advertir(
        'El Valor a enviar es de ($0) Cero Pesos, debe verificar y volver a intentarlo.',
      );
    }
    // A failure here ends the method before the cost is written or anything is sent. The value is
    // the total: for a transfer of 20000 that costs 4700, it is 24700.
    await this.commonVxclientProvider.funValidarTopeSaldoCuenta({
      valorTransaccion: costo.total,
      codigoPasarela: medioPago,
    });
    const { modo, objTransaccion, objDatosConfiguracion, pantallaPadre } = this;
    const envio = this.envio(medioPago);
    // Must come before both branches, because `modo.enviar` builds its request from the same giro
    // that is changed here, and the face check's page receives it too.
    modo.anotar(envio, costo);

    if (this.activarTextos) {
      const pago = await modo.antesDeLaFoto(this, envio, costo);
      // Only `undefined` stops the sending. An empty object is truthy and goes on, adding no
      // payment data to the parameters.
      if (!pago) return;
      const parametros = { objTransaccion, pantallaPadre, objDatosConfiguracion, ...pago };
      await this.navCtrl.push('UsoBiometriaPage', { ...parametros, validaTrans: true });
    } else if (await this.declaraciones.declarar(this, objTransaccion)) {
      await modo.enviar(this, envio);
    } else {
      await this.navCtrl.setRoot('InicioPage');
    }
  }

  private envio(medioPago: string): Envio {
    const { objTransaccion, correo, agenciaQuenda, datosBeneficiario } = this;
    return { objTransaccion, correo, agenciaQuenda, datosBeneficiario, medioPago };
  }

  private advertir(mensaje: string): void {
    void this.alertaProvider.ayuda({ ...ADVERTENCIA, mensaje });
  }
}
