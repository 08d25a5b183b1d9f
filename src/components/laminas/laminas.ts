import {
  AfterContentInit,
  booleanAttribute,
  Component,
  ContentChildren,
  Directive,
  ElementRef,
  inject,
  Input,
  QueryList,
} from '@angular/core';

@Directive({ selector: 'section[kxLamina]' })
export class LaminaDirective {
  readonly elemento: HTMLElement = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
}

/**
 * Shows the parts of a form side by side. The customer swipes from one to the next, or taps the dots below:
 *
 *   <kx-laminas><section kxLamina>…</section><section kxLamina>…</section></kx-laminas>
 *
 * With `unaAUna`, only one part is visible, and only the page changes it, by calling `mostrar`.
 */
@Component({
  selector: 'kx-laminas',
  template: `
    <div [class.tira]="!unaAUna" (scroll)="alDeslizar($event)"><ng-content /></div>
    @if (!unaAUna) {
      <div class="partes">
        <span aria-hidden="true">{{ parte(actual) }}</span>
        @for (lamina of laminas; track $index) {
          <button
            type="button"
            [attr.aria-label]="parte($index)"
            [attr.aria-current]="$index === actual || null"
            (click)="mostrar($index)"
          ></button>
        }
      </div>
    }
  `,
  styleUrl: './laminas.scss',
})
export class LaminasComponent implements AfterContentInit {
  @ContentChildren(LaminaDirective) private lista!: QueryList<LaminaDirective>;
  @Input({ transform: booleanAttribute }) unaAUna = false;
  laminas: LaminaDirective[] = [];
  actual = 0;

  ngAfterContentInit(): void {
    this.laminas = this.lista.toArray();
    if (this.unaAUna) this.dejarVer(0);
  }

  parte(indice: number): string {
    return `Parte ${indice + 1} de ${this.laminas.length}`;
  }

  mostrar(indice: number): void {
    if (this.unaAUna) {
      this.dejarVer(indice);
      // The focus scrolls the new part into view, and makes a screen reader read its name.
      this.laminas[indice].elemento.focus();
      return;
    }
    this.laminas[indice]?.elemento.scrollIntoView({ inline: 'start', block: 'nearest' });
  }

  private dejarVer(indice: number): void {
    this.actual = indice;
    this.laminas.forEach(({ elemento }, i) => {
      elemento.hidden = i !== indice;
      elemento.tabIndex = -1;
      elemento.role = 'group';
      elemento.ariaLabel = this.parte(i);
    });
  }

  alDeslizar({ target }: Event): void {
    const { scrollLeft, clientWidth } = target as HTMLElement;
    this.actual = Math.round(scrollLeft / clientWidth);
  }
}
