import { booleanAttribute, Component, EventEmitter, Input, Output } from '@angular/core';
import { CampoListaComponent } from 'src/components/campo-lista/campo-lista';
import { CampoOpcionComponent } from 'src/components/campo-opcion/campo-opcion';
import { CampoTextoComponent } from 'src/components/campo-texto/campo-texto';
import { CLASES_TEXTO, ReglasTexto } from 'src/components/campo-texto/clases-texto';
import { Id } from 'src/nucleo/contex';
import { FORMAS_DOCUMENTO, NombreForma, reglasNumero } from 'src/services/formularios/documentos';

/**
 * An identity document: its type, and the number with the rules of that type. What a page puts
 * inside stands between them.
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

  /** What this kind of form takes as a number. */
  @Input() forma: NombreForma = 'giro';
  @Input({ required: true }) opciones: readonly T[] = [];
  @Input() tipo?: T;
  @Output() readonly tipoChange = new EventEmitter<T>();

  @Input() nombreTipo = 'selectTipoDocumento';
  @Input({ required: true }) etiquetaTipo = '';
  /** As in `kx-campo-opcion`. */
  @Input() titulo?: string;
  @Input() cancelar = 'Cerrar';
  @Input() texto: keyof T | ((tipo: T) => string) = 'nombre' as keyof T;
  /** The type is looked for by its name. */
  @Input({ transform: booleanAttribute }) conBusqueda = false;
  /** Told about any fault of the number. */
  @Input() reparo?: string;
  /** The customer has left the number. */
  @Output() readonly dejar = new EventEmitter<void>();

  /** Until its type is known, a number may be anything. */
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
