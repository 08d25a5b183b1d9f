/*
 * Answers the home screen with the customer's name, both balances as strings and a notice about a
 * session on another device. The second operation just checks that its two fields came and stores
 * nothing.
 */
import { nombreCompleto } from '../mundo';
import type { Operaciones } from '../operacion';
import { exigir } from '../peticion';

export const inicio: Operaciones = {
  '/api/usuario/init-pantalla-inicio': (peticion, _mundo, cliente) => {
    exigir(peticion, 'numero');
    // Read before it is cleared, so the notice comes in one answer and is gone from the next
    // unless something sets the flag again.
    const existeSesionAnterior = cliente.sesionEnOtroEquipo;
    cliente.sesionEnOtroEquipo = false;
    return {
      nombreCompleto: nombreCompleto(cliente),
      saldo: String(cliente.saldo),
      saldoCongelado: String(cliente.congelado),
      pasarela: 'WOMPI',
      propietarioSistemaId: 1,
      validaSesionAnterior: {
        existeSesionAnterior,
        mensaje: existeSesionAnterior
          ? 'Tenías una sesión abierta en otro dispositivo. La cerramos para proteger tu cuenta.'
          : '',
      },
    };
  },

  '/api/giros/guardar-tercero-init': (peticion) => {
    exigir(peticion, 'nombreDepartamento', 'nombreCiudad');
    return {};
  },
};
