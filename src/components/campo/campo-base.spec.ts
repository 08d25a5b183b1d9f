/*
 * Checks which endings `nombreVentana` removes from a label.
 */
import { CampoBase } from './campo-base';

/**
 * `CampoBase` is abstract, so the test needs a subclass to instantiate.
 */
class Campo extends CampoBase<string> {}

it.each([
  ['Razón: *', 'Razón'],
  ['Número*', 'Número'],
  ['Fecha de fin', 'Fecha de fin'],
])('the modal of the field "%s" has the title "%s"', (etiqueta, nombre) => {
  expect(Object.assign(new Campo(), { etiqueta }).nombreVentana).toBe(nombre);
});
