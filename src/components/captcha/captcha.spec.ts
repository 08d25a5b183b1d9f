/*
 * Tests the captcha's text, its check and its timed display on the component class alone. `crear`
 * never runs change detection, so there is no canvas, and the first text is generated by hand.
 */
import { TestBed } from '@angular/core/testing';
import { CaptchaComponent } from './captcha';

describe('kx-captcha', () => {
  function crear() {
    const captcha = TestBed.createComponent(CaptchaComponent).componentInstance;
    // Without this replacement, `funGenerateCaptcha` would read the canvas element, which is
    // undefined here.
    captcha.funGenerateCanvas = () => undefined;
    captcha.funGenerateCaptcha();
    const resultados: boolean[] = [];
    captcha.validCaptcha.subscribe((valido) => resultados.push(valido));
    return { captcha, resultados };
  }

  it('draws five characters that are easy to tell apart', () => {
    const { captcha } = crear();
    // 500 texts give 2500 characters, enough for all 54 of the alphabet to turn up in practically
    // every run.
    const textos = Array.from({ length: 500 }, () => captcha.funGenerateTextCaptcha());
    expect(textos.every((texto) => /^[^\WlosOS015_]{5}$/.test(texto))).toBe(true);
    expect(new Set(textos.join('')).size).toBe(54);
  });

  it('accepts only the exact text, and draws a new one after each check', () => {
    const { captcha, resultados } = crear();
    // The last answer swaps the first character for a different one, so it has the right length
    // but is always wrong.
    const respuestas: [(texto: string) => string, boolean][] = [
      [() => '', false],
      [(texto) => texto + ' ', false],
      [(texto) => texto, true],
      [(texto) => texto.replace(/./, (letra) => (letra === 'a' ? 'b' : 'a')), false],
    ];
    for (const [responder, valido] of respuestas) {
      const anterior = captcha.txtCaptcha;
      captcha.txtInput = responder(anterior);
      captcha.funValidCaptcha();
      expect(resultados.at(-1)).toBe(valido);
      expect(captcha.colorBackground).toBe(valido);
      expect(captcha.txtInput).toBe('');
      expect(captcha.txtCaptcha).not.toBe(anterior);
    }
  });

  it('shows the drawn text two seconds after the customer ticks the box', () => {
    // Must come before `funViewCaptcha`, which starts the timer that the test moves forward.
    vi.useFakeTimers();
    const { captcha } = crear();
    captcha.viewCheck = true;
    captcha.funViewCaptcha();
    expect([captcha.viewSpinner, captcha.viewCaptcha]).toEqual([true, false]);
    vi.advanceTimersByTime(2000);
    expect([captcha.viewSpinner, captcha.viewCaptcha]).toEqual([false, true]);
    vi.useRealTimers();
  });
});
