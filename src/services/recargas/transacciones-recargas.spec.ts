/*
 * Checks the body that is posted when a package is sold, using a fake `post` in place of the HTTP
 * service.
 */
import { TestBed } from '@angular/core/testing';
import { HttpServiceProvider } from 'src/services/http-service';
import { TransaccionesRecargas, VentaPaquete } from './transacciones-recargas';

describe('TransaccionesRecargas', () => {
  it('sends the price of a package without separators', async () => {
    const post = vi.fn(async () => ({ saldoActual: 0 }));
    TestBed.configureTestingModule({
      providers: [{ provide: HttpServiceProvider, useValue: { post } }],
    });
    // The price has two dots, so removing just the first would give '1250.000' and fail.
    const venta = { numeroCelular: '3001234567', valor: '1.250.000' } as VentaPaquete;

    await TestBed.inject(TransaccionesRecargas).funRealizarRecargaPaquete(venta);

    expect(post).toHaveBeenCalledWith('/api/paquete/vender-paquete', {
      numeroCelular: '3001234567',
      valor: '1250000',
    });
  });
});
