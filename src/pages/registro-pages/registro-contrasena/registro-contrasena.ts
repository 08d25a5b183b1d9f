/*
 * Checks a new PIN and sends the complete registration with the customer's consent.
 * `funTerminarRegistro` compares the PIN, its confirmation and the mobile number, and either
 * explains the problem or starts `registrar`. That method needs a place first, then encodes the
 * PIN and lets `solicitudRegistro` merge everything with the data from the earlier step. The title
 * of the screen is loaded separately, and the registration doesn't depend on it.
 */
import { UpperCasePipe } from '@angular/common';
import { Component, inject, Input, OnInit } from '@angular/core';
import ajustes from 'ajustes';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { Aperturas } from 'src/services/aperturas';
import { AdmonContrasenaProvider } from 'src/services/login/admon-contrasena';
import { Ingreso } from 'src/services/login/ingreso';
import { ReparoClave, revisarClaveNueva } from 'src/services/login/reglas-clave';
import { PaginaBase } from 'src/services/pagina-base';
import { RegistroContrasenaProvider } from 'src/services/registro/registro-contrasena';
import { RegistroUsuario } from 'src/services/registro/registro-usuario';
import { solicitudRegistro } from './solicitud-registro';

/**
 * The `Record` type makes the compiler demand a text for every problem that `revisarClaveNueva`
 * can report.
 */
const REPAROS: Record<ReparoClave, string> = {
  distintas: 'Por favor verifica que ambas contraseñas sean iguales ',
  'en-el-numero': 'La clave no puede hacer parte del número de celular ',
  debil:
    'Lo sentimos, la contraseña no puede contener dígitos consecutivos, ni repetidos de forma secuencial.',
};

/** The last step of the sign-up asks for the PIN and the consents, and registers the customer. */
@Component({
  selector: 'page-registro-contrasena',
  imports: [EnlacePoliticaComponent, FORMULARIO, IngresoComponent, UpperCasePipe],
  templateUrl: './registro-contrasena.html',
})
export class RegistroContrasenaPage extends PaginaBase implements OnInit {
  /**
   * Names the input that `funTerminarRegistro` and `registrar` read without checking for
   * undefined.
   */
  static readonly necesita = ['registroUsuario'];
  private readonly admonContrasenaProvider = inject(AdmonContrasenaProvider);
  private readonly aperturas = inject(Aperturas);
  private readonly ingreso = inject(Ingreso);
  private readonly registroContrasenaProvider = inject(RegistroContrasenaProvider);

  @Input() registroUsuario!: RegistroUsuario;

  readonly terminosComerciales = ajustes.TERMINOS_COMERCIALES_URL;
  readonly condiciones = ajustes.CONDICIONES_DINERO_MOVIL_URL;
  /**
   * Stays empty until the back end has answered, and also if that request fails.
   */
  tituloPantalla = '';
  varContrasena = '';
  varConfContrasena = '';
  /**
   * Starts as false, so the commercial consent is sent as "N" unless the customer gives it.
   */
  aceptaPoliticaComercial = false;

  ngOnInit(): void {
    void this.intentar(async () => {
      const { tituloPantalla } =
        await this.registroContrasenaProvider.funConsultarParamPantallaContrasena();
      this.tituloPantalla = tituloPantalla;
    });
  }

  funTerminarRegistro(): void {
    // The PIN is read once and handed on to `registrar`. The value that is sent is therefore the
    // one that was checked, even if the field changes while the place is being obtained.
    const { varContrasena, varConfContrasena, registroUsuario } = this;
    const reparo = revisarClaveNueva(varContrasena, varConfContrasena, registroUsuario.numero);
    if (reparo) void this.alertaProvider.informacion({ mensaje: REPAROS[reparo] });
    else void this.unaVez(() => this.registrar(varContrasena));
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  /** The registration doesn't log the customer in, so `IngresarNumeroPage` opens next. */
  private async registrar(pin: string): Promise<void> {
    const lugar = await this.aperturas.lugar(this);
    // Without a place nothing is sent, because the request contains the city and department of
    // registration.
    if (!lugar) return;
    try {
      const { mensaje } = await this.registroContrasenaProvider.funRegistrarUsuario(
        solicitudRegistro(this.registroUsuario, {
          clave: this.admonContrasenaProvider.getContrasena(pin),
          aceptaPoliticaComercial: this.aceptaPoliticaComercial,
          lugar,
        }),
      );
      void this.alertaProvider.informacion({
        titulo: '¡Ya eres Quenda Rozaz!',
        mensaje: mensaje || 'Ingresa con tu número y tu contraseña.',
      });
      void this.navCtrl.setRoot('TabsPage');
    } catch (fallo) {
      // Handles failures from encoding the PIN, building the request or sending it. The customer
      // stays on this page. A failure to obtain the place happens before the `try` and doesn't
      // come here.
      this.ingreso.contarFallo(this, fallo, 'quedaste registrado');
    }
  }
}
