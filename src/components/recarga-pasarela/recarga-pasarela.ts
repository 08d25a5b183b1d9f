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

/** A top-up whose data are right, and to which the customer agrees. */
export interface Recarga {
  valor: number;
  /** The account's, as it was typed. */
  correo: string;
  /** The customer's address; the gateways that want it don't go on without. */
  ip?: string;
}

/** What the top-up through one gateway has of its own. `pagina` is where it is told of. */
export interface CaminoRecarga {
  limites: LimitesRecarga;
  /** The back end's opener, which also says whether a one-time code comes before the payment. */
  abrir: (pagina: PaginaBase) => Promise<{ qnmTokenRecargaCuenta?: string } | undefined>;
  /** When the customer's address is looked up: as the page opens, or with the payment. */
  ip?: 'alAbrir' | 'alPagar';
  ipBloqueada?: () => string | undefined;
  /** A last check of the amount. */
  revisar?: (valor: number) => Promise<unknown>;
  /** What the customer must agree to: a number of the server's texts, or a text. */
  pregunta: () => number | string | undefined;
  /** Asks for the code; with `conAvisos` it stays open when a notice comes. */
  ventana: string;
  conAvisos?: boolean;
  pagar: (recarga: Recarga, pagina: PaginaBase) => Promise<unknown>;

  tituloValor?: string;
  tituloCorreo?: string;
  etiquetas?: [valor: string, confirmacion: string];
  /** Ends the names of the amounts. */
  sufijo?: string;
  /** The fewest digits of an amount. */
  largoMinimo?: number;
  condiciones?: () => string;
  conPreguntas?: boolean;
  /** The server's text that holds the gateway's logo. */
  logo?: number;
}

/**
 * The page that tops the wallet up through a gateway, from the form to the payment: the
 * amount twice, the account's e-mail, the terms, the customer's word and perhaps a code.
 *
 *   <kx-recarga-pasarela [camino]="camino">What else the gateway wants to know.</kx-recarga-pasarela>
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
  /** What the page asks for besides the fields of the form. */
  @Input() completo = true;
  /** Told below an amount that is too small, while it is typed. */
  @Input() mensajeTopeMinimo = '';

  valor = '';
  confirmacion = '';
  correo = '';
  terminos = false;
  indicioCorreo = '';

  private readonly apertura = recordar(() => this.camino.abrir(this));
  private readonly ip = recordar(() => this.ipCliente.exigir(this, this.camino.ipBloqueada?.()));

  ngOnInit(): void {
    // Also for who comes back from bringing the personal data up to date.
    const pagina = this.elemento.closest('.ion-page');
    pagina?.addEventListener('ionViewWillEnter', () => void this.apertura());
    if (this.camino.ip === 'alAbrir') void this.ip();
    void this.intentar(async () => {
      const { numero } = dispositivoActual();
      const { indicioCorreo } = await this.loginProvider.funObtenerIndicioCorreo({ numero });
      this.indicioCorreo = indicioCorreo;
    });
  }

  /** An amount of fewer digits is told of by its field. */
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
      // The request may still be running. Its loading layer disappears with the first answer to any request.
      const respuesta = await this.cargando.mientras(this.apertura);
      return respuesta && respuesta.qnmTokenRecargaCuenta === 'S';
    };
    return this.consentimientos.pedir(this, pregunta, { exigeCodigo, ventana, conAvisos });
  }
}
