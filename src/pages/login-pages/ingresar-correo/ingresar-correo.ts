/*
 * Asks for the e-mail address twice, keeps it in the shared context and opens the page for the
 * activation code. The activation object tells that page that this is a wallet sign-up and which
 * page comes next. Two optional texts load separately, so the form doesn't depend on them.
 */
import { Component, inject, Input, OnInit, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { conexiones } from 'src/nucleo/conexiones';
import { constantesProviders } from 'src/nucleo/constantes';
import { write } from 'src/nucleo/contex';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';

/** The first page of the sign-up asks for the customer's e-mail address. */
@Component({
  selector: 'page-ingresar-correo',
  imports: [EnlacePoliticaComponent, FORMULARIO, IngresoComponent],
  templateUrl: './ingresar-correo.html',
})
export class IngresarCorreoPage extends PaginaBase implements OnInit {
  static readonly necesita = ['numeroCel'];
  private readonly mensajes = inject(MensajesParametrizables);
  @ViewChild(NgForm) private formulario!: NgForm;

  @Input('numeroCel') numero!: string;

  readonly varVersion = conexiones.APP.RELEASE;
  email = '';
  confirmarEmail = '';
  mensaje2 = '';
  mensaje = '';

  async ngOnInit(): Promise<void> {
    const textos = this.mensajes;
    // Both texts are requested at the same time but assigned together, after the slower one. Text
    // 153 goes to `mensaje2` and 154 to `mensaje`, so the numbers in the names don't follow the
    // order.
    const [bajoTitulo, importante] = await Promise.all([
      textos.textosOpcionales({ texto: 153 }),
      textos.textosOpcionales({ texto: 154 }),
    ]);
    this.mensaje2 = bajoTitulo.texto.mensaje;
    this.mensaje = importante.texto.mensaje;
  }

  /** A customer who comes back from the code page finds empty fields without error messages. */
  ionViewDidLeave(): void {
    // The keys are names of form controls, not fields of this class. Without these values, a reset
    // would set the controls to null.
    this.formulario.resetForm({ txtEmail: '', txtConfirmarEmail: '' });
  }

  funLogin(): void {
    if (this.confirmarEmail !== this.email) {
      void this.alertaProvider.informacion({
        titulo: 'Atención',
        mensaje: 'El email y su confirmación no son iguales.',
      });
      return;
    }
    // The address isn't among the parameters of the next page. The context is the only place where
    // this page leaves it.
    write('email', this.email);
    void this.navCtrl.push('ConfirmarCodigoActivacionPage', {
      objetoActivacion: {
        tipoRegistro: constantesProviders.BILLETERA,
        destino: 'RegistroUsuarioPage',
      },
    });
  }

  funGoBack(): void {
    void this.navCtrl.setRoot('IngresarNumeroPage');
  }
}
