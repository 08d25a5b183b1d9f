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
 * What becomes of a giro that was paid at a gateway: an approved one is sent now. Until the end of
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

  /** What stops the page leaves the payment waiting: the home page asks for it again. */
  ngOnInit(): void {
    void this.intentar(() => this.consultar(), { enSeguida: () => this.salir() });
  }

  /** `acepta`: the customer wants the giro to go, as soon as it is sure that it is paid. */
  private async consultar(acepta = false): Promise<void> {
    const { id } = this.pago;
    let cobro: PagoDeGiro;
    try {
      cobro = await this.pasarela.consultar(id);
    } catch (fallo) {
      // Only a new session can ask again.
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
    // His own has the proof too, while he comes straight from the gateway.
    const giro = this.pasarela.giroPagado(pago.datosGiros as EnviarGiroDto);
    // Another window may have sent a giro while this one waited.
    if (acepta || !(pago.porConfirmar || guardado.porConfirmar)) {
      // Sent within the turn: for some milliseconds another window still finds what this one has forgotten.
      const esSuyo = await this.avancePagos.tomarGiro(pago, () => this.enviar(giro));
      if (!esSuyo) this.avisarOtraVentana();
      return;
    }
    const envia = await this.preguntar(giro);
    if (this.sesionCerrada) return;
    // Minutes may have passed.
    if (envia) return this.consultar(true);
    if (await this.avancePagos.tomarGiro(pago, perderGiro)) this.avisarGiroPerdido();
    else this.avisarOtraVentana();
  }

  /** Time has passed, in which the customer may have sent it in another way, or somebody changed it. */
  private async preguntar(giro: EnviarGiroDto): Promise<boolean> {
    const documento = comoTexto(String(giro.beneficiario.identificacion));
    const pregunta = this.alertaProvider.recibo('ModalConfirmarPage', {
      titulo: 'Tu giro está pagado',
      mensaje: `¿Quieres enviar ahora ${giroBreve(giro)}, con documento ${documento}?`,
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

  /** That window may still have to give the giro back, or to tell the back end: nothing is forgotten here. */
  private avisarOtraVentana(): void {
    const mensaje = `${EN_OTRA_VENTANA} ${ayudaCon(this.pago.id)}`;
    void this.alertaProvider.informacion({ mensaje, permanece: true, alIrse: () => this.salir() });
  }

  /** Nothing is left to do for this payment once the customer has read what became of it. */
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
