/*
 * Collects the beneficiary and the destination of a giro in one form. A search by document brings
 * the person and the departments, and `empezar` clears what was entered for the previous person.
 * Choosing a department leads to a city, and `destino` holds the result. `funContinuar` writes
 * both parts into the giro inside `traspaso`, registers a person whom the back end doesn't know,
 * and opens the next page.
 */
import { Component, inject, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import { AyudaComponent } from 'src/components/ayuda/ayuda';
import { BeneficiarioNuevoComponent } from 'src/components/beneficiario-nuevo/beneficiario-nuevo';
import { ReglasTexto } from 'src/components/campo-texto/clases-texto';
import { FilasComponent } from 'src/components/filas/filas';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { BeneficiarioDocumentGirosProviders } from 'src/services/giros/beneficiario-document-giros';
import { BeneficiarioInformatioGirosProvider } from 'src/services/giros/beneficiario-informatio-giros';
import { conDatos, SIN_DATOS } from 'src/services/giros/beneficiario-nuevo';
import { DestinoGiro, SIN_AGENCIA } from 'src/services/giros/destino-giro';
import { Tercero } from 'src/services/giros/giro';
import { LugarDestinoProvider } from 'src/services/giros/lugar-destino';
import { PaginaConRemitente } from 'src/services/giros/pagina-con-remitente';
import { selloAgencia, solicitudTercero } from 'src/services/giros/solicitud-giro';
import { TipoDocumentoGiro, TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import { Fila } from 'src/services/recibo';
import { IdNombre } from 'src/services/registros';
import { filasBeneficiario } from './beneficiario';

/** Asks for the beneficiary of a giro and the place where it will be collected. */
@Component({
  selector: 'page-beneficiario-information-giros',
  imports: [AyudaComponent, BeneficiarioNuevoComponent, FORMULARIO, FilasComponent],
  templateUrl: './beneficiario-information-giros.html',
})
export class BeneficiarioInformationGirosPage extends PaginaConRemitente {
  private readonly beneficiarioDocumentGirosProviders = inject(BeneficiarioDocumentGirosProviders);
  /**
   * Created once for the page and not for each attempt, so repeated presses of the button go
   * through the same function.
   */
  private readonly crear = inject(BeneficiarioInformatioGirosProvider).altaUnica();
  private readonly lugarDestinoProvider = inject(LugarDestinoProvider);
  private readonly transaccionesGiros = inject(TransaccionesGiros);
  /**
   * Angular sets this after it has built the view, so it can't be used in the constructor or in
   * `puedeEntrar`.
   */
  @ViewChild(NgForm) private formulario!: NgForm;

  varTipoDocumento?: TipoDocumentoGiro;
  varNumeroDocumento = '';

  /** The person with this document, once the back end has answered. */
  beneficiario?: Tercero;
  lineas: Fila[] = [];
  /** The data of a beneficiary whom the back end doesn't know yet. */
  nuevo = { ...SIN_DATOS };

  /**
   * The two functions load the cities of a department and the agencies of a city. `sello` is read
   * inside the second one, at the time of the request, because the giro doesn't exist yet while
   * the fields are being created.
   */
  readonly destino = new DestinoGiro(
    this.lugarDestinoProvider,
    async ({ id: departamentoId }) =>
      (await this.lugarDestinoProvider.funConsultarCiudadPorDepartamento({ departamentoId }))
        .listadoCiudadesGiro,
    ({ codigoDaneTarn: codigoDaneMunicipio }) =>
      this.lugarDestinoProvider.funConsultarAgenciasCiudad({ codigoDaneMunicipio, ...this.sello }),
  );

  readonly ayuda = {
    titulo: 'Información',
    subtitulo: 'Envia',
    icono: 'menu/icono_envia.png',
    mensaje:
      'Los datos deben ser reales y serán verificados para el desembolso del GIRO. Si es primera vez debes completar el formulario a continuación.',
  };
  readonly letras: ReglasTexto = {
    teclado: 'text',
    patron: '^[a-zA-Z ]*$',
    mensaje: 'Este campo solo permite el ingreso de caracteres alfanuméricos',
  };

  override puedeEntrar(): Promise<boolean> {
    return this.abrirRemitente({
      operacion: (lugar) => this.transaccionesGiros.funAbrirPantallaGirosPiloto(lugar),
      aunSinLugar: true,
    });
  }

  get listaTiposDocumento(): TipoDocumentoGiro[] {
    return this.giro?.listadoTipoDocumento ?? [];
  }

  get dondeSeReclama(): string {
    // Without an agency the text is empty, and a missing name or address leaves no stray comma.
    const { nombre, direccion } = this.destino.agencia ?? {};
    return [nombre, direccion].filter(Boolean).join(', ');
  }

  /** After a change of the number, the person on screen is no longer the right one. */
  funOcultarFormulario(numero: string): void {
    // A report of the same number must not hide the person already found.
    if (numero === this.varNumeroDocumento) return;
    this.varNumeroDocumento = numero;
    this.beneficiario = undefined;
  }

  funConsultarBeneficiario(): void {
    // The number is kept in a constant so that it can be compared with the field when the answer
    // arrives.
    const { varTipoDocumento: tipo, varNumeroDocumento: identificacion } = this;
    if (!tipo) return;
    void this.paso(async () => {
      // The form also needs the departments. If either request fails, the customer can search again.
      const [beneficiario] = await Promise.all([
        this.beneficiarioDocumentGirosProviders.buscar(this.giro!, tipo, identificacion),
        this.destino.departamento.cargar(),
      ]);
      // The customer can edit the number during the search. If they search for 123 and then type
      // 124, the answer for 123 is dropped, because it belongs to another document.
      if (identificacion === this.varNumeroDocumento) this.empezar(beneficiario);
    });
  }

  /** The customer only chooses the department. The first of its cities is used for the giro. */
  funConsultarCiudadesPorDepartamento(elegido: IdNombre): void {
    const { departamento, ciudad } = this.destino;
    // Choosing `undefined` clears the department. `intentar` receives this function together with
    // the action that it undoes.
    const olvidar = () => void departamento.elegir(undefined);
    const elegir = async () => {
      // The cities are read straight after this, so the choice has to finish first. A false result
      // ends the attempt without an error.
      if (!(await departamento.elegir(elegido))) return;
      const [primera] = ciudad.opciones;
      // Without a city there can be no agency either. The error is thrown so that `intentar` deals
      // with it like a failed request.
      if (!primera) throw SIN_AGENCIA;
      await ciudad.elegir(primera);
    };
    void this.intentar(elegir, { enSeguida: olvidar });
  }

  funContinuar(): void {
    const { traspaso, giro, beneficiario } = this;
    // Without a person on screen nothing is sent, for instance after a change of the number.
    if (!traspaso || !giro || !beneficiario) return;
    void this.paso(async () => {
      // The destination and the beneficiary are already in the giro when `solicitudTercero`
      // receives it.
      this.destino.anotarEn(giro);
      giro.terceroBeneficiario = beneficiario;
      if (!beneficiario.exiteEnTarn) {
        // The completed person replaces the one found, so the registration and the `correo` below
        // both use the data from the form. If the registration fails, the next page doesn't open.
        giro.terceroBeneficiario = conDatos(beneficiario, this.nuevo);
        await this.crear(solicitudTercero(giro, giro.terceroBeneficiario));
      }
      await this.navCtrl.push('TransaccionTransferenciasPage', {
        ...traspaso,
        pantallaPadre: 'envia',
        correo: giro.terceroBeneficiario.email ?? '',
      });
    });
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  private get giro() {
    return this.traspaso?.objTransaccion.objgiroDto;
  }

  private get sello() {
    // Requires an open giro, so it must not be read before `traspaso` exists.
    return selloAgencia(this.giro!);
  }

  private empezar(beneficiario: Tercero): void {
    this.beneficiario = beneficiario;
    this.lineas = filasBeneficiario(beneficiario);
    // A fresh copy for each person. If the form wrote into `SIN_DATOS` itself, one person's data
    // would appear for the next.
    this.nuevo = { ...SIN_DATOS };
    // The destination chosen for the previous person must not carry over to this one.
    void this.destino.departamento.elegir(undefined);
    // The search has already submitted this form. Without a reset, the new fields would show errors.
    this.formulario.resetForm(this.formulario.value);
  }
}
