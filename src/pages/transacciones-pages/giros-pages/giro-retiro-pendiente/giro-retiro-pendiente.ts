import { Component, inject, Input, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';
import { contex } from 'src/nucleo/contex';
import { DondeEstamosProvider } from 'src/services/consultas/donde-estamos';
import { formatearSaldo } from 'src/services/formatos';
import { GiroRetira } from 'src/services/giros/giro-retira';
import { PaginaBase } from 'src/services/pagina-base';
import { AgenciaRetiro } from 'src/services/retiros/agencia-retiro';
import { Saldo } from 'src/services/saldo';

const MENU = 'ModuloOpcionesNavComponent';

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
  private readonly saldo = inject(Saldo);

  /** The menu of the home page; else the page below is the one that asked for the cash. */
  @Input() origen = '';
  /** In the order of the page: heading, both questions, text. */
  mensajes: string[] = [];
  valorRetiro = '';

  ngOnInit(): void {
    void this.intentar(async () => {
      const { listadoMensajesParametrizable, valor } =
        await this.giroRetira.funMensajesRetiroPendiente();
      this.mensajes = listadoMensajesParametrizable.map(({ mensaje }) => mensaje);
      this.valorRetiro = formatearSaldo(valor);
    });
  }

  funIrPuntoCercano(): void {
    void this.paso(() =>
      this.dondeEstamosProvider.abrirMapa((pagina, parametros) =>
        this.navCtrl.push(pagina, parametros),
      ),
    );
  }

  funAlertaCambiarValor(): void {
    void this.paso(async () => {
      if (!(await this.alertaProvider.pregunta({ mensaje: this.mensajes[1] }))) return;
      if ((await this.cancelar()) === undefined) return;
      await this.navCtrl.pop();
      if (this.desdeMenu) await this.navCtrl.push('TransaccionRetirosPage');
    });
  }

  /** Past the page that asked for the cash, too. */
  funAlertaCancelar(): void {
    void this.paso(() => this.preguntarYCancelar(this.desdeMenu ? 1 : 2));
  }

  funIrAtrass(): void {
    if (this.desdeMenu) void this.navCtrl.popOInicio();
    else void this.paso(() => this.preguntarYCancelar(1));
  }

  private get desdeMenu(): boolean {
    return this.origen === MENU;
  }

  private async preguntarYCancelar(paginas: number): Promise<void> {
    if (!(await this.alertaProvider.pregunta({ mensaje: this.mensajes[2] }))) return;
    const mensaje1 = await this.cancelar();
    if (mensaje1 === undefined) return;
    void this.alertaProvider.finalizarUQX({
      icono: 'assets/iconos/menu/icono_retira.png',
      mensaje1,
    });
    if (!(await this.navCtrl.pop(paginas))) void this.navCtrl.popOInicio();
  }

  /** The back end's closing words, once the money is back in the wallet. */
  private async cancelar(): Promise<string | undefined> {
    const agencia = await this.agenciaRetiro.consultar(this);
    if (!agencia) return undefined;
    const { mensajeRespuesta } = await this.giroRetira.funCancelarRetiro({
      colaboradorId: contex.colaborador_id,
      codigoAgencia: agencia.codigo,
    });
    void this.saldo.preguntar();
    return mensajeRespuesta ?? '';
  }
}
