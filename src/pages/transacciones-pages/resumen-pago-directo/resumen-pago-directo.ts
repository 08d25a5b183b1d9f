import { Component, inject, Injector, OnInit } from '@angular/core';
import { PaginaComponent } from 'src/components/pagina/pagina';
import {
  olvidarVisita,
  pagoGastado,
  pagoGuardado,
  visitaGuardada,
} from 'src/nucleo/visita-guardada';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { EnvioGiro } from 'src/services/giros/envio-giro';
import { Cobro, estadoDelCobro, pasarelaDelGiro } from 'src/services/giros/giro-pagado';
import { EnviarGiroDto } from 'src/services/giros/solicitud-giro';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { esRespuestaError, PaginaBase } from 'src/services/pagina-base';
import { Saldo } from 'src/services/saldo';

const PENDIENTE = 'Transacción pendiente';
const SIN_CONFIRMAR = 'Tu banco todavía no confirma el pago de tu giro.';
const SIN_APROBAR = 'El pago no fue aprobado y tu giro no se envió.';
const EN_DUDA =
  'No pudimos confirmar si tu giro quedó registrado. Por favor revisa tus giros enviados antes de intentarlo nuevamente.';

/**
 * Back from the gateway at which a giro was paid: an approved one is sent now. Until the end of
 * the payment is known the giro waits, and the customer may ask again here or later.
 */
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
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly pasarela = pasarelaDelGiro(inject(Injector));
  private readonly saldo = inject(Saldo);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  private readonly idTransaccion = pagoGuardado();

  ngOnInit(): void {
    if (!this.idTransaccion || !visitaGuardada().datosGiros) this.terminar();
    // The app has ended between the giro and its answer.
    else if (pagoGastado()) this.avisar('Información', EN_DUDA);
    else void this.consultar();
  }

  /** Who leaves knows by now that the giro may have gone. A reload leaves without a word. */
  ionViewWillLeave(): void {
    if (pagoGastado()) olvidarVisita();
  }

  private async consultar(): Promise<void> {
    let cobro: Cobro;
    try {
      cobro = await this.pasarela.consultar(this.idTransaccion);
    } catch (fallo) {
      // The payment's number helps whoever is asked about it.
      const mensaje = esRespuestaError(fallo)
        ? `${fallo.error.mensaje}${this.idTransaccion}`
        : SIN_CONFIRMAR;
      return this.ofrecerOtraVez('Atención', mensaje);
    }
    this.saldo.anotar(cobro.saldo);
    if (cobro.procesado) {
      const titulo = `Transacción ${cobro.estado?.toLowerCase() ?? 'procesada'}`;
      return this.avisar(titulo, 'La transacción ya fué procesada.');
    }
    const estado = estadoDelCobro(cobro.estado);
    if (estado === 'aprobado') return this.enviar();
    if (estado === 'rechazado') return this.avisarRechazo();
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: 75 });
    return this.ofrecerOtraVez(PENDIENTE, aviso.mensaje || SIN_CONFIRMAR);
  }

  private async ofrecerOtraVez(titulo: string, mensaje: string): Promise<void> {
    const otraVez = await this.alertaProvider.confirmacion({
      titulo,
      mensaje,
      textoBotonOk: 'Reintentar',
      textoBotonCancel: 'Continuar',
    });
    if (otraVez) return this.consultar();
    void this.navCtrl.setRoot('InicioPage');
  }

  private async avisarRechazo(): Promise<void> {
    const { rechazada } = this.pasarela;
    for (const [titulo, numero] of [
      [rechazada, 76],
      [PENDIENTE, 77],
    ] as const) {
      const { aviso } = await this.mensajes.textosOpcionales({ aviso: numero });
      if (aviso.mensaje) return this.avisar(titulo, aviso.mensaje);
    }
    this.avisar(rechazada, SIN_APROBAR);
  }

  private enviar(): Promise<void> {
    const { idTransaccion, pasarela } = this;
    const giro = pasarela.giroPagado(JSON.parse(visitaGuardada().datosGiros!) as EnviarGiroDto);
    return this.envioGiro.enviarGiro(this, () => giro, {
      alEnviar: (transaccionId) => {
        pasarela.registrar(idTransaccion, giro, transaccionId).catch((fallo) =>
          this.mostrarFallo(fallo, {
            sinValidar: true,
            aviso: 'alerta',
            texto: (mensaje) => `${mensaje}${idTransaccion}`,
            alCerrar: () => this.terminar(),
          }),
        );
      },
      alRechazar: () => {
        const solicitud = { transaccionIdPasarela: idTransaccion };
        this.transaccionesPasarelas
          .funEnviarNotifGiroSinConcluir(solicitud)
          .catch((fallo) => console.error(fallo));
      },
    });
  }

  private avisar(titulo: string, mensaje: string): void {
    const alIrse = () => this.terminar();
    void this.alertaProvider.informacion({ titulo, mensaje, permanece: true, alIrse });
  }

  private terminar(): void {
    olvidarVisita();
    void this.navCtrl.setRoot('InicioPage');
  }
}
