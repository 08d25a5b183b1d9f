/*
 * Checks how `leerRespuesta` splits an address into signed text, signature and parameters.
 */
import { leerRespuesta } from './respuesta-firmada';

describe('the signed answer of a gateway', () => {
  // In the second row, `1=2` is cut to `1` and `vacio` gains a "=". The third keeps `#x`, because
  // only the signature loses its fragment.
  it.each([
    ['https://app/?b=2&a=%20x&signature=0f#/tabs', 'b=2&a=%20x', '0f', 3],
    ['https://app/?signature=0f&valor=1=2&vacio', 'valor=1&vacio=', '0f', 3],
    ['https://app/?a=1#x?b=2', 'a=1#x', '', 1],
    ['https://app/#/tabs', '', '', 0],
    ['data:text/html;base64,PGZvcm0+', '', '', 0],
    [undefined, '', '', 0],
  ])('in the address %s has the text "%s"', (direccion, texto, firma, cuantos) => {
    const respuesta = leerRespuesta(direccion);
    expect(respuesta).toMatchObject({ texto, firma });
    expect(respuesta.parametros).toHaveLength(cuantos);
  });
});
