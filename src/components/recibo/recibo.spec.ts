/*
 * Sets the `recibo` input directly and checks the title that its setter derives.
 */
import { ReciboComponent } from './recibo';

it('shows a default title when the configured title could not be loaded', () => {
  const componente = new ReciboComponent();
  componente.recibo = { titulo: '', lineas: [] };
  expect(componente.titulo).toBe('¡Transacción Exitosa!');
});
