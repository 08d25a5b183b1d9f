import { Component, inject, Input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import ajustes from 'ajustes';
import { Id } from '../../app/contex';
import { CampoTextoComponent } from '../../components/campo-texto/campo-texto';
import { CampoSeleccionComponent } from '../../components/campo-seleccion/campo-seleccion';
import { EnlacePoliticaComponent } from '../../components/enlace-politica/enlace-politica';
import { ToolbarBackComponent } from '../../components/toolbar-back/toolbar-back';
import { Aperturas } from '../../services/aperturas';
import { TextosAmigo } from '../../services/apuestas/apuestas';
import { ConsultasProvider, UsuarioConsultado } from '../../services/consultas/consultas';
import { Lugar } from '../../services/georreferenciacion';
import { ChanceDto } from '../../services/apuestas/juegos-registros';
import { esRechazo } from '../../services/pagina-base';
import { Documento, PaginaConDocumento } from '../../services/pagina-con-documento';
import {
  RegistroContrasenaProvider,
  TerceroApostador,
} from '../../services/registro/registro-contrasena';
import { RegistroUsuarioProvider } from '../../services/registro/registro-usuario';
import { nombreYApellido, partirNombre } from './nombre-amigo';

const SOLO_LETRAS = /^[a-zA-ZñÑ\sáéíóúÁÉÍÓÚ]+$/;

/** The friend for whom a customer bets; a new one is registered on the way. */
@Component({
  selector: 'page-datos-apostador',
  imports: [
    CampoSeleccionComponent,
    CampoTextoComponent,
    EnlacePoliticaComponent,
    FormsModule,
    IonButton,
    IonContent,
    IonFooter,
    ToolbarBackComponent,
  ],
  templateUrl: './datos-apostador.html',
})
export class DatosApostadorPage extends PaginaConDocumento {
  static readonly necesita = ['mensajes', 'chanceDto'];
  private readonly aperturas = inject(Aperturas);
  private readonly consultasProvider = inject(ConsultasProvider);
  private readonly registroContrasenaProvider = inject(RegistroContrasenaProvider);
  private readonly registroUsuarioProvider = inject(RegistroUsuarioProvider);

  @Input() mensajes!: TextosAmigo;
  // The bet passes through.
  @Input() chanceDto!: ChanceDto;
  @Input() tipoPago?: string;
  @Input() esVentaCruzada?: 'S' | 'N';

  nombreCompleto = '';
  varCelular = '';
  varCelularConfirmar = '';
  email = '';
  confirmarEmail = '';

  readonly imagen = ajustes.AVISO_APUESTA_URL;
  readonly nombreYApellido = nombreYApellido;
  /** The network knows the friend, by this name of the document type. */
  private usuarioExiste = false;
  private nombreDocumento?: string;

  override onSelectChange(tipoId: Id): void {
    super.onSelectChange(tipoId);
    this.llenar();
  }

  funContinual(): void {
    void this.unaVez(() => this.continuar());
  }

  /** Leaves the bet as well. */
  async funGoBack(): Promise<void> {
    const nombres = await this.navCtrl.nombres();
    void this.navCtrl.popTo(nombres.length - 3);
  }

  protected async buscarDocumento(documento: Documento): Promise<boolean> {
    // At once, so that nothing typed while the look-up runs is lost.
    this.llenar();
    try {
      const persona = await this.consultasProvider.funConsultarUsuIdentificacion(documento);
      if (this.estaEnPantalla(documento)) this.llenar(persona);
      return true;
    } catch (fallo) {
      // A refusal means that nobody holds the document.
      if (esRechazo(fallo)) return true;
      if (this.estaEnPantalla(documento)) this.mostrarFallo(fallo);
      return false;
    }
  }

  private llenar(persona?: UsuarioConsultado): void {
    this.usuarioExiste = !!persona;
    this.nombreDocumento = persona?.tipoDocumento.nombre;
    this.confirmarNumeroDocumento = persona?.identificacion ?? '';
    this.nombreCompleto = persona?.nombre ?? '';
    this.varCelular = this.varCelularConfirmar = persona?.celular ?? '';
    this.email = this.confirmarEmail = persona?.email ?? '';
  }

  private async continuar(): Promise<void> {
    if (!(await this.funValidarInfoDocumentUsuario())) return;
    const lugar = await this.aperturas.lugar(this, { alCerrar: () => this.navCtrl.pop() });
    if (!lugar) return;
    if (!SOLO_LETRAS.test(this.nombreCompleto)) {
      void this.alertaProvider.error({
        titulo: 'Datos incorrecto',
        mensaje: 'El campo Nombre y Apellido solo permite el ingreso de letras.',
      });
      return;
    }
    const terceroApostador = this.crearTercero(lugar);
    try {
      if (!this.usuarioExiste && !(await this.registrar(terceroApostador))) return;
      await this.registroContrasenaProvider.funEnviarMensajeTexto({ celular: this.varCelular });
    } catch (fallo) {
      this.mostrarFallo(fallo);
      return;
    }
    await this.navCtrl.push('ResumenChancePage', {
      chanceDto: this.chanceDto,
      tipoPago: this.tipoPago,
      esVentaCruzada: this.esVentaCruzada,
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
      nombreDocumento: this.nombreDocumento,
    };
  }

  /** False when the e-mail belongs to somebody else. */
  private async registrar(amigo: TerceroApostador): Promise<boolean> {
    const email = amigo.email.toLowerCase();
    const { estado } = await this.registroUsuarioProvider.funValidarInfoUsuario({ email });
    if (estado) {
      void this.alertaProvider.error({
        titulo: 'Email existente.',
        mensaje:
          'Ya existe un usuario con el mismo correo electrónico, por favor ingresa uno diferente.',
      });
      return false;
    }
    await this.registroContrasenaProvider.funRegistrarUsuario(amigo);
    // From now on the network knows the friend, also if the customer comes back here.
    this.usuarioExiste = true;
    return true;
  }
}
