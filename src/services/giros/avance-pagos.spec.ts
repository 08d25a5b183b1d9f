/*
 * Checks that `novedad` passes over a payment that is removed while its state is being requested.
 */
import { TestBed } from '@angular/core/testing';
import { empezarPago, pagos } from 'src/nucleo/pagos';
import { ConsultaPagos } from 'src/services/pasarelas/consulta-pagos';
import { TransaccionesPasarelas } from 'src/services/pasarelas/transacciones-pasarelas';
import { AvancePagos } from './avance-pagos';

it('does not report a payment that another tab has finished meanwhile', async () => {
  const [leido, nuevo] = [1, 2].map((id) => empezarPago(id, 'P2P', { visto: true }));
  const consultar = async () => {
    // Plays the other tab: `leido` disappears before its answer "APROBADA" arrives, so `nuevo` is
    // the one to report.
    pagos.olvidar(leido);
    return { estado: 'APROBADA' };
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: ConsultaPagos, useValue: { consultar } },
      { provide: TransaccionesPasarelas, useValue: {} },
    ],
  });
  expect(await TestBed.inject(AvancePagos).novedad()).toEqual(nuevo);
  // Empties the shared `pagos` again.
  pagos.olvidar(nuevo);
});
