import { Component, inject, Injector, Input, OnInit } from '@angular/core';
import ajustes from 'ajustes';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { LINEA_GRATUITA } from 'src/nucleo/conexiones';
import { anotarEnterado, Pago, pagos, perderGiro, terminarVisita } from 'src/nucleo/pagos';
import { Eventos } from 'src/plataforma/eventos';
import { AvancePagos } from 'src/services/giros/avance-pagos';
import { EnvioGiro } from 'src/services/giros/envio-giro';
import { giroBreve } from 'src/services/giros/giro-breve';
import { PagoDeGiro, pasarelaDelGiro } from 'src/services/giros/giro-pagado';
import { EnviarGiroDto } from 'src/services/giros/solicitud-giro';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { finDelPago } from 'src/services/pasarelas/fin-pago';
import { textoConPago } from 'src/services/pasarelas/texto-con-pago';
import { pideOtraSesion } from 'src/services/respuesta-error';
import { Saldo } from 'src/services/saldo';
import { comoTexto, parrafos } from 'src/services/textos-html';
import { TUS_GIROS } from 'src/services/ventas';

const PENDIENTE = 'Transacción pendiente';
const SIN_CONFIRMAR = 'Tu banco todavía no confirma el pago de tu giro.';
const VOLVER =
  'Cuando tu banco apruebe el pago, vuelve a la aplicación y confirma el envío de tu giro.';
const SIN_APROBAR = 'El pago no fue aprobado.';
const EN_OTRA_VENTANA = `Terminaste este pago en otra ventana. Revisa ${TUS_GIROS}.`;
const CONTACTO = `comunícate a la línea ${LINEA_GRATUITA} o escribe a ${ajustes.CORREO_ATENCION}.`;
const ayudaCon = (pago: number) => `Si necesitas ayuda con tu pago #${pago}, ${CONTACTO}`;
const sinConsulta = (pago: number) =>
  `No pudimos consultar el pago de tu giro (#${pago}). No pagues otra vez: consúltalo de nuevo en unos minutos.`;
const sinRegistrar = (pago: number) =>
  `Tu giro se envió, pero no pudimos registrar el pago #${pago}. No pagues otra vez.`;
const pagadoSinEnviar = (pago: number) =>
  `Tu giro no se envió, pero el pago #${pago} sí fue aprobado. Para preguntar por tu dinero, ${CONTACTO}`;

