/*
 * Checks how `comprobar` reads the attempts left, with a stub in place of the provider so that no
 * request is sent. The text "0" counts like the number 0, whereas null or a missing count becomes
 * NaN and means "aceptado".
 */
import { TestBed } from '@angular/core/testing';
import { Codigos } from './codigos';
import { ConfirmarCodigoActivacionProvider } from './confirmar-codigo-activacion';

describe('Codigos', () => {
  it.each([
    [0, 'agotado'],
    ['0', 'agotado'],
    ['', 'agotado'],
    [1, 'aceptado'],
    [null, 'aceptado'],
    [undefined, 'aceptado'],
  ])('an answer with %j attempts left means %s', async (intentos, resultado) => {
    const provider = { funValidarCodigoActivacion: () => Promise.resolve({ intentos }) };
    TestBed.configureTestingModule({
      providers: [{ provide: ConfirmarCodigoActivacionProvider, useValue: provider }],
    });
    expect(await TestBed.inject(Codigos).comprobar('DIS', '1234')).toBe(resultado);
  });
});
