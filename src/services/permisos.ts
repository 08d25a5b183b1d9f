/*
 * Turns the phone's answers to permission requests into a `Permiso` with a text for the customer.
 * The camera, location and contacts checks pass their request to `pedir`, which maps the answer to
 * a fixed result and turns errors into `INCONVENIENTES`; location first checks `hayPuente` and
 * whether the GPS is on. `validarPermisos` runs the three checks one after another and merges them
 * into one result.
 */
import { Injectable } from '@angular/core';
import type { Autorizacion } from 'src/plataforma/autorizaciones';
import { gpsEncendido } from 'src/plataforma/posicion';
import { hayPuente } from 'src/plataforma/telefono';

export interface Permiso {
  concedido: boolean;
  /** The explanation for the customer. */
  mensaje: string;
}

const CONCEDIDO: Permiso = {
  concedido: true,
  mensaje: 'Permiso concedido de forma satisfactoria.',
};
const BLOQUEADO: Permiso = {
  concedido: false,
  mensaje:
    'Para poder hacer uso de Quenda Rozaz necesitas autorizar algunas funciones de tu dispositivo que hemos detectado han sido bloqueadas. Por favor configura de manera manual los permisos de ubicación y cámara.',
};
const INCONVENIENTES: Permiso = {
  concedido: false,
  mensaje: 'Estamos presentando inconvenientes. Por favor vuelve a intentar en unos minutos.',
};
/** Loaded on demand, because only permission requests need this code. */
const autorizaciones = () => import('src/plataforma/autorizaciones');
const PUEDE_PEDIRSE_OTRA_VEZ = 'prompt-with-rationale';

/** Asks the phone for a permission. A refusal is a normal result, not an error. */
@Injectable({ providedIn: 'root' })
export class PermisosProvider {
  validarCamara(): Promise<Permiso> {
    return this.pedir(async () => (await autorizaciones()).pedirCamara());
  }

  async validarUbicacion(): Promise<Permiso> {
    if (!hayPuente()) return CONCEDIDO;
    // An error while reading the GPS state becomes `undefined`, which keeps it apart from `false`,
    // a GPS that is switched off.
    const encendido = await gpsEncendido().catch(() => undefined);
    if (encendido === undefined) return INCONVENIENTES;
    if (!encendido) {
      return {
        concedido: false,
        mensaje: 'Para poder acceder a este servicio es necesario encender el GPS.',
      };
    }
    return this.pedir(async () => (await autorizaciones()).pedirUbicacion());
  }

  validarContacto(): Promise<Permiso> {
    return this.pedir(async () => (await autorizaciones()).pedirContactos());
  }

  async validarPermisos(): Promise<Permiso> {
    // Each `await` ends one request before the next starts, and a refusal doesn't stop the later
    // ones.
    const permisos = [
      await this.validarCamara(),
      await this.validarUbicacion(),
      await this.validarContacto(),
    ];
    return permisos.every(({ concedido }) => concedido)
      ? { concedido: true, mensaje: '' }
      : BLOQUEADO;
  }

  private async pedir(solicitar: () => Promise<Autorizacion>): Promise<Permiso> {
    try {
      let respuesta = await solicitar();
      // Asks a second time at most: if the answer is still `prompt-with-rationale`, it counts as a
      // refusal below.
      if (respuesta === PUEDE_PEDIRSE_OTRA_VEZ) respuesta = await solicitar();
      if (respuesta === 'granted') return CONCEDIDO;
      return respuesta === 'denied' || respuesta === PUEDE_PEDIRSE_OTRA_VEZ
        ? BLOQUEADO
        : INCONVENIENTES;
    } catch {
      return INCONVENIENTES;
    }
  }
}
