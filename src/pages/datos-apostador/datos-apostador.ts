import { Component, inject, Input, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import ajustes from 'ajustes';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { Id } from 'src/nucleo/contex';
import { Aperturas } from 'src/services/aperturas';
import { TextosAmigo } from 'src/services/apuestas/apuestas';
import { ChanceDto } from 'src/services/apuestas/juegos-registros';
import { ConsultasProvider, UsuarioConsultado } from 'src/services/consultas/consultas';
import { Documento, PaginaConDocumento } from 'src/services/formularios/pagina-con-documento';
import { Relleno } from 'src/services/formularios/relleno';
import { Lugar } from 'src/services/georreferenciacion';
import { esRechazo } from 'src/services/pagina-base';
import { ActualizarDatosProvider } from 'src/services/perfil/actualizar-datos';
import {
  RegistroContrasenaProvider,
  TerceroApostador,
} from 'src/services/registro/registro-contrasena';
import { quedoSinRespuesta } from 'src/services/respuesta-error';
import { nombreYApellido, partirNombre } from './nombre-amigo';

const SOLO_LETRAS = /^[a-zA-ZñÑ\sáéíóúÁÉÍÓÚ]+$/;

/**
 * Asks for the friend for whom the customer places a bet. A friend whom the back end doesn't know is
 * registered.
 */
@Component({
  selector: 'page-datos-apostador',
  imports: [EnlacePoliticaComponent, FORMULARIO],
  templateUrl: './datos-apostador.html',
})
export class DatosApostadorPage extends PaginaConDocumento {
  static readonly necesita = ['mensajes', 'chanceDto'];
  private readonly aperturas = inject(Aperturas);
  private readonly consultasProvider = inject(ConsultasProvider);
  private readonly registroContrasenaProvider = inject(RegistroContrasenaProvider);
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);

  @Input() mensajes!: TextosAmigo;
  /** This page only passes the bet on to the summary. */
  @Input() chanceDto!: ChanceDto;

  nombreCompleto = '';
  varCelular = '';
  varCelularConfirmar = '';
  email = '';
  confirmarEmail = '';

  readonly imagen = ajustes.AVISO_APUESTA_URL;
  @ViewChild(NgForm) private formulario!: NgForm;
  private usuarioExiste = false;
  /** The friend's data from the back end. */
  private conocido?: UsuarioConsultado;
  regla = nombreYApellido;
  private readonly relleno = new Relleno<
    | 'confirmarNumeroDocumento'
    | 'nombreCompleto'
    | 'varCelular'
    | 'varCelularConfirmar'
    | 'email'
    | 'confirmarEmail'
  >(this);

  /** Names from the back end are always accepted, even if they would break the rules for a typed name. */
  get esSuNombre(): boolean {
    return !!this.conocido && this.nombreCompleto === this.conocido.nombre;
  }

  override onSelectChange(tipoId: Id): void {
    super.onSelectChange(tipoId);
    this.olvidarTitular();
    this.nombreCompleto = '';
    this.varCelular = this.varCelularConfirmar = '';
    this.email = this.confirmarEmail = '';
  }

  funContinual(): void {
    void this.paso(() => this.continuar());
  }

  /** Goes back two pages, so it also closes the form of the bet. */
  funGoBack(): void {
    void this.navCtrl.pop(2);
  }

  protected async buscarDocumento(documento: Documento): Promise<boolean> {
    try {
      const persona = await this.consultasProvider.funConsultarUsuIdentificacion(documento);
      if (this.estaEnPantalla(documento)) this.llenar(persona);
      return true;
    } catch (fallo) {
      // The back end rejects the request when it doesn't know the document.
      const nadie = esRechazo(fallo);
      if (!this.estaEnPantalla(documento)) return nadie;
      if (nadie) this.olvidarTitular();
      else this.mostrarFallo(fallo);
      return nadie;
    }
  }

  protected olvidarTitular(): void {
    this.usuarioExiste = false;
    this.conocido = undefined;
    this.regla = nombreYApellido;
    this.relleno.retirar();
  }

  private llenar(persona: UsuarioConsultado): void {
    const { identificacion, nombre, celular, email } = persona;
    this.usuarioExiste = true;
    this.conocido = persona;
    this.regla = (escrito) => (escrito === nombre ? null : nombreYApellido(escrito));
    this.relleno.poner(
      { confirmarNumeroDocumento: identificacion },
      { nombreCompleto: nombre },
      { varCelular: celular, varCelularConfirmar: celular },
      { email, confirmarEmail: email },
    );
    // If the back end's data is missing or invalid, the button stays disabled. Showing the errors tells the
    // customer why.
    this.formulario.form.markAllAsTouched();
  }

  private async continuar(): Promise<void> {
    if (!(await this.documentoRevisado())) return;
    const lugar = await this.aperturas.lugar(this, { alCerrar: () => this.navCtrl.pop() });
    if (!lugar) return;
    if (!this.esSuNombre && !SOLO_LETRAS.test(this.nombreCompleto)) {
      void this.alertaProvider.error({
        titulo: 'Datos incorrecto',
        mensaje: 'El campo Nombre y Apellido solo permite el ingreso de letras.',
      });
      return;
    }
    const terceroApostador = this.crearTercero(lugar);
    if (!this.usuarioExiste && !(await this.registrar(terceroApostador))) return;
    await this.registroContrasenaProvider.funEnviarMensajeTexto({ celular: this.varCelular });
    await this.navCtrl.push('ResumenChancePage', {
      chanceDto: this.chanceDto,
      mensajeAmigoGanador: this.mensajes.mensaje1,
      terceroApostador,
    });
  }

  private crearTercero({ nombreCiudad, nombreDepartamento }: Lugar): TerceroApostador {
    return {
      ...partirNombre(this.nombreCompleto),
      tipoDocumentoId: this.tipoDocumentoSelectId!,
      identificacion: this.numeroDocumento,
      celular: this.varCelular,
      email: this.email,
      aceptaTerminosCondiciones: 'S',
      aceptaPoliticaTratamientoDatos: 'S',
      ciudadRegistro: nombreCiudad,
      departamentoRegistro: nombreDepartamento,
      nombreDocumento: this.conocido?.tipoDocumento?.nombre,
    };
  }

  /**
   * Returns false if another person uses the e-mail address, or if the app can't find out whether the
   * registration worked.
   */
  private async registrar(amigo: TerceroApostador): Promise<boolean> {
    if (!(await this.actualizarDatosProvider.correoLibre(amigo.email))) return false;
    try {
      await this.registroContrasenaProvider.funRegistrarUsuario(amigo);
    } catch (fallo) {
      if (!quedoSinRespuesta(fallo)) throw fallo;
      // The registration may have worked although its answer was lost, so the app looks up the friend's
      // document again.
      const consultado = await this.funValidarInfoDocumentUsuario();
      if (consultado && !this.usuarioExiste) throw fallo;
      return consultado;
    }
    // The friend is registered now. A second attempt from this page must not register them again.
    this.usuarioExiste = true;
    return true;
  }
}
