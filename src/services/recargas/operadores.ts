import { reemplazarCaracter } from 'src/services/formatos';

/** "Virgin Mobile" goes by "VirginMobile" from the choice of the operator on. */
export function nombreJunto(nombre: string): string {
  return reemplazarCaracter(nombre, ' ', '');
}

export function imagenOperador({ nombre }: { nombre: string }): string {
  return `assets/imgs/operadores/${nombreJunto(nombre).toLowerCase()}.png`;
}
