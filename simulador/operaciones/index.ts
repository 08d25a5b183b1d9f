/**
 * The operations of the REST back end: a table from path to function.
 *
 * To add one, write a line in the file of its feature area (or a new file, and
 * list it below):
 *
 *   '/api/area/operacion': (peticion, mundo, cliente) => {
 *     const valor = numero(peticion, 'valor');          // readers of ../peticion
 *     if (valor > 5000) throw new Rechazo('Texto para el cliente.');  // HTTP 409
 *     return { saldoActual: … };                        // framed and sent with 200
 *   },
 *
 * The path is written with its leading "/", whether or not the app sends one. A
 * plain function needs a customer's session (else 401); `conFicha(…)` accepts the
 * temporary token too, and `libre(…)` no token at all.
 */
import type { Operaciones } from '../operacion';
import { general } from './general';
import { inicio } from './inicio';
import { login } from './login';
import { usuario } from './usuario';

export const operaciones: Operaciones = {
  ...login,
  ...general,
  ...inicio,
  ...usuario,
};
