export interface PaisMoneda {
  codigo: string;
  nombre: string;
}

/** The back end's list has a country to which this declaration doesn't apply. */
const PAIS_EXCLUIDO = '56';

/** By name, in the order of the characters. */
export function opcionesPais(paises: PaisMoneda[]): PaisMoneda[] {
  return paises
    .filter(({ codigo }) => codigo !== PAIS_EXCLUIDO)
    .sort((a, b) => (a.nombre < b.nombre ? -1 : Number(a.nombre > b.nombre)));
}
