/*
 * Plays sequences of calls on one gate, because its click count and captcha flag carry over
 * between calls.
 */
import { PuertaCodigos } from './puerta-codigos';

describe('PuertaCodigos', () => {
  it('allows two more codes, and then one code for each captcha', () => {
    const puerta = new PuertaCodigos();
    expect(puerta.entrar(2)).toBe(true);
    expect([puerta.pedirOtro(), puerta.pedirOtro(), puerta.pedirOtro()]).toEqual([
      true,
      true,
      false,
    ]);
    expect(puerta.captchaView).toBe(true);

    expect(puerta.resolver(false)).toBe(false);
    expect(puerta.captchaView).toBe(true);
    expect(puerta.resolver(true)).toBe(true);
    expect(puerta.captchaView).toBe(false);
    // A solved captcha doesn't reset the count: this is the fourth click, and 4 is above the limit
    // of 2.
    expect(puerta.pedirOtro()).toBe(false);
  });

  it('keeps the first captcha visible while the next two codes are allowed', () => {
    const puerta = new PuertaCodigos();
    // `entrar` leaves the click count alone, so the next `pedirOtro` is click 1.
    expect(puerta.entrar(3)).toBe(false);
    expect(puerta.pedirOtro()).toBe(true);
    expect(puerta.captchaView).toBe(true);
  });
});
