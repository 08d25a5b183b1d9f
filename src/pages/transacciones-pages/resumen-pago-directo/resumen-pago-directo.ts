import { Component, inject, Injector, OnInit } from '@angular/core';
import ajustes from 'ajustes';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { salirDelResumen } from 'src/components/toolbar-back/salir-del-resumen';
import { pagoEnCurso, pagos } from 'src/nucleo/pagos';
import { Eventos } from 'src/plataforma/eventos';
import { aSolas } from 'src/plataforma/turnos';
import { formatearSaldo, unirTextos } from 'src/services/formatos';
import { EnvioGiro } from 'src/services/giros/envio-giro';
import { Cobro, estadoDelCobro, pasarelaDelGiro } from 'src/services/giros/giro-pagado';
import { EnviarGiroDto } from 'src/services/giros/solicitud-giro';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { esRespuestaError, PaginaBase } from 'src/services/pagina-base';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { Saldo } from 'src/services/saldo';
import { comoTexto } from 'src/services/textos-html';

const PENDIENTE = 'Transacción pendiente';
const SIN_CONFIRMAR = 'Tu banco todavía no confirma el pago de tu giro.';
const SIN_APROBAR = 'El pago no fue aprobado y tu giro no se envió.';
const ayudaCon = (pago: number) =>
  `Si necesitas ayuda con tu pago #${pago}, comunícate a la línea ${ajustes.LINEA_GRATUITA} o escribe a ${ajustes.CORREO_ATENCION}.`;

/**
 * Back from the gateway at which a giro was paid: an approved one is sent now. Until the end of
 * the payment is known the giro waits, and the customer may ask again here or later. One that has
 * waited isn't sent without a question.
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
  private readonly eventos = inject(Eventos);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly saldo = inject(Saldo);
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  private readonly pago = pagoEnCurso()!;
  private readonly pasarela = pasarelaDelGiro(inject(Injector), this.pago);

  override puedeEntrar(): boolean {
    return !!this.pago?.datosGiros;
  }

  /** What stops the page leaves the payment waiting: the home page asks for it again. */
  ngOnInit(): void {
    void this.intentar(() => this.consultar(), {
      enSeguida: () => salirDelResumen(this.navCtrl),
    });
  }

  private async consultar(): Promise<void> {
    let cobro: Cobro;
    try {
      cobro = await this.pasarela.consultar(this.pago.id);
    } catch (fallo) {
      // The payment's number helps whoever is asked about it.
      const mensaje = esRespuestaError(fallo)
        ? `${fallo.error.mensaje}${this.pago.id}`
        : SIN_CONFIRMAR;
      return this.ofrecerOtraVez('Atención', mensaje);
    }
    this.saldo.anotar(cobro.saldo);
    if (cobro.procesado) {
      const titulo = `Transacción ${cobro.estado?.toLowerCase() ?? 'procesada'}`;
      return this.avisar(titulo, 'La transacción ya fué procesada.');
    }
    const estado = estadoDelCobro(cobro.estado);
    if (estado === 'aprobado') return this.seguir();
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
    salirDelResumen(this.navCtrl);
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

  /** Whichever window comes first takes the payment, and sends its giro or doesn't. */
  private async seguir(): Promise<void> {
    const { pago, pasarela } = this;
    const giro = pasarela.giroPagado(pago.datosGiros as EnviarGiroDto);
    // Another window may have sent a giro while this one waited.
    const envia = !pagos.buscar(pago.id)?.porConfirmar || (await this.preguntar(giro));
    if (this.sesionCerrada) return;
    const esSuyo = await aSolas(`pago-${pago.id}`, async () => {
      if (!pagos.buscar(pago.id)) return this.terminar();
      pagos.olvidar(pago);
      if (envia) return this.enviar(giro);
      this.avisarSinConcluir();
      this.avisar('Giro sin enviar', `Tu giro no se envió. ${ayudaCon(pago.id)}`);
    });
    if (!esSuyo) this.terminar();
  }

  /** Time has passed, in which the customer may have sent it in another way, or somebody changed it. */
  private async preguntar({ giro, beneficiario }: EnviarGiroDto): Promise<boolean> {
    const { nombres, primerApellido, segundoApellido, identificacion } = beneficiario;
    const para = unirTextos(nombres, primerApellido, segundoApellido);
    const pregunta = this.alertaProvider.recibo('ModalConfirmarPage', {
      titulo: 'Tu giro está pagado',
      mensaje: comoTexto(
        `¿Quieres enviar ahora ${formatearSaldo(giro.valorSinConcepto)} a ${para}, con documento ${identificacion}?`,
      ),
      textoBotonOk: 'Enviar giro',
      textoBotonCancel: 'No enviarlo',
    });
    // Whoever comes next must neither read it nor answer it.
    const sesion = this.eventos.suscribir('app:inhabilitarSesion', () => pregunta.dismiss());
    try {
      // One that can't be shown is no answer.
      await pregunta.mostrado;
      return (await pregunta.cierre) === true;
    } finally {
      sesion.unsubscribe();
    }
  }

  private enviar(giro: EnviarGiroDto): Promise<void> {
    const { pago, pasarela } = this;
    return this.envioGiro.enviarGiro(this, () => giro, {
      ayuda: ayudaCon(pago.id),
      alEnviar: (transaccionId) => {
        pasarela.registrar(pago.id, giro, transaccionId).catch((fallo) =>
          this.mostrarFallo(fallo, {
            sinValidar: true,
            aviso: 'alerta',
            texto: (mensaje) => `${mensaje}${pago.id}`,
            alCerrar: () => this.terminar(),
          }),
        );
      },
      alRechazar: () => this.avisarSinConcluir(),
      alDevolver: () => pagos.guardar(pago),
    });
  }

  private avisarSinConcluir(): void {
    this.transaccionesPasarelas
      .funEnviarNotifGiroSinConcluir({ transaccionIdPasarela: this.pago.id })
      .catch((fallo) => console.error(fallo));
  }

  private avisar(titulo: string, mensaje: string): void {
    const alIrse = () => this.terminar();
    void this.alertaProvider.informacion({ titulo, mensaje, permanece: true, alIrse });
  }

  /** A notice may be closed late, when this window is about another payment. */
  private terminar(): void {
    pagos.olvidar(this.pago);
    void this.navCtrl.setRoot('InicioPage');
  }
}
