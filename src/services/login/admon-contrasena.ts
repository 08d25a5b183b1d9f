import { Injectable } from '@angular/core';
import ajustes from 'ajustes';
import { esClaveDebil } from './reglas-clave';

/** The two rules of the PIN. The plain PIN never leaves the device. */
@Injectable({ providedIn: 'root' })
export class AdmonContrasenaProvider {
  /** Each digit becomes its group of three letters, by the table that the back end reads with. */
  getContrasena(pin: string): string {
    return Array.from(pin, (digito) => ajustes.ARRAY_EQUIVALENCIA[Number(digito)]).join('');
  }

  /** True for a PIN that must be refused. */
  validarContrasena(pin: string): boolean {
    return esClaveDebil(pin);
  }
}
