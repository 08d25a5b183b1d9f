import { Component, inject, OnInit } from '@angular/core';
import { CostoComponent } from 'src/components/costo/costo';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { conexiones } from 'src/nucleo/conexiones';
import { constantesProviders } from 'src/nucleo/constantes';
import { aPesos } from 'src/services/formatos';
import { Cotizacion } from 'src/services/giros/cotizacion';
import { RespuestaGiros } from 'src/services/giros/transacciones-giros';
import { PaginaBase } from 'src/services/pagina-base';
import { AgenciaRetiro } from 'src/services/retiros/agencia-retiro';
import { ConceptoRetiro, GiroRetira } from 'src/services/retiros/giro-retira';
import { Saldo } from 'src/services/saldo';
import { quedarseEn, Ventas } from 'src/services/ventas';
import { CostoRetiro, costoDelRetiro } from './costo-retiro';

/** The form for a cash withdrawal at an agency. */
@Component({
  selector: 'page-transaccion-retiros',
  imports: [CostoComponent, FORMULARIO],
  templateUrl: './transaccion-retiros.html',
})
export class TransaccionRetirosPage extends PaginaBase implements OnInit {
  private readonly agenciaRetiro = inject(AgenciaRetiro);
  private readonly girosRetiraProvider = inject(GiroRetira);
  private readonly saldo = inject(Saldo);
  private readonly ventas = inject(Ventas);

  apertura?: RespuestaGiros;
  valorTransferencia = '';
  private abierta = false;
  readonly cotizacion = new Cotizacion<CostoRetiro>((valor) => this.consultarCosto(valor));

  /**
   * If the customer already has a pending withdrawal, its page opens above this one. A customer who returns
   * from that page without cancelling it can't enter here.
   */
  override async puedeEntrar(): Promise<boolean> {
    // The calling page has already checked for a pending withdrawal. After a reload there is no calling page,
    // so this page asks the back end.
    if (!this.abierta && (await this.navCtrl.nombres()).length) return true;
    try {
      if (!(await this.girosRetiraProvider.hayPendiente())) return true;
    } catch (fallo) {
      this.mostrarFallo(fallo);
      return false;
    }
    if (this.abierta) return false;
    void this.navCtrl.push('GiroRetiroPendientePage');
    return true;
  }

  async ngOnInit(): Promise<void> {
    this.abierta = true;
    this.apertura = await this.agenciaRetiro.consultar(this);
  }

  cambiaValor(texto: string): void {
    this.valorTransferencia = texto;
    this.cotizacion.valor = aPesos(texto);
  }

  async funCalcularCostoRetiro(): Promise<void> {
    if (!this.apertura) return;
    await this.intentar(() => this.cotizacion.pedir());
    const { costo } = this.cotizacion;
    if (!costo || this.saldo.alcanza(costo.total)) return;
    this.cambiaValor('');
    void this.alertaProvider.error({
      titulo: 'Saldo insuficiente',
      mensaje: 'El saldo que tu deseas retirar supera tu saldo actual',
    });
  }

  /** The customer only pays a price that they have seen. Without a price, the first tap calculates it. */
  funValidarInfoRetira(): void {
    const { costo, valor } = this.cotizacion;
    void (costo ? this.solicitar(valor, costo.conceptos) : this.funCalcularCostoRetiro());
  }

  private async consultarCosto(valor: number): Promise<CostoRetiro> {
    const conceptos = await this.girosRetiraProvider.funConsultarCostoEnvio({
      ...this.apertura!.agenciaQuenda,
      valor,
      colaboradorId: this.apertura!.colaboradorId,
    });
    return costoDelRetiro(valor, conceptos);
  }

  private solicitar(valor: number, listConceptos: ConceptoRetiro[]): Promise<void> {
    const { agenciaQuenda, colaboradorId, departamentoId, ciudadId } = this.apertura!;
    return this.ventas.vender(this, {
      nombre: 'retiro',
      solicitud: () => ({
        agenciaRetiro: {
          usuarioRetiro: agenciaQuenda.usuario,
          codigoAgenciaRetiro: agenciaQuenda.codigo,
          codigoCajaAgencia: agenciaQuenda.codigoCaja,
        },
        listConceptos,
        versionFront: conexiones.APP.VERSION,
        valor,
        colaboradorId,
        subproductoId: constantesProviders.SUBPRODUCTO_GIRO,
        departamentoId,
        ciudadId,
      }),
      yaHay: async () => ((await this.girosRetiraProvider.hayPendiente()) ? {} : undefined),
      vender: (solicitud) => this.girosRetiraProvider.crearSolicitudRetiro(solicitud),
      recibo: async ({ crearSolicitudRetiro = 0, mensaje }) => {
        if (Number(crearSolicitudRetiro) !== 0) {
          await this.navCtrl.pop();
          return 'quedarse';
        }
        // The next page explains the pending withdrawal, so a missing text doesn't matter.
        if (mensaje) void this.alertaProvider.informacion({ mensaje, permanece: true });
        return quedarseEn(this, 'GiroRetiroPendientePage');
      },
      trasRechazo: 'quedarse',
      repetible: true,
    });
  }
}
