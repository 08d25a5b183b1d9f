/*
 * Checks the HTML made from back-end texts: how sentences become headings, where links go, and how
 * inserted values are escaped. Most tests compare the exact string, while the last one parses it
 * to see what a reader would see.
 */
import { comoTexto, funTransformTextToHTML, funTransformTextTyCToHTML } from './textos-html';

/**
 * The quote must become `%22`, or it would end the `href` attribute. `$&` must survive as it is,
 * although a plain replacement string would turn it into the matched word.
 */
const links = [{ palabra: 'aquí', link: 'https://ejemplo.co/a"b?x=$&' }];
const enlace = '<a href="https://ejemplo.co/a%22b?x=$&" target="_blank">aquí</a>';

it.each([
  ['Lee aquí. O aquí.', true, `<h5>Lee ${enlace}.</h5><h5> O ${enlace}.</h5>`],
  ['1. Lee aquí', true, `<h5>1. Lee ${enlace}.</h5>`],
  ['Sin punto', false, '<h5>Sin punto</h5>'],
  ['', true, ''],
])('converts "%s" into headings', (texto, conPunto, html) => {
  // Links are placed per sentence, so "aquí" is linked in both. The "1" is shorter than three
  // characters, so its heading stays open for the next part.
  expect(funTransformTextToHTML({ texto, links }, conPunto)).toBe(html);
});

it('shows a text without its incomplete links, and nothing without a text', () => {
  const sueltos = [{ palabra: 'aquí' }, { link: '/x' }];
  expect(funTransformTextToHTML({ texto: 'Lee aquí', links: sueltos }, false)).toBe(
    '<h5>Lee aquí</h5>',
  );
  expect(funTransformTextToHTML({}, true)).toBe('');
});

it('links a word that contains a dot only if the text is one block', () => {
  const texto = { texto: 'Ver ejemplo.co', links: [{ palabra: 'ejemplo.co', link: '/x' }] };
  // Splitting at "." leaves "Ver ejemplo" and "co", and neither contains the whole word.
  expect(funTransformTextToHTML(texto, false)).not.toContain('<a');
  expect(funTransformTextTyCToHTML(texto, true)).toBe(
    '<p>Ver <a href="/x" target="_blank">ejemplo.co</a>.</p>',
  );
});

it.each(['<a href="https://x.co">Ana</a>', 'José M. Ñáñez $& 2'])(
  'the value "%s" is shown unchanged',
  (valor) => {
    // `comoTexto` encodes every character except letters, digits and spaces. "$" becomes `&#36;`,
    // so this `replace` doesn't treat `$&` as a pattern either.
    const texto = '<b>Para {0}.</b>'.replace('{0}', comoTexto(valor));
    const { body } = new DOMParser().parseFromString(texto, 'text/html');
    expect(body.textContent).toBe(`Para ${valor}.`);
    expect(body.querySelector('a')).toBeNull();
    // The value must not look like a web address or the end of a sentence.
    expect(texto).not.toMatch(/https?:|\..*\./);
  },
);
