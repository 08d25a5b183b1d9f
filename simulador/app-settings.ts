/**
 * The app-settings service sends the options of the home page and the news. It has its own session
 * token. Its error answers are plain JSON, while those of the main back end are encrypted.
 */
import { randomUUID } from 'node:crypto';
import ajustes from '../ajustes/demo.json' with { type: 'json' };
import { noticias, opcionesInicio } from './menu';
import type { Mundo } from './mundo';
import { exigir, texto } from './peticion';

export const SIN_FICHA = ['/validarLogin'];

export const operacionesApp: Record<string, (peticion: unknown, mundo: Mundo) => unknown> = {
  '/validarLogin': (peticion, mundo) => {
    const aceptado =
      texto(peticion, 'usuario') === ajustes.APP_SETTINGS_USER &&
      texto(peticion, 'llave') === ajustes.APP_SETTINGS_PASSWORD;
    if (!aceptado) return { codigoRespuesta: '1' };
    const tiempoJWT = randomUUID();
    mundo.fichasApp.add(tiempoJWT);
    return { codigoRespuesta: '0', tiempoJWT };
  },

  '/consultar-pantallas': (peticion) => {
    exigir(peticion, 'versionCliente', 'plataforma');
    return opcionesInicio();
  },

  '/consultarNoticias': () => noticias,
};
