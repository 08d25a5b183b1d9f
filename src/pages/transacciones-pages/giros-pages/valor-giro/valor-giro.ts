/*
 * Takes the amount of a giro twice, gets its cost and moves on to the summary. The form is given
 * `enRango` as its check, and when it continues, `funIrResumenGiro` compares the two amounts
 * before asking for the cost. The cost is written into the same giro object that goes to the next
 * page.
 */
import { Component, inject, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { OpcionesAlerta } from 'src/services/alerta';
import { aPesos } from 'src/services/formatos';
import { anotarCosto, leerCosto, solicitudConceptos } from 'src/services/giros/costo-giro';
import { GiroEnvioDto } from 'src/services/giros/giro';
import { ValorGiroProvider } from 'src/services/giros/valor-giro';
import { PaginaBase } from 'src/services/pagina-base';
import { reparoConfirmacion, reparoRango } from './valor';

/**
 * Asks for the amount and the payment method. This is the third page when a giro is entered on separate
 * pages.
 */
@Component({
  selector: 'page-valor-giro',
  imports: [FORMULARIO],
  template: `
    <form
      kxFormulario
      titulo="Valor a Enviar"
      conMedioPago="primero"
      botonCancelar="Atrás"
      [revisar]="enRango"
      (continuar)="funIrResumenGiro($event)"
      (cancelar)="funGoBack()"
    >
      <h2>Valor</h2>
      <kx-campo-texto
        clase="moneda"
        nombre="txtValor"
        etiqueta="Digite el valor *"
        [largoMaximo]="9"
        [(valor)]="valorEnviarMoneda"
      />
      <kx-campo-texto
        clase="moneda"
        nombre="txtConfirmarValor"
        etiqueta="Confirme el valor *"
        [largoMaximo]="9"
        [(valor)]="confirmarValorEnviarMoneda"
      />
    </form>
  `,
})
export class ValorGiroPage extends PaginaBase {
  static readonly necesita = ['objGiroEnvioDto'];
  private readonly valorGiroProvider = inject(ValorGiroProvider);

  @Input() objGiroEnvioDto!: GiroEnvioDto;
  valorEnviarMoneda = '';
  confirmarValorEnviarMoneda = '';

  /**
   * An arrow function, because the template hands over the function itself and `this` must still
   * be the page when the form calls it.
   */
  readonly enRango = () => this.pasa(reparoRango(this.valorEnviar, this.objGiroEnvioDto));

  funIrResumenGiro(tipoPago: string): void {
    const { valorEnviar, objGiroEnvioDto } = this;
    // Compares the amounts that `aPesos` returns, not the typed texts. An objection ends the
    // method here, before any request.
    if (!this.pasa(reparoConfirmacion(valorEnviar, aPesos(this.confirmarValorEnviarMoneda))))
      return;
    void this.paso(async () => {
      const respuesta = await this.valorGiroProvider.funCalcularCostoFletes(
        solicitudConceptos(objGiroEnvioDto, valorEnviar),
      );
      // Must come before the push, because the summary page builds its rows from this giro as soon
      // as it initializes.
      anotarCosto(objGiroEnvioDto, leerCosto(valorEnviar, respuesta));
      await this.navCtrl.push('ResumenGiroPage', { objGiroEnvioDto, tipoPago });
    });
  }

  funGoBack(): void {
    void this.navCtrl.pop();
  }

  /**
   * Computed from the field at each read, so the range check and the request can't work with an
   * outdated amount.
   */
  private get valorEnviar(): number {
    return aPesos(this.valorEnviarMoneda);
  }

  /**
   * Turns an objection into a yes or no: `undefined` passes, and anything else is shown and gives
   * `false`. The alert isn't awaited, so the answer is immediate.
   */
  private pasa(reparo?: OpcionesAlerta): boolean {
    if (reparo) void this.alertaProvider.informacion(reparo);
    return !reparo;
  }
}