/**
 * Checks the payment of a giro and sends the giro after its approval. While the payment is pending, the
 * customer can check again here or go to the home page, which opens this page again after the approval. In
 * that case, the app asks the customer before it sends the giro. It also asks if the customer has sent another
 * giro since the payment began.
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
  static readonly necesita = ['pago'];
  private readonly avancePagos = inject(AvancePagos);
  private readonly envioGiro = inject(EnvioGiro);
  private readonly eventos = inject(Eventos);
  private readonly injector = inject(Injector);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly saldo = inject(Saldo);
  @Input() pago!: Pago;

  private get pasarela() {
    return pasarelaDelGiro(this.injector, this.pago);
  }

  /** If something fails here, the payment stays stored, and the home page checks it again. */
  ngOnInit(): void {
    void this.intentar(() => this.consultar(), { enSeguida: () => this.salir() });
  }

  /** `acepta` is true if the customer has confirmed that the giro should be sent. */
  private async consultar(acepta = false): Promise<void> {
    const { id } = this.pago;
    let cobro: PagoDeGiro;
    try {
      cobro = await this.pasarela.consultar(id);
    } catch (fallo) {
      // The back end first requires a new log-in or a new version of the app, so checking again now makes no
      // sense.
      if (pideOtraSesion(fallo)) return this.mostrarFallo(fallo);
      return this.ofrecerOtraVez('Atención', textoConPago(fallo, id, sinConsulta(id)), acepta);
    }
    this.saldo.anotar(cobro.saldo);
    const fin = finDelPago(cobro.estado);
    if (cobro.procesado || fin !== 'pendiente') terminarVisita();
    if (cobro.procesado) {
      const titulo = `Transacción ${cobro.estado?.toLowerCase() ?? 'procesada'}`;
      return this.avisarFin(titulo, 'La transacción ya fué procesada.');
    }
    if (fin === 'aprobado') return this.seguir(acepta);
    if (fin === 'rechazado') return this.avisarRechazo();
    const { aviso } = await this.mensajes.textosOpcionales({ aviso: 75 });
    return this.ofrecerOtraVez(PENDIENTE, parrafos(aviso.mensaje || SIN_CONFIRMAR, VOLVER), acepta);
  }

  private async ofrecerOtraVez(titulo: string, mensaje: string, acepta: boolean): Promise<void> {
    const otraVez = await this.alertaProvider.confirmacion({
      titulo,
      mensaje,
      textoBotonOk: 'Consultar de nuevo',
      textoBotonCancel: 'Ir al inicio',
    });
    if (otraVez) return this.consultar(acepta);
    this.salir();
  }

  private async avisarRechazo(): Promise<void> {
    const { rechazada } = this.pasarela;
    const { datosGiros } = this.pago;
    const giro = datosGiros ? ` de ${giroBreve(datosGiros as EnviarGiroDto)}` : '';
    const sinGiro = `Tu giro${giro} no se envió.`;
    for (const [titulo, numero] of [
      [rechazada, 76],
      [PENDIENTE, 77],
    ] as const) {
      const { aviso } = await this.mensajes.textosOpcionales({ aviso: numero });
      if (aviso.mensaje) return this.avisarFin(titulo, parrafos(aviso.mensaje, sinGiro));
    }
    this.avisarFin(rechazada, parrafos(SIN_APROBAR, sinGiro));
  }

  private async seguir(acepta: boolean): Promise<void> {
    const { pago } = this;
    const guardado = pagos.buscar(pago.id);
    if (!guardado) return this.avisarOtraVentana();
    if (!guardado.datosGiros) return this.avisarGiroPerdido();
    // `pago` also contains the photo of the face check if the customer has just returned from the gateway.
    // `guardado` doesn't.
    const giro = this.pasarela.giroPagado(pago.datosGiros as EnviarGiroDto);
    // Another tab may have sent a giro while this one was waiting.
    if (acepta || !(pago.porConfirmar || guardado.porConfirmar)) {
      // The giro is sent while this tab holds the lock. Otherwise another tab could still find the payment
      // for a few milliseconds after this tab has deleted it.
      const esSuyo = await this.avancePagos.tomarGiro(pago, () => this.enviar(giro));
      if (!esSuyo) this.avisarOtraVentana();
      return;
    }
    const envia = await this.preguntar(giro);
    if (this.sesionCerrada) return;
    // The customer may have taken minutes to answer, so the payment is checked again.
    if (envia) return this.consultar(true);
    if (await this.avancePagos.tomarGiro(pago, perderGiro)) this.avisarGiroPerdido();
    else this.avisarOtraVentana();
  }

  /**
   * The customer may have sent the money in another way in the meantime, so the app asks before it sends the
   * giro.
   */
  private async preguntar(giro: EnviarGiroDto): Promise<boolean> {
    const documento = comoTexto(String(giro.beneficiario.identificacion));
    const pregunta = this.alertaProvider.recibo('ModalConfirmarPage', {
      titulo: 'Tu giro está pagado',
      mensaje: `¿Quieres enviar ahora ${giroBreve(giro)}, con documento ${documento}?`,
      textoBotonOk: 'Enviar giro',
      textoBotonCancel: 'No enviarlo',
    });
    // The next customer must not see or answer this question.
    const sesion = this.eventos.suscribir('app:inhabilitarSesion', () => pregunta.dismiss());
    try {
      // Throws if the question can't be shown. That must not count as a "no".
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
      sinEnviar: pagadoSinEnviar(pago.id),
      alSalir: () => pagos.olvidar(pago),
      alEnviar: (transaccionId) => {
        pasarela.registrar(pago.id, giro, transaccionId).catch((fallo) =>
          this.mostrarFallo(fallo, {
            sinValidar: true,
            aviso: 'alerta',
            texto: textoConPago(fallo, pago.id, sinRegistrar(pago.id)),
            alCerrar: () => this.salir(),
          }),
        );
      },
      alRechazar: () => {
        perderGiro(pago);
        void this.avancePagos.notificarGiroPerdido(pago);
      },
      alLeerRechazo: () => anotarEnterado(pago, 'cliente'),
      alDevolver: () => pagos.guardar(pago),
    });
  }

  private avisarGiroPerdido(): void {
    const { pago } = this;
    void this.avancePagos.notificarGiroPerdido(pago);
    void this.alertaProvider.informacion({
      titulo: 'Giro sin enviar',
      mensaje: pagadoSinEnviar(pago.id),
      permanece: true,
      alIrse: (leido) => {
        if (leido) anotarEnterado(pago, 'cliente');
        this.salir();
      },
    });
  }

  /** The other tab may still need the stored payment, so it isn't deleted here. */
  private avisarOtraVentana(): void {
    const mensaje = `${EN_OTRA_VENTANA} ${ayudaCon(this.pago.id)}`;
    void this.alertaProvider.informacion({ mensaje, permanece: true, alIrse: () => this.salir() });
  }

  /** Shows the final result. When the customer has read it, the app deletes the stored payment. */
  private avisarFin(titulo: string, mensaje: string): void {
    const alIrse = (leido: boolean) => {
      if (leido) pagos.olvidar(this.pago);
      this.salir();
    };
    void this.alertaProvider.informacion({ titulo, mensaje, permanece: true, alIrse });
  }

  private salir(): void {
    void this.navCtrl.setRoot('InicioPage');
  }
}
