import { textoDelAviso } from './texto-del-aviso';

const enlace = (url: string) => `<a href="${url}" target="_blank">${url}</a>`;

describe('textoDelAviso', () => {
  it.each([
    ['no link announced', 'Entra a https://a.co', 'Entra a https://a.co'],
    [
      'two bare addresses',
      'href https://a.co http://b.co/x.',
      `href ${enlace('https://a.co')} ${enlace('http://b.co/x.')}`,
    ],
    ['a link that is already one', '<a href="https://a.co">a</a>', '<a href="https://a.co">a</a>'],
    ['no text', undefined, ''],
    ['an empty text of the server', null as unknown as undefined, ''],
  ])('%s', (_caso, mensaje, texto) => {
    expect(textoDelAviso(mensaje)).toBe(texto);
  });

  it('shows the message of a failed call', () => {
    const fallo = { retorno: 1, tituloAlerta: 'Error', error: { mensaje: 'Saldo insuficiente' } };
    expect(textoDelAviso(fallo)).toBe('Saldo insuficiente');
  });
});
