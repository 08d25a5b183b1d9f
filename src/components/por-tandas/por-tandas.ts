import { Component, Input, OnChanges } from '@angular/core';
import { IonInfiniteScroll } from '@ionic/angular/ion-infinite-scroll';

/**
 * Drawn at once on a cheap phone, and more than a window holds, however tall or zoomed out: where
 * nothing can be scrolled, the rest would never come.
 */
const tanda = () => Math.max(50, innerHeight / 15);

/**
 * Stands before a list that may be as long as the country, of which only `vistos` is drawn: some
 * fifty entries, and as many more whenever the customer gets near the end of the page. Who can't
 * see the list hears how many there are in all.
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
  // Without a height the kit takes itself for hidden.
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
