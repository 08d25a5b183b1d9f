/**
 * The operations of the back end, by path.
 *
 * To add an operation, write it in the file of its area. A new file must be added to the list below.
 *
 *   '/api/area/operacion': (peticion, mundo, cliente) => {
 *     const valor = numero(peticion, 'valor');          // `../peticion` reads the fields
 *     if (valor > 5000) throw new Rechazo('Texto para el cliente.');  // HTTP 409
 *     return { saldoActual: … };                        // sent encrypted, with HTTP 200
 *   },
 *
 * Write the path with a leading "/", even if the app requests it without one. A plain function needs a
 * customer who has logged in, and answers 401 otherwise. `conFicha(…)` also accepts the temporary
 * session token of a sign-up, and `libre(…)` needs no session token.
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
