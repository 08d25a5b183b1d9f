/*
 * Decides from `exiteEnTarn` whether the new beneficiary is shown read-only or has to be entered.
 * A known person goes straight on to the summary. An unknown one is first merged with the typed
 * data and registered, and the summary opens only if that succeeds. The giro object from the
 * previous page is updated in place and passed on.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { BeneficiarioNuevoComponent } from 'src/components/beneficiario-nuevo/beneficiario-nuevo';
import { ReglasTexto } from 'src/components/campo-texto/clases-texto';
import { FilasComponent } from 'src/components/filas/filas';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { BeneficiarioInformatioGirosProvider } from 'src/services/giros/beneficiario-informatio-giros';
import { conDatos, SIN_DATOS } from 'src/services/giros/beneficiario-nuevo';
import { paisDelDocumento, PeticionCambio } from 'src/services/giros/cambio-beneficiario';
import { GiroEnvioDto } from 'src/services/giros/giro';
import { solicitudTercero } from 'src/services/giros/solicitud-giro';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';
import { filasNuevoBeneficiario } from './nuevo-beneficiario';

/** Shows the new beneficiary of a sent giro, or asks for the data if the back end doesn't know the person. */
@Component({
  selector: 'page-crear-nuevo-beneficiario',
  imports: [BeneficiarioNuevoComponent, FilasComponent, FormsModule, PaginaComponent],
  templateUrl: './crear-nuevo-beneficiario.html',
})
export class CrearNuevoBeneficiarioPage extends PaginaBase implements OnInit {
  static readonly necesita = ['objGiroDto', 'objetoPeticion'];
  /**
   * Obtained once per page, so another try after a failure goes through the same function and not
   * a fresh one.
   */
  private readonly crear = inject(BeneficiarioInformatioGirosProvider).altaUnica();

  @Input() objGiroDto!: GiroEnvioDto;
  @Input() objetoPeticion!: PeticionCambio;

  soloLectura = false;
  lineas: Fila[] = [];
  /**
   * A copy, because the form writes into it. Without the copy, the typed data would end up in the
   * shared `SIN_DATOS` and appear for the next person.
   */
  nuevo = { ...SIN_DATOS };
  readonly orden = ['nombres', 'apellidos', 'celular', 'email', 'telefono'] as const;
  /**
   * The pattern accepts letters and spaces, so "Peña Ruiz" passes and "Ruiz2" doesn't.
   */
  readonly letras: ReglasTexto = {
    teclado: 'text',
    minimo: 3,
    patron: '^[a-zA-ZñÑ ]*$',
    mensaje: 'Este campo solo permite ingresar letras',
  };

  ngOnInit(): void {
    const { terceroBeneficiario: tercero } = this.objGiroDto;
    // Written into the giro's own beneficiary, so the country is there when `funContinuar` builds
    // the request to register the person.
    tercero.pais = paisDelDocumento(tercero.tipoDocumento.id, this.objetoPeticion.listaPaises);
    this.soloLectura = !!tercero.exiteEnTarn;
    this.lineas = filasNuevoBeneficiario(tercero);
  }

  /**
   * Invalid fields don't stop the customer here, because the back end checks them. Only the surname is
   * required.
   */
  funContinuar(): void {
    // A surname of spaces alone counts as empty, and the tap then does nothing. A known person
    // skips this check, because `nuevo` stays empty in that case.
    if (!this.soloLectura && !this.nuevo.apellidos.trim()) return;
    void this.paso(
      async () => {
        const { objGiroDto, objetoPeticion: objPeticion } = this;
        if (!this.soloLectura) {
          const tercero = conDatos(objGiroDto.terceroBeneficiario, this.nuevo);
          // Stored before the request, because the summary page receives `objGiroDto`. If the
          // registration fails, the typed data stays there, and the next try merges the current
          // fields over it.
          objGiroDto.terceroBeneficiario = tercero;
          await this.crear(solicitudTercero(objGiroDto, tercero));
        }
        await this.navCtrl.push('ResumenCambioBeneficiarioPage', { objGiroDto, objPeticion });
      },
      { aviso: 'error' },
    );
  }
}
