/*
 * Checks a four-digit code in a modal and reports success to the caller by closing with `true`.
 * The base class supplies the sending, the check and the activation data, while this class adds
 * the boxes for the digits and the notices. An incomplete code isn't sent to the check, and a
 * refused one leads back to the first page.
 */
import { Component, inject, OnInit, ViewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ToastController } from '@ionic/angular/toast-controller';
import { CajasCodigoComponent } from 'src/components/cajas-codigo/cajas-codigo';
import { CaptchaComponent } from 'src/components/captcha/captcha';
import { LogopagesComponent } from 'src/components/logos/logos';
import { ModalAbierto } from 'src/plataforma/modales';
import { PaginaConCodigo } from 'src/services/codigos/pagina-con-codigo';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';

/**
 * A modal that requests a one-time code and asks the customer for it. The caller decides what the code
 * confirms (`tipoRegistro`).
 */
@Component({
  selector: 'page-confirmar-codigo-activacion-generica',
  imports: [CajasCodigoComponent, CaptchaComponent, IonButton, LogopagesComponent],
  templateUrl: './confirmar-codigo-activacion-generica.html',
})
export class ConfirmarCodigoActivacionGenericaPage extends PaginaConCodigo implements OnInit {
  static readonly necesita = ['objetoActivacion'];
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly modal = inject(ModalAbierto);
  private readonly toast = inject(ToastController);
  @ViewChild(CajasCodigoComponent) private cajas!: CajasCodigoComponent;

  mensajeCliente = '';

  async ngOnInit(): Promise<void> {
    const { aviso } = await this.mensajes.textosGirosOpcionales({ aviso: 241 });
    // The prompt stays empty until the texts have arrived. An empty text is replaced with this
    // default.
    this.mensajeCliente = aviso.mensaje || 'Ingresa el código que te enviamos para confirmar:';
  }

  funGenerarNuevoCodigoActivacion(): void {
    void this.unaVez(async () => {
      // `pedirOtro` is asked first, so a refusal sends nothing. The boxes are emptied only if the
      // new code went out; otherwise the digits typed so far stay.
      if (this.puerta.pedirOtro() && (await this.enviar())) this.cajas.limpiar();
    });
  }

  funAbrirPaginaDestino(): void {
    const codigo = this.cajas.valor;
    // With fewer than four characters, such as `123`, the customer gets only the toast and no
    // attempt is made.
    if (codigo.length === 4) void this.paso(() => this.comprobar(codigo));
    else void this.avisarIncompleto();
  }

  funCerrar(): void {
    // Closes without a value, which lets the caller tell a cancelled modal from an accepted code.
    this.modal.dismiss();
  }

  private async comprobar(codigo: string): Promise<void> {
    const resultado = await this.codigos.comprobar(this.objetoActivacion.tipoRegistro, codigo);
    // Any result other than 'aceptado' is treated as an expired code, even 'agotado'.
    if (resultado === 'aceptado') this.modal.dismiss(true);
    else void this.avisarCaducado();
  }

  private async avisarCaducado(): Promise<void> {
    // Awaited, so that the way back to the first page starts only when the alert's promise has
    // settled.
    await this.alertaProvider.error({
      titulo: 'Su número de verificación ha caducado',
      mensaje: 'Será enviado a nuestra página de Inicio.',
    });
    await this.navCtrl.popToRoot();
  }

  private async avisarIncompleto(): Promise<void> {
    const aviso = await this.toast.create({
      message: 'Se deben ingresar 4 números',
      duration: 3000,
      position: 'top',
    });
    await aviso.present();
  }
}
