/*
 * Quotes and sends a cash withdrawal, which is handled as a giro. The typed amount goes into
 * `cotizacion`, which gets its price through `consultarCosto`. With a price available,
 * `funValidarInfoTransfer` checks the account limit, notes the cost on the giro, asks for the
 * declaration and sends the withdrawal, in that order. The giro lives inside the transaction in
 * `traspaso`, so changes to it also reach the declaration.
 */
import { Component, inject } from '@angular/core';
import { CostoComponent } from 'src/components/costo/costo';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { CommonVxclientProvider } from 'src/services/common-vxclient';
import { aPesos, formatearSaldo } from 'src/services/formatos';
import {
  ADVERTENCIA,
  anotarCosto,
  CostoGiro,
  leerCosto,
  reparoDeMaximo,
  SIN_MEDIO_PAGO,
  solicitudConceptos,
} from 'src/services/giros/costo-giro';
import { Cotizacion } from 'src/services/giros/cotizacion';
import { Declaraciones } from 'src/services/giros/declaraciones';
import { GiroEnvioDto } from 'src/services/giros/giro';
import { PaginaConRemitente } from 'src/services/giros/pagina-con-remitente';
import { TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { esRechazo } from 'src/services/pagina-base';
import { aUnoMismo, MonevoProvider, solicitudMonevo } from 'src/services/retiros/monevo';
import { Ventas } from 'src/services/ventas';

/**
 * Used when the configurable message for leaving the page comes back empty.
 */
const SALIR = 'Si sales ahora, tu retiro no se hará. ¿Quieres continuar con él?';

/** The form for a cash withdrawal that the customer collects at an agency. */
@Component({
  selector: 'page-monevo',
  imports: [CostoComponent, FORMULARIO],
  templateUrl: './monevo.html',
})
export class MonevoPage extends PaginaConRemitente {
  private readonly commonVxclientProvider = inject(CommonVxclientProvider);
  private readonly declaraciones = inject(Declaraciones);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly monevo = inject(MonevoProvider);
  private readonly transaccionesGiros = inject(TransaccionesGiros);
  private readonly ventas = inject(Ventas);

  readonly sinMedioPago = SIN_MEDIO_PAGO;
  valorTransferencia = '';
  /**
   * Receives the way to get a price as a callback, so this page supplies the request while
   * `cotizacion` holds the amount and its cost.
   */
  readonly cotizacion = new Cotizacion<CostoGiro>((valor) => this.consultarCosto(valor));

  override puedeEntrar(): Promise<boolean> {
    return this.abrirRemitente({
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaRetira(lugar),
      quien: 'retira',
      aunSinLugar: true,
    });
  }

  /**
   * Undefined while there is no `traspaso`. `funValidarInfoTransfer` does nothing in that case.
   */
  private get giro(): GiroEnvioDto | undefined {
    return this.traspaso?.objTransaccion.objgiroDto;
  }

  /**
   * The text and the amount must change together, so code that resets the field also goes through
   * here instead of setting `valorTransferencia` alone.
   */
  cambiaValor(texto: string): void {
    this.valorTransferencia = texto;
    this.cotizacion.valor = aPesos(texto);
  }

  async funConsultarFletes(): Promise<void> {
    // An objection to the amount empties the field and ends the method, so no price is requested
    // for it.
    const reparo = reparoDeMaximo(this.cotizacion.valor);
    if (reparo) {
      this.cambiaValor('');
      return void this.alertaProvider.ayuda({ ...ADVERTENCIA, mensaje: reparo });
    }
    try {
      await this.cotizacion.pedir();
    } catch (fallo) {
      // A rejection brings its own title and message, which are shown as a warning in the same
      // style as the objection above. Other failures take the general route.
      if (!esRechazo(fallo)) return this.mostrarFallo(fallo, { aviso: 'error' });
      const { tituloAlerta: titulo, error } = fallo;
      void this.alertaProvider.ayuda({ ...ADVERTENCIA, titulo, mensaje: error.mensaje });
    }
  }

  /** The customer only pays a price that they have seen. Without a price, the first tap calculates it. */
  funValidarInfoTransfer(codigoPasarela: string): void {
    // The cost is read once, before the asynchronous steps. The limit check, the giro and the
    // receipt therefore all use the same price, even if the amount changes in the meantime.
    const { costo } = this.cotizacion;
    const { giro } = this;
    if (!giro) return;
    if (!costo) return void this.funConsultarFletes();
    void this.paso(async () => {
      // If this check throws, the rest of the step is skipped: the giro stays without the cost,
      // and no declaration is requested.
      await this.commonVxclientProvider.funValidarTopeSaldoCuenta({
        valorTransaccion: costo.total,
        codigoPasarela,
      });
      // Comes before the declaration, because `declarar` receives the transaction that contains
      // this same giro object.
      anotarCosto(giro, costo);
      const transaccion = this.traspaso!.objTransaccion;
      if (await this.declaraciones.declarar(this, transaccion, { soloFondos: true })) {
        await this.enviar(giro, costo);
      } else {
        // Without the declaration nothing is sent, and the customer returns to the start page.
        await this.navCtrl.setRoot('InicioPage');
      }
    });
  }

  /**
   * A second tap does nothing while the question is open. Otherwise it would open a second question. That
   * would count as a "no" to the first question, and the page would close.
   */
  funGoBack(): void {
    void this.unaVez(async () => {
      const { salir } = await this.mensajes.textosOpcionales({ salir: 190 });
      const sigue = await this.alertaProvider.confirmacion({
        titulo: 'Advertencia',
        mensaje: salir.mensaje || SALIR,
        textoBotonOk: 'Continuar',
        textoBotonCancel: 'Cancelar',
      });
      // The confirming button means staying with the withdrawal, so a negative answer is the one
      // that leaves.
      if (!sigue) void this.navCtrl.setRoot('InicioPage');
    });
  }

  /**
   * The amount is used twice: as text in the request, and as a number when the cost is read from
   * the answer.
   */
  private async consultarCosto(valor: number): Promise<CostoGiro> {
    const solicitud = solicitudConceptos(aUnoMismo(this.giro!), String(valor));
    return leerCosto(valor, await this.monevo.funCalcularCostoFletes(solicitud));
  }

  private enviar(giro: GiroEnvioDto, { total }: CostoGiro): Promise<void> {
    return this.ventas.vender(this, {
      nombre: 'retiro',
      solicitud: () => solicitudMonevo(giro),
      vender: (solicitud) => this.monevo.funEnviarMonevo(solicitud),
      // The code and the balance come from the answer, but the total is the one from the quote
      // that the customer accepted.
      recibo: ({ transaccionId, saldoActual }) =>
        this.alertaProvider.funConfirTransaccionModalMonevo({
          titulo: '¡Transacción Exitosa!',
          lineas: [
            { etiqueta: 'Código transacción', valor: transaccionId },
            { etiqueta: 'Valor total', valor: formatearSaldo(total) },
          ],
          saldoActual,
        }),
      trasRechazo: 'inicio',
    });
  }
}
