import { Component, Input } from '@angular/core';
import { FORMULARIO } from 'src/components/formulario/formulario';
import { MarcoModalComponent } from 'src/components/marco-modal/marco-modal';
import { diaActual, enDiaMesAnio } from 'src/services/fechas';
import { guardarCargo } from 'src/services/giros/respuesta-peps';
import { CargoPublico } from 'src/services/giros/transacciones-giros';

/**
 * Asks for the date when the public position began, after a "yes" to a question about politically exposed
 * persons (PEP).
 */
@Component({
  selector: 'page-modal-confirmar-peps',
  imports: [FORMULARIO, MarcoModalComponent],
  templateUrl: './modal-confirmar-peps.html',
})
export class ModalConfirmarPepsPage {
  static readonly necesita = ['titulo'];
  @Input() titulo = '';
  @Input() subtitulo = '';
  @Input() mensaje = '';
  @Input() textoBotonOk?: string;
  @Input() textoBotonCancel?: string;
  @Input() listaCargos: CargoPublico[] = [];
  /** Also asks which public position the customer holds. */
  @Input() filtroCargo = false;

  readonly hoy = diaActual();
  fecha = '';
  cargo?: CargoPublico;

  funGuardar(): void {
    const codigoCargoPublico = this.cargo?.codigoCargoPublico;
    guardarCargo({ fechaInicio: enDiaMesAnio(this.fecha), codigoCargoPublico });
  }
}
