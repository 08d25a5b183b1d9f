/*
 * Sets the `confir` input directly, without a test bed, and checks the labels, the order and the
 * text of the resulting lines.
 */
import { ModalConfirTransaccionLumichancePage } from './modal-confir-transaccion-lumichance';

it('labels the lines of a Lumichance receipt by their position', () => {
  const pagina = new ModalConfirTransaccionLumichancePage();
  // Two lotteries go in to show that only the first, "Páramo", comes out.
  const valores = ['4321', 'Páramo,Litoral', 900, '7', 'Con serie', 19];
  pagina.confir = {
    titulo: '',
    lineas: valores.map((valor) => ({ etiqueta: '', valor })),
  };
  const lineas = pagina.recibo.lineas.map(({ etiqueta, valor }) => `${etiqueta}: ${valor}`);
  expect(lineas).toEqual([
    'Modo de juego: Con serie',
    'Números apostados: 4321',
    'Lotería: Páramo',
    'Serie: 7',
    'Código Transacción: 900',
    'Iva: 19%',
  ]);
});
