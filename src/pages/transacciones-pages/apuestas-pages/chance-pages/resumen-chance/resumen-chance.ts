import { Component, inject, Input, OnInit } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import ajustes from 'ajustes';
import { contex } from '../../../../../app/contex';
import { ToolbarBackComponent } from '../../../../../components/toolbar-back/toolbar-back';
import { ConsultasProvider } from '../../../../../services/consultas/consultas';
import { formatearNumeroMoneda } from '../../../../../services/formatos';
import { ChanceDto } from '../../../../../services/apuestas/juegos-registros';
import { MensajesParametrizables } from '../../../../../services/mensajes-parametrizables';
import { PaginaBase } from '../../../../../services/pagina-base';
import { TerceroApostador } from '../../../../../services/registro/registro-contrasena';
import { ResumenChanceProvider } from '../../../../../services/apuestas/resumen-chance';
import { ventaChance } from '../../../../../services/apuestas/solicitud-chance';
import { Ventas } from '../../../../../services/ventas';
import { reciboChance } from './recibo-chance';

/** Whose bet it is, as the page shows it. */
interface Apostador {
  tipoDocumento?: string;
  identificacion: string;
  nombre: string;
  celular: string;
  email: string;
}

/** Shows a chance and who bets, and sells it. */
@Component({
  selector: 'page-resumen-chance',
  imports: [IonButton, IonContent, IonFooter, ToolbarBackComponent],
  templateUrl: './resumen-chance.html',
})
export class ResumenChancePage extends PaginaBase implements OnInit {
  static readonly necesita = ['chanceDto'];
  private readonly consultasProvider = inject(ConsultasProvider);
  private readonly mensajesParametrizables = inject(MensajesParametrizables);
  private readonly resumenChanceProvider = inject(ResumenChanceProvider);
  private readonly ventas = inject(Ventas);

  @Input() chanceDto!: ChanceDto;
  /** The friend for whom the customer bets. */
  @Input() terceroApostador?: TerceroApostador;
  @Input() mensajeAmigoGanador = '';

  apostador?: Apostador;
  mensajeIva = '';
  private mensCancResu = '';
  readonly imagen = ajustes.AVISO_APUESTA_URL;
  readonly formatearNumeroMoneda = formatearNumeroMoneda;

  ngOnInit(): void {
    PaginaBase.ocultarTabbar(true);
    this.cargarApostador().catch((fallo) => this.mostrarFallo(fallo));
  }

  async ionViewWillEnter(): Promise<void> {
    try {
      const { iva, cancelar } = await this.mensajesParametrizables.textos({
        iva: 90,
        cancelar: 149,
      });
      this.mensajeIva = iva.mensaje;
      this.mensCancResu = cancelar.mensaje;
    } catch (fallo) {
      this.mostrarFallo(fallo, { sinValidar: true });
    }
  }

  realizarChance(): void {
    const { chanceDto, terceroApostador: registrarUsuario } = this;
    void this.ventas.vender(this, {
      solicitud: () => ventaChance(chanceDto, { registrarUsuario }),
      vender: (venta) => this.resumenChanceProvider.realizarChance(venta),
      recibo: (respuesta) =>
        this.alertaProvider.funConfirTransaccionModalChance(reciboChance(chanceDto, respuesta)),
      trasRechazo: 'volver',
    });
  }

  async funIrACerrarSesion(): Promise<void> {
    const seVa = await this.alertaProvider.pregunta({
      mensaje: this.mensCancResu,
      textoBotonOk: 'SI',
      textoBotonCancel: 'No',
    });
    if (seVa) void this.navCtrl.push('InicioPage');
  }

  private async cargarApostador(): Promise<void> {
    const amigo = this.terceroApostador;
    if (!amigo) {
      const cliente = await this.consultasProvider.funConsultarUsuarioCelular({
        celular: contex.numero,
      });
      this.apostador = { ...cliente, tipoDocumento: cliente.tipoDocumento.nombre };
      return;
    }
    const { primerNombre, segundoNombre, primerApellido, tipoDocumentoId } = amigo;
    const nombre = [primerNombre, segundoNombre, primerApellido].filter(Boolean).join(' ');
    this.apostador = { ...amigo, nombre, tipoDocumento: amigo.nombreDocumento };
    if (amigo.nombreDocumento) return;
    const tipo = await this.consultasProvider.funConsultarTipoDocumentoXId({ tipoDocumentoId });
    this.apostador.tipoDocumento = tipo.tipoDocumento.nombre;
  }
}
