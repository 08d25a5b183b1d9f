/*
 * Checks that two of the opening requests fill in `enrolamientoUsuario` themselves when the answer
 * lacks it.
 */
import { TestBed } from '@angular/core/testing';
import { HttpServiceProvider } from 'src/services/http-service';
import { TransaccionesGiros } from './transacciones-giros';

const LUGAR = { nombreDepartamento: 'Antioquia', nombreCiudad: 'Medellín' };

test.each(['funAbrirPantallaGiros', 'funAbrirPantallaHistoricoGiros'] as const)(
  '%s treats a customer without enrolment data as not enrolled',
  async (operacion) => {
    // The answer is an empty record, so the expected object can only come from `conRostro`.
    const post = () => Promise.resolve({});
    TestBed.configureTestingModule({
      providers: [{ provide: HttpServiceProvider, useValue: { post } }],
    });
    const { enrolamientoUsuario } = await TestBed.inject(TransaccionesGiros)[operacion](LUGAR);
    expect(enrolamientoUsuario).toEqual({ existeEnrolamiento: false });
  },
);
