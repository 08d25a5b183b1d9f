export interface PaisMoneda {
  codigo: string;
  nombre: string;
}

/** The back end's list contains a country that isn't allowed here. */
const PAIS_EXCLUIDO = '56';

export function opcionesPais(paises: PaisMoneda[]): PaisMoneda[] {
  return paises
    .filter(({ codigo }) => codigo !== PAIS_EXCLUIDO)
    .sort((a, b) => (a.nombre < b.nombre ? -1 : Number(a.nombre > b.nombre)));
}
