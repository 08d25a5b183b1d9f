import { textoDelAviso } from './texto-del-aviso';

const enlace = (url: string) => `<a href="${url}" target="_blank">${url}</a>`;

describe('textoDelAviso', () => {
  it.each([
    ['an address without "href"', 'Entra a https://a.co', 'Entra a https://a.co'],
    [
      'two addresses after "href"',
      'href https://a.co http://b.co/x.',
      `href ${enlace('https://a.co')} ${enlace('http://b.co/x.')}`,
    ],
    ['an existing link', '<a href="https://a.co">a</a>', '<a href="https://a.co">a</a>'],
    ['no text', undefined, ''],
    ['a null text of the back end', null as unknown as undefined, ''],
  ])('%s', (_caso, mensaje, texto) => {
    expect(textoDelAviso(mensaje)).toBe(texto);
  });

  it('shows the message of a failed request', () => {
    const fallo = { retorno: 1, tituloAlerta: 'Error', error: { mensaje: 'Saldo insuficiente' } };
    expect(textoDelAviso(fallo)).toBe('Saldo insuficiente');
  });
});
