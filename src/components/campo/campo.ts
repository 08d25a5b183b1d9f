import {
  AfterViewChecked,
  Component,
  ContentChild,
  ElementRef,
  inject,
  Input,
} from '@angular/core';
import { FormGroupDirective, NgControl, NgForm, PatternValidator } from '@angular/forms';
import { Toque } from 'src/plataforma/toque';
import { corregir } from './corregir';
import { admite, limpiar, soloSobranTildes } from './filtro-campo';
import { mensajeDeCampo, MensajePropio } from './mensaje-campo';

/**
 * Wraps one control of a form: shows its error once the user has touched it or
 * tried to send the form, keeps out the characters that its pattern refuses and
 * lets nothing be pasted.
 *
 *   <kx-campo message="…"><ion-input name="…" [(ngModel)]="…" required pattern="^[0-9]*$" /></kx-campo>
 */
@Component({
  selector: 'kx-campo',
  template: `
    <ng-content />
    @for (mensaje of mensajes; track mensaje) {
      <p class="mensaje-error" role="alert">{{ mensaje }}</p>
    }
  `,
  host: { class: 'campo' },
})
export class CampoComponent implements AfterViewChecked {
  /** The page's own text for a value that the pattern refuses. */
  @Input() message?: MensajePropio;
  /** Told about any fault of a value that the user has changed. */
  @Input() reparo?: string;
  /** What the pattern refuses can be typed, and is told. */
  @Input() sinFiltro = false;
  @ContentChild(NgControl) private control?: NgControl;
  @ContentChild(PatternValidator) private patron?: PatternValidator;
  private readonly formulario =
    inject(NgForm, { optional: true }) ?? inject(FormGroupDirective, { optional: true });
  private readonly elemento: HTMLElement =
    inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  private readonly toque = inject(Toque);
  private vistos: string[] = [];
  private oidos: Element[] = [];
  /** The value before the last insertion, for what can't be stopped in time. */
  private valorAnterior = '';

  constructor() {
    // In the capture phase, so that the control itself never sees what was refused.
    const { elemento } = this;
    elemento.addEventListener('beforeinput', (evento) => this.onBeforeinput(evento), true);
    elemento.addEventListener('input', (evento) => this.onInput(evento as InputEvent), true);
    elemento.addEventListener('compositionend', (evento) => this.onCompositionend(evento), true);
    elemento.addEventListener('paste', (evento) => evento.preventDefault(), true);
    elemento.addEventListener('drop', (evento) => evento.preventDefault(), true);
    elemento.addEventListener('blur', (evento) => this.recortar(evento), true);
    elemento.addEventListener('ionBlur', (evento) => this.onBlur(evento), true);
    elemento.addEventListener('ionDismiss', () => this.control?.control?.markAsTouched());
  }

  /**
   * Whoever hears the field hears its messages too, also those that a page puts inside. A select
   * keeps what has the focus to itself.
   */
  ngAfterViewChecked(): void {
    const presentes = [...this.elemento.querySelectorAll('.mensaje-error')];
    const { oidos } = this;
    if (presentes.length === oidos.length && presentes.every((uno, i) => uno === oidos[i])) return;
    this.oidos = presentes;
    const control = this.elemento.querySelector('ion-select')?.shadowRoot ?? this.elemento;
    const campo = control.querySelector('input, textarea, button');
    if (campo) campo.ariaDescribedByElements = presentes;
  }

  /** A message that comes or goes moves all that stands below it. */
  get mensajes(): string[] {
    if (!this.toque.enCurso) this.vistos = this.buscarMensajes();
    return this.vistos;
  }

  private buscarMensajes(): string[] {
    const { invalid, dirty, touched } = this.control ?? {};
    const reparo = invalid && dirty && touched ? this.reparo : undefined;
    return [this.mensajeError, reparo].filter((mensaje) => mensaje !== undefined);
  }

  get mensajeError(): string | undefined {
    const control = this.control;
    if (!control?.errors || !(control.touched || this.formulario?.submitted)) return undefined;
    return mensajeDeCampo(control.errors, String(control.name ?? ''), this.message);
  }

  private onBeforeinput(evento: InputEvent): void {
    const campo = evento.target as HTMLInputElement;
    this.valorAnterior = campo.value;
    if (!evento.data || !this.filtra(campo)) return;
    if (!admite(this.patronTexto, evento.data, campo.value)) evento.preventDefault();
  }

  /** The list of a select takes the focus, but the field is left only once the list has closed. */
  private onBlur(evento: Event): void {
    if ((evento.target as Element).matches('.select-expanded')) evento.stopPropagation();
  }

  /** Phone keyboards insert text that can't be cancelled: it is taken out again. */
  private onInput(evento: InputEvent): void {
    const campo = evento.target as HTMLInputElement;
    if (evento.inputType === 'insertFromPaste' || evento.inputType === 'insertFromDrop') {
      corregir(evento, this.valorAnterior);
      return;
    }
    if (!this.filtra(campo)) return;
    // A word that a keyboard still composes would be cut short: its accents can wait.
    if (evento.isComposing && soloSobranTildes(this.patronTexto, campo.value)) return;
    corregir(evento, limpiar(this.patronTexto, campo.value));
  }

  private onCompositionend({ target }: Event): void {
    const campo = target as HTMLInputElement;
    if (!this.filtra(campo) || limpiar(this.patronTexto, campo.value) === campo.value) return;
    campo.dispatchEvent(new InputEvent('input', { bubbles: true }));
  }

  /** Phone keyboards end a word with a blank, which nobody sees. */
  private recortar({ target }: Event): void {
    const campo = target as HTMLInputElement;
    const recortado = campo.matches('input, textarea') ? campo.value.trim() : campo.value;
    if (recortado === campo.value) return;
    campo.value = recortado;
    campo.dispatchEvent(new InputEvent('input', { bubbles: true }));
  }

  private filtra(campo: HTMLInputElement): boolean {
    return !this.sinFiltro && campo.type !== 'email' && this.patronTexto !== '';
  }

  private get patronTexto(): string {
    const patron = this.patron?.pattern ?? '';
    return typeof patron === 'string' ? patron : patron.source;
  }
}
