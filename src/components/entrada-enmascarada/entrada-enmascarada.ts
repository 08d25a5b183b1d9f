/*
 * Cleans what the customer enters in a masked field by the rules for its `tipo`, and passes the
 * result to the parent. The cleaned text goes to `valor`, to the field if it differs, and then to
 * `valorChange`.
 */
import { Component, EventEmitter, Input, Output } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { EnEspanolDirective } from 'src/components/en-espanol/en-espanol';
import { ENTRADAS, limpiarEntrada, TipoEntrada } from './limpiar-entrada';

/** A field for a PIN or a one-time code. It shows dots instead of the characters. */
@Component({
  selector: 'kx-entrada-enmascarada',
  imports: [EnEspanolDirective, IonInput],
  templateUrl: './entrada-enmascarada.html',
  host: { class: 'campo' },
})
export class EntradaEnmascaradaComponent {
  @Input({ required: true }) tipo!: TipoEntrada;
  @Input() placeholder = '';
  @Input() conBorrar = false;
  @Input() valor = '';
  @Output() readonly valorChange = new EventEmitter<string>();

  get entrada() {
    return ENTRADAS[this.tipo];
  }

  escribir(campo: IonInput): void {
    const escrito = String(campo.value ?? '');
    this.valor = limpiarEntrada(this.tipo, escrito);
    // If "25a" follows "25", the cleaned value is still "25". A binding would see no change and
    // leave the "a" in the field, so the field is corrected directly.
    if (this.valor !== escrito) campo.value = this.valor;
    this.valorChange.emit(this.valor);
  }
}
