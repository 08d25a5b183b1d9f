import { Component, EventEmitter, inject, Input, OnInit, Output, ViewChild } from '@angular/core';
import { CajasCodigoComponent } from 'src/components/cajas-codigo/cajas-codigo';
import { EntradaEnmascaradaComponent } from 'src/components/entrada-enmascarada/entrada-enmascarada';
import { OpcionesAlerta } from 'src/services/alerta';
import { salidaTras } from 'src/services/aperturas';
import { Codigos, InterruptorCodigo } from 'src/services/codigos/codigos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase, TrasFallo } from 'src/services/pagina-base';
import { Dispositivo } from 'src/services/registros';

/** The differences between the pages and modals that ask for a one-time code. */
export interface OpcionesCodigo {
  tipoRegistro: string;
  /** The number of a configured text. The code is only needed while this text is "ON". */
  interruptor?: number;
  mensaje?: string;
  /** The number of a configured text with the instructions. `mensaje` contains them directly. */
  texto?: number;
  /** The text of the link that requests a new code. */
  enlace?: string;
  /** The e-mail address for a new code, and the notice after it has been sent. */
  email?: string;
  enviado?: OpcionesAlerta;
  /** The customer's device, needed before the log-in. */
  dispositivo?: Dispositivo;
  /** Shows one masked field instead of four boxes. "codigoLibre" also accepts letters. */
  enUnCampo?: 'codigo' | 'codigoLibre';
  /** The name of that field. */
  etiqueta?: string;
  /** Requests the first code when the step opens. Without this option, that is the caller's task. */
  conEnvio?: boolean;
  /** Reports an incomplete code without submitting it. */
  exigeCompleto?: boolean;
  /** Empties the field after each attempt. If the operation fails later, the customer needs a new code. */
  deUnUso?: boolean;
  /** The number of characters that enables the summary's button. */
  minimo?: number;
  /** How to report that no code could be sent. */
  sinEnviar?: TrasFallo;
  /** How to report a wrong code and an expired one. */
  rechazado?: TrasFallo;
  caducado?: OpcionesAlerta;
}

/** The options for money sent to other people and for lottery tickets. */
export const CODIGO_DE_ENVIO: Omit<OpcionesCodigo, 'tipoRegistro'> = {
  texto: 122,
  enUnCampo: 'codigoLibre',
  conEnvio: true,
  deUnUso: true,
  rechazado: {},
  caducado: {
    titulo: 'Atención',
    mensaje: 'Su código de verificación ha caducado, por favor solicite uno nuevo.',
  },
};

const LARGO = 4;
export const CODIGO_INCORRECTO =
  'El código de verificación no es correcto, no corresponde al asociado a la cuenta, intenta nuevamente.';
export const CODIGO_CADUCADO =
  'Su código de verificación ha caducado, por favor solicita uno nuevo.';

/**
 * Asks for a one-time code. The page or modal around it calls `comprobar()`, which reports errors to the
 * customer.
 *
 *   <kx-paso-codigo [opciones]="{ tipoRegistro: 'REC', mensaje: '…' }" />
 */
@Component({
  selector: 'kx-paso-codigo',
  imports: [CajasCodigoComponent, EntradaEnmascaradaComponent],
  templateUrl: './paso-codigo.html',
  styles: ':host { display: block; text-align: center; }',
  host: { '(keydown.enter)': 'seguirConEnter($event)' },
})
export class PasoCodigoComponent extends PaginaBase implements OnInit {
  private readonly codigos = inject(Codigos);
  private readonly mensajes = inject(MensajesParametrizables);
  @ViewChild(CajasCodigoComponent) private cajas?: CajasCodigoComponent;
  @Input({ required: true }) opciones!: OpcionesCodigo;
  /**
   * The customer has pressed Enter in the code field. A modal or a summary then does the same as after a tap
   * on its button. Forms don't need this event, because Enter submits them.
   */
  @Output() readonly seguir = new EventEmitter<void>();

  /** The content of the masked field. */
  escrito = '';
  private interruptor?: InterruptorCodigo;
  private instruccion?: string;

  ngOnInit(): void {
    if (this.opciones.conEnvio) void this.pedirOtro();
    void this.leerInstruccion();
    // If this request fails, `comprobar` sends it again.
    this.consultar().catch(() => undefined);
  }

  /** Tells whether a code is needed. `undefined` until the back end has answered. */
  get pide(): boolean | undefined {
    return this.opciones.interruptor === undefined || this.interruptor?.encendido;
  }

  get mensaje(): string | undefined {
    return this.opciones.mensaje ?? this.instruccion ?? this.interruptor?.mensaje;
  }

  get valor(): string {
    return this.cajas?.valor ?? this.escrito;
  }

  limpiar(): void {
    this.escrito = '';
    this.cajas?.limpiar();
  }

  enfocar(): void {
    this.cajas?.enfocar();
  }

  seguirConEnter({ target }: Event): void {
    if ((target as Element).matches('input')) this.seguir.emit();
  }

  pedirOtro(): Promise<void> {
    return this.paso(async () => {
      const { tipoRegistro, email, dispositivo, enviado } = this.opciones;
      this.limpiar();
      await this.codigos.enviar(tipoRegistro, email, dispositivo);
      if (enviado) void this.alertaProvider.informacion(enviado);
    }, this.opciones.sinEnviar);
  }

  /**
   * Returns true if the customer can continue. After a wrong code, the field is emptied and the customer gets
   * a notice.
   */
  async comprobar(): Promise<boolean> {
    if (this.pide === undefined) return this.consultarDeNuevo();
    if (!this.pide) return true;
    const { tipoRegistro, dispositivo, exigeCompleto, deUnUso, rechazado, caducado } =
      this.opciones;
    const codigo = this.valor;
    if (exigeCompleto && codigo.length < LARGO) {
      void this.alertaProvider.informacion({
        titulo: 'Ha ocurrido un error',
        mensaje:
          'El código de verificación es de cuatro(4) dígitos. revisa el código de verificación y vuelve a intentarlo.',
      });
      return false;
    }
    if (deUnUso) this.limpiar();
    // If the first box got the focus earlier, the phone's keyboard would open above the notice.
    const alCerrar = () => this.enfocar();
    try {
      const resultado = await this.codigos.comprobar(tipoRegistro, codigo, dispositivo);
      if (resultado === 'aceptado') return true;
      const titulo = '¡Código de verificación ha caducado!';
      const aviso = caducado ?? { titulo, mensaje: CODIGO_CADUCADO };
      void this.alertaProvider.informacion(aviso).then(alCerrar);
      this.limpiar();
    } catch (fallo) {
      this.limpiar();
      const titulo = '¡Código Incorrecto!';
      const tras = { ...(rechazado ?? { titulo, texto: CODIGO_INCORRECTO }), alCerrar };
      this.mostrarFallo(fallo, salidaTras(fallo, tras));
    }
    return false;
  }

  private async leerInstruccion(): Promise<void> {
    const { texto } = this.opciones;
    if (!texto) return;
    this.instruccion = (await this.mensajes.textosOpcionales({ texto })).texto.mensaje;
  }

  private async consultar(): Promise<void> {
    const { interruptor } = this.opciones;
    if (interruptor) this.interruptor = await this.codigos.leerInterruptor(interruptor);
  }

  /** Returns false if a code is needed, because its field only appears now. */
  private async consultarDeNuevo(): Promise<boolean> {
    try {
      await this.consultar();
    } catch (fallo) {
      this.mostrarFallo(fallo);
    }
    return this.pide === false;
  }
}
