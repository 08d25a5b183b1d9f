import { Directive, ElementRef, inject, OnDestroy } from '@angular/core';

/** Ionic's English names for parts of its fields, and their translations. Screen readers read these names. */
const NOMBRES = {
  reset: 'Borrar',
  'search text': 'Buscar',
  'Select a day': 'Día',
  'Select a month': 'Mes',
  'Select a year': 'Año',
};

/**
 * Translates the names of Ionic's buttons and date wheels. Ionic can add these parts at any time, for example
 * when a field is enabled, so each change is checked.
 */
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
        // While Ionic creates a date wheel, it ignores changes of the attribute, so the property is set too.
        parte.ariaLabel = nuestro;
      }
    }
  }
}
