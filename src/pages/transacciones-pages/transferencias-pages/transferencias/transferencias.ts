/*
 * Checks the wallet and amount that the customer enters, looks up the wallet's owner and hands a
 * complete summary to the next page. `funValidar` checks the input without a request, while
 * `funContinuar` makes the requests one after another and stops at the first that fails. The owner
 * of the service must be known for the summary, so the page asks for it on opening if it wasn't
 * passed in.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex, Id } from 'src/nucleo/contex';
import { Aperturas } from 'src/services/aperturas';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { aPesos, soloDigitos, unirTextos } from 'src/services/formatos';
import { TransferenciasProvider } from 'src/services/giros/transferencias';
import { PaginaBase } from 'src/services/pagina-base';
import { precioDe } from 'src/services/precio';
import {
  ObjTransferencias,
  ResumenTransferenciasProvider,
} from 'src/services/transferencias/resumen-transferencias';

/** Asks for the wallet that gets the money, and the amount. */
@Component({
  selector: 'page-transferencias',
  imports: [FORMULARIO],
  templateUrl: './transferencias.html',
})
export class TransferenciasPage extends PaginaBase implements OnInit {
  private readonly aperturas = inject(Aperturas);
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly resumenTransferenciasProvider = inject(ResumenTransferenciasProvider);
  private readonly transferenciasProvider = inject(TransferenciasProvider);

  /** The company that offers this service at the customer's location. */
  @Input() propietarioSistemaId?: Id;

  varNumeroCelular = '';
  varValorTransMoneda = '';

  ngOnInit(): void {
    if (this.propietarioSistemaId === undefined) void this.abrirPantalla();
  }

  /**
   * An arrow function keeps `this` bound to the page even when the function is passed on by
   * itself.
   */
  readonly funValidar = (): boolean => {
    const mensaje = this.reparo();
    if (mensaje) void this.alertaProvider.alerta({ mensaje });
    return !mensaje;
  };

  funContinuar(tipoPago: string): void {
    // Both inputs are read before the first request, so typing during the wait can't make the
    // summary differ from the wallet and amount that were checked.
    const billeteraDestino = this.varNumeroCelular;
    const valorTransferencia = soloDigitos(this.varValorTransMoneda);
    void this.paso(async () => {
      const destino = await this.consultarDestino(billeteraDestino);
      // `consultarDestino` has already shown the failure, so there is nothing more to tell the
      // customer.
      if (!destino) return;
      await this.commonVxclientProvider.funValidarPreventa({
        valorTransaccion: valorTransferencia,
        subProductoId: constantesProviders.SUBPRODUCTO_TRANSFERENCIA,
      });
      // `precioDe` throws if the cost is missing, so the summary page never opens without a price.
      const objTransferencias: ObjTransferencias = {
        nombre: destino.nombre,
        apellido: unirTextos(destino.apellido, destino.segundoApellido),
        valorTransferencia,
        costoTransaccion: precioDe(destino.costoTransaccion),
        billeteraDestino,
        propietarioSistemaId: this.propietarioSistemaId,
      };
      await this.navCtrl.push('ResumenTransferenciasPage', { objTransferencias, tipoPago });
    });
  }

  /**
   * Returns the reason why the input can't be used, or `undefined` if it can. The customer's own
   * number is checked first, so it is reported even when the amount is zero too.
   */
  private reparo(): string | undefined {
    if (this.varNumeroCelular === contex.numero) return 'No puedes transferirte a ti mismo.';
    return aPesos(this.varValorTransMoneda)
      ? undefined
      : 'No puedes realizar transferencias por $0.';
  }

  private async consultarDestino(billeteraDestino: string) {
    try {
      return await this.transferenciasProvider.funInformacionDestino({ billeteraDestino });
    } catch (fallo) {
      // The failure ends here instead of reaching `paso`, and the caller recognizes it by the
      // `undefined`.
      this.mostrarFallo(fallo, { sinValidar: true, aviso: 'alerta' });
      return undefined;
    }
  }

  /** Menus open this page without the opening request, so the page sends it. */
  private async abrirPantalla(): Promise<void> {
    // Leaves the page both when the opening request fails and when the customer closes the notice
    // about the missing service.
    const volver = () => void this.navCtrl.pop();
    const respuesta = await this.aperturas.abrir(this, {
      operacion: (lugar) => this.resumenTransferenciasProvider.funAbrirPantallaTransferencia(lugar),
      alFallar: volver,
      sinPregunta: true,
    });
    if (!respuesta) return;
    // An empty owner, such as `null` or 0, becomes `undefined`, which means that the service isn't
    // available here.
    this.propietarioSistemaId = respuesta.propietarioSistemaId || undefined;
    if (this.propietarioSistemaId) return;
    void this.alertaProvider.alerta({ mensaje: '¡Usted no posee este servicio!', alIrse: volver });
  }
}
