import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import ajustes from 'ajustes';
import { EnlacePoliticaComponent } from 'src/components/enlace-politica/enlace-politica';

/** The terms that the customer accepts before paying at a gateway. */
@Component({
  selector: 'kx-terminos-pago',
  imports: [EnlacePoliticaComponent],
  template: `
    <label class="casilla">
      <input
        type="checkbox"
        name="terminos"
        [checked]="aceptados"
        (change)="aceptadosChange.emit(!aceptados)"
      />
      <kx-enlace-politica [url]="condiciones || propias"
        ><b>Acepto términos y condiciones</b></kx-enlace-politica
      >
    </label>
    @if (conPreguntas) {
      <p><kx-enlace-politica [url]="preguntas">Preguntas frecuentes</kx-enlace-politica></p>
    }
  `,
})
export class TerminosPagoComponent {
  @Input() aceptados = false;
  @Output() readonly aceptadosChange = new EventEmitter<boolean>();
  /** The URL of the terms. The default is the terms of the wallet. */
  @Input() condiciones?: string;
  @Input({ transform: booleanAttribute }) conPreguntas = false;
  readonly propias = ajustes.CONDICIONES_DINERO_MOVIL_URL;
  readonly preguntas = ajustes.PREGUNTAS_FRECUENTES_URL;
}
