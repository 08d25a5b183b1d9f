import { Component, ElementRef, inject, Input, OnInit, ViewChild } from '@angular/core';
import ajustes from 'ajustes';
import { FilasComponent } from 'src/components/filas/filas';
import { LogoPasarelaComponent } from 'src/components/logo-pasarela/logo-pasarela';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { salirDelResumen } from 'src/components/toolbar-back/salir-del-resumen';
import { constantesProviders } from 'src/nucleo/constantes';
import { Pago, pagoEnCurso, terminarPago } from 'src/nucleo/pagos';
import { imprimir } from 'src/plataforma/impresora';
import { hayPuente } from 'src/plataforma/telefono';
import { PaginaBase } from 'src/services/pagina-base';
import { TransaccionPasarela } from 'src/services/pasarelas/transacciones-pasarelas';
import { Fila } from 'src/services/recibo';
import { quedoSinRespuesta } from 'src/services/respuesta-error';
import { Saldo } from 'src/services/saldo';
import { estadoDelPago } from './estado-pago';
import { CampoPago, filasDelPago } from './filas-pago';

/** What the outcome of a payment at one gateway has of its own. */
export interface ResultadoPasarela<T extends TransaccionPasarela> {
  consultar: (pago: Pago) => Promise<T>;
  filas: readonly CampoPago[];
  /** Comes before the state in its row. */
  transaccion?: string;
  /** Stands below the rows. */
  nota?: (transaccion: T) => string;
  /** Tells who has to wait for the gateway. */
  pendiente: (transaccion: T) => string;
  /** The server's text that holds the gateway's logo. */
  logo?: number;
  /** How the gateway calls a payment that has come through. */
  exito?: string;
  /** The way out of such a payment, and of any other. */
  salidas?: [pagado: string, otro: string];
  conMenu?: boolean;
  /** Where a failed query leaves the customer. */
  trasFallo: 'inicio' | 'volver' | 'quedarse';
  /** An outcome that is final is shown once; others can be seen again until the customer leaves. */
  unaVez?: boolean;
}

const { TE_ESTADO_PASA_APROBADA, TE_ESTADO_PASA_PENDIENTE, TR_ESTADO_PASA_FINALIZADA } =
  constantesProviders;
const PAGADA = [TR_ESTADO_PASA_FINALIZADA, TE_ESTADO_PASA_APROBADA];

const DUDAS = `Si tiene alguna inquietud contáctenos al télefono ${ajustes.LINEA_GRATUITA} o via email ${ajustes.CORREO_ATENCION}.`;

const POR_HACER =
  'El dinero ya está en tu saldo, pero tu operación todavía no se ha hecho. Hazla de nuevo y págala con tu saldo.';

/** The usual words for who has to wait. */
export const esperaA = (pasarela: string) => () =>
  `La transacción está siendo procesada y será notificado cuando el pago sea aprobado por parte de ${pasarela}.`;

/**
 * The page on which a customer comes back from a payment gateway: it asks what has
 * become of the payment, which the session names, and shows it.
 *
 *   <kx-resultado-pasarela [resultado]="{ consultar: …, filas: ['valor', …], pendiente: …, trasFallo: 'volver' }" />
 */
@Component({
  selector: 'kx-resultado-pasarela',
  imports: [FilasComponent, LogoPasarelaComponent, PaginaComponent],
  templateUrl: './resultado-pasarela.html',
  host: { class: 'con-pie' },
})
export class ResultadoPasarelaComponent<T extends TransaccionPasarela>
  extends PaginaBase
  implements OnInit
{
  private readonly saldo = inject(Saldo);
  @ViewChild('recibo', { read: ElementRef }) private recibo!: ElementRef<HTMLElement>;
  @Input({ required: true }) resultado!: ResultadoPasarela<T>;

  titulo = 'Resumen de la transacción';
  salida = '';
  nota = '';
  filas?: Fila[];

  ngOnInit(): void {
    void this.consultar();
  }

  /** Without an outcome to leave the button asks for it again. */
  seguir(): void {
    if (this.filas) salirDelResumen(this.navCtrl);
    else void this.consultar();
  }

  imprimir(): void {
    void this.paso(() => imprimir(this.recibo.nativeElement));
  }

  private async consultar(): Promise<void> {
    const pago = pagoEnCurso();
    if (!pago) return void this.navCtrl.pop();
    const { consultar, trasFallo } = this.resultado;
    this.salida = '';
    try {
      this.mostrar(await consultar(pago));
    } catch (fallo) {
      // It may have come through.
      void this.saldo.preguntar();
      if (trasFallo === 'quedarse') {
        this.salida = 'REINTENTAR';
        // The notice of a lost connection has a button of that name, which only closes it.
        return this.mostrarFallo(fallo, { sinValidar: quedoSinRespuesta(fallo) });
      }
      this.mostrarFallo(fallo, {
        sinValidar: true,
        aviso: 'alerta',
        texto: (mensaje) => `${mensaje}${pago.id}`,
        alCerrar: () => this.dejarFallida(trasFallo),
      });
    }
  }

  private mostrar(respuesta: T): void {
    const { filas, transaccion: texto = 'Transacción', nota, pendiente, unaVez } = this.resultado;
    const { exito = TR_ESTADO_PASA_FINALIZADA, salidas = ['FINALIZAR', 'SALIR'] } = this.resultado;
    const estado = estadoDelPago(respuesta);
    const pagada = PAGADA.includes(estado);
    this.titulo = `Transacción ${estado.toLowerCase()}`;
    this.salida = salidas[estado === exito ? 0 : 1];
    this.filas = filasDelPago({ ...respuesta, estado: `${texto} ${estado}` }, filas);
    this.nota = nota?.(respuesta) ?? DUDAS;
    this.saldo.anotar(respuesta.saldoActual);
    const espera = estado === TE_ESTADO_PASA_PENDIENTE;
    if (espera) this.avisar('Transacción pendiente', pendiente(respuesta));
    if (pagada && pagoEnCurso()?.paraCompra) {
      this.titulo = 'Saldo recargado';
      this.avisar('Tu operación está por hacer', POR_HACER);
    }
    if (unaVez && !espera) terminarPago();
  }

  private avisar(titulo: string, mensaje: string): void {
    void this.alertaProvider.informacion({ titulo, mensaje, permanece: true });
  }

  /** In a browser only the log-in lies below. */
  private dejarFallida(trasFallo: 'inicio' | 'volver'): void {
    if (trasFallo === 'inicio' || !hayPuente()) return salirDelResumen(this.navCtrl);
    terminarPago();
    void this.navCtrl.pop();
  }
}
