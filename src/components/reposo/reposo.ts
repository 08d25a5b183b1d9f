import { Component, ElementRef, inject, OnInit } from '@angular/core';

/** Milliseconds that a customer needs to notice a new screen. */
const REPOSO = 600;

/**
 * Blocks taps on a new modal or page until the customer hasn't tapped for a moment. Its buttons are often in
 * the same place as the previous ones, so an impatient tap would confirm a purchase or close a receipt that
 * the customer hasn't read.
 */
@Component({
  selector: 'kx-reposo',
  template: '',
  host: {
    '(document:pointerdown)': 'espera.currentTime = 0',
    '(document:ionModalWillDismiss)': 'empezar()',
  },
  styles: ':host { position: fixed; inset: 0; z-index: 1000; }',
})
export class ReposoComponent implements OnInit {
  private readonly capa: HTMLElement = inject(ElementRef).nativeElement;
  protected readonly espera = this.capa.animate([], REPOSO);

  ngOnInit(): void {
    this.espera.pause();
    this.espera.onfinish = () => (this.capa.hidden = true);
    // A slow phone may still be drawing the page, so the time only starts when the page is visible.
    const pagina = this.capa.closest('.ion-page');
    pagina?.addEventListener('ionViewDidEnter', () => this.empezar(), { once: true });
  }

  protected empezar(): void {
    this.capa.hidden = false;
    this.espera.currentTime = 0;
    this.espera.play();
  }
}
