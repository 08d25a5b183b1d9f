import { Component, inject, Input, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';
import { DondeEstamosProvider } from 'src/services/consultas/donde-estamos';
import { formatearSaldo } from 'src/services/formatos';
import { PaginaBase } from 'src/services/pagina-base';
import { AgenciaRetiro } from 'src/services/retiros/agencia-retiro';
import { GiroRetira } from 'src/services/retiros/giro-retira';
import { Ventas } from 'src/services/ventas';

const MENU = 'ModuloOpcionesNavComponent';
/** For both questions, where the server's words are missing. */
const SE_CANCELA = 'Tu retiro pendiente se cancelará y el dinero volverá a tu saldo.';

/** Cash that waits to be collected; its amount can be changed, or all of it called off. */
@Component({
  selector: 'page-giro-retiro-pendiente',
  imports: [IonButton, IonContent, IonFooter, ToolbarRecargaSaldoComponent],
  templateUrl: './giro-retiro-pendiente.html',
})
export class GiroRetiroPendientePage extends PaginaBase implements OnInit {
  static readonly conPestanas = true;
  private readonly agenciaRetiro = inject(AgenciaRetiro);
  private readonly dondeEstamosProvider = inject(DondeEstamosProvider);
  private readonly giroRetira = inject(GiroRetira);
  private readonly ventas = inject(Ventas);

  /** The menu of the home page; else the page below is the one that asked for the cash. */
  @Input() origen = '';
  /** In the order of the page: heading, both questions, text. */
  mensajes: string[] = [];
  valorRetiro = '';

  /** Whoever opens the page knows that there is cash; an address doesn't, as after a reload. */
  override async puedeEntrar(): Promise<boolean> {
    if ((await this.navCtrl.nombres()).length) return true;
    try {
      return await this.giroRetira.hayPendiente();
    } catch (fallo) {
      this.mostrarFallo(fallo);
      return false;
    }
  }

  ngOnInit(): void {
    void this.intentar(() => this.cargar());
  }

  funIrPuntoCercano(): void {
    void this.paso(() => this.dondeEstamosProvider.abrirMapa(this.navCtrl));
  }

  funAlertaCambiarValor(): void {
    void this.paso(() =>
      this.cancelar(1, async () => {
        if (this.desdeMenu) {
          // Beneath this page: the menu must not come up in between, and take an impatient tap.
          const lugar = (await this.navCtrl.nombres()).length - 1;
          await this.navCtrl.insert(lugar, 'TransaccionRetirosPage');
        }
        await this.navCtrl.pop();
        return 'quedarse';
      }),
    );
  }

  /** Past the page that asked for the cash, too. */
  funAlertaCancelar(): void {
    void this.paso(() => this.cancelarYSalir(this.desdeMenu ? 1 : 2));
  }

  funIrAtrass(): void {
    if (this.desdeMenu) return void this.navCtrl.pop();
    void this.paso(async () => {
      if (!(await this.giroRetira.hayPendiente())) return void this.navCtrl.pop();
      await this.cancelarYSalir(1);
    });
  }

  private get desdeMenu(): boolean {
    return this.origen === MENU;
  }

  private async cargar(): Promise<void> {
    const { listadoMensajesParametrizable: textos = [], valor } =
      await this.giroRetira.funMensajesRetiroPendiente();
    this.mensajes = textos.map(({ mensaje }) => mensaje);
    this.mensajes[0] ||= 'Tienes un retiro pendiente';
    this.valorRetiro = formatearSaldo(valor);
  }

  private cancelarYSalir(paginas: number): Promise<void> {
    return this.cancelar(2, async (mensaje1) => {
      void this.alertaProvider.finalizarUQX({
        icono: 'assets/iconos/menu/icono_retira.png',
        mensaje1,
      });
      await this.navCtrl.pop(paginas);
      return 'quedarse';
    });
  }

  /** Asks first. `salir` gets the back end's closing words, once the money is back in the wallet. */
  private async cancelar(
    pregunta: number,
    salir: (mensaje: string) => Promise<'quedarse'>,
  ): Promise<void> {
    const mensaje = this.mensajes[pregunta] || SE_CANCELA;
    if (!(await this.alertaProvider.confirmacion({ mensaje }))) return;
    const apertura = await this.agenciaRetiro.consultar(this);
    if (!apertura) return;
    await this.ventas.vender(this, {
      nombre: 'cancelacion',
      solicitud: () => ({
        colaboradorId: apertura.colaboradorId,
        codigoAgencia: apertura.agenciaQuenda.codigo,
      }),
      vender: (solicitud) => this.giroRetira.funCancelarRetiro(solicitud),
      recibo: ({ mensajeRespuesta }) => salir(mensajeRespuesta || 'Cancelamos tu retiro.'),
      trasRechazo: 'quedarse',
    });
  }
}
