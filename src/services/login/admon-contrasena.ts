import { Injectable } from '@angular/core';
import ajustes from 'ajustes';
import { esClaveDebil } from './reglas-clave';

/** The PIN itself never leaves the device. The back end only receives it encoded. */
@Injectable({ providedIn: 'root' })
export class AdmonContrasenaProvider {
  /** Replaces each digit with a group of three letters. The back end must use the same table. */
  getContrasena(pin: string): string {
    return Array.from(pin, (digito) => ajustes.ARRAY_EQUIVALENCIA[Number(digito)]).join('');
  }

  /** Returns true for a weak PIN, which the app must refuse. */
  validarContrasena(pin: string): boolean {
    return esClaveDebil(pin);
  }
}
