/*
 * Checks that `porNombre` assigns texts by number, or by position if the answer has no numbers,
 * and that missing texts become empty strings.
 */
import { MensajeParametrizable, porNombre } from './mensajes-parametrizables';

it.each([
  [
    'numbered',
    [
      { identificador: '8', mensaje: 'Ocho' },
      { identificador: 7, mensaje: 3 },
    ],
    '3',
    'Ocho',
  ],
  ['in order', [{ mensaje: 'Siete' }, {}], 'Siete', ''],
  ['missing', undefined, '', ''],
])('reads configured texts that are %s', (_caso, lista, siete, ocho) => {
  const textos = porNombre({ siete: 7, ocho: 8 }, lista as MensajeParametrizable[] | undefined);
  expect([textos.siete.mensaje, textos.ocho.mensaje]).toEqual([siete, ocho]);
});
