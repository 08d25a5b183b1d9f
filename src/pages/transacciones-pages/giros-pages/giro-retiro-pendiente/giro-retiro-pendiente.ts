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
/** The question before the withdrawal is changed or cancelled, if the configured text is missing. */
const SE_CANCELA = 'Tu retiro pendiente se cancelará y el dinero volverá a tu saldo.';

/**
 * Shows a cash withdrawal that the customer hasn't collected yet. Its amount can be changed, or it can be
 * cancelled.
 */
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

  /**
   * Equal to `MENU` if the customer comes from a menu. Otherwise the customer comes from the form for a
   * withdrawal, or has reloaded the app.
   */
  @Input() origen = '';
  /** The configured texts: the heading, the two questions and a note. */
  mensajes: string[] = [];
  valorRetiro = '';

  /**
   * The calling page has already checked that a withdrawal is pending. After a reload there is no calling
   * page, so this page asks the back end.
   */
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
          // The form is inserted below this page and appears when this page closes. With `push`, the menu
          // would appear for a moment, and the customer could tap on it by mistake.
          const lugar = (await this.navCtrl.nombres()).length - 1;
          await this.navCtrl.insert(lugar, 'TransaccionRetirosPage');
        }
        await this.navCtrl.pop();
        return 'quedarse';
      }),
    );
  }

  /** Also closes the form for a withdrawal, if the customer comes from there. */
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

  /**
   * Asks the customer, and then cancels the withdrawal. `salir` gets the back end's closing text once the
   * money is back in the wallet.
   */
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
