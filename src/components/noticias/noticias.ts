import { Component, ElementRef, inject, OnDestroy, OnInit, ViewChild } from '@angular/core';
import { Noticia, NoticiasProvider, RespuestaNoticias } from 'src/services/inicio/noticias';
import { SesionAppSettings } from 'src/services/inicio/sesion-app-settings';
import { PaginaBase } from 'src/services/pagina-base';

const PAUSA = 3000;
const FONDO = '#9EC2E4';
const LETRA = '#273a81';

/** Short news of the network, one after the other. They stand still while nobody sees them. */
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
  /** How many rest on them. */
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

  /** After the last one comes the first again, so that the ribbon never runs back. */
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
    // The last step of a movement may come when the page is already hidden.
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

  /** Nobody misses them: what fails here is not told. */
  private async consultarNoticias(): Promise<void> {
    this.colores = await this.sesionAppSettings
      .pedir(() => this.noticiasProvider.cargarNoticias())
      .catch(() => ({}));
    this.slides = this.colores.listNoticias ?? [];
  }
}

/** By mouse or keyboard: what a finger has touched keeps the hover and the focus for good. */
function seMira(cinta: HTMLElement): boolean {
  const conRaton = matchMedia('(hover: hover)').matches && cinta.matches(':hover');
  return conRaton || !!cinta.querySelector(':focus-visible');
}

/** Only an empty colour asks for the app's own. */
function elegirColor(color: string | undefined, propio: string): string | undefined {
  return color === '' ? propio : color;
}
