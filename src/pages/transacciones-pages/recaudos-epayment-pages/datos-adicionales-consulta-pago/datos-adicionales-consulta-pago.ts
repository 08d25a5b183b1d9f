/*
 * Shows a form built from the biller's definitions and stores the answers in the bill that
 * `RecaudosProvider` shares between pages. `crearCampos` makes the fields, `llenarCampos` fills
 * some of them after a choice in a list, and `datosDe` turns them into the data to send. The bill
 * must already be in `resumen` when the page opens. After the customer confirms, the page replaces
 * that bill and goes back to the previous page.
 */
import { Component, inject, OnInit } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { finDentroDe } from 'src/services/fechas';
import { MensajesParametrizables } from 'src/services/mensajes-parametrizables';
import { PaginaBase } from 'src/services/pagina-base';
import { RecaudosProvider } from 'src/services/recaudos/recaudos';
import { CampoDato, crearCampos, datosDe, llenarCampos } from './datos-adicionales';

/** Asks for the additional data that some billers need. */
@Component({
  selector: 'page-datos-adicionales-consulta-pago',
  imports: [FORMULARIO],
  templateUrl: './datos-adicionales-consulta-pago.html',
})
export class DatosAdicionalesConsultaPagoPage extends PaginaBase implements OnInit {
  private readonly mensajes = inject(MensajesParametrizables);
  private readonly recaudosProvider = inject(RecaudosProvider);

  readonly maxFecha = finDentroDe(10);
  formData: CampoDato[] = [];
  nota = 'Los campos con "*" son obligatorios';
  private msjConfirmacion = 'Estimado usuario, por favor verifica los datos ingresados';

  /**
   * Without `resumen` there is no bill to complete, and the getter `factura` would fail, because
   * it reads the first bill without a check.
   */
  override puedeEntrar(): boolean {
    return !!this.recaudosProvider.getValue().resumen;
  }

  /**
   * The fields are created at once, and the texts load without being awaited, so the form starts
   * with the default texts. A biller without definitions gives an empty form.
   */
  ngOnInit(): void {
    const { objPago } = this.recaudosProvider.getValue();
    this.formData = crearCampos(objPago?.concepto.ldatoAdicional);
    void this.intentar(() => this.cargarTextos());
  }

  /**
   * Finds the option by its value, because the field stores only the value, for example "CC" and
   * not "Cédula". The result is `undefined` before a choice.
   */
  readonly elegida = ({ options, valor }: CampoDato) =>
    options?.find((opcion) => opcion.valor === valor);

  /**
   * The value is stored before the request starts, so the choice is already in the field when
   * `funCargarUsuario` rebuilds the list.
   */
  elegir(campo: CampoDato, valor: string): void {
    campo.valor = valor;
    void this.intentar(() => this.funCargarUsuario(valor), { alAvisar: () => this.irAInicio() });
  }

  onSubmit(): void {
    void this.paso(async () => {
      const mensaje = this.msjConfirmacion;
      const titulo = 'Confirmar información';
      // A refusal ends here, before the shared data changes, so the form keeps its answers.
      if (!(await this.alertaProvider.confirmacion({ titulo, mensaje }))) return;
      const ldatosAdicionales = datosDe(this.formData);
      // The copy keeps the reference, the amount and the rest of the bill, and replaces only its
      // additional data. This must happen before `pop`, so that the new bill is stored when the
      // page closes.
      this.recaudosProvider.addValue('resumen', {
        detalleRecaudo: [{ ...this.factura, ldatosAdicionales }],
      });
      this.recaudosProvider.addValue('visible', false);
      await this.navCtrl.pop();
    });
  }

  irAInicio(): void {
    void this.navCtrl.setRoot('InicioPage');
  }

  private get factura() {
    return this.recaudosProvider.getValue().resumen!.detalleRecaudo[0];
  }

  /**
   * The numbers are the codes of the messages to load. An empty message keeps the default text.
   */
  private async cargarTextos(): Promise<void> {
    const { confirmacion, nota } = await this.mensajes.textos({ confirmacion: 102, nota: 162 });
    this.msjConfirmacion = confirmacion.mensaje || this.msjConfirmacion;
    this.nota = nota.mensaje || this.nota;
  }

  /**
   * Loads the customer's data for the chosen document type. The back end doesn't mark the list with the
   * document types, so the app sends this request after a choice in any list.
   */
  private async funCargarUsuario(tipoDocumento: string): Promise<void> {
    // The reference of the bill is sent as the customer's document number.
    const { numeroReferencia: documento } = this.factura;
    const cliente = await this.recaudosProvider.funConsultaCliente({ tipoDocumento, documento });
    // `formData` is read after the answer arrives, so choices made during the wait are kept in the
    // fields that `llenarCampos` doesn't fill.
    this.formData = llenarCampos(this.formData, cliente);
  }
}
