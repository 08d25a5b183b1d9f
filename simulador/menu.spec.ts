import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { opcionesInicio } from './menu';

test('every option of the demo menu has its picture in the app', () => {
  const opciones = opcionesInicio().flatMap((opcion) => [opcion, ...opcion.opcionesHijas]);
  const faltan = opciones
    .map(
      ({ pantallaIcono }) =>
        new URL(`../public/assets/iconos/menu/${pantallaIcono}`, import.meta.url),
    )
    .filter((archivo) => !existsSync(archivo));
  expect(opciones.length).toBeGreaterThan(20);
  expect(faltan).toEqual([]);
});
