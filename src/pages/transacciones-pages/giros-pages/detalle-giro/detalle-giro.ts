/*
 * Loads the detail of a sent giro and starts the change of its beneficiary. The button stays
 * disabled until the detail has arrived, because the validation request is built from both the
 * list's row and the detail. The back end decides whether a change is allowed, and only its
 * approval leads to the face check. The state in the row just selects how a refusal is presented.
 */
import { Component, inject, Input, OnInit } from '@angular/core';
import { ResumenComponent } from 'src/components/resumen/resumen';
import { monedaConDecimal } from 'src/services/formatos';
import { GiroEnviado, solicitudValidacion } from 'src/services/giros/cambio-beneficiario';
import { DetalleGiro, filasDetalle, solicitudDetalle } from 'src/services/giros/detalle-giro';
import { HistoricoGiroProvider } from 'src/services/giros/historico-giro';
import { PaginaBase } from 'src/services/pagina-base';
import { Fila } from 'src/services/recibo';

/** A giro in these states can't be changed. The refusal isn't an error, so the notice has another title. */
const CERRADOS = ['PAGADO', 'CONGELADO'];

/** Shows a sent giro. After a face check, the customer can change its beneficiary. */
@Component({
  selector: 'page-detalle-giro',
  imports: [ResumenComponent],
  template: `
    <kx-resumen
      titulo="Detalle Giros"
      conMenu
      encabezado="Detalle"
      boton="Cambiar beneficiario"
      botonCancelar="Atrás"
      [lineas]="lineas"
      [habilitado]="!!detalle"
      (aceptar)="funCambiarBeneficiario()"
      (cancelar)="navCtrl.pop()"
    >
      <p>
        Si el estado de tu giro es Pendiente tienes hasta 3 intentos para realizar tu cambio de
        beneficiario.
      </p>
    </kx-resumen>
  `,
})
export class DetalleGiroPage extends PaginaBase implements OnInit {
  static readonly necesita = ['objDetalleGiro'];
  private readonly historicoGiroProvider = inject(HistoricoGiroProvider);

  @Input() objDetalleGiro!: GiroEnviado;
  /**
   * Also enables the button, so it must stay undefined until there is an answer.
   */
  detalle?: DetalleGiro;
  lineas: Fila[] = [];

  ngOnInit(): void {
    const { valorTotal } = this.objDetalleGiro;
    const consultar = async () => {
      this.mostrar(
        await this.historicoGiroProvider.funConsultaDetalleGiro(
          solicitudDetalle(this.objDetalleGiro, valorTotal),
        ),
      );
    };
    // The page closes at once, not in `alCerrar`. After a lost connection `alCerrar` never runs, and an empty
    // page would stay open.
    void this.intentar(consultar, { aviso: 'error', enSeguida: () => void this.navCtrl.pop() });
  }

  funCambiarBeneficiario(): void {
    const { detalle } = this;
    if (!detalle) return;
    const { estado } = this.objDetalleGiro;
    const cambiar = async () => {
      // The same object goes to the validation and then to the face check, so both work on
      // identical data.
      const objDatos = solicitudValidacion(this.objDetalleGiro, detalle);
      const { valido } =
        await this.historicoGiroProvider.funValidarGiroCambioBeneficiario(objDatos);
      // Only an explicit `true` goes on. With any other answer the customer stays on this page.
      if (valido === true) await this.navCtrl.push('AutenticacionFacialPage', { objDatos });
    };
    // The state is compared in capitals, so "Pagado" becomes "PAGADO" and gives the notice titled
    // "Alerta", while "Pendiente" gives an ordinary error. `String` keeps a missing state from
    // throwing, and it then counts as not closed. The request is sent in either case.
    void this.paso(cambiar, {
      ...(CERRADOS.includes(String(estado).toUpperCase())
        ? { aviso: 'alerta', titulo: 'Alerta' }
        : { aviso: 'error' }),
      // Draws the detail again with the state from the list's row in place of the one in the
      // detail, so the rows agree with the state that chose the notice.
      alAvisar: () => this.mostrar({ ...detalle, estado }),
    });
  }

  /**
   * Sets the detail and its rows together, so the button and the text always refer to the same
   * data. The amount is the row's `valorTotal`, whatever the detail contains.
   */
  private mostrar(detalle: DetalleGiro): void {
    this.detalle = detalle;
    const { tipoDocumentoBeneficiario, documentoBeneficiario } = detalle;
    const importe = monedaConDecimal(this.objDetalleGiro.valorTotal);
    this.lineas = filasDetalle(detalle, importe, tipoDocumentoBeneficiario, documentoBeneficiario);
  }
}
