/*
 * Checks how the values for GLIC are changed, how the signed fields are ordered and which
 * addresses end the payment.
 */
import { camposGlic, esVueltaGlic, FORMAS_GLIC } from './formulario-glic';
import { FormularioPagoGlic } from './transacciones-pasarelas';

describe('the form for GLIC', () => {
  // Only the first occurrence of a letter is replaced. In "PEÑA PEÑA", `sinEne` finds no
  // lower-case ñ, and `simplificar` then replaces one after lowering the case, so the second ñ
  // stays.
  it.each([
    ['tarjeta', 'customerName', 'PEÑA PEÑA', 'pena peña'],
    ['credito', 'customerName', 'Núñez Ñoño', 'Núnez Ñoño'],
    ['pse', 'customerAddress', 'Calle 10 # 5-20 Apto 301', 'calle 10 No 5-20 apto 301'],
    ['pse', 'branchId', '*12*', '12*'],
    ['pse', 'customerEmail', 'Ñata@Ejemplo.co', 'Ñata@Ejemplo.co'],
  ] as const)('sends for %s the field %s "%s" as "%s"', (forma, nombre, valor, enviado) => {
    const respuesta = { [nombre]: valor } as FormularioPagoGlic;
    expect(Object.fromEntries(camposGlic(respuesta, FORMAS_GLIC[forma]))[nombre]).toBe(enviado);
  });

  it.each([
    ['tarjeta', 23],
    ['pse', 30],
  ] as const)('has the fields of %s in the order of the signature', (forma, cuantos) => {
    const { campos } = FORMAS_GLIC[forma];
    expect(campos).toHaveLength(cuantos);
    // `sort` works in place, so it gets a copy. Otherwise it would reorder `campos` itself and the
    // comparison would always pass.
    expect(campos).toEqual([...campos].sort());
  });

  // The third address contains a return address but doesn't start with it, so it doesn't count.
  it.each([
    ['https://www.quenda.co/pago?status=APROBADA', true],
    ['https://www.quenda.co/sin-pago', true],
    ['https://www.banco.co/?vuelta=https://www.quenda.co/pago', false],
  ])('treats %s as a return to the app: %s', (direccion, esVuelta) => {
    const successCallbackUrl = 'https://www.quenda.co/pago';
    const cancelCallbackUrl = 'https://www.quenda.co/sin-pago';
    const respuesta = { successCallbackUrl, cancelCallbackUrl, errorCallbackUrl: '' };
    expect(esVueltaGlic(direccion, respuesta as unknown as FormularioPagoGlic)).toBe(esVuelta);
  });
});
