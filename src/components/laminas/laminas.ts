import {
  AfterContentInit,
  Component,
  ContentChildren,
  Directive,
  ElementRef,
  inject,
  QueryList,
} from '@angular/core';

/** One slide. */
@Directive({ selector: 'section[kxLamina]' })
export class LaminaDirective {
  readonly elemento: HTMLElement = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
}

/**
 * Slides side by side, which a finger swipes, with a dot for each below them:
 *
 *   <kx-laminas><section kxLamina>…</section><section kxLamina>…</section></kx-laminas>
 */
@Component({
  selector: 'kx-laminas',
  template: `
    <div class="tira" (scroll)="alDeslizar($event)"><ng-content /></div>
    <div class="puntos">
      @for (lamina of laminas; track $index) {
        <button
          type="button"
          [attr.aria-label]="'Parte ' + ($index + 1) + ' de ' + laminas.length"
          [attr.aria-current]="$index === actual || null"
          (click)="mostrar($index)"
        ></button>
      }
    </div>
  `,
  styleUrl: './laminas.scss',
})
export class LaminasComponent implements AfterContentInit {
  @ContentChildren(LaminaDirective) private lista!: QueryList<LaminaDirective>;
  laminas: LaminaDirective[] = [];
  actual = 0;

  ngAfterContentInit(): void {
    this.laminas = this.lista.toArray();
  }

  mostrar(indice: number): void {
    this.laminas[indice]?.elemento.scrollIntoView({ inline: 'start', block: 'nearest' });
  }

  alDeslizar({ target }: Event): void {
    const { scrollLeft, clientWidth } = target as HTMLElement;
    this.actual = Math.round(scrollLeft / clientWidth);
  }
}
