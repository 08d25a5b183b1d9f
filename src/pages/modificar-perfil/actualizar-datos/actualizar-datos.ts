import { Component, ElementRef, inject, Input, OnInit, ViewChild } from '@angular/core';
import ajustes from 'ajustes';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { ToolbarRecargaSaldoComponent } from 'src/components/toolbar-recarga-saldo/toolbar-recarga-saldo';
import { constantesProviders } from 'src/nucleo/constantes';
import { write } from 'src/nucleo/contex';
import { Eventos } from 'src/plataforma/eventos';
import {
  AgenciasCiudadeProvider,
  Ciudad,
  Departamento,
  EleccionCiudad,
  eleccionCiudad,
} from 'src/services/agencias-ciudade';
import { Codigos } from 'src/services/codigos/codigos';
import { diaActual, finDentroDe } from 'src/services/fechas';
import { esDeOtroPais } from 'src/services/formularios/documentos';
import {
  MensajeParametrizable,
  MensajesParametrizables,
} from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { ActualizarDatosProvider, CiudadUsuario } from 'src/services/perfil/actualizar-datos';
import { IdNombre } from 'src/services/registros';
import { funExtraerLinks } from 'src/services/textos-html';
import { CamposPerfil } from './campos-perfil';
import { EleccionComponent } from './eleccion';
import { LugarComponent } from './lugar';
import {
  avisoFechas,
  conTarjetaDeIdentidad,
  conVencimiento,
  leerPerfil,
  Lugares,
  nombreVisible,
  Perfil,
  solicitudDe,
  tipoElegido,
} from './perfil';

const { ACTUALIZAR_DATOS, ACTUALIZA_DATOS_EMAIL } = constantesProviders;
/** The default text, which is the same as in the sign-up. */
const NOVEDADES: MensajeParametrizable = {
  mensaje: 'Acepto recibir información sobre ',
  palabra: 'novedades y ofertas.',
  url: ajustes.TERMINOS_COMERCIALES_URL,
};
const VENTANA_CODIGO = { clase: 'custom-modal-actualizar-datos' };

/** The form for the customer's personal data. It shows all of them, or only the missing ones. */
@Component({
  selector: 'page-actualizar-datos',
  imports: [
    AyudaComponent,
    EleccionComponent,
    EnlacePoliticaComponent,
    FORMULARIO,
    LugarComponent,
    ToolbarRecargaSaldoComponent,
  ],
  templateUrl: './actualizar-datos.html',
  styleUrl: './actualizar-datos.scss',
})
export class ActualizarDatosPage extends PaginaBase implements OnInit {
  private readonly actualizarDatosProvider = inject(ActualizarDatosProvider);
  private readonly agenciasCiudad = inject(AgenciasCiudadeProvider);
  private readonly codigos = inject(Codigos);
  private readonly eventos = inject(Eventos);
  private readonly mensajes = inject(MensajesParametrizables);

  /** Shows only the fields for missing data. */
  @Input() actualizarDatos = false;
  @ViewChild('principio') private principio!: ElementRef<HTMLElement>;

  readonly conVencimiento = conVencimiento;
  readonly tipoElegido = tipoElegido;
  readonly maxFecha = finDentroDe(10);
  perfil?: Perfil;
  lugares!: Lugares;
  campos!: CamposPerfil;
  /** The list of departments for all three places. */
  readonly departamentos = eleccionCiudad(this.agenciasCiudad).departamento;
  /** The stored e-mail. The customer must enter a new one twice. */
  varEmailCambio: string | null = null;
  varConfirmarEmail = '';
  aceptaPoliticaTratamientoDatos = false;
  /** The text before the link, the link's text, its URL, and the text after it. */
  politica: string[] = [];
  mensajeNovedades = NOVEDADES;

  ngOnInit(): void {
    this.campos = new CamposPerfil(this.actualizarDatos);
    void this.funConsultarDepartamento();
    void this.funConsultarDatosUsuario();
    void this.intentar(() => this.funconsultarPolitica());
  }

  get extranjero(): boolean {
    return !!this.perfil && esDeOtroPais(this.perfil.tipoDocumento.id);
  }

  /**
   * The field for the confirmation appears while the customer types. If it appeared when they leave the
   * e-mail field, it would move the button under their finger.
   */
  get emailCambio(): boolean {
    return this.perfil?.email !== this.varEmailCambio;
  }

  /** Also runs when the customer taps a place, because the first request may have failed. */
  funConsultarDepartamento(): Promise<void> {
    // Without the departments, the customer can't enter a missing place.
    const alCerrar = () => this.funGoBack();
    return this.intentar(() => this.departamentos.cargar(), { alCerrar });
  }

