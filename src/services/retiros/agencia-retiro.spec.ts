/*
 * Checks that the withdrawal's opening request returns its own seller, although the context still
 * holds one from another page. Both providers are stubs, so the answer passes only through
 * `AgenciaRetiro` and `Aperturas`.
 */
import { TestBed } from '@angular/core/testing';
import { deleteContext, write } from 'src/nucleo/contex';
import { GeorreferenciacionProvider } from 'src/services/georreferenciacion';
import { TransaccionesGiros } from 'src/services/giros/transacciones-giros';
import type { PaginaBase } from 'src/services/pagina-base';
import { AgenciaRetiro } from './agencia-retiro';

it('uses its own ids and not those of an earlier page', async () => {
  const cargaPantallaGirosResponse = { colaboradorId: 1 };
  // The earlier page has left seller 1 here, while the stubbed answer below names seller 2.
  write('objTransaccion', { objgiroDto: { cargaPantallaGirosResponse } });
  write('objDatosConfiguracion', {});
  const funAbrirPantallaRetira = async () => ({ colaboradorId: 2 });
  const obtenerGeorreferenciacion = async () => ({});
  TestBed.configureTestingModule({
    providers: [
      { provide: GeorreferenciacionProvider, useValue: { obtenerGeorreferenciacion } },
      { provide: TransaccionesGiros, useValue: { funAbrirPantallaRetira } },
    ],
  });
  const apertura = await TestBed.inject(AgenciaRetiro).consultar({} as PaginaBase);
  expect(apertura?.colaboradorId).toBe(2);
  // The context outlives a single test, so these entries must not reach the next one.
  deleteContext();
});
