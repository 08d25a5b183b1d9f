import { Directive, ElementRef, inject, OnDestroy } from '@angular/core';

/** What the kit calls the parts of its fields when they are read aloud, and what we call them. */
const NOMBRES = {
  reset: 'Borrar',
  'search text': 'Buscar',
  'Select a day': 'Día',
  'Select a month': 'Mes',
  'Select a year': 'Año',
};

/** The parts come and go with what is typed: each is named when it comes. */
@Directive({ selector: 'ion-input[clearInput], ion-searchbar, ion-datetime' })
export class EnEspanolDirective implements OnDestroy {
  private readonly elemento: HTMLElement =
    inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly dentro = this.elemento.shadowRoot ?? this.elemento;
  private readonly observador = new MutationObserver(() => this.nombrar());

  constructor() {
    this.observador.observe(this.dentro, { childList: true, subtree: true });
  }

  ngOnDestroy(): void {
    this.observador.disconnect();
  }

  private nombrar(): void {
    for (const [suyo, nuestro] of Object.entries(NOMBRES)) {
      for (const parte of this.dentro.querySelectorAll(`[aria-label="${suyo}"]`)) {
        parte.setAttribute('aria-label', nuestro);
        // A wheel has read its attribute by then.
        parte.ariaLabel = nuestro;
      }
    }
  }
}
