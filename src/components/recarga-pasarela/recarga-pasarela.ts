import { Component, ElementRef, inject, Input, OnInit } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { LogoPasarelaComponent } from 'src/components/logo-pasarela/logo-pasarela';
import { TerminosPagoComponent } from 'src/components/terminos-pago/terminos-pago';
import { Cargando } from 'src/plataforma/cargando';
import { aPesos } from 'src/services/formatos';
import { CORREO_INCORRECTO, LoginProvider } from 'src/services/login/login';
import { PaginaBase } from 'src/services/pagina-base';
import { Consentimientos } from 'src/services/pasarelas/consentimiento';
import { IpCliente } from 'src/services/pasarelas/ip-cliente';
import { dispositivoActual } from 'src/services/registros';
import { Saldo } from 'src/services/saldo';
import { recordar } from './recordar';
import { LimitesRecarga, reparoDeMontos } from './reparo-montos';

/** A top-up that has passed the checks and that the customer has accepted. */
export interface Recarga {
  valor: number;
  /** The account's e-mail, as the customer has typed it. */
  correo: string;
  /** The customer's IP address, if the gateway requires it. */
  ip?: string;
}

/** The parts of a top-up that differ between gateways. `pagina` shows the notices. */
export interface CaminoRecarga {
  limites: LimitesRecarga;
  /** Sends the opening request. "S" in its answer means that a one-time code must confirm the payment. */
  abrir: (pagina: PaginaBase) => Promise<{ qnmTokenRecargaCuenta?: string } | undefined>;
  /** When to look up the customer's IP address: when the page opens, or before the payment. */
  ip?: 'alAbrir' | 'alPagar';
  ipBloqueada?: () => string | undefined;
  /** A last check of the amount. */
  revisar?: (valor: number) => Promise<unknown>;
  /**
   * The question before the payment: a text, or the number of a configured text. With `undefined`, neither
   * this question nor the modal for the one-time code opens.
   */
  pregunta: () => number | string | undefined;
  /** The page of the modal for the one-time code. With `conAvisos`, notices don't close this modal. */
  ventana: string;
  conAvisos?: boolean;
  pagar: (recarga: Recarga, pagina: PaginaBase) => Promise<unknown>;

  tituloValor?: string;
  tituloCorreo?: string;
  etiquetas?: [valor: string, confirmacion: string];
  /** The names of the amount fields end with this text. */
  sufijo?: string;
  /** The minimum length of an amount. */
  largoMinimo?: number;
  condiciones?: () => string;
  conPreguntas?: boolean;
  /** The number of the configured text with the gateway's logo. */
  logo?: number;
}

/**
 * The page for a top-up through a gateway. The customer enters the amount twice and the account's e-mail, and
 * accepts the terms and the payment. The back end may also require a one-time code.
 *
 *   <kx-recarga-pasarela [camino]="camino">More fields, if the gateway needs them.</kx-recarga-pasarela>
 */
@Component({
  selector: 'kx-recarga-pasarela',
  imports: [FORMULARIO, LogoPasarelaComponent, TerminosPagoComponent],
  templateUrl: './recarga-pasarela.html',
  host: { class: 'con-pie' },
})
export class RecargaPasarelaComponent extends PaginaBase implements OnInit {
  private readonly cargando = inject(Cargando);
  private readonly consentimientos = inject(Consentimientos);
  private readonly elemento: HTMLElement = inject(ElementRef).nativeElement;
  private readonly ipCliente = inject(IpCliente);
  private readonly loginProvider = inject(LoginProvider);
  readonly saldo = inject(Saldo);

  @Input({ required: true }) camino!: CaminoRecarga;
  /** A condition of the calling page. The customer can't continue until it is true. */
  @Input() completo = true;
  /** The error below an amount that is too small. */
  @Input() mensajeTopeMinimo = '';

  valor = '';
  confirmacion = '';
  correo = '';
  terminos = false;
  indicioCorreo = '';

  private readonly apertura = recordar(() => this.camino.abrir(this));
  private readonly ip = recordar(() => this.ipCliente.exigir(this, this.camino.ipBloqueada?.()));

  ngOnInit(): void {
    // This event also comes when the customer returns from updating their personal data.
    const pagina = this.elemento.closest('.ion-page');
    pagina?.addEventListener('ionViewWillEnter', () => void this.apertura());
    if (this.camino.ip === 'alAbrir') void this.ip();
    void this.intentar(async () => {
      const { numero } = dispositivoActual();
      const { indicioCorreo } = await this.loginProvider.funObtenerIndicioCorreo({ numero });
      this.indicioCorreo = indicioCorreo;
    });
  }

  /**
   * True if `mensajeTopeMinimo` must appear below the field. For less than 1000, the field already shows an
   * error.
   */
  esPoco(monto: string): boolean {
    const valor = aPesos(monto);
    return !!this.mensajeTopeMinimo && valor >= 1000 && valor < this.camino.limites.minimo;
  }

  continuar(): void {
    void this.paso(async () => {
      const { limites, revisar, pagar } = this.camino;
      const valor = aPesos(this.valor);
      const reparo =
        reparoDeMontos(valor, aPesos(this.confirmacion), limites) ?? (await this.reparoDelCorreo());
      if (reparo) return void this.alertaProvider.informacion(reparo);
      await revisar?.(valor);
      const ip = this.camino.ip && (await this.ip());
      if (this.camino.ip && !ip) return;
      if (await this.acepta()) await pagar({ valor, correo: this.correo, ip }, this);
    });
  }

  private async reparoDelCorreo() {
    const { estado } = await this.loginProvider.funValidarCorreoUsuario({
      ...dispositivoActual(),
      correoElectronico: this.correo.toLowerCase(),
      enviaAlertas: 'N',
    });
    return estado ? undefined : CORREO_INCORRECTO;
  }

  private async acepta(): Promise<boolean> {
    const { ventana, conAvisos } = this.camino;
    const pregunta = this.camino.pregunta();
    if (pregunta === undefined) return true;
    const exigeCodigo = async () => {
      // The opening request may still be running, but its loading layer disappears with the first answer to
      // any request.
      const respuesta = await this.cargando.mientras(this.apertura);
      return respuesta && respuesta.qnmTokenRecargaCuenta === 'S';
    };
    return this.consentimientos.pedir(this, pregunta, { exigeCodigo, ventana, conAvisos });
  }
}
