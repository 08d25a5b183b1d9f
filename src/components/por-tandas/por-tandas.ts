import { Component, Input, OnChanges } from '@angular/core';
import { IonInfiniteScroll } from '@ionic/angular/ion-infinite-scroll';

/**
 * The number of entries to add at once. The entries must fill more than the screen, even if the screen is
 * tall or the page is zoomed out. Otherwise the customer couldn't scroll, and the next entries would never
 * load.
 */
const tanda = () => Math.max(50, innerHeight / 15);

/**
 * Shows a long list in parts, because a cheap phone would need seconds to draw thousands of entries. `vistos`
 * holds the entries to draw, and grows when the customer scrolls near the end. Screen readers announce the
 * total number.
 *
 *   <kx-por-tandas #tandas [lista]="pines" />
 *   @for (pin of tandas.vistos; track pin) { … }
 */
@Component({
  selector: 'kx-por-tandas',
  imports: [IonInfiniteScroll],
  template: `
    <span role="status">{{ lista.length ? 'Resultados: ' + lista.length : '' }}</span>
    <ion-infinite-scroll
      threshold="100%"
      [disabled]="vistos.length === lista.length"
      (ionInfinite)="mostrarMas($event)"
    />
  `,
  // If the infinite scroll has no height, Ionic never loads the next entries.
  styles: 'ion-infinite-scroll { height: 1px; }',
  host: { class: 'oculto' },
})
export class PorTandasComponent<T> implements OnChanges {
  @Input({ required: true }) lista!: readonly T[];
  vistos: readonly T[] = [];

  ngOnChanges(): void {
    this.vistos = this.lista.slice(0, tanda());
  }

  mostrarMas({ target }: Event): void {
    this.vistos = this.lista.slice(0, this.vistos.length + tanda());
    void (target as HTMLIonInfiniteScrollElement).complete();
  }
}
