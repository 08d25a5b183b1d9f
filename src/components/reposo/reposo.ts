import { Component, ElementRef, inject, OnInit } from '@angular/core';

/** Long enough to see that something new is on screen. */
const REPOSO = 600;

/**
 * Holds back the taps on what is new on screen, or in sight again, until the customer's finger has
 * rested for a moment. Its button lies where the last one was: an impatient tap would buy what the
 * customer hasn't read yet, or close the receipt.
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
    // A slow phone takes its time to draw it.
    const pagina = this.capa.closest('.ion-page');
    pagina?.addEventListener('ionViewDidEnter', () => this.empezar(), { once: true });
  }

  protected empezar(): void {
    this.capa.hidden = false;
    this.espera.currentTime = 0;
    this.espera.play();
  }
}
