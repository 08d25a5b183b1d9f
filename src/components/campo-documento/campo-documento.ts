import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { CampoListaComponent } from 'src/components/campo-lista/campo-lista';
import { CampoOpcionComponent } from 'src/components/campo-opcion/campo-opcion';
import { CampoTextoComponent } from 'src/components/campo-texto/campo-texto';
import { CLASES_TEXTO, ReglasTexto } from 'src/components/campo-texto/clases-texto';
import { Id } from 'src/nucleo/contex';
import { FORMAS_DOCUMENTO, NombreForma, reglasNumero } from 'src/services/formularios/documentos';

/**
 * The type and the number of an identity document. The rules for the number depend on the type. Content of
 * the element appears between the two fields.
 *
 *   <kx-campo-documento
 *     etiquetaTipo="Tipo de documento *"
 *     nombre="txtNumeroDocumento"
 *     etiqueta="Número *"
 *     [opciones]="tipos"
 *     [(tipo)]="tipo"
 *     [(valor)]="numero"
 *   />
 */
@Component({
  selector: 'kx-campo-documento',
  imports: [CampoListaComponent, CampoOpcionComponent, CampoTextoComponent],
  templateUrl: './campo-documento.html',
  styles: ':host { display: contents; }',
})
export class CampoDocumentoComponent<T extends { id: Id }> {
  @Input({ required: true }) nombre = '';
  @Input({ required: true }) etiqueta = '';
  @Input() valor = '';
  @Output() readonly valorChange = new EventEmitter<string>();

  /** The kind of form, which decides the rules for the number. */
  @Input() forma: NombreForma = 'giro';
  @Input({ required: true }) opciones: readonly T[] = [];
  @Input() tipo?: T;
  @Output() readonly tipoChange = new EventEmitter<T>();

  @Input() nombreTipo = 'selectTipoDocumento';
  @Input({ required: true }) etiquetaTipo = '';
  /** See `kx-campo-opcion`. */
  @Input() titulo?: string;
  @Input() cancelar = 'Cerrar';
  @Input() texto: keyof T | ((tipo: T) => string) = 'nombre' as keyof T;
  /** Shows the types in a modal with a search field. */
  @Input({ transform: booleanAttribute }) conBusqueda = false;
  /** The message for any error in the number. */
  @Input() reparo?: string;
  /** The number field has lost the focus. */
  @Output() readonly dejar = new EventEmitter<void>();

  /** In forms where the number can come first, any text is allowed until the customer chooses a type. */
  get reglas(): ReglasTexto {
    const { opciones, tipo, forma } = this;
    return tipo ? reglasNumero(opciones, tipo.id, forma) : CLASES_TEXTO.texto;
  }

  get diferencias() {
    return FORMAS_DOCUMENTO[this.forma];
  }

  elegirTipo(tipo: T): void {
    if (tipo === this.tipo) return;
    this.tipoChange.emit(tipo);
    if (!this.diferencias.conserva) this.valorChange.emit('');
  }
}
