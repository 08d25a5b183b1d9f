import { Component, Directive, ElementRef, inject, Input, OnInit, ViewChild } from '@angular/core';
import ajustes from 'ajustes';
import { FilasComponent } from 'src/components/filas/filas';
import { LogoPasarelaComponent } from 'src/components/logo-pasarela/logo-pasarela';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { LINEA_GRATUITA } from 'src/nucleo/conexiones';
import { constantesProviders } from 'src/nucleo/constantes';
import { dejarPendiente, Pago, pagos, terminarVisita } from 'src/nucleo/pagos';
import { imprimir } from 'src/plataforma/impresora';
import { hayPuente } from 'src/plataforma/telefono';
import { esRechazo, PaginaBase } from 'src/services/pagina-base';
import { ConsultaPagos } from 'src/services/pasarelas/consulta-pagos';
import { finDelPago } from 'src/services/pasarelas/fin-pago';
import { textoConPago } from 'src/services/pasarelas/texto-con-pago';
import { TransaccionPasarela } from 'src/services/pasarelas/transacciones-pasarelas';
import { Fila } from 'src/services/recibo';
import { quedoSinRespuesta } from 'src/services/respuesta-error';
import { Saldo } from 'src/services/saldo';
import { parrafos } from 'src/services/textos-html';
import { estadoDelPago } from './estado-pago';
import { CampoPago, filasDelPago } from './filas-pago';

/** The differences between the gateways. */
export interface ResultadoPasarela {
  filas: readonly CampoPago[];
  /** The text before the payment's state. */
  transaccion?: string;
  /** Returns a note for the end of the page. */
  nota?: (transaccion: TransaccionPasarela) => string | undefined;
  /** Returns the notice for a payment that is still pending. */
  pendiente: (transaccion: TransaccionPasarela) => string;
  /** The number of the configured text with the gateway's logo. */
  logo?: number;
  /** The gateway's word for a successful payment. */
  exito?: string;
  /** The texts of the button after a successful payment and after any other. */
  salidas?: [pagado: string, otro: string];
  conMenu?: boolean;
  /** Hides the back button in the header. */
  sinAtras?: boolean;
  /** The next step if the payment's state can't be loaded. */
  trasFallo: 'inicio' | 'volver' | 'quedarse';
}

const { TE_ESTADO_PASA_PENDIENTE, TR_ESTADO_PASA_FINALIZADA } = constantesProviders;

const DUDAS = `Si tiene alguna inquietud contáctenos al télefono ${LINEA_GRATUITA} o via email ${ajustes.CORREO_ATENCION}.`;

const SIN_ESTADO =
  'Todavía no sabemos cómo terminó tu recarga. Por favor revisa tu saldo y tus movimientos antes de intentarlo nuevamente.';

const PARA_COMPRA =
  'El dinero que pagaste ya está en tu saldo. Si tu operación no aparece en tus movimientos, hazla de nuevo y págala con tu saldo.';

const COMPRA_PENDIENTE =
  'El dinero llegará al saldo cuando el pago sea aprobado. La operación no se hace sola: entonces hay que hacerla de nuevo y pagarla con el saldo.';

const sinConsulta = (pago: number) =>
  `No pudimos consultar tu pago #${pago}. No pagues otra vez: revisa primero tu saldo y tus movimientos.`;

/** The usual notice for a pending payment. */
export const esperaA = (pasarela: string) => () =>
  `La transacción está siendo procesada y será notificado cuando el pago sea aprobado por parte de ${pasarela}.`;

/** The base class of the pages that show the result of a payment. */
@Directive()
export abstract class PaginaDeResultado {
  static readonly necesita = ['pago'];
  @Input() pago!: Pago;
  abstract readonly resultado: ResultadoPasarela;
}

/**
 * Loads the result of a payment and shows it. A payment with a final result is deleted when the customer
 * leaves the page.
 *
 *   <kx-resultado-pasarela [pago]="pago" [resultado]="{ filas: ['valor', …], pendiente: …, trasFallo: 'volver' }" />
 */
