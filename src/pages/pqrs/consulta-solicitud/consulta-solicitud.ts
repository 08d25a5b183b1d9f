/*
 * Searches for a complaint by its case number or CUN, together with the customer's document number
 * and a solved captcha. The document number is loaded when the page opens. `funConsultarSolicitud`
 * checks the entries with `reparoConsulta` before it sends anything, and a complaint that is found
 * opens the detail page. If none is found, the numbers are emptied for another try.
 */
import { Component, inject, OnInit, ViewChild } from '@angular/core';
import { CaptchaExternoComponent } from 'src/components/captcha-externo/captcha-externo';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { contex } from 'src/nucleo/contex';
import { PaginaBase } from 'src/services/pagina-base';
import { ConsultaSolicitudPQR, estadoConsultado } from 'src/services/pqrs/consulta-solicitud';
import { DatosSolicitanteProvider } from 'src/services/pqrs/datos-solicitante';
import { reparoConsulta } from './reparo-consulta';

/**
 * Accepts 4 to 20 unaccented letters, digits or asterisks: "12*4" passes, "123" and "12-345"
 * don't.
 */
const DOCUMENTO = /^[0-9a-zA-Z*]{4,20}$/;

/** Asks the back end for the state of a complaint. */
@Component({
  selector: 'page-consulta-solicitud',
  imports: [CaptchaExternoComponent, FORMULARIO],
  templateUrl: './consulta-solicitud.html',
})
export class ConsultaSolicitudPage extends PaginaBase implements OnInit {
  private readonly consultaSolicitudPQR = inject(ConsultaSolicitudPQR);
  private readonly datosSolicitanteProvider = inject(DatosSolicitanteProvider);
  /**
   * Angular sets this only once the view exists, so `reiniciarCaptcha` can't be called from
   * `ngOnInit`.
   */
  @ViewChild(CaptchaExternoComponent) private captcha!: CaptchaExternoComponent;

  cun = '';
  idCaso = '';
  identificacion = '';
  /**
   * Stays undefined until the captcha is solved, which keeps `puedeConsultar` false.
   */
  captchaRespuesta?: string;

  /**
   * If this request fails, `identificacion` stays empty and doesn't match `DOCUMENTO`, so
   * `puedeConsultar` stays false until it gets a value.
   */
  ngOnInit(): void {
    void this.intentar(() => this.funConsultarDatosUsuario(), { aviso: 'error' });
  }

  private async funConsultarDatosUsuario(): Promise<void> {
    const { numero } = contex;
    const usuario = await this.datosSolicitanteProvider.funConsultaInformacionUsuario({ numero });
    this.identificacion = usuario.usuarioIdentificacion;
  }

  get puedeConsultar(): boolean {
    const hayNumero = !!(this.cun || this.idCaso);
    return hayNumero && this.captchaRespuesta !== undefined && DOCUMENTO.test(this.identificacion);
  }

  funResolverCaptcha(respuesta: string | undefined): void {
    this.captchaRespuesta = respuesta;
  }

  /**
   * The document number and the captcha's answer are kept.
   */
  funLimpiar(): void {
    this.cun = '';
    this.idCaso = '';
  }

  reiniciarCaptcha(): void {
    this.captcha.reiniciar();
  }

  funConsultarSolicitud(): void {
    const { cun, idCaso, captchaRespuesta: captcha = '' } = this;
    const reparo = reparoConsulta({ cun, idCaso, captcha });
    if (!reparo) {
      void this.paso(() => this.funConsultarSolicitudPqrs(captcha));
      return;
    }
    // Only the number that can't be valid is emptied. The same object then serves as the options
    // of the alert.
    if (reparo.vaciar) this[reparo.vaciar] = '';
    void this.alertaProvider.error(reparo);
  }

  private async funConsultarSolicitudPqrs(codigoRecaptcha: string): Promise<void> {
    const respuesta = await this.consultaSolicitudPQR.funConsultarSolicitud({
      idCaso: this.idCaso,
      numeroCun: this.cun,
      numeroIdentificacion: this.identificacion,
      codigoRecaptcha,
    });
    // An empty result means that no complaint matches, which is not treated as a failure of the
    // request.
    const objRespuesta = estadoConsultado(respuesta);
    if (objRespuesta) {
      void this.navCtrl.push('DetalleConsultaPage', { objRespuesta });
      return;
    }
    this.funLimpiar();
    void this.alertaProvider.error({
      titulo: '¡No existe ninguna solicitud con estos datos!',
      mensaje: 'Por favor verifica los datos e intentelo nuevamente',
    });
  }
}
