import { Component, inject, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { LogoPasarelaComponent } from 'src/components/logo-pasarela/logo-pasarela';
import { TerminosPagoComponent } from 'src/components/terminos-pago/terminos-pago';
import { contex, Id } from 'src/nucleo/contex';
import { dejarPendiente, Pago, pagos } from 'src/nucleo/pagos';
import { ipPublica } from 'src/plataforma/ip-publica';
import { AgenciasCiudadeProvider, eleccionCiudad } from 'src/services/agencias-ciudade';
import { aPesos, formatearNumeroMoneda } from 'src/services/formatos';
import { TabsProvider } from 'src/services/inicio/tabs';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { datosDeCompra } from 'src/services/pasarelas/compra';
import { Consentimientos } from 'src/services/pasarelas/consentimiento';
import { finDelPago } from 'src/services/pasarelas/fin-pago';
import { PASARELAS } from 'src/services/pasarelas/pasarelas';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { VisitaPasarela } from 'src/services/pasarelas/visita-pasarela';
import { Saldo } from 'src/services/saldo';

const MINIMO = 1000;
const SIN_APROBAR =
  'El pago no fue aprobado y tu operación no se hizo. Puedes intentarlo de nuevo.';

/**
 * Tops up the wallet at a gateway with the price of a purchase. On a phone, the app then returns to the
 * purchase's summary, which makes the purchase. In a browser, the customer must make the purchase again after
 * the payment.
 */
@Component({
  selector: 'page-recarga-Pse',
  imports: [FORMULARIO, LogoPasarelaComponent, TerminosPagoComponent],
  templateUrl: './recarga-pse.html',
})
export class RecargaPsePage extends PaginaBase {
  static readonly necesita = ['valorRecarga', 'paginaPadre', 'datosRecarga'];
  private readonly consentimientos = inject(Consentimientos);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly tabsProvider = inject(TabsProvider);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  private readonly visitaPasarela = inject(VisitaPasarela);
  readonly saldo = inject(Saldo);

  @Input() valorRecarga!: string | number;
  /** The name of the summary page, and the data of the purchase. */
  @Input() paginaPadre!: string;
  @Input() datosRecarga!: unknown;

  readonly lugar = eleccionCiudad(inject(AgenciasCiudadeProvider));
  direccion = '';
  terminos = false;
  /** The gateway doesn't require the IP address, so the payment doesn't wait for it. */
  private ip?: string;

  constructor() {
    super();
    ipPublica().then(
      (ip) => (this.ip = ip),
      () => undefined,
    );
  }

  get valor(): number {
    return aPesos(String(this.valorRecarga));
  }

  get valorMostrado(): string {
    return `$${formatearNumeroMoneda(this.valor)}`;
  }

  funValidarDatos(): void {
    if (this.valor < MINIMO) {
      void this.alertaProvider.informacion({
        titulo: 'Monto no permitido!',
        mensaje:
          'El valor ingresado no es permitido para hacer una recarga, el valor minimo es $1000',
      });
      return;
    }
    void this.paso(async () => {
      if (await this.consentimientos.pedir(this, 55)) await this.pagar();
    });
  }

  private async pagar(): Promise<void> {
    const { departamento, ciudad } = this.lugar;
    const compra = await this.transaccionesPasarelas.funCompraPinPasarela({
      ...datosDeCompra(this.valor, this.ip),
      pasarela: PASARELAS.P2P.compra,
      nombreDepartamento: departamento.elegida?.nombre,
      nombreCiudad: ciudad.elegida?.nombre,
      direccion: this.direccion,
      colaboradorId: contex.cola_propietario_id || (await this.consultarPropietario()),
    });
    await this.visitaPasarela.pagarCompra(this, compra, {
      pasarela: 'P2P',
      pago: { paraCompra: true },
      fallida: 'La transaccion ha sido fallida intentelo nuevamente',
      alVolver: (pago) => this.vender(pago),
    });
  }

  /** The home page also loads this value, but its request may still be running. */
  private async consultarPropietario(): Promise<Id> {
    const { numero = '' } = contex;
    return (await this.tabsProvider.funInitPantallaInicio({ numero })).propietarioSistemaId;
  }

  /**
   * The payment stays stored until the purchase is made, so that the customer always learns what happened to
   * the money.
   */
  private async vender(pago: Pago): Promise<void> {
    dejarPendiente(pago);
    const fin = await this.consultarFin(pago.id);
    if (fin === 'rechazado') {
      pagos.olvidar(pago);
      return this.avisarRechazo();
    }
    // The summary replaces this page and the previous one. Going back to either could lead to a second
    // payment.
    const lugar = (await this.navCtrl.nombres()).length - 2;
    await this.navCtrl.insert(lugar, this.paginaPadre, {
      datosR: this.datosRecarga,
      validaTrans: true,
      idTransaccion: pago.id,
      pagoAprobado: fin === 'aprobado',
    });
    await this.navCtrl.pop(2);
  }

  /**
   * Returns "pendiente" if the request fails, because the payment may have worked. The purchase can then be
   * tried without risk: the back end rejects it if the wallet can't pay.
   */
  private async consultarFin(transaccionIdPasarela: Id) {
    try {
      const { estado, saldoBilletera } =
        await this.transaccionesPasarelas.funConsultaInfoPagoDirectoPasarela({
          transaccionIdPasarela,
        });
      this.saldo.anotar(saldoBilletera);
      return finDelPago(estado);
    } catch {
      return 'pendiente';
    }
  }

  private async avisarRechazo(): Promise<void> {
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: 76 });
    const mensaje = aviso.mensaje || SIN_APROBAR;
    void this.alertaProvider.informacion({ titulo: 'Transacción fallida', mensaje });
  }
}
