import { Component, inject } from '@angular/core';
import { CaptchaComponent } from 'src/components/captcha/captcha';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { DondeEstamosProvider } from 'src/services/consultas/donde-estamos';
import {
  AprobarcionDocumentosProvider,
  YaLlegoMiGiroProvider,
} from 'src/services/consultas/ya-llego-mi-giro';
import { PaginaBase } from 'src/services/pagina-base';

const POLITICA_DE_DATOS = 2;
const TITULO = 'Información de tu consulta';

/** Tells customers whether a giro has arrived for them, and where they can collect it. */
@Component({
  selector: 'page-ya-llego-mi-giro',
  imports: [CaptchaComponent, FORMULARIO],
  templateUrl: './ya-llego-mi-giro.html',
})
export class YaLlegoMiGiroPage extends PaginaBase {
  private readonly aprobaciones = inject(AprobarcionDocumentosProvider);
  private readonly dondeEstamosProvider = inject(DondeEstamosProvider);
  private readonly yaLlegoMiGiroProvider = inject(YaLlegoMiGiroProvider);

  tipoDocumento = { codigo: '', nombre: '' };
  numeroDocumento = '';
  /**
   * The key for the captcha. If the back end sends an empty text, the captcha doesn't appear and the customer
   * can't ask.
   */
  keyCaptcha: string | null | undefined = '';
  /** True until the customer has solved the captcha. */
  captchaView = true;
  aceptaPoliticaTratamientoDatos = false;

  /**
   * The back end needs both the type and the number of the document. The customer can't enter them on this
   * page.
   */
  get conDocumento(): boolean {
    return !!this.tipoDocumento.nombre && !!this.numeroDocumento;
  }

  override async puedeEntrar(): Promise<boolean> {
    await this.intentar(async () => {
      const { tipoDocumento, identificacion, keyCaptcha } =
        await this.yaLlegoMiGiroProvider.funCargarParametrosIniciales();
      if (tipoDocumento) this.tipoDocumento = tipoDocumento;
      this.numeroDocumento = identificacion;
      this.keyCaptcha = keyCaptcha;
    });
    return true;
  }

  funConsultar(): void {
    void this.paso(async () => {
      await this.aprobaciones.guardarAprobacionDocumentos({
        documentoJuridicoId: POLITICA_DE_DATOS,
        tipoDocumentoId: Number(this.tipoDocumento.codigo),
        numeroDocumento: this.numeroDocumento,
        origen: 'Ya llego mi giro',
        aprobado: 'S',
      });
      const { tieneGiro } = await this.yaLlegoMiGiroProvider.funConsultar();
      void (tieneGiro ? this.avisarQueLlego() : this.avisarQueNoHay());
    });
  }

  /** Opens the map only after a tap on "¿Dónde cobrar?", not when another notice closes this question. */
  private async avisarQueLlego(): Promise<void> {
    const irAlMapa = await this.alertaProvider.confirmacion({
      titulo: TITULO,
      mensaje:
        'Tu giro ya se encuentra disponible y esperando por ti. Acércate a uno de nuestros puntos de atención más cercano para reclamarlo. Recuerda llevar contigo tu documento de identidad',
      textoBotonOk: '¿Dónde cobrar?',
      textoBotonCancel: 'Ok',
    });
    if (irAlMapa) await this.dondeEstamosProvider.abrirMapa(this.navCtrl);
  }

  private avisarQueNoHay(): Promise<''> {
    return this.alertaProvider.informacion({
      titulo: TITULO,
      mensaje:
        'Lo sentimos. No existe un giro asociado al número de identificación ingresado. Verifica la información suministrada e intente de nuevo.',
    });
  }
}
