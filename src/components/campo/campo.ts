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
 * Wraps a control of a form. It shows the control's error once the customer has left the field or tried to
 * submit the form. It also blocks pasting and, except in e-mail fields, characters that the pattern doesn't
 * allow.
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
  /** See `MensajePropio`. */
  @Input() message?: MensajePropio;
  /** The message for any error, once the customer has changed the value and left the field. */
  @Input() reparo?: string;
  /** Lets the customer type characters that the pattern doesn't allow. An error then appears. */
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
  /** The value before the latest input event, to undo a paste that couldn't be prevented. */
  private valorAnterior = '';

  constructor() {
    // The capture phase runs before the control's own listeners, so the control never sees blocked
    // characters.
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
   * Makes screen readers read the error messages with the field, including messages that the page puts
   * inside. The focusable element of an `ion-select` is in its shadow root.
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

  /**
   * The messages don't change during a tap. A new message would move the button below it, and the tap would
   * miss the button.
   */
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

  /**
   * An `ion-select` loses the focus to its own option list. The customer leaves the field only when the list
   * closes.
   */
  private onBlur(evento: Event): void {
    if ((evento.target as Element).matches('.select-expanded')) evento.stopPropagation();
  }

  /**
   * Phone keyboards insert text with events that can't be cancelled, so blocked characters are removed here.
   */
  private onInput(evento: InputEvent): void {
    const campo = evento.target as HTMLInputElement;
    if (evento.inputType === 'insertFromPaste' || evento.inputType === 'insertFromDrop') {
      corregir(evento, this.valorAnterior);
      return;
    }
    if (!this.filtra(campo)) return;
    // Changing the text would interrupt the keyboard while it composes a word. Accents can be removed
    // afterwards.
    if (evento.isComposing && soloSobranTildes(this.patronTexto, campo.value)) return;
    corregir(evento, limpiar(this.patronTexto, campo.value));
  }

  private onCompositionend({ target }: Event): void {
    const campo = target as HTMLInputElement;
    if (!this.filtra(campo) || limpiar(this.patronTexto, campo.value) === campo.value) return;
    campo.dispatchEvent(new InputEvent('input', { bubbles: true }));
  }

  /** Phone keyboards add a space after a word. The customer doesn't see it, so it is removed. */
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
