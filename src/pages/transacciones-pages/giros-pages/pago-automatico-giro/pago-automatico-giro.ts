/*
 * Shows the current state of automatic payment and saves a new choice. On start, three tasks run
 * side by side: the access check, the query for the state and the loading of the labels. The state
 * decides whether the terms are shown and which consents are already given, and habilitado derives
 * from these whether the choice can be saved. After saving, the start page becomes the root.
 */
import { Component, inject, OnInit } from '@angular/core';
import { FormsModule } from '@angular/forms';
import ajustes from 'ajustes';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { contex } from 'src/nucleo/contex';
import { Aperturas, guardarIds } from 'src/services/aperturas';
import { GiroDepositoProvider } from 'src/services/giros/giro-deposito';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';

/** Lets the customer choose whether received giros are paid into the wallet automatically. */
@Component({
  selector: 'page-pago-automatico-giro',
  imports: [EnlacePoliticaComponent, FormsModule, IonToggle, PaginaComponent],
  templateUrl: './pago-automatico-giro.html',
})
export class PagoAutomaticoGiroPage extends PaginaBase implements OnInit {
  private readonly aperturas = inject(Aperturas);
  private readonly giroDepositoProvider = inject(GiroDepositoProvider);
  private readonly mensajes = inject(MensajesParametrizables);

  readonly condiciones = ajustes.CONDICIONES_GIROS_URL;
  txtLabel = 'Habilita pago automático';
  txtSubLabel =
    'Si esta opción está inhabilitada, puedes consultar y seleccionar los giros que te han enviado para cobrarlos';

  txtPagos = false;
  txtTerms = false;
  txtPoliticas = false;
  /** True if the customer has never used this option and must accept the terms first. */
  mostrarLegal = false;
  cambiado = false;

  private readonly alInicio = () => void this.navCtrl.popToRoot();

  ngOnInit(): void {
    void this.funAbrirPantallaGiroDeposito();
    void this.intentar(() => this.funConsultaEstadoActual(), { enSeguida: this.alInicio });
    void this.intentar(() => this.cargarEtiquetas());
  }

  /**
   * With the state "S" or "N", both consents start as true, so only cambiado is still needed. With
   * "*", both start as false and must be given, but mostrarLegal replaces cambiado: the customer
   * can save without touching the toggle.
   */
  get habilitado(): boolean {
    return this.txtTerms && this.txtPoliticas && (this.cambiado || this.mostrarLegal);
  }

  funCambiarEstadoPagoAutomatico(): void {
    if (!this.habilitado) return;
    void this.paso(async () => {
      const { message } = await this.giroDepositoProvider.funActualizarEstado({
        estado: this.txtPagos ? 'S' : 'N',
      });
      // The message isn't awaited, so the start page opens without waiting for the customer to
      // close it.
      void this.alertaProvider.informacion({ mensaje: message || 'Guardamos tu elección.' });
      await this.navCtrl.setRoot('InicioPage');
    });
  }

  /**
   * Only customers whom the giro registry knows can use this page. The other requests don't wait for this
   * check.
   */
  private async funAbrirPantallaGiroDeposito(): Promise<void> {
    const lugar = await this.aperturas.lugar(this, {
      aviso: 'informacion',
      enSeguida: this.alInicio,
    });
    // Without a place, neither request below is sent, since both need its fields.
    if (!lugar) return;
    const abrir = async () =>
      guardarIds(
        await this.giroDepositoProvider.funAbrirPantallaGiroDeposito({
          ...lugar,
          identificadorMensajes: '13,12',
        }),
      );
    // This request and the registry check start together. A failure here goes back one page when
    // it is announced, while a failed registry check returns to the root.
    void this.intentar(abrir, { alAvisar: () => void this.navCtrl.pop() });
    void this.intentar(
      async () => {
        const { estaRegistrado, mensaje } = await this.giroDepositoProvider.funExisteCuentaTarn({
          departamento: lugar.nombreDepartamento,
          ciudad: lugar.nombreCiudad,
        });
        if (estaRegistrado) return;
        this.alInicio();
        void this.alertaProvider.informacion({ mensaje });
      },
      { sinValidar: true, enSeguida: this.alInicio },
    );
  }

  private async funConsultaEstadoActual(): Promise<void> {
    const { estadoPagoAutomatico: estado } = await this.giroDepositoProvider.funConsultarEstado({
      numero: contex.numero,
    });
    // The state has three values here: "S" turns the toggle on, and "N" and "*" leave it off. Only
    // "*" also shows the terms.
    this.txtPagos = estado === 'S';
    this.mostrarLegal = estado === '*';
    this.txtTerms = this.txtPoliticas = !this.mostrarLegal;
  }

  private async cargarEtiquetas(): Promise<void> {
    const { etiquetas } = await this.mensajes.textos({ etiquetas: 107 });
    // The text "A|B" gives the label "A" and the sublabel "B". Without a "|", the sublabel becomes
    // empty. An empty message keeps both default texts.
    if (etiquetas.mensaje) [this.txtLabel, this.txtSubLabel = ''] = etiquetas.mensaje.split('|');
  }
}