@Component({
  selector: 'kx-resultado-pasarela',
  imports: [FilasComponent, LogoPasarelaComponent, PaginaComponent],
  templateUrl: './resultado-pasarela.html',
  host: { class: 'con-pie' },
})
export class ResultadoPasarelaComponent extends PaginaBase implements OnInit {
  private readonly consultaPagos = inject(ConsultaPagos);
  private readonly elemento: HTMLElement = inject(ElementRef).nativeElement;
  private readonly saldo = inject(Saldo);
  @ViewChild('recibo', { read: ElementRef }) private recibo!: ElementRef<HTMLElement>;
  @Input({ required: true }) pago!: Pago;
  @Input({ required: true }) resultado!: ResultadoPasarela;

  titulo = 'Resumen de la transacción';
  salida = '';
  nota = '';
  filas?: Fila[];
  private terminado = false;

  ngOnInit(): void {
    void this.consultar();
    // A customer who leaves the page has read a final result. Any other payment stays stored, because it may
    // still be approved.
    const pagina = this.elemento.closest('.ion-page');
    pagina?.addEventListener('ionViewWillLeave', () => {
      if (this.terminado) pagos.olvidar(this.pago);
      else dejarPendiente(this.pago, !this.filas);
    });
  }

  /** If there is no result yet, the button asks for it again. */
  seguir(): void {
    if (this.filas) void this.navCtrl.setRoot('InicioPage');
    else void this.consultar();
  }

  imprimir(): void {
    void this.paso(() => imprimir(this.recibo.nativeElement));
  }

  private async consultar(): Promise<void> {
    const { trasFallo } = this.resultado;
    const { id } = this.pago;
    this.salida = '';
    try {
      this.mostrar(await this.consultaPagos.consultar(this.pago));
    } catch (fallo) {
      // The payment may have succeeded, so the balance is loaded again.
      void this.saldo.preguntar();
      if (trasFallo === 'quedarse') {
        this.salida = 'REINTENTAR';
        // After a lost connection, the usual notice would confuse the customer. It has a button "Reintentar"
        // that only closes the notice. The page's own button "REINTENTAR" sends the request again.
        const sinRespuesta = { sinValidar: true, texto: sinConsulta(id) };
        return this.mostrarFallo(fallo, quedoSinRespuesta(fallo) ? sinRespuesta : undefined);
      }
      this.mostrarFallo(fallo, {
        sinValidar: true,
        aviso: 'alerta',
        texto: textoConPago(fallo, id, sinConsulta(id)),
        alCerrar: () => {
          // Without an answer, the payment stays stored. If it is approved, the customer is informed later.
          if (esRechazo(fallo)) {
            pagos.olvidar(this.pago);
            terminarVisita();
          }
          this.dejarFallida(trasFallo);
        },
      });
    }
  }

  private mostrar(respuesta: TransaccionPasarela): void {
    const { filas, transaccion: texto = 'Transacción', nota, pendiente } = this.resultado;
    const { exito = TR_ESTADO_PASA_FINALIZADA, salidas = ['FINALIZAR', 'SALIR'] } = this.resultado;
    const estado = estadoDelPago(respuesta);
    const fin = finDelPago(estado);
    this.terminado = fin !== 'pendiente';
    if (this.terminado) terminarVisita();
    if (estado) this.titulo = `Transacción ${estado.toLowerCase()}`;
    else this.avisar('Información', SIN_ESTADO);
    this.salida = salidas[estado === exito ? 0 : 1];
    this.filas = filasDelPago({ ...respuesta, estado: estado && `${texto} ${estado}` }, filas);
    this.nota = (nota ? nota(respuesta) : DUDAS) ?? '';
    this.saldo.anotar(respuesta.saldoActual);
    if (estado === TE_ESTADO_PASA_PENDIENTE) {
      const mensaje = pendiente(respuesta);
      const { paraCompra } = this.pago;
      this.avisar(
        'Transacción pendiente',
        paraCompra ? parrafos(mensaje, COMPRA_PENDIENTE) : mensaje,
      );
    }
    if (fin === 'aprobado' && this.pago.paraCompra) {
      this.titulo = 'Saldo recargado';
      this.avisar(this.titulo, PARA_COMPRA);
    }
  }

  private avisar(titulo: string, mensaje: string): void {
    void this.alertaProvider.informacion({ titulo, mensaje, permanece: true });
  }

  /**
   * In a browser, the app starts again when the customer returns from the gateway. The previous page is then
   * the log-in, so the home page opens instead.
   */
  private dejarFallida(trasFallo: 'inicio' | 'volver'): void {
    if (trasFallo === 'inicio' || !hayPuente()) void this.navCtrl.setRoot('InicioPage');
    else void this.navCtrl.pop();
  }
}