  funGoBack(): void {
    void this.navCtrl.popToRoot();
  }

  funContinuar(perfil: Perfil): void {
    const esMenor = conTarjetaDeIdentidad(perfil);
    const aviso = esMenor ? undefined : avisoFechas(perfil, diaActual());
    if (aviso) return void this.alertaProvider.alerta({ mensaje: aviso });

    void this.paso(async () => {
      const confirmado =
        this.emailCambio && !esMenor
          ? await this.confirmarEmail(perfil.email ?? '')
          : await this.confirmarDatos();
      if (confirmado) await this.actualizarDatosUsuario(perfil);
    });
  }

  private confirmarDatos(): Promise<boolean> {
    const objetoActivacion = { tipoRegistro: ACTUALIZAR_DATOS };
    return this.confirmarEnModal(
      'ConfirmarCodigoActivacionGenericaPage',
      { objetoActivacion },
      VENTANA_CODIGO,
    );
  }

  private async confirmarEmail(email: string): Promise<boolean> {
    if (email.toLowerCase() !== this.varConfirmarEmail.toLowerCase()) {
      void this.alertaProvider.informacion({
        titulo: 'Atención',
        mensaje: 'El email y su confirmación no son iguales.',
      });
      return false;
    }
    if (!(await this.actualizarDatosProvider.correoLibre(email, 'ingrese'))) return false;
    await this.codigos.enviar(ACTUALIZA_DATOS_EMAIL, email);
    return this.confirmarEnModal('ConfirmarCodigoVerificacionEmailPage', { email }, VENTANA_CODIGO);
  }

  private async actualizarDatosUsuario(perfil: Perfil): Promise<void> {
    const solicitud = solicitudDe(perfil, this.lugares);
    const { mensaje } = await this.actualizarDatosProvider.actualizarDatosUsuario(solicitud);
    void (mensaje === 'true' ? this.pedirDocumentoAdulto() : this.terminar(perfil));
  }

  private async pedirDocumentoAdulto(): Promise<void> {
    await this.alertaProvider.alerta({
      mensaje: '¡Ups! ya eres mayor de edad, por favor actualiza tu datos.',
    });
    await this.funConsultarDatosUsuario();
    // The fields for the new document are at the top.
    this.principio.nativeElement.scrollIntoView();
  }

  private async terminar(perfil: Perfil): Promise<void> {
    write('usuario_nombre', nombreVisible(perfil));
    this.eventos.publicar('app-component:varUsuario');
    const seguir = await this.alertaProvider.confirmacion({
      mensaje: 'Actualización exitosa. ¿Deseas continuar actualizando tu información?',
      textoBotonOk: 'Si',
      textoBotonCancel: 'No',
    });
    if (seguir) void this.navCtrl.push('ActualizarDatosPage');
    else this.funGoBack();
  }

  private async funConsultarDatosUsuario(): Promise<void> {
    try {
      const datos = await this.actualizarDatosProvider.funConsultarDatosUsuario();
      this.campos.registrar(datos);
      this.lugares = {
        expedicion: this.lugar(datos.ciudadExpedicion),
        nacimiento: this.lugar(datos.ciudadNacimiento),
        residencia: this.lugar(datos.ciudadResidencia),
      };
      this.perfil = leerPerfil(datos);
      this.varEmailCambio = datos.email;
    } catch (fallo) {
      // Leaves the page at once. `alCerrar` doesn't run after a lost connection, so the customer would stay on
      // an empty form.
      this.mostrarFallo(fallo, { enSeguida: () => this.funGoBack() });
    }
  }

  private async funconsultarPolitica(): Promise<void> {
    const textos = await this.mensajes.funConsultaMensajesParam({
      identificacion: '27',
      identificacionNovedades: '36',
    });
    this.politica = funExtraerLinks(textos.listadoMensajesParametrizable?.[0]?.mensaje ?? '');
    const novedades = textos.listadoMensajeParametrizableLink?.[0];
    if (novedades?.mensaje) this.mensajeNovedades = novedades;
  }

  /** A stored place has only ids and names. The form needs no other fields, so the casts are safe. */
  private lugar(guardada: CiudadUsuario): EleccionCiudad {
    const lugar = eleccionCiudad(this.agenciasCiudad);
    lugar.departamento.elegida = guardada.departamento as Departamento;
    lugar.ciudad.elegida = guardada as IdNombre as Ciudad;
    return lugar;
  }
}
