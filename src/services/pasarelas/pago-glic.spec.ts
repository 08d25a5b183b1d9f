/*
 * Expects an answer with the signature `ab` to cause no request to the back end and to be gone
 * from the stored payment afterwards.
 */
import { TestBed } from '@angular/core/testing';
import { empezarPago, pagos } from 'src/nucleo/pagos';
import { PagoGlic } from './pago-glic';
import { TransaccionesPasarelas } from './transacciones-pasarelas';
import { VisitaPasarela } from './visita-pasarela';

it('passes on nothing that the gateway has not signed', async () => {
  const funNotificacionGlic = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      { provide: TransaccionesPasarelas, useValue: { funNotificacionGlic } },
      { provide: VisitaPasarela, useValue: {} },
    ],
  });
  const respuestas = ['/?status=APROBADA&signature=ab'];
  const pago = empezarPago(1, { publicKey: 'llave', respuestas });
  expect(await TestBed.inject(PagoGlic).notificar(pago)).toBe(false);
  expect(funNotificacionGlic).not.toHaveBeenCalled();
  expect(pagos.buscar(1)).not.toHaveProperty('respuestas');
});
