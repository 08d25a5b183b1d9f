/*
 * Wraps the searchable list and passes it a check that runs on a chosen country. The check
 * compares the country's name with the document type; a refusal disables that country in the list
 * and shows an explanation.
 */
import { Component, inject, Input } from '@angular/core';
import { CampoListaComponent } from 'src/components/campo-lista/campo-lista';
import { CampoBase } from 'src/components/campo/campo-base';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { AlertaProvider } from 'src/services/alerta';
import { esDeOtroPais } from 'src/services/formularios/documentos';
import { IdNombre } from 'src/services/registros';

/**
 * A person's country of origin. It can't be Colombia if the person has a passport or a foreign ID card.
 *
 *   <kx-campo-pais nombre="…" etiqueta="País *" [opciones]="paises" [tipoDocumento]="…" [(valor)]="pais" />
 */
@Component({
  selector: 'kx-campo-pais',
  imports: [CampoListaComponent],
  template: `
    <kx-campo-lista
      [nombre]="nombre"
      [etiqueta]="etiqueta"
      [requerido]="requerido"
      [bloqueado]="bloqueado"
      [opciones]="opciones"
      [vedadas]="vedados"
      [admite]="admite"
      [valor]="valor"
      (valorChange)="valorChange.emit($event)"
    />
  `,
})
export class CampoPaisComponent<P extends IdNombre> extends CampoBase<P> {
  private readonly alertaProvider = inject(AlertaProvider);

  @Input({ required: true }) opciones: readonly P[] = [];
  @Input({ required: true }) tipoDocumento?: Id;

  /**
   * Ids of the countries refused so far, which the list shows as disabled. It starts empty, so a
   * country is disabled only after an attempt to choose it.
   */
  vedados: Id[] = [];

  /**
   * An arrow function keeps `this` when the list calls it. Another country passes whatever the
   * document type is.
   */
  readonly admite = (pais: P): boolean => {
    const deAqui = pais.nombre.includes(constantesProviders.DESCRIPCION_COLOMBIA);
    if (!deAqui || !esDeOtroPais(this.tipoDocumento)) return true;
    // A new array, not a `push`, changes the reference, so Angular updates the list's input.
    this.vedados = [...this.vedados, pais.id];
    // Not awaited, since the list needs a plain boolean at once.
    void this.alertaProvider.ayuda({
      titulo: 'Advertencia:',
      subtitulo: 'Giros',
      icono: 'alerta/icono_popup_informacion.png',
      mensaje:
        'Debido a que seleccionaste <strong>Pasaporte</strong> o <strong>Cédula extranjera</strong> como tipo de documento, no puedes seleccionar <strong>Colombia</strong> como tu país. Por favor valida tu selección.',
    });
    return false;
  };
}
