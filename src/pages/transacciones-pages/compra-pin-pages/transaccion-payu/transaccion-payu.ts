/*
 * Completes and sends the purchase that `RecargaSaldoPage` began. That page passes the started
 * purchase and the lists to choose from, and the form's fields hold the bank and the owner.
 * `funValidarDatos` joins the two halves, sends them and hands the answer to `visitaPasarela`.
 */
import { Component, inject, Input } from '@angular/core';
import { ReglasTexto } from 'src/components/campo-texto/clases-texto';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { PaginaBase } from 'src/services/pagina-base';
import {
  CompraPinPasarelaDto,
  PantallaPagoPayu,
  TipoDocumentoPayu,
  TransaccionesPasarelas,
} from 'src/services/pasarelas/transacciones-pasarelas';
import { VisitaPasarela } from 'src/services/pasarelas/visita-pasarela';

/**
 * Asks for the bank account that pays a top-up through PayU, and for its owner. The owner can be another
 * person.
 */
@Component({
  selector: 'page-transaccion-payu',
  imports: [FORMULARIO],
  templateUrl: './transaccion-payu.html',
})
export class TransaccionPayuPage extends PaginaBase {
  /**
   * These names must match the inputs below and the parameters that `RecargaSaldoPage` sends.
   */
  static readonly necesita = ['datosRecargaSaldo', 'payuObject'];
  private readonly transaccionesPasarelas = inject(TransaccionesPasarelas);
  private readonly visitaPasarela = inject(VisitaPasarela);

  @Input() datosRecargaSaldo!: CompraPinPasarelaDto;
  @Input() payuObject!: PantallaPagoPayu;

  banco?: PantallaPagoPayu['listaBancos'][number];
  tipoCliente?: PantallaPagoPayu['listaTipoPersonas'][number];
  tipoDocumento?: TipoDocumentoPayu;
  varTitular?: string;
  varIdentificacion = '';
  varTelefono = '';
  varCorreo = '';

  /**
   * Accepts digits and asterisks: `300*123` fits the pattern, `300 123` doesn't.
   */
  readonly reglasTelefono: ReglasTexto = {
    teclado: 'tel',
    minimo: 4,
    maximo: 10,
    patron: '^[0-9*]*$',
  };

  /**
   * Leaves out a missing part together with its hyphen: `CC` and `Cédula` give `CC - Cédula`, and
   * `CC` alone gives `CC`.
   */
  nombreDelTipo({ codigoPayu, descripcionpayu }: TipoDocumentoPayu): string {
    return [codigoPayu, descripcionpayu].filter(Boolean).join(' - ');
  }

  funValidarDatos(): void {
    void this.paso(async () => {
      // The owner's data follows the spread, so it replaces fields of the same name in the started
      // purchase.
      const compra = await this.transaccionesPasarelas.funCompraPinPasarela({
        ...this.datosRecargaSaldo,
        codigoInstitucional: this.banco?.pseCode,
        tipoPersona: this.tipoCliente?.codigoPayu,
        tipoDocumento: this.tipoDocumento?.codigoPayu,
        nombre: this.varTitular,
        identificacion: this.varIdentificacion,
        numero_contacto: this.varTelefono,
        email: this.varCorreo,
      });
      // Needs the answer to the purchase, so a failed request ends the step before the gateway
      // opens.
      await this.visitaPasarela.pagarCompra(this, compra, { pasarela: 'PAYU' });
    });
  }
}
