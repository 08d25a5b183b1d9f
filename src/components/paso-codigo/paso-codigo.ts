import { Component, EventEmitter, inject, Input, OnInit, Output, ViewChild } from '@angular/core';
import { CajasCodigoComponent } from 'src/components/cajas-codigo/cajas-codigo';
import { EntradaEnmascaradaComponent } from 'src/components/entrada-enmascarada/entrada-enmascarada';
import { OpcionesAlerta } from 'src/services/alerta';
import { Codigos, InterruptorCodigo } from 'src/services/codigos/codigos';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase, TrasFallo } from 'src/services/pagina-base';
import { Dispositivo } from 'src/services/registros';

/** What one page's code step does differently. */
export interface OpcionesCodigo {
  tipoRegistro: string;
  /** The back end may do without the code: this numbered text says "ON" while it wants one. */
  interruptor?: number;
  mensaje?: string;
  /** The same as a numbered text of the server. */
  texto?: number;
  /** The words that ask for another code. */
  enlace?: string;
  /** Where another code goes, and how the customer is told that it has left. */
  email?: string;
  enviado?: OpcionesAlerta;
  /** Whose code it is before anybody has logged in. */
  dispositivo?: Dispositivo;
  /** One masked field in place of the four boxes, for digits or for whatever is typed. */
  enUnCampo?: 'codigo' | 'codigoLibre';
  /** What that field is called, where the usual words don't serve. */
  etiqueta?: string;
  /** The step sends the first code; without it the opener has done so. */
  conEnvio?: boolean;
  /** An incomplete code is told of and not sent. */
  exigeCompleto?: boolean;
  /** What has been typed is sent once: whoever is refused what the code was for needs another one. */
  deUnUso?: boolean;
  /** So many characters must be typed before the button of a summary works. */
  minimo?: number;
  /** How it is told that no code could be sent. */
  sinEnviar?: TrasFallo;
  /** How a refused code and a used-up one are told, where the usual words don't serve. */
  rechazado?: TrasFallo;
  caducado?: OpcionesAlerta;
}

/** For money that goes to somebody else, and for lottery tickets. */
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
 * The one-time code that a page or a window asks for before it goes on: the
 * instruction, the code and the link to another one. Whoever holds it calls
 * `comprobar()`, which tells the customer what is wrong with the code.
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
  /** Enter after the code does what the button of its holder does; in a form it sends that by itself. */
  @Output() readonly seguir = new EventEmitter<void>();

  /** What the masked field holds. */
  escrito = '';
  private interruptor?: InterruptorCodigo;
  private instruccion?: string;

  ngOnInit(): void {
    if (this.opciones.conEnvio) void this.pedirOtro();
    void this.leerInstruccion();
    // An answer that doesn't come is asked for again when the customer goes on.
    this.consultar().catch(() => undefined);
  }

  /** Whether a code is wanted; unknown until the back end has said so. */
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

  /** Whether the customer may go on. A code that isn't accepted is emptied, and the customer knows why. */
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
    try {
      const resultado = await this.codigos.comprobar(tipoRegistro, codigo, dispositivo);
      if (resultado === 'aceptado') return true;
      const titulo = '¡Código de verificación ha caducado!';
      void this.alertaProvider.informacion(caducado ?? { titulo, mensaje: CODIGO_CADUCADO });
    } catch (fallo) {
      const titulo = '¡Código Incorrecto!';
      this.mostrarFallo(fallo, rechazado ?? { titulo, texto: CODIGO_INCORRECTO });
    }
    this.limpiar();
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

  /** A code that is wanted shows only now: the customer has yet to type it. */
  private async consultarDeNuevo(): Promise<boolean> {
    try {
      await this.consultar();
    } catch (fallo) {
      this.mostrarFallo(fallo);
    }
    return this.pide === false;
  }
}
