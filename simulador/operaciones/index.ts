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
import { agencias } from './agencias';
import { apuestas } from './apuestas';
import { billetera } from './billetera';
import { biometria } from './biometria';
import { consultas } from './consultas';
import { envioGiros } from './envio-giros';
import { general } from './general';
import { giros } from './giros';
import { inicio } from './inicio';
import { operacionesJuegos } from './juegos';
import { login } from './login';
import { orbela } from './orbela';
import { loteria } from './loteria';
import { pasarelas } from './pasarelas';
import { pqrs } from './pqrs';
import { posgiro } from './posgiro';
import { recargas } from './recargas';
import { recaudos } from './recaudos';
import { registro } from './registro';
import { usuario } from './usuario';
import { wompi } from './wompi';

export const operaciones: Operaciones = {
  ...agencias,
  ...apuestas,
  ...billetera,
  ...biometria,
  ...consultas,
  ...envioGiros,
  ...general,
  ...giros,
  ...inicio,
  ...operacionesJuegos,
  ...login,
  ...orbela,
  ...loteria,
  ...pasarelas,
  ...pqrs,
  ...posgiro,
  ...recargas,
  ...recaudos,
  ...registro,
  ...usuario,
  ...wompi,
};
