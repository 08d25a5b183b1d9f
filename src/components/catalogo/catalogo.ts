import { booleanAttribute, Component, EventEmitter, inject, Input, Output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { searchOutline } from 'ionicons/icons';
import { CampoTextoComponent } from 'src/components/campo-texto/campo-texto';
import { MosaicoComponent } from 'src/components/mosaico/mosaico';
import { PaginaComponent } from 'src/components/pagina/pagina';
import { PorTandasComponent } from 'src/components/por-tandas/por-tandas';
import { AlertaProvider } from 'src/services/alerta';
import { EntradaCatalogo } from 'src/services/recaudos/pagina-de-catalogo';
import { buscarEntradas, MINIMO_BUSQUEDA } from './buscar-entradas';

/**
 * A page of tiles with a search by name:
 *
 *   <kx-catalogo titulo="Pagos" pregunta="…" sinResultados="…" [menu]="menu" [imagen]="…" (elegir)="…" />
 */
@Component({
  selector: 'kx-catalogo',
  imports: [
    CampoTextoComponent,
    FormsModule,
    IonButton,
    IonIcon,
    MosaicoComponent,
    PaginaComponent,
    PorTandasComponent,
  ],
  templateUrl: './catalogo.html',
  host: { class: 'con-pie' },
})
export class CatalogoComponent<E extends EntradaCatalogo> {
  private readonly alertaProvider = inject(AlertaProvider);

  @Input({ required: true }) titulo = '';
  @Input({ required: true }) pregunta = '';
  /** Entries without a name are left out, because the customer couldn't know what they pay for. */
  @Input({ required: true }) set menu(menu: readonly E[] | undefined) {
    this.todas = this.vistas = menu?.filter(({ nombreRecaudo }) => nombreRecaudo);
  }
  @Input({ required: true }) imagen!: (entrada: E) => string;
  @Input({ transform: booleanAttribute }) conNombre = false;
  /**
   * The message when the search finds nothing. It appears below the field, or in a notice if
   * `tituloSinResultados` is set.
   */
  @Input({ required: true }) sinResultados = '';
  @Input() tituloSinResultados?: string;
  @Output() readonly elegir = new EventEmitter<E>();

  search = '';
  errMsj = false;
  vistas?: readonly E[];
  private todas?: readonly E[];

  readonly minimo = MINIMO_BUSQUEDA;
  readonly iconoBuscar = searchOutline;
  readonly nombre = ({ nombreRecaudo }: E) => nombreRecaudo;

  /** Only an empty text changes the list at once. For any other text, the customer must submit the search. */
  escribir(texto: string | null): void {
    this.search = texto ?? '';
    if (!this.search) this.limpiarBusqueda();
  }

  buscarRecaudos(): void {
    if (this.search.trim().length < MINIMO_BUSQUEDA) return this.limpiarBusqueda();
    const halladas = buscarEntradas(this.todas ?? [], this.search);
    this.errMsj = !halladas.length && !this.tituloSinResultados;
    if (halladas.length) this.vistas = halladas;
    else if (this.tituloSinResultados) {
      const { tituloSinResultados: titulo, sinResultados: mensaje } = this;
      void this.alertaProvider.informacion({ titulo, mensaje });
    }
  }

  private limpiarBusqueda(): void {
    this.search = '';
    this.errMsj = false;
    this.vistas = this.todas;
  }
}
