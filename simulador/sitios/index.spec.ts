/*
 * Checks that simulated addresses found in the app's data are answered by `recurso`. It joins the
 * data into one JSON string, extracts the paths and looks up each one.
 */
import { expect, test } from 'vitest';
import ajustes from '../../ajustes/demo.json' with { type: 'json' };
import { noticias } from '../menu';
import { Mundo } from '../mundo';
import { operaciones } from '../operaciones';
import { textos } from '../textos';
import { recurso } from '.';

test('the addresses in the texts, the news and the settings lead to existing pages', () => {
  const mundo = new Mundo();
  const lugar = { nombreDepartamento: 'Bogotá D.C.', nombreCiudad: 'Bogotá' };
  const respuestas = [
    '/api/general/consulta-informacion-sic',
    '/api/chance/abrir-pantalla-chance',
    '/api/gateway-payment/medio-pago-directo',
  ].map((ruta) => operaciones[ruta](lugar, mundo, mundo.clientes[0], ''));
  const todo = JSON.stringify([textos, noticias, respuestas, ajustes]);
  // A path must follow `{sitio}` or a quote. It ends before a query, a pipe, a quote or the
  // backslash of an escaped quote.
  const rutas = [...todo.matchAll(/(?:\{sitio\}|")(\/(?:paginas|mapas|chat)\/[^"|?\\]+)/g)];
  const perdidas = rutas
    .map(([, ruta]) => ruta)
    .filter((ruta) => !recurso(new URL(`http://localhost${ruta}`), mundo));
  // Without this minimum, a pattern that matched nothing would leave `perdidas` empty and the test
  // would pass.
  expect(rutas.length).toBeGreaterThan(20);
  expect(perdidas).toEqual([]);
});
