/*
 * Collects the identity document, names and e-mail address of a new customer and passes them to
 * `RegistroContrasenaPage`. Looking up the document decides what happens next: an existing wallet
 * can be moved, a person known to the back end gets the names filled in, and otherwise a scanned
 * card supplies them. `continuar` runs the checks in order, first those that need no request, and
 * then asks for a code sent by e-mail. Only a confirmed code leads to the next page. Requests can
 * finish late, so their results are used only while their document is still on the screen.
 */
import { Component, inject, Input } from '@angular/core';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { ModuloCamaraComponent } from 'src/components/camara/camara';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { constantesProviders } from 'src/nucleo/constantes';
import { contex, Id } from 'src/nucleo/contex';
import { Codigos } from 'src/services/codigos/codigos';
import { ConsultasProvider } from 'src/services/consultas/consultas';
import { diaActual, nacimientoProbable } from 'src/services/fechas';
import { AVISOS_DOCUMENTO, esPasaporte } from 'src/services/formularios/documentos';
import { Documento, PaginaConDocumento } from 'src/services/formularios/pagina-con-documento';
import { Relleno } from 'src/services/formularios/relleno';
import { pasoDeAyuda, TextosAyuda } from 'src/services/inicio/textos-ayuda';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { ActualizarDatosProvider } from 'src/services/perfil/actualizar-datos';
import { RegistroUsuario } from 'src/services/registro/registro-usuario';
import { InfoCodeDocument } from 'src/services/registro/tarjeta-identidad';
import { Dispositivo } from 'src/services/registros';
import { CAMPOS_NOMBRE, Nombres } from './campos-nombre';
import { fechaInexistente, revisarDocumento } from './reglas-registro';

