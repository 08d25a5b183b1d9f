import { Component, inject, OnInit } from '@angular/core';
import { Fila, FilasComponent } from 'src/components/filas/filas';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { conexiones } from 'src/nucleo/conexiones';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex } from 'src/nucleo/contex';
import { aPesos, formatearSaldo } from 'src/services/formatos';
import { Cotizacion } from 'src/services/giros/cotizacion';
import { ConceptoRetiro, GiroRetira } from 'src/services/giros/giro-retira';
import { PaginaBase } from 'src/services/pagina-base';
import { AgenciaQuenda } from 'src/services/registros';
import { AgenciaRetiro } from 'src/services/retiros/agencia-retiro';
import { Ventas } from 'src/services/ventas';
import { CostoRetiro, costoDelRetiro } from './costo-retiro';

/** Asks for cash, to be collected at an agency. */
@Component({
  selector: 'page-transaccion-retiros',
  imports: [FORMULARIO, FilasComponent],
  templateUrl: './transaccion-retiros.html',
})
export class TransaccionRetirosPage extends PaginaBase implements OnInit {
  private readonly agenciaRetiro = inject(AgenciaRetiro);
  private readonly girosRetiraProvider = inject(GiroRetira);
  private readonly ventas = inject(Ventas);

  infoAgencia?: AgenciaQuenda;
  valorTransferencia = '';
  readonly cotizacion = new Cotizacion<CostoRetiro>((valor) => this.consultarCosto(valor));

  async ngOnInit(): Promise<void> {
    this.infoAgencia = await this.agenciaRetiro.consultar(this);
  }

  get lineas(): Fila[] {
    const { costo } = this.cotizacion;
    const conDecimales = (valor: number) => `${formatearSaldo(valor)},00`;
    return [
      { etiqueta: 'Costo del Retiro:', valor: conDecimales(costo?.costo ?? 0) },
      { etiqueta: 'VALOR TOTAL', valor: costo ? conDecimales(costo.total) : '', esTotal: true },
    ];
  }

  cambiaValor(texto: string): void {
    this.valorTransferencia = texto;
    this.cotizacion.valor = aPesos(texto);
  }

  async funCalcularCostoRetiro(): Promise<void> {
    if (!this.infoAgencia) return;
    await this.intentar(() => this.cotizacion.pedir());
    const { costo } = this.cotizacion;
    if (!costo || costo.total <= Number(contex.saldo_actual)) return;
    this.cambiaValor('');
    void this.alertaProvider.error({
      titulo: 'Saldo insuficiente',
      mensaje: 'El saldo que tu deseas retirar supera tu saldo actual',
    });
  }

  /** Only a price that the customer has seen is charged: without one, the tap brings it. */
  funValidarInfoRetira(): void {
    const { costo, valor } = this.cotizacion;
    if (costo) void this.paso(() => this.solicitar(valor, costo.conceptos));
    else void this.funCalcularCostoRetiro();
  }

  private async consultarCosto(valor: number): Promise<CostoRetiro> {
    const conceptos = await this.girosRetiraProvider.funConsultarCostoEnvio({
      ...this.infoAgencia!,
      valor,
      colaboradorId: contex.colaborador_id,
    });
    return costoDelRetiro(valor, conceptos ?? []);
  }

  private solicitar(valor: number, listConceptos: ConceptoRetiro[]): Promise<void> {
    const { usuario, codigo, codigoCaja } = this.infoAgencia!;
    return this.ventas.vender(this, {
      nombre: 'retiro',
      solicitud: () => ({
        agenciaRetiro: {
          usuarioRetiro: usuario,
          codigoAgenciaRetiro: codigo,
          codigoCajaAgencia: codigoCaja,
        },
        listConceptos,
        versionFront: conexiones.APP.VERSION,
        valor,
        colaboradorId: contex.colaborador_id,
        subproductoId: constantesProviders.SUBPRODUCTO_GIRO,
        departamentoId: contex.departamento_Id,
        ciudadId: contex.ciudad_Id,
      }),
      vender: (solicitud) => this.girosRetiraProvider.crearSolicitudRetiro(solicitud),
      recibo: async ({ crearSolicitudRetiro, mensaje }) => {
        if (Number(crearSolicitudRetiro) === 0) {
          void this.alertaProvider.informacion({ mensaje, permanece: true });
        }
      },
      trasVenta: ({ crearSolicitudRetiro }) =>
        void (Number(crearSolicitudRetiro) === 0
          ? this.navCtrl.push('GiroRetiroPendientePage')
          : this.navCtrl.pop()),
      trasRechazo: 'quedarse',
      repetible: true,
    });
  }
}
