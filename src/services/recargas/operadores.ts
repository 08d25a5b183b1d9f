import { reemplazarCaracter } from 'src/services/formatos';

/** Removes the spaces: "Virgin Mobile" gives "VirginMobile". Top-ups and picture files use this form. */
export function nombreJunto(nombre: string): string {
  return reemplazarCaracter(nombre, ' ', '');
}

export function imagenOperador({ nombre }: { nombre: string }): string {
  return `assets/imgs/operadores/${nombreJunto(nombre).toLowerCase()}.png`;
}