/** Asks a new customer for name and identity document. The mobile number has already been confirmed. */
@Component({
  selector: 'page-registro-usuario',
  imports: [AyudaComponent, FORMULARIO, IngresoComponent, ModuloCamaraComponent],
  templateUrl: './registro-usuario.html',
})
export class RegistroUsuarioPage extends PaginaConDocumento {
  /**
   * Names the input whose fields are read without a check when the code is sent and when the
   * registration data is assembled.
   */
  static readonly necesita = ['informacionDispositivo'];
  private readonly codigos = inject(Codigos);
  private readonly consultasProvider = inject(ConsultasProvider);
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);

  @Input() informacionDispositivo!: Dispositivo;

  readonly ayuda = {
    ...pasoDeAyuda('registroUsuario', 'Paso1'),
    titulo: 'IMPORTANTE',
    mensaje: TextosAyuda.registroUsuario.Paso1.descripcion,
  };
  fechaNacimiento = '';
  varFechaExpedicion = '';
  varFechaVencimiento = '';
  readonly nombres: Nombres = {
    primerNombre: '',
    segundoNombre: '',
    primerApellido: '',
    segundoApellido: '',
  };
  readonly camposNombre = CAMPOS_NOMBRE;
  /**
   * Names from the back end or a card are written through this object rather than directly, so
   * that `olvidarTitular` can withdraw them.
   */
  private readonly relleno = new Relleno(this.nombres);
  /**
   * Kept apart from the names because a card fills in only the names. The confirmation is filled
   * in only for a person whom the back end knows.
   */
  private readonly confirmacion = new Relleno<'confirmarNumeroDocumento'>(this);

  /**
   * Fixed when the page is created, so all the checks use the same day.
   */
  private readonly hoy = diaActual();
  private readonly anio = Number(this.hoy.slice(0, 4));
  /**
   * The last day of the year ten years ahead. If the page opens in 2030, this is "2040-12-31".
   */
  readonly maxFecha = `${this.anio + 10}-12-31`;
  readonly nacimientoProbable = nacimientoProbable();

  /**
   * Only read at the start, because `IngresarNumeroPage` empties `contex` when it opens, while this page is
   * still visible.
   */
  email = contex.email ?? '';
  /** A customer who comes from `PasosRegistroPage` hasn't entered an e-mail address yet. */
  readonly faltaCorreo = !this.email;
  /**
   * Default texts. They are used until the back end's versions arrive, and remain if those are
   * empty or can't be loaded.
   */
  private mensajeDocumento = 'El número de documento y su confirmación no son iguales.';
  private mensajePopUp =
    'Ya tienes una cuenta con otro número de celular. ¿Quieres pasarla a este número?';
  /**
   * Waits here from the scan until the document has been looked up, because only then is it clear
   * whether the card's names are needed.
   */
  private escaneado?: InfoCodeDocument;
  /**
   * Stays empty unless a card supplies the place. `solicitudRegistro` then sends null for both
   * fields.
   */
  private lugarNacimiento: Pick<RegistroUsuario, 'ciudadNacimiento' | 'deptoNacimiento'> = {};

  get esPasaporte(): boolean {
    return esPasaporte(this.tipoDocumentoSelectId);
  }

  override async ngOnInit(): Promise<void> {
    // Neither text is awaited, so the lookup of texts doesn't delay the rest of the start. `texto`
    // returns an empty string on failure, which keeps the default.
    void this.texto(140).then((texto) => (this.mensajeDocumento = texto || this.mensajeDocumento));
    void this.texto(155).then((texto) => (this.mensajePopUp = texto || this.mensajePopUp));
    await super.ngOnInit();
  }

  override onSelectChange(tipoId: Id): void {
    super.onSelectChange(tipoId);
    // The expiry date belonged to the previous type of document.
    this.varFechaVencimiento = '';
  }

  /** Removes a leading "0" from the document number while the customer types the number again. */
  funEliminarCerosDelanteDelNumero(): void {
    // Removes one zero per call: "007" becomes "07", and the next call makes it "7".
    if (this.numeroDocumento.startsWith('0')) this.numeroDocumento = this.numeroDocumento.slice(1);
  }

  funGoBack(): void {
    void this.navCtrl.setRoot('IngresarNumeroPage');
  }

  /** Uses the names on the card, unless the back end already knows them. */
  funLoadDataDocument({ infoCodeDocument }: { infoCodeDocument: InfoCodeDocument }): void {
    this.onSelectChange(Number(infoCodeDocument.tipoDocumento));
    this.numeroDocumento = infoCodeDocument.numeroDocumento;
    // Must be stored before the validation starts, because `funLlenarDatos` reads it at the end of
    // that lookup.
    this.escaneado = infoCodeDocument;
    void this.funValidarInfoDocumentUsuario();
  }

  funValidarInfoUsuario(): void {
    void this.paso(() => this.continuar());
  }

  private async texto(numero: number): Promise<string> {
    try {
      return (await this.mensajes.textos({ texto: numero })).texto.mensaje;
    } catch (fallo) {
      this.mostrarFallo(fallo);
      return '';
    }
  }

  /**
   * A customer whose document already has a wallet can't sign up again. They can move that wallet to the new
   * number.
   */
  protected async buscarDocumento(documento: Documento): Promise<boolean> {
    try {
      const respuesta = await this.registroDocumentoProvider.funValidarUsuario(documento);
      // The customer may have entered another document during the request. An outdated answer must
      // not fill in names or open a question.
      if (!this.estaEnPantalla(documento)) return false;
      if (!respuesta.existeUsuario) {
        // `existeUsuarioTem` selects the names from the back end. Only without it are the card's
        // names used.
        if (respuesta.existeUsuarioTem) await this.funcionValidarUsuario(documento);
        else this.funLlenarDatos();
        return true;
      }
      await this.funIrConfirmarContrasena(respuesta.numero);
    } catch (fallo) {
      // A failure for a document that is no longer on the screen is dropped too. Otherwise closing
      // its notice would take the customer away from the page.
      if (!this.estaEnPantalla(documento)) return false;
      this.mostrarFallo(fallo, { alCerrar: () => this.navCtrl.setRoot('IngresarNumeroPage') });
    }
    // Reached after the question about an existing wallet or after a reported failure. In neither
    // case can the sign-up go on with this document.
    return false;
  }

  protected olvidarTitular(): void {
    this.relleno.retirar();
    this.confirmacion.retirar();
  }

  /** Offers to move the existing wallet to the new mobile number. */
  private async funIrConfirmarContrasena(numeroAnterior: string | undefined): Promise<void> {
    const { numero: numeroNuevo, identificadorFisico, plataforma } = this.informacionDispositivo;
    const mudar = await this.alertaProvider.confirmacion({
      mensaje: this.mensajePopUp,
      textoBotonOk: 'Confirmar',
      textoBotonCancel: 'Cancelar',
    });
    // Without the move there is nothing left to do here, since the document already has a wallet.
    if (!mudar) {
      void this.navCtrl.setRoot('IngresarNumeroPage');
      return;
    }
    void this.navCtrl.push('ConfirmarContrasenaPage', {
      objConfirmarContrasena: { numeroAnterior, numeroNuevo, identificadorFisico, plataforma },
    });
  }

  /** Fills in the names of a person whom the back end knows. */
  private async funcionValidarUsuario(documento: Documento): Promise<void> {
    try {
      const persona = await this.consultasProvider.funConsultarUsuIdentificacion(documento);
      // Checked again, because this second request gives the customer more time to change the
      // document.
      if (!this.estaEnPantalla(documento)) return;
      // The back end's number also fills in the confirmation, so the customer doesn't have to
      // repeat it. `continuar` still compares both numbers.
      this.confirmacion.poner({ confirmarNumeroDocumento: persona.identificacion });
      this.relleno.poner({
        primerNombre: persona.primerNombre,
        segundoNombre: sinMarca(persona.segundoNombre),
        primerApellido: persona.primerApellido,
        segundoApellido: sinMarca(persona.segundoApellido),
      });
    } catch {
      // The customer can type the names.
    }
  }

  private funLlenarDatos(): void {
    // Without a card the customer types the names, and nothing is overwritten.
    if (!this.escaneado) return;
    const { primerNombre, segundoNombre, primerApellido, segundoApellido } = this.escaneado;
    const { fechaNacimientoCompleta, ciudadNacimiento, deptoNacimiento } = this.escaneado;
    this.relleno.poner({ primerNombre, segundoNombre, primerApellido, segundoApellido });
    this.fechaNacimiento = fechaNacimientoCompleta;
    this.lugarNacimiento = { ciudadNacimiento, deptoNacimiento };
    // The card is used once. Looking up another document later must not fill in this person's data
    // again.
    this.escaneado = undefined;
  }

  private async continuar(): Promise<void> {
    // Copied once, so that `revisarDocumento` judges the same values as the first checks, even if
    // a field changes during the two requests in between.
    const documento = {
      tipoId: this.tipoDocumentoSelectId,
      nacimiento: this.fechaNacimiento,
      expedicion: this.varFechaExpedicion,
      vencimiento: this.varFechaVencimiento,
    };
    // Both dates are text with the year first, so comparing the strings compares the days:
    // "2031-01-05" is greater than "2030-12-31". An empty date is smaller than any other and
    // passes here.
    if (documento.expedicion > this.hoy) {
      this.avisar('Por favor, valida la fecha de expedición ingresada.');
      return;
    }
    if (this.numeroDocumento !== this.confirmarNumeroDocumento) {
      // The action lasts until the customer has answered. Otherwise a second tap would open a second
      // question. That would count as a "no" to the first question, and the page would close.
      return this.pedirCorreccion();
    }
    const inexistente = fechaInexistente(documento);
    if (inexistente) {
      void this.alertaProvider.informacion({
        titulo: 'Atención',
        mensaje: `La Fecha de ${inexistente} ingresada, no existe`,
      });
      return;
    }
    // The checks that wait for other services come after the local ones, so a simple typing
    // mistake is reported without a request.
    if (!(await this.documentoRevisado())) return;
    if (!(await this.actualizarDatosProvider.correoLibre(this.email))) return;
    // "apto" goes on to the code. "desconocido" ends here without a notice, and every other result
    // has its text in `AVISOS_DOCUMENTO`.
    const revision = revisarDocumento(documento, this.hoy);
    if (revision === 'apto') await this.funGenerarCodigoActivacion();
    else if (revision !== 'desconocido') this.avisar(AVISOS_DOCUMENTO[revision]);
  }

  private avisar(mensaje: string): void {
    void this.alertaProvider.alerta({ mensaje });
  }

  private async pedirCorreccion(): Promise<void> {
    const corrige = await this.alertaProvider.confirmacion({
      titulo: 'Atención',
      mensaje: this.mensajeDocumento,
      textoBotonOk: 'ACEPTAR',
      textoBotonCancel: 'Cancelar',
    });
    // Declining the correction leaves the sign-up and returns to `IngresarNumeroPage`. Accepting
    // keeps the page and its data.
    if (!corrige) this.funGoBack();
  }

  /**
   * Sends a code to the e-mail address and asks for it in a modal. If the code can't be sent, the error
   * notice closes that modal.
   */
  private async funGenerarCodigoActivacion(): Promise<void> {
    // Lowercased here and again in `funEnviarDatos`, so the address that gets the code is written
    // the same way as the one that is registered.
    const email = this.email.toLowerCase();
    // Not awaited, so the modal opens while the code is still being sent. The `catch` is needed
    // because nothing else handles a failure of this promise.
    this.codigos
      .enviar('MAI', email, this.informacionDispositivo)
      .catch((fallo: unknown) => this.mostrarFallo(fallo));
    const confirmado = await this.confirmarEnModal(
      'ConfirmarCodigoVerificacionPage',
      { email },
      { cierraAlTocarFuera: true },
    );
    // Without a confirmation, the page stays open with its data and the customer can try again.
    if (confirmado) this.funEnviarDatos();
  }

  private funEnviarDatos(): void {
    // A missing number becomes an empty string. The same value fills both `celular` and `numero`.
    const { numero = '', identificadorFisico } = this.informacionDispositivo;
    const registroUsuario: RegistroUsuario = {
      ...this.nombres,
      tipoDocumentoId: this.tipoDocumentoSelectId!,
      identificacion: this.numeroDocumento,
      fechaVencimiento: this.varFechaVencimiento,
      fechaExpedicion: this.varFechaExpedicion,
      email: this.email.toLowerCase(),
      celular: numero,
      numero,
      identificadorFisico,
      fechaNacimiento: this.fechaNacimiento,
      ...this.lugarNacimiento,
    };
    void this.navCtrl.push('RegistroContrasenaPage', { registroUsuario });
  }
}

/**
 * The back end can send a marker in place of a second name or surname. It becomes an empty string
 * so that the marker doesn't appear in the form or in the registration.
 */
function sinMarca(nombre: string): string {
  return nombre === constantesProviders.VACIO ? '' : nombre;
}
