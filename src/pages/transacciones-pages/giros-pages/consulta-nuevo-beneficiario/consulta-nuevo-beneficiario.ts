/*
 * Collects a document type and number, looks the person up and passes the result on to the page
 * that shows or creates the new beneficiary. The types are loaded on entry and, if that failed,
 * again on demand. Choosing a type sets the rules for the number. Only a successful lookup opens
 * the next page and clears the form, so after a failure the customer can try again with the same
 * number.
 */
import { Component, inject, Input, OnInit, ViewChild } from '@angular/core';
import { NgForm } from '@angular/forms';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { TeLlamamosProvider } from 'src/services/consultas/te-llamamos';
import { reglasNumero } from 'src/services/formularios/documentos';
import { BeneficiarioDocumentGirosProviders } from 'src/services/giros/beneficiario-document-giros';
import {
  CambioAutenticado,
  DocumentoElegido,
  giroDelCambio,
  peticionCambio,
} from 'src/services/giros/cambio-beneficiario';
import { PaginaBase } from 'src/services/pagina-base';

/** Asks for the document of the new beneficiary of a sent giro. The customer comes here after a face check. */
@Component({
  selector: 'page-consulta-nuevo-beneficiario',
  imports: [FORMULARIO],
  templateUrl: './consulta-nuevo-beneficiario.html',
})
export class ConsultaNuevoBeneficiarioPage extends PaginaBase implements OnInit {
  static readonly necesita = ['objDatos'];
  private readonly beneficiarioDocumentGirosProviders = inject(BeneficiarioDocumentGirosProviders);
  private readonly teLlamamosProvider = inject(TeLlamamosProvider);
  /**
   * Available only once the view exists, so it can't be used in `ngOnInit`.
   */
  @ViewChild(NgForm) private formulario!: NgForm;

  @Input() objDatos!: CambioAutenticado;

  listaTipoDocumentos: DocumentoElegido[] = [];
  /** The type that the field shows. `tipo` keeps the choice when the field is emptied. */
  tipoDocumento?: DocumentoElegido;
  tipo?: DocumentoElegido;
  numeroDocumento = '';
  /**
   * General rules until a type is chosen. `funCambiaValorTpoDoc` then replaces them with those of
   * the type.
   */
  reglas = reglasNumero([], undefined, 'cambio');

  ngOnInit(): void {
    this.cargarTipos();
  }

  /**
   * Also runs when the customer taps the field, because the first request may have failed. Leaving the page
   * instead would mean another face check.
   */
  cargarTipos(): void {
    const cargar = async () => {
      // Makes repeated taps harmless: once the list has entries, no further request is sent.
      if (this.listaTipoDocumentos.length) return;
      const { listaTipoDocumento } = await this.teLlamamosProvider.funCargarParametros();
      // The change of beneficiary uses the name `codigoQuenda` for what this service calls
      // `codigo`.
      this.listaTipoDocumentos = listaTipoDocumento.map(({ id, codigo, nombre }) => ({
        id,
        codigoQuenda: codigo,
        nombre,
      }));
    };
    void this.intentar(cargar, { aviso: 'error' });
  }

  /**
   * The number is cleared because it was typed under the rules of the previous type and may not
   * fit the new ones.
   */
  funCambiaValorTpoDoc(tipo: DocumentoElegido): void {
    this.tipoDocumento = this.tipo = tipo;
    this.reglas = reglasNumero([], tipo.id, 'cambio');
    this.numeroDocumento = '';
  }

  funContinuar(): void {
    const { tipo, numeroDocumento, objDatos } = this;
    if (!tipo) return;
    // Empties only the visible field. `tipo` keeps the choice, so after a rejected number or a
    // failed lookup the customer can continue without choosing again.
    this.tipoDocumento = undefined;
    // Matches numbers made up of zeros alone: "000" is refused here, but "010" goes on. An empty
    // text doesn't match either, because the pattern needs at least one digit.
    if (/^0+$/.test(numeroDocumento)) {
      this.numeroDocumento = '';
      void this.alertaProvider.error({
        titulo: '¡Número no permitido!',
        mensaje: 'Por favor ingrese un número de documento valido para realizar la consulta.',
      });
      return;
    }
    const consultar = async () => {
      // Works with the constants read at the start of `funContinuar`, so the request and the giro
      // built from its answer describe the same document even if the fields change meanwhile.
      const objetoPeticion = peticionCambio(objDatos, tipo, numeroDocumento);
      const { tercero } =
        await this.beneficiarioDocumentGirosProviders.funConsultaBeneficiario(objetoPeticion);
      const objGiroDto = giroDelCambio(objDatos, tipo, numeroDocumento, tercero);
      void this.navCtrl.push('CrearNuevoBeneficiarioPage', { objGiroDto, objetoPeticion });
      // Reached only if the lookup succeeded. The next page already has its own objects, so
      // clearing the fields doesn't affect it.
      this.funLimpiar();
    };
    void this.paso(consultar, { aviso: 'error' });
  }

  /**
   * `resetForm` also clears the touched and submitted state, so a customer who comes back doesn't
   * see errors on empty fields. The page's own values are then reset to match.
   */
  private funLimpiar(): void {
    this.formulario.resetForm();
    this.tipoDocumento = this.tipo = undefined;
    this.numeroDocumento = '';
  }
}
