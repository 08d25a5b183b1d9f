/*
 * Checks how a postal transfer's answers become the beneficiary's name and the cost, including
 * answers that lack a needed value.
 */
import { nuevoGiro } from 'src/services/giros/giro';
import { anotarBeneficiario, leerCostoTransferencia } from './transferencia';

// The mark `*` and `null` both count as no second name, so neither may leave a trace in `nombres`.
it.each([
  ['MARÍA', 'ANA MARÍA'],
  ['*', 'ANA'],
  [null, 'ANA'],
])('a beneficiary with the second name %s is called %s', (segundoNombre, nombres) => {
  const giro = nuevoGiro();
  const permiso = { codigoSalida: '1', identificacion: '77', usuarioId: 9, mensaje: '' };
  anotarBeneficiario(giro, { ...permiso, primerNombre: 'ANA', segundoNombre });
  expect(giro.terceroBeneficiario).toMatchObject({ nombres, identificacion: '77', terceroId: 9 });
});

it('reads the total without decimals, and fails without the total or the concepts', () => {
  const valorTransferencia = '24700.0';
  const listConceptos = [{ descripcion: '', valor: 20000 }];
  const respuesta = { valorTransferencia, listConceptos };
  expect(leerCostoTransferencia(20000, respuesta)).toMatchObject({ costo: 4700, total: 24700 });
  // A missing total is parsed as `NaN`, and missing concepts leave the first value `undefined`.
  // Both must throw.
  expect(() => leerCostoTransferencia(20000, { listConceptos })).toThrow();
  expect(() => leerCostoTransferencia(20000, { valorTransferencia })).toThrow();
});
