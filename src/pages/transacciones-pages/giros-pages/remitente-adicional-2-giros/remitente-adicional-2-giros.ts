/*
 * Collects the remaining data of a new sender, creates the sender in the back end and continues
 * with the next step. The dates are checked first, then completar copies the form into the shared
 * sender object, and the request is built from that object. The configuration then decides which
 * steps follow.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { deDiaMesAnio, diaActual, enDiaMesAnio, nacimientoProbable } from 'src/services/fechas';
import { paisesDelDocumento } from 'src/services/formularios/documentos';
import { BeneficiarioInformatioGirosProvider } from 'src/services/giros/beneficiario-informatio-giros';
import { PasoRemitente, seguirConRemitente } from 'src/services/giros/paso-remitente';
import { solicitudTercero } from 'src/services/giros/solicitud-giro';
import { Pais } from 'src/services/giros/transacciones-giros';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { funExtraerLinks } from 'src/services/textos-html';
import { reparoRemitente } from './remitente-nuevo';

/** Registers a new sender. */
@Component({
  selector: 'page-remitente-adicional-2-giros',
  imports: [AyudaComponent, FORMULARIO],
  templateUrl: './remitente-adicional-2-giros.html',
})
export class RemitenteAdicional_2GirosPage extends PasoRemitente implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  /**
   * Obtained once per page, so that repeated attempts to continue go through the same function.
   */
  private readonly funCrearTerceros = inject(BeneficiarioInformatioGirosProvider).altaUnica();

  @Input() retira?: boolean;

  /**
   * Fixed when the page is created. funContinuar asks for the day again, so a form left open past
   * midnight is checked against the new day.
   */
  readonly hoy = diaActual();
  readonly nacimientoProbable = nacimientoProbable();
  paises: Pais[] = [];
  politica: string[] = [];

  pais?: Pais;
  nacimiento = '';
  expedicion = '';
  direccion = '';
  telefono = '';
  aceptaPolitica = false;

  ngOnInit(): void {
    // The document type limits the countries on offer, so it must already be set in the sender.
    this.paises = paisesDelDocumento(this.objListaPais, this.remitente.tipoDocumento.id);
    void this.intentar(async () => {
      const { politica } = await this.mensajes.textosGiros({ politica: 28 });
      this.politica = funExtraerLinks(politica.mensaje);
    });
  }

  funContinuar(): void {
    const { nacimiento, expedicion, remitente } = this;
    // The first page stored this date in another format, and it must be converted back before it
    // can be compared as a string. Only the passport rule uses it.
    const entrada = deDiaMesAnio(remitente.fechaEntradaPais);
    const fechas = { nacimiento, expedicion, entrada };
    const mensaje = reparoRemitente(fechas, remitente.tipoDocumento.id, diaActual());
    if (mensaje) return void this.alertaProvider.alerta({ mensaje });
    this.completar();
    void this.paso(async () => {
      // The copy is made after completar, so it contains the new data. Clearing exiteEnTarn on the
      // copy leaves the shared sender as it was.
      const nuevo = { ...remitente, exiteEnTarn: undefined };
      await this.funCrearTerceros(solicitudTercero(this.objgiroDto, nuevo));
      const { enrolamientoUsuario, listarPeps } = this.objDatosConfiguracion;
      // A sender without a registered face continues with the face check, which leads back to the start of
      // the flow. The other steps follow when the customer opens the form again.
      const enrolado = enrolamientoUsuario.existeEnrolamiento;
      // If the face is registered and listarPeps is true, debePeps is true. Without a registered
      // face, both debePeps and retira are false.
      await seguirConRemitente(this, this.traspaso, {
        debePeps: enrolado && listarPeps,
        retira: enrolado && this.retira,
      });
    });
  }

  /**
   * Writes into the shared sender, so the values stay there even if the request then fails. The
   * next attempt overwrites them. A country must have been chosen, because pais is read without a
   * check.
   */
  private completar(): void {
    const { remitente } = this;
    const { id, codigo: codigoDane, nombre } = this.pais!;
    remitente.pais = { id, codigoDane, nombre };
    remitente.fechaNacimiento = enDiaMesAnio(this.nacimiento);
    remitente.direccion = this.direccion;
    remitente.telefono = this.telefono;
    remitente.tipoDocumento.fechaExpedicion = enDiaMesAnio(this.expedicion);
    remitente.tipoDocumento.idTerritorioLugarExpedicion = '0';
  }
}
