import { Component, inject, Injector, OnInit } from '@angular/core';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { contex } from 'src/nucleo/contex';
import { hayPuente } from 'src/plataforma/telefono';
import {
  giroPorPagar,
  olvidarVisita,
  pagoGuardado,
  retomarContex,
} from 'src/services/compra-pin/visita-guardada';
import { EnvioGiro } from 'src/services/giros/envio-giro';
import {
  Cobro,
  estadoDelCobro,
  PasarelaGiro,
  pasarelaDelGiro,
} from 'src/services/giros/giro-pagado';
import { EnviarGiroDto } from 'src/services/giros/solicitud-giro';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { quedoSinRespuesta } from 'src/services/respuesta-error';
import { Saldo } from 'src/services/saldo';
import { TransaccionesProvider } from 'src/services/transacciones';

/** Back from the gateway at which a giro was paid: an approved one is sent now. */
@Component({
  selector: 'page-resumen-pago-directo',
  imports: [PaginaComponent],
  template: `
    <kx-pagina titulo="Resumen de la transacción" [conAtras]="false">
      <p class="centro">Consultando la información de la transacción.</p>
    </kx-pagina>
  `,
})
export class ResumenPagoDirectoPage extends PaginaBase implements OnInit {
  private readonly envioGiro = inject(EnvioGiro);
  private readonly injector = inject(Injector);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly saldo = inject(Saldo);
  private readonly transaccionProvider = inject(TransaccionesProvider);
  private idTransaccion = 0;

  async ngOnInit(): Promise<void> {
    this.idTransaccion = pagoGuardado();
    const giro = giroPorPagar<EnviarGiroDto>();
    if (!hayPuente()) retomarContex();
    if (!this.idTransaccion || !giro) return this.salir();
    const pasarela = this.injector.get<PasarelaGiro>(pasarelaDelGiro(contex.pasarela));
    await this.consultar(giro, pasarela);
  }

  private async consultar(
    giro: EnviarGiroDto,
    pasarela: PasarelaGiro,
    insiste = true,
  ): Promise<void> {
    let cobro: Cobro;
    try {
      cobro = await pasarela.consultar(this.idTransaccion);
    } catch (fallo) {
      // A moment without network must not cost the customer a giro that is paid for.
      const otraVez = insiste && quedoSinRespuesta(fallo);
      return this.avisarConNumero(fallo, () =>
        otraVez ? this.consultar(giro, pasarela, false) : this.salir(),
      );
    }
    // Whatever follows happens once: a reload finds nothing to send.
    olvidarVisita();
    this.saldo.anotar(cobro.saldo);
    await this.seguir(giro, cobro, pasarela);
  }

  private async seguir(giro: EnviarGiroDto, cobro: Cobro, pasarela: PasarelaGiro): Promise<void> {
    if (cobro.procesado) {
      const titulo = `Transacción ${cobro.estado.toLowerCase()}`;
      return this.avisar(titulo, 'La transacción ya fué procesada.');
    }
    const estado = estadoDelCobro(cobro.estado);
    if (estado === 'aprobado') return this.enviar(pasarela.giroPagado(giro), pasarela);
    const textos = await this.mensajes.textosOpcionales({ pendiente: 75, rechazado: 76 });
    const titulo = estado === 'rechazado' ? pasarela.rechazada : 'Transacción pendiente';
    this.avisar(titulo, textos[estado].mensaje);
  }

  private enviar(giro: EnviarGiroDto, pasarela: PasarelaGiro): Promise<void> {
    const { idTransaccion } = this;
    return this.envioGiro.enviarGiro(this, () => giro, {
      alEnviar: (transaccionId) => {
        pasarela
          .registrar(idTransaccion, giro, transaccionId)
          .catch((fallo) => this.avisarConNumero(fallo));
      },
      alRechazar: () => {
        const solicitud = { transaccionIdPasarela: idTransaccion };
        this.transaccionProvider
          .funEnviarNotifGiroSinConcluir(solicitud)
          .catch((fallo) => console.error(fallo));
      },
    });
  }

  private avisar(titulo: string, mensaje: string): void {
    const alIrse = () => this.salir();
    void this.alertaProvider.informacion({ titulo, mensaje, permanece: true, alIrse });
  }

  /** The payment's number helps whoever is asked about it. */
  private avisarConNumero(fallo: unknown, alCerrar: () => unknown = () => this.salir()): void {
    this.mostrarFallo(fallo, {
      sinValidar: true,
      aviso: 'alerta',
      texto: (mensaje) => `${mensaje}${this.idTransaccion}`,
      alCerrar,
    });
  }

  private salir(): void {
    olvidarVisita();
    void this.navCtrl.setRoot('InicioPage');
  }
}
