import { TestBed } from '@angular/core/testing';
import { write } from 'src/nucleo/contex';
import { empezarPago, pagos } from 'src/nucleo/pagos';
import { NotificacionGlic } from './notificacion-glic';
import { TransaccionesPasarelas } from './transacciones-pasarelas';

it('passes on nothing that the gateway has not signed', async () => {
  write('numero', '3001234567');
  const funNotificacionGlic = vi.fn();
  TestBed.configureTestingModule({
    providers: [{ provide: TransaccionesPasarelas, useValue: { funNotificacionGlic } }],
  });
  const respuestas = ['/?status=APROBADA&signature=ab'];
  const pago = empezarPago(1, 'GLIC', { publicKey: 'llave', respuestas });
  await TestBed.inject(NotificacionGlic).notificar(pago);
  expect(funNotificacionGlic).not.toHaveBeenCalled();
  expect(pagos.buscar(1)?.respuestas).toEqual([]);
});
