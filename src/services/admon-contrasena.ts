import { Injectable } from '@angular/core';
import ajustes from 'ajustes';

/** The two rules of the PIN. The plain PIN never leaves the device. */
@Injectable({ providedIn: 'root' })
export class AdmonContrasenaProvider {
  /** Each digit becomes its group of three letters, by the table that the back end reads with. */
  getContrasena(pin: string): string {
    return Array.from(pin, (digito) => ajustes.ARRAY_EQUIVALENCIA[Number(digito)]).join('');
  }

  /** True for a PIN that must be refused: four digits in ascending order, or the same one four times. */
  validarContrasena(pin: string): boolean {
    const [d1, d2, d3, d4] = Array.from(pin, Number);
    const pasos = [d2 - d1, d3 - d2, d4 - d3];
    return pasos.every((paso) => paso === 1) || pasos.every((paso) => paso === 0);
  }
}
