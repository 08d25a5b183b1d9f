import { ReciboComponent } from './recibo';

it('tells of the sale also when the text that heads it could not be fetched', () => {
  const componente = new ReciboComponent();
  componente.recibo = { titulo: '', lineas: [] };
  expect(componente.titulo).toBe('¡Transacción Exitosa!');
});
