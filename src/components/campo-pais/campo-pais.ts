import { Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { ControlContainer, FormsModule, NgForm, NgModel } from '@angular/forms';
import { CampoListaComponent } from 'src/components/campo-lista/campo-lista';
import { CampoComponent } from 'src/components/campo/campo';
import { constantesProviders } from 'src/nucleo/constantes';
import { Id } from 'src/nucleo/contex';
import { AlertaProvider } from 'src/services/alerta';
import { esDeOtroPais } from 'src/services/documentos';
import { IdNombre } from 'src/services/registros';

/**
 * The country that issued a document. The documents of foreigners come from any other than this one.
 *
 *   <kx-campo-pais [paises]="…" [tipoDocumento]="…" [(pais)]="…" />
 */
@Component({
  selector: 'kx-campo-pais',
  imports: [CampoComponent, CampoListaComponent, FormsModule],
  template: `
    <kx-campo>
      <kx-campo-lista
        #campo="ngModel"
        name="txtPaisOrigen"
        etiqueta="Seleccione el País *"
        required
        [opciones]="paises"
        [vedadas]="vedados"
        [ngModel]="pais"
        (ngModelChange)="paisChange.emit($event)"
        (elegida)="revisar($event, campo)"
      />
    </kx-campo>
  `,
  viewProviders: [{ provide: ControlContainer, useExisting: NgForm }],
})
export class CampoPaisComponent<P extends IdNombre> {
  private readonly alertaProvider = inject(AlertaProvider);

  @Input({ required: true }) paises: readonly P[] = [];
  @Input({ required: true }) tipoDocumento?: Id;
  @Input() pais?: P | null;
  @Output() readonly paisChange = new EventEmitter<P>();

  vedados: Id[] = [];

  revisar(pais: P, campo: NgModel): void {
    const deAqui = pais.nombre.includes(constantesProviders.DESCRIPCION_COLOMBIA);
    if (!deAqui || !esDeOtroPais(this.tipoDocumento)) return;
    campo.control.setValue(null);
    this.vedados = [...this.vedados, pais.id];
    void this.alertaProvider.ayuda({
      titulo: 'Advertencia:',
      subtitulo: 'Giros',
      icono: 'alerta/icono_popup_informacion.png',
      mensaje:
        'Debido a que seleccionaste <strong>Pasaporte</strong> o <strong>Cédula extranjera</strong> como tipo de documento, no puedes seleccionar <strong>Colombia</strong> como tu país. Por favor valida tu selección.',
    });
  }
}
