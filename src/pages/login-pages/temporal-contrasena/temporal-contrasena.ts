/*
 * Checks a one-time code during PIN recovery and then opens the page for the next step. `ngOnInit`
 * builds the options for the code step from the `infoBilletera` input, so the page that pushes
 * this one has to supply it. The child component does the check, and this page acts on its result.
 */
import { Component, Input, OnInit, ViewChild } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IngresoComponent } from 'src/components/ingreso/ingreso';
import { OpcionesCodigo, PasoCodigoComponent } from 'src/components/paso-codigo/paso-codigo';
import { PaginaBase } from 'src/services/pagina-base';
import { Dispositivo } from 'src/services/registros';

/** The second step of the PIN recovery asks for the one-time code, which the back end has already sent. */
@Component({
  selector: 'page-temporal-contrasena',
  imports: [FormsModule, IngresoComponent, PasoCodigoComponent],
  templateUrl: './temporal-contrasena.html',
})
export class TemporalContrasenaPage extends PaginaBase implements OnInit {
  static readonly necesita = ['infoBilletera'];
  @ViewChild(PasoCodigoComponent) private pasoCodigo!: PasoCodigoComponent;

  @Input() infoBilletera!: Dispositivo;

  codigo!: OpcionesCodigo;

  ngOnInit(): void {
    this.codigo = {
      tipoRegistro: 'RCO',
      dispositivo: this.infoBilletera,
      texto: 121,
      enUnCampo: 'codigo',
      enviado: {
        titulo: 'Generación de Código Exitosa',
        mensaje: 'Se enviará un nuevo código al número ingresado.',
      },
    };
  }

  funConfirmarCodigoVerificacion(): void {
    void this.unaVez(async () => {
      // A falsy result leaves the customer on this page. Angular fills `pasoCodigo` when it
      // creates the view, so this can't run as early as `ngOnInit`.
      if (!(await this.pasoCodigo.comprobar())) return;
      void this.navCtrl.push('NuevaRecuperarContrasenaPage', {
        numBilletera: this.infoBilletera.numero,
      });
    });
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }
}
