/*
 * Tests the field wrapper and its helper functions, from plain calls up to a rendered form. The
 * tables call `mensajeDeCampo`, `admite` and `limpiar` directly, one case per row. The last group
 * renders `kx-campo` around a plain input with `ngModel` and replays a phone keyboard's events by
 * hand. It compares the text in the input with the value that reaches the page, because Angular
 * can hold back input while a word is being composed.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormsModule } from '@angular/forms';
import { CampoComponent } from './campo';
import { admite, limpiar } from './filtro-campo';
import { mensajeDeCampo, MensajePropio } from './mensaje-campo';

describe('mensajeDeCampo', () => {
  const minimo = { minlength: { requiredLength: 6 } };
  const maximo = { maxlength: { requiredLength: 12 } };
  const tope = { mensajeTopeMinimo: 'El valor mínimo es $5.000' };

  // A row holds the errors, the field's name, the page's own message and the expected text. Rows
  // with two errors fix the order: `required` hides `pattern`, and `pattern` hides `minlength`
  // even when it has no text to show.
  it.each<[object, string, MensajePropio | undefined, string | undefined]>([
    [{ required: true, pattern: {} }, 'txtValor', 'Solo números', 'Este campo es requerido.'],
    [{ pattern: {}, ...minimo }, 'txtValor', 'Solo números', 'Solo números'],
    [{ pattern: {}, ...minimo }, 'txtValor', undefined, undefined],
    [minimo, 'txtValor', 'Solo números', 'Se requieren mínimo 6 caracteres'],
    [minimo, 'txtValorTransferencia', undefined, 'Se requiere mínimo un valor de 4 digitos'],
    [minimo, 'txtValorSaldoHibrido', tope, 'El valor mínimo es $5.000'],
    [minimo, 'txtValorConfirmarSaldoHibrido', tope, 'El valor mínimo es $5.000'],
    [maximo, 'txtNumeroDocumento', 'Solo números', 'Se requieren máximo 12 caracteres.'],
    [maximo, 'txtConfirmarNumeroDocumento', undefined, 'Se requieren máximo 12 caracteres.'],
    [maximo, 'txtValor', 'Muy largo', 'Muy largo'],
    [maximo, 'txtValor', undefined, 'Se requieren máximo 12 caracteres'],
    [{ email: true }, 'txt', '', 'La dirección de correo electrónico no tiene un formato válido'],
    [{ diferente: true }, 'txtValor', 'Solo números', undefined],
  ])('the errors %j in %s with the text %j show %j', (errores, nombre, propio, mensaje) => {
    expect(mensajeDeCampo(errores, nombre, propio)).toBe(mensaje);
  });
});

// One wrong character refuses the whole insertion, as in "12a". "é" passes "^[a-z]*$" because it
// is tested as "e".
it.each([
  ['^[0-9]*$', 'a', '', false],
  ['^[0-9]*$', '7', '', true],
  ['^[0-9]*$', '12a', '', false],
  ['^[1-9,0]*$', '0', '', false],
  ['^[1-9,0]*$', '0', '5', true],
  ['^[0-9]*$', '0', '', true],
  ['^[a-z]*$', 'é', '', true],
])('the pattern %s allows "%s" typed into "%s": %s', (patron, insertado, valor, esperado) => {
  expect(admite(patron, insertado, valor)).toBe(esperado);
});

// "José 3 Muñoz" keeps both spaces around the removed digit. The last pattern has no anchors, so
// it finds an empty match in "3" and removes nothing, but "ü" is outside its class and still
// becomes "u".
it.each([
  ['^[0-9,.$]*$', '$1.2a3 4', '$1.234'],
  ['^[1-9,0]*$', '0050', '50'],
  ['^[a-zA-Z ]*$', 'José 3 Muñoz', 'Jose  Munoz'],
  ['^[a-zA-ZñÑ ]*$', 'JOSÉ MUÑOZ', 'JOSE MUÑOZ'],
  ['[a-zA-Zéñ]*', 'José Agüero 3', 'José Aguero 3'],
])('the pattern %s changes "%s" into "%s"', (patron, valor, esperado) => {
  expect(limpiar(patron, valor)).toBe(esperado);
});

describe('kx-campo', () => {
  @Component({
    imports: [CampoComponent, FormsModule],
    template: `
      <form>
        <kx-campo><input name="txt" [pattern]="patron" [(ngModel)]="valor" /></kx-campo>
      </form>
    `,
  })
  class PaginaDePrueba {
    patron = '';
    valor = '';
  }

  /** Creates a field in which a phone's keyboard is composing a word. */
  async function componer(patron: string) {
    const pagina = TestBed.createComponent(PaginaDePrueba);
    pagina.componentInstance.patron = patron;
    document.body.append(pagina.nativeElement);
    pagina.detectChanges();
    // `ngModel` writes its first value asynchronously. Without this wait, that write could replace
    // the text that a test types.
    await pagina.whenStable();
    const campo: HTMLInputElement = pagina.nativeElement.querySelector('input');
    campo.dispatchEvent(new CompositionEvent('compositionstart', { bubbles: true }));
    // Sets the value before the event, as a browser does. No `beforeinput` is sent, so the
    // correction has to happen in the `input` listener.
    const escribir = (valor: string, isComposing: boolean) => {
      campo.value = valor;
      campo.dispatchEvent(new InputEvent('input', { data: valor, isComposing, bubbles: true }));
    };
    return { campo, escribir, enPagina: () => pagina.componentInstance.valor };
  }

  it('removes a letter that is not allowed, and the form still gets the next characters', async () => {
    const { campo, escribir, enPagina } = await componer('^[0-9]*$');
    escribir('a', true);
    expect(campo.value).toBe('');
    // This character reaches the page only because removing the "a" also sent a `compositionend`.
    // Otherwise Angular would still be waiting for the word to end.
    escribir('7', false);
    expect(enPagina()).toBe('7');
  });

  it('removes the space that a phone keyboard adds after a word', async () => {
    const { campo, escribir, enPagina } = await componer('');
    escribir('Muñoz ', true);
    campo.dispatchEvent(new CompositionEvent('compositionend', { bubbles: true }));
    expect(enPagina()).toBe('Muñoz ');
    // The empty pattern turns the filter off, so the trimming on blur is what removes the space.
    // It sends a new `input` event, which updates the page too.
    campo.dispatchEvent(new FocusEvent('blur'));
    expect([campo.value, enPagina()]).toEqual(['Muñoz', 'Muñoz']);
  });

  it('removes the accents only after the keyboard has finished the word', async () => {
    const { campo, escribir, enPagina } = await componer('^[a-zA-Z]*$');
    escribir('Muñ', true);
    expect(campo.value).toBe('Muñ');
    escribir('Muñoz', true);
    // "Muñ" and "Muñoz" break the pattern only by an accent, so they stay untouched until this
    // event starts the correction.
    campo.dispatchEvent(new CompositionEvent('compositionend', { bubbles: true }));
    expect(campo.value).toBe('Munoz');
    expect(enPagina()).toBe('Munoz');
  });
});
