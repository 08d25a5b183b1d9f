import { Component, ElementRef, inject, OnDestroy, OnInit, ViewChild } from '@angular/core';
import { Noticia, NoticiasProvider, RespuestaNoticias } from 'src/services/inicio/noticias';
import { SesionAppSettings } from 'src/services/inicio/sesion-app-settings';
import { PaginaBase } from 'src/services/pagina-base';

const PAUSA = 3000;
const FONDO = '#9EC2E4';
const LETRA = '#273a81';

/** The carousel of news on the home page. It moves by itself while it is visible. */
@Component({
  selector: 'noticias',
  templateUrl: './noticias.html',
})
export class NoticiasComponent extends PaginaBase implements OnInit, OnDestroy {
  private readonly noticiasProvider = inject(NoticiasProvider);
  private readonly sesionAppSettings = inject(SesionAppSettings);
  private readonly elemento = inject<ElementRef<HTMLElement>>(ElementRef);

  @ViewChild('cinta') private cinta?: ElementRef<HTMLElement>;

  slides: Noticia[] = [];
  actual = 0;
  private colores: RespuestaNoticias = {};
  private reloj?: ReturnType<typeof setInterval>;
  /** The number of fingers on the carousel. It doesn't move by itself while there are any. */
  private dedos = 0;
  private readonly vigia = new IntersectionObserver(([{ isIntersecting }]) => {
    clearInterval(this.reloj);
    if (isIntersecting) this.reloj = setInterval(() => this.avanzar(), PAUSA);
  });

  ngOnInit(): void {
    const { nativeElement } = this.elemento;
    this.vigia.observe(nativeElement);
    for (const paso of ['touchstart', 'touchend', 'touchcancel'] as const) {
      const contar = ({ targetTouches }: TouchEvent) => (this.dedos = targetTouches.length);
      nativeElement.addEventListener(paso, contar, { passive: true });
    }
    void this.consultarNoticias();
  }

  ngOnDestroy(): void {
    this.vigia.disconnect();
    clearInterval(this.reloj);
  }

  get colorFondo(): string | undefined {
    return elegirColor(this.colores.colorPrincipal, FONDO);
  }

  get colorLetra(): string | undefined {
    return elegirColor(this.colores.colorLetraPrincipal, LETRA);
  }

  /**
   * The first item is repeated at the end. When the carousel reaches this copy, it jumps to the start without
   * an animation, so the customer never sees it run back.
   */
  get vuelta(): Noticia[] {
    return this.slides.length > 1 ? [...this.slides, this.slides[0]] : this.slides;
  }

  handleClick(noticia: Noticia): void {
    void this.navCtrl.push('DetalleNoticiaPage', {
      noticia,
      colorFondo: elegirColor(this.colores.colorSecundario, FONDO),
      colorLetra: elegirColor(this.colores.colorLetraSecundario, LETRA),
    });
  }

  alDeslizar(cinta: HTMLElement): void {
    // The last scroll event may arrive when the page is already hidden. The width is 0 then.
    if (!cinta.clientWidth) return;
    const alFinal = cinta.scrollLeft + cinta.clientWidth >= cinta.scrollWidth - 1;
    if (alFinal) cinta.scrollTo({ left: 0, behavior: 'instant' });
    this.actual = Math.round(cinta.scrollLeft / cinta.clientWidth) % this.slides.length;
  }

  private avanzar(): void {
    const cinta = this.cinta?.nativeElement;
    const quieta = document.hidden || matchMedia('(prefers-reduced-motion: reduce)').matches;
    if (!cinta || quieta || this.dedos || seMira(cinta)) return;
    cinta.scrollTo({ left: (this.actual + 1) * cinta.clientWidth, behavior: 'smooth' });
  }

  /** The home page works without news, so no notice appears if the request fails. */
  private async consultarNoticias(): Promise<void> {
    this.colores = await this.sesionAppSettings
      .pedir(() => this.noticiasProvider.cargarNoticias())
      .catch(() => ({}));
    this.slides = this.colores.listNoticias ?? [];
  }
}

/**
 * Returns true while the mouse or the keyboard's focus is on the carousel. After a tap, an element keeps
 * `:hover` and `:focus`, so these alone would stop the carousel for good.
 */
function seMira(cinta: HTMLElement): boolean {
  const conRaton = matchMedia('(hover: hover)').matches && cinta.matches(':hover');
  return conRaton || !!cinta.querySelector(':focus-visible');
}

/** An empty colour means the app's default one. If the colour is missing, the page sets none. */
function elegirColor(color: string | undefined, propio: string): string | undefined {
  return color === '' ? propio : color;
}
